import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import type { CompanySearch, CompanySummary } from '../model';

type SearchCompanyState = {
  /** What the companies were searched for with. */
  keyword: string;
  listCompany: CompanySummary[];
  isLoadingSearchCompnany: boolean;
  canLoadMoreCompany: boolean;
  isLoadingMoreCompany: boolean;
};
const initialState: SearchCompanyState = {
  keyword: '',
  listCompany: [],
  isLoadingSearchCompnany: false,
  canLoadMoreCompany: false,
  isLoadingMoreCompany: false,
};

const found = pagedList<SearchCompanyState, 'listCompany'>({
  list: 'listCompany',
  loading: 'isLoadingSearchCompnany',
  loadingMore: 'isLoadingMoreCompany',
  canLoadMore: 'canLoadMoreCompany',
});
type Page = PayloadAction<{ companies?: CompanySummary[]; canLoadMore: boolean }>;

/** What was found belongs to no user, so it outlives a sign-out. */
const slice = createSlice({
  name: 'searchCompanyState',
  initialState,
  reducers: {
    searchCompany: (state, { payload }: PayloadAction<CompanySearch>) => {
      state.keyword = payload.keyword;
      found.start(state);
      found.failMore(state);
    },
    searchCompanyDiscoverySuccess: (state, { payload }: Page) => found.show(state, payload.companies, payload.canLoadMore),
    searchCompanyDiscoveryFail: state => found.fail(state),
    loadMoreCompany: (state, _: PayloadAction<CompanySearch>) => found.startMore(state),
    loadMoreCompanyDiscoverySuccess: (state, { payload }: Page) => found.append(state, payload.companies, payload.canLoadMore),
    loadMoreCompanyDiscoveryFail: state => found.failMore(state),
    resetDataCompany: state => {
      state.listCompany = [];
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, state => {
      found.fail(state);
      found.failMore(state);
    });
  },
});

export const searchCompanyState = slice.reducer;
export const searchCompanyActions = slice.actions;
