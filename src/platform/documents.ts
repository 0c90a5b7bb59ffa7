import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

export type PickedFile = {
  uri: string;
  name: string;
  type: string;
  size: number;
};

/** One file of any type; nothing when the user cancels. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: true });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { uri, name, mimeType, size } = asset;
  return { uri, name, type: mimeType ?? 'application/octet-stream', size: size ?? new File(uri).size };
}
