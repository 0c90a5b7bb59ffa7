import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

export type Shared = { title: string; message: string; url: string };

/** Opens the system's share sheet; fails when it cannot be opened. */
export async function share({ title, message, url }: Shared) {
  await Share.share({ title, message, url }, { dialogTitle: title, subject: title });
}

/** Shares a file of the app, for example a captured picture. */
export const shareFile = (uri: string, name: string, mimeType: string) => shareAsync(uri, { dialogTitle: name, mimeType });
