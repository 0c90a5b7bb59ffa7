import { userState } from './state/userState';

export { watchers } from './state/userWorkers';
export const slices = { userState };
