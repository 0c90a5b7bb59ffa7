import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A day's choice of popular keywords, in the order in which they are shown. */
type PopularKeywordDraw = { data: string[]; random_at: string /** ISO 8601 */ };
const initialState: { popular_keywords?: PopularKeywordDraw } = {};

/** It says nothing about a user, so it outlives the sign-out. */
const slice = createSlice({
  name: 'globalState',
  initialState,
  reducers: {
    randomPopularKeywords: () => {},
    randomPopularKeywordsSuccess: (state, { payload }: PayloadAction<{ data: string[] }>) => {
      state.popular_keywords = { data: payload.data, random_at: new Date().toISOString() };
    },
  },
});

export const globalState = slice.reducer;
export const globalActions = slice.actions;
