import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import type { PodcastEpisode } from '../model';

type PodcastState = {
  isLoading: boolean;
  /** The episode in the player. */
  playing?: PodcastEpisode;
  state?: 'playing' | 'paused';
  podcasts: PodcastEpisode[];
  /** Where the user stopped, in seconds by episode; 0 after the end. */
  durations: Record<string, number>;
  canLoadMorePodcasts?: boolean;
  isLoadMorePodcast?: boolean;
  /** The last one loaded. */
  page: number;
};
export const initialState: PodcastState = {
  isLoading: false,
  playing: undefined,
  state: undefined,
  podcasts: [],
  durations: {},
  canLoadMorePodcasts: undefined,
  isLoadMorePodcast: undefined,
  page: 1,
};

type Page = PayloadAction<{ podcasts: PodcastEpisode[]; canLoadMore: boolean }>;
type OfEpisode = PayloadAction<{ podcast_id: number }>;

const mark =
  (is_liked: boolean) =>
  (state: PodcastState, { payload }: OfEpisode) => {
    // The one in the player may be on show beside the list.
    for (const episode of [...state.podcasts, state.playing]) if (episode?.id === payload.podcast_id) episode.is_liked = is_liked;
  };

const slice = createSlice({
  name: 'podcastState',
  initialState,
  reducers: {
    getPodcasts: (state, { payload }: PayloadAction<{ isRefresh?: boolean } | undefined>) => {
      state.isLoading = true;
      state.isLoadMorePodcast = false;
      if (!payload?.isRefresh) state.podcasts = [];
    },
    getPodcastsSuccess: (state, { payload }: Page) => {
      state.isLoading = false;
      state.podcasts = payload.podcasts;
      state.canLoadMorePodcasts = payload.canLoadMore;
      state.page = 1;
    },
    getPodcastsFailed: state => {
      state.isLoading = false;
    },
    loadMorePodcasts: state => {
      state.isLoadMorePodcast = true;
    },
    loadMorePodcastsSuccess: (state, { payload }: Page) => {
      state.isLoadMorePodcast = false;
      state.podcasts.push(...payload.podcasts);
      state.canLoadMorePodcasts = payload.canLoadMore;
      state.page += 1;
    },
    loadMorePodcastFailed: state => {
      state.isLoadMorePodcast = false;
    },

    likePodcast: (_state, _: OfEpisode) => {},
    likePodcastSuccess: mark(true),
    unLikePodcast: (_state, _: OfEpisode) => {},
    unLikePodcastSuccess: mark(false),

    // What the player tells

    playPodcast: (state, { payload }: PayloadAction<{ id: number }>) => {
      const isIt = ({ id }: PodcastEpisode) => id === payload.id;
      // A list that was loaded anew may lack it, but whoever hears it must be able to stop it.
      state.playing = state.podcasts.find(isIt) ?? (state.playing && isIt(state.playing) ? state.playing : undefined);
      state.state = 'playing';
    },
    changeState: (state, { payload }: PayloadAction<{ state?: PodcastState['state'] } | undefined>) => {
      state.state = payload?.state;
    },
    setDuration: (state, { payload }: PayloadAction<{ podcastId: number; duration: number }>) => {
      state.durations[payload.podcastId] = payload.duration;
    },
    resetDuration: state => {
      state.durations = {};
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const podcastState = slice.reducer;
export const podcastActions = slice.actions;
