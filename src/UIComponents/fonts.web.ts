import { Asset } from 'expo-asset';
import { fontFiles } from './fontFiles';

/** The browser's twin: a family is fetched when a text first asks for it, and nothing waits. */
export async function loadFonts() {
  for (const [family, file] of Object.entries(fontFiles))
    document.fonts.add(new FontFace(family, `url(${Asset.fromModule(file).uri})`, { display: 'swap' }));
}
