import { configs } from '#/services/configs';
import { utilities } from '#/services/utilities';

/** How to tell false offers from true ones. */
export const openSafetyArticle = () => void utilities.openLink(configs.jobSafetyAddress);
