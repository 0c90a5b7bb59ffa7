import { storage } from '#/platform/storage';
import { requestReview } from '#/platform/storeReview';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';

/** Completes with whether the store's rating could be shown. */
export const rateApp = () => requestReview(configs.store);

/** After something that went well: asks for a rating, unless the user has rated or never wants to be asked. */
export async function showRatingApp(pause = 1500) {
  const status = await storage.getItem(configs.constant.IS_RATED_APP);
  if (!status || status === configs.rateAppStatus.UNRATED) setTimeout(() => Actions.RatingBox(), pause);
}
