import { configs } from '#/services/configs';
import { watchUser } from '#/services/http/lateness';
import { isLost } from '#/services/http/replies';
import { type ApiBody, type ApiResult, RequestError } from '#/services/http/request';
import { atPurge } from './purge';

/** What is on its way, or without an answer: then the server may have taken it all the same. Each with the question whether it has. */
const unanswered = new Map<string, () => Promise<ApiResult | undefined>>();
atPurge(() => unanswered.clear());

/**
 * Who sends the same again after a lost answer does not have it twice: `look` asks the server first, and `isThere` reads its answer.
 * Without it, a success says so.
 */
export async function sendOnce<Body extends ApiBody>(
  what: object,
  send: () => Promise<ApiResult>,
  look: () => Promise<ApiResult<Body>>,
  isThere: (body: Body) => boolean | undefined = ({ status }) => status === configs.success,
): Promise<ApiResult> {
  const key = JSON.stringify(what);
  const hasUserChanged = watchUser();
  const found = await unanswered.get(key)?.();
  if (hasUserChanged()) throw new RequestError(2);
  if (!unanswered.has(key))
    unanswered.set(key, async () => {
      const reply = await look();
      return isLost(reply.status) || isThere(reply.body) ? reply : undefined;
    });
  const reply = found ?? (await send());
  // A gateway that gave up waiting does not know either.
  if (!isLost(reply.status)) unanswered.delete(key);
  return reply;
}
