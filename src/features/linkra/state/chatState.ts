import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { configs } from '#/services/configs';
import type { Id } from '#/services/dataServices/wire';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import { missingFrom } from '../arrivals';
import type {
  ChatEmployer,
  ChatMessage,
  ConversationListItem,
  ConversationRecord,
  EmployerProfileInfo,
  MessageTypeEnum,
  OnlineStatus,
  SeenMark,
} from '../model';
import { instant } from '../times';

export type ChatState = {
  /** Who the user is to the chat host; empty until it has answered. */
  user_id: Id;
  agree_term: boolean;
  isAuthenticating: boolean;

  conversations: ConversationListItem[];
  isLoadingConversations: boolean;
  isRefreshingListConversation: boolean;
  isLoadMoreListConversation: boolean;
  canLoadMoreListConversation: boolean;
  hasFailedListConversation: boolean;

  requestingConversations: ConversationListItem[];
  isLoadingRequestingConversations: boolean;
  isRefreshingRequestingConversations: boolean;
  isLoadMoreRequestingConversations: boolean;
  canLoadMoreRequestingConversations: boolean;
  hasFailedRequestingConversations: boolean;

  /** Of the first page asked for last; further pages of both lists go on with it. */
  keyword: string;

  /** Whose conversation was opened last. What comes for anybody else comes too late. */
  employer_id: Id;
  /** Empty while the user has no conversation with this employer. */
  conversation_id: string;
  /** An empty record before the first message, and null once the conversation was left. */
  conversation: Partial<ConversationRecord> | null;
  employer: ChatEmployer | null;
  /** The oldest first. */
  messages: ChatMessage[];
  isCheckingCanCreateNewConversation: boolean;
  isLoadingMessage: boolean;
  isLoadingMore: boolean;
  canLoadMoreMessage: boolean;
  isNotShowLoadMore: boolean;
  isMessageSending: boolean;
  isMessageSent: boolean;
  /** What the server did not take, by employer, until the user sends it again. */
  unsent: Record<string, ChatMessage[]>;

  unread_message: number;
  unread_pending_message: number;

  employerProfile: EmployerProfileInfo | null;
  isLoadingEmployerProfile: boolean;
};
const initialState: ChatState = {
  user_id: '',
  agree_term: false,
  isAuthenticating: false,

  conversations: [],
  isLoadingConversations: false,
  isRefreshingListConversation: false,
  isLoadMoreListConversation: false,
  canLoadMoreListConversation: false,
  hasFailedListConversation: false,

  requestingConversations: [],
  isLoadingRequestingConversations: false,
  isRefreshingRequestingConversations: false,
  isLoadMoreRequestingConversations: false,
  canLoadMoreRequestingConversations: false,
  hasFailedRequestingConversations: false,

  keyword: '',

  employer_id: '',
  conversation_id: '',
  conversation: {},
  employer: null,
  messages: [],
  isCheckingCanCreateNewConversation: false,
  isLoadingMessage: false,
  isLoadingMore: false,
  canLoadMoreMessage: false,
  isNotShowLoadMore: false,
  isMessageSending: false,
  isMessageSent: false,
  unsent: {},

  unread_message: 0,
  unread_pending_message: 0,

  employerProfile: null,
  isLoadingEmployerProfile: false,
};

const active = pagedList<ChatState, 'conversations'>({
  list: 'conversations',
  loading: 'isLoadingConversations',
  refreshing: 'isRefreshingListConversation',
  loadingMore: 'isLoadMoreListConversation',
  canLoadMore: 'canLoadMoreListConversation',
});
const pending = pagedList<ChatState, 'requestingConversations'>({
  list: 'requestingConversations',
  loading: 'isLoadingRequestingConversations',
  refreshing: 'isRefreshingRequestingConversations',
  loadingMore: 'isLoadMoreRequestingConversations',
  canLoadMore: 'canLoadMoreRequestingConversations',
});
type FirstPage = PayloadAction<{ isRefreshing: boolean; keyword: string }>;
type Page = PayloadAction<{ conversations: ConversationListItem[]; canLoadMore: boolean }>;
type Counts = PayloadAction<{ unread_message: number; unread_pending_message: number }>;

