import type { ActionCreatorWithoutPayload, ActionCreatorWithPayload } from '@reduxjs/toolkit';
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { gaEvents } from '#/services/analytics';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import type { Id } from '#/services/dataServices/wire';
import { answerTo, isLost } from '#/services/http/replies';
import { Actions, currentScreen, navigationRef, ScreenName } from '#/services/navigation';
import { ask } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { select } from '#/services/store/effects';
import { isPlyxMode, isSignedIn } from '#/services/store/hooks';
import { atPurge } from '#/services/store/purge';
import { watch, watchAll } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { type ConversationListItem, ConversationType, type EmployerProfileInfo, type MessagePage } from '../model';
import { onItsWay } from '../sending';
import { trackChat } from '../tracking';
import { type ChatState, chatActions } from './chatState';

const { chat, company } = dataServices;
const latest = { kind: 'latest' } as const;

/** A full page may have another behind it. */
const isFull = (page: unknown[]) => page.length === configs.constant.PAGE_LIMIT_DEFAULT;

/** An empty list may come as null. Without any the reply is broken. */
const listOf = <Item>(list?: Item[] | null) => (list === null ? [] : list);

type Reply = { ok: boolean; status: number; message?: string };
/** No answer came, or one that lacks what it should hold: the server itself has refused nothing. */
const isBroken = ({ ok, status }: Reply) => ok || !status;

const tryAgain = 'Vui lòng thử lại';
function complain(reply: Reply) {
  if (isBroken(reply)) utilities.showMessage(`${tryAgain}.`);
  else sayWhy(reply, tryAgain);
}

/**
 * The way back from the chat screen that is in front now. These requests run on every screen,
 * and one that fails closes nothing but the chat that it was for.
 */
function wayBack(...others: ScreenName[]) {
  const asking = inFront();
  return () => {
    const isChat = [ScreenName.Conversation, ...others].some(name => name === asking?.name);
    if (isChat && asking?.key === inFront()?.key && asking?.employer === inFront()?.employer) Actions.pop();
  };
}
function inFront() {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const { employer_id, employerID }: { employer_id?: Id; employerID?: Id } = route?.params ?? {};
  return route && { key: route.key, name: route.name, employer: String(employer_id ?? employerID) };
}

// The user

const watchAuthenticate = watch(chatActions.authenticate, function* () {
  const reply = yield* ask(chat.authenticate);
  const { user } = reply.body ?? {};
  if (reply.status !== 200 || !reply.message || !user) {
    yield* put(chatActions.authenticateFailed());
    if (isBroken(reply)) complain(reply);
    return;
  }
  yield* put(chatActions.authenticateSuccess({ user_id: user.id, agree_term: user.agree_term }));
  const counted = yield* countUnread(user.id);
  if (!counted.status) complain(counted);
});

const watchGetUnreadMessage = watch(
  chatActions.getUnreadMessage,
  function* ({ payload: { user_id } }) {
    const goBack = wayBack();
    const reply = yield* countUnread(user_id);
    if (reply.status) return;
    goBack();
    complain(reply);
  },
  latest,
);

/** A refusal leaves the counts as they are. */
function* countUnread(user_id: Id): SagaGenerator<Reply> {
  const reply = yield* ask(chat.getUnreadMessage, user_id);
  const { count: unread_message, count_unread_pending: unread_pending_message = 0 } = reply.body ?? {};
  if (reply.ok && unread_message !== undefined) yield* put(chatActions.getUnreadMessageSuccess({ unread_message, unread_pending_message }));
  return reply;
}

const watchAgreeTerm = watch(chatActions.agreeTerm, function* () {
  const goBack = wayBack(ScreenName.ListConversation);
  const { status, body } = yield* ask(chat.agreeTerm);
  if (body?.success) return yield* put(chatActions.agreeTermSuccess());
  if (!status) goBack();
  utilities.showMessage(tryAgain);
});

// The lists

type Page = { conversations: ConversationListItem[]; canLoadMore: boolean };
type ListActions = {
  load: ActionCreatorWithPayload<{ isRefreshing: boolean; keyword: string }>;
  show: ActionCreatorWithPayload<Page>;
  fail: ActionCreatorWithoutPayload;
  loadMore: ActionCreatorWithPayload<{ index: number }>;
  append: ActionCreatorWithPayload<Page>;
  failMore: ActionCreatorWithoutPayload;
  held: (state: ChatState) => Page;
};
const lists: Record<ConversationType, ListActions> = {
  [ConversationType.ACTIVE]: {
    load: chatActions.getConversations,
    show: chatActions.getConversationsSuccess,
    fail: chatActions.getConversationFailed,
    loadMore: chatActions.loadMoreConversations,
    append: chatActions.loadMoreConversationsSuccess,
    failMore: chatActions.loadMoreConversationsFail,
    held: ({ conversations, canLoadMoreListConversation: canLoadMore }) => ({ conversations, canLoadMore }),
  },
  [ConversationType.PENDING]: {
    load: chatActions.getRequestingConversations,
    show: chatActions.getRequestingConversationsSuccess,
    fail: chatActions.getRequestingConversationFailed,
    loadMore: chatActions.loadMoreRequestingConversations,
    append: chatActions.loadMoreRequestingConversationsSuccess,
    failMore: chatActions.loadMoreRequestingConversationsFail,
    held: ({ requestingConversations: conversations, canLoadMoreRequestingConversations: canLoadMore }) => ({ conversations, canLoadMore }),
  },
};

