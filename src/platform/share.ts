import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { device } from './device';
import { fileAt } from './fileAt';

export type Shared = { title: string; message: string; url: string };

/** Opens the system's share sheet; fails when it cannot be opened. */
export async function share({ title, message, url }: Shared) {
  // iOS shares the text and the link, and would send the same twice.
  const content = device.isIOS && message === url ? { title, url } : { title, message, url };
  await Share.share(content, { dialogTitle: title, subject: title });
}

/** Shares a file of the app, for example a captured picture. */
export async function shareFile(uri: string, name: string, mimeType: string) {
  let file = uri;
  if (device.isIOS) {
    // There a captured picture has a random name, which whoever receives it would see.
    const named = new File(Paths.cache, name);
    await fileAt(uri).copy(named, { overwrite: true });
    file = named.uri;
  }
  await shareAsync(file, { dialogTitle: name, mimeType });
}
