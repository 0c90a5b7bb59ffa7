import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from './purge';

/** Which of the app-wide overlays are up, and what holds for one run of the app. */
type UiState = {
  isShowConfirmEmail: boolean;
  isShowModalJobVerified: boolean;
  jobVerifiedAuthLevel: number;
  showSuggestJobsModal: boolean;
  /** The address that launched the app has been followed. */
  hasHandledOpenWithLink: boolean;
  isShowModalFlashJob: boolean;
  showSatisfactionPlyxModal: boolean;
  showUpdateNoticeModal: boolean;
  showNewVersionCodePushModal: boolean;
  showModalSelectMode: boolean;
  showBoxSettingOnNotificationAtLinkra: boolean;
  homeScrollOffset: number;
};
const initialState: UiState = {
  isShowConfirmEmail: false,
  isShowModalJobVerified: false,
  jobVerifiedAuthLevel: 0,
  showSuggestJobsModal: false,
  hasHandledOpenWithLink: false,
  isShowModalFlashJob: false,
  showSatisfactionPlyxModal: false,
  showUpdateNoticeModal: false,
  showNewVersionCodePushModal: false,
  showModalSelectMode: false,
  showBoxSettingOnNotificationAtLinkra: true,
  homeScrollOffset: 0,
};

type Flag = { [Field in keyof UiState]: UiState[Field] extends boolean ? Field : never }[keyof UiState];
const raise = (field: Flag) => (state: UiState) => {
  state[field] = true;
};
const lower = (field: Flag) => (state: UiState) => {
  state[field] = false;
};
const set =
  (field: Flag) =>
  (state: UiState, { payload }: PayloadAction<{ value: boolean }>) => {
    state[field] = payload.value;
  };

const slice = createSlice({
  name: 'uiState',
  initialState,
  reducers: {
    showConfirmEmail: raise('isShowConfirmEmail'),
    hideConfirmEmail: lower('isShowConfirmEmail'),
    showModalVerifiedJob: (state, { payload }: PayloadAction<{ authLevel: number }>) => {
      state.isShowModalJobVerified = true;
      state.jobVerifiedAuthLevel = payload.authLevel;
    },
    hideModalVerifiedJob: lower('isShowModalJobVerified'),
    showModalFlashJob: raise('isShowModalFlashJob'),
    hideModalFlashJob: lower('isShowModalFlashJob'),
    setShowSuggestJobsModal: set('showSuggestJobsModal'),
    setHasHandledOpenWithLink: set('hasHandledOpenWithLink'),
    setShowSatisfactionPlyxModal: set('showSatisfactionPlyxModal'),
    setShowUpdateNoticeModal: set('showUpdateNoticeModal'),
    setShowNewVersionCodePushModal: set('showNewVersionCodePushModal'),
    setShowModalSelectMode: set('showModalSelectMode'),
    setShowBoxSettingOnNotificationAtLinkra: set('showBoxSettingOnNotificationAtLinkra'),
    setHomeScrollOffset: (state, { payload }: PayloadAction<{ offset: number }>) => {
      state.homeScrollOffset = payload.offset;
    },
    /** Clears the way for the guided tour of the Plyx home. */
    resetGlobalModal: state => {
      state.isShowModalJobVerified = false;
      state.showSuggestJobsModal = false;
      state.isShowModalFlashJob = false;
      state.showUpdateNoticeModal = false;
      state.showNewVersionCodePushModal = false;
      state.showModalSelectMode = false;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, state => ({
      ...initialState,
      hasHandledOpenWithLink: state.hasHandledOpenWithLink,
      showBoxSettingOnNotificationAtLinkra: state.showBoxSettingOnNotificationAtLinkra,
    }));
  },
});

export const uiState = slice.reducer;
export const uiActions = slice.actions;
