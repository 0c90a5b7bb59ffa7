import type { UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';
import { companyListActions } from '#/features/company/state/companyListState';
import { attractiveJobListActions, featuredJobListActions } from '#/features/jobs/state/curatedJobListState';
import { jobActions } from '#/features/jobs/state/jobState';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { CVLibraryByIndustryLevelEnum } from '#/features/upload-cv/model';
import { cvLibraryByIndustryActions } from '#/features/upload-cv/state/cvLibraryByIndustryState';
import { userActions } from '#/features/user/state/userState';
import { configs } from '#/services/configs';
import { UserLevelEnum } from '#/services/levels';
import { isPlyxMode, isSignedIn } from '#/services/store/hooks';
import { CategoriesBlogEnum } from '../model';
import { guideWriteCVBlogActions, successfulExpBlogActions } from '../state/blogSectionState';
import { blogActions } from '../state/blogState';
import { eventListActions } from '../state/eventListState';
import { podcastActions } from '../state/podcastState';

export type Variant = 'junior' | 'senior' | 'graduate';

/** The page of the user's level. A guest's stored level counts for nothing, and neither does a level without a page. */
export function variantOf(state: RootState): Variant {
  const { userLevel } = state.userState;
  if (!isSignedIn(state)) return 'junior';
  if (userLevel === UserLevelEnum.Senior) return 'senior';
  return userLevel === UserLevelEnum.Graduate ? 'graduate' : 'junior';
}

/** What the page in front consists of, loaded as its sections load it at first. What it shows stays unless something newer comes. */
export function reloadsOf(state: RootState, screen: string): UnknownAction[] {
  const hasAccount = isSignedIn(state);
  const isRefresh = true;
  const suggestedJobs = hasAccount ? [jobActions.getSuggestJobs({ limit, isRefresh })] : [];
  // A start on a bad network may have gone on without it.
  const user = hasAccount && !state.userState.info?.profile ? [userActions.getUserInfo()] : [];
  const companies = [
    companyListActions.getTopActions({ limit: 6, shuffle: true }),
    ...(hasAccount ? [companyListActions.getListFollowCompany()] : []),
  ];
  const { listCategories } = state.blogState;
  const ofCategory = <Action>(type: CategoriesBlogEnum, load: (payload: { category: number }) => Action) => {
    const category = listCategories.find(({ category_type }) => category_type === type);
    return category ? [load({ category: category.id })] : [];
  };
  // Once the categories are there, the sections ask for their posts themselves.
  const stories = (type: CategoriesBlogEnum) =>
    listCategories.length > 0 ? ofCategory(type, successfulExpBlogActions.getSuccessfulExpPost) : [blogActions.getListCategoriesFromBlog()];
  const search = { limit, keyword: '', isRefresh };
  const jobs = [featuredJobListActions.searchJobs(search), attractiveJobListActions.searchJobs(search)];
  const podcasts = podcastActions.getPodcasts({ isRefresh });
  const events = eventListActions.getListEvent({ isRefresh });
  const { getListCVLibraryByIndustry } = cvLibraryByIndustryActions;

  if (isPlyxMode(state)) {
    if (screen === 'Discovery') return [podcasts, ...companies, ...stories(CategoriesBlogEnum.SUCCESSFUL_EXP_JUNIOR)];
    const { getProfile, getSuggestEmployers, getImpressionPerformance, getSuggestKeyword } = userSeniorActions;
    return [getProfile(), getSuggestEmployers(), getImpressionPerformance(), ...suggestedJobs, getSuggestKeyword(), ...user];
  }
  switch (variantOf(state)) {
    case 'graduate':
      return [
        ...suggestedJobs,
        ...companies,
        ...stories(CategoriesBlogEnum.SUCCESSFUL_EXP_GRADUATE),
        ...ofCategory(CategoriesBlogEnum.GUIDE_WRITE_CV_GRADUATE, guideWriteCVBlogActions.getListGuideWriteCVPost),
        getListCVLibraryByIndustry({ lang: 'vi' }),
        events,
        ...jobs,
        ...user,
      ];
    case 'senior':
      return [...suggestedJobs, ...companies, podcasts, ...stories(CategoriesBlogEnum.SUCCESSFUL_EXP_SENIOR), events, ...jobs, ...user];
    case 'junior':
      return [
        ...suggestedJobs,
        ...companies,
        podcasts,
        ...stories(CategoriesBlogEnum.SUCCESSFUL_EXP_JUNIOR),
        getListCVLibraryByIndustry({ lang: 'vi', level: CVLibraryByIndustryLevelEnum.Junior }),
        events,
        ...jobs,
        ...user,
      ];
  }
}
const limit = configs.constant.PAGE_LIMIT_DEFAULT;

/** Whether one of the kinds that the page counts as has nothing on its way. */
export function isPageIdle(state: RootState) {
  const { jobState, companyListState, podcastState, successfulExpBlogState, guideWriteCVBlogState } = state;
  const { cvLibraryByIndustryState, eventListState, featuredJobListState, attractiveJobListState, userSeniorState } = state;
  const variant = variantOf(state);
  const ofLevel = [
    jobState.isLoadingSuggestJobs,
    companyListState.isLoadingTopCom,
    variant !== 'graduate' && podcastState.isLoading,
    successfulExpBlogState.isLoadingPosts,
    variant === 'graduate' && guideWriteCVBlogState.isLoadingPosts,
    variant !== 'senior' && cvLibraryByIndustryState.isLoading,
    eventListState.isLoadingEventList,
    featuredJobListState.isLoadingSearch,
    attractiveJobListState.isLoadingSearch,
  ];
  const ofPlyx = [
    jobState.isLoadingSuggestJobs,
    userSeniorState.isLoadingSuggestEmployers,
    userSeniorState.isLoadingImpressionPerformance,
    userSeniorState.isLoadingProfile,
  ];
  const isIdle = (flags: boolean[]) => !flags.some(Boolean);
  return isIdle(ofLevel) || (isPlyxMode(state) && isIdle(ofPlyx));
}
