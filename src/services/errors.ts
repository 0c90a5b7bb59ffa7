import { showMessage } from './utilities/feedback';

/** The app's own errors carry the name of their type. */
export class AppError extends Error {
  constructor(message: string) {
    super(message);
    this.name = this.constructor.name;
  }
}

/** Shows why something failed, when that can be put into words. */
export function showToastReasonError(reason: unknown) {
  const message = reason instanceof Error ? reason.message : reason;
  if (typeof message === 'string') showMessage(message, 'danger');
}

export const isTimeoutError = (error: unknown) => error instanceof Error && error.message === 'timeout';
