import { tell } from '#/services/navigation/leaving';

/** Tells the job below the screen that is left just now that the user has applied. */
export const refreshJobAfterwards = () => void setTimeout(() => tell('JobDetail', { applySuccess: true }), 500);
