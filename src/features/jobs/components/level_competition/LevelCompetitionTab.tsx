import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';
import { AnalysisGround } from '../analysis/AnalysisParts';
import { BoxCopllasable } from './BoxCopllasable';
import { BoxListRecentCompany } from './BoxListRecentCompany';
import { BoxSkillMatch } from './BoxSkillMatch';
import { BoxSuitableCvRecord } from './BoxSuitableCvRecord';
import { BoxTopCandidate } from './BoxTopCandidate';
import { BoxAnalystEduLevel, BoxAnalystExp, BoxAnalystSalary } from './distributions';
import { BoxUpdateInfo, BoxUpdateSalary, BoxViewAppliedJobs } from './hints';
import { LevelCompetitionPlaceholder } from './LevelCompetitionPlaceholder';
import { LevelCompetitionStatus } from './LevelCompetitionStatus';
import { LevelCompetitionVote } from './LevelCompetitionVote';

type LevelCompetitionTabProps = { onApply: () => void; onPressToRelatedJobs: () => void };

/** How the user's application stands against the others. */
export function LevelCompetitionTab({ onApply, onPressToRelatedJobs }: LevelCompetitionTabProps) {
  const signedIn = useAppSelector(isSignedIn);
  const data = useGetDataJobDetail();
  const { levelCompetitionJob: record, isLoadingLevelCompetition: isLoading, suitableOnly } = data;
  const hasVerdict = signedIn && !record?.error;
  const compare = (value: boolean) => {
    if (isLoading) return;
    data.setSuitableOnly?.(value);
    void data.loadLevelCompetition?.();
  };
  const verdict = hasVerdict && (
    <BoxSuitableCvRecord suitableOnly={suitableOnly} onPressToRelatedJobs={onPressToRelatedJobs} onChangeSuitableOnly={compare} />
  );
  if (isLoading)
    return (
      <View style={styles.tab}>
        {verdict}
        <LevelCompetitionPlaceholder />
      </View>
    );
  return (
    <View style={styles.tab}>
      <LevelCompetitionStatus onApply={onApply} />
      {verdict}
      <BoxTopCandidate />
      <AnalysisGround style={styles.analyses}>
        <BoxCopllasable title="Kinh nghiệm" collapsed={false}>
          <BoxAnalystExp />
        </BoxCopllasable>
        <BoxCopllasable title="Kỹ năng" collapsed={false}>
          <BoxSkillMatch
            enoughDataToCompare={!record?.error}
            matchList={Object.values(record?.skills?.popular_skills_matched ?? {})}
            unmatchList={Object.values(record?.skills?.popular_skills_not_matched ?? {})}
          />
        </BoxCopllasable>
        <BoxCopllasable title="Mức lương" collapsed={false}>
          <BoxAnalystSalary />
          <BoxUpdateSalary />
        </BoxCopllasable>
        <BoxCopllasable title="Trình độ chuyên môn" collapsed={false}>
          <BoxAnalystEduLevel />
        </BoxCopllasable>
        <BoxCopllasable title="Công ty làm việc gần nhất" collapsed={false}>
          <BoxListRecentCompany />
        </BoxCopllasable>
        <BoxUpdateInfo />
        <BoxViewAppliedJobs />
      </AnalysisGround>
      {hasVerdict && <LevelCompetitionVote />}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: 16, paddingTop: 16, paddingBottom: 32, backgroundColor: ColorEnum.white },
  analyses: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
