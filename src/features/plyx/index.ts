import { medalState } from '#/features/linkra/state/medalState';
import { watchMedalActions } from '#/features/linkra/state/medalWorkers';
import { userSeniorState } from '#/features/profile/state/userSeniorState';
import { watchUserSeniorActions } from '#/features/profile/state/userSeniorWorkers';

export const slices = { userSeniorState, medalState };
export const watchers = { watchUserSeniorActions, watchMedalActions };
