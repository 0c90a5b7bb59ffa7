import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BlogPost } from '#/features/home/model';
import type { SystemConfigs } from '#/services/systemModel';
import { purge } from './purge';

/** A discovery list is named by its type; a load without one fills the general list. */
export type DiscoveryPostType = 'hot' | 'scholarship' | 'book';
type PostsRequest = { page?: number; limit?: number; category?: number; typeOfPost?: DiscoveryPostType };
type Posts = { data: BlogPost[]; canLoadMore: boolean };

type SystemState = {
  systemConfigs: SystemConfigs;
  isLoadingConfigs: boolean;
  /** False after a failed load of the configuration. */
  loadingConfigSuccess: boolean;
  oneSignalData: Record<string, unknown> | null;
  isShowBadge: boolean;

  listBlogPosts: BlogPost[];
  listHotNews: BlogPost[];
  listScholarships: BlogPost[];
  listVelkaBook: BlogPost[];
  isLoadingBlogPosts: boolean;
  isLoadingHotPosts: boolean;
  isLoadingScholarship: boolean;
  isLoadingVelkaBook: boolean;
  isLoadingMorePosts: boolean;
  isLoadingMoreScholarship: boolean;
  isLoadingMoreVelkaBook: boolean;
  isRefresing: boolean;
  currentPage: number;
  currentScholarshipPage: number;
  currentBookPage: number;
  canLoadMoreBlogPosts: boolean;
  canloadMoreScholarship: boolean;
  canloadMoreVelkaBook: boolean;
};

/** The purge ends all work under way. */
const idle = {
  isLoadingConfigs: false,
  loadingConfigSuccess: true,
  isLoadingBlogPosts: false,
  isLoadingHotPosts: false,
  isLoadingScholarship: false,
  isLoadingVelkaBook: false,
  isLoadingMorePosts: false,
  isLoadingMoreScholarship: false,
  isLoadingMoreVelkaBook: false,
  isRefresing: false,
};
const initialState: SystemState = {
  ...idle,
  systemConfigs: {},
  oneSignalData: null,
  isShowBadge: false,

  listBlogPosts: [],
  listHotNews: [],
  listScholarships: [],
  listVelkaBook: [],
  currentPage: 1,
  currentScholarshipPage: 1,
  currentBookPage: 1,
  canLoadMoreBlogPosts: false,
  canloadMoreScholarship: false,
  canloadMoreVelkaBook: false,
};

const loadingFlag = { hot: 'isLoadingHotPosts', scholarship: 'isLoadingScholarship', book: 'isLoadingVelkaBook' } as const;

const slice = createSlice({
  name: 'systemState',
  initialState,
  reducers: {
    loadSystemConfigs: (state, _: PayloadAction<{ needCheckPlyx: boolean }>) => {
      state.isLoadingConfigs = true;
      state.loadingConfigSuccess = true;
    },
    loadSystemConfigsSucceeded: (state, { payload }: PayloadAction<{ systemConfigs: SystemConfigs }>) => {
      state.isLoadingConfigs = false;
      state.systemConfigs = payload.systemConfigs;
    },
    loadSystemConfigsFailed: state => {
      state.isLoadingConfigs = false;
      state.loadingConfigSuccess = false;
    },
    saveOneSignalData: (state, { payload }: PayloadAction<{ oneSignalData: Record<string, unknown> }>) => {
      state.oneSignalData = payload.oneSignalData;
    },
    setShowBadge: state => {
      state.isShowBadge = true;
    },

    getListBlogPosts: (state, { payload }: PayloadAction<PostsRequest>) => {
      if (payload.typeOfPost) state[loadingFlag[payload.typeOfPost]] = true;
    },
    getListBlogPostsSucceeded: (state, { payload }: PayloadAction<Posts & { typeOfPost?: DiscoveryPostType }>) => {
      const { data, canLoadMore, typeOfPost } = payload;
      state.isLoadingBlogPosts = false;
      if (typeOfPost) state[loadingFlag[typeOfPost]] = false;
      if (typeOfPost !== 'book') state.isRefresing = false;
      if (typeOfPost === 'hot') state.listHotNews = data;
      else if (typeOfPost === 'scholarship') Object.assign(state, { listScholarships: data, canloadMoreScholarship: canLoadMore });
      else if (typeOfPost === 'book') Object.assign(state, { listVelkaBook: data, canloadMoreVelkaBook: canLoadMore });
      else Object.assign(state, { listBlogPosts: data, canLoadMoreBlogPosts: canLoadMore });
    },
    getListBlogPostsFailed: state => {
      state.isRefresing = false;
      state.isLoadingBlogPosts = false;
      for (const flag of Object.values(loadingFlag)) state[flag] = false;
    },
    loadMoreBlogPosts: state => {
      state.isLoadingMorePosts = true;
    },
    loadMoreBlogPostSucceeded: (state, { payload }: PayloadAction<Posts & { currentPage: number }>) => {
      state.listBlogPosts.push(...payload.data);
      state.currentPage = payload.currentPage;
      state.canLoadMoreBlogPosts = payload.canLoadMore;
      state.isLoadingMorePosts = false;
    },
    loadMoreBlogPostFailed: state => {
      state.isLoadingMorePosts = false;
    },
    loadMoreScholarship: state => {
      state.isLoadingMoreScholarship = true;
    },
    loadMoreScholarshipSucceeded: (state, { payload }: PayloadAction<Posts & { currentScholarshipPage: number }>) => {
      state.listScholarships.push(...payload.data);
      state.currentScholarshipPage = payload.currentScholarshipPage;
      state.canloadMoreScholarship = payload.canLoadMore;
      state.isLoadingMoreScholarship = false;
    },
    loadMoreScholarshipFailed: state => {
      state.isLoadingMoreScholarship = false;
    },
    loadMoreVelkaBook: state => {
      state.isLoadingMoreVelkaBook = true;
    },
    loadMoreVelkaBookSucceeded: (state, { payload }: PayloadAction<Posts & { currentBookPage: number }>) => {
      state.listVelkaBook.push(...payload.data);
      state.currentBookPage = payload.currentBookPage;
      state.canloadMoreVelkaBook = payload.canLoadMore;
      state.isLoadingMoreVelkaBook = false;
    },
    loadMoreVelkaBookFailed: state => {
      state.isLoadingMoreVelkaBook = false;
    },
    refreshDiscovery: state => {
      state.isRefresing = true;
    },
  },
  extraReducers: builder => {
    // The configuration and the posts stay.
    builder.addCase(purge, state => ({ ...state, ...idle }));
  },
});

export const systemState = slice.reducer;
export const systemActions = slice.actions;
