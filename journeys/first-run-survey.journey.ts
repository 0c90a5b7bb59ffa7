import assert from 'node:assert/strict';
import { it } from 'node:test';
import { dispatch, enterAsGuest, eventually, returningGuest, screens, stored } from './app';
import { type Page, password, shoot, stage } from './stage';

const { open, requests, reset, rules, problems } = stage();

/** A new user signs in and meets the mascot. */
async function meet() {
  await reset();
  const page = await open({ storage: { ...returningGuest, IS_RATED_APP: 'rated' } });
  await enterAsGuest(page);
  await dispatch(page, 'authState/login', { email: 'moi@velka.example', password });
  await page.getByRole('heading', { name: 'Chào mừng bạn' }).waitFor();
  return page;
}
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).click();
const submissions = async () => (await requests()).filter(({ path }) => path.endsWith('/submit-survey'));

it('learns in a chat what a new user looks for', async () => {
  const page = await meet();
  await press(page, /Bắt đầu ngay/);
  await page.getByText('Đang gửi...').waitFor();
  await page.getByLabel('Mimzo AI đang nhập').waitFor();
  await press(page, 'Chọn số năm đi làm');
  // The wheel may stay where it is; a second press finds the question answered.
  await page.getByRole('button', { name: 'Xong' }).dblclick();
  await page.getByText('Mình sắp đi làm rồi nhé').waitFor();

  await press(page, 'Chọn vị trí công việc');
  await page.keyboard.type('react');
  await tick(page, 'Frontend Developer (ReactJS)');
  await press(page, 'Xác nhận');
  await press(page, 'Chọn khu vực');
  for (const city of ['Hà Nội', 'Hồ Chí Minh', 'Đà Nẵng', 'Hải Phòng']) await tick(page, city);
  await page.getByText('Chọn tối đa 3 khu vực').last().waitFor();
  await press(page, 'Xác nhận');
  const start = page.getByRole('button', { name: 'Bắt đầu ngay' });
  await start.waitFor();

  // Positions are found on the server, but the user's own words need no connection.
  await page.getByRole('button', { name: 'Sửa câu trả lời' }).nth(1).click();
  await rules([{ path: '/search-position', status: 0 }]);
  await page.keyboard.type('Thợ gốm');
  await tick(page, 'Thợ gốm');
  await press(page, 'Xác nhận');
  await page.getByTestId('sheet').waitFor({ state: 'detached' });
  await page.getByText('Thợ gốm').waitFor();
  await shoot(page, 'survey-complete');
  await start.dblclick();

  await page.getByRole('tab', { name: 'Trang chủ' }).waitFor();
  assert.equal(await stored(page, 'IS_DONE_SURVEY'), 'OK');
  const [{ body }, ...others] = await submissions();
  assert.equal(others.length, 0);
  const { positions, ...rest } = body as { positions: number[] };
  assert.equal(positions.length, 1);
  assert.deepEqual(rest, { exp: '1', custom_positions: ['Thợ gốm'], locations: [1, 2, 3], showSuggestJobModal: true });
  assert.ok(
    await eventually(
      () => page.evaluate(() => __APP__.store.getState().uiState.showSuggestJobsModal),
      isShown => isShown,
    ),
    'the suggested jobs open',
  );
  assert.deepEqual(await problems(), []);
});

it('takes a no for an answer, and asks no more', async () => {
  const page = await meet();
  await press(page, 'Để sau nhé');
  await page.getByText('Hãy cùng nhau tìm hiểu thêm vào lần tới nhé!').waitFor();
  await press(page, 'Bắt đầu ngay');
  const home = page.getByRole('tab', { name: 'Trang chủ' });
  await home.waitFor();
  await page.reload();
  await home.waitFor();
  assert.deepEqual(await screens(page), ['Home']);
  assert.deepEqual(await submissions(), []);
});
