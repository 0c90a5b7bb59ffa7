import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, pause, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, forget, rules, reset, problems } = stage();
beforeEach(reset);

const job = 20191;
async function openForm(email = 'ungvien@velka.example', before?: string) {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token(email));
  if (before) await dispatch(page, before);
  await page.evaluate(id => __APP__.Actions.JobDetail({ jobId: id, taSource: 'Home' }), job);
  await button(page, 'Ứng tuyển ngay').click();
  await page.getByText('CV ứng tuyển', { exact: true }).waitFor();
  await forget();
  return page;
}
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const choice = (page: Page, name: string) => page.getByRole('radio', { name });
const letter = (page: Page) => page.getByRole('textbox', { name: 'Thư giới thiệu' });
const sent = async () => (await requests()).filter(({ path }) => path.endsWith('/job/apply'));
const inFront = (page: Page, name: string) =>
  eventually(
    () => screens(page),
    names => names.at(-1) === name,
  );
const document = (name: string, size: number, mimeType = 'application/pdf') => ({ name, mimeType, buffer: Buffer.alloc(size, 'a') });
async function pick(page: Page, file: ReturnType<typeof document>) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Nhấn để tải lên').or(page.getByText('Nhấn để tải lên')).first().click();
  await (await chooser).setFiles(file);
}

it('sends the last CV again with one press, and only once', async () => {
  const noSimilarJobs = { path: '/jobs/similar', body: { status: 'success', jobs: [] } };
  await rules([noSimilarJobs]);
  const page = await openForm();
  await shoot(page, 'apply');
  assert.equal(await letter(page).isEditable(), false);
  await rules([noSimilarJobs, { path: '/job/apply', delay: 200 }]);
  await button(page, 'Ứng tuyển').dblclick();
  await page.getByText('thành công').waitFor();
  await shoot(page, 'apply-success');
  await pause(300);
  assert.deepEqual(
    (await sent()).map(({ body }) => body),
    [{ id: job, last_apply_id: 301, is_plyx: 0, ta_source: 'Home' }],
  );

  await button(page, 'Đóng').click();
  await page.getByRole('tab', { name: 'Mức độ cạnh tranh', selected: true }).first().waitFor();
  await button(page, 'Nhắn tin').waitFor();
  await button(page, 'Ứng tuyển lại').waitFor();
  const analyses = (await requests()).filter(
    ({ path, body }) => path.endsWith('/cv-competition') && JSON.stringify(body).includes('"free":false'),
  );
  assert.equal(analyses.length, 1);
  assert.deepEqual(await problems(), []);
});

it('checks a file from the phone and the contact before it sends them', async () => {
  const page = await openForm();
  await choice(page, 'Tải CV lên từ điện thoại').click();
  await button(page, 'Ứng tuyển').click();
  await page.getByText('Vui lòng tải lên file').first().waitFor();
  await pick(page, document('cv.pdf', 6 * 1024 * 1024));
  await page.getByText('Tệp tải lên quá 5MB').waitFor();
  await pick(page, document('anh.png', 1000, 'image/png'));
  await page.getByText('Tệp tải lên không đúng định dạng').waitFor();
  await pick(page, document('Đơn xin_việc làm.pdf', 40_000));

  const fields = ['Nhập họ và tên', 'Nhập số điện thoại', 'Nhập email'].map(name => page.getByPlaceholder(name));
  for (const field of fields) await field.fill('');
  await button(page, 'Ứng tuyển').click();
  for (const name of ['Họ và tên', 'Số điện thoại', 'Email']) await page.getByText(`${name} không được để trống`).waitFor();
  assert.deepEqual(await sent(), []);

  await fields[0].fill('Nguyễn  Minh Anh ');
  await fields[1].fill('0901234567');
  await fields[2].fill('ungvien@velka.example');
  await button(page, 'Ứng tuyển').click();
  await page.getByText('thành công').waitFor();
  const [{ body }] = await sent();
  assert.ok(body && typeof body === 'object');
  assert.deepEqual(Object.keys(body), ['id', 'fullname', 'letter', 'email', 'phone', 'is_plyx', 'cv_file', 'ta_source']);
  assert.match(JSON.stringify(body), /"fullname":"Nguyễn Minh Anh".*donxin vieclam\.pdf/);
});

