import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import type { JobDemandAnswerTexts } from '../model';

/** Questions and answers are counted from 0, in the order of the question table. */
type JobDemandSurveyState = {
  /** Chosen answers by question, in the order they were chosen. */
  answers: Record<number, number[]>;
  /** Free texts by question, as typed. */
  customAnswers: Record<number, string>;
  isSendingJobDemandSurvey: boolean;
  currentQuestion: number;
  completeSurvey: boolean;
};
const initialState: JobDemandSurveyState = {
  answers: {},
  customAnswers: {},
  isSendingJobDemandSurvey: false,
  currentQuestion: 0,
  completeSurvey: false,
};

const slice = createSlice({
  name: 'jobDemandSurveyState',
  initialState,
  reducers: {
    setAnswers: (state, { payload }: PayloadAction<Pick<JobDemandSurveyState, 'answers'>>) => {
      state.answers = payload.answers;
    },
    setCustomAnswers: (state, { payload }: PayloadAction<Pick<JobDemandSurveyState, 'customAnswers'>>) => {
      state.customAnswers = payload.customAnswers;
    },
    setCurrentQuestion: (state, { payload }: PayloadAction<Pick<JobDemandSurveyState, 'currentQuestion'>>) => {
      state.currentQuestion = payload.currentQuestion;
    },
    sendJobDemandSurvey: (state, _: PayloadAction<{ answers: JobDemandAnswerTexts }>) => {
      state.isSendingJobDemandSurvey = true;
    },
    sendJobDemandSurveySuccess: () => ({ ...initialState, completeSurvey: true }),
    sendJobDemandSurveyFail: state => {
      state.isSendingJobDemandSurvey = false;
    },
    checkCompleteJobDemandSurvey: () => {},
    checkCompleteJobDemandSurveySuccess: (state, { payload }: PayloadAction<{ complete_survey: boolean }>) => {
      state.completeSurvey = payload.complete_survey;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const jobDemandSurveyState = slice.reducer;
export const jobDemandSurveyActions = slice.actions;
