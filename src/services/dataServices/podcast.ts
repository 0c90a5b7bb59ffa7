import type { PodcastEpisode } from '#/features/home/model';
import { get, type Id, post, type Reply } from './wire';

export const podcast = {
  getPodcasts: (limit: number, page: number) =>
    get<Reply<unknown, { podcasts?: PodcastEpisode[] }>>('/podcasts', { limit, page, exclude_coming_soon: 0 }),
  likePodcast: (id: Id) => post('/podcast/like', { id }),
  unLikePodcast: (id: Id) => post('/podcast/unlike', { id }),
};
