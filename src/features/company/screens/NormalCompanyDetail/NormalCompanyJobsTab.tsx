import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { JobRecord } from '#/features/jobs/model';
import { configs } from '#/services/configs';
import { JobImpressionTracker } from '#/services/impressions';
import { ScreenName } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import type { ImpressionTracker } from '#/services/utilities/impressions';
import { ErrorView } from '#/UIComponents/ErrorView';
import { NextPage } from '#/UIComponents/List';
import { useHasFailed } from '#/UIComponents/useHasFailed';
import { InViewport } from '#/UIComponents/Viewport';
import { CompanyJobCard } from '../../components/CompanyJobCard';
import { companyActions } from '../../state/companyState';
import { CompanyTabEmpty, CompanyTabSkeleton } from './CompanyTabParts';

const box = 'RecruitmentJobs';

/** The company's jobs, all of them: the page itself scrolls. */
export function NormalCompanyJobsTab() {
  const dispatch = useAppDispatch();
  const tracker = useRef<ImpressionTracker>(null);
  const companyId = useAppSelector(state => state.companyState.normalCompanyId);
  const jobsCompanyId = useAppSelector(state => state.companyState.jobsCompanyId);
  const jobs = useAppSelector(state => state.companyState.jobs);
  const isLoading = useAppSelector(state => state.companyState.isLoadingJobsOfCompany);
  const isLoadingMore = useAppSelector(state => state.companyState.isLoadingMoreJobOfCompany);
  const canLoadMore = useAppSelector(state => state.companyState.canLoadMoreJobsOfCompany);
  const hasFailedLater = useHasFailed(jobs, isLoadingMore) && canLoadMore;

  const load = () => companyId && dispatch(companyActions.getJobsOfCompany({ companyId }));
  const loadMore = () => companyId && dispatch(companyActions.loadMoreJobsOfCompany({ companyId }));
  const enter = (job: JobRecord) =>
    tracker.current?.addJobImpression(
      { id: job.id },
      box,
      configs.typeImpression.JOB_IN_VIEWPORT,
      ScreenName.CompanyNotBrand,
      job.job_recommendation_id,
    );
  if (isLoading) return <CompanyTabSkeleton />;
  if (jobsCompanyId === null) return <ErrorView onRetry={load} />;
  if (jobs.length === 0) return <CompanyTabEmpty title="Danh sách tin tuyển dụng trống" />;
  return (
    <View style={styles.list}>
      <JobImpressionTracker ref={tracker} screen={ScreenName.CompanyNotBrand} />
      {jobs.map(job => (
        <InViewport key={job.id} onEnter={() => enter(job)} onLeave={() => tracker.current?.addJobOutViewPort({ id: job.id })}>
          <CompanyJobCard job={job} box={box} screen={ScreenName.CompanyNotBrand} />
        </InViewport>
      ))}
      <NextPage isLoading={isLoadingMore} onRetry={hasFailedLater ? loadMore : undefined} />
      <InViewport
        key={jobs.length}
        share={0}
        onEnter={() => canLoadMore && !isLoadingMore && !hasFailedLater && loadMore()}
        style={styles.end}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  end: { height: 26 },
});
