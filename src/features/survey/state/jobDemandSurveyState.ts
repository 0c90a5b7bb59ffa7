import { createSlice } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';

const initialState = {};

const slice = createSlice({
  name: 'jobDemandSurveyState',
  initialState,
  reducers: {
    checkCompleteJobDemandSurvey: () => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const jobDemandSurveyState = slice.reducer;
export const jobDemandSurveyActions = slice.actions;
