import { linking } from '#/platform/linking';
import { allowsPlainHttp } from '#/platform/settings';
import { share } from '#/platform/share';
import { configs } from '#/services/configs';
import { showMessage } from './feedback';

export * from './deepLinks';

const ownSettings = 'app-settings:';

/** Whether an address is for the telephone, the mail or the store. */
export const isForOtherApp = (url: string) => /^(mailto:|tel:|itms-apps:\/\/|market:\/\/)/i.test(url);

/** The only addresses that may be shown inside the app. What stands before an "@" could pass for the host. */
export const isWebAddress = (url?: string | null): url is string => /^https?:\/\/(?![^/?#]*@)[^\s/]/i.test(url ?? '');

/** Phones load nothing without encryption, but some pictures and pages are still named so. */
export const encrypted = (url: string) => (allowsPlainHttp ? url : url.replace(/^http:/i, 'https:'));

/** Opens an address outside the app; a foreign scheme could make another app act, so it opens nothing. */
export async function openLink(url?: string | null, message = 'Không mở được url') {
  const address = (url ?? '').trim();
  try {
    if (address === ownSettings) return await linking.openSettings();
    if ((/^https?:\/\//i.test(address) || isForOtherApp(address)) && (await linking.canOpen(address))) return await linking.open(address);
  } catch {
    // The user hears the same.
  }
  showMessage(message);
}

export const openAppStore = () => openLink(`https://${configs.constant.WEB_DOMAIN}/app-download`, 'Đã có lỗi xảy ra. Vui lòng thử lại sau');

export async function shareUrl(url?: string | null, title = 'Chia sẻ') {
  if (!url) return;
  try {
    await share({ title, message: url, url });
  } catch {
    showMessage('Đã xảy ra lỗi khi chia sẻ, vui lòng thử lại sau!');
  }
}
