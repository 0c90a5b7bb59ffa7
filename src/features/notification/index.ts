import { notificationState } from './state/notificationState';

export const slices = { notificationState };
export const watchers = {};
