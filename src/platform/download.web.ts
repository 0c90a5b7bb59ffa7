import type { StoragePermission } from './download';
import { logCall } from './standIn.web';

export type { StoragePermission };

export const requestStoragePermission = async (): Promise<StoragePermission> => 'granted';

export async function saveFile(url: string, fileName: string): Promise<boolean> {
  logCall('download.saveFile', { url, fileName });
  const reply = await fetch(url);
  if (!reply.ok) return false;
  const href = URL.createObjectURL(await reply.blob());
  Object.assign(document.createElement('a'), { href, download: fileName }).click();
  // The browser reads the address a moment after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
  return true;
}

/** A browser keeps no copies of what was picked or saved. */
export const removeCopies = async () => {};
