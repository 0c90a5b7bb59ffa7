import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';

const initialState = { hasDoneSurvey: false };

const slice = createSlice({
  name: 'surveyState',
  initialState,
  reducers: {
    checkSurvey: () => {},
    checkSurveySuccess: (state, { payload }: PayloadAction<{ exp: number } | undefined>) => {
      state.hasDoneSurvey = Boolean(payload);
    },
    checkSurveyFailed: () => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const surveyState = slice.reducer;
export const surveyActions = slice.actions;
