import { put } from 'typed-redux-saga';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import { Actions, ScreenName } from '#/services/navigation';
import { ask, behindLoading } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { watch } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { miTestActions } from './miTestState';

const { miTest } = dataServices;

const watchGetListMIQuestion = watch(miTestActions.getListMIQuestion, function* () {
  const reply = yield* ask(miTest.getListMIQuestion);
  if (reply.ok) return yield* put(miTestActions.getListMiQuestionSuccess({ listQuestion: reply.data?.questions ?? [] }));
  if (reply.status) sayWhy(reply, 'Đã xảy ra lỗi trong quá trình tải câu hỏi');
  yield* put(miTestActions.getListMiQuestionFail());
});

/** A result from before the last test must not come after its own. */
const watchGetLastResult = watch(
  miTestActions.getLastResult,
  function* () {
    const { ok, data: lastResult } = yield* ask(miTest.getLastResult);
    yield* put(ok ? miTestActions.getLastResultSuccess({ lastResult }) : miTestActions.getLastResultFail());
  },
  { kind: 'latest' },
);

const watchSubmitAnswers = watch(miTestActions.submitMITestAnswer, function* ({ payload }) {
  const { answers, complete_in_seconds, answer_tracks } = payload;
  const reply = yield* behindLoading(() => ask(miTest.submitAnswers, answers, complete_in_seconds, answer_tracks));
  if (!reply.ok || !reply.data) return sayWhy(reply, 'Đã xảy ra lỗi khi gửi câu hỏi lên hệ thống, vui lòng thử lại sau');
  trackingEvent(gaEvents.MI_SUCCESS);
  yield* put(miTestActions.getLastResult());
  utilities.setPreScreen(ScreenName.MIDoTest);
  Actions.MIResult({ url: reply.data.url, isNavigateFromDoTest: true });
});

export const miTestWatchers = { watchGetListMIQuestion, watchGetLastResult, watchSubmitAnswers };
