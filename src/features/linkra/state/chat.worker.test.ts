import type { Action } from '@reduxjs/toolkit';
import { startStage } from '#/app/testStage';
import { chatActions } from './chatState';

const member = 'plyx@velka.example';
const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';

let app: Awaited<ReturnType<typeof startStage>>;
beforeAll(async () => {
  app = await startStage(member);
  app.dispatch(chatActions.authenticate());
  await app.settle();
});
afterAll(() => app.close());
afterEach(async () => {
  await app.rules([]);
  await app.settle();
  await app.forget();
});

const chat = () => app.state().chatState;
const asked = async () => (await app.asked()).map(line => line.replace('/chat/api/user/', ''));
const look = (employer_id: number | string) => chatActions.checkCanCreateNewConversation({ employer_id, isRefreshing: false });
const open = async (employer_id: number | string) => {
  app.show(['Conversation', { employer_id }]);
  app.dispatch(look(employer_id));
  await app.until(() => !chat().isCheckingCanCreateNewConversation);
  await app.settle();
};
/** Of the same modules as the store. */
const sending = (): typeof import('../sending') => require('../sending');

test('the sign-in tells who the user is and what is unread', () => {
  expect(chat()).toMatchObject({ user_id: 3, isAuthenticating: false, unread_pending_message: 3 });
});

