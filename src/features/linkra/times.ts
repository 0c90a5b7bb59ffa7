import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import type { ConversationRecord } from './model';

/** A moment in milliseconds; NaN for one that is missing or cannot be read. */
export const instant = (time?: string) => Date.parse(time ?? '');

/** "5 minutes ago" */
export function timeAgo(time?: string) {
  const age = Date.now() - instant(time);
  if (Number.isNaN(age)) return '';
  // The server's clock may be a little ahead.
  return age < 60_000 ? 'just now' : formatDistanceToNowStrict(instant(time), { addSuffix: true });
}

/** Whether the user has read up to the latest message. */
export const isRead = ({ last_update, last_seen_user_message }: Partial<ConversationRecord>) =>
  instant(last_update) <= instant(last_seen_user_message?.time);
