import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, enterAsGuest, eventually, returningGuest, screens } from './app';
import { type Page, password, shoot, stage } from './stage';

const { open, token, requests, rules, reset, problems } = stage();
beforeEach(reset);

const job = 'Nhân Viên Kế Toán Bán Hàng';
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
const applications = async () => (await requests()).filter(({ path, status }) => path.endsWith('/job/apply') && status === 200);
const back = (page: Page) => page.keyboard.press('Escape');
const inFront = async (page: Page, name: string) => {
  const names = await eventually(
    () => screens(page),
    names => names.at(-1) === name,
  );
  assert.equal(names.at(-1), name);
};

/** The first minute with the app. */
async function arrive() {
  const page = await open();
  await button(page, 'Bỏ qua').dblclick();
  await page.getByPlaceholder('Email').waitFor();
  return page;
}

/** From the home page or from other results. */
async function search(page: Page, keyword: string) {
  await button(page, /^(Tìm kiếm việc làm|Từ khóa: .*)$/).click();
  const box = page.getByRole('textbox').filter({ visible: true });
  await box.fill(keyword);
  await box.press('Enter');
  await button(page, `Từ khóa: ${keyword}`).waitFor();
  return total(page);
}
/** The number of results, once the list before has moved out. */
async function total(page: Page) {
  await eventually(
    () => button(page, /^Từ khóa/).count(),
    count => count === 1,
  );
  return Number((await shown(page, /^[\d,]+ kết quả$/).textContent())?.replace(/\D/g, ''));
}
async function signIn(page: Page, email: string) {
  await page.getByPlaceholder('Email').fill(email);
  await page.getByPlaceholder('Nhập mật khẩu').fill(password);
  await button(page, 'Đăng nhập').dblclick();
}

it('finds a guest the jobs that suit, through a lost connection and back', async () => {
  const page = await arrive();
  await enterAsGuest(page);
  const found = await search(page, 'kế toán');
  await shoot(page, 'road-results');
  assert.equal(await search(page, 'ke toan'), found);

  await button(page, 'Khu vực').click();
  await button(page, 'Hà Nội').click();
  await button(page, 'Hoàn Kiếm').click();
  const inPlace = await eventually(
    () => total(page),
    count => count < found,
  );
  assert.ok(inPlace > 0 && inPlace < found, `${inPlace} of ${found}`);

  await page.context().setOffline(true);
  await button(page, 'Mức lương').click();
  await button(page, '10 - 15 triệu').click();
  await shown(page, 'Chưa tải được kết quả mới').waitFor();
  await shoot(page, 'road-offline');
  await page.context().setOffline(false);
  await button(page, 'Thử lại').click();
  await shown(page, 'Chưa tải được kết quả mới').waitFor({ state: 'detached' });
  await button(page, 'Kinh nghiệm').click();
  await shown(page, 'Sắp đi làm').click();
  await button(page, 'Xong').click();
  await button(page, 'Kinh nghiệm: Sắp đi làm').waitFor();
  await shoot(page, 'road-narrowed');
  assert.ok((await total(page)) > 0);

  // The bookmark asks for an account; the search is still there afterwards.
  await button(page, /^Lưu việc làm/)
    .first()
    .click();
  await signIn(page, 'ungvien@velka.example');
  await shown(page, 'Tạo thông báo việc làm').waitFor();
  await button(page, 'Mức lương: 10 - 15 triệu').waitFor();
  await button(page, /^Lưu việc làm/)
    .first()
    .click();
  await button(page, 'Xem tất cả').or(shown(page, 'Xem tất cả')).last().click();
  await inFront(page, 'SavedJobs');
  assert.deepEqual(await problems(), []);
});

it('takes a newcomer from a job through the sign-in to its application', async () => {
  const page = await arrive();
  await enterAsGuest(page);
  await search(page, 'kế toán');
  await page.getByRole('link').filter({ hasText: job, visible: true }).first().click();
  await button(page, 'Tôi đã hiểu').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, 'Ứng tuyển ngay').dblclick();
  await page.getByPlaceholder('Email').waitFor();
  await back(page);
  await inFront(page, 'JobDetail');
  await button(page, 'Ứng tuyển ngay').click();
  await signIn(page, 'moi@velka.example');
  await inFront(page, 'JobDetail');
  assert.deepEqual(await screens(page), ['bottomTabs', 'KeywordSearchScreen', 'SearchScreen', 'JobDetail']);
  await page.getByRole('heading', { name: job }).waitFor();

  await button(page, 'Ứng tuyển ngay').click();
  await button(page, 'Xác thực ngay').click();
  await button(page, 'Gửi').click();
  await page.getByPlaceholder('Nhập mã xác nhận ở email').fill('123456');
  await button(page, 'Xác nhận').dblclick();
  await inFront(page, 'JobDetail');
  await button(page, 'Ứng tuyển ngay').click();
  await shown(page, 'Nhấn để tải lên').waitFor();
  assert.deepEqual(await problems(), []);
});