describe('a conversation', () => {
  test('starts with the first text and goes on with the next, also with one written meanwhile', async () => {
    await open(5061);
    await app.rules([{ path: '/conversations/start-new-conversation', delay: 300 }]);
    expect(chat()).toMatchObject({ conversation_id: '', conversation: {}, messages: [], employer: { id: 5061 } });
    expect(sending().sendText('  ', 5061)).toBe(false);
    sending().sendText(' Chào chị ', 5061);
    expect(chat().messages).toMatchObject([{ message_body: 'Chào chị', status: 1, conversation: '' }]);
    await app.arrive();
    sending().sendText('Em là Lan ạ', 5061);
    await app.until(() => chat().conversation_id !== '');
    await app.settle();
    sending().sendText('Em hỏi về lương ạ', 5061);
    await app.settle();
    expect(chat().messages.map(({ status }) => status)).toEqual([2, 2, 2]);
    const id = chat().conversation_id;
    expect(chat().conversation?.is_multiple_way).toBeFalsy();
    const time = new Date().toISOString();
    app.dispatch(chatActions.updateSeenMessage({ data: { conversation_id: id, time } }));
    expect(chat().conversation?.last_seen_employer_message).toEqual({ time });
    const answer = sending().onItsWay('Chào em', id, '', 1);
    app.dispatch(chatActions.updateConversation({ message: { ...answer, _id: 'answer', employer_send_id: 5061 } }));
    expect(chat().conversation?.is_multiple_way).toBe(true);
    expect(await asked()).toEqual([
      'GET conversations/find-conversation',
      'POST conversations/start-new-conversation',
      `POST conversations/${id}/send-message`,
      `POST conversations/${id}/send-message`,
    ]);

    await open(5061);
    expect(
      chat()
        .messages.slice(0, 3)
        .map(({ message_body, status }) => [message_body, status]),
    ).toEqual([
      ['Chào chị', undefined],
      ['Em là Lan ạ', undefined],
      ['Em hỏi về lương ạ', undefined],
    ]);
  });

  test('is begun once, also when the first text gets no answer: what was written meanwhile waits with it', async () => {
    await open(5065);
    await app.forget();
    await app.rules([{ path: '/conversations/start-new-conversation', status: 504, body: {}, delay: 100, times: 1 }]);
    const texts = ['Chào chị', 'Em là Lan ạ', 'Em hỏi về lương ạ'];
    for (const text of texts) sending().sendText(text, 5065);
    await app.settle();
    expect(chat().unsent[5065].map(({ message_body }) => message_body)).toEqual(texts);
    expect(await asked()).toEqual(['POST conversations/start-new-conversation']);
    expect(app.names()).not.toContain('Conversation');
  });

  test('holds an answer that comes before the server has told of the new conversation', async () => {
    await open(5063);
    for (const employer_send_id of [5061, 5063]) {
      const message = { ...sending().onItsWay('Chào em', 'new', '', 1), _id: `from ${employer_send_id}`, employer_send_id };
      app.dispatch(chatActions.updateConversation({ message }));
    }
    expect(chat().messages).toMatchObject([{ _id: 'from 5063' }]);
  });

  test('is the one of the employer asked for last', async () => {
    await open(5001);
    await app.rules([{ path: '/conversations/find-conversation', delay: 1000, times: 1 }]);
    await app.forget();
    // As a screen does that comes up again from below another one.
    app.dispatch(chatActions.checkCanCreateNewConversation({ employer_id: 5005, isRefreshing: true }));
    const opening = { messages: [], employer: null, conversation: null, conversation_id: '', isCheckingCanCreateNewConversation: true };
    expect(chat()).toMatchObject(opening);
    await app.arrive();
    await open('5009');
    await app.settle();
    expect(chat()).toMatchObject({ conversation_id: 'c5', employer: { id: 5009 }, messages: [{ conversation: 'c5' }] });
    expect(await asked()).toEqual([
      'GET conversations/find-conversation',
      'GET conversations/find-conversation',
      'GET conversations/c5',
      'POST conversations/c5/mark-as-seen',
    ]);

    await app.rules([{ path: '/conversations/start-new-conversation', delay: 150 }]);
    await open(5063);
    sending().sendText('Chào anh', 5063);
    await open('5009');
    await app.settle();
    expect(chat()).toMatchObject({ conversation_id: 'c5', messages: [{ conversation: 'c5' }] });
  });

  test('loaded anew, keeps what is on its way and offers nothing again that has arrived', async () => {
    await open(5014);
    const texts = () => chat().messages.map(({ message_body, status }) => [message_body, status]);
    const before = texts();
    sending().sendText('Dạ', 5014);
    await app.settle();
    await app.rules([{ path: '/conversations/c7/send-message', delay: 1000, times: 1 }]);
    sending().sendText('Dạ', 5014);
    app.dispatch(look(5014));
    await app.until(() => !chat().isCheckingCanCreateNewConversation);
    expect(texts()).toEqual([...before, ['Dạ', undefined], ['Dạ', 1]]);
    await app.settle();
    expect(texts()).toEqual([...before, ['Dạ', undefined], ['Dạ', 2]]);

    // The answer to the first got lost, the second never reached the server.
    const { onItsWay } = sending();
    const fail = (text: string) =>
      app.dispatch(chatActions.keepUnsent({ employer_id: 5014, message: onItsWay(text, 'c7', 3, Date.now()) }));
    app.dispatch(chatActions.resetConversation());
    fail('Dạ');
    fail('Em chào anh');
    await open(5014);
    expect(chat().unsent[5014]).toMatchObject([{ message_body: 'Em chào anh' }]);
    // Here the page came before the app gave up.
    fail('Dạ');
    expect(chat().unsent[5014]).toHaveLength(1);
  });

  test('keeps what the employer writes while it loads', async () => {
    await open(5009);
    const { messages, employer: user, conversation } = chat();
    const loadMeanwhile = async (isRefreshing: boolean, _id: string) => {
      await app.rules([{ path: '/conversations/c5', body: { success: true, messages, user, conversation }, delay: 100, times: 1 }]);
      app.dispatch(chatActions.checkCanCreateNewConversation({ employer_id: 5009, isRefreshing }));
      await app.arrive();
      const created_at = new Date().toISOString();
      app.dispatch(chatActions.updateConversation({ message: { ...messages[0], _id, employer_send_id: 5009, created_at } }));
      await app.settle();
    };
    await open(5014);
    await loadMeanwhile(false, 'first');
    await loadMeanwhile(true, 'second');
    expect(chat().messages.map(({ _id }) => _id)).toEqual([...messages.map(({ _id }) => _id), 'first', 'second']);
  });

  test('keeps what the server has taken since the page left it', async () => {
    await open(5014);
    const { messages, employer: user, conversation } = chat();
    await app.rules([{ path: '/conversations/c7', body: { success: true, messages, user, conversation }, delay: 1000, times: 1 }]);
    app.dispatch(chatActions.checkCanCreateNewConversation({ employer_id: 5014, isRefreshing: true }));
    await app.arrive();
    sending().sendText('Em cảm ơn anh', 5014);
    await app.until(() => chat().messages.at(-1)?.status === 2);
    await app.settle();
    expect(chat().messages.map(({ message_body }) => message_body)).toEqual([
      ...messages.map(({ message_body }) => message_body),
      'Em cảm ơn anh',
    ]);
  });

  test('answers a request for information, also after the user has left', async () => {
    await open(5005);
    const request = chat().messages.at(-1);
    sending().sendAnswer('', { type: 4, replyMessageID: String(request?._id), conversationID: 'c4', user_id: 3 });
    await app.settle();
    expect(chat().messages.slice(-2)).toMatchObject([{ is_responded: true }, { message_type: 4, status: 2 }]);
    await open(5009);
    sending().sendAnswer('Xin chào', { type: 3, replyMessageID: String(request?._id), conversationID: 'c4', user_id: 3 });
    await app.settle();
    sending().sendAnswer('', { type: 4, replyMessageID: String(request?._id), conversationID: 'c4', user_id: 2 });
    await app.settle();
    expect(chat().messages).toHaveLength(1);
    expect((await app.requests()).at(-1)).toMatchObject({
      path: '/chat/api/user/conversations/c4/send-message',
      body: { message_type: 3, reply_message_id: request?._id },
    });
  });
});

