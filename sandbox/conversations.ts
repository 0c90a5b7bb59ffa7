/*
 * Keeps the chats between users and employers and derives from them what lists, badges and
 * notifications show. Messages are appended by `writeMessage`, which also moves the writer's
 * last-seen time; unread counts and last messages are computed from that stored state when asked
 * for. A notification quotes the newest stored message, so an emitted message has to be kept
 * before the user is notified of it.
 */
import type { ChatEmployer, ChatMessage, ConversationListItem, ConversationRecord } from '#/features/linkra/model';
import { anyRecord, isRecord, optional, text } from './check';
import type { Account, State } from './state';
import { find } from './views';

type Viewer = { state: State; url: (path: string) => string };

/** 1 is plain text; 2 asks for the user's desired job, 3 shares it and 4 declines. */
export type MessageType = 1 | 2 | 3 | 4;
/** Times are texts that sort. */
export type Message = ChatMessage & { _id: string; message_type: MessageType };
/**
 * Each side has its own last-seen time. They can be compared with message times as plain texts
 * because both come from `toISOString`.
 */
export type Conversation = {
  _id: string;
  employer_id: number;
  user_id: number;
  created_at: string;
  last_seen_user_message: { time: string };
  last_seen_employer_message: { time: string };
  /** The oldest first. */
  messages: Message[];
};

/**
 * Sorts before the time of any message written today, so employer messages in a fresh conversation
 * count as unread.
 */
const NEVER = new Date(0).toISOString();

export const createConversation = (_id: string, user_id: number, employer_id: number, at = new Date()): Conversation => ({
  _id,
  employer_id,
  user_id,
  created_at: at.toISOString(),
  last_seen_user_message: { time: NEVER },
  last_seen_employer_message: { time: NEVER },
  messages: [],
});

/**
 * Whichever send id is set tells who writes.
 */
type Words = Pick<Message, 'message_body' | 'message_type' | 'user_send_id' | 'employer_send_id'>;
/**
 * Changes the conversation in place and returns the stored message itself, not a copy.
 */
export function writeMessage(conversation: Conversation, words: Words, at = new Date()): Message {
  const { messages, _id } = conversation;
  const time = at.toISOString();
  // Built before the push, because id and `is_first` depend on the old length: with two messages
  // in "c7" the next is "c7-3". Ids stay unique as long as messages are not removed.
  const message: Message = {
    ...words,
    _id: `${_id}-${messages.length + 1}`,
    conversation: _id,
    message_body_raw: words.message_body,
    is_first: !messages.length,
    is_responded: false,
    created_at: time,
    updated_at: time,
    __v: 0,
  };
  messages.push(message);
  // Whoever writes has read what came before.
  const seen = words.user_send_id ? conversation.last_seen_user_message : conversation.last_seen_employer_message;
  // `seen` is the conversation's own object, so this assignment updates the conversation.
  seen.time = time;
  return message;
}

/**
 * The comparison is strict: seen at 10:00, employer messages of 09:59, 10:00 and 10:01 give 1.
 */
export const unreadIn = ({ messages, last_seen_user_message }: Conversation) =>
  messages.filter(({ employer_send_id, created_at }) => employer_send_id && created_at > last_seen_user_message.time).length;

/** Members of the Plyx edition keep requests apart until they answer. */
export const isPending = ({ messages }: Conversation, user: Account) =>
  user.professional !== undefined && !messages.some(({ user_send_id }) => user_send_id);

/** A conversation without its messages. */
export const conversationRecord = ({ messages, ...conversation }: Conversation): ConversationRecord => ({
  ...conversation,
  is_multiple_way: messages.some(({ user_send_id }) => user_send_id) && messages.some(({ employer_send_id }) => employer_send_id),
  last_message: messages.at(-1)?.message_body ?? '',
  last_update: messages.at(-1)?.created_at,
});

/**
 * An employer that no company has leaves just the id in the entry.
 */
export const conversationListItem = (conversation: Conversation, viewer: Viewer): ConversationListItem => ({
  ...(chatEmployer(conversation.employer_id, viewer) ?? { id: conversation.employer_id }),
  count_unread: unreadIn(conversation),
  conversation: conversationRecord(conversation),
});

/** An employer as the chat host knows them. */
export function chatEmployer(employerId: number, { state, url }: Viewer): ChatEmployer | undefined {
  const company = state.companies.find(({ employers }) => find(employers, employerId));
  const employer = company && find(company.employers, employerId);
  if (!company || !employer) return undefined;
  // Traits follow from the id, so they are the same at each call. Employer 5016 has no uploaded
  // avatar, is online, was last seen 16 hours ago, is banned and responds to 96%.
  return {
    id: employer.id,
    fullname: employer.fullname,
    avatar: url(employer.avatar),
    is_uploaded_avatar: employer.id % 4 !== 0,
    position: employer.position,
    company: { id: company.id, name: company.name, logo: url(`/files/logo/${company.id}.svg`), isPremium: company.is_premium },
    online: employer.id % 3 === 0,
    last_online: new Date(Date.now() - (employer.id % 50) * 60 * 60 * 1000).toISOString(),
    is_ban: employer.id === 5016,
    is_disabled: employer.id === 5012,
    employer_pro: employer.is_pro,
    response_rate: `Tỷ lệ phản hồi ${80 + (employer.id % 20)}%`,
  };
}

/** Keeps a message that a test sends in an employer's name, so that the lists know it too. */
export function keepEmitted({ conversations }: State, data: unknown) {
  // Data without a message record, or for an unknown conversation, passes through unchanged and is
  // not stored.
  const message = isRecord(data) ? data.message : undefined;
  if (!isRecord(message)) return data;
  const conversation = conversations.find(({ _id }) => _id === message.conversation);
  if (!conversation) return data;
  // Stored as the employer's whatever the data says; types other than 2 become 1. A body that is
  // neither text nor absent throws `Malformed`.
  const kept = writeMessage(conversation, {
    message_body: optional(text).read(message.message_body, 'message_body') ?? '',
    message_type: message.message_type === 2 ? 2 : 1,
    employer_send_id: conversation.employer_id,
  });
  // Fields given in the data win over the generated ones in what is sent, while the stored message
  // keeps its own.
  return { conversation: { _id: conversation._id }, ...anyRecord.read(data, 'data'), message: { ...kept, ...message } };
}

/** The user is looking at something else: the message shows among the notifications. */
export function notifyOfMessage({ conversations, companies, nextId }: State, user: Account, news: unknown) {
  // Just the conversation id is read from the news. An unknown conversation, or one of another
  // user, is ignored silently.
  const message = isRecord(news) ? news.message : undefined;
  const conversation = isRecord(message) && conversations.find(({ _id, user_id }) => _id === message.conversation && user_id === user.id);
  if (!conversation) return;
  const { employer_id, messages } = conversation;
  const employers = companies.flatMap(company => company.employers);
  // Put in front, so the newest comes first. `nextId` is called detached from the state and must
  // not rely on `this`.
  user.notifications.unshift({
    id: nextId(),
    headings: `${find(employers, employer_id)?.fullname} vừa nhắn tin cho bạn`,
    contents: messages.at(-1)?.message_body ?? '',
    viewed: 0,
    created_at: new Date(),
    payload: { type: 'screen', screen_name: 'Conversation', employer_id },
  });
}
