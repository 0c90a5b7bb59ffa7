import { companyActions } from '#/features/company/state/companyState';
import { userActions } from '#/features/user/state/userState';
import { configs } from '#/services/configs';
import { systemActions } from '#/services/store/systemState';
import { startApp } from '../../../app/testStore';
import { attractiveJobListActions, featuredJobListActions } from './curatedJobListState';
import { globalActions } from './globalState';
import { jobActions } from './jobState';
import { mapActions } from './mapState';

/** The screen in front, and every way that the workers move the user. */
const mockSeen = { screen: 'Home', params: {} as object, moves: [] as unknown[][], loaders: 0 };
jest.mock('#/services/navigation/loading', () => ({
  openLoading: () => {
    mockSeen.loaders += 1;
  },
  closeLoading: () => {
    mockSeen.loaders -= 1;
  },
}));
jest.mock('#/services/navigation/service', () => {
  const move =
    (kind: string) =>
    (...given: unknown[]) =>
      void mockSeen.moves.push([kind, ...given.filter(value => value !== undefined)]);
  return {
    ...jest.requireActual('#/services/navigation/service'),
    getStateNavigation: () => ({ routes: [{ key: mockSeen.screen, name: mockSeen.screen, params: mockSeen.params }] }),
    currentScreen: () => mockSeen.screen,
    navigate: move('navigate'),
    replace: move('replace'),
    refresh: move('refresh'),
    pop: move('pop'),
  };
});

let app: Awaited<ReturnType<typeof startApp>>;
beforeAll(async () => {
  app = await startApp({ as: 'ungvien@velka.example' });
});
afterAll(() => app.close());
beforeEach(async () => {
  await app.settle();
  await app.rules([]);
  await app.forget();
  app.messages.length = 0;
  Object.assign(mockSeen, { screen: 'Home', params: {}, moves: [] });
});
const jobs = () => app.state().jobState;
const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));
const sent = async (path: string) => (await app.requests()).filter(request => request.path.endsWith(path));

/** Some open jobs to work with. */
const loadJobs = async () => {
  const loaded = app.next(jobActions.getListJobsSucceeded);
  app.dispatch(jobActions.getListJobs({ jobType: configs.jobTypes.NEWEST, limit: 10 }));
  return (await loaded).payload.jobs ?? [];
};

describe('the search of the map', () => {
  const hanoi = { latitude: 21.0247848, longitude: 105.8531446, radius: 3 };

  test('finds jobs around a point, with their distance and how well they suit the user', async () => {
    app.dispatch(mapActions.focusJobs({ jobs: [] }));
    app.dispatch(jobActions.searchJobs({ ...hanoi, limit: 50, keyword: 'C# & R+D' }));
    await app.until(() => !jobs().isLoadingSearch);
    expect((await sent('/jobs/search-v2'))[0].query).toEqual({
      ignored_ids: '',
      limit: '50',
      keyword: 'C# & R+D',
      latitude: '21.0247848',
      longitude: '105.8531446',
      radius: '3',
    });

    app.dispatch(jobActions.searchJobs({ ...hanoi, limit: 50 }));
    await app.until(() => jobs().listJobsSearch.some(job => job.matching_score));
    expect(jobs().listJobsSearch.every(job => /^\d+\.\d - \d+\.\d$/.test(job.distanceRange ?? ''))).toBe(true);
    expect(app.state().mapState.focusedJobs).toBeNull();
  });

  test('only the search started last counts, and none once the map was left', async () => {
    await app.rules([{ path: '/jobs/search-v2', delay: 150, times: 1 }]);
    app.dispatch(jobActions.searchJobs({ keyword: 'kế toán', limit: 5 }));
    await app.arrive();
    app.dispatch(jobActions.searchJobs({ keyword: 'lái xe', limit: 5 }));
    await app.until(() => !jobs().isLoadingSearch);
    const found = jobs().listJobsSearch;
    await app.settle();
    expect(jobs().listJobsSearch.map(({ id }) => id)).toEqual(found.map(({ id }) => id));

    await app.rules([{ path: '/jobs/search-v2', delay: 50 }]);
    app.dispatch(jobActions.searchJobs({ keyword: 'lái xe' }));
    app.dispatch(jobActions.resetListJobSearch());
    await app.settle();
    expect(jobs()).toMatchObject({ listJobsSearch: [], totalJobs: 0, isLoadingSearch: false });
  });

  test('jobs stay listed when their scores cannot be had', async () => {
    await app.rules([{ path: '/analyze-job-fitness', status: 0 }]);
    const failed = app.next(jobActions.searchJobsFailed);
    app.dispatch(jobActions.searchJobs({ limit: 5 }));
    await failed;
    expect(jobs().listJobsSearch).toHaveLength(5);
    expect(app.messages.at(-1)).toBe('Đã có lỗi xảy ra trong chương trình trong quá trình tìm việc');
  });

  test('ends also when the server has nothing at all', async () => {
    await app.rules([{ path: '/jobs/search-v2', body: { status: 'success', data: null } }]);
    const found = app.next(jobActions.searchJobsSucceeded);
    app.dispatch(jobActions.searchJobs(hanoi));
    expect((await found).payload).toMatchObject({ jobs: [], total: 0 });
  });
});

