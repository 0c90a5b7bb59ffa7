import { watchUser } from '#/services/http/lateness';
import { dispatch, getState } from '#/services/store/current';
import type { SurveySubmission } from '../../model';
import { surveyActions } from '../../state/surveyState';

const pausesInSeconds = [10, 30, 120];

/**
 * Sends the answers. The user is in the app by then and would hardly miss them, so what a lost connection swallows
 * goes out again by itself: for the same user, and only until the server holds answers.
 */
export async function sendAnswers(answers: SurveySubmission) {
  const hasUserChanged = watchUser();
  dispatch(surveyActions.submitSurvey({ ...answers, showSuggestJobModal: true }));
  for (const pause of pausesInSeconds) {
    await new Promise(resolve => setTimeout(resolve, pause * 1000));
    const survey = getState()?.surveyState;
    if (!survey || survey.hasDoneSurvey || hasUserChanged()) return;
    // The suggested jobs would come as a surprise now.
    if (!survey.submission) dispatch(surveyActions.submitSurvey(answers));
  }
}
