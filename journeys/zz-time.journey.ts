import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, enterAsGuest, eventually, inFront, phoneCalls, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, queries, forget, rules, reset, problems } = stage();
beforeEach(reset);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const sent = async (path: string) => (await requests()).filter(request => request.path.endsWith(path)).map(({ body }) => body);
const registrations = () => sent('/register-user-potential-plyx');

async function enter(email: string, phone = {}) {
  const page = await open({ storage: returningGuest, phone });
  await enterAsGuest(page);
  await becomeUser(page, await token(email));
  return page;
}
async function openForm(email: string) {
  const page = await enter(email);
  await button(page, 'Plyx').click();
  await inFront(page, 'IntroRegisterPlyx');
  await button(page, 'Đăng ký trải nghiệm').click();
  await page.getByText('Vui lòng điền các thông tin sau để đăng ký').waitFor();
  return page;
}
async function pick(page: Page, name: string, size = 2000, mimeType = 'application/pdf') {
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Nhấn để tải lên').click();
  await (await chooser).setFiles({ name, mimeType, buffer: Buffer.alloc(size, 'a') });
  await page.getByText(name).waitFor();
}
/** What the phone was asked for by that name. */
async function called(page: Page, name: string) {
  const find = async () => (await phoneCalls(page)).find(call => call[0] === name);
  const call = await eventually(find, Boolean);
  assert.ok(call, name);
  return call[1];
}
const agree = (page: Page) => page.getByRole('checkbox', { name: /^Tôi đồng ý/ }).click();

