import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { ListBox } from './ListBox';

type BoxSkillMatchProps = { enoughDataToCompare: boolean; matchList: string[]; unmatchList: string[] };

/** Which of the applicants' common skills the user has. */
export function BoxSkillMatch({ enoughDataToCompare, matchList, unmatchList }: BoxSkillMatchProps) {
  const count = matchList.length + unmatchList.length;
  if (!enoughDataToCompare || !count) return <ListBox heading="So sánh kỹ năng của bạn với các ứng viên">{null}</ListBox>;
  const heading = (
    <>
      Mimzo AI thấy bạn có{' '}
      <AppText style={styles.count}>
        {matchList.length}/{count}
      </AppText>{' '}
      kỹ năng phổ biến trong các hồ sơ ứng viên.
    </>
  );
  return (
    <ListBox heading={heading}>
      <View style={styles.skills}>
        {matchList.map(skill => (
          <SkillMatchItem key={skill} skill={skill} match />
        ))}
        {unmatchList.map(skill => (
          <SkillMatchItem key={skill} skill={skill} match={false} />
        ))}
      </View>
    </ListBox>
  );
}

const SkillMatchItem = ({ match, skill }: { match: boolean; skill: string }) => (
  <View style={styles.skill}>
    <AppText style={[styles.name, match && { color: ColorEnum.lightGreen }]}>{skill}</AppText>
    {match && <VectorIcon kind="solid" name="circle-check" size={18} color={ColorEnum.lightGreen} />}
  </View>
);

const styles = StyleSheet.create({
  count: { fontSize: 18, lineHeight: 24, fontWeight: '700', color: ColorEnum.lightGreen },
  skills: { gap: 8 },
  skill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: ColorEnum.darkGreen100,
  },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: ColorEnum.white },
});
