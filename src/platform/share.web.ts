import type { Shared } from './share';
import { logCall } from './standIn.web';

export type { Shared };

/** Browsers without a share sheet put the link on the clipboard. */
export async function share({ title, message, url }: Shared) {
  logCall('share', { title, message, url });
  if (!navigator.share) return navigator.clipboard.writeText(url);
  await navigator.share({ title, url }).catch((error: unknown) => {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  });
}

export async function shareFile(uri: string, name: string, _mimeType: string) {
  logCall('shareFile', name);
  const link = Object.assign(document.createElement('a'), { href: uri, download: name });
  link.click();
}
