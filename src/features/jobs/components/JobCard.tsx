import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { getDistanceJobPublishTime } from '#/services/utilities/time';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { useAge } from '#/UIComponents/useAge';
import { percentOf } from '../fitness';
import { Bookmark } from './Bookmark';
import {
  CompanyLogo,
  DaysLeft,
  FlashBadge,
  type JobCardProps,
  MarkedTitle,
  smallText,
  useCardActions,
  useDaysLeft,
  VerifiedMark,
} from './cardParts';
import { JobInfoTag, JobSalaryTag } from './JobTags';
import { MatchBand } from './MatchBand';

/** The row that every list of jobs draws. */
export function JobCard(props: JobCardProps & { needPublishTime?: boolean }) {
  const { job, needPublishTime } = props;
  const { forReaders, openJob, toggleSaved, explainVerified, explainFlash } = useCardActions(props);
  const match = percentOf(job.matching_score);
  const isGoodMatch = match > 60;
  const days = useDaysLeft(job.deadline);
  const publishedAt = needPublishTime ? job.publish_from : undefined;
  const published = useAge(publishedAt, date => getDistanceJobPublishTime(date)?.value);
  const unit = useAge(publishedAt, date => getDistanceJobPublishTime(date)?.unit);
  return (
    <View style={styles.shadow}>
      <View style={[styles.card, isGoodMatch && styles.aboveBand, job.is_bg_featured && (isGoodMatch ? styles.openBorder : styles.border)]}>
        <Touchable {...forReaders} role="link" hitSlop={0} onPress={openJob} style={styles.main}>
          <View style={styles.head}>
            <CompanyLogo uri={job.company?.logo_url} isFlash={job.is_flash} />
            <View style={styles.names}>
              <MarkedTitle
                style={styles.title}
                numberOfLines={3}
                mark={job.is_verified_employer && <VerifiedMark size={16} onPress={explainVerified} />}
              >
                {job.title}
              </MarkedTitle>
              <AppText style={styles.company} numberOfLines={2}>
                {job.company?.name}
              </AppText>
            </View>
          </View>
          <View style={styles.tags}>
            {Boolean(job.location) && <JobInfoTag title={job.location} />}
            {Boolean(job.experience) && <JobInfoTag title={job.experience} label={`Kinh nghiệm: ${job.experience}`} />}
            {Boolean(job.salary) && <JobSalaryTag title={job.salary} containerStyle={styles.salary} textStyle={styles.salaryText} />}
          </View>
          {published && <DaysLeft days={days} isBold />}
          {(published || days !== undefined) && (
            <View style={styles.foot}>
              <SvgIcon name="outlineClock" size={16} color={ColorEnum.gray400} />
              {published ? (
                <AppText style={smallText}>
                  Đăng <AppText style={styles.bold}>{published}</AppText> {unit}
                </AppText>
              ) : (
                <DaysLeft days={days} isBold />
              )}
            </View>
          )}
        </Touchable>
        <Bookmark job={job} onPress={toggleSaved} />
      </View>
      {isGoodMatch && <MatchBand match={match} />}
      {job.is_flash && <FlashBadge job={job} onPress={explainFlash} />}
    </View>
  );
}

const radius = 12;
const border = { borderWidth: 0.5, borderColor: ColorEnum.main };
const styles = StyleSheet.create({
  shadow: { ...configs.commonStyles.boxShadow, borderRadius: radius, backgroundColor: ColorEnum.white },
  card: { borderRadius: radius, backgroundColor: ColorEnum.white },
  aboveBand: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  border,
  openBorder: { ...border, borderBottomWidth: 0 },
  main: { padding: 12, gap: 10 },

  head: { flexDirection: 'row', gap: 12 },
  names: { flex: 1, gap: 4, paddingRight: 32 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  company: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },

  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  salary: { backgroundColor: ColorEnum.green100 },
  salaryText: { fontWeight: '600', color: ColorEnum.main },

  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorEnum.gray100,
  },
  bold: { ...smallText, fontWeight: '700', color: ColorEnum.gray700 },
});
