import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Bookmark } from '#/features/jobs/components/Bookmark';
import { CompanyLogo, FlashBadge, MarkedTitle, useCardActions, VerifiedMark } from '#/features/jobs/components/cardParts';
import { JobInfoTag, JobSalaryTag } from '#/features/jobs/components/JobTags';
import type { JobRecord } from '#/features/jobs/model';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { useGrown } from '#/UIComponents/letterSizes';
import { Touchable } from '#/UIComponents/Touchable';

type Props = {
  job: JobRecord;
  /** The route, and the list's name on it. */
  screen: string;
  box: string;
  /** Before the job opens. */
  onPress?: (job: JobRecord) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A job in a page of several: every card is as high as the next. */
export function CompactJobCard({ job, screen, box, onPress, containerStyle }: Props) {
  const actions = useCardActions({ job, screen, box, onPress: () => onPress?.(job) });
  const height = useCompactCardHeight();
  return (
    <View style={[styles.card, { height }, job.is_bg_featured && styles.featured, containerStyle]}>
      <Touchable {...actions.forReaders} role="link" hitSlop={0} onPress={actions.openJob} style={styles.main}>
        <CompanyLogo uri={job.company?.logo_url} isFlash={job.is_flash} />
        <View style={styles.texts}>
          <MarkedTitle
            style={styles.title}
            containerStyle={styles.titleRow}
            numberOfLines={2}
            mark={job.is_verified_employer && <VerifiedMark size={16} onPress={actions.explainVerified} />}
          >
            {job.title}
          </MarkedTitle>
          <AppText style={styles.company} numberOfLines={1}>
            {job.company?.name}
          </AppText>
          <View style={styles.tags}>
            {Boolean(job.salary) && <JobSalaryTag title={job.salary} containerStyle={styles.salary} textStyle={styles.salaryText} />}
            {Boolean(job.location) && <JobInfoTag title={job.location} containerStyle={styles.location} />}
          </View>
        </View>
      </Touchable>
      <Bookmark job={job} onPress={actions.toggleSaved} />
      {job.is_flash && <FlashBadge job={job} onPress={actions.explainFlash} />}
    </View>
  );
}

export const useCompactCardHeight = () => useGrown(128);

const styles = StyleSheet.create({
  card: { ...configs.commonStyles.boxShadow, borderRadius: 12, backgroundColor: ColorEnum.white },
  featured: { borderWidth: 0.5, borderColor: ColorEnum.main },
  main: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 12 },
  texts: { flex: 1, height: '100%' },
  titleRow: { paddingRight: 32 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  company: { marginTop: 2, fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  tags: { flexDirection: 'row', gap: 8, marginTop: 'auto' },
  salary: { flexShrink: 0, backgroundColor: ColorEnum.green100 },
  salaryText: { fontWeight: '600', color: ColorEnum.main },
  location: { flexShrink: 1 },
});
