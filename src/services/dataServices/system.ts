import type { BlogPost } from '#/features/home/model';
import type { SystemConfigs } from '#/services/systemModel';
import { blogHost, get, type Id, type Reply } from './wire';

export const system = {
  autoLoad: () => get<Reply<SystemConfigs>>('/autoload'),
  getListPostFromBlog: (page = 1, limit = 10, category?: Id) =>
    blogHost.get<Reply<BlogPost[], { hasMorePages?: boolean }>>('/posts', { page, limit }, { category }),
};
