import { Platform } from 'react-native';
import { Actions } from '#/services/navigation';

/** Every article of the blog opens this way. */
export function openPost(link = '') {
  if (Platform.OS === 'ios') Actions.ViewBlogPost({ link });
  else Actions.NewsDetail({ url: link });
}