test('new jobs are counted for the last keywords asked for, whatever these are', async () => {
  const count = (...keywords: string[]) => app.dispatch(jobActions.countNewJobs({ keywords }));
  await app.rules([{ path: '/jobs/count-by-filter', delay: 100, times: 1 }]);
  count('kế toán');
  await app.arrive();
  count('__proto__', 'nhân viên');
  await app.settle();
  expect(Object.keys(jobs().countNewJobs)).toEqual(['__proto__', 'nhân viên']);
});

test('popular keywords are drawn once a day', async () => {
  const keywords = Array.from({ length: 25 }, (_, index) => `từ khóa ${index}`);
  const draw = () => {
    app.dispatch(globalActions.randomPopularKeywords());
    return app.state().globalState.popular_keywords;
  };
  app.dispatch(systemActions.loadSystemConfigsSucceeded({ systemConfigs: {} }));
  expect(draw()).toBeUndefined();
  app.dispatch(systemActions.loadSystemConfigsSucceeded({ systemConfigs: { popular_keywords: keywords } }));
  const first = draw();
  expect(new Set(first?.data).size).toBe(10);
  expect(draw()).toBe(first);

  jest.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, doNotFake: ['setTimeout', 'setImmediate'] });
  expect(draw()).not.toBe(first);
  jest.useRealTimers();
});

describe('bookmarks', () => {
  test('a card marks its job in all lists', async () => {
    const [job] = await loadJobs();
    const page = { jobs: [{ ...job, is_saved: false }], total: 1, canLoadMoreJobsSearch: false };
    app.dispatch(featuredJobListActions.searchJobsSucceeded(page));
    app.dispatch(attractiveJobListActions.searchJobsSucceeded(page));
    app.dispatch(jobActions.searchJobsSucceeded({ ...page, countJobPlyx: 0, countJobPotential: 0 }));
    app.dispatch(jobActions.getSuggestJobsSucceeded({ suggestJobs: page.jobs, canLoadMoreSuggestJobs: false }));
    const marked = () =>
      Object.entries({
        featured: app.state().featuredJobListState.list,
        attractive: app.state().attractiveJobListState.list,
        suggested: jobs().suggestJobs,
        found: jobs().listJobsSearch,
      }).flatMap(([name, list]) => (list[0].is_saved ? name : []));

    let reloaded = app.next(jobActions.getListJobsSucceeded);
    app.dispatch(jobActions.saveJobNotReload({ jobId: job.id }));
    expect((await reloaded).payload.jobs?.[0].id).toBe(job.id);
    expect(marked()).toEqual(['featured', 'attractive', 'suggested', 'found']);

    reloaded = app.next(jobActions.getListJobsSucceeded);
    app.dispatch(jobActions.unSaveJobNotReload({ jobId: job.id }));
    expect((await reloaded).payload.jobs?.some(({ id }) => id === job.id)).toBe(false);
    expect(marked()).toEqual([]);
    expect(mockSeen).toMatchObject({ loaders: 0, moves: [] });
    expect(app.messages).toEqual(['Lưu việc làm thành công', 'Đã bỏ lưu việc làm!']);
  });

  test('the screen of a job marks it in every list that may lie below', async () => {
    const [job] = await loadJobs();
    const page = { jobs: [{ ...job, is_saved: false }], total: 1, canLoadMoreJobsSearch: false };
    app.dispatch(featuredJobListActions.searchJobsSucceeded(page));
    app.dispatch(jobActions.searchJobsSucceeded({ ...page, countJobPlyx: 0, countJobPotential: 0 }));
    app.dispatch(jobActions.getSimilarJobsSucceeded(page));
    const marked = () =>
      [app.state().featuredJobListState.list, jobs().listJobsSearch, jobs().similarJobs].map(([{ is_saved }]) => is_saved);
    for (const [change, is_saved] of [
      [jobActions.saveJob, true],
      [jobActions.unSaveJob, false],
    ] as const) {
      const reloaded = app.next(jobActions.getListJobsSucceeded);
      app.dispatch(change({ jobId: job.id }));
      await reloaded;
      expect(marked()).toEqual([is_saved, is_saved, is_saved]);
    }
  });

  test('nothing stays marked below the saved jobs when all are taken away', async () => {
    const [job] = await loadJobs();
    const page = { jobs: [{ ...job, is_saved: true }], total: 1, canLoadMoreJobsSearch: false };
    app.dispatch(jobActions.getJobDetailInfoSucceeded({ jobInfo: page.jobs[0] }));
    app.dispatch(jobActions.searchJobsSucceeded({ ...page, countJobPlyx: 0, countJobPotential: 0 }));
    app.dispatch(companyActions.getJobsOfCompanySuccess({ ...page, canLoadMore: false }));
    const done = app.next(jobActions.setUnSavedAllSuggestJobs);
    app.dispatch(jobActions.unSaveAllJobs());
    await done;
    const shown = [jobs().jobDetailInfo, jobs().listJobsSearch[0], app.state().companyState.jobs[0]];
    expect(shown.map(({ is_saved }) => is_saved)).toEqual([false, false, false]);
  });

  test('a refusal changes nothing; only that of "unsave all" is told', async () => {
    const [job] = await loadJobs();
    await app.rules([{ method: 'POST', path: '/job*', status: 200, body: { status: 'failed', message: 'Bảo trì' } }]);
    app.dispatch(jobActions.saveJob({ jobId: job.id }));
    app.dispatch(jobActions.unSaveAllJobs());
    await app.until(() => mockSeen.loaders === 0);
    await wait(350);
    expect(app.messages).toEqual(['Bảo trì']);
    expect(await sent('/jobs/saved')).toEqual([]);
  });
});

