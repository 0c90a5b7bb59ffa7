import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '#/services/dataServices/wire';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import type { CompanySummary } from '../model';

type CompanyListState = {
  featuredCompanies: CompanySummary[];
  isLoadingFeaturedCom: boolean;
  hotCompanies: CompanySummary[];
  isLoadingHotCom: boolean;

  topCompanies: CompanySummary[];
  isLoadingTopCom: boolean;
  isLoadingMoreTopCom: boolean;
  canLoadMoreTopCom: boolean;
  /** 0 after a first page that failed. */
  currentPageTopCom: number;

  /** By id, as the server listed them last: the one source for every follow button. */
  followedCompanies: Record<string, CompanySummary>;
  /** The user has been offered to turn on notifications. */
  isShowedModalNotificationPermission: boolean;
};
const initialState: CompanyListState = {
  featuredCompanies: [],
  isLoadingFeaturedCom: false,
  hotCompanies: [],
  isLoadingHotCom: false,

  topCompanies: [],
  isLoadingTopCom: false,
  isLoadingMoreTopCom: false,
  canLoadMoreTopCom: true,
  currentPageTopCom: 1,

  followedCompanies: {},
  isShowedModalNotificationPermission: false,
};

const featured = pagedList<CompanyListState, 'featuredCompanies'>({ list: 'featuredCompanies', loading: 'isLoadingFeaturedCom' });
const hot = pagedList<CompanyListState, 'hotCompanies'>({ list: 'hotCompanies', loading: 'isLoadingHotCom' });
const top = pagedList<CompanyListState, 'topCompanies'>({
  list: 'topCompanies',
  loading: 'isLoadingTopCom',
  loadingMore: 'isLoadingMoreTopCom',
  canLoadMore: 'canLoadMoreTopCom',
});

type Companies = PayloadAction<{ companies?: CompanySummary[] }>;
type TopPage = PayloadAction<{ companies?: CompanySummary[]; canLoadMoreTopCom?: boolean }>;
type Following = PayloadAction<{ companyID: Id }>;

const slice = createSlice({
  name: 'companyListState',
  initialState,
  reducers: {
    getFeaturedActions: state => featured.start(state),
    getFeaturedCompanySuccess: (state, { payload }: Companies) => featured.show(state, payload.companies),
    getFeaturedCompanyFail: state => featured.fail(state),
    getHotActions: state => hot.start(state),
    getHotCompanySuccess: (state, { payload }: Companies) => hot.show(state, payload.companies),
    getHotCompanyFail: state => hot.fail(state),

    getTopActions: (state, _: PayloadAction<{ limit?: number; shuffle?: boolean } | undefined>) => {
      top.start(state);
      top.failMore(state);
      state.currentPageTopCom = 1;
      state.canLoadMoreTopCom = true;
    },
    getTopCompanySuccess: (state, { payload: { companies, canLoadMoreTopCom = false } }: TopPage) => {
      top.show(state, companies, canLoadMoreTopCom);
    },
    getTopCompanyFail: state => {
      top.fail(state);
      state.currentPageTopCom = 0;
    },
    loadMoreTopCompany: (state, _: PayloadAction<{ limit?: number } | undefined>) => top.startMore(state),
    loadMoreTopCompanySuccess: (state, { payload: { companies, canLoadMoreTopCom = false } }: TopPage) => {
      top.append(state, companies, canLoadMoreTopCom);
      state.currentPageTopCom += 1;
    },
    loadMoreTopCompanyFail: state => top.failMore(state),

    getListFollowCompany: () => {},
    getListFollowCompanySuccess: (state, { payload }: PayloadAction<{ companies: CompanySummary[] }>) => {
      state.followedCompanies = Object.fromEntries(payload.companies.map(company => [company.id, company]));
    },
    followCompany: (_state, _: Following) => {},
    followCompanySuccess: () => {},
    unFollowCompany: (_state, _: Following) => {},
    unFollowCompanySuccess: () => {},
    showModalNotificationPermission: state => {
      state.isShowedModalNotificationPermission = true;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const companyListState = slice.reducer;
export const companyListActions = slice.actions;
