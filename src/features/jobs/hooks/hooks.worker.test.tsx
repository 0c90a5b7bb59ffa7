import { TypeCVApplyJob } from '#/features/jobs/cvSources';
import { jobActions } from '#/features/jobs/state/jobState';
import { userActions } from '#/features/user/state/userState';
import { startApp } from '../../../app/testStore';

/** The route of the screen that uses the hook. */
const mockRoute = { params: {} as object, isFocused: true, redraw: () => {}, pops: 0 };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => mockRoute,
  useIsFocused: () => mockRoute.isFocused,
  useNavigation: () => ({
    isFocused: () => mockRoute.isFocused,
    addListener: () => () => {},
    setParams: (params: object) => {
      mockRoute.params = { ...mockRoute.params, ...params };
      mockRoute.redraw();
    },
  }),
}));
jest.mock('#/services/navigation/service', () => ({
  ...jest.requireActual('#/services/navigation/service'),
  pop: () => {
    mockRoute.pops += 1;
  },
}));

let app: Awaited<ReturnType<typeof startApp>>;
let close = () => {};
beforeEach(async () => {
  Object.assign(mockRoute, { params: {}, isFocused: true, pops: 0 });
});
afterEach(async () => {
  close();
  await app.close();
});

/** A screen that uses the hook, within the real store. */
async function open<Result>(as: string | undefined, use: () => Result) {
  app = await startApp({ as });
  // The modules that the store was made of, so that there is one React.
  const { createRoot }: typeof import('react-dom/client') = require('react-dom/client');
  const { useReducer }: typeof import('react') = require('react');
  const { Provider }: typeof import('react-redux') = require('react-redux');
  const seen: { now?: Result } = {};
  function Screen() {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    mockRoute.redraw = redraw;
    seen.now = use();
    return null;
  }
  const root = createRoot(document.createElement('div'));
  root.render(
    <Provider store={app.store}>
      <Screen />
    </Provider>,
  );
  close = () => root.unmount();
  await app.until(() => seen.now !== undefined);
  return () => {
    if (!seen.now) throw new Error('nothing drawn');
    return seen.now;
  };
}
const go = (params: object, isFocused = true) => {
  Object.assign(mockRoute, { params, isFocused });
  mockRoute.redraw();
};
const paths = async () => (await app.requests()).map(({ method, path }) => `${method} ${path.replace(/^\/api\/v\d/, '')}`);
const seeker = 'ungvien@velka.example';

