import { chatState } from './state/chatState';

export const slices = { chatState };
export const watchers = {};
