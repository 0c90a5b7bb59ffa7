import { cvState } from './state/cvState';
import { watchCVSagas } from './state/cvWorkers';

export const slices = { cvState };
export const watchers = { watchCVSagas };
