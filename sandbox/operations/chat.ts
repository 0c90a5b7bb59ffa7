/*
 * Serves the chat between a user and employers: authenticating, listing and reading conversations,
 * sending, counting unread messages and starting new conversations. Handlers that need a
 * conversation go through conversationsOf, which keeps to those of the signed-in user, and they
 * change the objects held in state directly, so a later request sees the result. Failures come
 * back with status 200 and success false, so a client must read that field. After a message is
 * sent, two delayed steps mark the conversation as seen and write an employer's answer, both
 * pushed to the user as events.
 */
import { id, number, oneOf, optional, record, text } from '../check';
import {
  chatEmployer,
  conversationListItem,
  conversationRecord,
  createConversation,
  isPending,
  unreadIn,
  writeMessage,
} from '../conversations';
import { operation, reply } from '../operation';
import type { Account, State } from '../state';
import { matches } from '../text';
import { find } from '../views';

/**
 * Page size of both the conversation list and the messages inside one conversation.
 */
const PAGE = 20;
const empty = record({});
const succeed = (fields: Record<string, unknown> = {}) => reply(200, { success: true, ...fields });
const fail = (message: string) => reply(200, { success: false, message });
const GONE = 'Cuộc trò chuyện không tồn tại';

/** A user's conversations, the one with the latest message first. */
const conversationsOf = (state: State, user: Account) =>
  state.conversations
    .filter(({ user_id }) => user_id === user.id)
    .sort((first, second) => ((second.messages.at(-1)?.created_at ?? '') > (first.messages.at(-1)?.created_at ?? '') ? 1 : -1));

/**
 * Searches only the user's own conversations, so the id of someone else's gives undefined, just
 * like an unknown id.
 */
const ownConversation = (state: State, user: Account, conversationId: string) =>
  conversationsOf(state, user).find(({ _id }) => _id === conversationId);

const DAY = 24 * 60 * 60 * 1000;
/**
 * With 5 started, the sixth is refused. The window is the last 24 hours, not the calendar day, and
 * a conversation counts only if its first message came from the user.
 */
const newPerDay = 5;
/** How many conversations the user has started since yesterday. */
const startedToday = (conversations: State['conversations']) =>
  conversations.filter(({ created_at, messages }) => messages[0]?.user_send_id && Date.now() - Date.parse(created_at) < DAY).length;

