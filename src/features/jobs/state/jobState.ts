import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { configs } from '#/services/configs';
import type { JobCountQuery } from '#/services/dataServices/jobs';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import { withScores } from '../fitness';
import type {
  ApplicationForm,
  AppliedJob,
  CompanyOfJob,
  CompetitionCvRecord,
  FilterChoice,
  FilterChoices,
  Id,
  JobDetailInfo,
  JobFitnessAnalysis,
  JobRecord,
  JobReport,
  JobSearch,
  LevelCompetition,
} from '../model';
import {
  type AppliedTab,
  emptyLists,
  emptyTab,
  fieldsOf,
  partTimeFields,
  type TabName,
  type TypedList,
  type TypedLists,
  tabOf,
} from './jobLists';

type Suggestion = { displayText: string; value: string };

type JobState = TypedLists &
  Record<TabName, AppliedTab> &
  FilterChoices & {
    refreshingApplied: boolean;

    listPartime: JobRecord[];
    isLoadingPartimeJobs: boolean;
    isLoadingMorePartime: boolean;
    canLoadMorePartime: boolean;

    dataFeaturedJobs: Record<string, JobRecord[]>;
    isLoadingFeatured: boolean;

    /** Being typed, or searched last. */
    keyword?: string;
    finalKeyword?: string;
    listJobsSearch: JobRecord[];
    /** -1 before the first search */
    totalJobs: number;
    isLoadingSearch: boolean;
    canLoadMoreJobsSearch: boolean;
    isLoadingMoreJobsSearch: boolean;
    isRefreshingJobsSearch: boolean;
    /** The same search on the web site. */
    webSearchURL?: string;
    countJobPlyx: number;
    countJobPotential: number;
    companyId?: Id | null;

    /** Results are chosen by the user's level. */
    searchJobAutoFilter: boolean;
    showFindMoreAutoFilter: boolean;
    suggestedKeywords: Suggestion[];
    /** New jobs by recent keyword. */
    countNewJobs: Record<string, number>;

    suggestJobs: JobRecord[];
    isLoadingSuggestJobs: boolean;
    isRefreshingSuggestJobs: boolean;
    isLoadingMoreSuggestJobs: boolean;
    canLoadMoreSuggestJobs: boolean;
    hotSuggestJobs: JobRecord[];
    isLoadingHotSuggest: boolean;

    // The job on show
    jobDetail: Partial<JobDetailInfo> & { similar_jobs?: JobRecord[] };
    isLoadingJobDetail: boolean;
    jobDetailInfo: Partial<JobDetailInfo>;
    isLoadingJobDetailInfo: boolean;
    company: Partial<CompanyOfJob>;
    isLoadingCompanyInfo: boolean;
    companyJobs: JobRecord[];
    isLoadingCompanyJobs: boolean;
    similarJobs: JobRecord[];
    isLoadingSimilarJobs: boolean;
    isApplying: boolean;
    /** Compares the user only with the applicants whom the employer found suitable. */
    suitableOnly: boolean;
    levelCompetitionJob?: LevelCompetition;
    isLoadingLevelCompetition?: boolean;
    freeLevelCompetitionJob?: LevelCompetition;
    isLoadingFreeLevelCompetition?: boolean;
    levelCompetitionCvRecord?: CompetitionCvRecord;

    totalSavedJobs: number;
    /** What was heard last of a bookmark, or of all of them, for the lists that screens keep themselves. */
    lastBookmark?: { jobId?: Id; is_saved?: boolean };
    refreshingHot: boolean;
    isReportSuccess: boolean;
  };

