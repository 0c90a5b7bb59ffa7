import { StyleSheet, View } from 'react-native';
import { JobSafetyTips } from '#/features/jobs/components/anti-scam/JobSafetyTips';
import { JobFitnessSection } from '#/features/jobs/components/fitness/JobFitnessSection';
import { JobAttributeRow, JobBlock } from '#/features/jobs/components/JobBlocks';
import { JobTexts } from '#/features/jobs/components/JobTexts';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { useGetDataPreviewJobDetail } from '../hooks/PreviewJobDetailContext';
import { PreviewJobDetailContact } from './PreviewJobDetailContact';

/** Without a job the headings stand alone. */
export function PreviewJobDetailContent({ onPressReportJob }: { onPressReportJob: () => void }) {
  const { jobId, jobDetailInfo: job, jobDetailFitness } = useGetDataPreviewJobDetail();
  return (
    <>
      <View style={[styles.column, !job && styles.belowBar]}>
        <PreviewJobDetailContact />
        <JobBlock title="Thông tin chung">
          <View style={styles.rows}>
            <JobAttributeRow icon="timer" attr="Kinh nghiệm" value={job?.experience} />
            <JobAttributeRow icon="calendarTick" attr="Hình thức" value={job?.type} />
            <JobAttributeRow icon="profile2User" attr="Số lượng tuyển" value={job?.quantity} />
            <JobAttributeRow icon="profileUser" attr="Giới tính" value={job?.gender} />
            <JobAttributeRow icon="favoriteChart" attr="Cấp bậc" value={job?.position} />
          </View>
        </JobBlock>
        <JobTexts job={job} />
      </View>
      <View style={styles.separator} />
      <JobFitnessSection jobDetailFitness={jobDetailFitness} jobID={jobId} />
      <View style={[styles.column, styles.last]}>
        <JobSafetyTips onPressReportJob={onPressReportJob} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24, padding: 16, paddingTop: 20 },
  belowBar: { paddingTop: statusBarHeight + 64 },
  rows: { gap: 16, paddingTop: 8 },
  separator: { height: 8, marginTop: 8, backgroundColor: ColorEnum.neutral10 },
  last: { paddingBottom: 48 },
});
