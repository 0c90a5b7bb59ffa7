import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  modals: [
    { name: 'SwipeToUnSaveGuide' },
    { name: 'ReportJobSuccessModal' },
    { name: 'SurveyJobSuitableUseful' },
    { name: 'SurveyJobSuitableUseless' },
  ],
  main: [
    { name: 'Account' },
    { name: 'JobsOfCategory' },
    { name: 'SuitableJobs' },
    { name: 'JobDisplaySettings' },
    { name: 'SearchScreen' },
    { name: 'KeywordSearchScreen' },
    { name: 'FeaturedJobSearchScreen' },
    { name: 'FeaturedJobAllFilterScreen' },
    { name: 'AttractiveJobAllFilterScreen' },
    { name: 'AttractiveJobSearchScreen' },
    { name: 'MapScreen' },
    { name: 'AdvancedSearch' },
    { name: 'NearbyJobs' },
    { name: 'AllFilterSearch' },
    { name: 'AppliedJobs' },
    { name: 'SavedJobs' },
    { name: 'JobDetail' },
    { name: 'ReportJob' },
    { name: 'ApplyScreen' },
    { name: 'ApplyJob' },
    { name: 'BatchApplyJob' },
    { name: 'ApplyJobSuccess' },
  ],
};
