import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isFresh } from '#/services/store/freshness';
import { purge } from '#/services/store/purge';
import type { PositionRecord, SurveyAnswers, SurveySubmission } from '../model';

const noAnswers = { hasDoneSurvey: false, exp: 0 as number | string, positions: [] as number[], locations: [] as number[] };

type SurveyState = typeof noAnswers & {
  isChecking: boolean;
  /** The server has said what it holds, be it nothing. */
  isKnown: boolean;
  /** When it did */
  answeredAt: number;
  /** What is being sent. Further changes build on it, as each submission replaces all answers of the server. */
  submission: SurveySubmission | null;
  /** The latest search of any position picker, best match first. */
  listPositions: PositionRecord[];
  /** The answered positions, as last looked up by these ids. The server may not know all of them. */
  selectedPositions: PositionRecord[];
  selectedPositionIds: number[];
  isLookingUpPositions: boolean;
};
type CheckedAnswers = SurveyAnswers & {
  /** Only with answers that have just been sent. */
  showModalSuggestJob?: boolean;
  /** The app had asked before. */
  isRepeated?: boolean;
};
const initialState: SurveyState = {
  ...noAnswers,
  isChecking: false,
  isKnown: false,
  answeredAt: 0,
  submission: null,
  listPositions: [],
  selectedPositions: [],
  selectedPositionIds: [],
  isLookingUpPositions: false,
};

const slice = createSlice({
  name: 'surveyState',
  initialState,
  reducers: {
    checkSurvey: state => {
      state.isChecking = true;
    },
    checkSurveySuccess: (state, { payload }: PayloadAction<CheckedAnswers | undefined>) => {
      Object.assign(state, { isChecking: false, isKnown: true, answeredAt: Date.now(), submission: null });
      if (!payload) return Object.assign(state, noAnswers);
      const { exp, positions, locations } = payload;
      Object.assign(state, { hasDoneSurvey: true, exp, positions, locations });
    },
    checkSurveyFailed: state => {
      // A further check that fails says nothing against the answers that are held.
      if (state.isKnown && !state.submission) return void Object.assign(state, { isChecking: false });
      Object.assign(state, noAnswers, { isChecking: false, isKnown: false, submission: null });
    },
    submitSurvey: (state, { payload }: PayloadAction<SurveySubmission>) => {
      state.submission = payload;
    },

    searchPositions: (_state, _: PayloadAction<{ keyword: string }>) => {},
    searchPositionsSuccess: (state, { payload }: PayloadAction<{ positions: PositionRecord[] }>) => {
      state.listPositions = payload.positions;
    },
    searchPositionsFailed: state => {
      state.isLookingUpPositions = false;
    },
    resetListPosition: state => {
      state.listPositions = [];
    },
    getPositionByIds: (state, _: PayloadAction<{ ids: number[] }>) => {
      state.isLookingUpPositions = true;
    },
    getPositionByIdsSuccess: (state, { payload }: PayloadAction<{ ids: number[]; positions: PositionRecord[] }>) => {
      state.selectedPositions = payload.positions;
      state.selectedPositionIds = payload.ids;
      state.isLookingUpPositions = false;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const surveyState = slice.reducer;
export const surveyActions = slice.actions;

/** Whether a change may start from the answers that are held, or those on their way: each submission replaces all of them. */
export const hasFreshAnswers = ({ surveyState: { isKnown, answeredAt, submission } }: { surveyState: SurveyState }) =>
  submission !== null || (isKnown && isFresh(answeredAt));
