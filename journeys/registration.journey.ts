import assert from 'node:assert/strict';
import { it } from 'node:test';
import { enterAsGuest, eventually, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, requests, rules, forget, problems } = stage();
const email = 'lan.anh_92@velka.example';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
// The sign-in screen below has one too.
const emailField = (page: Page) => page.getByPlaceholder('Email', { exact: true }).last();
const arrive = (page: Page, ...names: string[]) =>
  eventually(
    () => screens(page),
    now => now.join() === names.join(),
  );
const sent = async (path: string) => (await requests()).filter(request => request.path.endsWith(path));

async function fillIn(page: Page, [name, address, password, again]: string[]) {
  await page.getByPlaceholder('Họ và tên').fill(name);
  await emailField(page).fill(address);
  await page.getByPlaceholder('Mật khẩu', { exact: true }).fill(password);
  await page.getByPlaceholder('Nhập lại mật khẩu').fill(again);
}

it('makes a new user, who then proves the e-mail address', async () => {
  const page = await open({ storage: returningGuest });
  await button(page, 'Đăng nhập').click();
  await page.getByRole('link', { name: 'Đăng ký ngay' }).click();

  // What is wrong stands at each field.
  await button(page, 'Đăng ký').click();
  for (const wrong of ['Cho chúng tôi biết họ và tên của bạn', 'Cho chúng tôi biết email của bạn', 'Mật khẩu không được trống.'])
    await page.getByText(wrong).waitFor();
  await shoot(page, 'register-empty');
  await fillIn(page, ['L', email, 'năm k', 'năm k']);
  await button(page, 'Đăng ký').click();
  await page.getByText('Họ và tên hợp lệ từ 2 - 50 ký tự').waitFor();
  await page.getByText('Mật khẩu hợp lệ từ 6 - 25 ký tự').waitFor();
  await fillIn(page, ['Lan Anh', email, 'hai  khoảng', 'một khoảng']);
  await button(page, 'Đăng ký').click();
  await page.getByText('Mật khẩu xác nhận chưa đúng').waitFor();
  assert.deepEqual(await sent('/auth/register'), []);

  // A refusal loses nothing that was typed.
  await fillIn(page, ['Lan Anh', 'ungvien@velka.example', 'hai  khoảng', 'hai  khoảng']);
  await button(page, 'Đăng ký').click();
  await page.getByText('Email này đã được đăng ký').waitFor();
  assert.equal(await page.getByPlaceholder('Họ và tên').inputValue(), 'Lan Anh');

  await forget();
  await emailField(page).fill(email);
  await button(page, 'Đăng ký').dblclick();
  assert.deepEqual(await arrive(page, 'RegisterSuccess'), ['RegisterSuccess']);
  const registrations = await sent('/auth/register');
  const password = 'hai  khoảng';
  assert.deepEqual(
    registrations.map(({ body }) => body),
    [{ email, fullname: 'Lan Anh', password, passwordConfirm: password, agreement: 1, ta_source: 'AuthScreen', referer: 'AuthScreen' }],
  );
  await page.getByText(email).waitFor();
  await shoot(page, 'register-success');
  await page.getByRole('link', { name: 'Gửi lại email xác thực' }).dblclick();
  await page.getByText('Mã xác thực đã').waitFor();
  assert.equal((await sent('/user/request-confirmation-code')).length, 1);
  await button(page, 'Truy cập hệ thống').click();
  await page.getByRole('tab', { name: 'Trang chủ' }).waitFor();

  // The code was asked for before, so its box is there at once.
  await page.evaluate(() => __APP__.Actions.VerifyEmail());
  const code = page.getByPlaceholder('Nhập mã xác nhận ở email');
  await button(page, 'Xác nhận').click();
  await page.getByText('Vui lòng nhập mã xác thực').waitFor();
  await code.fill('654321');
  await button(page, 'Xác nhận').click();
  await page.getByText('Mã xác thực không chính xác').waitFor();
  await code.fill('123456');
  await button(page, 'Xác nhận').dblclick();
  await page.getByText('Xác thực email thành công').waitFor();
  assert.deepEqual(await arrive(page, 'Home'), ['Home']);
  assert.equal((await sent('/user/confirm-account')).length, 2);
  assert.deepEqual(await problems(), []);
});