const pageSize = configs.constant.PAGE_LIMIT_DEFAULT;
const isSame = (one?: Id | null, other?: Id | null) => Boolean(one) && String(one) === String(other);

/** A moment as every screen can read it; nothing for one that cannot be read. */
function momentOf(text?: string) {
  const date = parseISO(text ?? '');
  return isValid(date) ? date.toISOString() : undefined;
}

/**
 * Shows a first page, and after it what both sides have written since it left the server. A message whose answer got lost may have
 * arrived all the same: then it is no longer offered to be sent again. Gives whether older pages stay before it, as the user may be
 * reading them.
 */
function showNewest(state: ChatState, page: ChatMessage[], keepsOlder = false) {
  const unsent = state.unsent[state.employer_id] ?? [];
  const isRefused = ({ id }: ChatMessage) => unsent.some(message => message.id === id);
  const built = [...state.messages.filter(message => message.id && !isRefused(message)), ...unsent];
  const missing = missingFrom(page, built, new Set(state.messages.flatMap(({ _id }) => _id ?? [])));
  if (unsent.length) state.unsent[state.employer_id] = missing.filter(isRefused);
  const isSince = (message: ChatMessage) => message.status !== undefined && !isRefused(message);
  const isNewer = ({ created_at }: ChatMessage) => instant(created_at) >= instant(page.at(-1)?.created_at);
  const since = withoutHeld(page, state.messages).filter(message => message._id && isNewer(message));
  const start = keepsOlder ? state.messages.findIndex(({ _id }) => isSame(_id, page[0]?._id)) : 0;
  const older = state.messages.slice(0, Math.max(start, 0)).filter(message => message._id || missing.includes(message));
  state.messages = [...older, ...page, ...since, ...missing.filter(isSince)];
  return older.length > 0;
}

const withoutHeld = (held: ChatMessage[], messages: ChatMessage[]) =>
  messages.filter(({ _id }) => !held.some(message => isSame(message._id, _id)));

/** Once both sides have written, a request waits for nobody any more. */
function noteAnswer({ conversation, messages }: ChatState) {
  const hasBoth = messages.some(({ user_send_id }) => user_send_id) && messages.some(({ employer_send_id }) => employer_send_id);
  if (conversation && hasBoth) conversation.is_multiple_way = true;
}

function closeConversation(state: ChatState) {
  state.messages = [];
  state.employer = null;
  state.conversation = null;
  state.isNotShowLoadMore = false;
  state.canLoadMoreMessage = false;
  state.isLoadingMore = false;
}

