import { userState } from './state/userState';

export const slices = { userState };
export const watchers = {};
