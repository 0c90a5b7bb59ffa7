import { profileSearchState } from './state/profileSearchState';
import { profileSearchWatchers } from './state/profileSearchWorkers';
import { profileState } from './state/profileState';
import { profileWatchers } from './state/profileWorkers';

export const slices = { profileState, profileSearchState };
export const watchers = { ...profileWatchers, ...profileSearchWatchers };
