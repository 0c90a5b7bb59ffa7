import { push } from '#/platform/push';
import { closeSocket } from '#/platform/socket';
import { storage } from '#/platform/storage';
import { getAccessToken } from '#/services/http/accessToken';
import { reset } from '#/services/navigation';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';
import { dispatch, getState, getUserId, setStore } from '#/services/store/current';
import { isPlyxMode } from '#/services/store/hooks';
import { purge } from '#/services/store/purge';

export { getAccessToken, getUserId, setStore };
export const isAuthenticated = () => Boolean(getAccessToken());

export const checkIsPlyx = () => {
  const state = getState();
  return state !== undefined && isPlyxMode(state);
};

export const isDisableJobSuitableFeature = () => Boolean(getState()?.systemState.systemConfigs?.disable_feature?.job_fitness);

const ignore = () => {};

/** The first step of every sign-out: nothing meant for this user reaches the phone any more. */
export function closeChannels() {
  const topic = getState()?.userState.info?.firebase_topic;
  if (topic) push.unsubscribe(topic).catch(ignore);
  // The server may never hear of the sign-out, and would go on sending.
  push.forget().catch(ignore);
  closeSocket();
}

/** The forced sign-out after the server refused the session. The server is not told. */
export function logout() {
  closeChannels();
  reset('AuthScreen');
  dispatch(purge());
  storage.removeItem(AsyncStorageKeyEnum.INTRO_PLY_X).catch(ignore);
}
