import { getAnalytics, logEvent as log } from '@react-native-firebase/analytics';

export type EventParams = Record<string, unknown>;

/** Reports an event to the analytics service; nobody waits for it and a failure reaches nobody. */
export function logEvent(name: string, params?: EventParams) {
  log(getAnalytics(), name, params).catch(() => {});
}
