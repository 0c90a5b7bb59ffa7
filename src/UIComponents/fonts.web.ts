import { Asset } from 'expo-asset';
import { fontFiles } from './fontFiles';

/** A family is fetched when a text first asks for it, and nothing waits. */
export function loadFonts() {
  for (const [family, file] of Object.entries(fontFiles))
    document.fonts.add(new FontFace(family, `url(${Asset.fromModule(file).uri})`, { display: 'swap' }));
}
