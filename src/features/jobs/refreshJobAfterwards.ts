import { refresh } from '#/services/navigation';

/** Tells the job below the screen that is left just now that the user has applied. */
export const refreshJobAfterwards = () => void setTimeout(() => refresh({ applySuccess: true }), 500);
