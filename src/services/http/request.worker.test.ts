import { dataServices } from '#/services/dataServices';
import { navActions } from '#/services/store/navState';
import { readReply } from './replies';
import { request } from './request';
import { connectTransport } from './surroundings';

const mockDispatch = jest.fn();
const mockReset = jest.fn();
let mockToken = '';
let mockRoutes = ['Home'];
jest.mock('#/services/store/current', () => ({
  getState: () => ({ authState: { accessToken: mockToken }, userSeniorState: {} }),
  dispatch: (action: unknown) => mockDispatch(action),
}));
jest.mock('#/services/navigation', () => ({
  currentScreen: () => mockRoutes.at(-1),
  getStateNavigation: () => ({ routes: mockRoutes.map(name => ({ name })) }),
  reset: (name: string) => mockReset(name),
}));

const showMessage = jest.fn();
const openLink = jest.fn();
const logout = jest.fn(() => {
  mockToken = '';
});
connectTransport({
  showMessage,
  logout,
  openLink,
  reAuthLinkra: () => dataServices.chat.authenticate({ renews: false }),
  checkStoragePermission: async () => 'granted',
});

const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';
const expired = 'Phiên đăng nhập hết hạn, vui lòng đăng nhập lại!';
const locked = 'Tài khoản của bạn đã bị khoá!';

let sent: Request[] = [];
let answer: (asked: Request) => Response | Promise<Response>;
const answerWith = (status: number, body = '{"status":"failed"}') => {
  answer = () => new Response(body, { status });
};
const local = fetch;

beforeEach(() => {
  jest.clearAllMocks();
  sent = [];
  mockToken = 'T1';
  mockRoutes = ['Home'];
  answerWith(200, '{"status":"success","data":1}');
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    if (String(url).startsWith('data:')) return local(url);
    const asked = new Request(String(url), options);
    sent.push(asked.clone());
    return answer(asked);
  });
});

test('only the own servers learn who the user is', async () => {
  await dataServices.user.getInfo();
  await dataServices.user.updateJobWaitingStatus({});
  await dataServices.system.getListPostFromBlog();
  await dataServices.chat.agreeTerm();
  await dataServices.others.logTA('save_job', 5);
  const identity = sent.map(({ headers }) => [headers.get('Authorization'), headers.get('ssotoken')]);
  expect(identity).toEqual([
    ['Bearer T1', null],
    ['Bearer T1', null],
    [null, null],
    ['Bearer', 'T1'],
    [null, null],
  ]);
  expect(Object.fromEntries(sent[0].headers)).toMatchObject({
    platform: '1',
    'app-version': expect.any(String),
    'device-id': expect.any(String),
  });
});

test('a form travels with its boundary and its files', async () => {
  const picked = { uri: 'data:application/pdf,%25PDF', name: 'CV Đẹp.pdf', type: 'application/pdf' };
  answerWith(401);
  expect(await dataServices.jobs.applyJob(7, { cv_file: picked, fullname: 'Lê' })).toEqual({ status: 401, body: { status: 'failed' } });
  expect(sent[0].headers.get('Content-Type')).toMatch(/^multipart\/form-data; boundary=/);
  expect(sent[0].headers.get('Platform')).toBe('2');
  const body = await sent[0].text();
  expect(body).toContain('name="fullname"\r\n\r\nLê\r\n');
  expect(body).toContain('name="cv_file"; filename="cvdep.pdf"\r\nContent-Type: application/pdf\r\n\r\n%PDF\r\n');
  expect(logout).not.toHaveBeenCalled();
});

describe('a special status', () => {
  const { showImportantUpdate, showMaintainServer, showActiveAccount, showConfirmNewTermAndPolicy } = navActions;
  test.each([
    [401, '/autoload', { says: expired }],
    [403, '/auth/login-google', { says: locked }],
    [403, '/auth/login', {}],
    [403, '/user/request-forgot-password-code', {}],
    [469, '/autoload', { does: showImportantUpdate() }],
    [503, '/autoload', { does: showMaintainServer() }],
    [495, '/autoload', {}],
    [496, '/autoload', {}],
    [469, '/jobs/list', {}],
    [503, '/jobs/list', {}],
    [495, '/jobs/list', { does: showConfirmNewTermAndPolicy(), opens: 'ConfirmNewTermAndPolicy' }],
    [496, '/jobs/list', { does: showActiveAccount() }],
    [461, '/job/apply', {}],
  ])('%i of %s', async (status, path, { says, does, opens }: { says?: string; does?: object; opens?: string }) => {
    answerWith(status);
    expect((await request.sendRequest(path, null, 'GET')).status).toBe(status);
    expect(showMessage.mock.calls.map(([text]) => text)).toEqual(says ? [says] : []);
    expect(logout).toHaveBeenCalledTimes(says ? 1 : 0);
    expect(mockDispatch.mock.calls).toEqual(does ? [[does]] : []);
    expect(mockReset.mock.calls).toEqual(opens ? [[opens]] : []);
  });

  test('acts before its body turns out to be unreadable', async () => {
    answerWith(503, '<html>');
    await expect(dataServices.system.autoLoad()).rejects.toMatchObject({ err: 1 });
    expect(mockDispatch).toHaveBeenCalledWith(showMaintainServer());
  });

  test('of the blog means nothing', async () => {
    answerWith(403);
    await dataServices.blog.getListPostOfCategory(1);
    expect(logout).not.toHaveBeenCalled();
  });

  test('signs out once, and never the next user', async () => {
    const replies: ((reply: Response) => void)[] = [];
    answer = () => new Promise(resolve => replies.push(resolve));
    const asked = [dataServices.user.getInfo(), dataServices.user.getLatestApply(), dataServices.user.getListUploadCVs()];
    const refuse = (reply = replies.shift()) => reply?.(new Response('{}', { status: 401 }));
    refuse();
    refuse();
    await Promise.all(asked.slice(0, 2));
    expect([logout.mock.calls.length, showMessage.mock.calls.length]).toEqual([1, 1]);
    mockToken = 'T2';
    refuse();
    expect((await asked[2]).status).toBe(401);
    expect(mockToken).toBe('T2');
  });

  test.each([[['ConfirmNewTermAndPolicy']], [['ConfirmNewTermAndPolicy', 'Term']], [['ConfirmNewTermAndPolicy', 'Policy']]])(
    'asks for no consent while the user is at it: %s',
    async routes => {
      mockRoutes = routes;
      answerWith(495);
      await dataServices.user.getInfo();
      expect(mockDispatch).not.toHaveBeenCalled();
      expect(mockReset).not.toHaveBeenCalled();
    },
  );
});

