import { cvState } from './state/cvState';

export const slices = { cvState };
export const watchers = {};
