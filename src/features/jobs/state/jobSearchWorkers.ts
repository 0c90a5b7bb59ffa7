import { put } from 'typed-redux-saga';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { ask } from '#/services/store/ask';
import { select } from '#/services/store/effects';
import { isPlyxMode } from '#/services/store/hooks';
import { watch, watchAll } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { filtersOf, queryOf } from '../search';
import { findJobs } from './findJobs';
import { jobActions } from './jobState';

const { jobs } = dataServices;
const pageSize = configs.constant.PAGE_LIMIT_DEFAULT;

/** Only the search that was started last counts, and none once its list was left. */
const watchSearchJobs = watch(
  jobActions.searchJobs,
  function* ({ payload }) {
    const isPlyx = yield* select(isPlyxMode);
    const { latitude, longitude, radius } = payload;
    const limit = payload.limit || pageSize;
    yield* findJobs(() => jobs.searchJobs(queryOf(payload, isPlyx)), {
      show(found, { total = 0, web_search_url, aggregations } = {}) {
        if (latitude && longitude && radius) utilities.setDistance({ latitude, longitude }, found);
        return jobActions.searchJobsSucceeded({
          jobs: found,
          total,
          canLoadMoreJobsSearch: found.length >= limit,
          webSearchURL: web_search_url,
          countJobPlyx: aggregations?.total_job_pro?.doc_count ?? 0,
          countJobPotential: aggregations?.total_job_potential?.doc_count ?? 0,
        });
      },
      rate: jobActions.getAnalysesJobsSucceeded,
      fail: jobActions.searchJobsFailed,
    });
  },
  { kind: 'latest', until: [jobActions.resetListJobSearch] },
);

const watchLoadMoreJobsSearch = watch(
  jobActions.loadMoreJobsSearch,
  function* ({ payload }) {
    const isPlyx = yield* select(isPlyxMode);
    const userLevel = yield* select(state => state.userState.userLevel);
    const {
      listJobsSearch,
      keyword,
      companyId: company_id,
      searchJobAutoFilter: autoFilter,
      ...kept
    } = yield* select(state => state.jobState);
    const limit = payload?.limit || pageSize;
    const ignored_ids = listJobsSearch.map(({ id }) => id);
    const search = { keyword, ignored_ids, limit, ...filtersOf(kept), company_id, autoFilter, userLevel };
    yield* findJobs(() => jobs.searchJobs(queryOf(search, isPlyx)), {
      show: found => jobActions.loadMoreJobsSearchSucceeded({ jobs: found, canLoadMoreJobsSearch: found.length >= limit }),
      rate: jobActions.getAnalysesJobsSucceeded,
      fail: jobActions.loadMoreJobsSearchFailed,
      isSilent: true,
    });
  },
  { until: [jobActions.searchJobs, jobActions.resetListJobSearch, jobActions.resetJobSearchOption] },
);

const watchCountNewJobs = watch(
  jobActions.countNewJobs,
  function* ({ payload: { jobType, ...filters } }) {
    const isPlyx = yield* select(isPlyxMode);
    const { ok, status, data } = yield* ask(jobs.countNewJob, { ...filters, type: jobType, isPlyx });
    if (ok) yield* put(jobActions.countNewJobsSuccess({ data: data ?? [] }));
    else utilities.showMessage(status ? 'Đã có lỗi xảy ra từ hệ thống' : 'Đã có lỗi xảy ra từ hệ thông');
  },
  { kind: 'latest' },
);

/** The list has dropped the job already, and does without it whatever the server says. */
const watchUnsuggestJob = watch(jobActions.unsuggestJob, function* ({ payload: { jobId } }) {
  const { ok } = yield* ask(jobs.ignoreJob, jobId);
  if (ok) utilities.showMessage('Đã loại bỏ việc làm!', 'success');
  else utilities.showMessage('Đã có lỗi xảy ra khi bỏ qua tin này, vui lòng thử lại sau');
});

export const watchJobSearch = watchAll(watchSearchJobs, watchLoadMoreJobsSearch, watchCountNewJobs, watchUnsuggestJob);