it('registers an invited user with a file from the phone', async () => {
  const page = await enter('duoc_moi@velka.example', { pushPermission: 0 });
  console.log(Date.now()%1000000, "st page = await enter('duoc_moi@velka.example', { pushPermission: 0 })");
  await button(page, 'Plyx').click();
  console.log(Date.now()%1000000, "await button(page, 'Plyx').click()");
  await page.getByText('Velka mời bạn trải nghiệm ứng dụng dành riêng cho ứng viên Pro').waitFor();
  console.log(Date.now()%1000000, "a m\u1eddi b\u1ea1n tr\u1ea3i nghi\u1ec7m \u1ee9ng d\u1ee5ng d\u00e0nh ri\u00eang cho \u1ee9ng vi\u00ean Pro').waitFor()");
  await shoot(page, 'register-invitation');
  console.log(Date.now()%1000000, "await shoot(page, 'register-invitation')");
  await page.getByRole('link', { name: 'Tìm hiểu thêm' }).click();
  console.log(Date.now()%1000000, "await page.getByRole('link', { name: 'T\u00ecm hi\u1ec3u th\u00eam' }).click()");
  assert.match(String(await called(page, 'linking.open')), /\/pages\/plyx$/);

  await forget();
  console.log(Date.now()%1000000, "it called(page, 'linking.open')), /\\/pages\\/plyx$/);\n\n  await forget()");
  await button(page, 'Đăng ký trải nghiệm').click();
  console.log(Date.now()%1000000, "await button(page, '\u0110\u0103ng k\u00fd tr\u1ea3i nghi\u1ec7m').click()");
  await radio(page, 'Tải CV lên từ điện thoại').waitFor();
  console.log(Date.now()%1000000, "await radio(page, 'T\u1ea3i CV l\u00ean t\u1eeb \u0111i\u1ec7n tho\u1ea1i').waitFor()");
  assert.deepEqual(
    (await requests()).map(({ path }) => path.replace(/^\/api\/v\d/, '')).filter(path => /cvs|list|profile|register/.test(path)),
    ['/user/cvs', '/upload-cv/list', '/profile', '/user/get-data-register-plyx'],
  );
  console.log(Date.now()%1000000, "', '/upload-cv/list', '/profile', '/user/get-data-register-plyx'],\n  )");
  const send = button(page, 'Đăng ký trải nghiệm').last();
  console.log(Date.now()%1000000, "const send = button(page, '\u0110\u0103ng k\u00fd tr\u1ea3i nghi\u1ec7m').last()");
  await page.getByPlaceholder('Nhập họ và tên').fill('L');
  console.log(Date.now()%1000000, "await page.getByPlaceholder('Nh\u1eadp h\u1ecd v\u00e0 t\u00ean').fill('L')");
  await send.click();
  console.log(Date.now()%1000000, "await send.click()");
  await page.getByText('Họ và tên có độ dài từ 2 đến 50 ký tự').waitFor();
  console.log(Date.now()%1000000, "wait page.getByText('H\u1ecd v\u00e0 t\u00ean c\u00f3 \u0111\u1ed9 d\u00e0i t\u1eeb 2 \u0111\u1ebfn 50 k\u00fd t\u1ef1').waitFor()");
  await page.getByText('Vui lòng tải lên file').waitFor();
  console.log(Date.now()%1000000, "await page.getByText('Vui l\u00f2ng t\u1ea3i l\u00ean file').waitFor()");
  await page.getByText('Vui lòng tích chọn đồng ý để đăng ký trải nghiệm').waitFor();
  console.log(Date.now()%1000000, "etByText('Vui l\u00f2ng t\u00edch ch\u1ecdn \u0111\u1ed3ng \u00fd \u0111\u1ec3 \u0111\u0103ng k\u00fd tr\u1ea3i nghi\u1ec7m').waitFor()");
  // The account's own address is not held against the user.
  assert.equal(await page.getByText('Email không đúng định dạng').count(), 0);
  console.log(Date.now()%1000000, "t.equal(await page.getByText('Email kh\u00f4ng \u0111\u00fang \u0111\u1ecbnh d\u1ea1ng').count(), 0)");
  await shoot(page, 'register-errors');

  await page.getByPlaceholder('Nhập họ và tên').fill('Đỗ  Khánh Linh ');
  console.log(Date.now()%1000000, " await page.getByPlaceholder('Nh\u1eadp h\u1ecd v\u00e0 t\u00ean').fill('\u0110\u1ed7  Kh\u00e1nh Linh ')");
  await pick(page, 'lon.pdf', 5 * 1024 * 1024);
  console.log(Date.now()%1000000, "await pick(page, 'lon.pdf', 5 * 1024 * 1024)");
  await page.getByText('Tệp tải lên quá 5MB').waitFor();
  console.log(Date.now()%1000000, "await page.getByText('T\u1ec7p t\u1ea3i l\u00ean qu\u00e1 5MB').waitFor()");
  await pick(page, 'cv.pdf', 5 * 1024 * 1024 - 1);
  console.log(Date.now()%1000000, "await pick(page, 'cv.pdf', 5 * 1024 * 1024 - 1)");
  await agree(page);
  console.log(Date.now()%1000000, "await agree(page)");
  await rules([{ path: '/register-user-potential-plyx', delay: 500 }]);
  console.log(Date.now()%1000000, "await rules([{ path: '/register-user-potential-plyx', delay: 500 }])");
  await send.dblclick();
  console.log(Date.now()%1000000, "await send.dblclick()");
  await page.getByText('Hệ thống đang xử lý dữ liệu').waitFor();
  console.log(Date.now()%1000000, "await page.getByText('H\u1ec7 th\u1ed1ng \u0111ang x\u1eed l\u00fd d\u1eef li\u1ec7u').waitFor()");
  await shoot(page, 'register-processing');
  console.log(Date.now()%1000000, "await shoot(page, 'register-processing')");
  await page.getByText('Đăng ký thành công').waitFor();
  console.log(Date.now()%1000000, "await page.getByText('\u0110\u0103ng k\u00fd th\u00e0nh c\u00f4ng').waitFor()");
  await inFront(page, 'IntroRegisterPlyx');
  console.log(Date.now()%1000000, "await inFront(page, 'IntroRegisterPlyx')");
  assert.deepEqual(await registrations(), [
    {
      file_upload_cv: { name: 'cv.pdf', type: 'application/pdf', size: 5 * 1024 * 1024 - 1 },
      fullname: 'Đỗ Khánh Linh',
      email: 'duoc_moi@velka.example',
      phone: '0987654321',
    },
  ]);
  console.log(Date.now()%1000000, "mail: 'duoc_moi@velka.example',\n      phone: '0987654321',\n    },\n  ])");
  await shoot(page, 'register-confirmation');
  console.log(Date.now()%1000000, "await shoot(page, 'register-confirmation')");
  await page.getByRole('link', { name: 'Cài đặt' }).click();
  console.log(Date.now()%1000000, "await page.getByRole('link', { name: 'C\u00e0i \u0111\u1eb7t' }).click()");
  await called(page, 'linking.openSettings');
  console.log(Date.now()%1000000, "await called(page, 'linking.openSettings')");
  await button(page, 'Về trang chủ').click();
  console.log(Date.now()%1000000, "await button(page, 'V\u1ec1 trang ch\u1ee7').click()");
  await inFront(page, 'Home');
  console.log(Date.now()%1000000, "await inFront(page, 'Home')");
  // Who has registered is not invited again.
  await button(page, 'Plyx').waitFor({ state: 'detached' });
  console.log(Date.now()%1000000, "ted again.\n  await button(page, 'Plyx').waitFor({ state: 'detached' })");
  assert.deepEqual(await problems(), []);
});