it('changes the address before it is proven', async () => {
  const page = await open({ storage: returningGuest });
  await button(page, 'Đăng nhập').click();
  await page.getByPlaceholder('Email').fill('moi@velka.example');
  await page.getByPlaceholder('Nhập mật khẩu').fill('matkhau123');
  await button(page, 'Đăng nhập').click();
  await eventually(
    () => screens(page),
    names => !names.includes('AuthScreen'),
  );
  await page.evaluate(() => __APP__.Actions.VerifyEmail());
  const address = page.getByPlaceholder('Địa chỉ email cần xác thực');
  await button(page, 'Gửi').click();
  await page.getByPlaceholder('Nhập mã xác nhận ở email').waitFor();
  assert.deepEqual(await sent('/user/update-email'), []);
  assert.ok(!(await address.isEditable()));

  await page.getByRole('link', { name: 'Nhấn vào đây' }).click();
  await address.fill('');
  await address.blur();
  await page.getByText('Vui lòng nhập vào email').waitFor();
  await address.fill('moi.hon@velka.example');
  await forget();
  await button(page, 'Gửi lại').click();
  await eventually(
    () => sent('/user/request-confirmation-code'),
    all => all.length,
  );
  assert.deepEqual(
    (await sent('/user/update-email')).map(({ body }) => body),
    [{ email: 'moi.hon@velka.example' }],
  );
  assert.deepEqual(await problems(), []);
});

it('lets a guest out to where the sign-in was opened', async () => {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await page.evaluate(() => __APP__.Actions.AuthScreen());
  await page.getByPlaceholder('Email').fill('giu.lai@velka.example');
  const register = page.getByRole('link', { name: 'Đăng ký ngay' });
  await register.click();
  await page.getByPlaceholder('Họ và tên').waitFor();
  await page.getByRole('button', { name: 'Quay lại' }).last().dblclick();
  await page.getByPlaceholder('Họ và tên').waitFor({ state: 'detached' });
  assert.deepEqual(await arrive(page, 'bottomTabs', 'AuthScreen'), ['bottomTabs', 'AuthScreen']);
  assert.equal(await emailField(page).inputValue(), 'giu.lai@velka.example');
  await register.click();
  await page.getByPlaceholder('Họ và tên').waitFor();
  await page.getByRole('button', { name: 'Trải nghiệm không cần đăng nhập' }).last().click();
  assert.deepEqual(await arrive(page, 'Home'), ['Home']);
});

it('keeps the form when the network is gone', async () => {
  const page = await open({ storage: returningGuest });
  await button(page, 'Đăng nhập').click();
  await page.getByRole('link', { name: 'Đăng ký ngay' }).click();
  await fillIn(page, ['Lan Anh', 'khac@velka.example', 'matkhau123', 'matkhau123']);
  await rules([{ path: '/auth/register', status: 0 }]);
  await button(page, 'Đăng ký').click();
  await page.getByText('không có kết nối internet').waitFor();

  // The account is made, and only its sign-in is lost.
  await rules([
    { path: '/auth/login', body: { status: 'failed' }, times: 1 },
    { path: '/auth/login', status: 0 },
  ]);
  await forget();
  await button(page, 'Đăng ký').click();
  await eventually(
    () => sent('/auth/login'),
    all => all.length > 1,
  );
  await arrive(page, 'AuthScreen', 'Register');
  await rules([]);
  await button(page, 'Đăng ký').click();
  assert.deepEqual(await arrive(page, 'RegisterSuccess'), ['RegisterSuccess']);
  assert.equal((await sent('/auth/register')).length, 1);
});

it('goes on with the account that was made although its answer was lost', async () => {
  const page = await open({ storage: returningGuest });
  await button(page, 'Đăng nhập').click();
  await page.getByRole('link', { name: 'Đăng ký ngay' }).click();
  const account = { fullname: 'Lan Anh', email: 'lan.hai@velka.example', password: 'matkhau123', passwordConfirm: 'matkhau123' };
  await fillIn(page, Object.values(account));
  await rules([{ path: '/auth/register', status: 0 }]);
  await button(page, 'Đăng ký').click();
  await page.getByText('không có kết nối internet').waitFor();
  await rules([]);
  await page.evaluate(account => __APP__.dataServices.auth.register({ ...account, agreement: 1 }), account);
  await button(page, 'Đăng ký').click();
  assert.deepEqual(await arrive(page, 'RegisterSuccess'), ['RegisterSuccess']);
});
