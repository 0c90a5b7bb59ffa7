import { device } from '#/platform/device';
import { configs } from '#/services/configs';
import { getAccessToken } from './accessToken';
import { download } from './download';
import { fetchWithTimeout, withinLimit } from './fetchWithTimeout';
import { buildForm, type FormFields } from './form';
import { checkUser, obeyStatus } from './specialStatus';
import { app } from './surroundings';

/** The HTTP status with the body as the server sent it. */
export type ApiResult<Body = ApiBody> = { status: number; body: Body };

/** The body of the main API. Some replies hold further keys beside `data`. */
export type ApiBody<Data = unknown> = { status: 'success' | 'failed'; message?: string; data?: Data };

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
export type Root = 'main' | 'v2' | 'blog';

/** How a request fails: 1 without a readable reply, 2 when the app could not act on the reply. */
export class RequestError extends Error {
  readonly msg: string;
  constructor(readonly err: 1 | 2) {
    const msg = err === 1 ? 'Vui lòng kiểm tra kết nối mạng' : 'Phiên làm việc hết hạn';
    super(msg);
    this.msg = msg;
  }
}

export const request = {
  /** A JSON request. */
  sendRequest: <Body = ApiBody>(path: string, record: object | null, method: Method, root: Root = 'main') =>
    reporting(() => sendJson<Body>(path, record, method, root)),

  /** For what the app asks by itself, whatever the user is doing: nobody hears that no reply came. */
  sendRequestWithSilent: <Body = ApiBody>(path: string, method: Method, record: object | null = null) =>
    failing(() => sendJson<Body>(path, record, method, 'main')),

  fetchFormData: <Body = ApiBody>(form: FormFields, path: string) => reporting(() => sendForm<Body>(form, path)),

  /** For callers that tell the user of a failure themselves. */
  fetchFormDataWithSilent: <Body = ApiBody>(form: FormFields, path: string) => failing(() => sendForm<Body>(form, path)),

  /** A refused sign-in to the chat is renewed once, then the same request goes out again; not for the renewal itself. */
  sendRequestChat: <Body>(path: string, record: object | null, method: Method, { renews = true } = {}) =>
    reporting(async (): Promise<ApiResult<Body>> => {
      const token = getAccessToken();
      const headers = { ...jsonHeaders(), Authorization: 'Bearer', ssotoken: token };
      const options = { method, headers, body: json(method, record) };
      const send = () => fetchWithTimeout(`${configs.constant.HOST_NAME_CHAT}/api/user${path}`, options);
      const reply = await send();
      if (reply.status !== 401 || !renews || !token || token !== getAccessToken()) return read(reply);
      await app.reAuthLinkra();
      const second = await send();
      checkUser(second.status, token);
      return read(second);
    }),

  /** A record for the tracking host, whose reply nobody reads. */
  sendRequestTA: (path: string, record: object, method: Method) =>
    failing(async (): Promise<ApiResult<Response>> => {
      const options = { method, headers: jsonHeaders(), body: json(method, record) };
      const body = await fetchWithTimeout(configs.constant.HOST_NAME_TA + path, options);
      return { status: body.status, body };
    }),

  download,
};

function roots(): Record<Root, string> {
  const { HOST_NAME, API_VERSION, BLOG_HOST } = configs.constant;
  return { main: `${HOST_NAME}/v${API_VERSION}`, v2: `${HOST_NAME}/v2`, blog: BLOG_HOST };
}

const sender = (platform: 1 | 2) => ({
  Accept: 'application/json',
  'Device-ID': device.uniqueId(),
  Platform: String(platform),
  'App-Version': device.appVersion,
});
const jsonHeaders = () => ({ ...sender(device.isAndroid ? 1 : 2), 'Content-Type': 'application/json' });
const bearer = (token: string) => ({ Authorization: `Bearer ${token}` });
const json = (method: Method, record: object | null) => (method === 'GET' ? undefined : JSON.stringify(record));

/** Only here the special statuses act on the app, and never those of the blog. */
async function sendJson<Body>(path: string, record: object | null, method: Method, root: Root): Promise<ApiResult<Body>> {
  const token = getAccessToken();
  const own = root !== 'blog';
  const headers = { ...jsonHeaders(), ...(own && bearer(token)) };
  const reply = await fetchWithTimeout(roots()[root] + path, { method, headers, body: json(method, record) });
  if (own) acting(() => obeyStatus(reply.status, path, token));
  return read(reply);
}

/** The largest file that may be sent, over a slow mobile net. */
const longestUpload = 180_000;

async function sendForm<Body>(fields: FormFields, path: string): Promise<ApiResult<Body>> {
  // The server counts the two systems the other way round here. `fetch` adds the content type with its boundary.
  const token = getAccessToken();
  const headers = { ...sender(device.isAndroid ? 2 : 1), ...bearer(token) };
  const body = await buildForm(fields);
  const reply = await fetchWithTimeout(roots().main + path, { method: 'POST', headers, body }, longestUpload);
  checkUser(reply.status, token);
  return read(reply);
}

const read = async <Body>(reply: Response): Promise<ApiResult<Body>> => ({
  status: reply.status,
  body: await withinLimit(reply.json()),
});

function acting(act: () => void) {
  try {
    act();
  } catch {
    throw new RequestError(2);
  }
}

async function failing<T>(work: () => Promise<T>) {
  try {
    return await work();
  } catch (error) {
    throw error instanceof RequestError ? error : new RequestError(1);
  }
}

async function reporting<T>(work: () => Promise<T>) {
  try {
    return await failing(work);
  } catch (error) {
    app.showMessage('Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại');
    throw error;
  }
}
