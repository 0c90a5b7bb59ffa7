import { useEffect, useRef } from 'react';
import type { PickedPicture } from '#/platform/pictures';
import { dataServices } from '#/services/dataServices';
import { getAccessToken } from '#/services/http/accessToken';
import { answerTo } from '#/services/http/replies';
import { closeLoading, openLoading } from '#/services/navigation';
import { sayWhy } from '#/services/store/change';
import { utilities } from '#/services/utilities';
import type { ProfileAttachment } from '../../model';

/**
 * For requests that a form makes itself. Called before, it gives what tells afterwards whether the form is still there, for the
 * same user: otherwise the answer is of no use to anybody.
 */
export function useVisit() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return () => {
    const token = getAccessToken();
    return () => !isGone.current && token === getAccessToken();
  };
}

/** Stores a picture on the server. Gives nothing after a failure, which has been told. */
export async function uploadPicture(picture: PickedPicture, isHere: () => boolean): Promise<ProfileAttachment | undefined> {
  openLoading();
  const reply = await answerTo(() => dataServices.profileOnline.uploadAttachmentImage(picture));
  closeLoading();
  if (!isHere()) return undefined;
  if (!reply.ok) {
    sayWhy(reply);
    return undefined;
  }
  const { name, url } = reply.data ?? {};
  return { type: 'image', title: picture.filename || 'untitled', filename: name || 'untitled', image_url: url };
}

/** Looks at a page for what it says of itself. Gives nothing after a failure, which has been told. */
export async function previewLink(link: string, isHere: () => boolean): Promise<ProfileAttachment | undefined> {
  try {
    const [attachment] = await utilities.crawlLink<ProfileAttachment>(link, []);
    return isHere() ? attachment : undefined;
  } catch {
    if (isHere()) utilities.showMessage('Đã có lỗi xảy ra trong quá trình lấy dữ liệu từ link');
    return undefined;
  }
}
