import { device } from '#/platform/device';
import { allowsPlainHttp, settings } from '#/platform/settings';
import { configs } from '#/services/configs';

// It sees personal documents, so it belongs to the platform and is never reached without encryption in a release.
const viewer =
  [settings.DOCUMENT_VIEWER_URL, settings.SANDBOX_HOST && `${settings.SANDBOX_HOST}/viewer`].find(
    address => typeof address === 'string' && address.startsWith(allowsPlainHttp ? 'http' : 'https://'),
  ) ?? `https://www.${configs.constant.WEB_DOMAIN}/viewer`;

const isPdf = /\.pdf($|[#?])/;

/** Where a document shows: Android's web view cannot draw a PDF, the platform's viewer page does it. */
export const displayAddress = (url: string) => (device.isAndroid && isPdf.test(url) ? `${viewer}?url=${encodeURIComponent(url)}` : url);
