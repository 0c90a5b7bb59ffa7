import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';

/** The skills that the user has for the job, and those still to be learnt. */
export const FitnessSkills = ({ matched, wanted }: { matched: string[]; wanted: string[] }) => (
  <>
    <Skills title="Kỹ năng bạn phù hợp" skills={matched} isMatched />
    <Skills title="Kỹ năng bạn còn thiếu" skills={wanted.filter(skill => !matched.includes(skill))} />
  </>
);

const Skills = ({ title, skills, isMatched }: { title: string; skills: string[]; isMatched?: boolean }) => (
  <View style={styles.block}>
    <AppText style={styles.title} role="heading">
      {title}
    </AppText>
    {skills.length > 0 ? (
      <View style={styles.chips}>
        {[...new Set(skills)].map(skill => (
          <View key={skill} style={[styles.chip, isMatched && styles.matched]}>
            {isMatched && <SvgIcon name="check" size={14} color={ColorEnum.main} />}
            <AppText style={[styles.text, isMatched && { color: ColorEnum.main }]}>{skill}</AppText>
          </View>
        ))}
      </View>
    ) : (
      <View style={styles.empty}>
        <Image source={images.jobSuitableScore.skill_empty} style={styles.picture} />
        <AppText style={styles.emptyText}>Chưa có dữ liệu</AppText>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: ColorEnum.gray10,
  },
  matched: { backgroundColor: ColorEnum.accentPrimary20 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: ColorEnum.gray600 },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  picture: { width: 177.08, height: 56 },
  emptyText: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
});
