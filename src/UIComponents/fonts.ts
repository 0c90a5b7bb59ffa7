import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Makes the nine Inter families known. To be awaited before the first text is drawn. */
export const loadFonts = () => loadAsync(fontFiles);
