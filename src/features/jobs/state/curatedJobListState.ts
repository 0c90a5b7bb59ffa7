import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import { withScores } from '../fitness';
import type { FilterChoices, Id, JobFitnessAnalysis, JobRecord, JobSearch } from '../model';

// Two collections that the platform chooses by hand. Their slices and workers are alike but for the names.

type CuratedJobs = {
  keyword: string;
  isLoadingSearch: boolean;
  canLoadMoreJobsSearch: boolean;
  isLoadingMoreJobsSearch: boolean;
  list: JobRecord[];
  totalJobs: number;
  /** What the search screen of the collection was left with. */
  filters: FilterChoices;
};
const initialState: CuratedJobs = {
  keyword: '',
  isLoadingSearch: false,
  canLoadMoreJobsSearch: false,
  isLoadingMoreJobsSearch: false,
  list: [],
  totalJobs: 0,
  filters: {},
};

const pages = pagedList<CuratedJobs, 'list'>({
  list: 'list',
  loading: 'isLoadingSearch',
  loadingMore: 'isLoadingMoreJobsSearch',
  canLoadMore: 'canLoadMoreJobsSearch',
});
type Page = { jobs?: JobRecord[]; canLoadMoreJobsSearch: boolean };

const mark =
  (is_saved: boolean) =>
  (state: CuratedJobs, { payload }: PayloadAction<{ jobId: Id }>) => {
    for (const job of state.list) if (job.id === payload.jobId) job.is_saved = is_saved;
  };

const reducers = {
  /** Its filters are for this one search. */
  searchJobs(state: CuratedJobs, { payload }: PayloadAction<JobSearch>) {
    pages.start(state);
    pages.failMore(state);
    if (!payload.isRefresh) state.list = [];
    state.keyword = payload.keyword ?? '';
  },
  searchJobsSucceeded(state: CuratedJobs, { payload }: PayloadAction<Page & { total: number }>) {
    pages.show(state, payload.jobs, payload.canLoadMoreJobsSearch);
    state.totalJobs = payload.total;
  },
  searchJobsFailed: (state: CuratedJobs) => pages.fail(state),
  loadMoreJobsSearch(state: CuratedJobs, _: PayloadAction<{ limit?: number } | undefined>) {
    pages.startMore(state);
  },
  loadMoreJobsSearchSucceeded(state: CuratedJobs, { payload }: PayloadAction<Page>) {
    pages.append(state, payload.jobs, payload.canLoadMoreJobsSearch);
  },
  loadMoreJobsSearchFailed: (state: CuratedJobs) => pages.failMore(state),
  getAnalysesJobsSucceeded(state: CuratedJobs, { payload }: PayloadAction<{ analyses: JobFitnessAnalysis[] }>) {
    state.list = withScores(state.list, payload.analyses);
  },
  setSavedJob: mark(true),
  setUnsavedJob: mark(false),
  unSaveAllJobSuccess(state: CuratedJobs) {
    for (const job of state.list) job.is_saved = false;
  },
  resetFilter(state: CuratedJobs) {
    state.filters = {};
  },
  resetListJobSearch(state: CuratedJobs) {
    pages.show(state, [], false);
    state.totalJobs = 0;
  },
};

/** Replaces all six filters: one that is not given is off. */
function setFilters(state: CuratedJobs, { payload }: PayloadAction<{ filterOptions?: FilterChoices } | undefined>) {
  const { city, category, salary, exp, jobType, district } = payload?.filterOptions ?? {};
  state.filters = { city, category, salary, exp, jobType, district };
}

/** The jobs stay for the next user of the phone, without what they were to the last one. */
const forgetUser = (state: CuratedJobs) => {
  pages.fail(state);
  pages.failMore(state);
  for (const job of state.list) {
    job.is_saved = false;
    delete job.matching_score;
  }
};

const common = (name: string) => ({
  name,
  initialState,
  extraReducers: (builder: { addCase: (action: typeof purge, reducer: typeof forgetUser) => unknown }) =>
    void builder.addCase(purge, forgetUser),
});
const featured = createSlice({ ...common('featuredJobListState'), reducers: { ...reducers, setFilterFeaturedJobs: setFilters } });
const attractive = createSlice({ ...common('attractiveJobListState'), reducers: { ...reducers, setFilterAttractiveJobs: setFilters } });

export const featuredJobListState = featured.reducer;
export const featuredJobListActions = featured.actions;
export const attractiveJobListState = attractive.reducer;
export const attractiveJobListActions = attractive.actions;
