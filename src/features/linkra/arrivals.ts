import type { ChatMessage } from './model';
import { instant } from './times';

/** How far the clocks of a phone and of the server may be apart. */
const tolerance = 60_000;

/**
 * Of the messages built on the phone, those that a page of the server's does not hold. The server's copies have ids of
 * their own, so text and time tell them. `known` are the ids of what was there before the page, which is no copy.
 */
export function missingFrom(page: ChatMessage[], built: ChatMessage[], known: Set<ChatMessage['_id']>) {
  const copies = page.filter(({ _id, user_send_id }) => user_send_id && !known.has(_id));
  return built.filter(({ id = 0, message_body }) => {
    const found = copies.findIndex(copy => copy.message_body === message_body && instant(copy.created_at) > id - tolerance);
    if (found >= 0) copies.splice(found, 1);
    return found < 0;
  });
}
