import * as Updates from 'expo-updates';
import { audio } from './audio';

export type UpdatePackage = {
  /** Version of the installed app that the package is made for */
  appVersion: string;
  isMandatory: boolean;
};

export type UpdateService = {
  /** The package that waits on the server, if any; fails when the service cannot be asked. */
  check: () => Promise<UpdatePackage | undefined>;
  /** Downloads and installs it for the next start; fails for a package without the right signature. Progress runs from 0 to 1. */
  sync: (onProgress: (part: number) => void) => Promise<'installed' | 'upToDate'>;
  restart: () => Promise<void>;
  /** Name of the running update; empty when the installed bundle runs */
  label: () => string;
};

function isMandatory(manifest: Updates.Manifest) {
  const extra = 'extra' in manifest ? manifest.extra?.expoClient?.extra : undefined;
  return extra?.UPDATE_MANDATORY === 'true';
}

export const updates: UpdateService = {
  async check() {
    if (!Updates.isEnabled) return undefined;
    const { manifest } = await Updates.checkForUpdateAsync();
    if (!manifest) return undefined;
    const appVersion = 'runtimeVersion' in manifest ? manifest.runtimeVersion : '';
    return { appVersion, isMandatory: isMandatory(manifest) };
  },
  async sync(onProgress) {
    if (!Updates.isEnabled) return 'upToDate';
    const following = Updates.addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
    try {
      const { isNew, isRollBackToEmbedded } = await Updates.fetchUpdateAsync();
      return isNew || isRollBackToEmbedded ? 'installed' : 'upToDate';
    } finally {
      following.remove();
    }
  },
  restart() {
    // iOS would play on, and the code that starts anew knows of no track.
    audio.stop();
    return Updates.reloadAsync();
  },
  label: () => (Updates.isEmbeddedLaunch ? '' : (Updates.updateId?.slice(0, 8) ?? '')),
};
