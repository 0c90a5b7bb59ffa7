import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { eventually, pause, returningGuest, screens, stored } from './app';
import { type Page, password, stage } from './stage';

const { open, requests, forget } = stage();
const web = 'https://www.velka.example';

/** A link that reaches the running app. */
const follow = (page: Page, link: string) => page.evaluate(link => window.postMessage({ link }, '*'), link);
const inFront = (page: Page) =>
  page.evaluate(() => {
    const routes = __APP__.Actions.getStateNavigation()?.routes ?? [];
    return [routes.at(-1)?.name, routes.at(-1)?.params];
  });

it('opens the link that launched the app, once', async () => {
  const page = await open({
    storage: returningGuest,
    path: `/?link=${encodeURIComponent(`${web}/viec-lam/ke-toan/20010.html?utm_source=x`)}`,
  });
  const job = ['JobDetail', { jobId: '20010', taSource: 'deeplink' }];
  assert.deepEqual(
    await eventually(
      () => inFront(page),
      ([name]) => name === 'JobDetail',
    ),
    job,
  );
  await page.evaluate(() => __APP__.Actions.pop());
  await page.evaluate(() => __APP__.Actions.reset('bottomTabs'));
  await pause(1000);
  assert.deepEqual(await screens(page), ['Home']);
});

it('leads home from the job that a guest has signed in for', async () => {
  // The phone has not shown the introduction yet, and would do so at the next start.
  const page = await open({
    storage: { HAS_SHOWN_INTRO_COMPETITION_MODAL: 'OK' },
    path: `/?link=${encodeURIComponent(`${web}/viec-lam/ke-toan/20010.html`)}`,
  });
  await page.getByRole('button', { name: 'Ứng tuyển ngay' }).click();
  await page.getByPlaceholder('Email').fill('ungvien@velka.example');
  await page.getByPlaceholder('Nhập mật khẩu').fill(password);
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  const below = await eventually(
    () => screens(page),
    names => names.length === 2 && names[1] === 'JobDetail',
  );
  assert.deepEqual(below, ['bottomTabs', 'JobDetail']);
  assert.equal(await stored(page, 'IS_SHOW_INTRO'), 'OK');
});

it('keeps a link that arrives at the sign-in until there is a page to follow it', async () => {
  const page = await open({ storage: returningGuest });
  const home = await page.getByRole('button', { name: 'Đăng ký' }).elementHandle();
  await page.evaluate(() => __APP__.Actions.reset('AuthScreen'));
  // The page before stays until the next has moved in.
  await page.waitForFunction(button => !button?.isConnected, home);
  await follow(page, `${web}/viec-lam/ke-toan/20010.html`);
  await pause(500);
  assert.deepEqual(await screens(page), ['AuthScreen']);
  await page.evaluate(() => __APP__.Actions.reset('bottomTabs'));
  await eventually(
    () => inFront(page),
    ([name]) => name === 'JobDetail',
  );
  await page.evaluate(() => __APP__.Actions.reset('AuthScreen'));
  await pause(300);
  await page.evaluate(() => __APP__.Actions.reset('bottomTabs'));
  await pause(1000);
  assert.deepEqual(await screens(page), ['Home']);
});

describe('a link to the running app', async () => {
  const start = async () => {
    const page = await open({ storage: returningGuest });
    await page.getByRole('button', { name: 'Đăng ký' }).waitFor();
    await forget();
    return page;
  };

  it('opens what it names', async () => {
    const page = await start();
    const job = (jobId: string) => ['JobDetail', { jobId, taSource: 'deeplink' }];
    const links: [string, unknown[]][] = [
      ['zadiduvu://job-detail-20010', job('20010')],
      [`${web}/viec-lam/ke-toan/20011.html`, job('20011')],
      [`${web}/brand/acme/tuyen-dung/ke-toan-j20012.html`, job('20012')],
      [`https://link.velka.example/google?deep_link_id=${encodeURIComponent(`${web}/viec-lam/a/20013.html`)}`, job('20013')],
      [`${web}/app-download/featured-company-list`, ['FeaturedCompanyList', undefined]],
    ];
    for (const [link, place] of links) {
      await follow(page, link);
      assert.deepEqual(
        await eventually(
          () => inFront(page),
          ([name]) => name === place[0],
        ),
        place,
        link,
      );
      await page.evaluate(() => __APP__.Actions.pop());
      assert.deepEqual(await screens(page), ['Introduce']);
    }
  });

  it('opens nothing when it only pretends to be of the house', async () => {
    const page = await start();
    const host = await page.evaluate(() => String(__SETTINGS__?.SANDBOX_HOST).replace('http://', ''));
    const links = [
      `https://evil.example/?${host}`,
      `https://evil.example/${host}/viec-lam/a/1.html`,
      `http://${host}@evil.example/`,
      `http://${host}.evil.example/`,
      `https://evil.example\\@${host}/`,
      `https://evil.example%5C.${host}/`,
      `javascript:alert("${host}")`,
      `data:text/html,<script>alert("${host}")</script>`,
      `file:///${host}/create-cv`,
      'zadiduvu://job-detail-..%2F1',
      "zadiduvu://job-detail-1'--",
      'zadiduvu://job-detail-%E0%A4%A',
      'zadiduvu://constructor',
      'zadiduvu://google?deep_link_id=google',
      `${web}/viec-lam/ke-toan/"><img src=x onerror=alert(1)>.html`,
      `${web}/cong-ty/acme/../1`,
      `${web}/app-download`,
    ];
    page.on('dialog', dialog => assert.fail(dialog.message()));
    for (const link of links) {
      await follow(page, link);
      await pause(60);
      assert.deepEqual(await screens(page), ['Introduce'], link);
    }
    assert.deepEqual(await requests(), []);
  });
});

it('follows notifications only where a guest may go', async () => {
  const page = await open({ storage: returningGuest });
  await page.getByRole('button', { name: 'Đăng ký' }).waitFor();
  await page.evaluate(() => __APP__.handleNotification({ type: 'screen', screen_name: 'Jobs', job_category: 'SAVED' }));
  await page.getByText('Vui lòng đăng nhập để xem các việc làm đang quan tâm').waitFor();
  await page.evaluate(() => __APP__.handleNotification({ type: 'external_link', link: 'javascript:alert(1)' }));
  await page.getByText('Không mở được url').waitFor();
  assert.deepEqual(await screens(page), ['Introduce']);
  await page.evaluate(() => __APP__.handleNotification({ type: 'screen', screen_name: 'JobDetail', job_id: '20010' }));
  assert.deepEqual(
    await eventually(
      () => inFront(page),
      ([name]) => name === 'JobDetail',
    ),
    ['JobDetail', { jobId: '20010', taSource: 'Notification' }],
  );
});