function watchList(type: ConversationType) {
  const { load, show, fail, loadMore, append, failMore, held } = lists[type];
  /** What the list on show was searched for. */
  let searched: string | undefined;

  const watchFirstPage = watch(
    load,
    function* ({ payload: { keyword, isRefreshing } }) {
      const goBack = wayBack(ScreenName.ListConversation);
      const reply = yield* ask(chat.getConversations, keyword, 0, type);
      const conversations = reply.ok && listOf(reply.body?.conversations);
      if (conversations) {
        searched = keyword;
        return yield* put(show({ conversations, canLoadMore: isFull(conversations) }));
      }
      // Who comes back to it without network, from another app or from a chat, finds it as it was left.
      const kept = yield* select(state => held(state.chatState));
      if ((isRefreshing || keyword === searched) && !reply.status && kept.conversations.length) return yield* put(show(kept));
      yield* put(fail());
      if (isBroken(reply)) {
        if (type === ConversationType.ACTIVE) goBack();
        complain(reply);
      } else if (currentScreen() === ScreenName.ListConversation && (yield* select(isSignedIn))) sayWhy(reply, 'Đã có lỗi xảy ra');
    },
    latest,
  );

  const watchFurtherPage = watch(
    loadMore,
    function* ({ payload: { index } }) {
      const keyword = yield* select(state => state.chatState.keyword);
      const reply = yield* ask(chat.getConversations, keyword, index, type);
      const conversations = reply.ok && listOf(reply.body?.conversations);
      if (conversations) return yield* put(append({ conversations, canLoadMore: isFull(conversations) }));
      yield* put(failMore());
      if (isBroken(reply)) complain(reply);
    },
    { until: [load, show] },
  );

  return watchAll(watchFirstPage, watchFurtherPage);
}

// The open conversation

/** Only the employer asked for last is opened: an answer for another one would lend its conversation the wrong name. */
const watchCheckCanCreateNewConversation = watch(
  chatActions.checkCanCreateNewConversation,
  function* ({ payload: { employer_id, isRefreshing } }) {
    const isHeld = yield* select(state => (isRefreshing || isPlyxMode(state)) && Boolean(state.chatState.conversation));
    const goBack = wayBack();
    const reply = yield* ask(chat.checkCanCreateNewConversation, employer_id);
    if (!reply.ok || !reply.body) {
      yield* put(chatActions.checkCanCreateNewConversationFail());
      if (isHeld && !reply.status) return;
      goBack();
      return complain(reply);
    }
    const { conversation_id, employer } = reply.body;
    yield* showNewestMessages(conversation_id, 0, goBack, isRefreshing);
    if (conversation_id) yield* put(chatActions.maskAsSeenMessage({ conversationID: conversation_id }));
    // The id comes last: with it, what the user writes goes to this conversation.
    yield* put(chatActions.checkCanCreateNewConversationSuccess({ conversation_id, employer }));
  },
  latest,
);

const watchGetConversation = watch(
  chatActions.getConversation,
  ({ payload: { conversationID, index } }) => showNewestMessages(conversationID, index, wayBack()),
  { kind: 'latest', until: [chatActions.checkCanCreateNewConversation] },
);

function* showNewestMessages(
  conversationID: string | undefined,
  index: number,
  goBack: () => void,
  isRefreshing = false,
): SagaGenerator<void> {
  if (!conversationID) {
    yield* put(chatActions.getConversationSuccess({ messages: [], conversation: {} }));
    return;
  }
  const page = yield* askForMessages(conversationID, index, goBack);
  if (!page) {
    yield* put(chatActions.getConversationFail());
    return;
  }
  const { messages, user: employer, conversation } = page;
  yield* put(chatActions.getConversationSuccess({ messages, employer, conversation, canLoadMore: isFull(messages), isRefreshing }));
}

const watchLoadMoreMessage = watch(
  chatActions.loadMoreMessage,
  function* ({ payload: { conversationID, index } }) {
    const page = yield* askForMessages(conversationID, index, wayBack());
    if (!page) return yield* put(chatActions.loadMoreMessageFail());
    yield* put(chatActions.loadMoreMessageSuccess({ messages: page.messages, canLoadMore: isFull(page.messages) }));
  },
  {
    kind: 'latest',
    until: [chatActions.checkCanCreateNewConversation, chatActions.getConversationSuccess, chatActions.resetConversation],
  },
);

