import { Actions } from '#/services/navigation';

/** The job's screen stays below the sign-in and keeps its job: opened without one, it shows the same again. */
export const signInAndReturn = () => Actions.AuthScreen({ afterLogin: () => Actions.JobDetail() });
