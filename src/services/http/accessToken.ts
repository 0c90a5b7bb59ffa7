import { getState } from '#/services/store/current';

/** Empty for a guest. */
export const getAccessToken = () => getState()?.authState.accessToken ?? '';
