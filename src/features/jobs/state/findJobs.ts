import type { Action } from '@reduxjs/toolkit';
import { put, type SagaGenerator } from 'typed-redux-saga';
import { dataServices } from '#/services/dataServices';
import type { Reply } from '#/services/dataServices/wire';
import type { ApiResult } from '#/services/http/request';
import { ask } from '#/services/store/ask';
import { select } from '#/services/store/effects';
import { isSignedIn } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import type { FoundJobs, JobFitnessAnalysis, JobRecord } from '../model';

type Outcome = {
  show: (jobs: JobRecord[], found?: Partial<FoundJobs>) => Action;
  rate: (payload: { analyses: JobFitnessAnalysis[] }) => Action;
  fail: () => Action;
  /** For further pages, whose failure shows in the list alone. */
  isSilent?: boolean;
};

/** A page of a search that the store keeps: shown at once, and rated for a signed-in user when the scores arrive. */
export function* findJobs(
  request: () => Promise<ApiResult<Reply<FoundJobs>>>,
  { show, rate, fail, isSilent }: Outcome,
): SagaGenerator<void> {
  const { ok, status, data } = yield* ask(request);
  if (ok) {
    const found = data?.jobs ?? [];
    // The server may send null for a search that has found nothing.
    yield* put(show(found, data ?? undefined));
    if (yield* rateFound(found, rate)) return;
  }
  if (!isSilent)
    utilities.showMessage(ok || !status ? 'Đã có lỗi xảy ra trong chương trình trong quá trình tìm việc' : 'Đã có lỗi xảy ra từ hệ thống');
  yield* put(fail());
}

/** Gives false only when the request broke off; a refusal leaves the jobs without scores. */
function* rateFound(found: JobRecord[], rate: Outcome['rate']): SagaGenerator<boolean> {
  if (!found.length || !(yield* select(isSignedIn))) return true;
  const ids = found.map(({ id }) => id);
  const { status, data } = yield* ask(dataServices.jobs.getFitnessJobs, ids);
  if (status === 200 && data?.analyses?.length) yield* put(rate({ analyses: data.analyses }));
  return status > 0;
}
