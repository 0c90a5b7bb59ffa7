import { StackActions } from '@react-navigation/native';
import { startStage } from '#/app/testStage';
import { authActions } from '#/features/auth/state/authState';
import { companyListActions } from './companyListState';
import { companyActions } from './companyState';
import { searchCompanyActions } from './searchCompanyState';

let app: Awaited<ReturnType<typeof startStage>>;
beforeAll(async () => {
  app = await startStage('ungvien@velka.example');
});
afterAll(() => app.close());
beforeEach(async () => {
  await app.rules([]);
  await app.settle();
  await app.forget();
  app.show();
});

const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';
const refusal = { body: { status: 'failed', message: 'Bảo trì' } };
const company = () => app.state().companyState;
const lists = () => app.state().companyListState;
const sent = async (path: string) => (await app.requests()).filter(request => request.path.endsWith(path));
const run = async (action: Parameters<typeof app.dispatch>[0]) => {
  app.dispatch(action);
  await app.settle();
};

// 1001 has a branded page, 1002 a plain one with 17 jobs, 1010 one with 20, 1015 one with 21.

describe('a company page', () => {
  test('opens with its company, jobs, reviews and neighbours, by id or by the name in a link', async () => {
    await run(companyActions.getCompanyDetail({ slug: 'lua-xanh-tech', tab: 0 }));
    expect(company()).toMatchObject({ companyId: null, companyInfo: { id: 1001 }, jobsCompanyId: 1001, totalJobs: 16 });
    expect(company().overallReview.review_count).toBeGreaterThan(0);

    await run(companyActions.getNormalCompanyDetail({ companyId: '1002', tab: '1' }));
    expect(company()).toMatchObject({
      normalCompanyId: '1002',
      normalCompanyInfo: { id: 1002 },
      totalJobs: 17,
      canLoadMoreJobsOfCompany: false,
    });
    expect(
      company()
        .topCompaniesSameField.map(({ id }) => id)
        .sort(),
    ).toEqual([1001, 1003, 1004]);
    expect(Object.keys(lists().followedCompanies)).toContain('1001');
    expect(app.names()).toEqual(['bottomTabs', ['CompanyBrand', { tab: 0 }], ['CompanyNotBrand', { tab: '1' }]]);
    expect(app.messages).toEqual([]);
  });

  test('of two that are asked for only the later one opens', async () => {
    await run(companyActions.getNormalCompanyDetail({ companyId: 1002 }));
    app.show();
    await app.rules([{ path: '/company/detail', delay: 1000, times: 1 }]);
    app.dispatch(companyActions.getNormalCompanyDetail({ companyId: 1003 }));
    await app.arrive();
    await run(companyActions.getCompanyDetail({ companyId: 1005 }));
    await app.settle();
    expect(company()).toMatchObject({
      companyInfo: { id: 1005 },
      normalCompanyId: 1002,
      jobsCompanyId: 1005,
      isLoadingNormalCompanyInfo: false,
    });
    expect(app.names()).toEqual(['bottomTabs', ['CompanyBrand', { tab: undefined }]]);
  });

  test.each([
    ['/company/brand', companyActions.getCompanyDetail({ companyId: 1001 })],
    ['/company/detail', companyActions.getNormalCompanyDetail({ companyId: 1004 })],
  ])('does not open when %s fails, and the company held before stays the one to follow', async (path, action) => {
    const { normalCompanyId, normalCompanyInfo } = company();
    for (const rule of [refusal, { body: { status: 'failed' } }, { status: 0 }]) {
      await app.rules([{ path, ...rule }]);
      await run(action);
    }
    expect(app.messages).toEqual(['Bảo trì', 'Đã có lỗi xảy ra từ hệ thống', noReply, 'Đã có lỗi xảy ra trong chương trình']);
    expect(company()).toMatchObject({ normalCompanyId, normalCompanyInfo, isLoadingCompanyInfo: false, isLoadingNormalCompanyInfo: false });
    expect(app.names()).toEqual(['bottomTabs']);
  });

  test('lists all jobs of its company and none of another one', async () => {
    const more = (companyId: number) => run(companyActions.loadMoreJobsOfCompany({ companyId }));
    await run(companyActions.getJobsOfCompany({ companyId: 1015 }));
    expect(company()).toMatchObject({ totalJobs: 21, canLoadMoreJobsOfCompany: true });
    await more(1010);
    expect(company().jobs).toHaveLength(20);
    await more(1015);
    expect(new Set(company().jobs.map(({ id }) => id)).size).toBe(21);
    expect(company().canLoadMoreJobsOfCompany).toBe(false);

    await app.rules([{ path: '/jobs/search-v2', delay: 100, times: 1 }]);
    app.dispatch(companyActions.getJobsOfCompany({ companyId: 1015 }));
    await app.arrive();
    await app.rules([{ path: '/jobs/search-v2', ...refusal }]);
    await run(companyActions.getJobsOfCompany({ companyId: 1002 }));
    await app.settle();
    expect(company()).toMatchObject({ jobsCompanyId: null, jobs: [], totalJobs: 0, isLoadingJobsOfCompany: false });
    expect(app.messages).toEqual([]);
  });

  test('marks a job as saved and counts it', async () => {
    await run(companyActions.getJobsOfCompany({ companyId: 1002 }));
    const jobId = company().jobs[3].id;
    const isSaved = () =>
      company()
        .jobs.filter(({ is_saved }) => is_saved)
        .map(({ id }) => id)
        .includes(jobId);
    await app.rules([{ path: '/job/save', ...refusal, times: 1 }]);
    await run(companyActions.saveJob({ jobId }));
    expect([isSaved(), app.messages]).toEqual([false, []]);
    await run(companyActions.saveJob({ jobId: String(jobId) }));
    expect(isSaved()).toBe(true);
    await run(companyActions.unSaveJob({ jobId }));
    expect(isSaved()).toBe(false);
    expect(app.messages).toContain('Đã bỏ lưu việc làm!');
    expect(await sent('/count-manage-jobs/')).toHaveLength(2);
  });
});

