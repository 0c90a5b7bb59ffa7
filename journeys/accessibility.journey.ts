import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, enterAsGuest, eventually, inFront, pause, returningGuest } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, reset } = stage();
beforeEach(reset);

async function start() {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  return page;
}

type Findings = { violations: { id: string; nodes: { html: string }[] }[] };
const rules = ['button-name', 'link-name', 'label', 'aria-valid-attr-value', 'nested-interactive', 'image-alt'];

const screens: [name: string, open: (page: Page) => Promise<void>][] = [
  ['Home', async () => {}],
  ['SearchScreen', page => page.evaluate(() => __APP__.Actions.SearchScreen({ keyword: 'kế toán' }))],
  ['JobDetail', page => page.evaluate(() => __APP__.Actions.JobDetail({ jobId: 20191 }))],
  ['SearchCompany', page => page.evaluate(() => __APP__.Actions.SearchCompany())],
  ['Conversation', page => page.evaluate(() => __APP__.Actions.Conversation({ employer_id: 5001 }))],
  ['CreateCV', page => page.evaluate(() => __APP__.Actions.CreateCV())],
  ['Notification', page => page.evaluate(() => __APP__.Actions.Notification())],
  ['AccountSettings', page => page.evaluate(() => __APP__.Actions.AccountSettings())],
  ['RegisterJobNotification', page => page.evaluate(() => __APP__.Actions.RegisterJobNotification())],
  ['CalculateTax', page => page.evaluate(() => __APP__.Actions.CalculateTax())],
];

it('names everything that can be pressed or filled in, on ten screens', async () => {
  const page = await start();
  await page.addScriptTag({ path: 'node_modules/axe-core/axe.min.js' });
  const found: string[] = [];
  for (const [name, openScreen] of screens) {
    await openScreen(page);
    await inFront(page, name);
    await pause(1500);
    const { violations } = await page.evaluate<Findings, string[]>(
      values => Object(globalThis).axe.run({ runOnly: { type: 'rule', values } }),
      rules,
    );
    found.push(...violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${name}: ${id} ${html.slice(0, 500)}`)));
  }
  if (found.length) console.log([...new Set(found)].join('\n'));
  assert.deepEqual(found, []);
});

const focused = (page: Page) =>
  page.evaluate(() => {
    const { activeElement: element } = document;
    return { name: element?.getAttribute('aria-label') ?? element?.textContent, isInSheet: Boolean(element?.closest('[role=dialog]')) };
  });

it('takes the keyboard into a sheet and back to what opened it', async () => {
  const page = await start();
  await page.evaluate(() => __APP__.Actions.SearchScreen({ keyword: 'kế toán' }));
  await inFront(page, 'SearchScreen');
  const opener = page.getByRole('button', { name: 'Kinh nghiệm', exact: true });
  await opener.focus();
  const before = await focused(page);
  await page.keyboard.press('Enter');
  const isInside = () =>
    eventually(
      () => focused(page),
      ({ isInSheet }) => isInSheet,
    );
  assert.ok((await isInside()).isInSheet);
  await shoot(page, 'keyboard-sheet');
  await page.keyboard.press('Tab');
  assert.equal((await focused(page)).name, 'Xong');
  await page.keyboard.press('Escape');
  const after = await eventually(
    () => focused(page),
    ({ name }) => name === before.name,
  );
  assert.deepEqual(after, before);

  // A box is a screen of its own, over the one that opened it.
  await page.evaluate(() => __APP__.Actions.ConfirmBox({ confirmMessage: 'Xóa?', confirmButtonText: 'Có' }));
  assert.ok((await isInside()).isInSheet);
  await page.keyboard.press('Escape');
  assert.deepEqual(
    await eventually(
      () => focused(page),
      ({ name }) => name === before.name,
    ),
    before,
  );
});

it('opens a job, turns a wheel and goes back by keys alone', async () => {
  const page = await start();
  await page.evaluate(() => __APP__.Actions.SearchScreen({ keyword: 'kế toán' }));
  const job = page.getByRole('link', { name: /kế toán/i }).first();
  await job.focus();
  const before = await focused(page);
  await page.keyboard.press('Enter');
  await inFront(page, 'JobDetail');
  await page.getByRole('button', { name: 'Ứng tuyển ngay' }).waitFor();
  // The tabs that will stick to the top are not there yet.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  assert.equal((await focused(page)).name, 'Trang công ty');
  await page.keyboard.press('Escape');
  await inFront(page, 'SearchScreen');
  const isBack = ({ name }: typeof before) => name === before.name;
  assert.ok(isBack(await eventually(() => focused(page), isBack)));

  await page.getByRole('button', { name: 'Kinh nghiệm', exact: true }).press('Enter');
  const wheel = page.getByRole('slider');
  await wheel.focus();
  for (const expected of ['Sắp đi làm', 'Dưới 1 năm']) {
    await page.keyboard.press('ArrowDown');
    const text = await eventually(
      () => wheel.getAttribute('aria-valuetext'),
      found => found === expected,
    );
    assert.equal(text, expected);
  }
});

it('leads from a search to an application and an answer by names alone', async () => {
  const page = await start();
  type Role = Parameters<Page['getByRole']>[0];
  const press = (role: Role, name: string | RegExp) => page.getByRole(role, { name, exact: true }).first().click();
  const title = (name: string) => page.getByRole('heading', { name, level: 1 }).waitFor();
  await press('button', 'Tìm kiếm việc làm');
  await page.getByRole('textbox', { name: /^Địa điểm/ }).press('Escape');
  await press('button', 'Tìm kiếm việc làm');
  await page.getByRole('textbox', { name: /^Địa điểm/ }).fill('kế toán kho');
  await page.keyboard.press('Enter');
  await press('button', 'Khu vực');
  await press('button', 'Hà Nội');
  await press('button', 'Tất cả');
  await press('button', 'Khu vực: Hà Nội');
  await page.getByRole('button', { name: 'Hà Nội', exact: true, pressed: true }).waitFor();
  await press('button', 'Đóng');
  await press('button', 'Lưu việc làm: Kế Toán Kho - Đi Làm Ngay');
  await press('link', /^Kế Toán Kho - Đi Làm Ngay .*Kinh nghiệm: Không yêu cầu/);
  await title('Kế Toán Kho - Đi Làm Ngay');

  await press('button', 'Ứng tuyển ngay');
  await press('radio', 'CV từ thư viện của tôi');
  await press('button', /^Frontend Developer/);
  await press('radio', /^CV xin việc/);
  await press('button', 'Ứng tuyển');
  await title('Ứng tuyển công việc thành công');
  await press('button', 'Đóng');
  await title('Thêm lựa chọn, thêm cơ hội');
  await press('button', 'Đóng');

  await press('button', 'Nhắn tin');
  await press('checkbox', /^Tôi đồng ý/);
  await press('button', 'Gửi');
  await page.getByRole('textbox', { name: 'Nhập nội dung tin nhắn...' }).fill('Em chào anh chị ạ.');
  await press('button', 'Gửi');
  await page.getByRole('group', { name: /^Bạn: Em chào anh chị ạ\., .*, Đã gửi$/ }).waitFor();
});