describe('applying', () => {
  const form = { cv_id: 2001, letter: 'Kính gửi' };

  test('however often the form is submitted, one application goes out, and its success takes the place of the form', async () => {
    const [{ id }] = await loadJobs();
    mockSeen.screen = 'ApplyJob';
    const reloaded = app.next(jobActions.getAppliedJobsSucceeded);
    app.dispatch(jobActions.applyJob({ id, ...form, taSource: 'JobDetail' }));
    app.dispatch(jobActions.applyJob({ id, ...form }));
    await app.until(() => mockSeen.loaders === 0);
    app.dispatch(jobActions.applyJob({ id, ...form }));
    expect((await reloaded).payload.jobs?.[0].id).toBe(id);

    expect((await sent('/job/apply')).map(({ body }) => body)).toEqual([{ id, ...form, is_plyx: 0, ta_source: 'JobDetail' }]);
    expect(mockSeen.moves).toEqual([['replace', 'ApplyJobSuccess']]);
    expect(jobs().isApplying).toBe(false);
    await app.until(() => jobs().jobDetailInfo.id === id);
    expect(jobs().jobDetailInfo).toMatchObject({ is_applied: true });
    expect((await sent('/job/detail-v3'))[0].query).toEqual({ id: String(id), update_view_count: 'true' });
  });

  test('an application whose answer was lost goes out again only if the server has not taken it', async () => {
    const [, , , , , { id }] = await loadJobs();
    app.dispatch(jobActions.getJobDetailInfo({ jobId: id }));
    await app.until(() => jobs().jobDetailInfo.id === id);
    const lose = async (application: object = form) => {
      const failed = app.next(jobActions.applyJobFailed);
      app.dispatch(jobActions.applyJob({ id, ...application }));
      await failed;
      await app.rules([]);
    };
    const again = async (application: object = form) => {
      await app.forget();
      const succeeded = app.next(jobActions.applyJobSucceeded);
      app.dispatch(jobActions.applyJob({ id, ...application }));
      await succeeded;
      return (await sent('/job/apply')).length;
    };
    await app.rules([{ path: '/job/apply', status: 0 }]);
    await lose();
    expect(await again()).toBe(1);
    await app.until(() => jobs().jobDetailInfo.count_apply_job === 1);
    app.loseNextAnswer();
    await lose();
    expect(await again()).toBe(0);
    // The server may have taken it, too, when a gateway before it has given up waiting.
    await app.until(() => jobs().jobDetailInfo.count_apply_job === 2);
    await app.rules([{ path: '/job/apply', status: 504 }]);
    await lose();
    const { dataServices } = require('#/services/dataServices') as typeof import('#/services/dataServices');
    await dataServices.jobs.applyJob(id, { ...form, isPlyx: false });
    expect(await again()).toBe(0);
    // To the form opened anew, this very application is the latest one.
    await app.until(() => jobs().jobDetailInfo.count_apply_job === 3);
    const latest = async () => ({ last_apply_id: (await dataServices.user.getLatestApply()).body.apply?.id });
    const before = await latest();
    app.loseNextAnswer();
    await lose(before);
    expect(await again(await latest())).toBe(0);
  });

  test('several jobs at once; whoever has left the form gets the success above the new screen', async () => {
    const job_ids = (await loadJobs()).slice(2, 4).map(({ id }) => id);
    const reloaded = app.next(jobActions.getAppliedJobsSucceeded);
    const failed = app.next(jobActions.applyJobFailed);
    app.loseNextAnswer();
    app.dispatch(jobActions.batchApply({ job_ids, ...form }));
    await failed;
    app.dispatch(jobActions.batchApply({ job_ids, ...form }));
    await reloaded;
    const applications = await sent('/jobs/submitBatchApply');
    expect(applications).toHaveLength(1);
    expect(applications[0].body).toMatchObject({ job_ids: job_ids.join(',') });
    expect(mockSeen.moves).toEqual([['navigate', 'ApplyJobSuccess', { isBatch: true, count: 2, isElsewhere: true }]]);
  });

  test.each([
    ['an unverified address', { status: 461, body: { message: 'Xác thực email' } }, 'Xác thực email', [['navigate', 'VerifyEmail']]],
    ['a refusal', { status: 200, body: { status: 'failed', message: 'Hết hạn' } }, 'Hết hạn', []],
    ['a lost connection', { status: 0 }, 'Đã có lỗi xảy ra trong chương trình', []],
  ])('%s leaves the form as it is', async (_, rule, message, moves) => {
    mockSeen.screen = 'ApplyJob';
    await app.rules([{ path: '/job/apply', ...rule }]);
    const failed = app.next(jobActions.applyJobFailed);
    app.dispatch(jobActions.applyJob({ id: 20001, ...form }));
    await failed;
    expect(app.messages.at(-1)).toBe(message);
    expect(mockSeen).toMatchObject({ loaders: 0, moves });
    expect(jobs().isApplying).toBe(false);
  });

  test('what an expired session keeps from being sent waits for its user', async () => {
    const { applyDrafts } = require('../applyDrafts') as typeof import('../applyDrafts');
    const enter = async (email: string) => {
      await app.signIn(email);
      const known = app.next(userActions.getUserInfoSucceeded);
      app.dispatch(userActions.getUserInfo());
      await known;
    };
    await enter('ungvien@velka.example');
    applyDrafts.keep(20001, form);
    await app.rules([{ path: '/job/apply', status: 401 }]);
    app.dispatch(jobActions.applyJob({ id: 20001, ...form }));
    await app.until(() => !app.state().authState.accessToken);
    expect(applyDrafts.find(20001)).toBeUndefined();
    await enter('moi@velka.example');
    expect(applyDrafts.find(20001)).toBeUndefined();
    await enter('ungvien@velka.example');
    expect(applyDrafts.find('20001')).toEqual(form);
  });
});

