import { call, type SagaGenerator } from 'typed-redux-saga';
import { readReply } from '#/services/http/replies';
import type { ApiBody, ApiResult } from '#/services/http/request';
import { closeLoading, openLoading } from '#/services/navigation';

type Reply<Body> = { ok: boolean /** 0 when nothing readable came. */; status: number; message?: string; body?: Body };

/** Asks the server from a worker. Never throws: a request that failed is a reply that is not ok, and its toast has been shown. */
export function* ask<Arguments extends unknown[], Body extends Partial<ApiBody> & { success?: boolean }>(
  operation: (...given: Arguments) => Promise<ApiResult<Body>>,
  ...given: Arguments
): SagaGenerator<Reply<Body> & { data?: Body['data'] }> {
  try {
    const result = yield* call(operation, ...given);
    return { ...readReply(result), status: result.status };
  } catch {
    return { ok: false, status: 0 };
  }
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
