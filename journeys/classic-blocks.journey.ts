import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, inFront, returningGuest } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, rules, reset, problems } = stage();
beforeEach(reset);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByPlaceholder(name, { exact: true });
const profile = (page: Page) => page.evaluate(() => __APP__.store.getState().profileState.profileOnlineInfo.profile);

/** The lists that were saved, oldest first. */
const saved = async (path: string) =>
  (await requests())
    .filter(request => request.path.endsWith(path))
    .map(({ body }): Record<string, unknown>[] => Object.values(Object(body)).find(Array.isArray) ?? []);

/** No control leads to these screens. */
async function openScreen(page: Page, name: string, params?: object) {
  await page.evaluate(([name, params]) => Reflect.get(__APP__.Actions, name)(params), [name, params] as const);
  await inFront(page, name);
}
async function signedIn() {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await dispatch(page, 'profileState/getProfileOnline');
  await eventually(() => profile(page), Boolean);
  return page;
}

it('adds a job with a picture and a link, changes it and deletes it', async () => {
  const page = await signedIn();
  const before = (await profile(page))?.experiences ?? [];
  await openScreen(page, 'AddOrRemoveBlock');
  await button(page, 'Kinh nghiệm').click();
  await inFront(page, 'ProfileExp');
  await button(page, 'Thêm mới').click();
  await inFront(page, 'AddOrUpdateExp');
  await button(page, 'Thêm mới').last().click();
  await page.getByText('Vui lòng chọn công ty và thử lại').waitFor();

  await button(page, 'Công ty, Tên công ty').click();
  await field(page, 'Nhập vào từ khoá').fill('Vườn Xanh');
  await page.getByText('Chưa cập nhật địa chỉ').waitFor();
  await shoot(page, 'company');
  await page.getByText('Vườn Xanh', { exact: true }).click();
  await button(page, 'Công ty, Vườn Xanh').waitFor();
  await button(page, 'Vị trí, VD: Trưởng phòng nhân sự').click();
  await field(page, 'Nhập vào từ khoá').last().fill('Thợ vườn');
  await shoot(page, 'position');
  await field(page, 'Nhập vào từ khoá').last().press('Enter');
  await button(page, 'Vị trí, Thợ vườn').waitFor();
  await button(page, 'Bắt đầu').click();
  await button(page, 'Chọn').click();
  await page.getByRole('checkbox', { name: 'Tôi đang làm việc ở đây' }).click();

  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Thêm ảnh').click();
  await button(page, 'Chọn từ thư viện').click();
  await (await chooser).setFiles('src/assets/images/placeholder.webp');
  await page.getByText('placeholder.webp').waitFor();
  await button(page, 'Thêm link').click();
  await field(page, 'Nhập liên kết').fill('sai');
  await button(page, 'Thêm').click();
  await page.getByText('Đã có lỗi xảy ra trong quá trình lấy dữ liệu từ link').waitFor();
  assert.equal(await field(page, 'Nhập liên kết').inputValue(), 'sai');
  await field(page, 'Nhập liên kết').fill('https://vuon.example/hoa-hong');
  await button(page, 'Thêm').click();
  await page.getByText('hoa hong').waitFor();
  await shoot(page, 'experience');

  await rules([{ path: '/profile/update-experience', body: { status: 'failed', message: 'Chưa lưu được' }, times: 1 }]);
  await button(page, 'Thêm mới').last().click();
  await page.getByText('Chưa lưu được').waitFor();
  await inFront(page, 'AddOrUpdateExp');
  await button(page, 'Thêm mới').last().dblclick();
  await inFront(page, 'ProfileExp');
  // It holds the same texts as the list while it is on its way out.
  const formHasGone = () => page.getByText('Thêm ảnh').waitFor({ state: 'detached' });
  await formHasGone();
  const [, added, ...more] = await saved('/profile/update-experience');
  assert.deepEqual(more, []);
  const now = new Date();
  const [{ attachments, ...item }, ...others] = added;
  assert.deepEqual(item, {
    ...{ id: null, company_name: 'Vườn Xanh', position_name: 'Thợ vườn', description: '' },
    ...{ start_month: String(now.getMonth() + 1).padStart(2, '0'), start_year: String(now.getFullYear()) },
    ...{ end_month: 'present', end_year: 'present' },
  });
  assert.deepEqual(others, before);
  assert.deepEqual(
    Object(attachments).map(({ type }: { type: string }) => type),
    ['link', 'image'],
  );

  await page.getByText('Vườn Xanh', { exact: true }).click();
  await inFront(page, 'AddOrUpdateExp');
  const edited = { ...Object(attachments)[0], title: 'Hoa hồng' };
  await button(page, 'Chỉnh sửa').first().click();
  await inFront(page, 'EditAttachment');
  await field(page, 'Tiêu đề của ảnh').fill('Hoa hồng');
  await button(page, 'Lưu').click();
  await page.getByText('Hoa hồng').waitFor();
  await button(page, 'Cập nhật').click();
  await inFront(page, 'ProfileExp');
  await formHasGone();
  await page.getByText('Hoa hồng').waitFor();
  assert.deepEqual((await saved('/profile/update-experience')).at(-1)?.[0].attachments, [edited, Object(attachments)[1]]);
  await shoot(page, 'experiences');

  await button(page, 'Xóa').first().click();
  await page.getByText('Bạn có chắc chắn muốn xóa thông tin kinh nghiệm này không?').waitFor();
  await button(page, 'Xóa').last().click();
  await page.getByText('Vườn Xanh', { exact: true }).waitFor({ state: 'hidden' });
  assert.deepEqual((await saved('/profile/update-experience')).at(-1), before);
  assert.deepEqual(await problems(), []);
});

