import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { JobImpressionTracker } from '#/services/impressions';
import { ScreenName } from '#/services/navigation';
import type { ImpressionTracker } from '#/services/utilities/impressions';
import { ErrorView } from '#/UIComponents/ErrorView';
import { NotFoundView } from '#/UIComponents/NotFoundView';
import { InViewport } from '#/UIComponents/Viewport';
import { JobCard } from '../../components/JobCard';
import type { JobRecord } from '../../model';

type JobsOfTabProps = {
  jobs: JobRecord[];
  isLoading?: boolean;
  notFound: string;
  /** Given where they could not be loaded. */
  onRetry?: () => void;
  /** The list's name for the job that is opened, and for those that are seen where it is another one. */
  box: string;
  seenIn?: string;
};

/** Further jobs on the page of one, all of them: the page itself scrolls. */
export function JobsOfTab({ jobs, isLoading, notFound, onRetry, box, seenIn = box }: JobsOfTabProps) {
  const tracker = useRef<ImpressionTracker>(null);
  const enter = ({ id, job_recommendation_id }: JobRecord) =>
    tracker.current?.addJobImpression({ id }, seenIn, configs.typeImpression.JOB_IN_VIEWPORT, ScreenName.JobDetail, job_recommendation_id);
  return (
    <View style={[styles.area, jobs.length > 0 && styles.filled]}>
      <JobImpressionTracker ref={tracker} screen={ScreenName.JobDetail} />
      {jobs.map((job, index) => (
        <InViewport
          key={`job#${job.id}-${index}`}
          onEnter={() => enter(job)}
          onLeave={() => tracker.current?.addJobOutViewPort({ id: job.id })}
        >
          <JobCard job={job} screen={ScreenName.JobDetail} box={box} />
        </InViewport>
      ))}
      {!isLoading &&
        jobs.length === 0 &&
        (onRetry ? <ErrorView onRetry={onRetry} /> : <NotFoundView text={notFound} style={styles.notFound} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 48, backgroundColor: ColorEnum.white },
  filled: { backgroundColor: ColorEnum.homeBackground },
  notFound: { paddingTop: 16 },
});
