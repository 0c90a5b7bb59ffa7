import { Asset } from 'expo-asset';
import { fontFiles } from './fontFiles';

/** A family is fetched when a text first asks for it, and nothing waits. */
export function loadFonts() {
  const add = (family: string, file: number, weight?: string) =>
    document.fonts.add(new FontFace(family, `url(${Asset.fromModule(file).uri})`, { display: 'swap', weight }));
  for (const [family, file] of Object.entries(fontFiles)) add(family, file);
  // Formatted texts ask for the bold of the plain family.
  add('Inter-Regular', fontFiles['Inter-Bold'], 'bold');
}
