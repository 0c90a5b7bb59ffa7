import { medalState } from './state/medalState';
import { watchMedalActions } from './state/medalWorkers';
import { userSeniorState } from './state/userSeniorState';
import { watchUserSeniorActions } from './state/userSeniorWorkers';

export const slices = { userSeniorState, medalState };
export const watchers = { watchUserSeniorActions, watchMedalActions };
