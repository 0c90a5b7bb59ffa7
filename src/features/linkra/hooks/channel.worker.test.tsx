import { startStage } from '#/app/testStage';
import { purge } from '#/services/store/purge';
import type { ChatScreen } from '../channel';
import { chatActions } from '../state/chatState';

/** Everything that the app says on its sockets. */
const mockSaid: [event: string, data: { sso_token?: string; message?: { message_body: string } }][] = [];
/** How much the app was told on its sockets. */
let mockHeard = 0;
/** The next socket connects at the second attempt. */
let mockIsOffline = false;
jest.mock('#/platform/socket', () => {
  const actual = jest.requireActual('#/platform/socket');
  const createSocket = (address: string) => {
    const socket = actual.createSocket(address);
    socket.onAnyOutgoing((...said: (typeof mockSaid)[number]) => mockSaid.push(said));
    socket.onAny(() => {
      mockHeard += 1;
    });
    if (mockIsOffline) queueMicrotask(() => socket.emitReserved('connect_error', new Error('offline')));
    mockIsOffline = false;
    return socket;
  };
  return { ...actual, createSocket };
});

const seeker = 'ungvien@velka.example';
let app: Awaited<ReturnType<typeof startStage>>;
let close: (() => void)[] = [];
beforeEach(async () => {
  mockSaid.length = 0;
  app = await startStage(seeker);
});
afterEach(async () => {
  for (const end of close) end();
  close = [];
  app.dispatch(purge());
  require('#/platform/socket').closeSocket();
  await app.close();
});

const chat = () => app.state().chatState;
const token = () => app.state().authState.accessToken ?? '';
const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));
/** Puts the clock forward. */
function skip(time: number) {
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + time);
  close.push(() => clock.mockRestore());
}
const tokens = () => mockSaid.filter(([event]) => event === 'authenticate').map(([, data]) => data.sso_token);

/** Lets the chat host send something; gives how many sockets it sent it to. */
async function send(event: string, data: unknown = {}, to?: string): Promise<number> {
  const { SANDBOX_HOST } = globalThis.__SETTINGS__ ?? {};
  const answer = await fetch(`${SANDBOX_HOST}/__sandbox/emit`, { method: 'POST', body: JSON.stringify({ event, data, to }) });
  return (await answer.json()).received;
}
/** The same, until the app has it. */
async function emit(...sent: Parameters<typeof send>) {
  const heard = mockHeard;
  const received = await send(...sent);
  if (sent[0] !== 'disconnect') await app.until(() => mockHeard >= heard + received);
  return received;
}
/** Until the chat host reaches the app, or no longer does: what it sends before it knows of a closed socket, nobody hears. */
async function reached(isReached: boolean, to?: string) {
  const call = isReached ? emit : send;
  while ((await call('MARK_AS_SEEN', {}, to)) > 0 !== isReached) await wait(20);
}
const write = async (conversation: string, message_body: string, notification_status?: unknown) => {
  await emit('RECEIVE_MESSAGE', { message: { conversation, message_body }, notification_status }, seeker);
  await app.settle();
};

/** A screen that keeps the channel open, within the real store. */
async function mount(screen: ChatScreen, load = () => {}, reload = () => {}) {
  const { createRoot }: typeof import('react-dom/client') = require('react-dom/client');
  const { Provider }: typeof import('react-redux') = require('react-redux');
  const { useChatChannel }: typeof import('./useChatChannel') = require('./useChatChannel');
  function Screen() {
    // The compiler's runtime would be of another React than the store's.
    'use no memo';
    useChatChannel(screen, { load, reload });
    return null;
  }
  const root = createRoot(document.createElement('div'));
  root.render(
    <Provider store={app.store}>
      <Screen />
    </Provider>,
  );
  close.push(() => root.unmount());
  await app.until(() => mockSaid.length > 0);
  await app.settle();
}
const open = async (employer_id: number) => {
  app.show(['Conversation', { employer_id }]);
  app.dispatch(chatActions.checkCanCreateNewConversation({ employer_id, isRefreshing: false }));
  await app.settle();
  await app.forget();
};
const bodies = () => chat().messages.map(({ message_body }) => message_body);

test('one channel for all screens tells of messages once, also after the connection was lost', async () => {
  await mount('list');
  await mount('conversation');
  expect(tokens()).toEqual([token()]);
  expect(chat().user_id).toBe(2);
  await open(5001);

  await write('c1', 'Em ơi', true);
  expect(bodies().slice(-1)).toEqual(['Em ơi']);
  expect((await app.asked()).sort()).toEqual([
    'GET /chat/api/user/conversations',
    'POST /chat/api/user/conversations/c1/mark-as-seen',
    'POST /chat/api/user/conversations/unread-conversation',
  ]);

  await app.forget();
  for (const times of [2, 3]) {
    await emit('disconnect');
    await app.until(() => tokens().length === times);
    await reached(true, seeker);
  }
  await app.settle();
  expect((await app.asked()).filter(path => path === 'GET /chat/api/user/conversations')).toHaveLength(1);
  skip(9000);
  // As one that comes while nobody is connected
  expect(await emit('RECEIVE_MESSAGE', { message: { conversation: 'c1', message_body: 'Alô?' } }, 'moi@velka.example')).toBe(0);
  await emit('disconnect');
  await app.until(() => bodies().at(-1) === 'Alô?');
  await reached(true, seeker);
  await app.settle();
  await write('c1', 'Em còn đó không?', true);
  await write('c2', 'Chào bạn', true);
  await write('c2', 'Bạn ơi', 1);
  expect(bodies().slice(-2)).toEqual(['Alô?', 'Em còn đó không?']);
  expect(new Set(tokens())).toEqual(new Set([token()]));
  const echoed = mockSaid.filter(([event]) => event === 'NOTIFY_WHEN_AWAY').map(([, { message }]) => message?.message_body);
  expect(echoed).toEqual(['Chào bạn']);
});

