import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import type { Id, JobFitnessAnalysis } from '../model';

type JobFitnessState = {
  isLoadingJobDetailFitness: boolean;
  /** Nothing before an answer. */
  isGetSuccessJobDetailFitness: boolean | null;
  jobDetailFitness: JobFitnessAnalysis | null;
};
const initialState: JobFitnessState = {
  isLoadingJobDetailFitness: false,
  isGetSuccessJobDetailFitness: null,
  jobDetailFitness: null,
};

const slice = createSlice({
  name: 'jobFitnessState',
  initialState,
  reducers: {
    getJobDetailFitness: (_state, _: PayloadAction<{ jobId: Id }>) => ({ ...initialState, isLoadingJobDetailFitness: true }),
    getJobDetailFitnessSuccess: (_state, { payload }: PayloadAction<{ jobFitness: JobFitnessAnalysis | null }>) => ({
      isLoadingJobDetailFitness: false,
      isGetSuccessJobDetailFitness: true,
      jobDetailFitness: payload.jobFitness,
    }),
    getJobDetailFitnessFailed: state => {
      state.isLoadingJobDetailFitness = false;
      state.isGetSuccessJobDetailFitness = false;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const jobFitnessState = slice.reducer;
export const jobFitnessActions = slice.actions;
