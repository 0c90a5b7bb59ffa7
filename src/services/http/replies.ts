import { configs } from '#/services/configs';
import type { ApiResult } from './request';
import { app } from './surroundings';

type Judged<Data> = { status?: string; success?: boolean; message?: string; data?: Data };

/** Whether the server did what was asked, with its text and its payload. The chat says `success` in place of `status`. */
export function readReply<Data, Body>({ status, body }: ApiResult<Judged<Data> & Body>) {
  const ok = status === 200 && (body?.status === configs.success || body?.success === true);
  return { ok, message: body?.message, data: body?.data, body };
}

/** Tells the user why the server refused, in the server's own words. */
export function showRefusal({ body }: ApiResult<{ message?: string }>, wordless?: string) {
  const message = body?.message || wordless;
  if (message) app.showMessage(message);
}