test('what could not be loaded without network comes with it', async () => {
  const isLoaded = async () => (await app.asked()).includes('GET /chat/api/user/conversations');
  await mount('list');
  expect(await isLoaded()).toBe(false);
  require('#/platform/socket').closeSocket();
  mockIsOffline = true;
  await mount('list');
  await app.until(() => tokens().length === 2);
  await app.settle();
  expect(await isLoaded()).toBe(true);

  skip(10_000);
  // As after a sign-in to the chat that has failed
  app.dispatch(chatActions.authenticateSuccess({ user_id: '', agree_term: false }));
  await emit('disconnect');
  await app.until(() => chat().user_id === 2);
});

test('what the employer does shows at once, in the conversation and in the lists', async () => {
  await mount('plyxConversation');
  app.dispatch(chatActions.getConversations({ isRefreshing: true, keyword: '' }));
  await open(5001);
  const [time, last_online] = ['2030-01-02T03:04:05.000Z', '2030-01-02T03:04:06.000Z'];
  await emit('MARK_AS_SEEN', { conversation_id: 'c1', time });
  await emit('MARK_AS_SEEN', { conversation_id: 'c2', time: '2031-01-01T00:00:00.000Z' });
  await emit('ONLINE_STATUS', { conversation_id: 'c1', online: true, last_online });
  await emit('ONLINE_STATUS', { conversation_id: 'c1', online: true });
  expect(chat()).toMatchObject({ conversation: { last_seen_employer_message: { time } }, employer: { online: true, last_online } });
  expect(chat().conversations.filter(employer => employer.last_online === last_online)).toMatchObject([{ id: 5001, online: true }]);
});

test('a sign-out closes the channel, and the next user gets one of their own', async () => {
  let loads = 0;
  await mount('list', () => {
    loads += 1;
    app.dispatch(chatActions.getConversations({ isRefreshing: false, keyword: '' }));
  });
  await open(5001);
  const first = token();

  await app.rules([{ path: '/conversations', delay: 100 }]);
  app.dispatch(chatActions.getConversations({ isRefreshing: true, keyword: '' }));
  await app.arrive();
  app.dispatch({ type: 'authState/logout' });
  await app.until(() => !token());
  await app.settle();
  await reached(false);
  expect(await emit('RECEIVE_MESSAGE', { message: { conversation: 'c1', message_body: 'Em ơi' } })).toBe(0);
  expect(chat()).toMatchObject({ user_id: '', conversations: [], messages: [], conversation_id: '', employer: null });
  expect(loads).toBe(1);

  await app.rules([]);
  await app.signIn('plyx@velka.example');
  await app.until(() => tokens().length === 2);
  await app.settle();
  expect(tokens()).toEqual([first, token()]);
  expect(chat().user_id).toBe(3);
  expect(chat().conversations).toHaveLength(20);
  expect(await emit('MARK_AS_SEEN', {}, seeker)).toBe(0);
});

test('a guest’s channel speaks for the user once there is one', async () => {
  app.dispatch(purge());
  await mount('plyxList');
  expect([tokens(), chat().user_id]).toEqual([[''], '']);
  await app.signIn(seeker);
  await app.until(() => tokens().length === 2);
  expect(tokens()).toEqual(['', token()]);
  await app.until(() => chat().user_id === 2);
  expect(await emit('MARK_AS_SEEN')).toBe(1);
});

test('the channel is closed while the app is away, and opened again with the next look at a chat screen', async () => {
  let reloads = 0;
  await mount(
    'list',
    () => {},
    () => {
      reloads += 1;
    },
  );
  const show = async (state: 'hidden' | 'visible') => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
    document.dispatchEvent(new Event('visibilitychange'));
    await wait(50);
  };
  app.show('JobDetail');
  await show('hidden');
  await reached(false);
  await show('visible');
  expect([await emit('MARK_AS_SEEN'), reloads]).toEqual([0, 0]);
  app.show('ListConversation');
  await reached(true);
  expect(reloads).toBe(1);
  app.show('JobDetail');
  app.show('ListConversation');
  await show('hidden');
  await reached(false);
  await show('visible');
  await reached(true);
  expect(reloads).toBe(2);
  // The user has left the chat before the app.
  for (const end of close.splice(0)) end();
  await show('hidden');
  await reached(false);
});
