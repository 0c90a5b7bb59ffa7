import type { Action } from '@reduxjs/toolkit';
import { configs } from '#/services/configs';
import { purge } from '#/services/store/purge';
import { startApp } from '../../../app/testStore';
import type { AppliedJob, JobRecord } from '../model';
import { attractiveJobListActions, featuredJobListActions } from './curatedJobListState';
import { jobActions } from './jobState';

const { FEATURED, SAVED, APPLIED } = configs.jobTypes;
const seeker = 'ungvien@velka.example';

let app: Awaited<ReturnType<typeof startApp>>;
beforeAll(async () => {
  app = await startApp({ as: seeker });
});
afterAll(() => app.close());
beforeEach(async () => {
  await app.rules([]);
  app.messages.length = 0;
});

type List = {
  path: string;
  first: Action;
  more: Action;
  jobs: () => JobRecord[];
  isBusy: () => boolean;
  isBusyWithMore: () => boolean;
  canLoadMore: () => boolean;
  idOf?: (job: AppliedJob) => unknown;
  /** Also tells the user why. */
  says?: string;
};
const jobs = () => app.state().jobState;
const featured = () => app.state().featuredJobListState;
const attractive = () => app.state().attractiveJobListState;

const lists: Record<string, List> = {
  'a kind of jobs': {
    path: '/jobs/list',
    first: jobActions.getListJobs({ jobType: FEATURED, limit: 5 }),
    more: jobActions.loadMoreListJobs({ jobType: FEATURED, limit: 5 }),
    jobs: () => jobs().listFeatured,
    isBusy: () => jobs().isLoadingFeaturedJobs,
    isBusyWithMore: () => jobs().isLoadingMoreFeatured,
    canLoadMore: () => jobs().canLoadMoreFeatured,
  },
  'saved jobs': {
    path: '/jobs/saved',
    first: jobActions.getListJobs({ jobType: SAVED, limit: 2 }),
    more: jobActions.loadMoreListJobs({ jobType: SAVED, limit: 2 }),
    jobs: () => jobs().listSaved,
    isBusy: () => jobs().isLoadingSavedJobs,
    isBusyWithMore: () => jobs().isLoadingMoreSaved,
    canLoadMore: () => jobs().canLoadMoreSaved,
  },
  applications: {
    path: '/jobs/applied',
    first: jobActions.getAppliedJobs({ limit: 2 }),
    more: jobActions.loadMoreListJobs({ jobType: APPLIED, limit: 2 }),
    jobs: () => jobs().allAppliedJobs.listApplied,
    isBusy: () => jobs().allAppliedJobs.isLoadingAppliedJobs,
    isBusyWithMore: () => jobs().allAppliedJobs.isLoadingMoreApplied,
    canLoadMore: () => jobs().allAppliedJobs.canLoadMoreAppliedJobs,
    idOf: ({ apply_id }) => apply_id,
  },
  'part-time jobs': {
    path: '/jobs/search-v2',
    first: jobActions.getPartimeJobs(),
    more: jobActions.loadMorePartTimeJobs(),
    jobs: () => jobs().listPartime,
    isBusy: () => jobs().isLoadingPartimeJobs,
    isBusyWithMore: () => jobs().isLoadingMorePartime,
    canLoadMore: () => jobs().canLoadMorePartime,
  },
  suggestions: {
    path: '/jobs/suggest',
    first: jobActions.getSuggestJobs({ limit: 10, isRefresh: true }),
    more: jobActions.loadMoreSuggestJobs({ limit: 10 }),
    jobs: () => jobs().suggestJobs,
    isBusy: () => jobs().isLoadingSuggestJobs,
    isBusyWithMore: () => jobs().isLoadingMoreSuggestJobs,
    canLoadMore: () => jobs().canLoadMoreSuggestJobs,
  },
  'found jobs': {
    path: '/jobs/search-v2',
    first: jobActions.searchJobs({ keyword: 'nhân viên', limit: 10 }),
    more: jobActions.loadMoreJobsSearch({ limit: 10 }),
    jobs: () => jobs().listJobsSearch,
    isBusy: () => jobs().isLoadingSearch,
    isBusyWithMore: () => jobs().isLoadingMoreJobsSearch,
    canLoadMore: () => jobs().canLoadMoreJobsSearch,
    says: 'Đã có lỗi xảy ra từ hệ thống',
  },
  'the best jobs': {
    path: '/jobs/feature-job',
    first: featuredJobListActions.searchJobs({ keyword: '', limit: 10 }),
    more: featuredJobListActions.loadMoreJobsSearch({ limit: 10 }),
    jobs: () => featured().list,
    isBusy: () => featured().isLoadingSearch,
    isBusyWithMore: () => featured().isLoadingMoreJobsSearch,
    canLoadMore: () => featured().canLoadMoreJobsSearch,
    says: 'Đã có lỗi xảy ra từ hệ thống',
  },
  'attractive jobs': {
    path: '/jobs/attractive-job',
    first: attractiveJobListActions.searchJobs({ keyword: '', limit: 10 }),
    more: attractiveJobListActions.loadMoreJobsSearch({ limit: 10 }),
    jobs: () => attractive().list,
    isBusy: () => attractive().isLoadingSearch,
    isBusyWithMore: () => attractive().isLoadingMoreJobsSearch,
    canLoadMore: () => attractive().canLoadMoreJobsSearch,
    says: 'Đã có lỗi xảy ra từ hệ thống',
  },
};

