import { authState } from './state/authState';

export const slices = { authState };
export const watchers = {};
