import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { device } from './device';

export type StoragePermission = 'granted' | 'denied' | 'never_ask_again';

const pdf = 'application/pdf';
const headers = { 'Content-Type': 'octet-stream' };

// From version 10 on, Android's download manager needs no leave, and the system no longer gives it.
const needsLeave = device.isAndroid && Number(Platform.Version) < 29;

/** Leave to write into the shared download folder */
export async function requestStoragePermission(): Promise<StoragePermission> {
  if (!needsLeave) return 'granted';
  const permission = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  if (await PermissionsAndroid.check(permission)) return 'granted';
  return PermissionsAndroid.request(permission);
}

/** Time to hear of a refused request. */
const patience = 10_000;

/**
 * Android's download manager saves the file, shows its notification and fails for a refused request. Without network it waits until
 * there is one, which the app must not.
 */
async function saveOnAndroid(url: string, fileName: string) {
  const place = needsLeave ? { path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${fileName}` } : { storeInDownloads: true };
  const saving = BlobUtil.config({
    addAndroidDownloads: { useDownloadManager: true, notification: true, title: fileName, mime: pdf, mediaScannable: true, ...place },
  }).fetch('GET', url, headers);
  await Promise.race([saving, new Promise(goOn => setTimeout(goOn, patience))]);
  return true;
}

/** Opens the file, and the user decides where it goes. Kept in the app's documents, nobody could find it, but the next user's backup would. */
async function saveOnIOS(url: string, fileName: string) {
  const path = `${BlobUtil.fs.dirs.CacheDir}/saved/${fileName}`;
  const reply = await BlobUtil.fetch('GET', url, headers);
  const { status } = reply.info();
  if (status < 200 || status > 299) return false;
  await BlobUtil.fs.writeFile(path, await reply.base64(), 'base64');
  BlobUtil.ios.previewDocument(path);
  return true;
}

/** Saves a PDF under this name where the user finds it. False or a failure: nothing was saved. */
export async function saveFile(url: string, fileName: string): Promise<boolean> {
  // Android's download manager ends the app over any other address, also one that is missing.
  if (!/^https?:\/\//.test(url)) return false;
  return device.isAndroid ? saveOnAndroid(url, fileName) : saveOnIOS(url, fileName);
}

/** At the start nobody works any more with the pictures and CVs that were picked or saved before. Only the app's own folders. */
export async function removeCopies() {
  const { CacheDir, PictureDir, SDCardDir } = BlobUtil.fs.dirs;
  const folders = device.isIOS
    ? [`${CacheDir}/saved`, `${CacheDir}/DocumentPicker`]
    : [PictureDir, `${CacheDir}/react-native-image-crop-picker`, SDCardDir && `${SDCardDir}/../cache/temp`];
  for (const folder of folders) if (folder) await BlobUtil.fs.unlink(folder).catch(() => {});
}
