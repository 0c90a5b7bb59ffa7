import type { PickedPicture } from '#/platform/pictures';
import { dataServices } from '#/services/dataServices';
import { answerTo } from '#/services/http/replies';
import { whileLoading } from '#/services/navigation';
import { sayWhy } from '#/services/store/change';
import { utilities } from '#/services/utilities';
import type { ProfileAttachment } from '../../model';

/** Stores a picture on the server. Gives nothing after a failure, which has been told. */
export async function uploadPicture(picture: PickedPicture, isLate: () => boolean): Promise<ProfileAttachment | undefined> {
  const reply = await whileLoading(() => answerTo(() => dataServices.profileOnline.uploadAttachmentImage(picture)));
  if (isLate()) return undefined;
  if (!reply.ok) {
    sayWhy(reply);
    return undefined;
  }
  const { name, url } = reply.data ?? {};
  return { type: 'image', title: picture.filename || 'untitled', filename: name || 'untitled', image_url: url };
}

/** Looks at a page for what it says of itself. Gives nothing after a failure, which has been told. */
export async function previewLink(link: string, isLate: () => boolean): Promise<ProfileAttachment | undefined> {
  try {
    const [attachment] = await utilities.crawlLink<ProfileAttachment>(link, []);
    return !isLate() ? attachment : undefined;
  } catch {
    if (!isLate()) utilities.showMessage('Đã có lỗi xảy ra trong quá trình lấy dữ liệu từ link');
    return undefined;
  }
}

/** Looks up a film. Gives nothing after a failure, which has been told. */
export async function previewVideo(link: string, isLate: () => boolean): Promise<ProfileAttachment | undefined> {
  const reply = await whileLoading(() => answerTo(() => dataServices.profileOnline.crawlVideo(link)));
  if (isLate()) return undefined;
  if (!reply.ok) {
    sayWhy(reply);
    return undefined;
  }
  const { title, description, image, embed_link } = reply.data ?? {};
  return { type: 'video', title, description, filename: image?.data?.name || 'untitled', url: embed_link, image_url: image?.data?.url };
}
