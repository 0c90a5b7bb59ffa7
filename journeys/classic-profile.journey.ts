import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, inFront, phoneCalls, returningGuest } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, rules, reset, problems, forget } = stage();
beforeEach(reset);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const profile = (page: Page) => page.evaluate(() => __APP__.store.getState().profileState.profileOnlineInfo.profile);
const bodies = async (path: string) => (await requests()).filter(request => request.path.endsWith(path)).map(({ body }) => body);

async function signedIn(width?: number) {
  const page = await open({ storage: returningGuest, width });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await dispatch(page, 'profileState/getProfileOnline');
  await eventually(() => profile(page), Boolean);
  await forget();
  return page;
}
async function show(page: Page, name: string, params?: object) {
  await page.evaluate(([name, params]) => Reflect.get(__APP__.Actions, name)(params), [name, params] as const);
  await inFront(page, name);
}

it('keeps a birthday to the day, refuses a taken address, and changes both pictures at once', async () => {
  const page = await signedIn();
  await show(page, 'ProfileOnlineInfo');
  await shoot(page, 'info-full');
  await rules([{ path: '/profile/check-slug-exists', body: { status: 'success', data: { exist: true } }, times: 1 }]);
  const slug = page.getByLabel('Link Velka Profile');
  const own = await slug.inputValue();
  await slug.fill('minh-anh');
  await page.getByText('Link hồ sơ online không khả dụng').waitFor();
  await shoot(page, 'info-slug');
  await button(page, 'Cập nhật').click();
  await page.getByText('Vui lòng chọn một link hồ sơ online khác và thử lại').waitFor();
  await slug.fill(own);
  await page.getByText('Link hồ sơ online khả dụng').waitFor();

  for (const [opener, path, size] of [
    ['Cập nhật ảnh bìa hồ sơ', '/profile/update-cover', { width: (300 * 721) / 248, height: 300 }],
    ['Cập nhật ảnh đại diện hồ sơ', '/profile/update-avatar', { width: 300, height: 300 }],
  ] as const) {
    const chooser = page.waitForEvent('filechooser');
    await button(page, opener).click();
    await button(page, 'Chọn từ thư viện').click();
    await (await chooser).setFiles('src/assets/images/placeholder.webp');
    const [body] = await eventually(
      () => bodies(path),
      sent => sent.length,
    );
    assert.match(JSON.stringify(body), /"data:image\/jpeg;base64,/);
    const taken = (await phoneCalls(page)).findLast(([name]) => name === 'pictures.take');
    assert.deepEqual(taken?.[1], { from: 'library', crop: true, ...size });
    await inFront(page, 'ProfileOnlineInfo');
  }
  await page.getByLabel('Họ và tên').fill('Minh Anh ');
  await button(page, 'Cập nhật').click();
  await eventually(
    () => profile(page),
    record => record?.name === 'Minh Anh ',
  );
  const [body] = await bodies('/profile/update-personal-info');
  const { day, month, year, gender } = Object(body);
  assert.deepEqual([day, month, year, gender], ['12', '04', '1999', 1]);
  assert.deepEqual(await problems(), []);
});

it('adds a skill of the user’s own words first, and once', async () => {
  const page = await signedIn();
  const before = (await profile(page))?.skills ?? [];
  await show(page, 'AddOrUpdateSkill');
  await button(page, 'Thêm mới').click();
  await page.getByText('Vui lòng chọn kỹ năng và thử lại').waitFor();
  await button(page, 'Tên kỹ năng, VD: Kỹ năng tiếng Anh').click();
  await page.getByPlaceholder('Nhập vào từ khoá').pressSequentially('git', { delay: 50 });
  await page.getByText('Git', { exact: true }).waitFor();
  await shoot(page, 'skill-picker');
  assert.equal((await bodies('/profile/skills')).length, 1);
  await page.getByText('git', { exact: true }).click();
  await button(page, 'Thêm mới').click();
  await page.getByText('Vui lòng chọn mức độ đánh giá của kỹ năng và thử lại').waitFor();
  await page.getByRole('radio', { name: '4 sao' }).click();
  await shoot(page, 'skill');
  await button(page, 'Thêm mới').dblclick();
  await page.getByText('Vui lòng chọn').first().waitFor({ state: 'hidden' });
  await eventually(
    () => profile(page),
    record => record?.skills?.length === before.length + 1,
  );
  assert.deepEqual(await bodies('/profile/update-skill'), [{ skills: [{ title: 'git', rate: 4, description: '' }, ...before] }]);
});

it('shows the whole profile, and an empty one, and shares its address', async () => {
  const page = await signedIn();
  await show(page, 'ViewProfile');
  await shoot(page, 'view-top');
  await page.mouse.move(200, 500);
  for (const place of [1, 2, 3, 4, 5]) {
    await page.mouse.wheel(0, 650);
    await shoot(page, `view-${place}`);
  }
  await button(page, 'Chia sẻ').click();
  assert.match(JSON.stringify(await phoneCalls(page)), /\/p\/ungvien-2"/);
  assert.equal(await page.getByRole('button', { name: 'Chỉnh sửa' }).count(), 0);

  await dispatch(page, 'profileState/getProfileOnlineSucceeded', {});
  await page.getByText('Chưa cập nhật giới thiệu bản thân').waitFor();
  await shoot(page, 'view-empty');
  assert.equal(await page.getByText('Học vấn').count(), 0);
});

it('opens every form without parameters, on a narrow phone too', async () => {
  const page = await signedIn(320);
  const attachment = { type: 'image', title: 'Bằng khen', image_url: (await profile(page))?.avatar };
  await show(page, 'EditAttachment', { attachment, index: 0 });
  await shoot(page, 'narrow-attachment');
  await button(page, 'Quay lại').last().click();
  for (const name of ['ProfileOnlineInfo', 'AddOrUpdateSkill', 'EditAttachment', 'ViewProfile']) {
    await show(page, name);
    await shoot(page, `narrow-${name}`);
    if (name === 'EditAttachment') await button(page, 'Lưu').click();
    else await page.evaluate(() => __APP__.Actions.pop());
  }
  await eventually(
    () => page.evaluate(() => __APP__.Actions.currentScreen()),
    screen => screen === 'Home',
  );
});
