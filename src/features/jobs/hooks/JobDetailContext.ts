import { createContext, useContext } from 'react';
import type { JobDetailInfo } from '../model';
import type { useFetchJobDetail } from './useFetchJobDetail';

type Loader = ReturnType<typeof useFetchJobDetail>;
type JobDetailData = Pick<Loader, 'suitableOnly' | 'isLoadingLevelCompetition' | 'isLoadingFreeLevelCompetition'> &
  Partial<
    Pick<
      Loader,
      | 'jobId'
      | 'jobDetailFitness'
      | 'haveSimilarJobsFailed'
      | 'haveCompanyJobsFailed'
      | 'freeLevelCompetitionJob'
      | 'levelCompetitionJob'
      | 'levelCompetitionCvRecord'
      | 'setSuitableOnly'
      | 'loadLevelCompetition'
    >
  > & { jobDetailInfo?: JobDetailInfo };

/** The job on show, for everything inside its screen. Modal routes are drawn outside and see none. */
const JobDetailContext = createContext<JobDetailData>({
  suitableOnly: false,
  isLoadingLevelCompetition: false,
  isLoadingFreeLevelCompetition: false,
});
JobDetailContext.displayName = 'JobDetailContext';

export const JobDetailProvider = JobDetailContext.Provider;
export const useGetDataJobDetail = () => useContext(JobDetailContext);
