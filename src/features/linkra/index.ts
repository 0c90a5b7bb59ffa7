import { chatState } from './state/chatState';
import { watchChatSagas } from './state/chatWorkers';

export const slices = { chatState };
export const watchers = { watchChatSagas };
