/*
 * Checks a forked sandbox from outside, over HTTP and a chat socket. One sandbox serves the whole
 * suite and is reset before each test, so the tests share a server but not what an earlier test
 * did to it. Signing in yields a helper that carries the token, while separate control requests
 * set rules, emit events and read the log of requests that the tests compare with.
 */
import { io } from 'socket.io-client';
import { forkSandbox } from './forked';

let sandbox: Awaited<ReturnType<typeof forkSandbox>>;
beforeAll(async () => {
  sandbox = await forkSandbox();
});
beforeEach(() => sandbox.control('reset', 'POST'));
afterAll(() => sandbox.stop());

async function signIn(email = 'ungvien@velka.example') {
  // The method follows from the body: none makes a GET, anything else a POST. null counts as a
  // body, so call(path, null) posts the JSON text null.
  const call = async (path: string, body?: unknown, method = body === undefined ? 'GET' : 'POST') => {
    const answer = await fetch(`${sandbox.host}${path}`, {
      method,
      headers: { Authorization: `Bearer ${token}`, ...(path.startsWith('/chat') ? { ssotoken: token } : {}) },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return { status: answer.status, body: await answer.json() };
  };
  // call reads token when it runs, not when it is made, so it can send the login itself and then
  // carry the token which that login returned.
  let token = '';
  token = (await call('/api/v1/auth/login', { email, password: 'matkhau123' })).body.access_token;
  return { token, call };
}
const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);

test('what one operation writes the others read', async () => {
  const { call } = await signIn();
  const counts = async () => (await call('/api/v1/count-manage-jobs/?is_pro=0')).body;
  const before = await counts();

  const { jobs, total } = (await call('/api/v1/jobs/search-v2?ignored_ids=&limit=5&keyword=ke%20toan')).body.data;
  expect(jobs.every(({ title }: { title: string }) => /kế toán/i.test(title))).toBe(true);
  // Leaves out the five jobs just received and asks for the others in one page. With a total of
  // 12, seven must come; an ignored job that came back would make it eight.
  const next = (await call(`/api/v1/jobs/search-v2?ignored_ids=${idsOf(jobs).join()}&limit=200&keyword=ke%20toan`)).body.data.jobs;
  expect(next).toHaveLength(total - 5);

  const [job] = jobs;
  await call('/api/v1/job/save', { id: job.id });
  await call('/api/v1/job/apply', { id: job.id, cv_id: 2001, letter: 'Chào anh chị', is_plyx: 0 });
  expect((await call('/api/v1/jobs/saved?ignored_ids=&limit=20&is_plyx=0')).body.jobs[0]).toMatchObject({ id: job.id, is_saved: true });
  expect((await call('/api/v1/jobs/applied?ignored_ids=&limit=20')).body.applies[0]).toMatchObject({ id: job.id });
  expect((await call(`/api/v1/job/detail-v3?id=${job.id}&update_view_count=1`)).body.job).toMatchObject({
    is_saved: true,
    is_applied: true,
  });
  // Spreading before also pins the counters not named here: one save and one application move two
  // of them by one and leave the others alone.
  expect(await counts()).toEqual({ ...before, saved_jobs: before.saved_jobs + 1, applied_jobs: before.applied_jobs + 1 });
});

test('a malformed request is refused and says why in the log', async () => {
  const { call } = await signIn();
  // Drops the sign-in from the log, so that entry 0 belongs to the first case and the indexes
  // below match.
  await sandbox.control('requests', 'DELETE');
  const cases: [path: string, body: unknown, status: number, problem: RegExp][] = [
    ['/api/v1/jobs/nowhere', undefined, 404, /no operation/],
    ['/api/v1/autoload', {}, 405, /takes GET/],
    ['/api/v1/job/save', { job: 1 }, 400, /unknown keys: job/],
    ['/api/v1/jobs/saved?limit=20&is_plyx=0', undefined, 400, /ignored_ids is missing/],
    ['/api/v1/user/change-password', { old_password: 1, new_password: '' }, 400, /old_password must be a text/],
  ];
  for (const [path, body, status] of cases) expect((await call(path, body)).status).toBe(status);
  const log: { problem: string; status: number }[] = await sandbox.control('requests');
  cases.forEach(([, , status, problem], index) => {
    expect(log[index].status).toBe(status);
    expect(log[index].problem).toMatch(problem);
  });

  await call('/api/v1/auth/logout', null);
  expect((await call('/api/v1/user/profile')).status).toBe(401);
});

test('rules answer, delay and drop as often as they say', async () => {
  const load = () => fetch(`${sandbox.host}/api/v1/autoload`).then(({ status }) => status);
  // Each rule serves once and fits the same GET, so four loads meet them in turn: a 503, a dropped
  // connection, a late 200, then a plain 200.
  await sandbox.control('rules', 'PUT', [
    { path: '/autoload', status: 503, body: { message: 'Bảo trì' }, times: 1 },
    { method: 'GET', path: '/api/v1/auto*', status: 0, times: 1 },
    { path: '/autoload', delay: 300, times: 1 },
  ]);
  expect(await load()).toBe(503);
  await expect(load()).rejects.toThrow();
  const started = Date.now();
  expect(await load()).toBe(200);
  expect(Date.now() - started).toBeGreaterThanOrEqual(290);
  expect(await load()).toBe(200);
  // The dropped request is logged with status 0, though fetch got no answer for it.
  expect((await sandbox.control('requests')).map(({ status }: { status: number }) => status)).toEqual([503, 0, 200, 200]);
});

test('an emitted message reaches its user alone and stays in the conversation', async () => {
  const { token, call } = await signIn();
  const socket = io(`${sandbox.host}/chat`, { forceNew: true });
  const guest = io(`${sandbox.host}/chat`, { forceNew: true });
  const heard = jest.fn();
  guest.on('RECEIVE_MESSAGE', heard);
  // The guest must be connected too, or its silence would prove nothing.
  await Promise.all([socket, guest].map(one => new Promise<void>(resolve => one.on('connect', resolve))));
  socket.emit('authenticate', { sso_token: token, ac: 'U' });

  const received = new Promise(resolve => socket.on('RECEIVE_MESSAGE', resolve));
  const event = { event: 'RECEIVE_MESSAGE', data: { message: { conversation: 'c1', message_body: 'Em ơi' } }, to: 'ungvien@velka.example' };
  // authenticate is sent without waiting for a reply, so the first events may come too early; the
  // event is repeated until the sandbox reports it received.
  while (!(await sandbox.control('emit', 'POST', event)).received);
  // The event gave only the conversation's id and the text; the sender and the conversation's
  // record come from the sandbox.
  expect(await received).toMatchObject({ message: { message_body: 'Em ơi', employer_send_id: 5001 }, conversation: { _id: 'c1' } });
  const { messages } = (await call('/chat/api/user/conversations/c1?cursor_index=0&fetch_user=true')).body;
  expect(messages.at(-1)).toMatchObject({ message_body: 'Em ơi' });
  expect(heard).not.toHaveBeenCalled();
  socket.close();
  guest.close();
});
