import { StyleSheet, View } from 'react-native';
import { Bookmark } from '#/features/jobs/components/Bookmark';
import {
  CompanyLogo,
  DaysLeft,
  FlashBadge,
  type JobCardProps,
  MarkedTitle,
  useCardActions,
  useDaysLeft,
  VerifiedMark,
} from '#/features/jobs/components/cardParts';
import { JobInfoTag, JobSalaryTag } from '#/features/jobs/components/JobTags';
import { MatchBand } from '#/features/jobs/components/MatchBand';
import { percentOf } from '#/features/jobs/fitness';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { signInAndComeBack } from '#/services/utilities/feedback';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { companyActions } from '../state/companyState';

/** A job on the page of its company, where a bookmark shows at once. */
export function CompanyJobCard(props: Pick<JobCardProps, 'job' | 'onPress' | 'box' | 'screen'>) {
  const { job } = props;
  const { forReaders, openJob, explainVerified, explainFlash } = useCardActions(props);
  const dispatch = useAppDispatch();
  const signedIn = useAppSelector(isSignedIn);
  const days = useDaysLeft(job.deadline);
  const match = percentOf(job.matching_score);
  const isGoodMatch = match > 60;

  const toggleSaved = () => {
    if (!signedIn) return signInAndComeBack();
    const change = job.is_saved ? companyActions.unSaveJob : companyActions.saveJob;
    dispatch(change({ jobId: job.id }));
  };
  return (
    <View>
      <View style={[styles.card, isGoodMatch && styles.aboveBand, job.is_bg_featured && styles.featured]}>
        <Touchable {...forReaders} role="link" hitSlop={0} onPress={openJob}>
          <View style={styles.main}>
            <CompanyLogo uri={job.company?.logo_url} isFlash={job.is_flash} />
            <View style={styles.texts}>
              <MarkedTitle
                style={styles.title}
                containerStyle={styles.titleRow}
                numberOfLines={3}
                mark={job.is_verified_employer && <VerifiedMark size={16} onPress={explainVerified} />}
              >
                {job.title}
              </MarkedTitle>
              <AppText style={styles.company} numberOfLines={2}>
                {job.company?.name}
              </AppText>
              <View style={styles.tags}>
                {Boolean(job.location) && <JobInfoTag title={job.location} />}
                {Boolean(job.experience) && <JobInfoTag title={job.experience} label={`Kinh nghiệm: ${job.experience}`} />}
                {Boolean(job.salary) && <JobSalaryTag title={job.salary} containerStyle={styles.salary} textStyle={styles.salaryText} />}
              </View>
            </View>
          </View>
          {days !== undefined && (
            <View style={styles.foot}>
              <SvgIcon name="clock" size={16} color={ColorEnum.gray400} />
              <DaysLeft days={days} isBold />
            </View>
          )}
        </Touchable>
        <Bookmark job={job} onPress={toggleSaved} />
        {/* Beside the card, Android would draw it beneath: the elevation counts more than the order. */}
        {job.is_flash && <FlashBadge job={job} onPress={explainFlash} />}
      </View>
      {isGoodMatch && <MatchBand match={match} />}
    </View>
  );
}

const radius = 12;
const styles = StyleSheet.create({
  card: {
    ...configs.commonStyles.boxShadow,
    borderWidth: 1,
    borderColor: ColorEnum.gray50,
    borderRadius: radius,
    backgroundColor: ColorEnum.white,
  },
  aboveBand: { borderBottomWidth: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  featured: { backgroundColor: ColorEnum.green100 },
  main: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 12 },
  texts: { flex: 1, gap: 4 },
  titleRow: { paddingRight: 32 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  company: { fontSize: 12, lineHeight: 18 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  salary: { backgroundColor: ColorEnum.green100 },
  salaryText: { fontWeight: '600', color: ColorEnum.main },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.gray10,
  },
});
