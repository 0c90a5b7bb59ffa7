import { put } from 'typed-redux-saga';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import type { Id } from '#/services/dataServices/wire';
import { currentScreen, ScreenName } from '#/services/navigation';
import { ask } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { nextPage } from '#/services/store/paging';
import { watch, watchAll } from '#/services/store/runner';
import type { CompanySearch } from '../model';
import { searchCompanyActions } from './searchCompanyState';

function* askForCompanies({ keyword, top_list_id, company_type: type, limit = 20 }: CompanySearch, ignored_ids?: Id[]) {
  const reply = yield* ask(dataServices.company.getCompanies, { keyword, top_list_id, type, limit, ignored_ids });
  const companies = reply.body?.companies ?? [];
  return { ...reply, page: { companies, canLoadMore: companies.length >= limit } };
}

const watchSearchCompany = watch(
  searchCompanyActions.searchCompany,
  function* ({ payload: search }) {
    const { page, ...reply } = yield* askForCompanies(search);
    if (reply.ok) {
      trackingEvent(gaEvents.SEARCH_COMPANY, { keyword: search.keyword, top_list_id: search.top_list_id });
      return yield* put(searchCompanyActions.searchCompanyDiscoverySuccess(page));
    }
    yield* put(searchCompanyActions.searchCompanyDiscoveryFail());
    if (reply.status && currentScreen() === ScreenName.SearchCompany) sayWhy(reply, 'Đã có lỗi xảy ra');
  },
  { kind: 'latest' },
);

const watchLoadMoreCompany = watch(
  searchCompanyActions.loadMoreCompany,
  function* ({ payload: search }) {
    const reply = yield* nextPage(
      ({ searchCompanyState }) => searchCompanyState.listCompany.map(({ id }) => id),
      ids => askForCompanies(search, ids),
    );
    yield* put(
      reply?.ok ? searchCompanyActions.loadMoreCompanyDiscoverySuccess(reply.page) : searchCompanyActions.loadMoreCompanyDiscoveryFail(),
    );
  },
  { until: [searchCompanyActions.searchCompany] },
);

export const watchSearchCompanySaga = watchAll(watchSearchCompany, watchLoadMoreCompany);
