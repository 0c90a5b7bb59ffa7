import { put } from 'typed-redux-saga';
import { userActions } from '#/features/user/state/userState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import { Actions, currentScreen, getStateNavigation, ScreenName } from '#/services/navigation';
import { closeWith } from '#/services/navigation/leaving';
import { ask } from '#/services/store/ask';
import { change, sayWhy } from '#/services/store/change';
import { select } from '#/services/store/effects';
import { isPlyxMode, isSignedIn } from '#/services/store/hooks';
import { watch, watchAll } from '#/services/store/runner';
import { jobActions } from './jobState';

const { jobs } = dataServices;

const watchGetJobDetailInfo = watch(jobActions.getJobDetailInfo, function* ({ payload }) {
  const { jobId, updateViewCount, jobRecommendationId, taSource, isRefreshing } = payload;
  const isPlyx = yield* select(isPlyxMode);
  const signedIn = yield* select(isSignedIn);
  const options = { update_view_count: updateViewCount, _tajr: jobRecommendationId, isPlyx, ta_source: taSource };
  const reply = yield* ask(signedIn ? jobs.getJobDetailInfo : jobs.getJobDetailInfoNoAuth, jobId, options);
  // The job screen shows one job after another, and nothing of one beside the next.
  const shown = shownJob();
  if (shown !== undefined && shown !== String(jobId)) return;

  const job = reply.ok ? reply.body?.job : undefined;
  if (!job) {
    yield* put(jobActions.getJobDetailInfoFailed({ error: reply.message }));
    if (currentScreen() !== ScreenName.JobDetail) return;
    sayWhy(reply, 'Đã có lỗi xảy ra');
    return Actions.pop();
  }
  yield* put(jobActions.getJobDetailInfoSucceeded({ jobInfo: job }));
  if (job.company?.id) {
    yield* put(jobActions.getCompanyInfoOfJob({ companyId: job.company.id }));
    yield* put(jobActions.getCompanyJobs({ jobId }));
  }
  if (signedIn) {
    yield* put(userActions.getLatestApply({ isRefreshing }));
    yield* put(jobActions.getSimilarJobs({ jobId, isRefreshing: true }));
  }
});

/** The job of the job screen, which may lie below others. */
function shownJob() {
  const params = getStateNavigation()?.routes.findLast(({ name }) => name === ScreenName.JobDetail)?.params;
  return params && 'jobId' in params ? String(params.jobId) : undefined;
}

// What stands beside the job. An answer for a job that was left is dropped: its screen has emptied these by then.

const watchGetCompanyInfoOfJob = watch(
  jobActions.getCompanyInfoOfJob,
  function* ({ payload: { companyId } }) {
    const { ok, message, body } = yield* ask(jobs.getCompanyInfoOfJob, companyId);
    if (ok) yield* put(jobActions.getCompanyInfoOfJobSucceeded({ company: body?.company ?? {} }));
    else yield* put(jobActions.getCompanyInfoOfJobFailed({ error: message }));
  },
  { kind: 'latest', until: [jobActions.getCompanyInfoOfJobSucceeded] },
);

const watchGetCompanyJobs = watch(
  jobActions.getCompanyJobs,
  function* ({ payload: { jobId } }) {
    const isPlyx = yield* select(isPlyxMode);
    const signedIn = yield* select(isSignedIn);
    const { ok, message, body } = yield* ask(signedIn ? jobs.getCompanyJobsAuth : jobs.getCompanyJobsNoAuth, jobId, isPlyx);
    if (ok) yield* put(jobActions.getListJobOfCompanySucceeded({ jobs: body?.company_jobs }));
    else yield* put(jobActions.getListJobOfCompanyFailed({ error: message }));
  },
  { kind: 'latest', until: [jobActions.getListJobOfCompanySucceeded] },
);

const watchGetSimilarJobs = watch(
  jobActions.getSimilarJobs,
  function* ({ payload: { jobId } }) {
    const isPlyx = yield* select(isPlyxMode);
    const { ok, message, body } = yield* ask(jobs.getSimilarJobs, jobId, isPlyx);
    if (ok) yield* put(jobActions.getSimilarJobsSucceeded({ jobs: body?.jobs }));
    else yield* put(jobActions.getSimilarJobsFailed({ error: message }));
  },
  { kind: 'latest', until: [jobActions.getSimilarJobsSucceeded] },
);

/** The older form of the request for a job. */
const watchGetJobDetail = watch(jobActions.getJobDetail, function* ({ payload: { jobId, updateViewCount, isRefreshing } }) {
  const signedIn = yield* select(isSignedIn);
  const { ok, message, data } = yield* ask(signedIn ? jobs.getJobDetail : jobs.getJobDetailNoAuth, jobId, updateViewCount);
  if (signedIn) yield* put(userActions.getLatestApply({ isRefreshing }));
  if (!ok || !data?.similar_jobs) return yield* put(jobActions.getJobDetailFailed({ error: message }));
  const similar_jobs = data.similar_jobs.map(job => ({ ...job, isSelected: false }));
  yield* put(jobActions.getJobDetailSucceeded({ jobDetail: { ...data, similar_jobs } }));
});

const watchReportJob = watch(jobActions.reportJob, function* ({ payload: { jobId, ...report } }) {
  const send = () => jobs.reportJob({ job_id: jobId, ...report });
  const leavings = { ReportJob: closeWith({ reportJobSuccess: true }) };
  if (yield* change(send, 'Đã có lỗi xảy ra trong chương trình', leavings)) trackingEvent(gaEvents.SEND_REPORT_JOB, { jobId });
});

const watchGetLevelCompetition = watch(jobActions.getLevelCompetition, function* ({ payload: { jobId, free, suitable_only } }) {
  const reply = (yield* select(isSignedIn)) ? yield* ask(jobs.getLevelCompetitionJob, jobId, free, suitable_only) : undefined;
  if (reply?.ok && reply.data) yield* put(jobActions.getLevelCompetitionSuccess({ level_competition: reply.data, free }));
  else yield* put(jobActions.getLevelCompetitionFail({ free }));
});

const watchRegisterLevelCompetitionNotification = watch(
  jobActions.registerLevelCompetitionNotification,
  function* ({ payload: { jobId, status } }) {
    if (!(yield* select(isSignedIn))) return;
    const { ok } = yield* ask(jobs.registerLevelCompetition, jobId, status);
    if (ok) yield* put(jobActions.registerLevelCompetitionNotificationSuccess({ status }));
  },
);

export const watchJobDetails = watchAll(
  watchGetJobDetailInfo,
  watchGetCompanyInfoOfJob,
  watchGetCompanyJobs,
  watchGetSimilarJobs,
  watchGetJobDetail,
  watchReportJob,
  watchGetLevelCompetition,
  watchRegisterLevelCompetitionNotification,
);
