import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { TickMark } from '#/UIComponents/Form/ChoiceRow';
import { Touchable } from '#/UIComponents/Touchable';
import { shortTitle } from '../../components/cardParts';
import { JobInfoTag } from '../../components/JobTags';
import type { JobRecord } from '../../model';

type SimilarJobItemProps = { job: JobRecord; active: boolean; onPress: () => void; onTitlePress: () => void };

/** The title leads to the job, everything else of the card chooses it. For screen readers the box stands for the card. */
export const SimilarJobItem = ({ job, active, onPress, onTitlePress }: SimilarJobItemProps) => (
  <Touchable accessible={false} role="none" tabIndex={-1} hitSlop={0} onPress={onPress} style={[styles.card, active && styles.active]}>
    <View style={styles.row}>
      <View style={styles.logo}>
        <FallbackImage source={{ uri: job.company?.logo_url }} style={styles.picture} resizeMode="contain" fallbackResizeMode="contain" />
      </View>
      <View style={styles.names}>
        <Touchable role="link" hitSlop={0} onPress={onTitlePress} style={styles.link}>
          <AppText style={styles.title} numberOfLines={3}>
            {shortTitle(job.title)}
          </AppText>
        </Touchable>
        <AppText style={styles.company} numberOfLines={2}>
          {job.company?.name}
        </AppText>
      </View>
      <Touchable role="checkbox" aria-label={job.title} aria-checked={active} hitSlop={12} onPress={onPress}>
        <TickMark active={active} />
      </Touchable>
    </View>
    {Boolean(job.salary || job.location) && (
      <View style={styles.tags}>
        {Boolean(job.salary) && <JobInfoTag title={job.salary} containerStyle={styles.salary} textStyle={styles.salaryText} />}
        {Boolean(job.location) && <JobInfoTag title={job.location} />}
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: ColorEnum.neutral20, backgroundColor: ColorEnum.white },
  active: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.accentPrimary10 },
  row: { flexDirection: 'row', gap: 12 },
  logo: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.gray50,
    backgroundColor: ColorEnum.white,
  },
  picture: { width: 38, height: 38 },
  names: { flex: 1, gap: 4 },
  link: { alignSelf: 'flex-start' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  company: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  salary: { backgroundColor: ColorEnum.green100 },
  salaryText: { fontWeight: '600', color: ColorEnum.main },
});
