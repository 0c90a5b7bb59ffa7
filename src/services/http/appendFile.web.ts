import type { FilePart } from './form';

/** A picked file is known to the browser by an address of its own, which `fetch` can read. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: FilePart) {
  const content = await (await fetch(uri)).blob();
  form.append(field, new File([content], name, { type }));
}
