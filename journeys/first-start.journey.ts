import assert from 'node:assert/strict';
import { it } from 'node:test';
import { enterAsGuest, eventually, phoneCalls, screens, stored } from './app';
import { shoot, stage } from './stage';

const { open, requests, rules, problems } = stage();

it('shows a new user the introduction once, and then the ways in', async () => {
  await rules([{ path: '/autoload', delay: 1000, times: 1 }]);
  const page = await open();
  await page.getByText(/^Version \d/).waitFor();
  await shoot(page, 'splash');
  const slides = [
    ['Việc làm xứng tầm', 'Tiếp'],
    ['Cá nhân hoá trải nghiệm', 'Tiếp'],
    ['Đồng hành cùng bạn trên hành trình sự nghiệp', 'Bắt đầu'],
  ];
  for (const [title, button] of slides) {
    const slide = page.getByRole('heading', { name: title });
    await eventually(
      () => slide.boundingBox(),
      box => box && box.x >= 0 && box.x + box.width <= 390,
    );
    await page.getByRole('button', { name: button }).click();
  }
  assert.deepEqual(
    await eventually(
      () => screens(page),
      ([name]) => name === 'AuthScreen',
    ),
    ['AuthScreen'],
  );
  assert.equal(await stored(page, 'IS_SHOW_INTRO'), 'OK');
  const asked = (await requests()).filter(({ path }) => path.startsWith('/api/'));
  assert.deepEqual(
    asked.map(({ method, path }) => `${method} ${path}`),
    ['GET /api/v1/autoload'],
  );

  await page.reload();
  for (const name of ['Đăng nhập', 'Đăng ký']) await page.getByRole('button', { name, exact: true }).waitFor();
  assert.equal(await page.getByRole('button', { name: 'Bỏ qua' }).count(), 0);
  await shoot(page, 'introduction-guest');
  await enterAsGuest(page);
  assert.deepEqual(await screens(page), ['Home']);
  const events = (await phoneCalls(page)).map(([, detail]) => JSON.stringify(detail));
  for (const event of ['onboard_return', 'use_as_guest'])
    assert.ok(
      events.some(text => text.includes(event)),
      `${event} was reported`,
    );
  assert.deepEqual(await problems(), []);
});

it('starts also where the browser has no room left', async () => {
  const page = await open();
  await page.addInitScript(() => {
    localStorage.clear();
    Storage.prototype.setItem = () => {
      throw new DOMException('No room', 'QuotaExceededError');
    };
  });
  await page.reload();
  await page.getByRole('button', { name: 'Tiếp' }).waitFor();
});
