import { CV } from '#/services/dataServices/CV';
import { profileOnline } from '#/services/dataServices/profileOnline';
import { AppError } from '#/services/errors';
import { download } from '#/services/http/download';
import { watchUser } from '#/services/http/lateness';
import { readReply } from '#/services/http/replies';
import { whileLoading } from '#/services/navigation';
import { showMessage } from './feedback';

type DownloadOptions = { downloadFileName?: string };
type LinkAttachment = { type: 'link'; title?: string; filename: string; description?: string; url: string; image_url?: string };

/** Completes with whether a file was saved. */
export const downloadCV = (url: string, options?: DownloadOptions) => download(url, options);

export async function downloadUploadCV(uploadedCvId: number | string, options?: DownloadOptions) {
  try {
    const { ok, message, data } = readReply(await CV.getUploadCVDownloadURL(uploadedCvId));
    if (ok && data) return await downloadCV(data.download_url, options);
    showMessage(message ?? '');
  } catch {
    showMessage('Đã xảy ra lỗi trong quá trình tải CV');
  }
  return undefined;
}

/** Gives a new list with a preview of the page before the attachments; fails with the server's message. */
export async function crawlLink<Attachment>(url: string, attachments: readonly Attachment[]): Promise<(LinkAttachment | Attachment)[]> {
  const hasUserChanged = watchUser();
  const { ok, message = '', data } = readReply(await whileLoading(() => profileOnline.crawlFromLink(url)));
  if (ok) {
    const image = data?.image?.data;
    const { title, description } = data ?? {};
    const filename = image?.name || 'Chưa có tiêu đề';
    return [{ type: 'link', title, filename, description, url, image_url: image?.url }, ...attachments];
  }
  // The next user has not asked for anything.
  if (!hasUserChanged()) showMessage(message);
  throw new AppError(message);
}