test('older messages come page by page, and none of them after the conversation was loaded anew', async () => {
  await app.signIn('ungvien@velka.example');
  await open(5001);
  const older = async () => {
    // The user has written one on the web site meanwhile.
    app.dispatch(chatActions.loadMoreMessage({ conversationID: 'c1', index: chat().messages.length - 1 }));
    await app.settle();
    return [chat().messages.length, chat().canLoadMoreMessage, chat().isNotShowLoadMore];
  };
  expect([await older(), await older()]).toEqual([
    [39, true, false],
    [45, false, true],
  ]);
  const ids = () => chat().messages.map(({ _id }) => _id);
  const all = ids();
  expect(new Set(all).size).toBe(45);

  // Back from another app, the user goes on reading where they were.
  sending().sendText('Dạ vâng ạ', 5001);
  await app.settle();
  app.dispatch(chatActions.checkCanCreateNewConversation({ employer_id: 5001, isRefreshing: true }));
  await app.settle();
  expect(ids()).toEqual([...all, 'c1-46']);
  expect(chat()).toMatchObject({ canLoadMoreMessage: false, isNotShowLoadMore: true });

  await open(5001);
  await app.rules([{ path: '/conversations/c1', delay: 100, times: 1 }]);
  app.dispatch(chatActions.loadMoreMessage({ conversationID: 'c1', index: 20 }));
  await app.arrive();
  await open(5001);
  await app.settle();
  expect(chat()).toMatchObject({ isLoadingMore: false, isLoadingMessage: false });
  expect(chat().messages).toHaveLength(20);
  await app.signIn(member);
});

describe('the lists', () => {
  const load = (keyword = '') => chatActions.getConversations({ isRefreshing: false, keyword });
  const more = () => chatActions.loadMoreConversations({ index: chat().conversations.length });
  const run = async (action: Action) => {
    app.dispatch(action);
    await app.settle();
  };

  test('go on with the last search until a page is not full', async () => {
    await run(load());
    expect([chat().conversations.length, chat().canLoadMoreListConversation]).toEqual([20, true]);
    const [first] = chat().conversations;
    await run(more());
    const all = chat().conversations.length;
    expect([all, chat().canLoadMoreListConversation]).toEqual([23, false]);

    await run(chatActions.getRequestingConversations({ isRefreshing: true, keyword: 'không ai' }));
    expect(chat().requestingConversations).toEqual([]);
    await run(load(first.fullname));
    expect(chat().conversations.length).toBeLessThan(all);
    await app.forget();
    await run(chatActions.loadMoreRequestingConversations({ index: 0 }));
    expect((await app.requests())[0].query).toEqual({ cursor_index: '0', keyword: first.fullname, type: 'pending' });
  });

  test('hold only what was asked for last', async () => {
    await app.rules([{ path: '/conversations', delay: 120, times: 2 }]);
    app.dispatch(load('không ai'));
    app.dispatch(chatActions.loadMoreConversations({ index: 0 }));
    await app.arrive();
    await run(load());
    await app.settle();
    expect(chat().conversations).toHaveLength(20);
    expect(chat()).toMatchObject({ isLoadingConversations: false, isLoadMoreListConversation: false });
  });

  test('may be empty without a list', async () => {
    app.show('ListConversation');
    await app.rules([{ path: '/conversations', body: { success: true, conversations: null } }]);
    await run(load());
    expect([chat().conversations, chat().hasFailedListConversation, app.messages]).toEqual([[], false, []]);
  });

  test('say why they are empty, to the user who looks at them', async () => {
    await app.rules([{ path: '/conversations', body: { success: false, message: 'Bảo trì' } }]);
    app.show('ListConversation');
    await run(load());
    expect([app.messages, chat().conversations]).toEqual([['Bảo trì'], []]);
    app.show('JobDetail');
    await run(load());
    expect(app.messages).toEqual([]);
  });
});

