import assert from 'node:assert/strict';
import { it } from 'node:test';
import { shoot, stage } from './stage';

const { open } = stage();

it('leads an empty registration to its first failing field', async () => {
  const page = await open({ path: '/?dev=forms' });
  const name = page.getByPlaceholder('Họ và tên', { exact: true });
  const password = page.getByPlaceholder('Nhập mật khẩu', { exact: true });
  const tooShort = page.getByText('Mật khẩu hợp lệ từ 6 - 25 ký tự');
  await page.getByRole('checkbox', { name: 'Tôi đã đọc và đồng ý' }).click();
  await page.getByRole('button', { name: 'Đăng ký', exact: true }).click();
  await page.getByText('Cho chúng tôi biết họ và tên của bạn').waitFor();
  await shoot(page, 'registration');
  assert.ok(await name.evaluate(field => field === document.activeElement));

  await password.fill('12345');
  await tooShort.waitFor();
  await password.fill('123456');
  await tooShort.waitFor({ state: 'detached' });
});

it('finds an option without its accents, and says when there is none to choose', async () => {
  const page = await open({ path: '/?dev=forms' });
  await page.getByRole('button', { name: 'Chọn khu vực, Tất cả' }).click();
  await page.getByPlaceholder('Tìm kiếm').fill('ha noi');
  await shoot(page, 'select');
  await page.getByRole('button', { name: 'Hà Nội', exact: true }).click();
  await page.getByRole('button', { name: 'Chọn khu vực, Hà Nội' }).waitFor();

  await page.getByRole('button', { name: 'Danh sách trống' }).click();
  const toast = page.getByRole('alert').filter({ hasText: 'Danh mục lựa chọn trống' });
  assert.equal(await toast.evaluate(element => getComputedStyle(element).backgroundColor), 'rgb(231, 76, 60)');
});

it('moves a switch only when its owner does', async () => {
  const page = await open({ path: '/?dev=forms' });
  const owned = page.getByRole('switch', { name: 'Gửi thông báo việc làm tương tự' });
  const left = page.getByRole('switch', { name: 'Chia sẻ nhu cầu với nhà tuyển dụng' });
  await owned.click();
  await left.click();
  assert.deepEqual(await Promise.all([owned, left].map(each => each.isChecked())), [false, false]);
  await owned.click();
  assert.ok(await owned.isChecked());
});

it('takes the date that the wheels show', async () => {
  const page = await open({ path: '/?dev=forms' });
  await page.getByRole('button', { name: 'Ngày sinh của bạn' }).click();
  const wheel = (label: string) => page.getByRole('slider', { name: label });
  await wheel('Ngày').hover();
  const day = Number(await wheel('Ngày').getAttribute('aria-valuetext'));
  await shoot(page, 'date');
  await page.getByRole('button', { name: 'Chọn', exact: true }).click();
  await page.getByRole('button', { name: new RegExp(`Ngày sinh của bạn, ${String(day).padStart(2, '0')}/`) }).waitFor();
});
