import { jobState } from './state/jobState';

export const slices = { jobState };
export const watchers = {};
