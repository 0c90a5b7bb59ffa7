import { userSeniorState } from './state/userSeniorState';

export const slices = { userSeniorState };
export const watchers = {};
