import { put, type SagaGenerator } from 'typed-redux-saga';
import { profileActions } from '#/features/profile/state/profileState';
import { userActions } from '#/features/user/state/userState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import type { ApiResult } from '#/services/http/request';
import { ask } from '#/services/store/ask';
import { change, sayWhy } from '#/services/store/change';
import { watch, watchAll } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { cvActions } from './cvState';

const { CV } = dataServices;

/** Only one of a user's CVs, files and profile is the primary one, so all of them change. */
function* setPrimary(request: () => Promise<ApiResult>): SagaGenerator<void> {
  if (!(yield* change(request))) return;
  yield* reload();
  yield* put(profileActions.getProfileOnline());
  utilities.showMessage('Đặt CV chính thành công', 'success');
}
function* reload(): SagaGenerator<void> {
  yield* put(userActions.refreshCVs());
  yield* put(userActions.getUserInfo());
}

const watchSetPrimaryCV = watch(cvActions.setPrimaryCV, function* ({ payload: { cv_id } }) {
  if (cv_id) yield* setPrimary(() => CV.setPrimaryCV(cv_id));
});
const watchSetPrimaryUploadCV = watch(cvActions.setPrimaryUploadCV, function* ({ payload: { id } }) {
  if (id) yield* setPrimary(() => CV.setPrimaryUploadCV(id));
});

const watchPushCvToTop = watch(cvActions.pushCvToTop, function* ({ payload: { cv_id } }) {
  if (!(yield* change(() => CV.pushCvToTop(cv_id), 'Đã xảy ra lỗi trong quá trình up top CV, xin vui lòng thử lại'))) return;
  trackingEvent(gaEvents.PUSH_CV_TO_TOP);
  utilities.showMessage('Đẩy top cho CV thành công', 'success');
});

const notDeleted = 'Đã xảy ra lỗi trong quá trình xóa CV, vui lòng thử lại sau';
/** Reloads also after a failure: where only the answer got lost, the CV is gone, and cannot be deleted again. */
function* remove(request: () => Promise<ApiResult>): SagaGenerator<void> {
  yield* change(request, notDeleted);
  yield* reload();
}
const watchDeleteCV = watch(cvActions.deleteCV, ({ payload: { cv_id } }) => remove(() => CV.deleteCV(cv_id)));
const watchDeleteUploadCV = watch(cvActions.deleteUploadCV, ({ payload: { id } }) => remove(() => CV.deleteUploadCV(id)));

const watchUpdateUploadCV = watch(cvActions.updateUploadCV, function* ({ payload: { id, title } }) {
  if (!id || !title) return;
  const made = yield* change(() => CV.updateUploadCV(id, title), 'Cập nhật tiêu đề CV không thành công!');
  if (!made) return;
  utilities.showMessage(made.message ?? '', 'success');
  yield* put(userActions.refreshCVs());
});

const watchUploadCV = watch(cvActions.uploadCV, function* ({ payload: { cvFile } }) {
  if (!cvFile) return;
  const reply = yield* ask(CV.uploadCV, cvFile);
  if (!reply.ok || !reply.data) {
    yield* put(cvActions.uploadCvFailed());
    return sayWhy(reply, 'Tải lên CV không thành công!');
  }
  trackingEvent(gaEvents.UPLOAD_CV_SUCCESS);
  yield* put(cvActions.uploadCvSucceeded({ uploadCV: reply.data }));
  yield* reload();
});

const watchScanQRCode = watch(cvActions.scanQRCode, function* ({ payload: { cv_id, socket_id } }) {
  const reply = yield* ask(CV.scanQRCode, socket_id, cv_id);
  if (reply.ok) return yield* put(cvActions.scanQrCodeSuccess());
  sayWhy(reply, 'Đã có lỗi xảy ra trong chương trình');
  yield* put(cvActions.scanQrCodeFail({ error: reply.message }));
});

export const watchCVList = watchAll(
  watchSetPrimaryCV,
  watchSetPrimaryUploadCV,
  watchPushCvToTop,
  watchDeleteCV,
  watchDeleteUploadCV,
  watchUpdateUploadCV,
  watchUploadCV,
  watchScanQRCode,
);
