import { device } from '#/platform/device';
import { configs } from '#/services/configs';

const isPdf = /\.pdf($|[#?])/;

/** Where a document shows: Android's web view cannot draw a PDF, the platform's viewer page does it. */
export const displayAddress = (url: string) =>
  device.isAndroid && isPdf.test(url) ? `${configs.documentViewer}?url=${encodeURIComponent(url)}` : url;
