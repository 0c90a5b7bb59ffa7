import assert from 'node:assert/strict';
import { it } from 'node:test';
import { enterAsGuest, eventually, inFront, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, rules, forget, problems } = stage();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const option = (page: Page, name: string) => page.locator('[role=radio], [role=checkbox]').filter({ hasText: name });
const question = (page: Page, number: number) => page.getByText(`${number}/14`, { exact: true }).waitFor();
async function openSurvey(page: Page) {
  await page.evaluate(() => __APP__.Actions.JobDemandSurvey());
  await page.getByText('Bạn chia sẻ, Mimzo lắng nghe').waitFor();
}
const survey = (page: Page) => page.evaluate(() => __APP__.store.getState().jobDemandSurveyState);

it('keeps every answer until the survey is sent', async () => {
  const session = { VELKA_APP: JSON.stringify({ version: 8, slices: {} }), ACCESS_TOKEN: await token('ungvien@velka.example') };
  const page = await open({ storage: { ...returningGuest, ...session } });
  await page.getByRole('tab', { name: 'Trang chủ' }).waitFor();
  await openSurvey(page);
  await shoot(page, 'job-demand-intro');
  await button(page, 'Bắt đầu').click();

  // At most three of a list; a text of one's own counts as well.
  const next = button(page, 'Tiếp tục');
  assert.ok(await next.isDisabled());
  for (const answer of ['Địa điểm làm việc', 'Mức lương và thưởng', 'Cơ hội thăng tiến', 'Quy mô và uy tín'])
    await option(page, answer).click();
  assert.deepEqual((await survey(page)).answers, { 0: [2, 0, 4] });
  await shoot(page, 'job-demand-first');
  await next.click();
  await question(page, 2);
  await page.getByPlaceholder('Đề xuất tính năng khác').fill('  Chat nhóm ');
  await button(page, 'Câu tiếp theo').click();
  for (const [number, answer] of [
    [3, 'Mức lương không được công khai'],
    [4, 'Dễ sử dụng'],
    [5, 'Cố vấn nghề nghiệp riêng'],
    [6, 'Có thì tốt'],
  ] as const) {
    await question(page, number);
    await option(page, answer).click();
    await button(page, 'Câu tiếp theo').click();
  }
  await page.getByText('Tuyệt vời!', { exact: true }).waitFor();
  await shoot(page, 'job-demand-halfway');
  await button(page, 'OK, tôi hiểu rồi').click();

  // Short questions lead on by themselves.
  await question(page, 7);
  await option(page, '10 - 15 triệu').click();
  await question(page, 8);
  await option(page, '1 lĩnh vực').click();
  await question(page, 9);
  await page.getByText('Bạn thật tâm huyết với nghề').waitFor();

  await eventually(() => page.evaluate(() => Object.values(localStorage).some(value => /"currentQuestion\\*":8/.test(value))), Boolean);
  await page.reload();
  await page.getByRole('tab', { name: 'Trang chủ' }).waitFor();
  await openSurvey(page);
  await button(page, 'Bắt đầu').click();
  await question(page, 9);
  await button(page, 'Câu trước').click();
  await question(page, 8);
  assert.ok(await option(page, '1 lĩnh vực').isChecked());
  await button(page, 'Câu tiếp theo').click();
  await question(page, 9);
  await option(page, 'Chưa chắc chắn').click();
  await question(page, 10);
  await option(page, 'Khá tự tin').click();
  await question(page, 11);
  await option(page, 'Đang phân vân').click();
  await question(page, 12);
  await option(page, 'Biết rất rõ').click();
  await question(page, 13);
  await option(page, 'Hằng tuần').click();
  await question(page, 14);
  await option(page, 'Mới có ý tưởng').click();
  await shoot(page, 'job-demand-last');

  await button(page, 'Quay lại').last().click();
  await shoot(page, 'job-demand-exit');
  await button(page, 'Làm tiếp').click();

  await rules([{ path: '/submit-job-demand-survey', body: { status: 'failed', message: 'Khảo sát đang tạm dừng' }, times: 1 }]);
  await forget();
  await button(page, 'Hoàn thành').click();
  await page.getByText('Khảo sát đang tạm dừng').waitFor();
  await inFront(page, 'JobDemandSurvey');
  assert.equal(Object.keys((await survey(page)).answers).length, 14);
  await button(page, 'Hoàn thành').click();
  await page.getByText('Hoàn thành khảo sát').waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'DoneJobDemandSurveyModal']);
  await shoot(page, 'job-demand-done');
  const [, sent] = (await requests()).filter(({ path }) => path.endsWith('/submit-job-demand-survey')).map(({ body }) => body);
  const answers = {
    0: ['Địa điểm làm việc', 'Mức lương và thưởng', 'Cơ hội thăng tiến'],
    1: ['  Chat nhóm '],
    2: ['Mức lương không được công khai'],
    3: ['Dễ sử dụng'],
    4: ['Cố vấn nghề nghiệp riêng'],
    5: ['Có thì tốt'],
    6: ['10 - 15 triệu'],
    7: ['1 lĩnh vực'],
    8: ['Chưa chắc chắn'],
    9: ['Khá tự tin'],
    10: ['Đang phân vân'],
    11: ['Biết rất rõ'],
    12: ['Hằng tuần'],
    13: ['Mới có ý tưởng'],
  };
  assert.deepEqual(sent, { data: { answers } });
  await button(page, 'Đóng').click();
  await inFront(page, 'Home');
  assert.deepEqual(await survey(page), {
    answers: {},
    customAnswers: {},
    isSendingJobDemandSurvey: false,
    currentQuestion: 0,
    completeSurvey: true,
  });
  assert.deepEqual(await problems(), []);
});

it('is left from its greeting and from the question whether to stay', async () => {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await openSurvey(page);
  await button(page, 'Tôi sẽ thực hiện sau').click();
  await inFront(page, 'Home');
  await openSurvey(page);
  await button(page, 'Bắt đầu').click();
  await option(page, 'Địa điểm làm việc').click();
  await button(page, 'Quay lại').last().click();
  await button(page, 'Tôi sẽ thực hiện sau').last().click();
  await inFront(page, 'Home');
  assert.deepEqual((await survey(page)).answers, { 0: [2] });
});