it('loses nothing of an application, and sends it once', async () => {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await page.evaluate(() => __APP__.Actions.JobDetail({ jobId: 20300 }));
  await button(page, 'Ứng tuyển ngay').click();
  await page.getByRole('radio', { name: 'Tải CV lên từ điện thoại' }).click();
  const chooser = page.waitForEvent('filechooser');
  await shown(page, 'Nhấn để tải lên').click();
  await (await chooser).setFiles({ name: 'CV của tôi.pdf', mimeType: 'application/pdf', buffer: Buffer.alloc(40_000, 'a') });
  await page.getByPlaceholder('Nhập họ và tên').fill('Trần Bảo Ngọc');
  await page.getByPlaceholder('Nhập số điện thoại').fill('0901234567');
  await page.getByPlaceholder('Nhập email').fill('ngoc@velka.example');
  await page.getByLabel('Thư giới thiệu').fill('Em xin ứng tuyển ạ.');
  await button(page, 'Quay lại').click();
  await inFront(page, 'JobDetail');
  await button(page, 'Ứng tuyển ngay').click();
  await shown(page, 'CV của tôi.pdf').waitFor();

  await page.context().setOffline(true);
  await button(page, 'Ứng tuyển').click();
  await page.getByText('không có kết nối internet').waitFor();
  await shoot(page, 'road-not-sent');
  await page.context().setOffline(false);
  const refusal = 'Tin tuyển dụng đang tạm dừng';
  await rules([{ path: '/job/apply', status: 400, body: { status: 'failed', message: refusal }, times: 1 }]);
  await button(page, 'Ứng tuyển').click();
  await page.getByText(refusal).waitFor();
  await button(page, 'Ứng tuyển').dblclick();
  await page.getByText('thành công').waitFor();
  const [{ body }, ...others] = await applications();
  assert.equal(others.length, 0);
  assert.match(JSON.stringify(body), /Trần Bảo Ngọc.*Em xin ứng tuyển ạ\..*0901234567.*cvcuatoi\.pdf/);

  await shown(page, 'Xem danh sách việc làm đã ứng tuyển').click();
  await page.getByRole('link', { name: job }).first().waitFor();
  await shoot(page, 'road-applied');
});

it('gets to know a newcomer, suggests what suits and lets them go', async () => {
  const page = await arrive();
  await signIn(page, 'moi@velka.example');
  await button(page, /Bắt đầu ngay/).click();
  await back(page);
  await button(page, 'Chọn số năm đi làm').click();
  await back(page);
  await button(page, 'Chọn số năm đi làm').click();
  await button(page, 'Xong').click();
  await button(page, 'Chọn vị trí công việc').click();
  await page.keyboard.type('ke toan');
  await page.getByRole('checkbox', { name: 'Kế Toán Kho' }).click();
  await button(page, 'Xác nhận').click();
  await button(page, 'Chọn khu vực').click();
  await page.getByRole('checkbox', { name: 'Hà Nội' }).click();
  await button(page, 'Xác nhận').click();
  await button(page, 'Bắt đầu ngay').dblclick();

  const suggestion = page.getByRole('link').filter({ hasText: 'Kế Toán Kho', visible: true }).first();
  await suggestion.waitFor();
  await shoot(page, 'road-suggestions');
  await button(page, /^Lưu việc làm/)
    .first()
    .click();
  await page.getByText('Lưu việc làm thành công').waitFor();
  await button(page, 'Đóng').click();
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await button(page, /^Việc làm đã lưu/).click();
  await suggestion.waitFor();
  await back(page);

  await button(page, 'Đăng xuất').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Đăng xuất' }).dblclick();
  await page.getByText('Đăng nhập ngay để được').waitFor();
  assert.equal(await button(page, /^Bỏ lưu việc làm/).count(), 0);
  assert.deepEqual(await problems(), []);
});

it('brings who registers for a job back to it', async () => {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await page.evaluate(() => __APP__.Actions.JobDetail({ jobId: 20300 }));
  await button(page, 'Ứng tuyển ngay').click();
  // Once the page stands still
  await button(page, 'Ứng tuyển ngay').waitFor({ state: 'hidden' });
  await page.getByRole('link', { name: 'Đăng ký ngay' }).click();
  const fields = { 'Họ và tên': 'Lê Thu Hà', Email: 'thuha@velka.example', 'Mật khẩu': password, 'Nhập lại mật khẩu': password };
  for (const [name, text] of Object.entries(fields))
    await page.getByPlaceholder(name, { exact: true }).filter({ visible: true }).last().fill(text);
  await button(page, 'Đăng ký').dblclick();
  await button(page, 'Truy cập hệ thống').dblclick();
  await page.getByRole('heading', { name: job }).waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'JobDetail']);
  assert.deepEqual(await problems(), []);
});

it('sends the CV that the user chooses, and remembers it with the application', async () => {
  await rules([{ path: '/jobs/similar', body: { status: 'success', jobs: [] } }]);
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await search(page, 'kế toán kho');
  for (const [index, cv] of ['CV xin việc', 'CV Minh Anh 2024.pdf'].entries()) {
    await page.getByRole('link').filter({ hasText: 'Kế Toán Kho', visible: true }).nth(index).click();
    await button(page, 'Ứng tuyển ngay').click();
    await page.getByRole('radio', { name: 'CV từ thư viện của tôi' }).click();
    await page.getByText('Cập nhật lần cuối').click();
    await page.getByRole('radio', { name: cv }).click();
    await button(page, 'Ứng tuyển').dblclick();
    await page.getByText('thành công').waitFor();
    await button(page, 'Đóng').click();
    await button(page, 'Nhắn tin').waitFor();
    await back(page);
    await inFront(page, 'SearchScreen');
  }
  const sent = (await applications()).map(({ body }) => Object.keys(Object(body))[1]);
  assert.deepEqual(sent, ['cv_id', 'cv_upload_id']);
  assert.deepEqual(await problems(), []);
});
