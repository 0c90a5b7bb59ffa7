import { Asset } from 'expo-asset';
import { fontFiles } from '#/UIComponents/fontFiles';

/** The browser's twin. */
export async function editorFont() {
  const file = await fetch(Asset.fromModule(fontFiles['Inter-Regular']).uri);
  const reader = new FileReader();
  reader.readAsDataURL(await file.blob());
  await new Promise(resolve => reader.addEventListener('load', resolve));
  return String(reader.result);
}
