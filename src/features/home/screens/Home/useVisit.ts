import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { storage } from '#/platform/storage';
import { updates } from '#/platform/updates';
import { appVersion, configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { HOME_TOUR_GUIDE } from '#/services/storageKeys';
import { dispatch } from '#/services/store/current';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';

const { IS_RATED_APP, NUMBER_OF_COUNT_TO_RATING } = configs.constant;
const { RATED, NEVER_ASK_AGAIN } = configs.rateAppStatus;

/** Counts this visit to the home page. True once nothing else is about to ask the user something. */
export function useVisit() {
  const [canShowModal, setCanShowModal] = useState(false);
  const [shouldAsk, setShouldAsk] = useState(false);
  const isInFront = useIsFocused();
  const hasBegun = useRef(false);
  useEffect(() => {
    // The page may lie below the job that a guest has signed in for.
    if (!isInFront || hasBegun.current) return;
    hasBegun.current = true;
    const begin = async () => {
      if (await isTimeToRate()) return Actions.RatingBox();
      setCanShowModal(true);
      setShouldAsk(await shouldAskForSatisfaction());
    };
    // A prompt that cannot be decided on does not come.
    begin().catch(() => {});
  }, [isInFront]);
  useEffect(() => {
    if (!shouldAsk || !isInFront) return;
    const timer = setTimeout(() => {
      setShouldAsk(false);
      dispatch(uiActions.setShowSatisfactionPlyxModal({ value: true }));
    }, 2500);
    return () => clearTimeout(timer);
  }, [shouldAsk, isInFront]);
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

/** Members of Plyx are asked now and then whether they are content. The tour of their home and an update for this version go first. */
async function shouldAskForSatisfaction() {
  if (!(await storage.getItem(HOME_TOUR_GUIDE))) return false;
  const update = await updates.check();
  const userId = utilities.getUserId();
  if (update?.appVersion === appVersion || !utilities.checkIsPlyx() || !userId) return false;
  return !(await utilities.checkCompleteSatisfactionPlyxModal(userId)) && utilities.checkShoudShowSatisfactionPlyxModal(userId);
}
