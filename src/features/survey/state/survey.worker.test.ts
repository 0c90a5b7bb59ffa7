import { jobActions } from '#/features/jobs/state/jobState';
import { userActions } from '#/features/user/state/userState';
import { systemActions } from '#/services/store/systemState';
import { startApp } from '../../../app/testStore';
import { jobDemandSurveyActions } from './jobDemandSurveyState';
import { otherActions } from './otherState';
import { surveyActions } from './surveyState';

let app: Awaited<ReturnType<typeof startApp>>;
beforeEach(async () => {
  app = await startApp({ as: 'moi@velka.example' });
});
afterEach(() => app.close());

const answers = { exp: '1', positions: [3, 1], locations: [2] };
const isSheetOpen = () => app.state().uiState.showSuggestJobsModal;

test('new answers tune the app and open the suggested jobs', async () => {
  app.dispatch(surveyActions.submitSurvey({ ...answers, custom_positions: ['Thợ gốm'], showSuggestJobModal: true }));
  await app.until(isSheetOpen);
  expect(app.state()).toMatchObject({
    surveyState: { hasDoneSurvey: true, submission: null, ...answers },
    userState: { userLevel: 'graduate' },
    jobState: { city: 2 },
  });
  const sent = (await app.requests()).filter(({ path }) => path.startsWith('/api'));
  expect(sent.map(({ path, problem }) => [path, problem]).sort()).toEqual([
    ['/api/v1/jobs/suggest', undefined],
    ['/api/v1/submit-survey', undefined],
    ['/api/v1/user/profile', undefined],
  ]);

  app.dispatch(jobActions.setFilterCity({ city: 1 }));
  const answered = app.next(surveyActions.checkSurveySuccess);
  app.dispatch(surveyActions.submitSurvey({ ...answers, exp: 5 }));
  await answered;
  expect(app.state()).toMatchObject({ jobState: { city: 1 }, userState: { userLevel: 'senior' } });
});

test('a further look at the answers does not bring back a filter that the user has cleared', async () => {
  const check = async () => {
    const answered = app.next(surveyActions.checkSurveySuccess);
    app.dispatch(surveyActions.checkSurvey());
    await answered;
    return app.state().jobState.city;
  };
  const { dataServices }: typeof import('#/services/dataServices') = require('#/services/dataServices');
  await dataServices.survey.submitSurvey(answers);
  expect(await check()).toBe(2);
  app.dispatch(jobActions.setFilterCity({ city: undefined }));
  expect(await check()).toBeUndefined();
});

test('a district among the answers narrows the search to it, within its province', async () => {
  app.dispatch(systemActions.loadSystemConfigs({ needCheckPlyx: false }));
  await app.until(() => Boolean(app.state().systemState.systemConfigs.cities));
  const district = app.state().systemState.systemConfigs.cities?.find(({ name }) => name === 'Quận 1');
  const answered = app.next(jobActions.setFilterCity);
  app.dispatch(surveyActions.submitSurvey({ ...answers, locations: [district?.id ?? 0] }));
  await answered;
  expect(app.state().jobState).toMatchObject({ city: district?.parent, district: district?.id });
});

test('stored answers that come late do not replace those just sent', async () => {
  await app.rules([{ path: '/check-submit-survey', delay: 200 }]);
  app.dispatch(surveyActions.checkSurvey());
  await app.arrive();
  const answered = app.next(surveyActions.checkSurveySuccess);
  app.dispatch(surveyActions.submitSurvey(answers));
  app.dispatch(surveyActions.checkSurvey());
  expect(app.state().surveyState.submission).toEqual(answers);
  await answered;
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(app.state().surveyState).toMatchObject({ hasDoneSurvey: true, ...answers });
});

describe('a changed preference', () => {
  const elsewhere = { exp: '5', positions: [2], locations: [1] };
  /** The user answers on this phone, then otherwise on the web site, and comes back to the app later. */
  const answerTwice = async () => {
    const answered = app.next(surveyActions.checkSurveySuccess);
    app.dispatch(surveyActions.submitSurvey(answers));
    await answered;
    const { dataServices }: typeof import('#/services/dataServices') = require('#/services/dataServices');
    await dataServices.survey.submitSurvey(elsewhere);
    const later = Date.now() + 5 * 60_000;
    return jest.spyOn(Date, 'now').mockImplementation(() => later);
  };

  test('leaves the answers alone that were changed on the web site', async () => {
    const clock = await answerTwice();
    app.dispatch(userActions.changeJobPreference({ locations: [3] }));
    await app.until(() => app.state().surveyState.locations[0] === 3);
    clock.mockRestore();
    expect(app.state().surveyState).toMatchObject({ ...elsewhere, locations: [3] });
  });

  test('is not sent without the current answers, and those known stay in view', async () => {
    const clock = await answerTwice();
    await app.forget();
    await app.rules([{ path: '/check-submit-survey', status: 500, body: {} }]);
    app.dispatch(userActions.changeJobPreference({ locations: [3] }));
    await app.until(() => app.messages.length > 0);
    clock.mockRestore();
    expect((await app.requests()).map(({ path }) => path)).not.toContain('/api/v1/submit-survey');
    expect(app.state().surveyState).toMatchObject(answers);
  });
});

