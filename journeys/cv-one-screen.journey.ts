import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, drag, enterAsGuest, eventually, inFront, pause, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, queries, forget, rules, reset, problems } = stage();
beforeEach(reset);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const cv = (page: Page) => page.evaluate(() => __APP__.store.getState().cvState);
const bodies = async (path: string) =>
  (await requests()).filter(request => request.method === 'POST' && request.path.endsWith(path)).map(({ body }) => JSON.stringify(body));
const refusal = { status: 500, body: { status: 'failed', message: 'Máy chủ đang bận' } };

async function signedIn(email: string, size = {}) {
  // Who has not rated the app yet is asked after the first CV.
  const page = await open({ storage: { ...returningGuest, IS_RATED_APP: 'rated' }, ...size });
  await enterAsGuest(page);
  await becomeUser(page, await token(email));
  return page;
}

/** Answers a question with the first option, or the named one. */
async function answer(page: Page, field: string, question: string, option?: string) {
  await page.getByRole('button', { name: `${question}, ${field}` }).click();
  const sheet = dialog(page, question);
  await (option ? sheet.getByRole('button', { name: option, exact: true }) : sheet.getByRole('button').nth(1)).click();
  await sheet.waitFor({ state: 'detached' });
}
async function findTemplates(page: Page) {
  await page.evaluate(() => __APP__.Actions.FillInfoCV());
  await answer(page, 'Chọn ngôn ngữ CV', 'Chọn ngôn ngữ', 'Tiếng Việt');
  await answer(page, 'Chọn ngành nghề', 'Chọn ngành nghề');
  await answer(page, 'Chọn kinh nghiệm', 'Chọn kinh nghiệm');
  await answer(page, 'Chọn trạng thái', 'Chọn trạng thái', 'Không có nhu cầu');
  await button(page, 'Bắt đầu').click();
  await inFront(page, 'SelectCV');
}
async function start(page: Page, template: string) {
  await button(page, `Sử dụng mẫu này: ${template}`).click();
  await inFront(page, 'CreateCVScreen');
  await page.locator('iframe').last().waitFor();
}