describe('a review', () => {
  const review = {
    ...{ id: 1001, name: 'Lụa Xanh', title: 'Nơi đáng làm', pros: '', cons: '', wouldRecommend: true },
    ...{ careerProspect: 5, benefits: 4, learning: 5, facilities: 3, culture: 5 },
  };
  const invited = [
    { id: 1001, name: 'Lụa Xanh' },
    { id: 1002, name: 'Đom Đóm' },
  ];

  test('counts at once, and closes its form unless that is about another company by now', async () => {
    app.dispatch(companyActions.setReviewableCompanies({ companies: invited }));
    app.dispatch(companyActions.setReviewableCompanies({ companies: [{ id: '1002', name: 'Đom Đóm' }] }));
    expect(company().reviewableCompanies).toEqual(invited);

    app.loseNextAnswer();
    await run(companyActions.reviewCompany(review));
    app.show(['ReviewCompany', { id: '1001' }]);
    await run(companyActions.reviewCompany(review));
    expect(app.names()).toEqual(['bottomTabs']);
    expect(app.messages).toEqual(['Đánh giá công ty thành công']);
    expect(company().reviewableCompanies).toEqual([invited[1]]);
    await run(companyActions.getReviews({ companyId: 1001 }));
    expect(company().overallReview.reviews.filter(({ title }) => title === review.title)).toMatchObject([
      { criteria: { rate_culture: 5, rate_office_workspace: 3 } },
    ]);

    app.show(['ReviewCompany', { id: 1002 }]);
    await run(companyActions.reviewCompany(review));
    expect(app.names()).toHaveLength(2);

    // A notification was followed in the meantime.
    app.show(['ReviewCompany', { id: 1001 }]);
    app.dispatch(companyActions.reviewCompany(review));
    app.navigate(StackActions.push('JobDetail'));
    await app.settle();
    expect(app.names()).toHaveLength(3);
    app.navigate(StackActions.pop());
    await app.settle();
    expect(app.names()).toEqual(['bottomTabs']);
  });

  test('is not taken for one of somebody else, and not sent twice when only its answer got lost', async () => {
    const own = { ...review, id: 1003, title: 'Tốt' };
    const { dataServices }: typeof import('#/services/dataServices') = require('#/services/dataServices');
    await dataServices.company.reviewCompany({ ...own, benefits: 1 });
    await app.rules([{ path: '/company/review/', status: 0, times: 1 }]);
    await run(companyActions.reviewCompany(own));
    app.loseNextAnswer();
    await run(companyActions.reviewCompany(own));
    await run(companyActions.reviewCompany(own));
    await run(companyActions.getReviews({ companyId: own.id }));
    const found = company().overallReview.reviews.filter(({ title }) => title === own.title);
    expect(found.map(({ criteria }) => criteria.rate_salary)).toEqual([4, 1]);
  });

  test('that fails leaves the form; reviews that cannot be had leave none of another company', async () => {
    app.show(['ReviewCompany', { id: 1001 }]);
    await app.rules([
      { path: '/company/review/', ...refusal, times: 1 },
      { path: '/company/review/', status: 0 },
      { path: '/company/reviews', ...refusal },
    ]);
    await run(companyActions.reviewCompany(review));
    await run(companyActions.reviewCompany(review));
    expect(app.names()).toHaveLength(2);
    await run(companyActions.getReviews({ companyId: 1002 }));
    expect(company()).toMatchObject({ reviewsStage: 'failed', overallReview: { reviews: [] } });
    expect(app.messages).toEqual(['Bảo trì', noReply, 'Đã có lỗi xả ra trong chương trình', 'Đã có lỗi xảy ra từ hệ thống']);
  });
});

