import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SalaryOptions } from '#/features/tools/model';
import { purge } from '#/services/store/purge';
import type { Banner, Course, ImpressionBatch, JobSuitableSurvey, LevelCompetitionSurvey, MBTIAnswers, MBTIDetail } from '../model';

type OtherState = {
  /** The salary calculator's last options. */
  salaryCalOptions: Partial<SalaryOptions>;
  isLoadingMBTIDetail: boolean;
  /** The type whose description is on show or on its way. */
  mbtiType: string;
  /** Its description, with the type that it tells of. */
  mbtiTestResult: MBTIDetail & { mbtiType?: string };
  isLoadingBannersHomeJob: boolean;
  isLoadingBannersCenter: boolean;
  bannersHomeJob: Banner[];
  bannersCenter: Banner[];
  /** Courses related to the job on screen. */
  courses: Course[];
  isSendingTopicEventPodcast: boolean;
  /** The last vote on the fit analysis did not arrive, so nobody is thanked for it. */
  isJobSuitableVoteLost: boolean;
};
const initialState: OtherState = {
  salaryCalOptions: {},
  isLoadingMBTIDetail: false,
  mbtiType: '',
  mbtiTestResult: {},
  isLoadingBannersHomeJob: false,
  isLoadingBannersCenter: false,
  bannersHomeJob: [],
  bannersCenter: [],
  courses: [],
  isSendingTopicEventPodcast: false,
  isJobSuitableVoteLost: false,
};

const slice = createSlice({
  name: 'otherState',
  initialState,
  reducers: {
    saveSalaryCalOptions: (state, { payload }: PayloadAction<{ option: SalaryOptions }>) => {
      state.salaryCalOptions = payload.option;
    },

    mbtiViewDetail: (state, { payload }: PayloadAction<{ mbtiType: string }>) => {
      state.isLoadingMBTIDetail = true;
      state.mbtiType = payload.mbtiType;
    },
    mbitViewDetailSucceeded: (state, { payload }: PayloadAction<{ result: MBTIDetail }>) => {
      state.isLoadingMBTIDetail = false;
      state.mbtiTestResult = { ...payload.result, mbtiType: state.mbtiType };
    },
    mbitViewDetailFailed: state => {
      state.isLoadingMBTIDetail = false;
    },

    getBannersHomeJob: state => {
      state.isLoadingBannersHomeJob = true;
    },
    getBannerHomeJobSuccess: (state, { payload }: PayloadAction<{ banners?: Banner[] | null }>) => {
      state.isLoadingBannersHomeJob = false;
      state.bannersHomeJob = payload.banners ?? [];
    },
    getBannerHomeJobFail: state => {
      state.isLoadingBannersHomeJob = false;
    },
    getBannersCenter: (state, _: PayloadAction<{ position: number | string }>) => {
      state.isLoadingBannersCenter = true;
    },
    getBannersSuccess: (state, { payload }: PayloadAction<{ banners_center?: Banner[] | null }>) => {
      state.isLoadingBannersCenter = false;
      state.bannersCenter = payload.banners_center ?? [];
    },
    getBannersFail: state => {
      state.isLoadingBannersCenter = false;
    },

    getRelevantCourses: (state, _: PayloadAction<{ jobId: number | string }>) => {
      // The courses of the job before must not stand under this one while the answer is on its way.
      state.courses = [];
    },
    getRelevantCoursesSuccess: (state, { payload }: PayloadAction<{ courses: Course[] }>) => {
      state.courses = payload.courses;
    },

    sendTopicEventPodcastSurvey: (state, _: PayloadAction<{ answers: Record<string, unknown> }>) => {
      state.isSendingTopicEventPodcast = true;
    },
    sendTopicEventPodcastSurveySuccess: state => {
      state.isSendingTopicEventPodcast = false;
    },
    sendTopicEventPodcastSurveyFail: state => {
      state.isSendingTopicEventPodcast = false;
    },

    sendJobSuitableSurvey: (state, { payload }: PayloadAction<JobSuitableSurvey>) => {
      if (payload.handleBackground) state.isJobSuitableVoteLost = false;
    },
    jobSuitableVoteLost: state => {
      state.isJobSuitableVoteLost = true;
    },

    // Requests: their workers do the rest.
    mbtiCheck: (_state, _: PayloadAction<{ answers: MBTIAnswers }>) => {},
    impression: (_state, _: PayloadAction<ImpressionBatch>) => {},
    sendRateLevelCompetitionSurvey: (_state, _: PayloadAction<LevelCompetitionSurvey>) => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const otherState = slice.reducer;
export const otherActions = slice.actions;
