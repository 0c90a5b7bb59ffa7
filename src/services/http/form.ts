import { changeAlias } from '#/services/utilities/text';
import { appendFile } from './appendFile';

/** What a query or a form can hold: a list goes as its elements with commas between, a flag as 1 or 0, nothing as empty text. */
export type Value = string | number | boolean | null | undefined | readonly (string | number)[];

/** A file on the device, ready to be sent. */
export type FilePart = { uri: string; name: string; type: string };

/** The fields of a multipart form, in the order they are sent. Absent ones are left out. */
export type FormFields = Record<string, Value | FilePart>;

/** What the document picker gives. */
export type PickedDocument = { uri: string; name?: string | null; type?: string | null };

/** What the photo library and the camera give. */
export type PickedImage = { path: string; filename?: string | null; mime?: string | null };

export const documentPart = ({ uri, name, type }: PickedDocument, nameless: string): FilePart => ({
  uri,
  name: changeAlias(name?.replace(/[\s\p{Cc}]/gu, '')) || nameless,
  type: type || 'doc/pdf',
});

export const imagePart = ({ path, filename, mime }: PickedImage, nameless: string): FilePart => ({
  uri: path,
  name: filename || nameless,
  type: mime || 'image/png',
});

export async function buildForm(fields: FormFields) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (isFile(value)) await appendFile(form, name, value);
    else if (value !== undefined && value !== null) form.append(name, asText(value));
  }
  return form;
}
const isFile = (value: Value | FilePart): value is FilePart => typeof value === 'object' && value !== null && 'uri' in value;

export function asText(value: Value) {
  if (typeof value === 'boolean') return value ? '1' : '0';
  return Array.isArray(value) ? value.join(',') : String(value ?? '');
}
