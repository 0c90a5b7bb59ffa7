import { Image, StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { Bookmark } from './Bookmark';
import { CompanyLogo, DaysLeft, FlashBadge, type JobCardProps, shortTitle, useCardActions, useDaysLeft, VerifiedMark } from './cardParts';
import { JobInfoTag } from './JobTags';

/** The card of the lists in Plyx mode: the employer is one press away. */
export function JobCardWithChat(props: JobCardProps) {
  const { job } = props;
  const { forReaders, openJob, toggleSaved, explainVerified, explainFlash } = useCardActions(props);
  const days = useDaysLeft(job.deadline);
  const chat = () => {
    trackingEvent(gaEvents.PLYX_USER_JOBCARD_PRESS_CHAT);
    Actions.Conversation({ employer_id: job.employer_id });
  };
  return (
    <View style={styles.card}>
      <Touchable {...forReaders} role="link" hitSlop={0} onPress={openJob} style={styles.main}>
        <View style={styles.head}>
          <CompanyLogo uri={job.company?.logo_url} isFlash={job.is_flash} />
          <View style={styles.names}>
            {/* Beside a short title, below a long one, so that the marks always show. */}
            <View style={styles.titleRow}>
              <AppText style={styles.title} numberOfLines={3}>
                {shortTitle(job.title)}
              </AppText>
              {job.is_verified_employer && <VerifiedMark size={12} onPress={explainVerified} />}
              {job.is_pro !== false && <Image source={images.linkra.proBadge} style={styles.proBadge} />}
            </View>
            <AppText style={styles.company} numberOfLines={2}>
              {job.company?.name}
            </AppText>
          </View>
        </View>
        <View style={styles.tags}>
          {Boolean(job.location) && <JobInfoTag title={job.location} />}
          {Boolean(job.experience) && <JobInfoTag title={job.experience} label={`Kinh nghiệm: ${job.experience}`} />}
          {Boolean(job.salary) && <JobInfoTag title={job.salary} containerStyle={styles.salary} textStyle={styles.salaryText} />}
        </View>
      </Touchable>
      {/* Outside the link, so that screen readers find the button; a press beside it opens the job as well. */}
      <Touchable accessible={false} role="none" tabIndex={-1} hitSlop={0} onPress={openJob} style={styles.foot}>
        {days !== undefined && <SvgIcon name="outlineClock" size={16} color={ColorEnum.gray400} />}
        <View style={styles.days}>
          <DaysLeft days={days} />
        </View>
        <Touchable aria-label={`Nhắn tin ngay: ${job.title}`} onPress={chat} style={styles.chat}>
          <VectorIcon kind="regular" name="comment" size={16} color={ColorEnum.main} />
          <AppText style={styles.chatText}>Nhắn tin ngay</AppText>
        </Touchable>
      </Touchable>
      <Bookmark job={job} onPress={toggleSaved} size={20} hitSlop={0} style={styles.bookmark} />
      {job.is_flash && <FlashBadge job={job} onPress={explainFlash} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...configs.commonStyles.boxShadow, borderRadius: 12, backgroundColor: ColorEnum.white },
  main: { padding: 12, gap: 10 },
  head: { flexDirection: 'row', gap: 12 },
  names: { flex: 1, gap: 4, paddingRight: 48 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  proBadge: { width: 44, height: 16 },
  company: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  bookmark: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: ColorEnum.neutral10,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  salary: { backgroundColor: '#1E364E' },
  salaryText: { fontWeight: '600', color: ColorEnum.white },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 12,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorEnum.gray100,
  },
  days: { flex: 1 },
  chat: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chatText: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.main },
});
