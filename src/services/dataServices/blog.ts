import type { BlogCategory, BlogPost } from '#/features/home/model';
import { blogHost, get, type Id, type Reply } from './wire';

export const blog = {
  getListCategoriesFromBlog: () => get<Reply<BlogCategory[]>>('/blog/categories'),
  getListPostOfCategory: (category: Id, page = 1, limit = 10) =>
    blogHost.get<Reply<BlogPost[], { hasMorePages?: boolean }>>('/posts', { page, limit, category }),
};