test('suggestions that do not come open no sheet, then or later', async () => {
  await app.rules([{ path: '/jobs/suggest', status: 500, body: {}, times: 1 }]);
  const failed = app.next(jobActions.getSuggestJobsFailed);
  app.dispatch(surveyActions.submitSurvey({ ...answers, showSuggestJobModal: true }));
  await failed;
  const loaded = app.next(jobActions.getSuggestJobsSucceeded);
  app.dispatch(jobActions.getSuggestJobs({ limit: 20 }));
  await loaded;
  expect(isSheetOpen()).toBe(false);
});

test.each([
  ['that the connection swallowed go out again', { status: 0, times: 1 }, 2, true],
  ['that it swallows once more do so in silence', { status: 0, times: 2 }, 2, false],
  ['that are refused do not', { status: 400, times: 1 }, 1, false],
])('answers of the first run %s', async (_, rule, sendings, isThere) => {
  const wait = setTimeout;
  const clock = jest.spyOn(globalThis, 'setTimeout').mockImplementation((act, time) => wait(act, time === 10_000 ? 50 : time));
  await app.rules([{ path: '/submit-survey', body: { status: false, message: 'Thử lại' }, ...rule }]);
  app.dispatch(surveyActions.submitSurvey({ ...answers, showSuggestJobModal: true }));
  await app.until(() => app.messages.length > 0);
  await new Promise(resolve => setTimeout(resolve, 100));
  await app.settle();
  clock.mockRestore();
  expect((await app.requests()).filter(({ path }) => path.endsWith('/submit-survey'))).toHaveLength(sendings);
  expect(app.messages).toHaveLength(1);
  expect([app.state().surveyState.hasDoneSurvey, isSheetOpen()]).toEqual([isThere, false]);
});

test('the job-demand survey keeps its answers until the server has them', async () => {
  app.dispatch(jobDemandSurveyActions.setAnswers({ answers: { 0: [2, 0] } }));
  const send = async (done: Parameters<typeof app.next>[0]) => {
    const seen = app.next(done);
    app.dispatch(jobDemandSurveyActions.sendJobDemandSurvey({ answers: { 0: ['C', 'A'] } }));
    await seen;
    return app.state().jobDemandSurveyState;
  };
  await app.rules([{ path: '/submit-job-demand-survey', body: { status: 'failed', message: 'Thử lại' }, times: 1 }]);
  expect(await send(jobDemandSurveyActions.sendJobDemandSurveyFail)).toMatchObject({ answers: { 0: [2, 0] }, completeSurvey: false });
  expect(app.messages).toEqual(['Thử lại']);
  expect(await send(jobDemandSurveyActions.sendJobDemandSurveySuccess)).toMatchObject({ answers: {}, completeSurvey: true });
  const checked = app.next(jobDemandSurveyActions.checkCompleteJobDemandSurveySuccess);
  app.dispatch(jobDemandSurveyActions.checkCompleteJobDemandSurvey());
  expect((await checked).payload).toEqual({ complete_survey: true });
});

test('of two personality types only the one asked for last is described', async () => {
  await app.rules([{ path: '/mbti/istj', delay: 150 }]);
  app.dispatch(otherActions.mbtiViewDetail({ mbtiType: 'istj' }));
  app.dispatch(otherActions.mbtiViewDetail({ mbtiType: 'isfj' }));
  await app.until(() => !app.state().otherState.isLoadingMBTIDetail);
  await app.settle();
  const { mbtiTestResult } = app.state().otherState;
  expect([mbtiTestResult.mbtiType, mbtiTestResult.tong_quan?.includes('ISFJ')]).toEqual(['isfj', true]);
});

test.each([
  ['/submit-survey', surveyActions.submitSurvey(answers)],
  ['/mbti/*', otherActions.mbtiViewDetail({ mbtiType: 'istj' })],
  ['/web-app-survey', otherActions.sendJobSuitableSurvey({ jobId: 20001, level: 1, handleBackground: true })],
])('a refusal of %s is told', async (path, request) => {
  await app.rules([{ path, body: { status: false, message: 'Vui lòng thử lại sau' } }]);
  app.dispatch(request);
  await app.until(() => app.messages.length > 0);
  expect(app.messages).toEqual(['Vui lòng thử lại sau']);
  const { isLoadingMBTIDetail, isJobSuitableVoteLost } = app.state().otherState;
  expect([isLoadingMBTIDetail, isJobSuitableVoteLost]).toEqual([false, path === '/web-app-survey']);
});