describe.each(Object.entries(lists))(
  '%s',
  (_, { path, first, more, jobs, isBusy, isBusyWithMore, canLoadMore, idOf = job => job.id, says }) => {
    const load = async (action: Action, busy: () => boolean) => {
      app.dispatch(action);
      expect(busy()).toBe(true);
      await app.until(() => !busy());
    };
    const ids = () => jobs().map(idOf);

    test('a next page follows without repeats, and failures keep what is shown', async () => {
      await load(first, isBusy);
      const firstPage = ids();
      expect(firstPage.length).toBeGreaterThan(1);
      expect(canLoadMore()).toBe(true);

      await app.rules([{ path, status: 0, times: 1 }]);
      await load(more, isBusyWithMore);
      expect(ids()).toEqual(firstPage);
      expect(canLoadMore()).toBe(true);

      await load(more, isBusyWithMore);
      expect(ids().slice(0, firstPage.length)).toEqual(firstPage);
      expect(ids().length).toBeGreaterThan(firstPage.length);
      expect(new Set(ids()).size).toBe(ids().length);

      const shown = ids();
      app.messages.length = 0;
      await app.rules([{ path, status: 200, body: { status: 'failed', message: 'Bảo trì' }, times: 2 }]);
      await load(more, isBusyWithMore);
      expect(app.messages).toEqual([]);
      expect(ids()).toEqual(shown);
      await load(first, isBusy);
      expect(app.messages).toEqual(says ? [says] : []);
    });

    test('a first page that comes after a later one is dropped', async () => {
      await load(first, isBusy);
      const shown = ids();
      await app.rules([{ path, body: { status: 'success', jobs: [], applies: [], data: { jobs: [] } }, delay: 150, times: 1 }]);
      app.dispatch(first);
      await app.arrive();
      await load(first, isBusy);
      await app.settle();
      expect(ids()).toEqual(shown);
    });

    test('a next page that comes after a reload is dropped', async () => {
      await load(first, isBusy);
      await load(more, isBusyWithMore);
      await app.rules([{ path, delay: 150, times: 1 }]);
      app.dispatch(more);
      await app.arrive();
      await load(first, isBusy);
      const reloaded = ids();
      await app.until(() => !isBusyWithMore());
      await app.settle();
      expect(ids()).toEqual(reloaded);
      expect(isBusyWithMore()).toBe(false);
    });
  },
);

test('a next page of suggestions comes also when one is removed meanwhile', async () => {
  app.dispatch(jobActions.getSuggestJobs({ limit: 10 }));
  await app.until(() => !jobs().isLoadingSuggestJobs);
  await app.rules([{ path: '/jobs/suggest', delay: 150, times: 1 }]);
  app.dispatch(jobActions.loadMoreSuggestJobs({ limit: 10 }));
  await app.arrive();
  app.dispatch(jobActions.unsuggestJob({ jobId: jobs().suggestJobs[3].id }));
  await app.until(() => !jobs().isLoadingMoreSuggestJobs);
  expect(jobs().suggestJobs).toHaveLength(19);
});

test('the next user of the phone sees nothing of the former', async () => {
  for (const { first, isBusy } of Object.values(lists)) {
    app.dispatch(first);
    await app.until(() => !isBusy());
  }
  await app.until(() => featured().list.some(job => job.matching_score));
  app.dispatch(jobActions.setFilterCriteria({ filterOptions: { city: 1 } }));

  await app.rules([{ path: '/jobs/saved', delay: 100 }]);
  app.dispatch(lists['saved jobs'].first);
  await app.arrive();
  app.dispatch(purge());
  await app.settle();

  expect(jobs()).toMatchObject({ listSaved: [], suggestJobs: [], isLoadingSavedJobs: false, totalJobs: -1, city: 1 });
  expect(jobs().allAppliedJobs.listApplied).toEqual([]);
  expect(app.state().mapState.focusedJobs).toEqual([]);
  for (const { list } of [featured(), attractive()]) {
    expect(list.length).toBeGreaterThan(0);
    expect(list.filter(job => job.is_saved || job.matching_score !== undefined)).toEqual([]);
  }
  await app.signIn(seeker);
});
