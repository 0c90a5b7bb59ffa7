import assert from 'node:assert/strict';
import { it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, inFront, returningGuest, screens } from './app';
import { type Page, password, shoot, stage } from './stage';

const { open, token, requests, rules, forget, problems } = stage();

const asked = async (path: string) => (await requests()).filter(request => request.path.endsWith(path));
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).locator('visible=true');
const start = async () => {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  return page;
};

it('takes a guest from the home page through the sign-in to a registration', async () => {
  const page = await start();
  assert.deepEqual(await asked('/event-app/list'), []);
  await page.getByRole('heading', { name: 'Sự kiện', exact: true }).scrollIntoViewIfNeeded();
  await page.getByText('Phỏng vấn thử cùng chuyên gia tuyển dụng').first().waitFor();
  await shoot(page, 'home-events');
  await button(page, 'Xem tất cả Sự kiện').click();
  await inFront(page, 'EventList');
  await button(page, 'Đăng ký').first().click();

  await page.getByPlaceholder('Email').fill('ungvien@velka.example');
  await page.getByPlaceholder('Nhập mật khẩu').fill(password);
  await button(page, 'Đăng nhập').click();
  await inFront(page, 'RegisterEvent');
  assert.deepEqual(await screens(page), ['bottomTabs', 'EventList', 'RegisterEvent']);

  // What is wrong shows at each field, and goes only when the form is sent again.
  await page.getByPlaceholder('Nhập họ và tên').fill('   ');
  await button(page, 'Đăng ký').click();
  const missing = page.getByText('Không được để trống trường thông tin này');
  await missing.nth(2).waitFor();
  await shoot(page, 'event-form-errors');
  const values = { name: 'Nguyễn Minh Anh', phone: '0912 345678', position: 'Kế toán' };
  await page.getByPlaceholder('Nhập họ và tên').fill(values.name);
  await page.getByPlaceholder('Nhập số điện thoại').fill(values.phone);
  await page.getByPlaceholder('Nhập vị trí làm việc').fill(values.position);
  assert.equal(await missing.count(), 3);

  // A refusal loses nothing, and neither does a list that loads again below.
  await rules([{ path: '/event-app/register', body: { status: 'failed', message: 'Sự kiện đã đủ người' }, times: 1 }]);
  await button(page, 'Đăng ký').click();
  await page.getByText('Sự kiện đã đủ người').waitFor();
  await inFront(page, 'RegisterEvent');
  await dispatch(page, 'eventListState/getListEvent');
  assert.equal(await page.getByPlaceholder('Nhập vị trí làm việc').inputValue(), values.position);

  // A message leads out of the form, and the user comes back to it.
  await page.evaluate(() => __APP__.Actions.EventList({ focusedEventId: 2 }));
  await inFront(page, 'EventList');
  await page.evaluate(() => __APP__.Actions.RegisterEvent({ eventId: 2 }));
  await inFront(page, 'RegisterEvent');
  assert.equal(await page.getByPlaceholder('Nhập vị trí làm việc').inputValue(), values.position);

  await page.getByPlaceholder('Nhập câu hỏi dành cho diễn giả').fill('Có ghi hình không?');
  await page.getByPlaceholder('Nhập câu hỏi dành cho diễn giả').fill('');
  await forget();
  await button(page, 'Đăng ký').dblclick();
  const done = page.getByRole('dialog', { name: 'Đăng ký thành công' });
  await done.waitFor();
  await shoot(page, 'event-registered');
  assert.deepEqual(
    (await asked('/event-app/register')).map(({ body }) => body),
    [{ event_id: 2, email: 'ungvien@velka.example', ...values, question: '' }],
  );
  await done.getByRole('button', { name: 'Đóng' }).last().dblclick();
  await inFront(page, 'EventList');
  assert.deepEqual(await screens(page), ['bottomTabs', 'EventList']);
  assert.ok(await button(page, 'Đã đăng ký').first().isDisabled());
  assert.deepEqual(await problems(), []);
});

it('plays an event on while the list below it changes', async () => {
  const page = await start();
  await becomeUser(page, await token('ungvien@velka.example'));
  await page.evaluate(() => __APP__.Actions.EventList());
  await button(page, 'Xem livestream').first().click();
  await inFront(page, 'LiveStream');
  const stream = page.frameLocator('iframe').frameLocator('iframe');
  await stream.getByText('Buổi phát đang diễn ra').waitFor();
  await shoot(page, 'livestream');
  const frame = page.locator('iframe');
  const mark = () => frame.evaluate(element => element.getAttribute('data-seen'));
  await frame.evaluate(element => element.setAttribute('data-seen', 'yes'));

  await page.getByRole('heading', { name: 'Sự kiện sắp diễn ra' }).scrollIntoViewIfNeeded();
  await button(page, 'Quan tâm').first().click();
  await button(page, 'Đang quan tâm').waitFor();
  await shoot(page, 'livestream-upcoming');
  await dispatch(page, 'eventListState/getListEvent');
  await button(page, 'Đang quan tâm').waitFor();
  assert.equal(await mark(), 'yes');

  // The next one takes the place of the one on show.
  await button(page, 'Xem livestream').first().click();
  await page.getByRole('heading', { name: 'Hỏi đáp nhanh: Đọc hợp đồng lao động' }).waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'EventList', 'LiveStream']);
  assert.equal(await mark(), null);

  const event = { id: 9, title: 'Lạ', link_live_stream: 'javascript:alert(1)' };
  await page.evaluate(event => __APP__.Actions.LiveStream({ event }), event);
  await page.getByText('Không mở được url').waitFor();
  assert.equal(await frame.count(), 0);
  assert.deepEqual(await problems(), []);
});

it('brings the event of a message to the top, and has a way out of an empty list', async () => {
  const page = await start();
  const topOf = async (name: string) => (await page.getByRole('heading', { name }).boundingBox())?.y ?? 9999;
  for (const [focusedEventId, name] of [
    ['3', 'Workshop: Viết CV trong 90 phút'],
    ['2', 'Ngày hội việc làm trực tuyến mùa thu'],
  ]) {
    await page.evaluate(focusedEventId => __APP__.Actions.EventList({ focusedEventId }), focusedEventId);
    const top = await eventually(
      () => topOf(name),
      y => y > 200 && y < 330,
    );
    assert.ok(top > 200 && top < 330, `${name} stands at ${top}`);
  }

  await rules([{ path: '/event-app/list', status: 500, body: {} }]);
  await dispatch(page, 'eventListState/getListEvent');
  await page.getByText('Không tìm thấy dữ liệu').waitFor();
  await rules([]);
  await button(page, 'Thử lại').click();
  await page.getByText('Phỏng vấn thử cùng chuyên gia tuyển dụng').last().waitFor();
});
