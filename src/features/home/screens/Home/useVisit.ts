import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { storage } from '#/platform/storage';
import { updates } from '#/platform/updates';
import { appVersion, configs } from '#/services/configs';
import { dispatch } from '#/services/store/current';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';
import { useCoverage } from '#/UIComponents/Layer';
import { useOnceInFront } from '../../components/useOnceInFront';

const { IS_RATED_APP, NUMBER_OF_COUNT_TO_RATING } = configs.constant;
const { RATED, NEVER_ASK_AGAIN } = configs.rateAppStatus;

/** Counts this visit to the home page, and asks what is due on it. True once an update may be offered: never beside a rating. */
export function useVisit() {
  const [canShowModal, setCanShowModal] = useState(false);
  const [question, setQuestion] = useState<'rating' | 'satisfaction'>();
  const isInFront = useIsFocused();
  const isCovered = useCoverage();
  const begin = async () => {
    if (await isTimeToRate()) return setQuestion('rating');
    setCanShowModal(true);
    if (await shouldAskForSatisfaction()) setQuestion('satisfaction');
  };
  // What cannot be decided on is not asked.
  useOnceInFront(() => void begin().catch(() => {}));
  const ask = useEffectEvent(() => {
    // The suggested jobs, the notice of a new version and the tour go first.
    if (isCovered()) return;
    setQuestion(undefined);
    if (question === 'rating') void utilities.showRatingApp(0);
    else dispatch(uiActions.setShowSatisfactionPlyxModal({ value: true }));
  });
  useEffect(() => {
    if (!question || !isInFront) return;
    const timer = setInterval(() => ask(), 2500);
    return () => clearInterval(timer);
  }, [question, isInFront]);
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
