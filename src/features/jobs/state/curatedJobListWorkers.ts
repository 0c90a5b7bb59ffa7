import type { RootState } from '#/app/store';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { select } from '#/services/store/effects';
import { watch, watchAll } from '#/services/store/runner';
import { filtersOf, queryOf } from '../search';
import { attractiveJobListActions, featuredJobListActions } from './curatedJobListState';
import { findJobs } from './findJobs';

const { jobs } = dataServices;
const pageSize = configs.constant.PAGE_LIMIT_DEFAULT;

type Actions = Omit<typeof featuredJobListActions, 'setFilterFeaturedJobs'>;
type Slice = 'featuredJobListState' | 'attractiveJobListState';

const watchCuratedJobs = (slice: Slice, actions: Actions, search: typeof jobs.searchFeaturedJobs) =>
  watchAll(
    watch(
      actions.searchJobs,
      function* ({ payload }) {
        const limit = payload.limit || pageSize;
        yield* findJobs(() => search(queryOf(payload)), {
          show: (found, { total = 0 } = {}) =>
            actions.searchJobsSucceeded({ jobs: found, total, canLoadMoreJobsSearch: found.length >= limit }),
          rate: actions.getAnalysesJobsSucceeded,
          fail: actions.searchJobsFailed,
        });
      },
      { kind: 'latest' },
    ),
    watch(
      actions.loadMoreJobsSearch,
      function* ({ payload }) {
        const { list, keyword, filters } = yield* select((state: RootState) => state[slice]);
        const limit = payload?.limit || pageSize;
        const ignored_ids = list.map(({ id }) => id);
        yield* findJobs(() => search(queryOf({ keyword, ignored_ids, limit, ...filtersOf(filters) })), {
          show: found => actions.loadMoreJobsSearchSucceeded({ jobs: found, canLoadMoreJobsSearch: found.length >= limit }),
          rate: actions.getAnalysesJobsSucceeded,
          fail: actions.loadMoreJobsSearchFailed,
          isSilent: true,
        });
      },
      { kind: 'latest', until: [actions.searchJobs] },
    ),
  );

export const watchFeaturedJobList = watchCuratedJobs('featuredJobListState', featuredJobListActions, jobs.searchFeaturedJobs);
export const watchAttractiveJobList = watchCuratedJobs('attractiveJobListState', attractiveJobListActions, jobs.searchAttractiveJobs);
