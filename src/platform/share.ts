import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { device } from './device';

export type Shared = { title: string; message: string; url: string };

/** Opens the system's share sheet; fails when it cannot be opened. */
export async function share({ title, message, url }: Shared) {
  // iOS shares the text and the link, and would send the same twice.
  const content = device.isIOS && message === url ? { title, url } : { title, message, url };
  await Share.share(content, { dialogTitle: title, subject: title });
}

/** Shares a file of the app, for example a captured picture. */
export const shareFile = (uri: string, name: string, mimeType: string) => shareAsync(uri, { dialogTitle: name, mimeType });
