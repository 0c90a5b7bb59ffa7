import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { device } from './device';

export type PickedFile = {
  uri: string;
  name: string;
  type: string;
  size: number;
};

/** One file of any type; nothing when the user cancels. Fails when the file cannot be read. */
export async function chooseDocument(): Promise<PickedFile | undefined> {
  // Android would copy the file on the main thread, and one from the cloud would freeze the app while it downloads.
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: device.isIOS });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { uri, name, mimeType, size } = asset;
  // iPhones write the accents of a file's name as characters of their own, which nobody else expects.
  return { uri, name: name.normalize(), type: mimeType ?? 'application/octet-stream', size: size ?? new File(uri).size };
}
