import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import type { PositionRecord, SurveyAnswers, SurveySubmission } from '../model';

const noAnswers = { hasDoneSurvey: false, exp: 0 as number | string, positions: [] as number[], locations: [] as number[] };

type SurveyState = typeof noAnswers & {
  isChecking: boolean;
  /** The server has said what it holds, be it nothing. */
  isKnown: boolean;
  /** What is being sent. Further changes build on it, as each submission replaces all answers of the server. */
  submission: SurveySubmission | null;
  /** The latest search of any position picker, best match first. */
  listPositions: PositionRecord[];
  /** The answered positions, as last looked up. */
  selectedPositions: PositionRecord[];
};
const initialState: SurveyState = {
  ...noAnswers,
  isChecking: false,
  isKnown: false,
  submission: null,
  listPositions: [],
  selectedPositions: [],
};

const slice = createSlice({
  name: 'surveyState',
  initialState,
  reducers: {
    checkSurvey: state => {
      state.isChecking = true;
    },
    checkSurveySuccess: (state, { payload }: PayloadAction<(SurveyAnswers & { showModalSuggestJob?: boolean }) | undefined>) => {
      Object.assign(state, { isChecking: false, isKnown: true, submission: null });
      if (!payload) return Object.assign(state, noAnswers);
      const { exp, positions, locations } = payload;
      Object.assign(state, { hasDoneSurvey: true, exp, positions, locations });
    },
    checkSurveyFailed: state => {
      Object.assign(state, noAnswers, { isChecking: false, isKnown: false, submission: null });
    },
    submitSurvey: (state, { payload }: PayloadAction<SurveySubmission>) => {
      state.submission = payload;
    },

    searchPositions: (_state, _: PayloadAction<{ keyword: string }>) => {},
    searchPositionsSuccess: (state, { payload }: PayloadAction<{ positions: PositionRecord[] }>) => {
      state.listPositions = payload.positions;
    },
    searchPositionsFailed: () => {},
    resetListPosition: state => {
      state.listPositions = [];
    },
    getPositionByIds: (_state, _: PayloadAction<{ ids: number[] }>) => {},
    getPositionByIdsSuccess: (state, { payload }: PayloadAction<{ positions: PositionRecord[] }>) => {
      state.selectedPositions = payload.positions;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const surveyState = slice.reducer;
export const surveyActions = slice.actions;
