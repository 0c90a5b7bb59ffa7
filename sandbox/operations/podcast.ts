/*
 * Serves pages of the seeded podcasts with the account's likes marked on them, and changes those
 * likes. The seeded list stays untouched: likes live in user.likedPodcasts, which likePodcast and
 * unLikePodcast write through liking and getPodcasts reads.
 */
import type { PodcastEpisode } from '#/features/home/model';
import { number, oneOf, record } from '../check';
import { ok, operation, refuse } from '../operation';
import { podcasts } from '../seed/podcasts';
import type { Account } from '../state';
import { dayText } from '../text';
import { find } from '../views';

/**
 * change runs after the id has been found, so it needs no check of its own.
 */
const liking = (name: string, path: string, change: (user: Account, id: number) => void) =>
  operation({
    name,
    method: 'POST',
    path,
    user: true,
    body: record({ id: number }),
    answer: ({ user, body }) => {
      if (!find(podcasts, body.id)) return refuse('Podcast không tồn tại');
      change(user, body.id);
      return ok();
    },
  });

export const podcast = [
  operation({
    name: 'getPodcasts',
    method: 'GET',
    path: '/podcasts',
    query: { limit: number, page: number, exclude_coming_soon: oneOf(0) },
    // Pages count from 1: page 2 with a limit of 10 takes items 10 to 19, and a page past the end
    // is empty. No user is required here, so is_liked falls back to false. created_at is counted
    // back from now and moves with the clock.
    answer: ({ user, url, query }) =>
      ok({
        podcasts: podcasts.slice((query.page - 1) * query.limit, query.page * query.limit).map(
          ({ id, title, seconds, days, is_pro }): PodcastEpisode => ({
            id,
            title,
            created_at: dayText(new Date(Date.now() - days * 24 * 60 * 60 * 1000)),
            avatar: url(`/files/podcast/${id}.svg`),
            time: seconds,
            audio_url: seconds ? url(`/sounds/${id}.wav`) : '',
            is_liked: user?.likedPodcasts?.includes(id) ?? false,
            is_pro,
          }),
        ),
      }),
  }),
  liking('likePodcast', '/podcast/like', (user, id) => {
    // The Set keeps a repeated like from adding the id twice.
    user.likedPodcasts = [...new Set([...(user.likedPodcasts ?? []), id])];
  }),
  liking('unLikePodcast', '/podcast/unlike', (user, id) => {
    // Without any likes the field stays undefined, and an id that was not liked changes nothing.
    user.likedPodcasts = user.likedPodcasts?.filter(liked => liked !== id);
  }),
];
