import { anyRecord, isRecord, optional, text } from './check';
import type { Account, State } from './state';
import { find } from './views';

/** 1 is plain text; 2 asks for the user's desired job, 3 shares it and 4 declines. */
export type MessageType = 1 | 2 | 3 | 4;
export type Message = {
  _id: string;
  conversation: string;
  message_body: string;
  message_body_raw: string;
  message_type: MessageType;
  user_send_id?: number;
  employer_send_id?: number;
  is_first: boolean;
  is_responded: boolean;
  created_at: Date;
  updated_at: Date;
  __v: number;
};
export type Conversation = {
  _id: string;
  employer_id: number;
  user_id: number;
  created_at: Date;
  last_seen_user_message: { time: Date };
  last_seen_employer_message: { time: Date };
  messages: Message[];
};

const NEVER = new Date(0);

export const createConversation = (_id: string, user_id: number, employer_id: number, created_at = new Date()): Conversation => ({
  _id,
  employer_id,
  user_id,
  created_at,
  last_seen_user_message: { time: NEVER },
  last_seen_employer_message: { time: NEVER },
  messages: [],
});

type Words = Pick<Message, 'message_body' | 'message_type'> & Partial<Pick<Message, 'user_send_id' | 'employer_send_id'>>;
export function writeMessage(conversation: Conversation, words: Words, at = new Date()): Message {
  const { messages, _id } = conversation;
  const message: Message = {
    ...words,
    _id: `${_id}-${messages.length + 1}`,
    conversation: _id,
    message_body_raw: words.message_body,
    is_first: !messages.length,
    is_responded: false,
    created_at: at,
    updated_at: at,
    __v: 0,
  };
  messages.push(message);
  // Whoever writes has read what came before.
  const seen = words.user_send_id ? conversation.last_seen_user_message : conversation.last_seen_employer_message;
  seen.time = at;
  return message;
}

export const unreadIn = ({ messages, last_seen_user_message }: Conversation) =>
  messages.filter(({ employer_send_id, created_at }) => employer_send_id && created_at > last_seen_user_message.time).length;

/** Members of the Plyx edition keep requests apart until they answer. */
export const isPending = ({ messages }: Conversation, user: Account) =>
  user.professional !== undefined && !messages.some(({ user_send_id }) => user_send_id);

/** An employer as the chat host knows them. */
export function chatEmployer({ companies }: State, employerId: number, url: (path: string) => string) {
  const company = companies.find(({ employers }) => find(employers, employerId));
  const employer = company && find(company.employers, employerId);
  if (!company || !employer) return undefined;
  return {
    id: employer.id,
    fullname: employer.fullname,
    avatar: url(employer.avatar),
    is_uploaded_avatar: employer.id % 4 !== 0,
    position: employer.position,
    company: { id: company.id, name: company.name, logo: url(`/files/logo/${company.id}.svg`), isPremium: company.is_premium },
    online: employer.id % 3 === 0,
    last_online: new Date(Date.now() - (employer.id % 50) * 60 * 60 * 1000),
    is_ban: false,
    is_disabled: employer.id === 5012,
    employer_pro: employer.is_pro,
    response_rate: 80 + (employer.id % 20),
  };
}

/** Keeps a message that a test sends in an employer's name, so that the lists know it too. */
export function keepEmitted({ conversations }: State, data: unknown) {
  const message = isRecord(data) ? data.message : undefined;
  if (!isRecord(message)) return data;
  const conversation = conversations.find(({ _id }) => _id === message.conversation);
  if (!conversation) return data;
  const kept = writeMessage(conversation, {
    message_body: optional(text).read(message.message_body, 'message_body') ?? '',
    message_type: message.message_type === 2 ? 2 : 1,
    employer_send_id: conversation.employer_id,
  });
  return { conversation: { _id: conversation._id }, ...anyRecord.read(data, 'data'), message: { ...kept, ...message } };
}
