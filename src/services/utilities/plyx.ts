import { isMonday } from 'date-fns/isMonday';
import { parseISO } from 'date-fns/parseISO';
import { startOfToday } from 'date-fns/startOfToday';
import { Platform } from 'react-native';
import { storage } from '#/platform/storage';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';

type UserId = number | string;
const closedAtKey = (userId: UserId) => `survey_satisfaction_plyx_${userId}`;
const completedKey = (userId: UserId) => `complete_survey_satisfaction_plyx_${userId}`;

export const setHasShownAnimationPlyx = (flag: boolean) => storage.setItem(AsyncStorageKeyEnum.HAS_SHOWN_ANIMATION_PLY_X, String(flag));
export const getHasShownAnimationPlyx = async () => (await storage.getItem(AsyncStorageKeyEnum.HAS_SHOWN_ANIMATION_PLY_X)) === 'true';

/** Not on the first run, then until the user closes the prompt, and after that on later Mondays. */
export async function checkShoudShowSatisfactionPlyxModal(userId: UserId) {
  const closedAt = await storage.getItem(closedAtKey(userId));
  if (closedAt === null) await storage.setItem(closedAtKey(userId), 'false');
  if (closedAt === null || closedAt === 'false') return closedAt !== null;
  return isMonday(new Date()) && parseISO(closedAt) < startOfToday();
}

/** The prompt was closed: it comes back on a later Monday. */
export const postponeSatisfactionPlyxSurvey = (userId: UserId) => storage.setItem(closedAtKey(userId), new Date().toISOString());

/** Opens the satisfaction form, after which the prompt never comes back. */
export async function completeSatisfactionPlyxSurvey(userId: UserId) {
  const address = configs.satisfactionFormAddress;
  if (Platform.OS === 'ios') Actions.ViewBlogPost({ link: address });
  else Actions.NewsDetail({ url: address });
  await storage.setItem(completedKey(userId), 'true');
}

export const checkCompleteSatisfactionPlyxModal = async (userId: UserId) => (await storage.getItem(completedKey(userId))) === 'true';
