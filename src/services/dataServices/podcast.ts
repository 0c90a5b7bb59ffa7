import { get, type Id, post } from './wire';

export const podcast = {
  getPodcasts: (limit: number, page: number) => get('/podcasts', { limit, page, exclude_coming_soon: 0 }),
  likePodcast: (id: Id) => post('/podcast/like', { id }),
  unLikePodcast: (id: Id) => post('/podcast/unlike', { id }),
};
