import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, enterAsGuest, eventually, inFront, pause, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, forget, rules, reset, problems } = stage();
beforeEach(reset);

async function user(email = 'ungvien@velka.example') {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token(email));
  return page;
}
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByPlaceholder('Nhập từ khoá tìm kiếm');
const alerts = async (...methods: string[]) =>
  (await requests()).filter(({ path, method }) => path.includes('/job-notification-setting') && methods.includes(method));
const sent = async (method: string, count = 1) => {
  const found = await eventually(
    () => alerts(method),
    found => found.length >= count,
  );
  return found.map(({ body }) => body);
};

it('keeps up to three alerts, from a keyword alone to a whole search', async () => {
  const page = await user('moi@velka.example');
  await page.evaluate(() => __APP__.Actions.JobNotificationsList());
  await page.getByText('Bạn chưa có thông báo việc làm nào.').waitFor();
  await shoot(page, 'alerts-empty');

  await button(page, 'Tạo mới').click();
  await field(page).fill('   ');
  await button(page, 'Tạo').click();
  await page.getByText('Không được để trống trường thông tin này').waitFor();
  assert.deepEqual(await alerts('POST'), []);
  await field(page).fill(' kế toán ');
  assert.equal(await page.getByText('Không được để trống trường thông tin này').count(), 0);
  await button(page, 'Tạo').click();
  await page.getByText('Đã tạo thông báo việc làm').waitFor();
  assert.deepEqual(await sent('POST'), [{ keyword: 'kế toán' }]);

  // Saved again as it is.
  await page.getByRole('button', { name: /^kế toán/ }).click();
  await button(page, 'Cập nhật').click();
  await page.getByText('Đã cập nhật thông báo việc làm').waitFor();
  const nothing = { city_id: null, district_id: null, exp: null, salary: null, category_id: null, advanced_type: null };
  assert.deepEqual(await sent('PUT'), [{ keyword: 'kế toán', ...nothing }]);

  await page.getByRole('button', { name: /^kế toán/ }).click();
  await button(page, 'Chọn khu vực').click();
  await button(page, 'Hà Nội').click();
  await page.getByText('Chọn Quận / huyện').waitFor();
  await button(page, 'Cầu Giấy').click();
  await button(page, 'Chọn khu vực, Hà Nội / Cầu Giấy').waitFor();
  await button(page, 'Chọn mức lương').click();
  await button(page, '10 - 15 triệu').click();
  await shoot(page, 'alert-form');
  await button(page, 'Cập nhật').click();
  await page.getByText('Hà Nội - Cầu Giấy').waitFor();
  const [, filled] = await sent('PUT', 2);
  const { cities } = await page.evaluate(() => __APP__.store.getState().systemState.systemConfigs);
  const idOf = (name: string) => cities?.find(city => 'short_name' in city && city.short_name === name)?.id;
  const place = { city_id: idOf('Hà Nội'), district_id: idOf('Cầu Giấy') };
  assert.deepEqual(filled, { keyword: 'kế toán', ...nothing, ...place, salary: '2' });

  for (const keyword of ['bán hàng', 'lái xe']) {
    await button(page, 'Tạo mới').click();
    await field(page).fill(keyword);
    await button(page, 'Tạo').click();
    await page.getByRole('button', { name: new RegExp(`^${keyword}`) }).waitFor();
  }
  await shoot(page, 'alerts');
  await button(page, 'Tạo mới').click();
  await page.getByText('Bạn đã tạo tối đa 3 thông báo việc làm').waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'JobNotificationsList']);

  await button(page, 'Xóa thông báo lái xe').click();
  await shoot(page, 'alert-deletion');
  await button(page, 'Xóa').click();
  await button(page, 'Xóa thông báo lái xe').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /^bán hàng/ }).click();
  await button(page, 'Xoá thông báo').click();
  await button(page, 'Xóa').click();
  await button(page, 'Xóa thông báo bán hàng').waitFor({ state: 'detached' });
  await inFront(page, 'JobNotificationsList');
  assert.deepEqual(await screens(page), ['bottomTabs', 'JobNotificationsList']);

  await button(page, 'Xem việc làm liên quan đến từ khóa này').click();
  const searches = await eventually(
    async () => (await requests()).filter(({ path }) => path.endsWith('/jobs/search-v2')),
    found => found.length,
  );
  const { keyword, city_id, district_id, salary } = searches[0].query;
  assert.deepEqual([keyword, city_id, district_id, salary], ['kế toán', String(place.city_id), String(place.district_id), '2']);
  assert.deepEqual(await problems(), []);
});

