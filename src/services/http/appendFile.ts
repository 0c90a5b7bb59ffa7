import { fileAt } from '#/platform/fileAt';
import type { FilePart } from './form';

/** On phones a form also takes other things than blobs, as long as they can give their bytes. */
type PhoneForm = { append(field: string, part: string | { name: string; type: string; bytes: () => Promise<Uint8Array> }): void };

export function appendFile(form: PhoneForm, field: string, { uri, name, type }: FilePart) {
  const file = fileAt(uri);
  form.append(field, { name, type, bytes: () => file.bytes() });
}