describe('top companies', () => {
  test('come page by page, each company once', async () => {
    await run(companyListActions.getTopActions());
    expect(lists()).toMatchObject({ currentPageTopCom: 1, canLoadMoreTopCom: true });
    app.dispatch(companyListActions.loadMoreTopCompany());
    await run(companyListActions.loadMoreTopCompany());
    expect(lists().topCompanies).toHaveLength(18);
    expect(new Set(lists().topCompanies.map(({ id }) => id)).size).toBe(18);
    expect(lists()).toMatchObject({ currentPageTopCom: 2, canLoadMoreTopCom: false, isLoadingMoreTopCom: false });
  });

  test('start again with the first page after it has failed; an older page joins no newer list', async () => {
    await app.rules([{ path: '/top-companies', status: 503, ...refusal, times: 1 }]);
    await run(companyListActions.getTopActions());
    await app.forget();
    await run(companyListActions.loadMoreTopCompany({ limit: 10 }));
    expect((await sent('/top-companies')).map(({ query }) => query.page)).toEqual(['1']);
    expect(lists().topCompanies).toHaveLength(10);

    await app.rules([{ path: '/top-companies', delay: 100, times: 1 }]);
    app.dispatch(companyListActions.loadMoreTopCompany());
    await app.arrive();
    await run(companyListActions.getTopActions({ limit: 6, shuffle: true }));
    await app.settle();
    expect(lists()).toMatchObject({ currentPageTopCom: 1, isLoadingMoreTopCom: false });
    expect(lists().topCompanies).toHaveLength(6);
    expect(app.messages).toEqual(['Bảo trì']);
  });
});

