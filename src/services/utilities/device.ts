import { device } from '#/platform/device';
import { requestStoragePermission, type StoragePermission } from '#/platform/download';
import { screenHeight, screenWidth } from '#/services/configs';
import { showMessage } from './feedback';

export const isAndroid = () => device.isAndroid;
export const isIOS = () => device.isIOS;
export const isIos13AndAbove = () => device.isIOS && Number.parseInt(device.osVersion, 10) >= 13;

const notchedScreens = ['375x812', '414x896'];
export const isIphoneX = () => device.isIOS && device.isPhone && notchedScreens.includes(`${screenWidth}x${screenHeight}`);

/** Only "granted" lets a download go on. */
export async function checkStoragePermission(): Promise<StoragePermission> {
  const answer = await requestStoragePermission().catch(() => 'denied' as const);
  if (answer === 'denied') showMessage('Vui lòng cấp quyền truy cập files');
  return answer;
}
