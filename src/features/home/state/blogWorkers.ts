import { put } from 'typed-redux-saga';
import { dataServices } from '#/services/dataServices';
import type { Id } from '#/services/dataServices/wire';
import { ask } from '#/services/store/ask';
import { select } from '#/services/store/effects';
import { watch } from '#/services/store/runner';
import { guideWriteCVBlogActions, successfulExpBlogActions } from './blogSectionState';
import { blogActions } from './blogState';

const { blog } = dataServices;
const latest = { kind: 'latest' } as const;

/** A page of posts, or nothing. The blog host has no `status` in its replies: the HTTP status alone decides. */
function* askForPosts(category: Id, page?: number, limit?: number) {
  const { status, body } = yield* ask(blog.getListPostOfCategory, category, page, limit);
  return status === 200 ? { posts: body?.data ?? [], canLoadMore: body?.hasMorePages ?? false } : undefined;
}

const watchGetListCategoriesFromBlog = watch(blogActions.getListCategoriesFromBlog, function* () {
  const { ok, data } = yield* ask(blog.getListCategoriesFromBlog);
  if (ok) yield* put(blogActions.getListCategoriesFromBlogSuccess({ categories: data ?? [] }));
  else yield* put(blogActions.getListCategoriesFromBlogFailed());
});

const watchRefreshListBlogCategories = watch(blogActions.refreshListCategories, function* () {
  yield* put(blogActions.getListCategoriesFromBlog());
});

const watchGetListPostOfCategory = watch(blogActions.getListPostOfCategory, function* ({ payload: { category, page, limit } }) {
  const found = yield* askForPosts(category, page, limit);
  if (found) yield* put(blogActions.getListPostOfCategorySuccess({ category, ...found }));
  else yield* put(blogActions.getListPostOfCategoryFailed({ category }));
});

// The category on show: what comes for one that was left is dropped.

const watchGetAllPostOfCategory = watch(
  blogActions.getAllPostOfCategory,
  function* ({ payload: { category } }) {
    const found = yield* askForPosts(category);
    if (found) yield* put(blogActions.getAllPostOfCategorySuccess({ posts: found.posts, canLoadMoreAllPost: found.canLoadMore }));
    else yield* put(blogActions.getAllPostOfCategoryFailed());
  },
  latest,
);

const watchLoadMoreAllPostOfCategory = watch(
  blogActions.loadMoreAllPostOfCategory,
  function* ({ payload: { category } }) {
    const currentPage = (yield* select(state => state.blogState.currentPage)) + 1;
    const found = yield* askForPosts(category, currentPage);
    if (!found) return yield* put(blogActions.loadMoreAllPostOfCategoryFailed());
    const { posts, canLoadMore: canLoadMoreAllPost } = found;
    yield* put(blogActions.loadMoreAllPostOfCategorySuccess({ posts, canLoadMoreAllPost, currentPage }));
  },
  { kind: 'latest', until: [blogActions.getAllPostOfCategory] },
);

const watchGetSuccessfulExpPost = watch(
  successfulExpBlogActions.getSuccessfulExpPost,
  function* ({ payload: { category } }) {
    const found = yield* askForPosts(category);
    if (found) yield* put(successfulExpBlogActions.getSuccessfulExpPostSuccess({ posts: found.posts }));
    else yield* put(successfulExpBlogActions.getSuccessfulExpPostFail());
  },
  latest,
);

const watchGetListGuideWriteCVPost = watch(
  guideWriteCVBlogActions.getListGuideWriteCVPost,
  function* ({ payload: { category } }) {
    const found = yield* askForPosts(category);
    if (found) yield* put(guideWriteCVBlogActions.getListGuideWriteCVPostSuccess({ posts: found.posts }));
    else yield* put(guideWriteCVBlogActions.getListGuideWriteCVPostFail());
  },
  latest,
);

export const blogWatchers = {
  watchGetListCategoriesFromBlog,
  watchRefreshListBlogCategories,
  watchGetListPostOfCategory,
  watchGetAllPostOfCategory,
  watchLoadMoreAllPostOfCategory,
  watchGetSuccessfulExpPost,
  watchGetListGuideWriteCVPost,
};
