import { useEffect, useState } from 'react';
import { storage } from '#/platform/storage';
import { updates } from '#/platform/updates';
import { appVersion, configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { dispatch } from '#/services/store/current';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';

const { IS_RATED_APP, NUMBER_OF_COUNT_TO_RATING } = configs.constant;
const { RATED, NEVER_ASK_AGAIN } = configs.rateAppStatus;

/** Counts this visit to the home page. True once nothing else is about to ask the user something. */
export function useVisit() {
  const [canShowModal, setCanShowModal] = useState(false);
  useEffect(() => {
    let isHere = true;
    const begin = async () => {
      if (await isTimeToRate()) return Actions.RatingBox();
      setCanShowModal(true);
      if (!(await shouldAskForSatisfaction())) return;
      setTimeout(() => isHere && dispatch(uiActions.setShowSatisfactionPlyxModal({ value: true })), 2500);
    };
    // A prompt that cannot be decided on does not come.
    begin().catch(() => {});
    return () => {
      isHere = false;
    };
  }, []);
  return canShowModal;
}

/** On the third, sixth and ninth visit, unless the user has answered. */
async function isTimeToRate() {
  const answer = await storage.getItem(IS_RATED_APP);
  if (answer === RATED || answer === NEVER_ASK_AGAIN) return false;
  const visits = Number.parseInt((await storage.getItem(NUMBER_OF_COUNT_TO_RATING)) ?? '', 10) || 0;
  const visit = visits + 1;
  await storage.setItem(NUMBER_OF_COUNT_TO_RATING, String(visit));
  if (visit > 9) await storage.setItem(IS_RATED_APP, RATED);
  return visit <= 9 && visit % 3 === 0;
}

/** Members of Plyx are asked now and then whether they are content. An update for this version goes first. */
async function shouldAskForSatisfaction() {
  const update = await updates.check();
  const userId = utilities.getUserId();
  if (update?.appVersion === appVersion || !utilities.checkIsPlyx() || !userId) return false;
  return !(await utilities.checkCompleteSatisfactionPlyxModal(userId)) && utilities.checkShoudShowSatisfactionPlyxModal(userId);
}
