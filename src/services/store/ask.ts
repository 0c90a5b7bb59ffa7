import { call, type SagaGenerator } from 'typed-redux-saga';
import { answerTo } from '#/services/http/replies';
import type { ApiBody, ApiResult } from '#/services/http/request';
import { closeLoading, openLoading } from '#/services/navigation';

/** `answerTo` for workers: the same answer, and nothing of it once the run has ended. */
export function* ask<Arguments extends unknown[], Body extends Partial<ApiBody> & { success?: boolean }>(
  operation: (...given: Arguments) => Promise<ApiResult<Body>>,
  ...given: Arguments
) {
  return yield* call(() => answerTo(() => operation(...given)));
}

/** Runs a part of a worker behind the blocking loader, which goes however that part ends. */
export function* behindLoading<Result>(work: () => SagaGenerator<Result>): SagaGenerator<Result> {
  openLoading();
  try {
    return yield* call(work);
  } finally {
    closeLoading();
  }
}