it('keeps what was entered when the server refuses, and through the verification of the e-mail', async () => {
  const page = await openForm();
  await choice(page, 'CV từ thư viện của tôi').click();
  await page.getByText('Cập nhật lần cuối').click();
  await choice(page, 'CV Minh Anh 2024.pdf').click();
  await letter(page).fill('Em xin ứng tuyển.\n\nEm cảm ơn ạ.');
  await choice(page, 'CV ứng tuyển gần nhất').click();
  assert.notEqual(await letter(page).inputValue(), 'Em xin ứng tuyển.\n\nEm cảm ơn ạ.');
  await choice(page, 'CV từ thư viện của tôi').click();

  await rules([{ path: '/job/apply', status: 461, body: { status: 'failed', message: 'Hãy xác thực email' }, times: 1 }]);
  await button(page, 'Ứng tuyển').click();
  await page.getByText('Hãy xác thực email').waitFor();
  await inFront(page, 'VerifyEmail');
  await page.evaluate(() => __APP__.Actions.pop());
  await button(page, 'Ứng tuyển').click();
  await page.getByText('thành công').waitFor();
  const [, { body }] = await sent();
  assert.deepEqual(body, {
    id: job,
    cv_upload_id: 2004,
    letter: 'Em xin ứng tuyển. Em cảm ơn ạ.',
    fullname: 'Nguyễn Minh Anh',
    email: 'ungvien@velka.example',
    phone: '0901234567',
    is_plyx: 0,
    ta_source: 'Home',
  });
});

it('sends each employer the letter that was written for them, also when a notification comes in between', async () => {
  await rules([{ path: '/jobs/similar', body: { status: 'success', jobs: [] } }]);
  const page = await openForm();
  const write = async (text: string) => {
    await choice(page, 'CV từ thư viện của tôi').click();
    await letter(page).fill(text);
  };
  await write('Thư cho công ty thứ nhất.');
  const other = '20192';
  await page.evaluate(data => __PHONE__?.press?.(data), { type: 'screen', screen_name: 'JobDetail', job_id: other });
  await inFront(page, 'JobDetail');
  await button(page, 'Ứng tuyển ngay').click();
  await page.getByRole('radio', { name: 'CV ứng tuyển gần nhất', checked: true }).waitFor();
  assert.notEqual(await letter(page).inputValue(), 'Thư cho công ty thứ nhất.');
  await write('Thư cho công ty thứ hai.');
  await button(page, 'Ứng tuyển').click();
  await inFront(page, 'ApplyJobSuccess');
  await button(page, 'Đóng').click();
  await button(page, 'Ứng tuyển lại').waitFor();

  await page.evaluate(() => __APP__.Actions.pop());
  await inFront(page, 'ApplyJob');
  assert.equal(await letter(page).inputValue(), 'Thư cho công ty thứ nhất.');
  await button(page, 'Ứng tuyển').click();
  await inFront(page, 'ApplyJobSuccess');
  assert.deepEqual(
    (await sent()).map(({ body }) => [String(Object(body).id), Object(body).letter]),
    [
      [other, 'Thư cho công ty thứ hai.'],
      [String(job), 'Thư cho công ty thứ nhất.'],
    ],
  );
  await button(page, 'Đóng').click();
  await button(page, 'Ứng tuyển lại').waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'JobDetail']);
});

it('asks again for CVs that could not be loaded, and keeps what was typed meanwhile', async () => {
  await rules(['/user/cvs', '/user/latest-apply'].map(path => ({ path, status: 500, body: {} })));
  const page = await openForm();
  await letter(page).fill('Em xin ứng tuyển.');
  await shoot(page, 'apply-without-cvs');
  await rules([]);
  await button(page, 'Thử lại').click();
  await page.getByRole('radio', { name: 'CV ứng tuyển gần nhất', checked: true }).waitFor();
  await choice(page, 'CV từ thư viện của tôi').click();
  assert.equal(await letter(page).inputValue(), 'Em xin ứng tuyển.');
  assert.equal(await button(page, 'Thử lại').count(), 0);
});

