import '#/platform/jestSetup';
import { store } from '#/app/store';
import { authActions } from '#/features/auth/state/authState';
import { surveyActions } from '../../state/surveyState';
import { sendAnswers } from './sendAnswers';

jest.useFakeTimers();
const answers = { exp: '1', positions: [3], custom_positions: ['Thợ gốm'], locations: [2] };
const underWay = () => store.getState().surveyState.submission;
const lose = () => store.dispatch(surveyActions.checkSurveyFailed());
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  store.dispatch(authActions.loginSuccess({ accessToken: 'first' }));
  void sendAnswers(answers);
});

test('answers that the connection swallowed go out again until the server has them', async () => {
  expect(underWay()).toEqual({ ...answers, showSuggestJobModal: true });
  lose();
  await wait(10);
  expect(underWay()).toEqual(answers);
  store.dispatch(surveyActions.checkSurveySuccess(answers));
  await wait(1000);
  expect(underWay()).toBeNull();
});

test('they never reach the account of the next user', async () => {
  lose();
  store.dispatch(authActions.loginSuccess({ accessToken: 'second' }));
  await wait(1000);
  expect(underWay()).toBeNull();
});
