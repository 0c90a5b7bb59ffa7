import { device } from '#/platform/device';
import { Actions } from '#/services/navigation';

/** Every article of the blog opens this way. */
export function openPost(link = '') {
  if (device.isIOS) Actions.ViewBlogPost({ link });
  else Actions.NewsDetail({ url: link });
}