describe('the results of a search screen', () => {
  const search = () =>
    require('./useFetchSearchJobs').useFetchSearchJobs() as ReturnType<typeof import('./useFetchSearchJobs').useFetchSearchJobs>;

  test('come page by page, with scores, and only for the search started last', async () => {
    const screen = await open(seeker, search);
    expect(screen()).toMatchObject({ isLoading: true, list: [] });
    await app.rules([{ path: '/jobs/search-v2', delay: 150, times: 1 }]);
    void screen().refresh({ keyword: 'kế toán', limit: 20 });
    await app.arrive();
    void screen().refresh({ keyword: 'nhân viên', limit: 20 });
    void screen().loadMore({ keyword: 'nhân viên', limit: 20 });
    await app.until(() => screen().list.some(job => job.matching_score));
    await app.settle();
    expect(screen()).toMatchObject({ isLoading: false, isLoadingMore: false, canLoadMore: true });
    expect(screen().list).toHaveLength(20);

    void screen().loadMore({ keyword: 'nhân viên', limit: 20 });
    await app.until(() => screen().list.length > 20);
    expect(new Set(screen().list.map(({ id }) => id)).size).toBe(screen().list.length);

    await app.rules([{ path: '/jobs/search-v2', status: 0 }]);
    const { list } = screen();
    await screen().refresh({ keyword: 'lái xe', isRefresh: true });
    await app.until(() => !screen().isRefreshing);
    expect(screen()).toMatchObject({ canLoadMore: false, failed: 'refreshed', list });

    // A next page that failed can be asked for again.
    await app.rules([]);
    await screen().refresh({ keyword: 'nhân viên' });
    await app.rules([{ path: '/jobs/search-v2', status: 0, times: 1 }]);
    await screen().loadMore({ keyword: 'nhân viên' });
    await app.until(() => screen().failed === 'next');
    await screen().loadMore({ keyword: 'nhân viên' });
    await app.until(() => screen().list.length > 20);
  });

  test('go on for a guest who signs in while a page is on its way', async () => {
    const screen = await open(undefined, search);
    await screen().refresh({ keyword: 'nhân viên' });
    await app.rules([{ path: '/jobs/search-v2', delay: 300, times: 1 }]);
    void screen().loadMore({ keyword: 'nhân viên' });
    await app.until(() => screen().isLoadingMore);
    await app.signIn(seeker);
    await app.until(() => !screen().isLoadingMore);
    expect(screen().list).toHaveLength(40);
  });

  test('show a bookmark, wherever it was pressed', async () => {
    const screen = await open(undefined, search);
    await screen().refresh({ limit: 5 });
    await app.until(() => screen().list.length === 5);
    const { id } = screen().list[1];
    app.dispatch(jobActions.saveJobSuccess({ jobId: id }));
    await app.until(() => screen().list[1].is_saved === true);
    app.dispatch(jobActions.setUnSavedAllSuggestJobs());
    await app.until(() => screen().list[1].is_saved === false);
    app.dispatch(jobActions.getJobDetailInfoSucceeded({ jobInfo: { ...screen().list[1], is_saved: true } }));
    await app.until(() => screen().list[1].is_saved === true);
    expect(await paths()).toEqual(['GET /jobs/search-v2']);
  });
});

describe('the job screen', () => {
  const detail = () =>
    require('./useFetchJobDetail').useFetchJobDetail() as ReturnType<typeof import('./useFetchJobDetail').useFetchJobDetail>;

  test('loads its job with all that stands beside it, and another one without anything of the first', async () => {
    mockRoute.params = { jobId: 20001 };
    const screen = await open(seeker, detail);
    await app.until(() => Boolean(screen().freeLevelCompetitionJob) && Boolean(app.state().jobState.company.id));
    await app.until(() => app.state().jobState.similarJobs.length > 0);
    expect(screen()).toMatchObject({ isLoading: false, jobDetail: { id: 20001 }, jobDetailFitness: { job_id: 20001 } });
    const asked = await paths();
    expect(asked.slice(0, 3).sort()).toEqual(['GET /dovuv/suggestion-courses/', 'GET /job/detail-v3', 'POST /analyze-job-fitness']);
    expect(asked.slice(3).sort()).toEqual(['GET /job/company', 'GET /job/company-jobs', 'GET /jobs/similar', 'POST /cv-competition']);

    app.dispatch(jobActions.saveJobSuccess({ jobId: 20001 }));
    await app.until(() => screen().jobDetail?.is_saved === true);

    await app.rules(
      ['/job/company', '/job/company-jobs', '/jobs/similar', '/cv-competition'].map(path => ({ path, status: 500, body: {} })),
    );
    go({ jobId: 20002 });
    await app.until(() => screen().jobDetail?.id === 20002 && !screen().isLoadingFreeLevelCompetition);
    expect(screen().freeLevelCompetitionJob).toBeUndefined();
    expect(app.state().jobState).toMatchObject({ company: {}, companyJobs: [], similarJobs: [] });
  });

  test('does not wait for what only stands beside its job', async () => {
    mockRoute.params = { jobId: 20001 };
    const screen = await open(seeker, detail);
    await app.rules([{ path: '/analyze-job-fitness', delay: 5000 }]);
    go({ jobId: 20002 });
    await app.until(() => screen().jobDetail?.id === 20002);
    expect(screen()).toMatchObject({ isLoading: false, jobDetailFitness: { matching_score: null } });
    await app.until(() => screen().jobDetailFitness?.job_id === 20002);
  });

  test('asks anew for a guest who comes back signed in', async () => {
    mockRoute.params = { jobId: 20001 };
    const screen = await open(undefined, detail);
    await app.until(() => !screen().isLoading);
    await app.until(() => !app.state().jobState.isLoadingCompanyJobs);
    expect(await paths()).not.toContain('POST /analyze-job-fitness');
    go({ jobId: 20001 }, false);
    await app.signIn(seeker);
    go({ jobId: 20001 });
    await app.until(() => screen().jobDetailFitness !== undefined);
  });

  test('closes over a job that cannot be had, but never another screen', async () => {
    mockRoute.params = { jobId: 1 };
    const screen = await open(seeker, detail);
    await app.until(() => mockRoute.pops === 1);
    expect(app.messages).toEqual(['Việc làm không tồn tại hoặc đã bị khóa.']);
    // Without a connection nobody knows whether the job is still there.
    await app.rules([{ path: '/job/detail-v3', status: 0 }]);
    go({ jobId: 20001 });
    await app.until(() => mockRoute.pops === 2);
    expect(app.messages.slice(1)).toEqual([expect.stringContaining('không có kết nối internet')]);
    // Nor does it go from the screen when it is only loaded anew.
    await app.rules([]);
    go({ jobId: 20001 }, false);
    await app.arrive();
    go({ jobId: 20001 });
    await app.until(() => !screen().isLoading);
    for (const status of [0, 502]) {
      await app.rules([{ path: '/job/detail-v3', status, body: {} }]);
      await screen().loadJobDetail({ disableLoading: true });
    }
    expect(screen().jobDetail?.id).toBe(20001);
    expect(mockRoute.pops).toBe(2);
    await app.rules([{ path: '/job/detail-v3', delay: 50 }]);
    go({ jobId: 2 });
    await app.arrive();
    go({ jobId: 2 }, false);
    await app.settle();
    expect(mockRoute.pops).toBe(2);
    expect(screen().isLoading).toBe(true);
  });
});

