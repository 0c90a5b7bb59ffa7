import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, inFront, pause, phoneCalls, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, forget, rules, reset, problems } = stage();
beforeEach(reset);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const sent = async (wanted: string) =>
  (await requests()).filter(({ method, path }) => `${method} ${path.replace('/api/v1', '')}` === wanted);
const sentSoon = (wanted: string, count = 1) =>
  eventually(
    () => sent(wanted),
    found => found.length >= count,
  );
const isSelected = (page: Page, name: string) => tab(page, name).getAttribute('aria-selected');
/** The bar moves under the finger while it brings the last choice into view. */
const openTab = (page: Page, name: string) =>
  eventually(
    async () => {
      await tab(page, name).click();
      return isSelected(page, name);
    },
    answer => answer === 'true',
  );
const topOf = async (page: Page, name: string) => (await heading(page, name).boundingBox())?.y ?? Number.NaN;

async function signedIn(email: string) {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token(email));
  return page;
}
/** The profile screen with the record on it */
async function profile(email = 'ungvien@velka.example') {
  const page = await signedIn(email);
  await page.evaluate(() => __APP__.Actions.UpdateProfile());
  await inFront(page, 'UpdateProfile');
  return page;
}

it('shows the whole profile, section by section, and leads to its editors', async () => {
  const page = await signedIn('ungvien@velka.example');
  await page.getByRole('tab', { name: 'CV & Profile' }).click();
  await button(page, 'Velka Profile').waitFor();
  await forget();
  await button(page, 'Velka Profile').click();
  await inFront(page, 'ProfileOnline');
  assert.equal((await sentSoon('GET /profile')).length, 1);
  await heading(page, 'Nguyễn Minh Anh').waitFor();
  await page.getByText('5/2020', { exact: true }).waitFor();
  await shoot(page, 'introduction');

  await openTab(page, 'Kinh nghiệm');
  await page.getByText('05/2023 - Hiện tại').waitFor();
  await openTab(page, 'Học vấn');
  await page.getByText('09/2017 - 06/2022').waitFor();
  // Only members have languages.
  assert.equal(await heading(page, 'Ngoại ngữ').count(), 0);
  await openTab(page, 'Kỹ năng & Chứng chỉ');
  const certificate = button(page, /^TOEIC 780/);
  await certificate.waitFor();
  // It never expires.
  assert.match(await certificate.innerText(), /03\/2023$/);
  await shoot(page, 'skills');
  await openTab(page, 'Thông tin cá nhân');
  await page.getByText('12/04/1999').waitFor();
  await openTab(page, 'Khác');
  await page.getByText('08/2024').waitFor();
  await shoot(page, 'others');

  await button(page, /^Đội trồng cây Hồ Xanh/).click();
  await inFront(page, 'CUDProfileActivity');
  const params = await page.evaluate(() => __APP__.Actions.getStateNavigation()?.routes.at(-1)?.params);
  assert.deepEqual(
    { at: 1, organization: 'Đội trồng cây Hồ Xanh' },
    { at: Reflect.get(params ?? {}, 'at'), organization: Reflect.get(params ?? {}, 'activity')?.organization },
  );
  assert.deepEqual(await problems(), []);
});

it('keeps its tabs in reach, and goes to the section that is asked for', async () => {
  const page = await profile();
  await page.getByText('5/2020', { exact: true }).waitFor();
  await page.mouse.move(200, 600);
  // The second bar takes the place of the first, and the next tab opens just below it.
  await eventually(
    async () => {
      // A turn of the wheel goes to the screen below while this one is still on its way in.
      await page.mouse.wheel(0, 600);
      await pause(200);
      return tab(page, 'Học vấn').boundingBox();
    },
    box => box && box.y < 60,
  );
  await openTab(page, 'Học vấn');
  await heading(page, 'Học vấn').waitFor();
  const top = await eventually(
    () => topOf(page, 'Học vấn'),
    y => y > 90 && y < 160,
  );
  assert.ok(top > 90 && top < 160, `"Học vấn" at ${top}`);
  await page.mouse.wheel(0, -2000);
  await heading(page, 'Nguyễn Minh Anh').waitFor();

  for (const _ of [1, 2]) {
    await page.evaluate(() => __APP__.Actions.UpdateProfile({ section: 'certificate' }));
    await heading(page, 'Chứng chỉ').waitFor();
    assert.equal(await isSelected(page, 'Kỹ năng & Chứng chỉ'), 'true');
    await eventually(
      () => topOf(page, 'Chứng chỉ'),
      y => y < 500,
    );
    assert.ok((await topOf(page, 'Chứng chỉ')) < 500);
    await openTab(page, 'Giới thiệu');
    await heading(page, 'Giải thưởng').waitFor();
  }
  assert.deepEqual(await screens(page), ['bottomTabs', 'UpdateProfile']);
});

