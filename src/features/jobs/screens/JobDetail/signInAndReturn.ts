import { Actions, type RouteParams } from '#/services/navigation';

/** Back to the very job, whose screen stays below the sign-in and keeps what it is not given. */
export const signInAndReturn = (job?: RouteParams['JobDetail']) => Actions.AuthScreen({ afterLogin: () => Actions.JobDetail(job) });