const application = () => {
  const { useApplyForm }: typeof import('./useApplyForm') = require('./useApplyForm');
  return useApplyForm(() => {});
};

test('a first application misses no CV, whatever the server says of an earlier one', async () => {
  const form = await open(seeker, application);
  await app.until(() => !form().isLoading);
  for (const status of [500, 404]) {
    await app.rules([{ path: '/user/latest-apply', status, body: { status: 'failed' } }]);
    form().retry();
    await app.until(() => form().hasFailed === (status === 500));
  }
});

test('a CV file can follow an application that was sent without the contact', async () => {
  const form = await open(seeker, application);
  const apply = { id: 301, cv_title: 'CV', created_at: '2026-01-01T08:00:00Z', fullname: null, email: null, phone: null, letter: null };
  await app.until(() => Boolean(form().form.email));
  await app.rules([{ path: '/user/latest-apply', body: { status: 'success', apply } }]);
  form().retry();
  await app.until(() => !form().form.email);
  form().setType(TypeCVApplyJob.LOCAL_DEVICE);
  await app.until(() => form().form.type === TypeCVApplyJob.LOCAL_DEVICE);
  form().submit();
  await app.until(() => Boolean(form().errors.email));
  expect(form().errors).toMatchObject({ fullname: /./, email: 'Email không được để trống' });
});

test('the CV that was sent stays chosen, also where the server has got it and counts it as the latest', async () => {
  const form = await open(seeker, application);
  await app.until(() => !form().isLoading);
  const latestApply = async (apply: object | null) => {
    await app.rules([{ path: '/user/latest-apply', body: { status: 'success', apply } }]);
    form().retry();
    await app.settle();
    return form().form.type;
  };
  app.dispatch(userActions.getLatestApplySucceeded({ dataLatestApply: null }));
  expect(await latestApply(null)).toBe(TypeCVApplyJob.FROM_LIBRARY);
  expect(await latestApply([])).toBe(TypeCVApplyJob.FROM_LIBRARY);
  form().submit();
  expect(await latestApply({ id: 301, cv_title: 'CV' })).toBe(TypeCVApplyJob.FROM_LIBRARY);
});
