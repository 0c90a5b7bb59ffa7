import { isLost } from '#/services/http/replies';
import type { ApiResult } from '#/services/http/request';
import { atPurge } from './purge';

/** What is on its way, or without an answer: then the server may have taken it all the same. Each with its `find`. */
const unanswered = new Map<string, () => Promise<ApiResult | undefined>>();
atPurge(() => unanswered.clear());

/**
 * Who sends the same again after a lost answer does not have it twice: `find` asks the server first, and gives its reply if it is
 * there, or if that cannot be told.
 */
export async function sendOnce(what: object, find: () => Promise<ApiResult | undefined>, send: () => Promise<ApiResult>) {
  const key = JSON.stringify(what);
  const found = await unanswered.get(key)?.();
  if (!unanswered.has(key)) unanswered.set(key, find);
  const reply = found ?? (await send());
  // A gateway that gave up waiting does not know either.
  if (!isLost(reply.status)) unanswered.delete(key);
  return reply;
}
