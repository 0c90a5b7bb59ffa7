import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, quiet, forget, rules, reset, problems } = stage();
beforeEach(reset);

const job = 20191;
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const boxes = (page: Page) => page.getByRole('checkbox');
const asked = async (part: string) => (await requests()).filter(({ path }) => path.endsWith(part));
const inFront = async (page: Page, name: string) => {
  const names = await eventually(
    () => screens(page),
    names => names.at(-1) === name,
  );
  assert.equal(names.at(-1), name);
};

/** Applies to one job and closes the success, which offers the others. */
async function chooseFurtherJobs() {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await page.evaluate(id => __APP__.Actions.JobDetail({ jobId: id, taSource: 'Home' }), job);
  await button(page, 'Ứng tuyển ngay').click();
  await button(page, 'Ứng tuyển').click();
  await page.getByText('thành công').waitFor();
  await button(page, 'Đóng').dblclick();
  await page.getByText('Chọn công việc ứng tuyển').waitFor();
  return page;
}

it('sends the same application to further jobs', async () => {
  const page = await chooseFurtherJobs();
  const offered = (await page.evaluate(() => __APP__.store.getState().jobState.similarJobs)).map(({ id }) => id);
  const chosen = (count: number) => page.getByText(`${count}/${offered.length} đang chọn`).waitFor();
  await chosen(0);
  await shoot(page, 'batch-jobs');
  await button(page, 'Tiếp tục').click();
  await page.getByText('Vui lòng chọn công việc bạn muốn ứng tuyển').waitFor();

  await page.getByRole('checkbox', { name: 'Chọn tất cả' }).click();
  await chosen(offered.length);
  await page.getByRole('checkbox', { name: 'Chọn tất cả' }).click();
  await boxes(page).nth(2).click();
  await boxes(page).nth(0).click();
  await chosen(2);

  await forget();
  await page.getByRole('link').nth(1).click();
  await page.getByRole('heading', { name: 'Mô tả công việc' }).waitFor();
  const [visit] = await asked('/job/detail-v3');
  assert.equal(visit.query.ta_source, 'BatchApplyJob');
  await shoot(page, 'preview');
  await button(page, 'Quay lại').first().click();
  await chosen(2);

  await button(page, 'Tiếp tục').click();
  await page.getByText('2 công việc').click();
  // The second tap falls on the button that sends.
  await button(page, 'Tiếp tục').dblclick({ position: { x: 300, y: 24 } });
  await page.getByText('CV ứng tuyển gần nhất').waitFor();
  await shoot(page, 'batch-form');
  await button(page, 'Thay đổi').click();
  await page.getByRole('radio', { name: 'CV ứng tuyển gần nhất', checked: true }).waitFor();
  await shoot(page, 'batch-form-sources');
  await page.getByRole('radio', { name: 'CV từ thư viện của tôi' }).click();
  await page.getByLabel('Thư giới thiệu').fill('Em xin ứng tuyển.');
  await button(page, 'Ứng tuyển').dblclick();
  await page.getByText('Ứng tuyển 2 công việc').waitFor();
  await shoot(page, 'batch-success');
  const sent = await asked('/jobs/submitBatchApply');
  assert.equal(sent.length, 1);
  assert.deepEqual(sent[0].body, {
    job_ids: `${offered[2]},${offered[0]}`,
    cv_id: 2001,
    is_plyx: 0,
    is_using_online_cv: 1,
    letter: 'Em xin ứng tuyển.',
  });

  await forget();
  await button(page, 'Đóng').click();
  await inFront(page, 'JobDetail');
  await page.getByRole('tab', { name: 'Mức độ cạnh tranh', selected: true }).first().waitFor();
  assert.deepEqual(await problems(), []);
});

it('keeps the chosen jobs while a notification leads to another one', async () => {
  const page = await chooseFurtherJobs();
  await boxes(page).nth(0).click();
  await boxes(page).nth(1).click();
  await button(page, 'Tiếp tục').click();
  await page.getByText('2 công việc').waitFor();
  await page.evaluate(data => __PHONE__?.press?.(data), { type: 'screen', screen_name: 'JobDetail', job_id: '20010' });
  await inFront(page, 'JobDetail');
  await button(page, 'Ứng tuyển ngay').waitFor();
  await quiet();
  await page.evaluate(() => __APP__.Actions.pop());
  await inFront(page, 'BatchApplyJob');
  await page.getByText('2 công việc').waitFor();
  await button(page, 'Ứng tuyển').click();
  await page.getByText('Ứng tuyển 2 công việc').waitFor();
});

it('offers every way to send a CV when the last application cannot be had', async () => {
  const page = await chooseFurtherJobs();
  await boxes(page).nth(1).click();
  await button(page, 'Tiếp tục').click();
  await page.getByText('CV ứng tuyển gần nhất').waitFor();
  await rules([{ path: '/user/latest-apply', status: 500 }]);
  await dispatch(page, 'userState/getLatestApply');
  await page.getByRole('radio', { name: 'CV từ thư viện của tôi', checked: true }).waitFor();

  await page.evaluate(() => __APP__.Actions.replace('BatchApplyJob', {}));
  await boxes(page).nth(1).click();
  await button(page, 'Tiếp tục').click();
  await page.getByRole('radio', { name: 'CV từ thư viện của tôi', checked: true }).waitFor();
  await button(page, 'Ứng tuyển').click();
  await page.getByText('Ứng tuyển 1 công việc').waitFor();
  const [{ body }] = await asked('/jobs/submitBatchApply');
  assert.ok(body && typeof body === 'object' && 'cv_id' in body && !('last_apply_id' in body));
});

it('lets the user decline: the job below has heard of the application', async () => {
  const page = await chooseFurtherJobs();
  await button(page, 'Đóng').click();
  await inFront(page, 'JobDetail');
  await page.getByRole('tab', { name: 'Mức độ cạnh tranh', selected: true }).first().waitFor();
  await button(page, 'Nhắn tin').waitFor();
});
