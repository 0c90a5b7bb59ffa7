import { saveFile } from '#/platform/download';
import { app } from './surroundings';

/** Saves a document on the device. False when no file was saved; it never fails. */
export async function download(url: string, { downloadFileName = 'Download.pdf' }: { downloadFileName?: string } = {}) {
  try {
    if ((await app.checkStoragePermission()) !== 'granted') {
      app.showMessage('Vui lòng cấp quyền truy cập bộ nhớ để tiếp tục');
      return false;
    }
    if (await saveFile(url, fileName(downloadFileName))) return true;
  } catch {
    // A failure is one more way of not being saved.
  }
  app.openLink(url);
  return false;
}

/**
 * Names come from the titles that users give their CVs, so they must not lead out of the folder. Android takes a name for part of an
 * address: a CV for "C# Developer" would be saved as "C".
 */
function fileName(title: string) {
  const name = title
    .replace('.pdf', '')
    // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what must go
    .replace(/[/\\:*?"<>|#%\u0000-\u001f\u007f-\u009f]/g, '-')
    .replace(/^\.+/, '');
  return `${[...name].slice(0, 70).join('') || 'Download'}${Date.now()}.pdf`;
}
