import type { Action } from '@reduxjs/toolkit';
import { userActions } from '#/features/user/state/userState';
import { push } from '#/platform/push';
import { storage } from '#/platform/storage';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { UserLevelEnum } from '#/services/levels';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';
import { getState } from '#/services/store/current';
import { navActions } from '#/services/store/navState';
import { systemActions } from '#/services/store/systemState';

/** Tells the store what this device remembers, then starts the loads that end the splash. */
export async function begin(dispatch: (action: Action) => void) {
  void reportPermission();
  const hasSeenIntro = await isOk(AsyncStorageKeyEnum.IS_SHOW_INTRO);
  const hasDoneSurvey = await isOk(AsyncStorageKeyEnum.IS_DONE_SURVEY);
  const isSignedIn = Boolean(getState()?.authState.accessToken);

  dispatch(navActions.setUserSkipSurvey({ value: hasDoneSurvey }));
  if (hasSeenIntro) dispatch(navActions.setIntroFirstTime({ value: true }));
  dispatch(hasSeenIntro && isSignedIn ? navActions.hideIntro() : navActions.showIntro());
  if (isSignedIn) trackingEvent(gaEvents.LOGIN_AUTO);
  else dispatch(userActions.setUserLevel({ value: UserLevelEnum.Junior }));
  dispatch(systemActions.loadSystemConfigs({ needCheckPlyx: true }));
}

const isOk = (key: string) =>
  storage.getItem(key).then(
    value => value === 'OK',
    () => false,
  );

async function reportPermission() {
  const permission = await push.permission().catch(() => 0);
  trackingEvent(permission > 0 ? gaEvents.ALLOW_APP_NOTIFICATION : gaEvents.NOTALLOW_APP_NOTIFICATION);
}
