import type { Routes } from '#/services/navigation';
import { SurveyJobSuitableUseful, SurveyJobSuitableUseless } from './components/modals/SurveyJobSuitable';
import type { Id } from './model';
import { AllFilterSearch, AttractiveJobAllFilterScreen, FeaturedJobAllFilterScreen } from './screens/AllFilterScreens';
import { AppliedJobs } from './screens/AppliedJobs';
import { ApplyJob } from './screens/ApplyJob';
import { ApplyJobSuccess } from './screens/ApplyJobSuccess';
import { BatchApplyJob } from './screens/BatchApplyJob';
import { JobDetail } from './screens/JobDetail';
import { KeywordSearchScreen } from './screens/KeywordSearchScreen';
import { NormalSearchScreen } from './screens/NormalSearchScreen';
import { ReportJob } from './screens/ReportJob';
import { ReportJobSuccessModal } from './screens/ReportJobSuccessModal';
import { SavedJobs } from './screens/SavedJobs';
import type { SearchFilterState } from './search';

declare module '#/services/navigation' {
  interface RouteParams {
    /** Bookmarks on its cards come back as further parameters. */
    SearchScreen: { keyword?: string; filters?: SearchFilterState; [signal: string]: unknown } | undefined;
    /** `to` is the search that it opens, `SearchScreen` without it. */
    KeywordSearchScreen: { keyword?: string; to?: string; filters?: SearchFilterState };
    AllFilterSearch: { filters?: SearchFilterState };
    FeaturedJobAllFilterScreen: undefined;
    AttractiveJobAllFilterScreen: undefined;
    SavedJobs: undefined;
    /** After a vote on the job's fit analysis. */
    SurveyJobSuitableUseful: { jobId: number };
    SurveyJobSuitableUseless: { jobId: number };
    AppliedJobs: undefined;
    ApplyJob: { jobId: Id; taSource?: string };
    BatchApplyJob: { taSource?: string };
    ReportJob: { jobId?: Id; jobTitle?: string };
    ReportJobSuccessModal: { /** In place of closing it. */ onClose?: () => void } | undefined;
    /** After several applications at once, with their number. */
    ApplyJobSuccess: { isBatch?: boolean; count?: number; taSource?: string };
    JobDetail: {
      /** Stays when the screen is opened again without one. */
      jobId?: Id;
      /** Where the user came from, for the server. */
      taSource?: string;
      jobRecommendationId?: Id;
      cv_url?: string;
      /** Signals of the screens that return here. */
      applySuccess?: boolean;
      reportJobSuccess?: boolean;
    };
  }
}

export const routes: Routes = {
  modals: [
    { name: 'SwipeToUnSaveGuide' },
    { name: 'ReportJobSuccessModal', getScreen: () => ReportJobSuccessModal },
    { name: 'SurveyJobSuitableUseful', getScreen: () => SurveyJobSuitableUseful },
    { name: 'SurveyJobSuitableUseless', getScreen: () => SurveyJobSuitableUseless },
  ],
  main: [
    { name: 'Account' },
    { name: 'JobsOfCategory' },
    { name: 'SuitableJobs' },
    { name: 'JobDisplaySettings' },
    { name: 'SearchScreen', getScreen: () => NormalSearchScreen },
    { name: 'KeywordSearchScreen', getScreen: () => KeywordSearchScreen },
    { name: 'FeaturedJobSearchScreen' },
    { name: 'FeaturedJobAllFilterScreen', getScreen: () => FeaturedJobAllFilterScreen },
    { name: 'AttractiveJobAllFilterScreen', getScreen: () => AttractiveJobAllFilterScreen },
    { name: 'AttractiveJobSearchScreen' },
    { name: 'MapScreen' },
    { name: 'AdvancedSearch' },
    { name: 'NearbyJobs' },
    { name: 'AllFilterSearch', getScreen: () => AllFilterSearch },
    { name: 'AppliedJobs', getScreen: () => AppliedJobs },
    { name: 'SavedJobs', getScreen: () => SavedJobs },
    { name: 'JobDetail', getScreen: () => JobDetail },
    { name: 'ReportJob', getScreen: () => ReportJob },
    { name: 'ApplyScreen' },
    { name: 'ApplyJob', getScreen: () => ApplyJob },
    { name: 'BatchApplyJob', getScreen: () => BatchApplyJob },
    { name: 'ApplyJobSuccess', getScreen: () => ApplyJobSuccess },
  ],
};
