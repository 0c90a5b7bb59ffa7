import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, enterAsGuest, eventually, inFront, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, queries, forget, rules, reset, problems } = stage();
beforeEach(reset);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const letter = (page: Page) => page.evaluate(() => __APP__.store.getState().clState);
const sent = async (path: string) => (await requests()).filter(request => request.method === 'POST' && request.path.endsWith(path));
const refusal = { status: 500, body: { status: 'failed', message: 'Máy chủ đang bận' } };
const use = (page: Page, template: string) => button(page, `Sử dụng mẫu này: ${template}`).click();

/** From one side of the screen to the other. The page follows, and turns because it is still moving at the end. */
async function swipe(page: Page) {
  await page.mouse.move(350, 200);
  await page.mouse.down();
  for (let x = 330; x >= 210; x -= 30) {
    await page.mouse.move(x, 200);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await page.mouse.move(30, 200, { steps: 6 });
  await page.mouse.up();
}
/** Swipes as a user does: once more when the page has fallen back. */
async function swipeTo(page: Page, color: string) {
  for (let tries = 0; tries < 4; tries++) {
    await swipe(page);
    const reached = await eventually(
      () => letter(page),
      letter => letter.color === color,
      3000,
    );
    if (reached.color === color) return;
  }
  assert.fail(`No template with the colour ${color} came`);
}

async function letters(size = {}) {
  const page = await open({ storage: returningGuest, ...size });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await page.getByRole('tab', { name: 'CV & Profile' }).click();
  await page.getByRole('tab', { name: 'Cover letter' }).click();
  await button(page, 'Thư ngỏ').waitFor();
  return page;
}

/** Answers a question with the first option, or the named one. */
async function answer(page: Page, question: string, option?: string) {
  await page.getByRole('button', { name: `${question}, ${question}` }).click();
  const sheet = page.getByRole('dialog', { name: question });
  await (option ? sheet.getByRole('button', { name: option, exact: true }) : sheet.getByRole('button').nth(1)).click();
  await sheet.waitFor({ state: 'detached' });
}
async function answerAll(page: Page) {
  await answer(page, 'Chọn ngôn ngữ', 'Tiếng Việt');
  await answer(page, 'Chọn ngành nghề');
  await answer(page, 'Chọn kinh nghiệm');
  await answer(page, 'Chọn trạng thái', 'Không có nhu cầu');
  await button(page, 'Bắt đầu').click();
}

/** Opens a saved letter, and waits until its screen has come to rest: a press on the way in goes beside its button. */
async function openLetter(page: Page, title: string) {
  await button(page, title).click();
  await inFront(page, 'CreateCLScreen');
  await eventually(
    async () => (await button(page, 'Hủy').boundingBox())?.x,
    x => x === 16,
  );
}

/** Opens a block of the letter, writes into its fields and saves it. */
async function fill(page: Page, block: string, fields: Record<string, string>) {
  await button(page, block).click();
  for (const [placeholder, text] of Object.entries(fields)) await page.getByPlaceholder(placeholder, { exact: true }).fill(text);
  await button(page, 'Lưu').last().click();
  await inFront(page, 'CreateCLScreen');
}

it('writes a new letter from the first question to the list, and loses nothing when a save fails', async () => {
  const page = await letters();
  await button(page, 'Tạo Cover letter').click();
  await button(page, 'Bắt đầu').click();
  await page.getByText('Vui lòng chọn ngôn ngữ').waitFor();
  await shoot(page, 'questions');
  await forget();
  await rules([{ path: '/cover-letter/templates', ...refusal, times: 1 }]);
  await answerAll(page);
  await button(page, 'Thử lại').waitFor();
  await shoot(page, 'templates-failed');
  await button(page, 'Thử lại').click();
  await button(page, 'Sử dụng mẫu này: Thư tay').waitFor();
  const [asked, again] = await queries('/cover-letter/templates');
  assert.match(asked, /^lang=vi&category_id=\d+&exp=.+&status=0$/);
  assert.equal(again, asked);
  await shoot(page, 'templates');

  await swipeTo(page, 'B45309');
  await page.getByRole('radio', { name: 'Màu 2' }).click();
  await shoot(page, 'templates-second');
  await use(page, 'Phong bì');
  await inFront(page, 'CreateCLScreen');
  assert.equal((await letter(page)).color, '0E7C66');
  await shoot(page, 'editor');

  // The sample has neither address nor phone number.
  await button(page, 'Lưu').click();
  await page.getByText(/^Vui lòng điền tối thiểu các thông tin về/).waitFor();
  await shoot(page, 'editor-marked');
  await button(page, 'Thông tin liên hệ, cần bổ sung thông tin').click();
  await page.getByPlaceholder('Số điện thoại').fill('09x');
  await page.getByPlaceholder('Số điện thoại').blur();
  await page.getByText('Số điện thoại không đúng định dạng').waitFor();
  await shoot(page, 'profile');
  await button(page, 'Hủy').last().click();
  await inFront(page, 'CreateCLScreen');
  await fill(page, 'Thông tin liên hệ', { 'Số điện thoại': '+84 912 345 678', 'Địa chỉ hiện tại': 'Hà Nội' });
  await fill(page, 'Thông tin người nhận', { 'Tên công ty': 'Công ty Sao Mai' });
  await page.getByPlaceholder('Tiêu đề Cover Letter').fill('Thư gửi Sao Mai');

  await button(page, 'Nội dung thư').click();
  await button(page, 'Nội dung thư').last().click();
  const text = page.frameLocator('iframe').getByRole('textbox');
  await text.waitFor();
  await text.fill('Kính gửi anh chị');
  await shoot(page, 'body');
  await button(page, 'Lưu').last().click();
  await inFront(page, 'CLContent');
  await page.getByText('Kính gửi anh chị').waitFor();
  await shoot(page, 'content');
  await button(page, 'Lưu').last().click();
  await inFront(page, 'CreateCLScreen');

  await rules([{ method: 'POST', path: '/cover-letter/create', ...refusal, times: 1 }]);
  await button(page, 'Lưu').click();
  await page.getByText('Máy chủ đang bận').waitFor();
  await inFront(page, 'CreateCLScreen');
  assert.equal(await page.getByPlaceholder('Tiêu đề Cover Letter').inputValue(), 'Thư gửi Sao Mai');
  await forget();
  await button(page, 'Lưu').dblclick();
  await button(page, 'Thư gửi Sao Mai').waitFor();
  await inFront(page, 'CreateCV');
  const saved = await sent('/cover-letter/create');
  assert.equal(saved.length, 1);
  for (const text of ['Kính gửi anh chị', 'Công ty Sao Mai', '+84 912 345 678']) assert.ok(JSON.stringify(saved[0].body).includes(text));
  assert.deepEqual(await problems(), []);
});

it('keeps what was written when a new letter takes another language, and asks before it is lost', async () => {
  const page = await letters();
  await button(page, 'Tạo Cover letter').click();
  await answerAll(page);
  await use(page, 'Thư tay');
  await inFront(page, 'CreateCLScreen');
  await fill(page, 'Thông tin người nhận', { 'Tên công ty': 'Công ty Sao Mai' });
  await button(page, 'Tuỳ chỉnh thiết kế').click();
  await shoot(page, 'design');
  await page.getByRole('button', { name: 'Chọn ngôn ngữ CV, Chọn ngôn ngữ CV' }).click();
  await button(page, 'Tiếng Anh').click();
  await button(page, 'Cập nhật').click();
  await button(page, "Letter's content").waitFor();
  const { cvoData } = await eventually(
    () => letter(page),
    ({ cvoData }) => cvoData.content?.subject?.startsWith('Application'),
  );
  assert.match(cvoData.content?.subject ?? '', /^Application/);
  assert.equal(cvoData.receiver?.company, 'Công ty Sao Mai');

  await button(page, 'Hủy').click();
  await button(page, 'Ở lại').click();
  await inFront(page, 'CreateCLScreen');
  await button(page, 'Hủy').click();
  await button(page, 'Ở lại').waitFor();
  await button(page, 'Hủy').last().click();
  await inFront(page, 'SelectCL');
});

it('changes a saved letter: its blocks, its template and its text', async () => {
  const page = await letters();
  await openLetter(page, 'Thư ngỏ');
  await button(page, 'Hủy').click();
  await inFront(page, 'CreateCV');

  await openLetter(page, 'Thư ngỏ');
  await button(page, 'Thêm mục').click();
  await shoot(page, 'hidden-block');
  await button(page, 'Thêm mục Thông tin người nhận').click();
  await button(page, 'Thêm mục').waitFor({ state: 'detached' });
  await page.getByPlaceholder('Tiêu đề Cover Letter').fill('Thư mới');

  const change = async () => {
    await button(page, 'Chọn mẫu khác').click();
    await use(page, 'Thư tay');
    await inFront(page, 'CreateCLScreen');
  };
  // The letter is whole again when the new template cannot be had.
  await rules([{ path: '/cover-letter/edit', ...refusal, times: 1 }]);
  await change();
  await page.getByText('Máy chủ đang bận').waitFor();
  await eventually(
    () => page.getByPlaceholder('Tiêu đề Cover Letter').inputValue(),
    title => title === 'Thư mới',
  );
  assert.equal((await letter(page)).template_name, 'phong_bi');
  await change();
  await eventually(
    () => letter(page),
    ({ clStructure }) => clStructure.template?.name === 'thu_tay',
  );
  await page.getByPlaceholder('Tiêu đề Cover Letter').fill('Thư ngỏ 2');
  await button(page, 'Ảnh đại diện Cover letter').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Chọn từ thư viện').click();
  await (await chooser).setFiles('src/assets/images/defaultAvatar.webp');
  const avatar = async () => (await letter(page)).cvoData.profile?.avatar;
  const photo = await eventually(avatar, Boolean);
  assert.ok(photo);
  await inFront(page, 'CreateCLScreen');
  await fill(page, 'Thông tin liên hệ', { 'Số điện thoại': '0912345678', 'Địa chỉ hiện tại': 'Hà Nội' });
  assert.equal(await avatar(), photo);
  await shoot(page, 'editor-photo');
  await forget();
  await button(page, 'Lưu').click();
  await button(page, 'Thư ngỏ 2').waitFor();
  await inFront(page, 'CreateCV');
  assert.equal((await sent('/cover-letter/edit')).length, 1);
  assert.deepEqual(await problems(), []);
});

it('shows a guest the templates, and asks for the sign-in before a letter starts', async () => {
  const page = await open({ storage: returningGuest, width: 320, height: 568 });
  await enterAsGuest(page);
  await page.getByRole('tab', { name: 'CV & Profile' }).click();
  await page.getByRole('tab', { name: 'Cover letter' }).click();
  await button(page, 'Tạo Cover letter ngay').click();
  await shoot(page, 'small-questions');
  await answerAll(page);
  await use(page, 'Thư tay');
  await button(page, 'Để sau').click();
  await shoot(page, 'small-templates');
  assert.deepEqual((await screens(page)).at(-1), 'SelectCL');
  assert.deepEqual(await queries('/cover-letter/create'), []);
});