test('who comes back without network, from another app or a chat, finds the chats as they were', async () => {
  app.dispatch(chatActions.getConversations({ isRefreshing: false, keyword: '' }));
  await open(5001);
  const held = () => [chat().conversations.length, chat().messages.length];
  const before = held();
  expect(Math.min(...before)).toBeGreaterThan(0);
  await app.rules([{ path: '/conversations*', status: 0 }]);
  app.dispatch(chatActions.getConversations({ isRefreshing: true, keyword: '' }));
  app.dispatch(chatActions.checkCanCreateNewConversation({ employer_id: 5001, isRefreshing: true }));
  await app.settle();
  app.dispatch(chatActions.getConversations({ isRefreshing: false, keyword: '' }));
  await app.settle();
  expect([held(), app.names().length, new Set(app.messages)]).toEqual([before, 2, new Set([noReply])]);
  expect(chat()).toMatchObject({ isRefreshingListConversation: false, hasFailedListConversation: false });
});

const again = 'Vui lòng thử lại';
const sent = { message: 'A', user_id: 3, conversationID: 'c6', id: 1 };
/** What the user reads after a refusal without words and after a lost connection, and whether the chat closes. */
type Failure = [path: string, action: Action, refused: [closes: boolean, ...string[]], lost: [closes: boolean, ...string[]], from?: string];
const failures: Record<string, Failure> = {
  'opening a conversation': ['conversations/find-conversation', look(5001), [true, again], [true, `${again}.`]],
  'its newest messages': ['conversations/c6', look(5001), [false, again], [true, `${again}.`]],
  'older messages': ['conversations/c6', chatActions.loadMoreMessage({ conversationID: 'c6', index: 20 }), [false], [true, `${again}.`]],
  'the seen mark': ['conversations/c6/mark-as-seen', chatActions.maskAsSeenMessage({ conversationID: 'c6' }), [false], [true, `${again}.`]],
  'a text': ['conversations/c6/send-message', chatActions.sendMessage(sent), [true, again], [true, `${again}.`]],
  'a first text': [
    'conversations/start-new-conversation',
    chatActions.createNewConversation({ message: 'A', employer_id: 5001, id: 1 }),
    [false, again],
    [true, again],
  ],
  'the unread count': ['conversations/unread-conversation', chatActions.getUnreadMessage({ user_id: 3 }), [false], [true, `${again}.`]],
  'the rules': ['agree-term', chatActions.agreeTerm(), [false, again], [true, again], 'ListConversation'],
  'the list': [
    'conversations',
    chatActions.getConversations({ isRefreshing: false, keyword: '' }),
    [false, 'Đã có lỗi xảy ra'],
    [true, `${again}.`],
    'ListConversation',
  ],
  'the pending list': [
    'conversations',
    chatActions.getRequestingConversations({ isRefreshing: false, keyword: '' }),
    [false, 'Đã có lỗi xảy ra'],
    [false, `${again}.`],
    'ListConversation',
  ],
  'an employer’s card': [
    '/api/v1/employer/get-info-by-id',
    chatActions.getEmployerProfile({ employerId: 5001 }),
    [true, again],
    [true, again],
    'EmployerProfile',
  ],
};

test.each(Object.entries(failures))('%s: a failure is told, and closes no other screen', async (_, [path, action, refused, lost, from]) => {
  const address = path.startsWith('/') ? path : `/chat/api/user/${path}`;
  const front: [string, object] = [from ?? 'Conversation', { employer_id: 5001 }];
  const fail = async (rule: object) => {
    app.show('JobDetail', front);
    await app.rules([{ path: address, ...rule }]);
    app.dispatch(action);
    await app.settle();
    return [app.names().length === 2, ...app.messages];
  };
  expect(await fail({ body: { success: false, status: 'failed' } })).toEqual(refused);
  expect(await fail({ status: 0 })).toEqual([lost[0], noReply, ...lost.slice(1)]);

  app.show('JobDetail', front);
  await app.rules([{ path: address, status: 0, delay: 80 }]);
  app.dispatch(action);
  await app.arrive();
  app.show('JobDetail', 'ReportJob');
  await app.settle();
  expect(app.names()).toEqual(['bottomTabs', 'JobDetail', 'ReportJob']);

  const flags = Object.entries(chat()).filter(
    ([name, value]) => /^is(Loading|Refreshing|Checking|LoadMore|MessageSending)/.test(name) && value,
  );
  expect(flags).toEqual([]);
});