it('leafs through what is attached to an award', async () => {
  const page = await profile();
  await button(page, 'Xem 3 tệp đính kèm').click();
  await page.getByText('1 trên 3').waitFor();
  assert.equal(await button(page, 'Trang trước').isDisabled(), true);
  await shoot(page, 'picture');
  await button(page, 'Trang sau').click();
  await page.getByText('2 trên 3').waitFor();
  await button(page, 'Trang sau').click();
  await page.getByText('3 trên 3').waitFor();
  assert.equal(await button(page, 'Trang sau').isDisabled(), true);
  await page.getByRole('link', { name: 'Bài báo về cuộc thi' }).click();
  const [, address] = (await eventually(
    async () => (await phoneCalls(page)).find(([name]) => name === 'linking.open'),
    call => call,
  )) ?? ['', ''];
  assert.equal(address, 'https://minhanh.example/so-chi-tieu');
  await shoot(page, 'link');
  await button(page, 'Trang trước').click();
  await page.getByText('2 trên 3').waitFor();
  await button(page, 'Đóng').click();
  await inFront(page, 'UpdateProfile');

  // An address could be anything.
  await page.evaluate(() =>
    __APP__.Actions.ViewAttachments({ attachments: [{ type: 'link', title: 'Bẫy', url: 'javascript:alert(1)', description: '' }] }),
  );
  await page.getByText('1 trên 1').waitFor();
  await page.getByRole('link', { name: 'Bẫy' }).click();
  await page.getByText('Không mở được url').waitFor();
});

it('gives members of the Plyx edition what is theirs', async () => {
  const page = await signedIn('plyx@velka.example');
  await dispatch(page, 'userSeniorState/checkPlyxSuccess', { isPlyx: true, showIntroPlyx: false, showPlyxAnimation: false });
  await dispatch(page, 'userSeniorState/getProfile');
  await dispatch(page, 'userSeniorState/getCompleteProfile');
  await page.evaluate(() => __APP__.Actions.UpdateProfile());
  await heading(page, 'Thành tích').waitFor();
  await heading(page, 'Trang web cá nhân').waitFor();
  await heading(page, 'Gợi ý hoàn thiện hồ sơ').waitFor();
  await shoot(page, 'member');
  await openTab(page, 'Học vấn');
  await page.getByText('Trung cấp - Bậc 2 (CEFR B2)').waitFor();
  await shoot(page, 'member-education');
  await openTab(page, 'Kỹ năng & Chứng chỉ');
  await page.getByText('Kỹ năng bổ trợ').waitFor();
  await shoot(page, 'member-skills');
});

it('shows members their professional profile, also when they have no other', async () => {
  const page = await signedIn('plyx@velka.example');
  await dispatch(page, 'userSeniorState/checkPlyxSuccess', { isPlyx: true, showIntroPlyx: false, showPlyxAnimation: false });
  await rules([{ path: '/api/v1/profile', status: 404 }]);
  await page.evaluate(() => __APP__.Actions.UpdateProfile());
  await heading(page, 'Trang web cá nhân').waitFor();
  await shoot(page, 'member-without-profile');
  await openTab(page, 'Học vấn');
  await heading(page, 'Ngoại ngữ').waitFor();
});