it('empties a section, and tells when an item is no longer there', async () => {
  const page = await signedIn();
  const [projectData] = (await profile(page))?.projects ?? [];
  await openScreen(page, 'AddOrRemoveBlock');
  await button(page, 'Xóa Dự án').click();
  await page.getByText('Bạn có chắc chắn muốn xóa "Dự án" không?').waitFor();
  await shoot(page, 'question');
  await button(page, 'Xóa').click();
  await button(page, 'Xóa Dự án').waitFor({ state: 'hidden' });
  assert.deepEqual(await saved('/profile/update-project'), [[]]);
  await button(page, 'Dự án').click();
  await page.getByText(/Thông tin dự án đang trống/).waitFor();
  await shoot(page, 'empty');

  await openScreen(page, 'AddOrUpdateProject', { projectData, projectAt: 0 });
  await button(page, 'Cập nhật').last().click();
  await page.getByText('Đã có lỗi xảy ra trong quá trình cập nhật thông tin dự án, vui lòng thử lại').waitFor();
  await inFront(page, 'AddOrUpdateProject');
  assert.equal((await saved('/profile/update-project')).length, 1);
});

it('takes a film for a product', async () => {
  const page = await signedIn();
  const [productData] = (await profile(page))?.products ?? [];
  await openScreen(page, 'AddOrUpdateProduct', { productData, productAt: 0 });
  await button(page, 'Thêm video').click();
  await field(page, 'Thêm link video Vimeo hoặc Youtube').fill('https://phim.example/vuon-cay');
  await field(page, 'Thêm link video Vimeo hoặc Youtube').press('Enter');
  await page.getByText('vuon cay').waitFor();
  await button(page, 'Cập nhật').click();
  await eventually(
    () => saved('/profile/update-product'),
    lists => lists.length,
  );
  const [[product]] = await saved('/profile/update-product');
  const [film, ...others] = Object(product.attachments);
  assert.deepEqual([film.type, film.title, others], ['video', 'vuon cay', productData.attachments]);
});
