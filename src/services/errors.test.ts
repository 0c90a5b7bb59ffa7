import { AppError, showToastReasonError } from './errors';
import { setToast } from './utilities/feedback';

test('an error tells its own type, and its reason reaches the user', () => {
  class FetchJobError extends AppError {}
  expect(new FetchJobError('Việc làm không tồn tại').name).toBe('FetchJobError');

  const toasts: string[] = [];
  setToast({ show: text => toasts.push(text) });
  for (const reason of [new Error('timeout'), 'Hết phiên', 5, undefined]) showToastReasonError(reason);
  expect(toasts).toEqual(['timeout', 'Hết phiên']);
});
