import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';

const initialState = {};

const slice = createSlice({
  name: 'jobState',
  initialState,
  reducers: {
    getSuggestJobs: (_state, _: PayloadAction<{ ignoredIds?: number[]; limit?: number }>) => {},
    getSuggestJobsSucceeded: () => {},
    getSuggestJobsFailed: () => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const jobState = slice.reducer;
export const jobActions = slice.actions;
