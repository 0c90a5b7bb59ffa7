import assert from 'node:assert/strict';
import { it } from 'node:test';
import { becomeUser, enterAsGuest, eventually, inFront, returningGuest, screens } from './app';
import { type Page, password, shoot, stage } from './stage';

const { open, token, requests, rules, forget, problems } = stage();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
async function start(email?: string) {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  if (email) await becomeUser(page, await token(email));
  return page;
}
async function signIn(page: Page) {
  await button(page, 'Đăng nhập').click();
  await page.getByPlaceholder('Email').fill('ungvien@velka.example');
  await page.getByPlaceholder('Nhập mật khẩu').fill(password);
  await page.getByPlaceholder('Nhập mật khẩu').press('Enter');
}
/** Rates all statements but these. */
async function rateAllBut(page: Page, ...left: number[]) {
  await eventually(
    () => page.getByRole('radiogroup').count(),
    count => count === 86,
  );
  await page.evaluate(left => {
    for (const [index, group] of document.querySelectorAll('[role=radiogroup]').entries())
      if (!left.includes(index + 1)) group.querySelectorAll<HTMLElement>('[role=radio]')[index % 5]?.click();
  }, left);
}
const submissions = async () => (await requests()).filter(({ path }) => path.endsWith('/mi-test/submit-answer')).map(({ body }) => body);

it('asks guests to sign in and leads them back to the test', async () => {
  const page = await start();
  await page.evaluate(() => __APP__.handleNotification({ type: 'screen', screen_name: 'MI' }));
  await button(page, 'Bắt đầu ngay').click();
  await button(page, 'Để sau').click();
  await inFront(page, 'MIInstruction');
  await button(page, 'Quay lại').last().click();
  await inFront(page, 'Home');

  await page.evaluate(() => __APP__.Actions.MITestIntro());
  await button(page, 'Test ngay').waitFor();
  assert.deepEqual(
    (await requests()).filter(({ path }) => path.includes('mi-test')),
    [],
  );
  await button(page, 'Trí thông minh Logic').click();
  await page.getByText(/^Trí thông minh Logic\/Toán/).waitFor();
  await button(page, 'Trí thông minh Âm nhạc').click();
  await page.getByText(/^Trí thông minh Âm nhạc \(Musical\)/).waitFor();
  assert.equal(await page.getByText(/^Trí thông minh Logic\/Toán/).count(), 0);
  await button(page, 'Lưu ý trước khi làm trắc nghiệm Đa Trí Thông Minh MI').click();
  await page.getByText(/Kết quả chỉ để tham khảo/).waitFor();
  await shoot(page, 'mi-start');

  await button(page, 'Test ngay').click();
  await signIn(page);
  await inFront(page, 'MITestIntro');
  assert.deepEqual(await screens(page), ['bottomTabs', 'MITestIntro']);
  await button(page, 'Test ngay').click();
  await inFront(page, 'MIInstruction');
  assert.deepEqual(await problems(), []);
});

it('sends a whole test once, shows its page and sums it up on the way back', async () => {
  const page = await start('moi@velka.example');
  await page.evaluate(() => __APP__.handleNotification({ type: 'screen', screen_name: 'MI' }));
  await button(page, 'Bắt đầu ngay').click();
  await rateAllBut(page, 5);
  await forget();
  await button(page, 'Xem kết quả').click();
  await page.getByText('Bạn chưa hoàn thành hết các câu hỏi, vui lòng hoàn thành hết để xem kết quả').waitFor();
  await page.getByText('Bạn chưa chọn câu trả lời').waitFor();
  const place = await eventually(
    () => page.getByText(/^5\. /).boundingBox(),
    box => box && box.y > 50 && box.y < 120,
  );
  assert.ok(place && place.y > 50 && place.y < 120, `statement 5 stands at ${place?.y}`);
  await shoot(page, 'mi-missing');
  assert.deepEqual(await submissions(), []);

  const fifth = page.getByRole('radiogroup').nth(4);
  await fifth.getByRole('radio', { name: '2 - Thường là sai' }).click();
  await fifth.getByRole('radio', { name: '4 - Đôi lúc đúng' }).click();
  await rules([{ path: '/mi-test/submit-answer', body: { status: 'failed', message: 'Hệ thống đang bận' }, times: 1 }]);
  await button(page, 'Xem kết quả').click();
  await page.getByText('Hệ thống đang bận').waitFor();
  await inFront(page, 'MIDoTest');
  await button(page, 'Xem kết quả').click();
  await inFront(page, 'MIResult');
  await page.frameLocator('iframe').getByText('Kết quả trắc nghiệm đa trí thông minh').waitFor();
  await shoot(page, 'mi-result');
  const [first, second] = await submissions();
  assert.deepEqual(first, second);
  assert.ok(typeof second === 'object' && second && 'answers' in second && 'answer_tracks' in second);
  assert.ok(typeof second.answers === 'object' && second.answers && Array.isArray(second.answer_tracks));
  assert.equal(Object.keys(second.answers).length, 86);
  assert.deepEqual(
    [second.answer_tracks[0], ...second.answer_tracks.slice(-2)].map(({ index, answer }) => [index, answer]),
    [
      ['Bắt đầu làm bài', ''],
      [5, 2],
      [5, 4],
    ],
  );

  await button(page, 'Quay lại').last().click();
  await inFront(page, 'MITestIntro');
  await page.getByText(/^Các điểm mạnh của bạn là: /).waitFor();
  await shoot(page, 'mi-summary');
  await button(page, 'Xem giải thích').click();
  await inFront(page, 'MIResult');
  await button(page, 'Làm lại').last().click();
  await inFront(page, 'MIInstruction');
  assert.deepEqual(await problems(), []);
});

it('sends nothing without questions and loads them again', async () => {
  const page = await start('cocv@velka.example');
  await forget();
  await rules([{ path: '/mi-test/questions', body: { status: 'failed', message: 'Chưa có câu hỏi' }, times: 1 }]);
  await page.evaluate(() => __APP__.Actions.MIDoTest());
  await page.getByText('Chưa có câu hỏi').waitFor();
  await button(page, 'Thử lại').waitFor();
  await shoot(page, 'mi-no-questions');
  await button(page, 'Xem kết quả').click();
  await page.getByText(/^1\. /).waitFor();
  assert.deepEqual(await submissions(), []);
});
