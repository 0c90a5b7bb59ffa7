import { Platform } from 'react-native';
import { storage } from '#/platform/storage';
import { appVersion } from '#/services/configs';
import type { SystemConfigs } from '#/services/systemModel';

/** Compares versions part by part as numbers. Anything but digits and dots is never newer. */
export function isNewerVersion(latest: string, running = appVersion) {
  if (!/^\d+(\.\d+)*$/.test(latest)) return false;
  const ours = running.split('.').map(Number);
  const theirs = latest.split('.').map(Number);
  const differing = Array.from({ length: Math.max(ours.length, theirs.length) }, (_, i) => (theirs[i] ?? 0) - (ours[i] ?? 0)).find(Boolean);
  return (differing ?? 0) > 0;
}

/** The version in this phone's store, "" when the server does not tell. */
export const latestVersionOf = ({ app_latest_version: latest }: SystemConfigs) =>
  (Platform.OS === 'ios' ? latest?.ios : latest?.android) ?? '';

// The version itself is the storage key, so each is refused or accepted once.
export const rememberNotice = (latest: string) => storage.setItem(latest, 'ok').catch(() => {});

/** There is a newer version, and the user has not heard of it yet. */
export async function needsNotice(latest: string) {
  return isNewerVersion(latest) && (await storage.getItem(latest).catch(() => 'ok')) !== 'ok';
}
