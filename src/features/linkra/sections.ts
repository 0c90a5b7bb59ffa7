import { configs } from '#/services/configs';
import type { Id } from '#/services/dataServices/wire';
import type { ChatMessage, ConversationRecord } from './model';
import { instant } from './times';

export type DisplayItem = {
  message: ChatMessage;
  /** Set when the user wrote it. */
  isMe?: Id;
  time: string;
  /** The newest of several messages of one sender in a row. */
  renderAvar: boolean;
  /** How far it has come; 4 for what the server has sent. */
  isShowIcon: number;
  isSeen: boolean;
  /** The newest of the user's messages that the employer has read. */
  isShowAvatar: boolean;
};
/** `title` is the time of its oldest message. */
export type Section = { title: string; data: DisplayItem[] };

const span = 5 * 60 * 1000;
const fromServer = 4;

/** Groups messages, kept oldest first, into sections that reach back five minutes at most. Both come newest first. */
export function tranformData(messages: ChatMessage[], conversation?: Partial<ConversationRecord> | null): Section[] {
  const sections: Section[] = [];
  const readUntil = instant(conversation?.last_seen_employer_message?.time);
  let hasMarker = false;
  for (const message of messages.toReversed()) {
    const { created_at: time, user_send_id: isMe, status: isShowIcon = fromServer } = message;
    const isSeen = instant(time) < readUntil && isShowIcon !== configs.statusSendMessage.isSending;
    const isShowAvatar: boolean = Boolean(isMe) && isSeen && !hasMarker;
    hasMarker ||= isShowAvatar;

    const current = sections.at(-1);
    const joins = current && instant(time) + span >= instant(current.data[0].time);
    const renderAvar = !joins || current.data.at(-1)?.isMe !== isMe;
    const item = { message, isMe, time, renderAvar, isShowIcon, isSeen, isShowAvatar };
    if (joins) {
      current.data.push(item);
      current.title = time;
    } else sections.push({ title: time, data: [item] });
  }
  return sections;
}
