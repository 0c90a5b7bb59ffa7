/*
 * Gathers the feature's state and watchers into two exported objects.
 */
import { miTestState } from './state/miTestState';
import { miTestWatchers } from './state/miTestWorkers';

export const slices = { miTestState };
export const watchers = { ...miTestWatchers };