it('creates a profile once for who has none, and shows what it lacks', async () => {
  const page = await signedIn('moi@velka.example');
  await page.evaluate(() => __APP__.Actions.ProfileOnline());
  await inFront(page, 'VelkaProfileOnboarding');
  await button(page, 'Quay lại').click();
  await page.getByRole('tab', { name: 'CV & Profile' }).click();
  await button(page, 'Tạo Velka Profile').click();
  await button(page, 'Tìm hiểu ngay').click();
  await button(page, 'Tiếp tục').click();
  await eventually(
    () => heading(page, 'Kết nối với nhà tuyển dụng').boundingBox(),
    box => box && box.x >= 0 && box.x < 100,
  );
  await button(page, 'Tiếp tục').click();
  await button(page, 'Khởi tạo ngay').click();
  await button(page, 'Từ CV').click();
  await page.getByText('Chưa có CV nào, bạn có muốn tạo ngay một CV mới không?').waitFor();
  await button(page, 'Để sau').click();
  await inFront(page, 'VelkaProfileOnboarding');
  await shoot(page, 'choice');

  await rules([{ method: 'POST', path: '/api/v1/profile/init', delay: 500, times: 1 }]);
  await forget();
  await button(page, 'Từ đầu').dblclick();
  await inFront(page, 'ProfileOnline');
  assert.equal((await sent('POST /profile/init')).length, 1);
  await heading(page, 'Gợi ý hoàn thiện hồ sơ (0%)').waitFor();
  await shoot(page, 'new');
  assert.deepEqual(await screens(page), ['bottomTabs', 'ProfileOnline']);

  await button(page, 'Thêm giải thưởng').click();
  await inFront(page, 'CUDAward');
  assert.deepEqual(await problems(), []);
});

it('builds a profile from a CV, and stays where it is after a refusal', async () => {
  const page = await signedIn('cocv@velka.example');
  await page.evaluate(() => __APP__.Actions.VelkaProfileOnboarding());
  await button(page, 'Tìm hiểu ngay').click();
  await page.mouse.move(300, 400);
  for (const slide of ['Kết nối với nhà tuyển dụng', 'Hồ sơ Velka sẽ cho bạn biết']) {
    await button(page, 'Tiếp tục').click();
    await eventually(
      () => heading(page, slide).boundingBox(),
      box => box && box.x >= 0 && box.x < 100,
    );
  }
  await button(page, 'Khởi tạo ngay').click();
  const choose = async () => {
    await button(page, 'Từ CV').click();
    await page.getByRole('dialog', { name: 'Chọn CV' }).getByRole('button', { name: 'Frontend Developer' }).click();
  };
  await rules([
    { path: '/api/v1/profile/init-from-cv', status: 400, body: { status: 'failed', message: 'CV này chưa có nội dung' }, times: 1 },
  ]);
  await choose();
  await page.getByText('CV này chưa có nội dung').waitFor();
  await inFront(page, 'VelkaProfileOnboarding');
  await choose();
  await inFront(page, 'ProfileOnline');
  assert.deepEqual((await sent('POST /profile/init-from-cv')).at(-1)?.body, { cv_id: 4001 });
  await openTab(page, 'Kinh nghiệm');
  await page.getByText('Thực tập sinh lập trình web').waitFor();
});

it('never takes a profile that could not be loaded for an empty one', async () => {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await rules([{ method: 'GET', path: '/api/v1/profile', status: 500, body: { status: 'error', message: 'Máy chủ đang bận' } }]);
  await becomeUser(page, await token('ungvien@velka.example'));
  await page.evaluate(() => __APP__.Actions.VelkaProfileOnboarding());
  await button(page, 'Tìm hiểu ngay').waitFor();
  await page.evaluate(() => __APP__.Actions.UpdateProfile());
  await page.getByText('Không tải được dữ liệu. Vui lòng thử lại.').waitFor();
  await openTab(page, 'Kinh nghiệm');
  assert.equal(await button(page, 'Thêm kinh nghiệm').count(), 0);
  await button(page, 'Thử lại').click();
  await page.getByText('Máy chủ đang bận').waitFor();
  await button(page, 'Quay lại').last().click();
  await inFront(page, 'VelkaProfileOnboarding');

  await rules([]);
  await forget();
  await dispatch(page, 'profileState/initBlankProfile');
  await inFront(page, 'ProfileOnline');
  assert.equal((await sent('POST /profile/init')).length, 0);
  await heading(page, 'Nguyễn Minh Anh').waitFor();
});