const slice = createSlice({
  name: 'chatState',
  initialState,
  reducers: {
    // The user

    authenticate: state => {
      state.isAuthenticating = true;
    },
    authenticateSuccess: (state, { payload }: PayloadAction<{ user_id: Id; agree_term: boolean }>) => {
      state.isAuthenticating = false;
      state.user_id = payload.user_id;
      state.agree_term = payload.agree_term;
    },
    authenticateFailed: state => {
      state.isAuthenticating = false;
    },
    agreeTerm: () => {},
    agreeTermSuccess: state => {
      state.agree_term = true;
    },
    getUnreadMessage: (_state, _: PayloadAction<{ user_id: Id }>) => {},
    getUnreadMessageSuccess: (state, { payload }: Counts) => {
      state.unread_message = payload.unread_message;
      state.unread_pending_message = payload.unread_pending_message;
    },

    // The lists

    getConversations: (state, { payload: { isRefreshing, keyword } }: FirstPage) => {
      state.keyword = keyword;
      state.isLoadingConversations = !isRefreshing;
      state.isRefreshingListConversation = isRefreshing;
      state.hasFailedListConversation = false;
      active.failMore(state);
    },
    getConversationsSuccess: (state, { payload }: Page) => active.show(state, payload.conversations, payload.canLoadMore),
    getConversationFailed: state => {
      active.show(state, []);
      state.hasFailedListConversation = true;
    },
    loadMoreConversations: (state, _: PayloadAction<{ index: number }>) => {
      active.startMore(state);
    },
    loadMoreConversationsSuccess: (state, { payload }: Page) => active.append(state, payload.conversations, payload.canLoadMore),
    loadMoreConversationsFail: state => active.failMore(state),

    getRequestingConversations: (state, { payload: { isRefreshing, keyword } }: FirstPage) => {
      state.keyword = keyword;
      state.isLoadingRequestingConversations = !isRefreshing;
      state.isRefreshingRequestingConversations = isRefreshing;
      state.hasFailedRequestingConversations = false;
      pending.failMore(state);
    },
    getRequestingConversationsSuccess: (state, { payload }: Page) => pending.show(state, payload.conversations, payload.canLoadMore),
    getRequestingConversationFailed: state => {
      pending.show(state, []);
      state.hasFailedRequestingConversations = true;
    },
    loadMoreRequestingConversations: (state, _: PayloadAction<{ index: number }>) => {
      pending.startMore(state);
    },
    loadMoreRequestingConversationsSuccess: (state, { payload }: Page) => pending.append(state, payload.conversations, payload.canLoadMore),
    loadMoreRequestingConversationsFail: state => pending.failMore(state),

    // The open conversation

    checkCanCreateNewConversation: (state, { payload }: PayloadAction<{ employer_id: Id; isRefreshing: boolean }>) => {
      // Nothing of one employer may stand, or be answered, under the name of the next.
      if (!isSame(state.employer_id, payload.employer_id)) {
        closeConversation(state);
        state.conversation_id = '';
        state.isCheckingCanCreateNewConversation = true;
      }
      // What the server has by now, the page that is asked for will hold.
      for (const message of state.messages) if (message.status === configs.statusSendMessage.isSent) delete message.status;
      state.employer_id = payload.employer_id;
      state.isLoadingMessage = false;
      state.isLoadingMore = false;
      // A refresh does not uncover what is still loading.
      state.isCheckingCanCreateNewConversation ||= !payload.isRefreshing;
    },
    checkCanCreateNewConversationSuccess: (
      state,
      { payload }: PayloadAction<{ conversation_id?: string | null; employer?: ChatEmployer }>,
    ) => {
      state.isCheckingCanCreateNewConversation = false;
      state.conversation_id = payload.conversation_id || '';
      state.employer = payload.employer ?? state.employer;
    },
    checkCanCreateNewConversationFail: state => {
      state.isCheckingCanCreateNewConversation = false;
    },

    getConversation: (state, _: PayloadAction<{ conversationID: string; index: number }>) => {
      state.isLoadingMessage = true;
      state.canLoadMoreMessage = false;
    },
    getConversationSuccess: (
      state,
      {
        payload,
      }: PayloadAction<{
        messages: ChatMessage[];
        employer?: ChatEmployer;
        conversation: Partial<ConversationRecord>;
        canLoadMore?: boolean;
        isRefreshing?: boolean;
      }>,
    ) => {
      state.isLoadingMessage = false;
      state.isLoadingMore = false;
      state.employer = payload.employer ?? state.employer;
      state.conversation = payload.conversation;
      if (showNewest(state, payload.messages, payload.isRefreshing)) return;
      state.isNotShowLoadMore = payload.messages.length < pageSize;
      state.canLoadMoreMessage = payload.canLoadMore ?? false;
    },
    getConversationFail: state => {
      state.isLoadingMessage = false;
    },
    loadMoreMessage: (state, _: PayloadAction<{ conversationID: string; index: number }>) => {
      state.isLoadingMore = true;
    },
    loadMoreMessageSuccess: (state, { payload }: PayloadAction<{ messages: ChatMessage[]; canLoadMore: boolean }>) => {
      state.isNotShowLoadMore = payload.messages.length < pageSize;
      // What was written since the app counted has moved some of them into this page.
      state.messages.unshift(...withoutHeld(state.messages, payload.messages));
      state.isLoadingMore = false;
      state.canLoadMoreMessage = payload.canLoadMore;
    },
    loadMoreMessageFail: state => {
      state.isLoadingMore = false;
    },
    resetConversation: closeConversation,
    maskAsSeenMessage: (_state, _: PayloadAction<{ conversationID: string }>) => {},

    // What the user writes

    addMessage: (state, { payload }: PayloadAction<{ message: ChatMessage }>) => {
      state.messages.push(payload.message);
    },
    sendMessage: (
      state,
      _: PayloadAction<{
        message: string;
        user_id: Id;
        conversationID: string;
        id: number;
        type?: MessageTypeEnum;
        replyMessageID?: string;
      }>,
    ) => {
      state.isMessageSending = true;
    },
    sendMessageSuccess: (state, { payload: { replyMessageID } }: PayloadAction<{ replyMessageID?: string }>) => {
      state.isMessageSent = true;
      state.isMessageSending = false;
      for (const message of state.messages) if (isSame(message._id, replyMessageID)) message.is_responded = true;
      noteAnswer(state);
    },
    sendMessageFail: state => {
      state.isMessageSending = false;
      state.isMessageSent = false;
    },
    /** The server has the message. */
    updateMessage: (state, { payload }: PayloadAction<{ messageId: number }>) => {
      const sent = state.messages.find(({ id }) => id === payload.messageId);
      if (sent) sent.status = configs.statusSendMessage.isSent;
    },
    keepUnsent: (state, { payload: { employer_id, message } }: PayloadAction<{ employer_id: Id; message: ChatMessage }>) => {
      // A page that was loaded meanwhile may have brought it: then only the answer got lost.
      const isReplaced = isSame(state.employer_id, employer_id) && !state.messages.some(({ id }) => id === message.id);
      const copies = isReplaced ? state.messages.filter(({ _id }) => _id) : [];
      if (missingFrom(copies, [message], new Set()).length) state.unsent[employer_id] = [...(state.unsent[employer_id] ?? []), message];
    },
    takeUnsent: (state, { payload: { employer_id, id } }: PayloadAction<{ employer_id: Id; id?: number }>) => {
      state.unsent[employer_id] = state.unsent[employer_id]?.filter(message => message.id !== id) ?? [];
      state.messages = state.messages.filter(message => !message.id || message.id !== id);
    },
    createNewConversation: (_state, _: PayloadAction<{ message: string; employer_id: Id; id: number }>) => {},
    createNewConversationSuccess: (state, { payload }: PayloadAction<{ conversation_id: string }>) => {
      state.conversation_id = payload.conversation_id;
      if (state.conversation) state.conversation._id = payload.conversation_id;
    },

    // What the chat host tells by itself

    updateConversation: (state, { payload: { message } }: PayloadAction<{ message: ChatMessage }>) => {
      // Until a conversation has opened, or begun with the first text, only the employer tells that it belongs there.
      const isOwn = state.conversation_id
        ? isSame(message.conversation, state.conversation_id)
        : isSame(message.employer_send_id, state.employer_id);
      if (!isOwn) return;
      // A page that was on its way may have brought it before.
      state.messages.push(...withoutHeld(state.messages, [message]));
      noteAnswer(state);
    },
    updateSeenMessage: ({ conversation }, { payload: { data } }: PayloadAction<{ data: SeenMark }>) => {
      const time = momentOf(data.time);
      if (conversation && time && isSame(conversation._id, data.conversation_id)) conversation.last_seen_employer_message = { time };
    },
    updateConversations: (state, { payload: { data } }: PayloadAction<{ data: OnlineStatus }>) => {
      const listed = [...state.conversations, ...state.requestingConversations];
      const employers: ChatEmployer[] = listed.filter(({ conversation }) => isSame(conversation?._id, data.conversation_id));
      if (state.employer && isSame(state.conversation_id, data.conversation_id)) employers.push(state.employer);
      for (const employer of employers) {
        employer.online = data.online ?? employer.online;
        employer.last_online = momentOf(data.last_online) ?? employer.last_online;
      }
    },

    // An employer's card

    getEmployerProfile: (state, _: PayloadAction<{ employerId: Id }>) => {
      state.isLoadingEmployerProfile = true;
    },
    getEmployerProfileSuccess: (state, { payload }: PayloadAction<{ employer: EmployerProfileInfo }>) => {
      state.isLoadingEmployerProfile = false;
      state.employerProfile = payload.employer;
    },
    getEmployerProfileFail: state => {
      state.isLoadingEmployerProfile = false;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const chatState = slice.reducer;
export const chatActions = slice.actions;