it('leaves alone what the user does not touch, also where its name is unknown', async () => {
  const page = await user();
  const alert = { id: 1, keyword: 'React', city_id: 98765, district_id: 98766, exp: 1, salary: null, category_id: null, advanced_type: 77 };
  await rules([{ method: 'GET', path: '/job-notification-setting', body: { status: 'success', data: [alert] } }]);
  await page.evaluate(() => __APP__.Actions.JobNotificationsList());
  await page.getByRole('button', { name: /^React.*Sắp đi làm/ }).click();
  await field(page).fill('React Native');
  await button(page, 'Cập nhật').click();
  const { id, ...rest } = alert;
  assert.deepEqual(await sent('PUT'), [{ ...rest, keyword: 'React Native' }]);

  // A new province takes the old district with it.
  await page.getByRole('button', { name: /^React/ }).click();
  await button(page, 'Chọn khu vực').click();
  await button(page, 'Đà Nẵng').click();
  await page.getByText('Chọn Quận / huyện').waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Chọn khu vực, Đà Nẵng').waitFor();
  await button(page, 'Cập nhật').click();
  const [, second] = await sent('PUT', 2);
  assert.ok(typeof second === 'object' && second && 'district_id' in second);
  assert.equal(second.district_id, null);
  assert.deepEqual(await problems(), []);
});

it('starts with the search that it is opened from, and afresh with another one', async () => {
  const page = await user('moi@velka.example');
  const openFrom = (filter: object) => page.evaluate(filter => __APP__.Actions.RegisterJobNotification({ filter }), filter);
  await openFrom({ keyword: 'kế toán', city_id: 1, salary: '2' });
  await button(page, 'Chọn khu vực, Hà Nội').waitFor();
  await field(page).fill('kế toán trưởng');
  await openFrom({ keyword: 'lái xe', exp: '4' });
  await button(page, 'Chọn kinh nghiệm, 2 năm').waitFor();
  await button(page, 'Tạo').click();
  assert.deepEqual(await sent('POST'), [{ keyword: 'lái xe', exp: '4' }]);
  assert.deepEqual(await problems(), []);
});

it('lists the jobs that a push message announces, page by page to the end', async () => {
  const page = await user();
  const announce = (keyword: string) =>
    page.evaluate(
      keyword =>
        __APP__.handleNotification({
          type: 'screen',
          screen_name: 'JobNotificationList',
          job_notification_publish_from: '2024-01-01',
          job_notification_publish_to: '2024-01-02',
          job_notification_setting: JSON.stringify({ id: 1, keyword, city_id: 1, exp: 1 }),
        }),
      keyword,
    );
  const jobs = await page.evaluate(async () => {
    const found = await __APP__.dataServices.jobs.searchJobs({ limit: 45 });
    return found.body.data?.jobs ?? [];
  });
  assert.equal(jobs.length, 45);
  // The server counts all jobs of the period on each page.
  const answer = (from: number) => ({
    path: '/job-notification-setting/1/jobs',
    times: 1,
    body: { status: 'success', data: { total: 45, jobs: jobs.slice(from, from + 20) } },
  });
  await rules([0, 20, 40, 45].map(answer));
  await forget();
  const started = Date.now();
  await announce('nhân viên');
  await page.getByLabel('Đang tải').last().waitFor();
  await shoot(page, 'notified-jobs-loading');
  await page.getByText('45 kết quả').waitFor();
  assert.ok(Date.now() - started > 1000);
  await shoot(page, 'notified-jobs');

  await page.mouse.move(200, 500);
  const pages = await eventually(
    async () => {
      await page.mouse.wheel(0, 1500);
      return sent('POST');
    },
    found => found.length === 4,
  );
  for (let time = 0; time < 5; time += 1) {
    await page.mouse.wheel(0, 1500);
    await pause(100);
  }
  assert.equal((await alerts('POST')).length, 4);
  const ignored = pages.map(body =>
    typeof body === 'object' && body && 'ignored_ids' in body ? String(body.ignored_ids).split(',').length : 0,
  );
  assert.deepEqual(ignored, [0, 20, 40, 45]);

  // Another message comes while the list is open.
  await rules([]);
  await announce('React Native');
  await page.getByText('React Native', { exact: true }).first().waitFor();
  await page.getByText(/^\d+ kết quả$/).waitFor();
  await button(page, /^Lưu việc làm/)
    .first()
    .click();
  await button(page, /^Bỏ lưu việc làm/)
    .first()
    .waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'NotifiedJobList']);

  // The next one comes while something else lies above the list, which is found again below.
  await page.evaluate(() => __APP__.Actions.CalculateTaxIntro());
  await page.getByText('Lương Gross là gì?').waitFor();
  await announce('lái xe');
  await page.getByText('lái xe', { exact: true }).first().waitFor();
  await page.getByText(/^\d+ kết quả$/).waitFor();
  await forget();
  for (const left of ['CalculateTaxIntro', 'NotifiedJobList']) {
    await page.evaluate(() => __APP__.Actions.pop());
    await inFront(page, left);
  }
  const [again] = await sent('POST');
  assert.match(JSON.stringify(again), /React Native/);
  assert.deepEqual(await problems(), []);
});
