import { gaEvents } from '#/services/analytics';
import type { Id } from '#/services/dataServices/wire';
import type { ChatMessage, ConversationRecord } from './model';
import { instant } from './times';
import { trackChat } from './tracking';

type Open = { conversation: Partial<ConversationRecord> | null; messages: ChatMessage[] };

/** Whether the employer has asked for this conversation and the user has yet to answer. */
export const isRequest = ({ conversation, messages }: Open, employer_id: Id) =>
  String(conversation?.employer_id) === String(employer_id) && !conversation?.is_multiple_way && Boolean(messages.at(-1)?.employer_send_id);

/** Whether the user had read the conversation before; opening it does not count. */
export const wasRead = ({ conversation }: Open) => instant(conversation?.last_seen_user_message?.time) > instant(conversation?.created_at);

export function trackRequestRead({ conversation }: Open) {
  trackChat(gaEvents.USER_READ_REQUEST_CONVERSATION, {
    c_i: conversation?._id,
    c_c_a: instant(conversation?.created_at),
    e_i: conversation?.employer_id,
    u_i: conversation?.user_id,
    ts: Date.now(),
  });
}
