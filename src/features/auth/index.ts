import { authState } from './state/authState';

export { watchers } from './state/authWorkers';
export const slices = { authState };
