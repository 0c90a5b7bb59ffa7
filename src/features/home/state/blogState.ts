import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '#/services/dataServices/wire';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import type { BlogCategory, BlogPost } from '../model';

type BlogState = {
  listCategories: BlogCategory[];
  isLoadingCategories: boolean;
  isRefreshingCategories: boolean;
  /** Posts of the category on show, and the last page of them. */
  listAllPost: BlogPost[];
  allPostCategory?: Id;
  currentPage: number;
  isLoadingAllPost: boolean;
  canLoadMoreAllPost: boolean;
  isLoadingMoreAllPost: boolean;
};
const initialState: BlogState = {
  listCategories: [],
  isLoadingCategories: false,
  isRefreshingCategories: false,
  listAllPost: [],
  currentPage: 1,
  isLoadingAllPost: false,
  canLoadMoreAllPost: false,
  isLoadingMoreAllPost: false,
};

const posts = pagedList<BlogState, 'listAllPost'>({
  list: 'listAllPost',
  loading: 'isLoadingAllPost',
  loadingMore: 'isLoadingMoreAllPost',
  canLoadMore: 'canLoadMoreAllPost',
});
type OfCategory = PayloadAction<{ category: Id }>;

const change = (state: BlogState, category: Id, news: Partial<BlogCategory>) => {
  const changed = state.listCategories.find(({ id }) => String(id) === String(category));
  if (changed) Object.assign(changed, news);
};

const slice = createSlice({
  name: 'blogState',
  initialState,
  reducers: {
    getListCategoriesFromBlog: state => {
      state.isLoadingCategories = true;
    },
    getListCategoriesFromBlogSuccess: (state, { payload }: PayloadAction<{ categories: BlogCategory[] }>) => {
      state.isLoadingCategories = false;
      state.isRefreshingCategories = false;
      state.listCategories = payload.categories;
    },
    getListCategoriesFromBlogFailed: state => {
      state.isLoadingCategories = false;
      state.isRefreshingCategories = false;
    },
    refreshListCategories: state => {
      state.isRefreshingCategories = true;
    },

    getListPostOfCategory: (state, { payload }: PayloadAction<{ category: Id; page?: number; limit?: number }>) =>
      change(state, payload.category, { isLoading: true, listPost: [] }),
    getListPostOfCategorySuccess: (state, { payload }: PayloadAction<{ category: Id; posts: BlogPost[]; canLoadMore: boolean }>) =>
      change(state, payload.category, { isLoading: false, listPost: payload.posts }),
    getListPostOfCategoryFailed: (state, { payload }: OfCategory) => change(state, payload.category, { isLoading: false }),

    getAllPostOfCategory: (state, { payload }: OfCategory) => {
      state.allPostCategory = payload.category;
      posts.show(state, []);
      posts.start(state);
      state.currentPage = 1;
    },
    getAllPostOfCategorySuccess: (state, { payload }: PayloadAction<{ posts: BlogPost[]; canLoadMoreAllPost: boolean }>) =>
      posts.show(state, payload.posts, payload.canLoadMoreAllPost),
    getAllPostOfCategoryFailed: state => posts.fail(state),
    loadMoreAllPostOfCategory: (state, _: OfCategory) => posts.startMore(state),
    loadMoreAllPostOfCategorySuccess: (
      state,
      { payload }: PayloadAction<{ posts: BlogPost[]; canLoadMoreAllPost: boolean; currentPage: number }>,
    ) => {
      posts.append(state, payload.posts, payload.canLoadMoreAllPost);
      state.currentPage = payload.currentPage;
    },
    loadMoreAllPostOfCategoryFailed: state => posts.failMore(state),
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const blogState = slice.reducer;
export const blogActions = slice.actions;