function* askForMessages(conversationID: string, index: number, goBack: () => void): SagaGenerator<MessagePage | undefined> {
  const reply = yield* ask(chat.getConversation, conversationID, index);
  const { user, conversation } = reply.body ?? {};
  const messages = listOf(reply.body?.messages);
  if (reply.ok && messages && user && conversation) return { messages, user, conversation };
  if (isBroken(reply)) goBack();
  // Without its newest messages the conversation would look as if there were none.
  if (isBroken(reply) || !index) complain(reply);
}

const watchMaskAsSeenMessage = watch(chatActions.maskAsSeenMessage, function* ({ payload: { conversationID } }) {
  const goBack = wayBack();
  const reply = yield* ask(chat.maskAsSeenMessage, conversationID);
  if (reply.status) return;
  goBack();
  complain(reply);
});

// What the user writes

const watchSendMessage = watch(chatActions.sendMessage, function* ({ payload }) {
  yield* send(payload, yield* select(state => state.chatState.employer_id), wayBack());
});

type Sent = ReturnType<typeof chatActions.sendMessage>['payload'];
function* send(payload: Sent, employer_id: Id, goBack: () => void): SagaGenerator<void> {
  const { message, user_id, conversationID: conversation_id, id: messageId, type: message_type, replyMessageID } = payload;
  const sent = { message, user_id, conversation_id, message_type, reply_message_id: replyMessageID };
  const reply = yield* ask(chat.sendMessage, sent);
  if (reply.body?.success) {
    yield* put(chatActions.sendMessageSuccess({ replyMessageID }));
    yield* put(chatActions.updateMessage({ messageId }));
    return;
  }
  yield* put(chatActions.sendMessageFail());
  // A text waits to be sent again; an answer goes, as its request still has the buttons.
  if (message_type) yield* put(chatActions.takeUnsent({ employer_id, id: messageId }));
  else yield* put(chatActions.keepUnsent({ employer_id, message: onItsWay(message, conversation_id, user_id, messageId) }));
  goBack();
  complain(reply);
}

const begin = (employer_id: Id, message: string) => answerTo(() => chat.createNewConversation(employer_id, message));
/** First texts on their way, by employer: what is written meanwhile belongs to the same conversation. */
const beginnings = new Map<string, ReturnType<typeof begin>>();
atPurge(() => beginnings.clear());

const watchCreateNewConversation = watch(chatActions.createNewConversation, function* ({ payload }) {
  const { message, employer_id, id: messageId } = payload;
  const goBack = wayBack();
  const user_id = yield* select(state => state.chatState.user_id);
  const earlier = beginnings.get(String(employer_id));
  const answer = earlier ?? begin(employer_id, message);
  if (!earlier) beginnings.set(String(employer_id), answer);
  const reply = yield* call(() => answer);
  if (!earlier) beginnings.delete(String(employer_id));
  const { success, conversation_id, record } = reply.body ?? {};
  if (!success || !conversation_id) {
    yield* put(chatActions.keepUnsent({ employer_id, message: onItsWay(message, '', user_id, messageId) }));
    if (success || isLost(reply.status)) goBack();
    return sayWhy(reply, tryAgain);
  }
  if (earlier) return yield* send({ message, user_id, conversationID: conversation_id, id: messageId }, employer_id, goBack);
  const ts = Date.now();
  const about = { c_i: conversation_id, c_c_a: record?.created_at ?? ts, e_i: employer_id, u_i: record?.user_send_id, ts };
  trackChat(gaEvents.USER_REQUEST_CHAT_WITH_TA, about);
  if (String(employer_id) !== String(yield* select(state => state.chatState.employer_id))) return;
  yield* put(chatActions.createNewConversationSuccess({ conversation_id }));
  yield* put(chatActions.updateMessage({ messageId }));
});

// An employer's card

const isEmployer = (data: unknown): data is EmployerProfileInfo => typeof data === 'object' && data !== null && 'id' in data;

const watchGetEmployerProfile = watch(
  chatActions.getEmployerProfile,
  function* ({ payload: { employerId } }) {
    const goBack = wayBack(ScreenName.EmployerProfile);
    const isCard = currentScreen() === ScreenName.EmployerProfile;
    const reply = yield* ask(company.getEmployerProfile, employerId);
    if (reply.ok && isEmployer(reply.data)) return yield* put(chatActions.getEmployerProfileSuccess({ employer: reply.data }));
    yield* put(chatActions.getEmployerProfileFail());
    // The card shows nothing else, whatever the reason.
    if (isCard || isBroken(reply)) goBack();
    sayWhy(reply, tryAgain);
  },
  latest,
);

export const watchChatSagas = watchAll(
  watchAuthenticate,
  watchGetUnreadMessage,
  watchAgreeTerm,
  watchList(ConversationType.ACTIVE),
  watchList(ConversationType.PENDING),
  watchCheckCanCreateNewConversation,
  watchGetConversation,
  watchLoadMoreMessage,
  watchMaskAsSeenMessage,
  watchSendMessage,
  watchCreateNewConversation,
  watchGetEmployerProfile,
);
