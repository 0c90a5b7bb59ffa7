import { call, put } from 'typed-redux-saga';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { ask } from '#/services/store/ask';
import { change } from '#/services/store/change';
import { select } from '#/services/store/effects';
import { isSignedIn } from '#/services/store/hooks';
import { purge } from '#/services/store/purge';
import { watch, watchAll } from '#/services/store/runner';
import { signInAndComeBack } from '#/services/utilities/feedback';
import { audioHandlerRef } from '../audioHandlerRef';
import { podcastActions } from './podcastState';

const { podcast } = dataServices;
const { PAGE_LIMIT_DEFAULT: pageSize } = configs.constant;
const latest = { kind: 'latest' } as const;

/** A full page may have another behind it. */
function* askForPage(page: number) {
  const { ok, body } = yield* ask(podcast.getPodcasts, pageSize, page);
  const podcasts = body?.podcasts ?? [];
  return ok ? { podcasts, canLoadMore: podcasts.length >= pageSize } : undefined;
}

const watchGetPodcasts = watch(
  podcastActions.getPodcasts,
  function* () {
    const page = yield* askForPage(1);
    yield* put(page ? podcastActions.getPodcastsSuccess(page) : podcastActions.getPodcastsFailed());
  },
  latest,
);

const watchLoadMorePodcasts = watch(
  podcastActions.loadMorePodcasts,
  function* () {
    const page = yield* askForPage((yield* select(state => state.podcastState.page)) + 1);
    yield* put(page ? podcastActions.loadMorePodcastsSuccess(page) : podcastActions.loadMorePodcastFailed());
  },
  { kind: 'latest', until: [podcastActions.getPodcasts] },
);

const { likePodcast, likePodcastSuccess, unLikePodcast, unLikePodcastSuccess } = podcastActions;
type Liking = { payload: { podcast_id: number } };

/** Both ways of the heart. A guest is asked to sign in. */
const setLiked = (send: typeof podcast.likePodcast, done: typeof likePodcastSuccess | typeof unLikePodcastSuccess) =>
  function* ({ payload: { podcast_id } }: Liking) {
    if (!(yield* select(isSignedIn))) return signInAndComeBack();
    if (yield* change(() => send(podcast_id), 'Đã có lỗi xảy ra')) yield* put(done({ podcast_id }));
  };

/** After every kind of sign-out it is quiet, and no late tick brings a position of the former user back. */
const watchSignOut = watch(
  purge,
  function* () {
    yield* call(() => audioHandlerRef.current?.reset());
  },
  { survivesPurge: true },
);

export const watchPodcastSagas = watchAll(
  watchSignOut,
  watchGetPodcasts,
  watchLoadMorePodcasts,
  watch(likePodcast, setLiked(podcast.likePodcast, likePodcastSuccess), latest),
  watch(unLikePodcast, setLiked(podcast.unLikePodcast, unLikePodcastSuccess), latest),
);
