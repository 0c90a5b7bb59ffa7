import { guideWriteCVBlogState, successfulExpBlogState } from './state/blogSectionState';
import { blogState } from './state/blogState';
import { blogWatchers } from './state/blogWorkers';
import { discoveryWatchers } from './state/discoveryWorkers';
import { eventListState } from './state/eventListState';
import { eventListWatchers } from './state/eventListWorkers';
import { podcastState } from './state/podcastState';
import { watchPodcastSagas } from './state/podcastWorkers';

export const slices = { blogState, successfulExpBlogState, guideWriteCVBlogState, podcastState, eventListState };
export const watchers = { ...blogWatchers, ...discoveryWatchers, watchPodcastSagas, ...eventListWatchers };
