import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { AppText } from '#/UIComponents/AppText';
import { Glyph } from '#/UIComponents/Glyph';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { CompanyLogoLink } from '../../components/CompanyLogoLink';
import { DaysLeft, useDaysLeft, VerifiedMark } from '../../components/cardParts';
import type { JobRecord } from '../../model';

const { AUTH_LEVEL_GREEN_CHECK } = configs.constant;
const IMAGE_SIZE = 50;
const VERIFY_ICON_SIZE = 14;

export function CategoryJobItem({ job }: { job: JobRecord }) {
  const dispatch = useAppDispatch();
  const { id, title, company, salary, location, deadline, auth_level, cv_url, job_recommendation_id } = job;
  const open = () => Actions.JobDetail({ jobId: id, cv_url, jobRecommendationId: job_recommendation_id });
  const days = useDaysLeft(deadline);
  return (
    <Touchable
      accessible={false}
      role="none"
      tabIndex={-1}
      hitSlop={0}
      activeOpacity={1}
      onPress={open}
      style={[styles.card, job.is_bg_featured && styles.featured]}
    >
      <View style={styles.head}>
        {company && <CompanyLogoLink logoUrl={company.logo_url} jobInfo={job} imageStyle={styles.logo} />}
        <Touchable role="link" hitSlop={0} activeOpacity={1} onPress={open} style={styles.fill}>
          <AppText numberOfLines={2} style={[styles.title, job.is_bg_featured && job.is_highlight ? styles.highlight : undefined]}>
            {title}
          </AppText>
        </Touchable>
        {auth_level === AUTH_LEVEL_GREEN_CHECK && (
          <View style={styles.mark}>
            <VerifiedMark size={VERIFY_ICON_SIZE} onPress={() => dispatch(uiActions.showModalVerifiedJob({ authLevel: auth_level }))} />
          </View>
        )}
      </View>
      {company && <JobCompanyNameRow name={company.name} />}
      <View style={styles.facts}>
        <Fact icon="dollarCircleOutline" text={salary} />
        {job.is_remote ? (
          <View style={styles.remote}>
            <Glyph set="Ionicons" name="wifi" size={12} color={red} />
            <AppText style={styles.remoteText}>Remote</AppText>
          </View>
        ) : (
          <Fact icon="locationOutline" text={location} />
        )}
      </View>
      {days !== undefined && (
        <View style={styles.foot}>
          <DaysLeft days={days} isBold />
        </View>
      )}
    </Touchable>
  );
}

const JobCompanyNameRow = ({ name }: { name: string }) => (
  <AppText numberOfLines={1} style={styles.company}>
    {name}
  </AppText>
);

const Fact = ({ icon, text }: { icon: IconName; text?: string }) =>
  text ? (
    <View style={styles.fact}>
      <SvgIcon name={icon} size={16} color={ColorEnum.main} />
      <AppText numberOfLines={1} style={styles.factText}>
        {text}
      </AppText>
    </View>
  ) : null;

const red = '#DE4637';
const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: 12, backgroundColor: ColorEnum.white, ...configs.commonStyles.boxShadow },
  featured: { backgroundColor: '#F5FFFA' },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  logo: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: 8 },
  fill: { flex: 1 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  highlight: { color: red },
  mark: { paddingTop: 4 },
  company: { marginTop: 8, fontSize: 13, lineHeight: 18, fontWeight: '400', color: '#555555' },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  factText: { flexShrink: 1, fontSize: 13, lineHeight: 18 },
  remote: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: red,
  },
  remoteText: { fontSize: 12, lineHeight: 16, color: red },
  foot: { marginTop: 10, paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ColorEnum.gray100 },
});
