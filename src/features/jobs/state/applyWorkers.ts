import type { Action } from '@reduxjs/toolkit';
import { delay, put, type SagaGenerator } from 'typed-redux-saga';
import { medalActions } from '#/features/linkra/state/medalState';
import { userActions } from '#/features/user/state/userState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import type { ApiResult } from '#/services/http/request';
import { Actions, replace, ScreenName } from '#/services/navigation';
import { close, routeInFront } from '#/services/navigation/leaving';
import { ask, behindLoading } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { select } from '#/services/store/effects';
import { isPlyxMode } from '#/services/store/hooks';
import { watch, watchAll } from '#/services/store/runner';
import { sendOnce } from '#/services/store/sendOnce';
import { applyDrafts } from '../applyDrafts';
import type { ApplicationForm, Id } from '../model';
import { jobActions } from './jobState';

const { jobs } = dataServices;
const unverified = 461;

const watchApplyJob = watch(jobActions.applyJob, function* ({ payload: { id, ...form } }) {
  const isPlyx = yield* select(isPlyxMode);
  const { id: shown, count_apply_job = 0 } = yield* select(state => state.jobState.jobDetailInfo);
  // Once the server has taken it, this application may itself be the latest one.
  const sent = { ...form, last_apply_id: Boolean(form.last_apply_id) };
  // Of a job that is not on show it is not known.
  const before = String(shown) === String(id) ? count_apply_job : Number.POSITIVE_INFINITY;
  yield* applyOnce(
    String(id),
    () =>
      sendOnce(
        { id: String(id), sent, before },
        () => jobs.applyJob(id, wired(form, isPlyx)),
        () => jobs.getJobDetailInfo(id),
        ({ job }) => Number(job?.count_apply_job) > before,
      ),
    function* (form) {
      applyDrafts.drop(id);
      trackingEvent(gaEvents.JOB_APPLY_SUCCESS, { jobId: id });
      const job = yield* select(state => state.jobState.jobDetailInfo);
      yield* put(medalActions.setCanGiveMedal({ canGiveMedal: isPlyx && String(job.id) === String(id) && Boolean(job.is_ply_x) }));
      yield* put(userActions.getFindingJobManagementCount());
      yield* delay(500);
      yield* showSuccess(form);
      yield* put(reloaded(id));
    },
  );
});

const watchBatchApply = watch(jobActions.batchApply, function* ({ payload: { job_ids = [], currentJobId, ...form } }) {
  const isPlyx = yield* select(isPlyxMode);
  const held = yield* select(state => state.jobState.allAppliedJobs.listApplied.flatMap(({ apply_id }) => apply_id ?? []));
  yield* applyOnce(
    String(job_ids),
    () =>
      sendOnce(
        { job_ids, form },
        () => jobs.batchApplyJobs(job_ids, wired(form, isPlyx)),
        () => jobs.getListAppliedJobs(held, job_ids.length),
        ({ applies }) => job_ids.every(id => applies?.some(job => String(job.id) === String(id))),
      ),
    function* (form) {
      trackingEvent(gaEvents.BATCH_APPLY_SUCCESS);
      yield* put(userActions.getFindingJobManagementCount());
      yield* delay(300);
      yield* showSuccess(form, { isBatch: true, count: job_ids.length });
      if (currentJobId) yield* put(reloaded(currentJobId));
    },
  );
});

const wired = ({ taSource, ...form }: ApplicationForm, isPlyx: boolean) => ({ ...form, isPlyx, ta_source: taSource });
const reloaded = (jobId: Id): Action => jobActions.getJobDetailInfo({ jobId, jobRecommendationId: 0, updateViewCount: true });

/** What is being applied to. The form stays live until its successor is open, and each application counts against a limit. */
const running = new Set<string>();

function* applyOnce(to: string, request: () => Promise<ApiResult>, succeed: (form?: string) => SagaGenerator<void>): SagaGenerator<void> {
  if (running.has(to)) return;
  const sender = routeInFront();
  running.add(to);
  try {
    const reply = yield* behindLoading(() => ask(request));
    if (reply.ok) {
      yield* succeed(sender && forms.includes(sender.name) ? sender.key : undefined);
      yield* put(jobActions.applyJobSucceeded({ jobId: to }));
      yield* put(jobActions.getAppliedJobs({}));
      return;
    }
    sayWhy(reply, 'Đã có lỗi xảy ra trong chương trình');
    if (reply.status === unverified) Actions.VerifyEmail();
    yield* put(jobActions.applyJobFailed({ error: reply.message }));
  } finally {
    running.delete(to);
  }
}

const forms: string[] = [ScreenName.ApplyJob, ScreenName.BatchApplyJob, ScreenName.ApplyScreen];

/** In place of the form. One that another screen lies over goes by itself when it is seen again; its success opens above that screen. */
function* showSuccess(form?: string, params?: { isBatch: true; count: number }): SagaGenerator<void> {
  if (form && routeInFront()?.key === form) replace(ScreenName.ApplyJobSuccess, params);
  else {
    if (form) close(form);
    Actions.ApplyJobSuccess({ ...params, isElsewhere: true });
  }
  yield* delay(50);
}

export const watchApplications = watchAll(watchApplyJob, watchBatchApply);