describe('following', () => {
  const isFollowed = (id: number) => id in lists().followedCompanies;

  test('the buttons follow the server, and notifications are offered once when they are off', async () => {
    const { push }: typeof import('#/platform/push') = require('#/platform/push');
    const permission = jest.spyOn(push, 'permission').mockResolvedValue(0);
    await run(companyListActions.followCompany({ companyID: 1002 }));
    await app.until(() => app.names().length > 1);
    expect(isFollowed(1002)).toBe(true);
    expect(app.names()).toEqual(['bottomTabs', 'NotificationPermissionModal']);
    app.dispatch(companyListActions.showModalNotificationPermission());

    app.show();
    await run(companyListActions.unFollowCompany({ companyID: 1002 }));
    expect(isFollowed(1002)).toBe(false);
    expect(app.messages).toEqual([]);
    await run(companyListActions.followCompany({ companyID: 1003 }));
    await app.settle();
    expect(app.names()).toEqual(['bottomTabs']);
    permission.mockRestore();
  });

  test('a failure is told and changes nothing', async () => {
    await app.rules([
      { path: '/follow-company', ...refusal, times: 1 },
      { path: '/follow-company', status: 0 },
    ]);
    await run(companyListActions.followCompany({ companyID: 1004 }));
    await run(companyListActions.followCompany({ companyID: 1004 }));
    expect(app.messages).toEqual(['Bảo trì', noReply, 'Đã có lỗi xảy ra']);
    expect(isFollowed(1004)).toBe(false);
  });
});

describe('the company search', () => {
  const found = () => app.state().searchCompanyState;

  test('shows the results of the last keyword, page by page', async () => {
    await app.rules([{ path: '/companies/search', delay: 100, times: 1 }]);
    app.dispatch(searchCompanyActions.searchCompany({ keyword: 'phần mềm' }));
    await app.arrive();
    await run(searchCompanyActions.searchCompany({ keyword: 'công ty' }));
    await app.settle();
    expect(found().listCompany).toHaveLength(20);
    await run(searchCompanyActions.loadMoreCompany({ keyword: 'công ty' }));
    const ids = found().listCompany.map(({ id }) => id);
    expect(new Set(ids).size).toBe(ids.length);
    expect(found().canLoadMoreCompany).toBe(false);

    await app.rules([{ path: '/companies/search', delay: 100, times: 1 }]);
    app.dispatch(searchCompanyActions.loadMoreCompany({ keyword: 'công ty' }));
    await app.arrive();
    await run(searchCompanyActions.searchCompany({ keyword: 'lụa xanh' }));
    await app.settle();
    expect(found().listCompany.map(({ id }) => id)).toEqual([1001]);
  });

  test('says why it was refused only to those who still look', async () => {
    await app.rules([{ path: '/companies/search', body: { status: 'failed' } }]);
    await run(searchCompanyActions.searchCompany({ keyword: 'a' }));
    expect(app.messages).toEqual([]);
    app.show('SearchCompany');
    await run(searchCompanyActions.searchCompany({ keyword: 'a' }));
    expect(app.messages).toEqual(['Đã có lỗi xảy ra']);
    expect(found().listCompany).toHaveLength(1);
  });
});

test('the next user finds nothing of the first one, and a guest is asked to sign in before following', async () => {
  await app.rules([{ path: '/followed-company', delay: 100, times: 1 }]);
  app.dispatch(companyListActions.getListFollowCompany());
  await app.arrive();
  app.dispatch(authActions.logout());
  await app.until(() => !app.state().authState.accessToken);
  await app.settle();
  await app.forget();

  app.show();
  await run(companyListActions.followCompany({ companyID: 1002 }));
  await app.until(() => app.names().length > 1);
  expect(app.names()[1]).toContain('AuthScreen');
  expect(await sent('/follow-company')).toEqual([]);

  await app.signIn('moi@velka.example');
  await app.settle();
  expect(lists()).toMatchObject({ followedCompanies: {}, topCompanies: [] });
  expect(company()).toMatchObject({ reviewableCompanies: [], normalCompanyInfo: {}, jobs: [] });
});