const initialState: JobState = {
  ...emptyLists,
  allAppliedJobs: emptyTab,
  oneWeekJobs: emptyTab,
  oneMonthJobs: emptyTab,
  refreshingApplied: false,

  listPartime: [],
  isLoadingPartimeJobs: false,
  isLoadingMorePartime: false,
  canLoadMorePartime: false,

  dataFeaturedJobs: {},
  isLoadingFeatured: false,

  keyword: '',
  finalKeyword: '',
  listJobsSearch: [],
  totalJobs: -1,
  isLoadingSearch: false,
  canLoadMoreJobsSearch: false,
  isLoadingMoreJobsSearch: false,
  isRefreshingJobsSearch: false,
  countJobPlyx: 0,
  countJobPotential: 0,

  searchJobAutoFilter: true,
  showFindMoreAutoFilter: true,
  suggestedKeywords: [],
  countNewJobs: {},

  suggestJobs: [],
  isLoadingSuggestJobs: false,
  isRefreshingSuggestJobs: false,
  isLoadingMoreSuggestJobs: false,
  canLoadMoreSuggestJobs: false,
  hotSuggestJobs: [],
  isLoadingHotSuggest: false,

  jobDetail: {},
  isLoadingJobDetail: false,
  jobDetailInfo: {},
  isLoadingJobDetailInfo: true,
  company: {},
  isLoadingCompanyInfo: true,
  companyJobs: [],
  isLoadingCompanyJobs: true,
  similarJobs: [],
  isLoadingSimilarJobs: true,
  isApplying: false,
  suitableOnly: false,

  totalSavedJobs: 0,
  refreshingHot: false,
  isReportSuccess: false,
};

const typed = (jobType?: string) => pagedList<JobState, TypedList>(fieldsOf(jobType));
const applied = pagedList<AppliedTab, 'listApplied'>({
  list: 'listApplied',
  loading: 'isLoadingAppliedJobs',
  loadingMore: 'isLoadingMoreApplied',
  canLoadMore: 'canLoadMoreAppliedJobs',
});
const partTime = pagedList<JobState, 'listPartime'>(partTimeFields);
const found = pagedList<JobState, 'listJobsSearch'>({
  list: 'listJobsSearch',
  loading: 'isLoadingSearch',
  loadingMore: 'isLoadingMoreJobsSearch',
  canLoadMore: 'canLoadMoreJobsSearch',
  refreshing: 'isRefreshingJobsSearch',
});
const suggested = pagedList<JobState, 'suggestJobs'>({
  list: 'suggestJobs',
  loading: 'isLoadingSuggestJobs',
  loadingMore: 'isLoadingMoreSuggestJobs',
  canLoadMore: 'canLoadMoreSuggestJobs',
  refreshing: 'isRefreshingSuggestJobs',
});

type Given<Payload> = PayloadAction<Payload | undefined>;
type Jobs = { jobs?: JobRecord[]; canLoadMore?: boolean };
type OfType = { jobType?: string };
type AppliedRequest = Given<{ limit?: number; typeQuery?: string; isRefreshing?: boolean }>;
type Applications = PayloadAction<{ jobs?: AppliedJob[]; canLoadMore?: boolean }>;
type Failure = Given<{ error?: unknown }>;

/** What the keyword entry counts new jobs for. */
type NewJobsRequest = Omit<JobCountQuery, 'type' | 'isPlyx'> & { jobType?: Id | null };

const startApplied =
  (tab: TabName) =>
  (state: JobState, { payload }: AppliedRequest) => {
    applied.start(state[tab]);
    state.refreshingApplied = payload?.isRefreshing ?? false;
  };
const showApplied =
  (tab: TabName) =>
  (state: JobState, { payload }: Applications) => {
    applied.show(state[tab], payload.jobs, payload.canLoadMore);
    state.refreshingApplied = false;
  };

const { typeListJob, jobTypes } = configs;
const marked = new Map<string, 'listFeatured' | 'similarJobs' | 'companyJobs' | 'listJobsSearch' | 'suggestJobs'>([
  [jobTypes.FEATURED, 'listFeatured'],
  [typeListJob.SIMILAR_LIST_JOB, 'similarJobs'],
  [typeListJob.COMPANY_LIST_JOB, 'companyJobs'],
  [typeListJob.SEARCH_LIST_JOB, 'listJobsSearch'],
  [typeListJob.RECOMMEND_LIST_JOB, 'suggestJobs'],
]);
const isSame = (one: Id, other: Id) => String(one) === String(other);
/** The user may have gone on to another job by the time the server answers. */
const markShown =
  (is_saved: boolean) =>
  (state: JobState, { payload: { jobId } }: PayloadAction<{ jobId: Id }>) => {
    const { jobDetailInfo: job } = state;
    if (job.id !== undefined && isSame(job.id, jobId)) job.is_saved = is_saved;
    state.lastBookmark = { jobId, is_saved };
  };
