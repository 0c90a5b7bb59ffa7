import Constants from 'expo-constants';

export type Settings = { readonly [name: string]: unknown };

/** What the build was given (`extra` of app.config.js). */
export const settings: Settings = Constants.expoConfig?.extra ?? {};

/** Hosts without encryption are for development only. */
export const allowsPlainHttp = __DEV__;

/** Development build, or the test edition of a release build. */
export const isTestBuild = __DEV__ || settings.APP_VARIANT === 'test';
