import Constants from 'expo-constants';
import type { Settings } from './settings';

declare global {
  /** Set by the server that serves the page, so that each run of the tests has hosts of its own. */
  var __SETTINGS__: Settings | undefined;
}

export type { Settings };

export const settings: Settings = { ...Constants.expoConfig?.extra, ...globalThis.__SETTINGS__ };
export const allowsPlainHttp = true;
export const isTestBuild = __DEV__ || settings.APP_VARIANT === 'test';
