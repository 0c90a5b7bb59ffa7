import type { BlogPost } from '#/services/systemModel';
import { blogHost, get, type Id, type Reply } from './wire';

export const blog = {
  getListCategoriesFromBlog: () => get('/blog/categories'),
  getListPostOfCategory: (category: Id, page = 1, limit = 10) =>
    blogHost.get<Reply<BlogPost[], { hasMorePages?: boolean }>>('/posts', { page, limit, category }),
};
