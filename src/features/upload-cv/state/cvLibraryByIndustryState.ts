import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CVLanguageEnum } from '#/features/cv/model';
import { purge } from '#/services/store/purge';
import type { CVLibraryItem } from '../model';

type CVLibraryByIndustryState = { list: CVLibraryItem[]; isLoading: boolean; loadingFailed: boolean };
export const initialState: CVLibraryByIndustryState = { list: [], isLoading: false, loadingFailed: false };

/** The samples are the same for every user, so they outlive a sign-out. */
const slice = createSlice({
  name: 'CVLibraryByIndustryState',
  initialState,
  reducers: {
    getListCVLibraryByIndustry: (state, _: PayloadAction<{ lang?: CVLanguageEnum; level?: number }>) => {
      state.isLoading = true;
      state.loadingFailed = false;
    },
    getListCVLibraryByIndustrySucceeded: (state, { payload }: PayloadAction<{ list?: CVLibraryItem[] }>) => {
      state.isLoading = false;
      state.loadingFailed = false;
      state.list = payload.list ?? [];
    },
    getListCVLibraryByIndustryFailed: state => {
      state.isLoading = false;
      state.loadingFailed = true;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, state => {
      state.isLoading = false;
    });
  },
});

export const cvLibraryByIndustryState = slice.reducer;
export const cvLibraryByIndustryActions = slice.actions;
