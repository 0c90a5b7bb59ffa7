import { startStage } from '#/app/testStage';
import { purge } from '#/services/store/purge';
import { miTestActions } from './miTestState';

const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';

let app: Awaited<ReturnType<typeof startStage>>;
beforeAll(async () => {
  app = await startStage('ungvien@velka.example');
});
afterAll(() => app.close());

const mi = () => app.state().miTestState;
const run = async (action: Parameters<typeof app.dispatch>[0]) => {
  app.dispatch(action);
  await app.settle();
};

test('the answers of a whole test bring a result, and the next user has none', async () => {
  await run(miTestActions.getListMIQuestion());
  const { listQuestion } = mi();
  expect(listQuestion.map(({ id }) => id)).toEqual(Array.from({ length: 86 }, (_, index) => index + 1));

  const submission = {
    answers: Object.fromEntries(listQuestion.map(({ id }) => [id, (id % 5) + 1])),
    complete_in_seconds: 312,
    answer_tracks: [{ index: 'Bắt đầu làm bài', answer: '', time: 1734400000.123 }],
  };
  const failure = 'Đã xảy ra lỗi khi gửi câu hỏi lên hệ thống, vui lòng thử lại sau';
  const refusals: [object, string[]][] = [
    [{ body: { status: 'failed', message: 'Bảo trì' } }, ['Bảo trì']],
    [{ body: { status: 'failed' } }, [failure]],
    [{ status: 0 }, [noReply, failure]],
  ];
  for (const [rule, messages] of refusals) {
    app.show('MITestIntro', 'MIDoTest');
    await app.rules([{ path: '/mi-test/submit-answer', ...rule }]);
    await run(miTestActions.submitMITestAnswer(submission));
    expect([app.messages, app.names()]).toEqual([messages, ['bottomTabs', 'MITestIntro', 'MIDoTest']]);
  }

  await app.rules([]);
  await app.forget();
  await run(miTestActions.submitMITestAnswer(submission));
  const { url, scores } = mi().lastResult ?? {};
  expect(Object.keys(scores ?? {})).toHaveLength(9);
  expect(app.names()).toEqual(['bottomTabs', 'MITestIntro', 'MIDoTest', ['MIResult', { url, isNavigateFromDoTest: true }]]);
  expect((await app.requests()).find(({ method }) => method === 'POST')?.body).toEqual(submission);

  app.dispatch(miTestActions.getLastResult());
  app.dispatch(purge());
  await app.settle();
  expect(mi()).toEqual({ listQuestion: [], isLoadingListQuestion: false, lastResult: {}, isLoadingLastResult: false });
  await app.signIn('moi@velka.example');
  await run(miTestActions.getLastResult());
  expect(mi().lastResult).toEqual({});
});

test.each([
  [{ body: { status: 'failed', message: 'Bảo trì' } }, ['Bảo trì']],
  [{ body: { status: 'failed' } }, ['Đã xảy ra lỗi trong quá trình tải câu hỏi']],
  [{ status: 0 }, [noReply]],
])('questions that do not come (%j) leave those held before', async (rule, messages) => {
  await app.rules([]);
  await run(miTestActions.getListMIQuestion());
  app.show('MIDoTest');
  await app.rules([{ path: '/mi-test/questions', ...rule }]);
  await run(miTestActions.getListMIQuestion());
  expect([mi().listQuestion.length, mi().isLoadingListQuestion, app.messages]).toEqual([86, false, messages]);
});
