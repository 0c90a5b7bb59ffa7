import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { TourProvider } from '#/UIComponents/Tour';
import { TourTooltip } from '#/UIComponents/TourTooltip';
import { JobSafetyTips } from '../../components/anti-scam/JobSafetyTips';
import { CoursesForYou } from '../../components/CoursesForYou';
import { JobFitnessSection } from '../../components/fitness/JobFitnessSection';
import { JobAttributeRow, JobBlock } from '../../components/JobBlocks';
import { JobTexts } from '../../components/JobTexts';
import { LevelCompetitionSummaryItem } from '../../components/level_competition/LevelCompetitionSummaryItem';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';
import { EmployerContactInfo } from './EmployerContactInfo';

type JobSummaryTabProps = {
  onLayoutFitnessSection: (top: number) => void;
  onPressReportJob: () => void;
  openCompetitionTab: () => void;
};

/** What the job asks for and offers. */
export function JobSummaryTab({ onLayoutFitnessSection, onPressReportJob, openCompetitionTab }: JobSummaryTabProps) {
  const { jobDetailInfo: job, jobDetailFitness } = useGetDataJobDetail();
  const hasNoFitness = useAppSelector(state => state.systemState.systemConfigs?.disable_feature?.job_fitness);
  const isPlyx = useGetPlyxStatus();
  return (
    <TourProvider tooltip={<ChatTourTooltip />}>
      <View style={styles.column}>
        <EmployerContactInfo />
        <JobBlock title="Thông tin chung">
          <View style={styles.rows}>
            <LevelCompetitionSummaryItem onTap={openCompetitionTab} />
            <JobAttributeRow icon="timer" attr="Kinh nghiệm" value={job?.experience} />
            <JobAttributeRow icon="calendarTick" attr="Hình thức" value={job?.type} />
            <JobAttributeRow icon="profile2User" attr="Số lượng tuyển" value={job?.quantity} />
            <JobAttributeRow icon="profileUser" attr="Giới tính" value={job?.gender} />
            <JobAttributeRow icon="favoriteChart" attr="Cấp bậc" value={job?.position} />
            <JobAttributeRow icon="securityTime" attr="Hạn nộp hồ sơ" value={job?.deadline} />
          </View>
        </JobBlock>
        <JobTexts job={job} />
        {isPlyx && job?.is_ply_x && <RequestChatBox employerId={job.employer?.id} />}
      </View>
      <View style={styles.separator} />
      {!hasNoFitness && (
        <View onLayout={({ nativeEvent }) => onLayoutFitnessSection(nativeEvent.layout.y)}>
          <JobFitnessSection jobDetailFitness={jobDetailFitness} jobID={job?.id} />
        </View>
      )}
      <View style={styles.column}>
        <JobSafetyTips onPressReportJob={onPressReportJob} />
      </View>
      <View style={styles.line} />
      <View style={[styles.column, styles.last]}>
        <CoursesForYou courses={job?.courses} />
      </View>
    </TourProvider>
  );
}

const RequestChatBox = ({ employerId }: { employerId?: number }) => (
  <View style={styles.chat}>
    <SvgIcon name="infoCircleSolid2" size={20} color={ColorEnum.semanticBlue05} />
    <View style={styles.fill}>
      <AppText style={styles.text}>Bạn vẫn còn băn khoăn với công việc. Chat ngay với nhà tuyển dụng để tìm hiểu thêm.</AppText>
      <Touchable role="link" onPress={() => Actions.Conversation({ employer_id: employerId })}>
        <AppText style={styles.link}>Gửi yêu cầu chat trực tiếp</AppText>
      </Touchable>
    </View>
  </View>
);

const ChatTourTooltip = () => (
  <TourTooltip
    titles={['Chat với nhà tuyển dụng']}
    contents={[
      <AppText key="chat" style={styles.text}>
        Bạn có thắc mắc gì về công việc không? Nhà tuyển dụng trên Plyx luôn sẵn sàng trả lời tin nhắn của bạn{' '}
      </AppText>,
    ]}
    numberOfSteps={1}
  />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { gap: 24, padding: 16, paddingTop: 20 },
  rows: { gap: 16, paddingTop: 8 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  separator: { height: 8, marginTop: 8, backgroundColor: ColorEnum.neutral10 },
  line: { height: 1, marginTop: 8, marginHorizontal: 16, backgroundColor: ColorEnum.neutral20 },
  last: { paddingBottom: 48 },
  chat: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.semanticBlue01 },
  link: { marginTop: 4, fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
});