describe('without a readable reply', () => {
  const picked = { uri: 'data:,x' };
  const senders = {
    json: () => dataServices.user.getInfo(),
    form: () => dataServices.CV.updateUploadCV(1, 't'),
    chat: () => dataServices.chat.agreeTerm(),
    'silent form': () => dataServices.CV.uploadCV(picked),
  };
  const troubles = {
    offline: () => Promise.reject(new TypeError('Failed to fetch')),
    'not JSON': async () => new Response('<html>'),
  };
  const cases = Object.entries(senders).flatMap(([name, send]) =>
    Object.entries(troubles).map(([why, fail]) => [name, why, send, fail] as const),
  );

  test.each(cases)('%s, %s: fails and says so once', async (name, _, send, fail) => {
    answer = fail;
    await expect(send()).rejects.toMatchObject({ err: 1, msg: 'Vui lòng kiểm tra kết nối mạng' });
    expect(showMessage.mock.calls).toEqual(name === 'silent form' ? [] : [[noReply, 'error']]);
  });

  test('after 30 seconds the request has failed, and its late reply changes nothing', async () => {
    jest.useFakeTimers();
    let late = (_: Response) => {};
    answer = () => new Promise(resolve => (late = resolve));
    const failed = expect(dataServices.user.getInfo()).rejects.toMatchObject({ err: 1 });
    await jest.advanceTimersByTimeAsync(29_999);
    expect(showMessage).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    await failed;
    late(new Response('{}', { status: 401 }));
    await jest.runAllTimersAsync();
    jest.useRealTimers();
    expect(showMessage.mock.calls).toEqual([[noReply, 'error']]);
    expect(logout).not.toHaveBeenCalled();
  });

  test('an app that cannot act on a reply fails differently', async () => {
    answerWith(496);
    mockDispatch.mockImplementationOnce(() => {
      throw new Error('no store');
    });
    await expect(dataServices.user.getInfo()).rejects.toMatchObject({ err: 2, msg: 'Phiên làm việc hết hạn' });
  });
});

describe('a refused sign-in to the chat', () => {
  const places = () => sent.map(({ url }) => url.split('/api/user')[1]);

  test('is renewed once for each request, then the same request goes out again', async () => {
    answerWith(401);
    const replies = await Promise.all([dataServices.chat.createNewConversation(7, 'Chào'), dataServices.chat.agreeTerm()]);
    expect(replies.map(reply => reply.status)).toEqual([401, 401]);
    const [first, second] = ['/conversations/start-new-conversation', '/agree-term'];
    expect(places().sort()).toEqual([second, second, '/authenticate', '/authenticate', first, first]);
    const bodies = sent.filter(({ url }) => url.endsWith(first)).map(asked => asked.text());
    expect(new Set(await Promise.all(bodies))).toEqual(new Set(['{"employer_id":"7","message":"Chào"}']));
  });

  test('is the answer for a guest', async () => {
    mockToken = '';
    answerWith(401);
    expect((await dataServices.chat.agreeTerm()).status).toBe(401);
    expect(places()).toEqual(['/agree-term']);
  });
});

describe('a download', () => {
  const save = jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    names.push(this.download);
  });
  const names: string[] = [];
  beforeAll(() => {
    jest.spyOn(Date, 'now').mockReturnValue(1000);
    Object.assign(URL, { createObjectURL: () => 'blob:1', revokeObjectURL: () => {} });
  });
  afterAll(() => save.mockRestore());

  test('is named after its title, which cannot lead out of the folder', async () => {
    for (const downloadFileName of [undefined, 'a.pdf b.pdf', '../../x:y', 'C# 100%', '...', 'é'.repeat(80)])
      expect(await request.download('https://x.example/cv', { downloadFileName })).toBe(true);
    expect(names).toEqual([
      'Download1000.pdf',
      'a b.pdf1000.pdf',
      '-..-x-y1000.pdf',
      'C- 100-1000.pdf',
      'Download1000.pdf',
      `${'é'.repeat(70)}1000.pdf`,
    ]);
    expect(sent[0].headers.get('Authorization')).toBeNull();
  });

  test('that the server refuses is opened by the system instead', async () => {
    answerWith(404, '<html>');
    expect(await request.download('https://x.example/cv')).toBe(false);
    expect(openLink).toHaveBeenCalledWith('https://x.example/cv');
  });
});

test.each([
  [200, { status: 'success', data: 1 }, true],
  [200, { status: 'failed', message: 'Không' }, false],
  [500, { status: 'success' }, false],
  [200, { success: true }, true],
  [200, null, false],
] as const)('reads %i %j as success: %s', async (status, body, ok) => {
  answerWith(status, JSON.stringify(body));
  expect(readReply(await dataServices.user.getInfo()).ok).toBe(ok);
});
