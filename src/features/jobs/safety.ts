import { settings } from '#/platform/settings';
import { configs } from '#/services/configs';
import { utilities } from '#/services/utilities';

const { JOB_SAFETY_URL } = settings;
const article =
  typeof JOB_SAFETY_URL === 'string' && JOB_SAFETY_URL ? JOB_SAFETY_URL : `https://www.${configs.constant.WEB_DOMAIN}/tim-viec-an-toan`;

/** How to tell false offers from true ones. */
export const openSafetyArticle = () => void utilities.openLink(article);
