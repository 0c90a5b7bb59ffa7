import { createSocket, socketUtils } from '#/platform/socket';
import { standIn } from '#/platform/standIn.web';
import { RequestError } from '#/services/http/request';
import { purge } from '#/services/store/purge';
import { utilities } from '.';

const mockEvents: unknown[] = [];
const mockState = {
  authState: { accessToken: 'T1' },
  userState: { info: { profile: { user_id: 7 }, firebase_topic: 'user_7' } },
  userSeniorState: { isPlyx: true, proMode: false },
};
jest.mock('#/services/store/current', () => ({
  getState: () => mockState,
  dispatch: (action: { type: string }) => mockEvents.push(action),
}));
jest.mock('#/services/navigation', () => ({
  whileLoading: async (work: () => Promise<unknown>) => {
    mockEvents.push('loading');
    return work().finally(() => mockEvents.push('loaded'));
  },
  reset: (name: string) => mockEvents.push(`reset ${name}`),
  Actions: new Proxy({}, { get: (_, name: string) => (params: unknown) => mockEvents.push([name, params]) }),
}));

const toasts: string[][] = [];
utilities.setToast({ show: (text, color) => toasts.push([text, color]) });
const opened = jest.spyOn(globalThis, 'open').mockReturnValue(null);
const reply = (status: number, body: object) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(JSON.stringify(body), { status }));

beforeEach(() => {
  mockEvents.length = toasts.length = standIn.calls.length = 0;
  opened.mockClear();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

test('a forced sign-out closes every channel before the user is forgotten', async () => {
  localStorage.setItem('INTRO_PLY_X', 'OK');
  localStorage.setItem('IS_DONE_SURVEY', 'OK');
  const socket = createSocket('http://localhost:9');
  socketUtils.setSocket(socket);

  utilities.logout();
  // All in one tick: the transport tells by the token whether a late reply still counts.
  expect(mockEvents).toEqual(['reset AuthScreen', purge()]);
  expect([socket.active, socketUtils.getSocket()]).toEqual([false, undefined]);
  expect(standIn.calls.map(({ name, detail }) => [name, detail])).toEqual([
    ['push.unsubscribe', 'user_7'],
    ['push.forget', undefined],
  ]);
  await Promise.resolve();
  expect([localStorage.getItem('INTRO_PLY_X'), localStorage.getItem('IS_DONE_SURVEY')]).toEqual([null, 'OK']);
});

test('only addresses that cannot act on the phone are opened', async () => {
  for (const url of ['https://velka.vn', ' mailto:a@velka.vn', 'tel:0912345678']) await utilities.openLink(url);
  expect(opened.mock.calls.map(([url]) => url)).toEqual(['https://velka.vn', 'mailto:a@velka.vn', 'tel:0912345678']);
  expect(toasts).toEqual([]);

  opened.mockClear();
  for (const url of ['javascript:alert(1)', 'intent://x#Intent;end', 'file:///etc/hosts', 'velka.vn', '', undefined])
    await utilities.openLink(url);
  expect(opened).not.toHaveBeenCalled();
  expect(toasts).toEqual(Array(6).fill(['Không mở được url', '#e74c3c']));
});

test('a link preview goes before the attachments, and the loader closes whatever happens', async () => {
  const old = [{ id: 1 }];
  reply(200, { status: 'success', data: { title: 'Dự án', description: 'Mô tả' } });
  const preview = {
    type: 'link',
    title: 'Dự án',
    filename: 'Chưa có tiêu đề',
    description: 'Mô tả',
    url: 'https://a.vn',
    image_url: undefined,
  };
  expect(await utilities.crawlLink('https://a.vn', old)).toEqual([preview, { id: 1 }]);
  expect(old).toHaveLength(1);

  reply(200, { status: 'failed', message: 'Liên kết không hợp lệ' });
  await expect(utilities.crawlLink('x', old)).rejects.toThrow('Liên kết không hợp lệ');
  expect(toasts).toEqual([['Liên kết không hợp lệ', '#e74c3c']]);
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError());
  await expect(utilities.crawlLink('x', old)).rejects.toBeInstanceOf(RequestError);
  expect(mockEvents).toEqual(['loading', 'loaded', 'loading', 'loaded', 'loading', 'loaded']);
});

test('an employer is online only when the server says so', async () => {
  reply(200, { success: true, active: true });
  expect(await utilities.getEmployerStatus(3)).toBe(true);
  reply(200, { success: true });
  expect(await utilities.getEmployerStatus(3)).toBe(false);
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError());
  expect(await utilities.getEmployerStatus(3)).toBe(false);
});

test('the satisfaction prompt waits for the second run, and once closed for a later Monday', async () => {
  const ask = () => utilities.checkShoudShowSatisfactionPlyxModal(7);
  expect([await ask(), await ask()]).toEqual([false, true]);

  const [monday, tuesday] = [new Date(2024, 4, 20, 9), new Date(2024, 4, 21, 9)];
  const answers: boolean[] = [];
  for (const [closedAt, today] of [
    [new Date(2024, 4, 15).toISOString(), monday],
    [new Date(2024, 4, 20, 8).toISOString(), monday],
    [new Date(2024, 4, 15).toISOString(), tuesday],
    ['hôm qua', monday],
  ] as const) {
    localStorage.setItem('survey_satisfaction_plyx_7', closedAt);
    jest.useFakeTimers({ now: today, doNotFake: ['queueMicrotask', 'nextTick'] });
    answers.push(await ask());
  }
  expect(answers).toEqual([true, false, false, false]);
});

test('a rating is asked for only while the user has not decided', async () => {
  jest.useFakeTimers();
  for (const status of [undefined, 'unrated', 'rated', 'never_ask_again']) {
    if (status) localStorage.setItem('IS_RATED_APP', status);
    await utilities.showRatingApp();
    jest.advanceTimersByTime(1500);
  }
  expect(mockEvents).toEqual([
    ['RatingBox', undefined],
    ['RatingBox', undefined],
  ]);
});
