import assert from 'node:assert/strict';
import { it } from 'node:test';
import { becomeUser, enterAsGuest, inFront, returningGuest } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, rules, problems } = stage();

const sent = async (path: string) => (await requests()).filter(request => request.path.endsWith(path)).map(({ body }) => body);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).locator('visible=true');
const box = (page: Page, place: number) => page.getByLabel(`Chữ số ${place} của mã OTP`);

async function start() {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await page.evaluate(() => __APP__.Actions.VerifyPhoneNumber());
  await button(page, 'Xác thực ngay').click();
  return page;
}

it('proves a number with the code that was sent to it', async () => {
  const page = await start();
  const number = page.getByPlaceholder('Số điện thoại của bạn');
  await number.fill('0912');
  assert.equal(await page.getByText('Định dạng số điện thoại không hợp lệ').count(), 0);
  await button(page, 'Tiếp tục').click();
  await page.getByText('Định dạng số điện thoại không hợp lệ').waitFor();
  await button(page, 'Xoá số điện thoại').click();
  assert.equal(await number.inputValue(), '');
  await button(page, 'Tiếp tục').click();
  await page.getByText('Vui lòng nhập số điện thoại').waitFor();
  assert.deepEqual(await sent('/send-otp'), []);

  await rules([{ path: '/user-phone-verification/send-otp', status: 0 }]);
  await number.fill('84912345678');
  await button(page, 'Tiếp tục').click();
  await page.getByText('không có kết nối internet').waitFor();
  await inFront(page, 'VerifyPhoneNumber');
  await rules([]);
  await button(page, 'Tiếp tục').dblclick();
  await page.getByText('0912 34 5678').waitFor();
  await page.getByText(/^Bạn còn 4 lần yêu cầu Gửi lại mã \(\d+s\)$/).waitFor();

  await box(page, 1).fill('654321');
  await page.getByText('Mã xác thực không chính xác').waitFor();
  await shoot(page, 'phone-code-refused');
  await inFront(page, 'VerifyPhoneNumber');
  await box(page, 4).click();
  await page.getByText('Mã xác thực không chính xác').waitFor({ state: 'detached' });
  assert.equal(await box(page, 6).inputValue(), '');

  // A minute later
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 60_000;
  });
  await page.getByRole('link', { name: 'Gửi lại mã' }).dblclick();
  await page.getByText(/^Bạn còn 3 lần/).waitFor();
  const phone = '84912345678';
  assert.deepEqual((await sent('/send-otp')).slice(-2), [
    { phone, is_resend: false },
    { phone, is_resend: true },
  ]);

  await box(page, 1).click();
  await page.keyboard.type('123456');
  await page.getByRole('heading', { name: /thoại thành công/ }).waitFor();
  await shoot(page, 'phone-verified');
  assert.deepEqual(await sent('/verify-otp'), [
    { phone, otp: '654321' },
    { phone, otp: '123456' },
  ]);
  // It closes by itself.
  await inFront(page, 'Home');
  assert.deepEqual(await problems(), []);
});

it('tells whose number it was, and steps back', async () => {
  const page = await start();
  const number = page.getByPlaceholder('Số điện thoại của bạn');
  await number.fill('0987654321');
  await rules([
    { path: '/user-phone-verification/send-otp', body: { status: 'success', data: { remain_send_today: 0 } } },
    {
      path: '/user-phone-verification/verify-otp',
      body: { status: 'success', data: { is_overwrite: true, old_verified_email: 'lananh@velka.example' } },
    },
  ]);
  await button(page, 'Tiếp tục').click();
  await page.getByText('0987 65 4321').waitFor();
  assert.equal(await page.getByText('Gửi lại mã').count(), 0);
  await button(page, 'Tiếp tục').click();
  await page.getByText('Mã xác thực không đúng').waitFor();
  await button(page, 'Quay lại').click();
  await number.fill('0987654321');
  await button(page, 'Tiếp tục').click();
  await box(page, 1).fill('123456');
  await page.getByText('đã được bỏ xác thực với tài khoản la****@v****.*******').waitFor();
  await button(page, 'Đóng').last().dblclick();
  await inFront(page, 'Home');
});
