import { logCall, standIn } from './standIn.web';
import type { UpdatePackage, UpdateService } from './updates';

export type { UpdatePackage, UpdateService };

const key = 'UPDATE_LABEL';
const label = () => localStorage.getItem(key) ?? '';
const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time));
const waiting = () => (standIn.update && standIn.update.label !== label() ? standIn.update : undefined);

/** A browser always runs what the server holds; only a test can put a package in its way. */
export const updates: UpdateService = {
  check: async () => waiting(),
  async sync(onProgress) {
    const update = waiting();
    if (!update) return 'upToDate';
    for (let part = 0; part <= 10; part++) {
      onProgress(part / 10);
      await pause(150);
    }
    if (!update.signed) throw new Error('The package is not signed');
    localStorage.setItem(key, update.label);
    return 'installed';
  },
  async restart() {
    logCall('updates.restart');
    globalThis.location.reload();
  },
  label,
};
