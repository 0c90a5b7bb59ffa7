import { useEffect } from 'react';
import { gaEvents, trackingEvent } from '#/services/analytics';
import type { ScreenProps } from '#/services/navigation';
import { JobDetailPlaceholder } from '../../components/JobDetailPlaceholder';
import { JobDetailProvider } from '../../hooks/JobDetailContext';
import { useFetchJobDetail } from '../../hooks/useFetchJobDetail';
import { JobPage } from './JobPage';

/** One job. The route may change to another one at any time; then everything starts anew behind the placeholder. */
export function JobDetail({ jobId, taSource, jobRecommendationId, applySuccess, reportJobSuccess, navigation }: ScreenProps<'JobDetail'>) {
  const loader = useFetchJobDetail({ taSource, jobRecommendationId });
  useEffect(() => {
    if (jobId) trackingEvent(gaEvents.JOB_VIEW, { jobId });
  }, [jobId]);

  const { isLoading, jobDetail, loadJobDetail, openLevelCompetition, ...shared } = loader;
  if (isLoading || !jobDetail) return <JobDetailPlaceholder />;
  return (
    <JobDetailProvider value={{ ...shared, jobDetailInfo: jobDetail }}>
      <JobPage
        job={jobDetail}
        taSource={taSource}
        applySuccess={applySuccess}
        reportJobSuccess={reportJobSuccess}
        onSignalHandled={() => navigation.setParams({ applySuccess: false, reportJobSuccess: undefined })}
        onOpenCompetition={openLevelCompetition}
        reload={() => {
          void loadJobDetail({ disableLoading: true });
          void shared.loadLevelCompetition({ free: false });
        }}
      />
    </JobDetailProvider>
  );
}
