import { Image, StyleSheet, View } from 'react-native';
import { otherActions } from '#/features/survey/state/otherState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { isRated, percentOf } from '../../fitness';
import type { Id, JobFitnessAnalysis } from '../../model';
import { AnalysisGround } from '../analysis/AnalysisParts';
import { VoteBox } from '../analysis/VoteBox';
import { FitnessHeader } from './FitnessHeader';
import { FitnessNotice } from './FitnessNotice';
import { FitnessSkills } from './FitnessSkills';
import { JobFitnessRadarChart } from './JobFitnessRadarChart';
import { JobFitnessScoreBars } from './JobFitnessScoreBars';

/** How well the signed-in user fits a job, as wide as the screen. */
export function JobFitnessSection({ jobDetailFitness: analysis, jobID }: { jobDetailFitness?: JobFitnessAnalysis; jobID?: Id }) {
  const signedIn = useAppSelector(isSignedIn);
  if (!jobID) return null;
  const enoughData = signedIn && analysis !== undefined && isRated(analysis);
  const percents = {
    position: percentOf(analysis?.position_match_score),
    exp: percentOf(analysis?.exp_match_score),
    skill: percentOf(analysis?.skill_match_score),
    direction: percentOf(analysis?.direction_match_score),
    other: percentOf(analysis?.other_match_score),
  };
  const { position, skill, other, direction, exp } = percents;
  return (
    <View>
      <View style={styles.title}>
        <AppText style={styles.titleText} role="heading">
          Tìm việc hiệu quả hơn với Mimzo AI
        </AppText>
        <Image source={images.level_competition.new_badge} style={styles.badge} />
      </View>
      <FitnessHeader percent={enoughData ? percentOf(analysis.matching_score) : undefined} />
      <AnalysisGround style={styles.charts}>
        <FitnessNotice signedIn={signedIn} analysis={analysis} />
        <JobFitnessRadarChart analyseData={[position, skill, other, direction, exp]} enoughData={enoughData} />
        <JobFitnessScoreBars percents={percents} enoughData={enoughData} isOverExperienced={analysis?.is_over_exp} />
      </AnalysisGround>
      {enoughData && (
        <View style={styles.column}>
          {(analysis.skill_matches || analysis.job_skills) && (
            <FitnessSkills matched={Object.values(analysis.skill_matches ?? {})} wanted={Object.values(analysis.job_skills ?? {})} />
          )}
          <FitnessVote jobId={Number(jobID)} />
          <View style={styles.note}>
            <AppText style={[styles.noteText, styles.strong]}>Lưu ý:</AppText>
            <AppText style={styles.noteText}>
              Tiện ích này được nghiên cứu, phát triển trên cơ sở ứng dụng dữ liệu lớn và trí tuệ nhân tạo để bạn ra quyết định hiệu quả hơn
              khi tìm việc, tăng thêm cơ hội tiếp cận các việc làm phù hợp nhất và chỉ nên sử dụng với mục đích tham khảo.
            </AppText>
            <AppText style={styles.noteText}>
              Các thông tin này hoàn toàn không có ý nghĩa khẳng định bạn sẽ trúng tuyển hay không trúng tuyển với bất cứ việc làm nào.
            </AppText>
          </View>
        </View>
      )}
    </View>
  );
}

/** The vote goes out at once; the sheet that follows asks for more. */
function FitnessVote({ jobId }: { jobId: number }) {
  const dispatch = useAppDispatch();
  const { USEFUL_LEVEL, USELESS_LEVEL } = configs.constant;
  const vote = (isUseful: boolean) => {
    trackingEvent(isUseful ? gaEvents.JOB_FITNESS_HELPFUL : gaEvents.JOB_FITNESS_UNHELPFUL);
    dispatch(otherActions.sendJobSuitableSurvey({ jobId, level: isUseful ? USEFUL_LEVEL : USELESS_LEVEL, handleBackground: true }));
    if (isUseful) Actions.SurveyJobSuitableUseful({ jobId });
    else Actions.SurveyJobSuitableUseless({ jobId });
  };
  return <VoteBox question="Phân tích của Mimzo AI về công việc này có hữu ích với bạn không?" onVote={vote} />;
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 16 },
  titleText: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  badge: { width: 40, height: 20 },
  charts: { paddingBottom: 16 },
  column: { gap: 24, padding: 16, paddingTop: 20 },
  note: { gap: 4 },
  noteText: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  strong: { fontWeight: '600' },
});
