import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { JobRecord } from '#/features/jobs/model';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import type { JobNotificationForm, JobNotificationSetting, NotifiedJobsRequest } from '../model';

type Id = number | string;
type JobNotificationState = {
  /** The user's job alerts. */
  list: JobNotificationSetting[];
  isLoadingList: boolean;
  /** What the jobs were asked for with. */
  request: NotifiedJobsRequest | null;
  /** Jobs of one alert. */
  listJob: JobRecord[];
  totalJob: number;
  isLoadingListJob: boolean;
  isLoadMoreListJob: boolean;
  canLoadMoreListJob: boolean;
};
const initialState: JobNotificationState = {
  list: [],
  isLoadingList: false,
  request: null,
  listJob: [],
  totalJob: 0,
  isLoadingListJob: false,
  isLoadMoreListJob: false,
  canLoadMoreListJob: false,
};

const jobs = pagedList<JobNotificationState, 'listJob'>({
  list: 'listJob',
  loading: 'isLoadingListJob',
  loadingMore: 'isLoadMoreListJob',
  canLoadMore: 'canLoadMoreListJob',
});

const markSaved = (state: JobNotificationState, is_saved: boolean, jobID?: Id) => {
  for (const job of state.listJob) if (jobID === undefined || String(job.id) === String(jobID)) job.is_saved = is_saved;
};

const slice = createSlice({
  name: 'jobNotificationState',
  initialState,
  reducers: {
    createJobNotification: (_state, _: PayloadAction<JobNotificationForm>) => {},
    updateJobNotification: (_state, _: PayloadAction<JobNotificationForm & { id: Id }>) => {},

    getListJobNotification: state => {
      state.list = [];
      state.isLoadingList = true;
    },
    getListJobNotificationSuccess: (state, { payload }: PayloadAction<{ list: JobNotificationSetting[] }>) => {
      state.isLoadingList = false;
      state.list = payload.list;
    },
    getListJobNotificationFail: state => {
      state.isLoadingList = false;
    },

    deleteJobNotification: (_state, _: PayloadAction<{ id: Id; popScreen?: boolean }>) => {},
    deleteJobNotificationSuccess: (state, { payload }: PayloadAction<{ id: Id }>) => {
      state.list = state.list.filter(({ id }) => String(id) !== String(payload.id));
    },

    getListJob: (state, { payload }: PayloadAction<NotifiedJobsRequest>) => {
      state.request = payload;
      jobs.show(state, [], false);
      jobs.start(state);
      state.totalJob = 0;
    },
    getListJobSuccess: (state, { payload }: PayloadAction<{ jobs: JobRecord[]; total: number; canLoadMore: boolean }>) => {
      jobs.show(state, payload.jobs, payload.canLoadMore);
      state.totalJob = payload.total;
    },
    getListJobFailed: state => jobs.fail(state),
    loadMoreListJob: (state, _: PayloadAction<NotifiedJobsRequest>) => {
      jobs.startMore(state);
    },
    loadMoreListJobSuccess: (state, { payload }: PayloadAction<{ jobs: JobRecord[]; canLoadMore: boolean }>) => {
      jobs.append(state, payload.jobs, payload.canLoadMore);
    },
    loadMoreListJobFailed: state => jobs.failMore(state),

    saveJobSuccess: (state, { payload }: PayloadAction<{ jobID: Id }>) => markSaved(state, true, payload.jobID),
    unSaveJobSuccess: (state, { payload }: PayloadAction<{ jobID: Id }>) => markSaved(state, false, payload.jobID),
    unSaveAllJobSuccess: state => markSaved(state, false),
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const jobNotificationState = slice.reducer;
export const jobNotificationActions = slice.actions;