it('writes a new CV in one screen, from the first question to the list', async () => {
  const page = await signedIn('moi@velka.example');
  await page.evaluate(() => __APP__.Actions.FillInfoCV());
  await button(page, 'Bắt đầu').click();
  await page.getByText('Vui lòng chọn ngôn ngữ CV').waitFor();
  await shoot(page, 'finder');
  await page.evaluate(() => __APP__.Actions.pop());
  await rules([{ path: '/cv/templates', ...refusal }]);
  await findTemplates(page);
  await button(page, 'Thử lại').waitFor();
  await shoot(page, 'templates-failed');
  await rules([]);
  await button(page, 'Thử lại').click();
  await button(page, 'Sử dụng mẫu này: Văn phòng').waitFor();
  await shoot(page, 'templates');
  await page.getByRole('radio', { name: 'Màu 2' }).first().click();
  await forget();
  await start(page, 'Văn phòng');
  assert.match((await queries('/cv/create'))[0] ?? '', /^template_name=van_phong&lang=vi&category_id=\d+$/);
  assert.equal((await cv(page)).color, '334155');
  await shoot(page, 'editor');

  await button(page, 'Lưu').click();
  await page.getByText('Vui lòng sửa tiêu đề CV!').waitFor();
  await page.getByPlaceholder('Tiêu đề CV').fill('CV gửi Sao Mai');
  await button(page, 'Lưu').click();
  await page.getByText('Vui lòng điền đầy đủ các mục thông tin còn thiếu và thử lại').waitFor();
  await shoot(page, 'content-tutorial');
  await button(page, 'Đã hiểu').click();
  await button(page, 'Đã hiểu').waitFor({ state: 'detached' });
  await shoot(page, 'content-invalid');
  await button(page, 'Thông tin liên hệ, cần bổ sung thông tin').click();
  await page.getByPlaceholder('Nhập số điện thoại').fill('0912345678');
  await page.getByPlaceholder('Nhập địa chỉ').fill('Hà Nội');
  await button(page, 'Cập nhật').last().click();
  await button(page, 'Thông tin liên hệ').waitFor();

  // Only once the box is closed does the page follow, and only once.
  await button(page, 'Bỏ mục Sở thích').click();
  await button(page, 'Thêm mục').click();
  await button(page, 'Thêm mục Sở thích').first().waitFor();
  await shoot(page, 'content-more');
  await forget();
  await drag(page, button(page, 'Học vấn'), { y: -100, hold: 500 });
  await eventually(
    async () => (await cv(page)).cvoData.layout?.content,
    blocks => blocks?.[0] === 'education',
  );
  assert.deepEqual(await bodies('/cv/preview'), []);
  await button(page, 'Đóng').click();
  const [preview] = await eventually(
    () => bodies('/cv/preview'),
    bodies => bodies.length,
  );
  assert.match(preview ?? '', /"content":\["education"/);
  await pause(500);
  assert.equal((await bodies('/cv/preview')).length, 1);

  // A refusal costs nothing that was written.
  await rules([{ path: '/cv/create', ...refusal, times: 1 }]);
  await button(page, 'Lưu').click();
  await page.getByText('Đã xảy ra lỗi trong quá trình tạo CV, vui lòng kiểm tra lại').waitFor();
  await forget();
  await button(page, 'Lưu').dblclick();
  await inFront(page, 'CreateCV');
  await shoot(page, 'saved');
  await button(page, 'CV gửi Sao Mai').waitFor();
  const [saved, ...others] = await bodies('/cv/create');
  assert.deepEqual(others, []);
  assert.match(saved ?? '', /"ta_source":"UseTemplateInSelectCV"/);
  assert.match(saved ?? '', /"template_id":3/);
  assert.deepEqual(await problems(), []);
});

it('changes the look and the language of a new CV, and keeps what was written', async () => {
  const page = await signedIn('moi@velka.example');
  await findTemplates(page);
  await start(page, 'Văn phòng');
  await dispatch(page, 'cvState/setCVData', { key: 'objective', value: { objective: '<p>Chữ của tôi</p>' } });
  await button(page, 'Tuỳ chỉnh').click();
  await shoot(page, 'style');
  await answer(page, 'Chọn ngôn ngữ CV', 'Chọn ngôn ngữ CV', 'Tiếng Anh');
  await rules([{ path: '/cv/create', ...refusal, times: 1 }]);
  await button(page, 'Cập nhật').click();
  await page.getByText('Máy chủ đang bận').waitFor();
  assert.equal((await cv(page)).lang, 'vi');

  await button(page, 'Tuỳ chỉnh').click();
  await answer(page, 'Chọn ngôn ngữ CV', 'Chọn ngôn ngữ CV', 'Tiếng Anh');
  await forget();
  await button(page, 'Cập nhật').click();
  const sent = await eventually(
    async () => (await bodies('/cv/preview')).at(-1) ?? '',
    body => body.includes('Sales executive'),
  );
  assert.match(sent, /Chữ của tôi/);
  assert.match(sent, /"blocktitle":"Work experience"/);
  await shoot(page, 'english');

  await button(page, 'Hủy').click();
  await page.getByText('Nếu Hủy, hệ thống sẽ không lưu lại những thay đổi của bạn.').waitFor();
  await shoot(page, 'leave-question');
  await button(page, 'Hủy').last().click();
  await inFront(page, 'SelectCV');
  assert.deepEqual(await page.evaluate(() => Object.keys(localStorage).filter(key => /CV_AUTO_SAVE/.test(key))), []);
});

it('gives a saved CV another template, and leaves it alone when that cannot be had', async () => {
  const page = await signedIn('cocv@velka.example', { width: 320, height: 568 });
  await page.getByRole('tab', { name: 'CV & Profile' }).click();
  await button(page, 'Frontend Developer').click();
  await inFront(page, 'PreviewCV');
  await page.evaluate(() => __APP__.Actions.replace('CreateCVScreen'));
  await button(page, 'Tuỳ chỉnh').waitFor();
  await page.locator('iframe').last().waitFor();
  await shoot(page, 'small-editor');
  await button(page, 'Nội dung').click();
  await shoot(page, 'small-tutorial');
  await button(page, 'Đã hiểu').click();
  await button(page, 'Đã hiểu').waitFor({ state: 'detached' });
  await shoot(page, 'small-content');
  await page.keyboard.press('Escape');
  await button(page, 'Tuỳ chỉnh').click();
  await shoot(page, 'small-style');
  await page.keyboard.press('Escape');
  await dispatch(page, 'cvState/setCVData', { key: 'objective', value: { objective: '<p>Chưa lưu</p>' } });

  await button(page, 'Đổi mẫu').click();
  await button(page, 'Sử dụng mẫu này: Văn phòng').waitFor();
  await shoot(page, 'small-templates');
  await rules([{ path: '/cv/edit', ...refusal, times: 1 }]);
  await button(page, 'Sử dụng mẫu này: Văn phòng').click();
  await page.getByText('Máy chủ đang bận').waitFor();
  assert.equal((await cv(page)).cvoData.objective?.objective, '<p>Chưa lưu</p>');
  assert.equal((await cv(page)).cvStructure.template?.name, 'bien_xa');
  await page.locator('iframe').last().waitFor();

  await button(page, 'Đổi mẫu').click();
  await button(page, 'Sử dụng mẫu này: Văn phòng').click();
  await inFront(page, 'PreviewCV');
  assert.equal((await cv(page)).cvStructure.template?.name, 'van_phong');
  await shoot(page, 'small-other-template');
});

it('opens each screen by its name alone', async () => {
  const page = await open({ storage: returningGuest, width: 320, height: 568 });
  await enterAsGuest(page);
  for (const name of ['CreateCVScreen', 'ChangeCVTemplate', 'FillInfoCV', 'SelectCV'] as const) {
    await page.evaluate(name => __APP__.Actions.navigate(name), name);
    await inFront(page, name);
    await shoot(page, `bare-${name}`);
    assert.equal(await page.getByText('Đã có lỗi xảy ra').count(), 0);
    assert.equal((await screens(page)).at(-1), name);
  }
  await dispatch(page, 'uiState/showConfirmEmail');
  await dialog(page, 'Xác thực email').waitFor();
  await shoot(page, 'verify-email');
  await button(page, 'Gửi email').click();
  await dialog(page, 'Xác thực email').waitFor({ state: 'detached' });
});
