import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import { JobsOfTab } from './JobsOfTab';

export function RelatedJobsTab() {
  const jobs = useAppSelector(state => state.jobState.similarJobs);
  const isLoading = useAppSelector(state => state.jobState.isLoadingSimilarJobs);
  return (
    <JobsOfTab
      jobs={jobs}
      isLoading={isLoading}
      notFound="Không tìm thấy việc làm liên quan"
      jobListType={configs.typeListJob.SIMILAR_LIST_JOB}
      box="RelatedJobs"
    />
  );
}
