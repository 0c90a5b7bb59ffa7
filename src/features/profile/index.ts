import { profileState } from './state/profileState';

export const slices = { profileState };
export const watchers = {};
