import { isTestBuild } from './settings';

export type PushMessage = { notification?: { title?: string; body?: string }; data?: Record<string, unknown> };

/** What stands in the browser for the phone's services: tests read the calls and decide what the services answer. */
export type StandIn = {
  /** Oldest first */
  calls: { name: string; detail: unknown }[];
  /** -1 not asked yet, 0 denied, 1 allowed, 2 allowed provisionally */
  pushPermission: number;
  /** Data of the notification that launched the app */
  launchedBy?: Record<string, unknown>;
  /** A push message arrives while the app is in front. */
  deliver: (message: PushMessage) => void;
  /** The user presses a notification. */
  press: (data: Record<string, unknown>) => void;
  /** Per service the token it gives, "cancel" or "fail" */
  signIn: { google: string; facebook: string; apple: string };
  /** The package that the update service offers */
  update?: { label: string; appVersion: string; isMandatory: boolean; signed: boolean };
};

declare global {
  /** Only in test builds; a test may set some of it before the app starts. */
  var __PHONE__: Partial<StandIn> | undefined;
}

export const standIn: StandIn = {
  calls: [],
  pushPermission: 1,
  deliver: () => {},
  press: () => {},
  signIn: { google: 'test:google@velka.example', facebook: 'test:facebook@velka.example', apple: 'test:apple@velka.example' },
};

if (isTestBuild) globalThis.__PHONE__ = Object.assign(standIn, globalThis.__PHONE__);

export const logCall = (name: string, detail?: unknown) => {
  if (isTestBuild) standIn.calls.push({ name, detail });
};
