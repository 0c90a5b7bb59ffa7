import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** The app's letters as an address that holds them whole, for a page that may load nothing. */
export async function editorFont() {
  const { localUri } = await Asset.fromModule(Inter_400Regular).downloadAsync();
  return localUri && `data:font/ttf;base64,${await new File(localUri).base64()}`;
}
