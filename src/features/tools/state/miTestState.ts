import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import type { MIQuestion, MIResult, MISubmission } from '../model';

type MITestState = {
  listQuestion: MIQuestion[];
  isLoadingListQuestion: boolean;
  /** As the server gave it, which may be nothing at all. */
  lastResult: MIResult | null | undefined;
  isLoadingLastResult: boolean;
};
const initialState: MITestState = { listQuestion: [], isLoadingListQuestion: false, lastResult: {}, isLoadingLastResult: false };

const slice = createSlice({
  name: 'miTestState',
  initialState,
  reducers: {
    getLastResult: state => {
      state.isLoadingLastResult = true;
    },
    getLastResultSuccess: (state, { payload }: PayloadAction<{ lastResult?: MIResult | null }>) => {
      state.isLoadingLastResult = false;
      state.lastResult = payload.lastResult;
    },
    getLastResultFail: state => {
      state.isLoadingLastResult = false;
    },

    getListMIQuestion: state => {
      state.isLoadingListQuestion = true;
    },
    getListMiQuestionSuccess: (state, { payload }: PayloadAction<{ listQuestion: MIQuestion[] }>) => {
      state.isLoadingListQuestion = false;
      state.listQuestion = payload.listQuestion;
    },
    getListMiQuestionFail: state => {
      state.isLoadingListQuestion = false;
    },

    submitMITestAnswer: (_state, _: PayloadAction<MISubmission>) => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const miTestState = slice.reducer;
export const miTestActions = slice.actions;
