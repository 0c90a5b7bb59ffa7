import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';
import { put, type SagaGenerator } from 'typed-redux-saga';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { ask } from '#/services/store/ask';
import { select } from '#/services/store/effects';
import { isPlyxMode } from '#/services/store/hooks';
import { nextPage } from '#/services/store/paging';
import { watch, watchAll } from '#/services/store/runner';
import type { AppliedJob, Id, JobRecord } from '../model';
import { fieldsOf, type TabName, tabOf } from './jobLists';
import { jobActions } from './jobState';

const { jobs } = dataServices;
const { constant, jobTypes } = configs;
const pageSize = constant.PAGE_LIMIT_DEFAULT;
const partTime = 3;

/** A full page may have another behind it. */
const pageOf = <Job>(limit: number, found?: Job[] | null) => ({ jobs: found ?? [], canLoadMore: (found?.length ?? 0) >= limit });
const idsOf = (list: JobRecord[]) => list.map(({ id }) => id);

function* askForJobs(jobType: string | undefined, ids: Id[] | undefined, limit: number) {
  const isPlyx = yield* select(isPlyxMode);
  const isSaved = jobType === jobTypes.SAVED;
  const reply = yield* ask(() => (isSaved ? jobs.getListSavedJobs(ids, limit, isPlyx) : jobs.getListJobs(jobType, ids, limit)));
  return reply.ok ? { ...pageOf(limit, reply.body?.jobs), total: reply.body?.total } : undefined;
}

// An older list may lack what the user has changed since, so of each only the latest request counts.

const latest = { kind: 'latest' } as const;
const latestOfType = new Map<string | undefined, symbol>();

const watchGetListJobs = watch(jobActions.getListJobs, function* ({ payload }) {
  const jobType = payload?.jobType;
  const request = Symbol(jobType);
  latestOfType.set(jobType, request);
  const page = yield* askForJobs(jobType, payload?.ignored_ids, payload?.limit || 10);
  if (latestOfType.get(jobType) !== request) return;
  yield* put(page ? jobActions.getListJobsSucceeded({ jobType, ...page }) : jobActions.getListJobsFailed({ jobType }));
});

const watchLoadMoreListJobs = watch(jobActions.loadMoreListJobs, function* ({ payload }) {
  const jobType = payload?.jobType;
  const limit = payload?.limit || pageSize;
  const tab = tabOf(jobType);
  const page = tab
    ? yield* nextPage(
        ({ jobState }) => jobState[tab].listApplied.flatMap(({ apply_id }) => apply_id ?? []),
        ids => askForApplications(tab, ids, limit),
      )
    : yield* nextPage(
        ({ jobState }) => idsOf(jobState[fieldsOf(jobType).list]),
        ids => askForJobs(jobType, ids, limit),
      );
  yield* put(page ? jobActions.loadMoreListJobsSucceeded({ jobType, ...page }) : jobActions.loadMoreListJobsFailed({ jobType }));
});

/** How many days ago each period of applications began and ended; they do not overlap. */
const periods = { oneWeekJobs: [6, 0], oneMonthJobs: [36, 7], allAppliedJobs: [] };
/** By the calendar of the phone. */
const daysAgo = (days: number) => format(subDays(new Date(), days), 'yyyy-MM-dd');

function* askForApplications(
  tab: TabName,
  ids: Id[],
  limit: number,
): SagaGenerator<{ jobs: AppliedJob[]; canLoadMore: boolean } | undefined> {
  const [start, end] = periods[tab].map(daysAgo);
  const { ok, body } = yield* ask(jobs.getListAppliedJobs, ids, limit, start, end);
  return ok ? pageOf(limit, body?.applies) : undefined;
}

const shown = {
  oneWeekJobs: jobActions.getAppliedJobs7DaysSucceeded,
  oneMonthJobs: jobActions.getAppliedJobs30DaysSucceeded,
  allAppliedJobs: jobActions.getAppliedJobsSucceeded,
};