describe('the job on show', () => {
  test('brings its company and what is like it; an answer for an earlier job is dropped', async () => {
    const [one, other] = await loadJobs();
    await app.rules([{ path: '/job/company', delay: 150, times: 1 }]);
    const asked = app.next(jobActions.getCompanyInfoOfJob);
    app.dispatch(jobActions.getJobDetailInfo({ jobId: one.id }));
    await asked;
    app.dispatch(jobActions.getCompanyInfoOfJobSucceeded({ company: {} }));
    await app.settle();
    expect(jobs().company).toEqual({});

    app.dispatch(jobActions.getJobDetailInfo({ jobId: other.id }));
    await app.until(() => jobs().company.id !== undefined && !jobs().isLoadingCompanyJobs);
    expect(jobs()).toMatchObject({ jobDetailInfo: { id: other.id }, company: { id: other.company?.id } });
  });

  test('nothing of a job comes once the user has gone on to another one', async () => {
    const [one, other] = await loadJobs();
    app.dispatch(jobActions.getJobDetailInfoSucceeded({ jobInfo: { ...other, is_saved: false } }));
    Object.assign(mockSeen, { screen: 'JobDetail', params: { jobId: other.id } });
    await app.forget();
    app.dispatch(jobActions.getJobDetailInfo({ jobId: one.id }));
    app.dispatch(jobActions.saveJobSuccess({ jobId: one.id }));
    await app.settle();
    expect(jobs().jobDetailInfo).toMatchObject({ id: other.id, is_saved: false });
    expect((await app.requests()).map(({ path }) => path)).toEqual(['/api/v1/job/detail-v3']);
  });

  test('a failure closes the screen of that job only', async () => {
    await app.rules([{ path: '/job/detail-v3', status: 404, body: { status: 'failed', message: 'Việc làm đã bị khóa' } }]);
    for (const [screen, jobId] of [
      ['ApplyJobSuccess', 7],
      ['JobDetail', '7'],
    ] as const) {
      Object.assign(mockSeen, { screen, params: { jobId } });
      expect(app.messages).toEqual([]);
      const failed = app.next(jobActions.getJobDetailInfoFailed);
      app.dispatch(jobActions.getJobDetailInfo({ jobId: 7 }));
      await failed;
    }
    expect(app.messages).toEqual(['Việc làm đã bị khóa']);
    expect(mockSeen.moves).toEqual([['pop']]);
  });
});
