import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { device } from './device';

export type PickedFile = {
  uri: string;
  name: string;
  type: string;
  size: number;
};

// Android keeps the type that the sender of a download told, which for a proper CV is often none or "some bytes".
const typesOfEndings: Record<string, string | undefined> = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
};
const typeOf = (name: string) => typesOfEndings[name.slice(name.lastIndexOf('.') + 1).toLowerCase()];

/** One file of any type; nothing when the user cancels. Fails when the file cannot be read. */
export async function chooseDocument(): Promise<PickedFile | undefined> {
  // Android would copy the file on the main thread, and one from the cloud would freeze the app while it downloads.
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: device.isIOS });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { uri, name, mimeType } = asset;
  // Some apps that keep files for others do not tell Android how large one is, and a CV without a size counts as empty.
  const size = asset.size ?? (await new File(uri).bytes()).length;
  // iPhones write the accents of a file's name as characters of their own, which nobody else expects.
  return { uri, name: name.normalize(), type: typeOf(name) ?? mimeType ?? 'application/octet-stream', size };
}