const getApplications = (tab: TabName) =>
  function* ({ payload }: { payload?: { limit?: number } }) {
    const page = yield* askForApplications(tab, [], payload?.limit || pageSize);
    yield* put(page ? shown[tab](page) : jobActions.getAppliedJobsFailed());
  };

function* askForPartTimeJobs(ignored_ids?: Id[]) {
  const isPlyx = yield* select(isPlyxMode);
  const { ok, data } = yield* ask(jobs.searchJobs, { type: partTime, limit: pageSize, ignored_ids, isPlyx });
  return ok ? pageOf(pageSize, data?.jobs) : undefined;
}

const watchGetPartimeJobs = watch(
  jobActions.getPartimeJobs,
  function* () {
    const page = yield* askForPartTimeJobs();
    yield* put(page ? jobActions.getPartimeJobsSucceeded(page) : jobActions.getPartimeJobsFailed());
  },
  latest,
);

const watchLoadMorePartTimeJobs = watch(jobActions.loadMorePartTimeJobs, function* () {
  const page = yield* nextPage(({ jobState }) => idsOf(jobState.listPartime), askForPartTimeJobs);
  yield* put(page ? jobActions.loadMorePartimeJobsSucceeded(page) : jobActions.loadMorePartimeJobsFailed());
});

const watchGetFeaturedLists = watch(jobActions.getFeaturedLists, function* () {
  const { ok, data } = yield* ask(jobs.getFeaturedLists);
  yield* put(ok ? jobActions.getFeaturedListSucceeded({ dataFeaturedJobs: data ?? {} }) : jobActions.getFeaturedListFailed());
});

// What the server suggests

function* askForSuggestions(ids: Id[] | undefined, limit: number) {
  const isPlyx = yield* select(isPlyxMode);
  const { ok, body } = yield* ask(jobs.getSuggestJobs, ids, limit, isPlyx);
  return ok ? pageOf(limit, body?.jobs) : undefined;
}

const watchGetSuggestJobs = watch(
  jobActions.getSuggestJobs,
  function* ({ payload }) {
    const page = yield* askForSuggestions(payload?.ignoredIds, payload?.limit || pageSize);
    if (!page) return yield* put(jobActions.getSuggestJobsFailed());
    yield* put(jobActions.getSuggestJobsSucceeded({ suggestJobs: page.jobs, canLoadMoreSuggestJobs: page.canLoadMore }));
  },
  latest,
);

/** Not by `nextPage`: the user may remove suggestions meanwhile, and the page that comes is still the next one. */
const watchLoadMoreSuggestJobs = watch(
  jobActions.loadMoreSuggestJobs,
  function* ({ payload }) {
    const shown = yield* select(({ jobState }) => idsOf(jobState.suggestJobs));
    const page = yield* askForSuggestions(shown, payload?.limit || pageSize);
    if (!page) return yield* put(jobActions.loadMoreSuggestJobsFailed());
    yield* put(jobActions.loadMoreSuggestJobsSucceeded({ jobs: page.jobs, canLoadMoreSuggestJobs: page.canLoadMore }));
  },
  { kind: 'latest', until: [jobActions.getSuggestJobs] },
);

const watchGetHotSuggestJobs = watch(jobActions.getHotSuggestJobs, function* () {
  const { ok, body } = yield* ask(jobs.getSuggestJobs, [], 10);
  yield* put(ok ? jobActions.getHotSuggestJobsSucceeded({ jobs: body?.jobs }) : jobActions.getHotSuggestJobsFailed());
});

export const watchJobLists = watchAll(
  watchGetListJobs,
  watchLoadMoreListJobs,
  watch(jobActions.getAppliedJobs, getApplications('allAppliedJobs'), latest),
  watch(jobActions.getAppliedJobs7Days, getApplications('oneWeekJobs'), latest),
  watch(jobActions.getAppliedJobs30Days, getApplications('oneMonthJobs'), latest),
  watchGetPartimeJobs,
  watchLoadMorePartTimeJobs,
  watchGetFeaturedLists,
  watchGetSuggestJobs,
  watchLoadMoreSuggestJobs,
  watchGetHotSuggestJobs,
);