const mark =
  (is_saved: boolean) =>
  (state: JobState, { payload: { jobType, jobId } }: PayloadAction<{ jobType: string; jobId: Id }>) => {
    const list = marked.get(jobType);
    for (const job of list ? state[list] : []) if (isSame(job.id, jobId)) job.is_saved = is_saved;
  };

const slice = createSlice({
  name: 'jobState',
  initialState,
  reducers: {
    // Lists by kind of job; next pages also of the user's applications

    getListJobs: (state, { payload }: Given<OfType & { ignored_ids?: Id[]; limit?: number; isRefreshing?: boolean }>) => {
      typed(payload?.jobType).start(state, payload?.isRefreshing);
    },
    getListJobsSucceeded: (state, { payload }: PayloadAction<OfType & Jobs & { total?: number }>) => {
      typed(payload.jobType).show(state, payload.jobs, payload.canLoadMore);
    },
    getListJobsFailed: (state, { payload }: Given<OfType>) => typed(payload?.jobType).fail(state),
    loadMoreListJobs: (state, { payload }: Given<OfType & { limit?: number }>) => {
      const tab = tabOf(payload?.jobType);
      if (tab) applied.startMore(state[tab]);
      else typed(payload?.jobType).startMore(state);
    },
    loadMoreListJobsSucceeded: (state, { payload: { jobType, jobs, canLoadMore } }: PayloadAction<OfType & Jobs>) => {
      const tab = tabOf(jobType);
      if (tab) applied.append(state[tab], jobs, canLoadMore);
      else typed(jobType).append(state, jobs, canLoadMore);
    },
    loadMoreListJobsFailed: (state, { payload }: Given<OfType>) => {
      const tab = tabOf(payload?.jobType);
      if (tab) applied.failMore(state[tab]);
      else typed(payload?.jobType).failMore(state);
    },

    getAppliedJobs: startApplied('allAppliedJobs'),
    getAppliedJobs7Days: startApplied('oneWeekJobs'),
    getAppliedJobs30Days: startApplied('oneMonthJobs'),
    getAppliedJobsSucceeded: showApplied('allAppliedJobs'),
    getAppliedJobs7DaysSucceeded: showApplied('oneWeekJobs'),
    getAppliedJobs30DaysSucceeded: showApplied('oneMonthJobs'),
    getAppliedJobsFailed: state => {
      for (const tab of [state.allAppliedJobs, state.oneWeekJobs, state.oneMonthJobs]) applied.fail(tab);
      state.refreshingApplied = false;
    },

    getPartimeJobs: state => partTime.start(state),
    getPartimeJobsSucceeded: (state, { payload }: PayloadAction<Jobs>) => partTime.show(state, payload.jobs, payload.canLoadMore),
    getPartimeJobsFailed: state => partTime.fail(state),
    loadMorePartTimeJobs: state => partTime.startMore(state),
    loadMorePartimeJobsSucceeded: (state, { payload }: PayloadAction<Jobs>) => partTime.append(state, payload.jobs, payload.canLoadMore),
    loadMorePartimeJobsFailed: state => partTime.failMore(state),

    getFeaturedLists: state => {
      state.isLoadingFeatured = true;
    },
    getFeaturedListSucceeded: (state, { payload }: PayloadAction<{ dataFeaturedJobs: Record<string, JobRecord[]> }>) => {
      state.dataFeaturedJobs = payload.dataFeaturedJobs;
      state.isLoadingFeatured = false;
    },
    getFeaturedListFailed: state => {
      state.isLoadingFeatured = false;
    },

    // The search of the job map

    userTypeKeyword: (state, { payload }: PayloadAction<{ keyword: string }>) => {
      state.keyword = payload.keyword;
    },
    searchJobs: (state, { payload }: PayloadAction<JobSearch>) => {
      found.start(state, payload.isRefresh);
      found.failMore(state);
      state.keyword = payload.keyword;
      state.finalKeyword = payload.keyword;
      state.companyId = payload.company_id;
      state.webSearchURL = undefined;
    },
    searchJobsSucceeded: (state, { payload }: PayloadAction<SearchResult>) => {
      found.show(state, payload.jobs, payload.canLoadMoreJobsSearch);
      state.totalJobs = payload.total;
      state.webSearchURL = payload.webSearchURL;
      state.countJobPlyx = payload.countJobPlyx;
      state.countJobPotential = payload.countJobPotential;
    },
    searchJobsFailed: state => found.fail(state),
    loadMoreJobsSearch: (state, _: Given<{ limit?: number }>) => {
      found.startMore(state);
    },
    loadMoreJobsSearchSucceeded: (state, { payload }: PayloadAction<{ jobs?: JobRecord[]; canLoadMoreJobsSearch: boolean }>) => {
      found.append(state, payload.jobs, payload.canLoadMoreJobsSearch);
    },
    loadMoreJobsSearchFailed: state => found.failMore(state),
    getAnalysesJobsSucceeded: (state, { payload }: PayloadAction<{ analyses: JobFitnessAnalysis[] }>) => {
      state.listJobsSearch = withScores(state.listJobsSearch, payload.analyses);
    },
    resetJobSearchOption: state => {
      found.failMore(state);
      Object.assign(state, { listJobsSearch: [], totalJobs: -1, keyword: undefined, finalKeyword: undefined });
    },
    /** A search in flight ends with it. */
    resetListJobSearch: state => {
      found.show(state, [], false);
      state.totalJobs = 0;
    },
    setSuggestedKeywords: (state, { payload }: PayloadAction<{ suggestedKeywords: Suggestion[] }>) => {
      state.suggestedKeywords = payload.suggestedKeywords;
    },
    clearSuggestedKeywords: state => {
      state.suggestedKeywords = [];
    },

    // Filters, and what they find anew

    setFilterCriteria: (state, { payload }: Given<{ filterOptions?: FilterChoices & { autoFilter?: boolean } }>) => {
      const { city, category, salary, exp, jobType, district, autoFilter } = payload?.filterOptions ?? {};
      Object.assign(state, { city, category, salary, exp, jobType, district });
      if (typeof autoFilter === 'boolean') state.searchJobAutoFilter = autoFilter;
    },
    setFilterCity: (state, { payload }: PayloadAction<{ city: FilterChoice; district?: FilterChoice }>) => {
      state.city = payload.city;
      state.district = payload.district;
    },
    setFilterExperience: (state, { payload }: PayloadAction<{ exp: FilterChoice }>) => {
      state.exp = payload.exp;
    },
    setSearchJobAutoFilter: (state, { payload }: PayloadAction<{ value: boolean }>) => {
      state.searchJobAutoFilter = payload.value;
    },
    setShowFindMoreAutoFilter: (state, { payload }: PayloadAction<{ value: boolean }>) => {
      state.showFindMoreAutoFilter = payload.value;
    },
    countNewJobs: (state, _: PayloadAction<NewJobsRequest>) => {
      state.countNewJobs = {};
    },
    countNewJobsSuccess: (state, { payload }: PayloadAction<{ data: { key: string; value: number }[] }>) => {
      state.countNewJobs = Object.fromEntries(payload.data.map(({ key, value }) => [key, value]));
    },

    // What the server suggests to the user

    getSuggestJobs: (state, { payload }: Given<{ ignoredIds?: Id[]; limit?: number; isRefresh?: boolean }>) => {
      if (!payload?.isRefresh) state.suggestJobs = [];
      suggested.start(state, payload?.isRefresh);
      suggested.failMore(state);
    },
    getSuggestJobsSucceeded: (state, { payload }: Given<{ suggestJobs?: JobRecord[]; canLoadMoreSuggestJobs: boolean }>) => {
      suggested.show(state, payload?.suggestJobs, payload?.canLoadMoreSuggestJobs);
    },
    getSuggestJobsFailed: state => suggested.fail(state),
    loadMoreSuggestJobs: (state, _: Given<{ limit?: number }>) => {
      suggested.startMore(state);
    },
    loadMoreSuggestJobsSucceeded: (state, { payload }: PayloadAction<{ jobs?: JobRecord[]; canLoadMoreSuggestJobs: boolean }>) => {
      suggested.append(state, payload.jobs, payload.canLoadMoreSuggestJobs);
    },
    loadMoreSuggestJobsFailed: state => suggested.failMore(state),
    unsuggestJob: (state, { payload }: PayloadAction<{ jobId: Id }>) => {
      state.suggestJobs = state.suggestJobs.filter(({ id }) => !isSame(id, payload.jobId));
    },
    getHotSuggestJobs: (state, _: Given<{ ignoredIds?: Id[]; limit?: number }>) => {
      state.isLoadingHotSuggest = true;
    },
    getHotSuggestJobsSucceeded: (state, { payload }: PayloadAction<{ jobs?: JobRecord[] }>) => {
      state.hotSuggestJobs = payload.jobs ?? [];
      state.isLoadingHotSuggest = false;
    },
    getHotSuggestJobsFailed: state => {
      state.isLoadingHotSuggest = false;
    },
    /** Also in the other lists, and on the job on show: any of them may lie below the saved jobs. */
    setUnSavedAllSuggestJobs: state => {
      for (const list of marked.values()) for (const job of state[list]) job.is_saved = false;
      state.jobDetailInfo.is_saved = false;
      state.lastBookmark = { is_saved: false };
    },

    // Bookmarks

    saveJob: (_state, _: PayloadAction<{ jobId: Id }>) => {},
    unSaveJob: (_state, _: PayloadAction<{ jobId: Id }>) => {},
    saveJobSuccess: markShown(true),
    unSaveJobSuccess: markShown(false),
    saveJobNotReload: (_state, _: PayloadAction<{ jobId: Id }>) => {},
    unSaveJobNotReload: (_state, _: PayloadAction<{ jobId: Id }>) => {},
    setSavedJob: mark(true),
    setUnSavedJob: mark(false),
    unSaveAllJobs: () => {},

    // The job on show

    getJobDetail: (state, { payload }: PayloadAction<{ jobId: Id; updateViewCount?: number; isRefreshing?: boolean }>) => {
      state.isLoadingJobDetail = !payload.isRefreshing;
      if (!payload.isRefreshing) state.jobDetail = {};
    },
    getJobDetailSucceeded: (state, { payload }: PayloadAction<{ jobDetail: JobState['jobDetail'] }>) => {
      state.jobDetail = payload.jobDetail;
      state.isLoadingJobDetail = false;
    },
    getJobDetailFailed: (state, _: Failure) => {
      state.isLoadingJobDetail = false;
    },
    clearJobDetail: state => {
      state.jobDetail = {};
    },
    getJobDetailInfo: (state, { payload }: PayloadAction<DetailRequest>) => {
      state.isLoadingJobDetailInfo = !payload.isRefreshing;
      state.levelCompetitionCvRecord = undefined;
      state.suitableOnly = false;
    },
    getJobDetailInfoSucceeded: (state, { payload }: PayloadAction<{ jobInfo: JobDetailInfo }>) => {
      const { id: jobId, is_saved } = payload.jobInfo;
      state.jobDetailInfo = payload.jobInfo;
      state.lastBookmark = { jobId, is_saved };
      state.isLoadingJobDetailInfo = false;
    },
    getJobDetailInfoFailed: (state, _: Failure) => {
      state.isLoadingJobDetailInfo = false;
    },
    getCompanyInfoOfJob: (state, _: PayloadAction<{ companyId: Id }>) => {
      state.isLoadingCompanyInfo = true;
    },
    getCompanyInfoOfJobSucceeded: (state, { payload }: PayloadAction<{ company: Partial<CompanyOfJob> }>) => {
      state.company = payload.company;
      state.isLoadingCompanyInfo = false;
    },
    getCompanyInfoOfJobFailed: (state, _: Failure) => {
      state.isLoadingCompanyInfo = false;
    },
    getCompanyJobs: (state, _: PayloadAction<{ jobId: Id }>) => {
      state.isLoadingCompanyJobs = true;
    },
    getListJobOfCompanySucceeded: (state, { payload }: PayloadAction<{ jobs?: JobRecord[] }>) => {
      state.companyJobs = payload.jobs ?? [];
      state.isLoadingCompanyJobs = false;
    },
    getListJobOfCompanyFailed: (state, _: Failure) => {
      state.isLoadingCompanyJobs = false;
    },
    getSimilarJobs: (state, _: PayloadAction<{ jobId: Id; isRefreshing?: boolean }>) => {
      state.isLoadingSimilarJobs = true;
    },
    getSimilarJobsSucceeded: (state, { payload }: PayloadAction<{ jobs?: JobRecord[] }>) => {
      state.similarJobs = payload.jobs ?? [];
      state.isLoadingSimilarJobs = false;
    },
    getSimilarJobsFailed: (state, _: Failure) => {
      state.isLoadingSimilarJobs = false;
    },
    toggleSimilarJob: (state, { payload }: PayloadAction<{ index: number }>) => {
      const job = state.similarJobs.at(payload.index);
      if (job) job.isSelected = !job.isSelected;
    },
    reportJob: (_state, _: PayloadAction<JobReport>) => {},

    applyJob: (state, _: PayloadAction<ApplicationForm & { id: Id }>) => {
      state.isApplying = true;
    },
    batchApply: (state, _: PayloadAction<ApplicationForm & { job_ids: Id[]; currentJobId?: Id }>) => {
      state.isApplying = true;
    },
    /** The job on show says so even when it cannot be loaded anew. */
    applyJobSucceeded: (state, { payload }: Given<{ jobId: Id }>) => {
      const { jobDetailInfo: job } = state;
      state.isApplying = false;
      if (!payload || job.id === undefined || !isSame(job.id, payload.jobId)) return;
      job.is_applied = true;
      job.count_apply_job = (job.count_apply_job ?? 0) + 1;
    },
    applyJobFailed: (state, _: Failure) => {
      state.isApplying = false;
    },

    getLevelCompetition: (state, { payload }: PayloadAction<{ jobId: Id; free?: boolean; suitable_only?: boolean }>) => {
      if (payload.free) Object.assign(state, { freeLevelCompetitionJob: undefined, isLoadingFreeLevelCompetition: true });
      else Object.assign(state, { levelCompetitionJob: undefined, isLoadingLevelCompetition: true });
    },
    getLevelCompetitionSuccess: (state, { payload }: PayloadAction<{ level_competition?: LevelCompetition; free?: boolean }>) => {
      const { level_competition: record, free } = payload;
      if (free) Object.assign(state, { freeLevelCompetitionJob: record, isLoadingFreeLevelCompetition: false });
      else
        Object.assign(state, {
          levelCompetitionJob: record,
          levelCompetitionCvRecord: record?.cv_record,
          isLoadingLevelCompetition: false,
        });
    },
    getLevelCompetitionFail: (state, { payload }: Given<{ free?: boolean }>) => {
      if (payload?.free) state.isLoadingFreeLevelCompetition = false;
      else state.isLoadingLevelCompetition = false;
    },
    setSuitableOnly: (state, { payload }: PayloadAction<{ suitable_only: boolean }>) => {
      state.suitableOnly = payload.suitable_only;
    },
    registerLevelCompetitionNotification: (_state, _: PayloadAction<{ jobId: Id; status: number }>) => {},
    registerLevelCompetitionNotificationSuccess: (state, { payload }: PayloadAction<{ status: number }>) => {
      if (state.levelCompetitionJob) state.levelCompetitionJob.notification = payload.status;
    },
  },
  extraReducers: builder => {
    // The next user of the phone searches on with the same filters.
    builder.addCase(purge, ({ city, category, salary, exp, jobType, district, companyId }) => ({
      ...initialState,
      ...{ city, category, salary, exp, jobType, district, companyId },
    }));
  },
});

type SearchResult = {
  jobs?: JobRecord[];
  total: number;
  canLoadMoreJobsSearch: boolean;
  webSearchURL?: string;
  countJobPlyx: number;
  countJobPotential: number;
};
type DetailRequest = {
  jobId: Id;
  updateViewCount?: number | boolean;
  isRefreshing?: boolean;
  jobRecommendationId?: Id;
  taSource?: string;
};

export const jobState = slice.reducer;
export const jobActions = slice.actions;
