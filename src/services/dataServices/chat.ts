import type { ChatEmployer, ChatMessage, ConversationListItem, MessagePage } from '#/features/linkra/model';
import { getAccessToken } from '#/services/http/accessToken';
import { request } from '#/services/http/request';
import { type ChatReply, type Id, path, query } from './wire';

const get = <More>(address: string) => request.sendRequestChat<ChatReply<More>>(address, null, 'GET');
const post = <More>(address: string, record = {}) => request.sendRequestChat<ChatReply<More>>(address, record, 'POST');

type Message = {
  message: unknown;
  user_id: Id;
  conversation_id: Id;
  message_type?: Id;
  reply_message_id?: Id | null;
};

export const chat = {
  /** The transport renews a refused sign-in with this very operation, which must then not be renewed in turn. */
  authenticate: (options?: { renews: boolean }) =>
    request.sendRequestChat<ChatReply<{ user: { id: number; agree_term: boolean } }>>('/authenticate', {}, 'POST', options),
  getConversations: (keyword?: string, cursor_index = 0, type?: Id) =>
    get<{ conversations: ConversationListItem[] }>(query('/conversations', { cursor_index, keyword }, { type })),
  getConversation: (id: Id, cursor_index?: Id) => get<MessagePage>(query(path`/conversations/${id}`, { cursor_index, fetch_user: 'true' })),
  sendMessage: ({ message, user_id, conversation_id, message_type, reply_message_id }: Message) =>
    post(path`/conversations/${conversation_id}/send-message`, {
      message,
      user_id: String(user_id),
      token: getAccessToken(),
      message_type: message_type || undefined,
      reply_message_id: reply_message_id || undefined,
    }),
  getUnreadMessage: (user_id: Id) =>
    post<{ count: number; count_unread_pending: number }>('/conversations/unread-conversation', { user_id }),
  maskAsSeenMessage: (id: Id) => post(path`/conversations/${id}/mark-as-seen`),
  checkCanCreateNewConversation: (employer_id: Id) =>
    get<{ conversation_id: string; employer: ChatEmployer }>(query('/conversations/find-conversation', { employer_id })),
  createNewConversation: (employer_id: Id, message: string) =>
    post<{ conversation_id: string; record: ChatMessage }>('/conversations/start-new-conversation', {
      employer_id: String(employer_id),
      message: String(message),
    }),
  agreeTerm: () => post('/agree-term'),
  checkEmployerStatus: (employerId: Id) => get<{ active: boolean }>(path`/get-status/employer/${employerId}`),
};
