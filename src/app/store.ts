import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import createSagaMiddleware from 'redux-saga';
import { secureStorage } from '#/platform/secureStorage';
import { storage } from '#/platform/storage';
import { configs } from '#/services/configs';
import { navActions, navState } from '#/services/store/navState';
import { createPersistence, restored, restoring } from '#/services/store/persistence';
import { purge } from '#/services/store/purge';
import { systemState } from '#/services/store/systemState';
import { uiState } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';
import { slices } from './features';
import { migrate } from './migration';

const root = combineReducers({ uiState, navState, systemState, ...slices });
export type RootState = ReturnType<typeof root>;

/** Runs the background workflows; the store's only middleware. Payloads carry functions, so the toolkit's checks stay off. */
export const workflows = createSagaMiddleware();

export const store = configureStore({
  reducer: restoring(root),
  middleware: () => new Tuple(workflows),
});
utilities.setStore(store);

/** What outlives a restart. Work under way does not: its flags would come back without it. */
type Kept<Slice> = ({ only: (keyof Slice)[] } | { without: (keyof Slice)[] }) & { pause?: number };
const stored: { [Name in keyof RootState]?: Kept<RootState[Name]> } = {
  authState: { without: ['isLoggingIn'] },
  otherState: { without: ['isLoadingMBTIDetail', 'isLoadingBannersHomeJob', 'isLoadingBannersCenter', 'isSendingTopicEventPodcast'] },
  userState: {
    without: [
      'isLoadingInfo',
      'isLoadingListCVs',
      'refreshing',
      'isLoadingListUploadCVs',
      'isLoadingListCLs',
      'refreshingCL',
      'isLoadingLatestApply',
      'isProfileUpdating',
    ],
  },
  cvState: {
    without: ['cvoData', 'color', 'replaced', 'isCheckingQR', 'isLoadingCvTemplate', 'isLoadingInitialCV', 'isSendingCV', 'isCVUploading'],
  },
  clState: {
    without: ['cvoData', 'color', 'replaced', 'isLoadingClTemplate', 'isLoadingInitialCL', 'isLoadingSavedCL', 'isSendingCL'],
  },
  systemState: {
    without: [
      'currentPage',
      'listBlogPosts',
      'isLoadingConfigs',
      'loadingConfigSuccess',
      'isLoadingBlogPosts',
      'isLoadingHotPosts',
      'isLoadingScholarship',
      'isLoadingVelkaBook',
      'isLoadingMorePosts',
      'isLoadingMoreScholarship',
      'isLoadingMoreVelkaBook',
      'isRefresing',
    ],
  },
  jobDisplaySettingState: { without: [] },
  companyState: { only: ['reviewableCompanies'] },
  jobDemandSurveyState: { without: ['isSendingJobDemandSurvey'] },
  // The position changes every second while one plays.
  podcastState: { only: ['durations'], pause: 15_000 },
  userSeniorState: {
    without: [
      'isLoadingProfile',
      'areSkillsDue',
      'isLoadingSkills',
      'isLoadingSuggestEmployers',
      'isLoadMoreSuggestEmployers',
      'isLoadingImpressionPerformance',
    ],
  },
  globalState: { without: [] },
};

const persistence = createPersistence({
  key: configs.constant.VELKA_APP,
  version: 8,
  slices: stored,
  migrate,
  storage,
  secrets: {
    slice: 'authState',
    fields: { accessToken: configs.constant.ACCESS_TOKEN, refreshToken: 'REFRESH_TOKEN' },
    storage: secureStorage,
  },
});

/** A push may wake the app before the phone is first unlocked. Nothing can be read then, and what is stored must not be written over. */
async function restoreInFront() {
  while (AppState.currentState !== 'active') await new Promise(resolve => setTimeout(resolve, 300));
  return persistence.restore();
}

export const persistor = {
  /** Lays the stored record over the fresh state; every later change of a stored slice is written back. */
  restore: async () => {
    // A phone whose storage fails for good still starts, as a new one.
    const record = await persistence
      .restore()
      .catch(restoreInFront)
      .catch(() => ({}));
    store.dispatch(restored(record));
    const { authState, userState } = store.getState();
    // A backup brings the record to a new phone, but never the tokens: its user is signed out there.
    if (!authState.accessToken && userState.info?.profile) {
      utilities.closeChannels();
      store.dispatch(purge());
      store.dispatch(navActions.showSplash());
    }
    persistence.follow(store);
  },
  flush: persistence.flush,
  forget: persistence.forget,
};