export const chat = [
  operation({
    name: 'authenticate',
    method: 'POST',
    path: '/authenticate',
    root: 'chat',
    user: true,
    body: empty,
    answer: ({ user }) => succeed({ message: 'Authenticated', user: { id: user.id, agree_term: user.hasAgreedChatTerm ?? false } }),
  }),
  operation({
    name: 'getConversations',
    method: 'GET',
    path: '/conversations',
    root: 'chat',
    user: true,
    query: { cursor_index: number, keyword: text, type: optional(oneOf('active', 'pending')) },
    // The type filter runs on the stored conversations, the keyword on the built list items, which
    // carry the names to match. cursor_index is an offset into what both filters leave, so the cut
    // must come last: 20 gives items 20 to 39.
    answer: ({ state, user, url, query }) => {
      const conversations = conversationsOf(state, user)
        .filter(conversation => !query.type || isPending(conversation, user) === (query.type === 'pending'))
        .map(conversation => conversationListItem(conversation, { state, url }))
        .filter(({ fullname = '', company }) => matches(query.keyword, fullname, company?.name ?? ''));
      return succeed({ conversations: conversations.slice(query.cursor_index, query.cursor_index + PAGE) });
    },
  }),
  operation({
    name: 'getConversation',
    method: 'GET',
    path: '/conversations/{id}',
    root: 'chat',
    user: true,
    query: { cursor_index: number, fetch_user: oneOf('true') },
    answer: ({ state, user, url, params, query }) => {
      const conversation = ownConversation(state, user, params.id);
      if (!conversation) return fail(GONE);
      // cursor_index counts back from the newest message. Of 45 messages, 0 gives indexes 25 to
      // 44, 20 gives 5 to 24 and 40 gives 0 to 4. At 60 the end is -15, and the clamp to 0 yields
      // an empty page; without it, slice would count from the end of the list.
      const end = conversation.messages.length - query.cursor_index;
      return succeed({
        messages: conversation.messages.slice(Math.max(0, end - PAGE), Math.max(0, end)),
        user: chatEmployer(conversation.employer_id, { state, url }),
        conversation: conversationRecord(conversation),
      });
    },
  }),
  operation({
    name: 'sendMessage',
    method: 'POST',
    path: '/conversations/{id}/send-message',
    root: 'chat',
    user: true,
    body: record({ message: text, user_id: text, token: text, message_type: optional(oneOf(1, 3, 4)), reply_message_id: optional(text) }),
    answer: ({ state, user, params, body, later, emit }) => {
      const conversation = ownConversation(state, user, params.id);
      if (!conversation) return fail(GONE);
      // With no reply_message_id, or an unknown one, nothing is marked and the message is still
      // sent.
      const answered = conversation.messages.find(({ _id }) => _id === body.reply_message_id);
      if (answered) answered.is_responded = true;
      writeMessage(conversation, { message_body: body.message, message_type: body.message_type ?? 1, user_send_id: user.id });

      // The seen mark is due before the answer below. The event spreads the stored object, so the
      // client gets the same time that state holds.
      later(1500, () => {
        conversation.last_seen_employer_message = { time: new Date().toISOString() };
        emit('MARK_AS_SEEN', { conversation_id: conversation._id, ...conversation.last_seen_employer_message }, user);
      });
      // The answer is written to the conversation before it is announced, so a client that reloads
      // on the event finds it there.
      later(4000, () => {
        const message = writeMessage(conversation, {
          message_body: 'Cảm ơn bạn đã nhắn tin. Mình sẽ xem và phản hồi bạn trong hôm nay nhé!',
          message_type: 1,
          employer_send_id: conversation.employer_id,
        });
        emit('RECEIVE_MESSAGE', { message, conversation: { _id: conversation._id }, notification_status: true }, user);
      });
      return succeed();
    },
  }),
  operation({
    name: 'getUnreadMessage',
    method: 'POST',
    path: '/conversations/unread-conversation',
    root: 'chat',
    user: true,
    body: record({ user_id: id }),
    answer: ({ state, user }) => {
      const all = conversationsOf(state, user);
      // Adds up unread messages, not conversations. The pending count is part of the total, so the
      // two must not be added together.
      const count = (list: typeof all) => list.reduce((sum, conversation) => sum + unreadIn(conversation), 0);
      return succeed({ count: count(all), count_unread_pending: count(all.filter(conversation => isPending(conversation, user))) });
    },
  }),
  operation({
    name: 'maskAsSeenMessage',
    method: 'POST',
    path: '/conversations/{id}/mark-as-seen',
    root: 'chat',
    user: true,
    body: empty,
    answer: ({ state, user, params }) => {
      const conversation = ownConversation(state, user, params.id);
      // An unknown conversation changes nothing and still gets a success.
      if (conversation) conversation.last_seen_user_message = { time: new Date().toISOString() };
      return succeed();
    },
  }),
  operation({
    name: 'checkCanCreateNewConversation',
    method: 'GET',
    path: '/conversations/find-conversation',
    root: 'chat',
    user: true,
    query: { employer_id: number },
    answer: ({ state, user, url, query }) => {
      const employer = chatEmployer(query.employer_id, { state, url });
      if (!employer) return fail('Nhà tuyển dụng không tồn tại');
      const conversation = conversationsOf(state, user).find(({ employer_id }) => employer_id === query.employer_id);
      // An empty conversation_id tells the app that the user has no conversation with this
      // employer yet.
      return succeed({ conversation_id: conversation?._id ?? '', employer });
    },
  }),
  operation({
    name: 'createNewConversation',
    method: 'POST',
    path: '/conversations/start-new-conversation',
    root: 'chat',
    user: true,
    body: record({ employer_id: text, message: text }),
    // All refusals come before nextId and the push, so a refused request leaves state as it was.
    // The employer_id arrives as text here and is turned into a number for both the lookup and the
    // new conversation.
    answer: ({ state, user, url, body }) => {
      const employer = chatEmployer(Number(body.employer_id), { state, url });
      if (!employer) return fail('Nhà tuyển dụng không tồn tại');
      if (employer.is_ban || employer.is_disabled) return fail('Nhà tuyển dụng hiện không nhận tin nhắn');
      if (startedToday(conversationsOf(state, user)) >= newPerDay)
        return fail(`Bạn chỉ có thể bắt đầu ${newPerDay} cuộc trò chuyện mới mỗi ngày`);
      const conversation = createConversation(`c${state.nextId()}`, user.id, Number(body.employer_id));
      state.conversations.push(conversation);
      // The first message is written as the user's, and user_send_id on the first message is what
      // startedToday looks for when it counts towards the daily limit.
      const record = writeMessage(conversation, { message_body: body.message, message_type: 1, user_send_id: user.id });
      return succeed({ conversation_id: conversation._id, record });
    },
  }),
  operation({
    name: 'agreeTerm',
    method: 'POST',
    path: '/agree-term',
    root: 'chat',
    user: true,
    body: empty,
    answer: ({ user }) => {
      // Stored on the account, where authenticate reads it back as agree_term.
      user.hasAgreedChatTerm = true;
      return succeed();
    },
  }),
  operation({
    name: 'checkEmployerStatus',
    method: 'GET',
    path: '/get-status/employer/{id}',
    root: 'chat',
    user: true,
    // Employers live inside their companies, so the lists are flattened before the search. An
    // unknown employer is reported as inactive, not as a failure.
    answer: ({ state, params }) =>
      succeed({
        active:
          find(
            state.companies.flatMap(({ employers }) => employers),
            params.id,
          ) !== undefined,
      }),
  }),
];