it('lets a profile without a phone number be completed on the way, with nothing lost', async () => {
  const page = await openForm('cocv@velka.example', 'profileState/initBlankProfile');
  await page.getByText('Cập nhật lần cuối').click();
  await choice(page, 'Velka Profile').click();
  await letter(page).fill('Em xin ứng tuyển.');
  const missing = page.getByText('Vui lòng bổ sung thông tin số điện thoại');
  await missing.waitFor();
  await button(page, 'Ứng tuyển').click();
  await page.getByText('tại đây').first().click();
  await inFront(page, 'ProfileOnlineInfo');
  await shoot(page, 'profile-info');

  await button(page, 'Cập nhật').click();
  await page.getByText('Vui lòng điền vào số điện thoại liên hệ và thử lại').waitFor();
  await page.getByLabel('Số điện thoại liên lạc').fill('0901234567');
  await page.getByRole('button', { name: /^Vị trí/ }).click();
  await page.getByPlaceholder('Nhập vào từ khoá').fill('Kế toán');
  await button(page, 'Kế toán').last().click();
  await page.getByLabel('Địa chỉ hiện tại').fill('Hà Nội');

  // Neither a refusal nor a press too many costs anything.
  const save = '/profile/update-personal-info';
  await rules([{ path: save, status: 500, body: { status: 'failed', message: 'Máy chủ đang bận' }, times: 1 }]);
  await button(page, 'Cập nhật').click();
  await page.getByText('Máy chủ đang bận').waitFor();
  await rules([
    { path: save, delay: 300 },
    { method: 'GET', path: '/profile', delay: 1500 },
  ]);
  await button(page, 'Cập nhật').dblclick();
  await inFront(page, 'ApplyJob');
  assert.equal((await requests()).filter(({ path }) => path.endsWith(save)).length, 2);

  // The new record is still on its way.
  assert.equal(await letter(page).inputValue(), 'Em xin ứng tuyển.');
  await button(page, 'Ứng tuyển').click();
  await inFront(page, 'ApplyJobSuccess');
  const [{ body }] = await sent();
  assert.match(JSON.stringify(body), /"cv_id":\d+,"letter":"Em xin ứng tuyển\."/);
  assert.deepEqual(await problems(), []);
});

it('applies to one job or several on one page', async () => {
  const page = await openForm();
  const show = async (params?: object) => {
    await page.evaluate(params => Reflect.get(__APP__.Actions, 'ApplyScreen')(params), params);
    await inFront(page, 'ApplyScreen');
  };
  await show({ jobId: job, taSource: 'Home' });
  await button(page, 'Chọn CV online, Frontend Developer').waitFor();
  await shoot(page, 'plain-online');
  await choice(page, 'Tải CV từ điện thoại').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Tải lên').click();
  await (await chooser).setFiles(document('cv.pdf', 6 * 1024 * 1024));
  await page.getByPlaceholder('Họ tên ứng tuyển').fill('');
  await page.getByPlaceholder('Email ứng tuyển').fill('minhanh');
  await page.getByPlaceholder('Số điện thoại liên hệ').fill('');
  await button(page, 'Ứng tuyển').click();
  for (const message of ['Vui lòng điền họ tên', 'Email không hợp lệ, vui lòng nhập lại', 'Vui lòng điền Số điện thoại liên hệ'])
    await page.getByText(message).waitFor();
  await shoot(page, 'plain-file');
  assert.deepEqual(await sent(), []);
  await button(page, 'Xóa tệp').click();
  await button(page, 'Xóa').click();
  await page.getByText('cv.pdf').waitFor({ state: 'hidden' });
  await choice(page, 'Chọn CV online').click();
  await button(page, 'Ứng tuyển').dblclick();
  await inFront(page, 'ApplyJobSuccess');
  const [{ body }, ...more] = await sent();
  assert.deepEqual(more, []);
  assert.deepEqual(Object.keys(Object(body)), ['id', 'cv_id', 'letter', 'is_plyx', 'ta_source']);

  await show({ jobId: [20192, 20193], currentJobId: job });
  await button(page, 'Ứng tuyển').click();
  await inFront(page, 'ApplyJobSuccess');
  const [batch] = (await requests()).filter(({ path }) => path.endsWith('/jobs/submitBatchApply'));
  assert.equal(Object(batch.body).job_ids, '20192,20193');
});
