import assert from 'node:assert/strict';
import { it } from 'node:test';
import { enterAsGuest, eventually, inFront, returningGuest, screens } from './app';
import { type Page, password, shoot, stage } from './stage';

const { open, token, requests, rules, forget, problems } = stage();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const salary = (page: Page) => page.getByRole('textbox', { name: 'Thu nhập', exact: true });
const sent = async (path: string) => (await requests()).filter(request => request.path.endsWith(path)).map(({ body }) => body);
/** The amount beside a label, in the first table that has it. */
const figure = (page: Page, label: string) =>
  page.getByText(label, { exact: true }).first().locator('xpath=following-sibling::*[1]').innerText();

it('explains gross and net, asks a guest to sign in and goes on with the calculator', async () => {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  await page.evaluate(() => __APP__.Actions.CalculateTaxIntro());
  await page.getByText('Lương Gross là gì?').waitFor();
  await shoot(page, 'salary-intro');
  await button(page, 'Tính lương ngay').click();
  await button(page, 'Đăng nhập').click();
  await page.getByPlaceholder('Email').fill('ungvien@velka.example');
  await page.getByPlaceholder('Nhập mật khẩu').fill(password);
  await button(page, 'Đăng nhập').last().click();
  await inFront(page, 'CalculateTax');
  assert.deepEqual(await screens(page), ['bottomTabs', 'CalculateTaxIntro', 'CalculateTax']);
  await shoot(page, 'salary-form');

  await button(page, 'Gross → Net').click();
  await page.getByText('Thu nhập không được để trống').waitFor();
  assert.deepEqual(await sent('/gross-to-net'), []);

  await salary(page).fill('15.000.000');
  assert.equal(await salary(page).inputValue(), '15,000,000');
  await button(page, 'Gross → Net').click();
  await page.getByText('Diễn giải chi tiết').waitFor();
  assert.deepEqual(await sent('/gross-to-net'), [
    { luong: '15000000', dongBaoHiem: 'trenChinhThuc', vung: 1, nguoiPhuThuoc: '0', salary_option: 1 },
  ]);
  const figures = [
    ['Lương GROSS', '15,000,000'],
    ['Bảo hiểm xã hội (8%)', '-1,200,000'],
    ['Giảm trừ gia cảnh người phụ thuộc', '0'],
    ['Thu nhập chịu thuế', '2,425,000'],
    ['Thuế thu nhập cá nhân', '-121,250'],
    ['Lương NET', '13,303,750'],
    ['Đến 5 triệu VNĐ (5%)', '121,250'],
    ['Bảo hiểm xã hội (17%)', '2,550,000'],
    ['Tổng cộng', '18,225,000'],
  ];
  for (const [label, amount] of figures) assert.equal(await figure(page, label), amount, label);
  await shoot(page, 'salary-result');

  await button(page, 'Quay lại').last().click();
  await page.getByText('Lương Gross là gì?').waitFor();
  await inFront(page, 'RatingBox');
  assert.deepEqual(await problems(), []);
});

it('keeps the inputs, pays insurance on another amount and keeps the figures when a request fails', async () => {
  const session = { VELKA_APP: JSON.stringify({ version: 8, slices: {} }), ACCESS_TOKEN: await token('ungvien@velka.example') };
  const page = await open({ storage: { ...returningGuest, ...session } });
  await page.getByRole('tab', { name: 'Trang chủ' }).waitFor();
  await forget();
  await page.evaluate(() => __APP__.Actions.CalculateTax());
  await salary(page).fill('13500000');
  await page.getByRole('radio', { name: 'Khác' }).click();
  await page.getByRole('textbox', { name: 'Mức đóng bảo hiểm' }).fill('5000000');
  await page.getByRole('radio', { name: 'III', exact: true }).click();
  await button(page, 'Net → Gross').click();
  await page.getByText('Diễn giải chi tiết').waitFor();
  assert.equal(await figure(page, 'Lương GROSS'), '14,156,579');
  assert.deepEqual(await sent('/net-to-gross'), [
    { luong: '13500000', dongBaoHiem: 'khac', vung: 3, nguoiPhuThuoc: '0', salary_option: 1, luongDongBaoHiem: '5000000' },
  ]);

  await rules([{ path: '/gross-to-net', body: { status: 'failed', message: 'Mức lương chưa đúng' } }]);
  await button(page, 'Gross → Net').click();
  await page.getByText('Mức lương chưa đúng').waitFor();
  assert.equal(await figure(page, 'Lương GROSS'), '14,156,579');

  await page.getByRole('radio', { name: 'Từ 01/07/2020 - 30/06/2022' }).click();
  await button(page, '(Giải thích)').click();
  await page.getByText('- Vùng I: 4,420,000 đồng/tháng').waitFor();
  await page.getByText(/có hiệu lực từ ngày 01\/07\/2020 - 30\/06\/2022/).waitFor();
  await shoot(page, 'salary-regions');
  await button(page, 'Đóng').click();
  await page.getByText('- Vùng I: 4,420,000 đồng/tháng').waitFor({ state: 'detached' });

  // The inputs outlive the app, the chosen options do not.
  const kept = await eventually(() => page.evaluate(() => Object.values(localStorage).some(value => value.includes('13500000'))), Boolean);
  assert.ok(kept);
  await page.reload();
  await page.getByRole('tab', { name: 'Trang chủ' }).waitFor();
  await page.evaluate(() => __APP__.Actions.CalculateTax());
  assert.equal(await salary(page).inputValue(), '13,500,000');
  assert.equal(await page.getByRole('textbox', { name: 'Mức đóng bảo hiểm' }).inputValue(), '5,000,000');
  assert.ok(await page.getByRole('radio', { name: 'Trên mức lương chính thức' }).isChecked());
  assert.deepEqual(await problems(), []);
});
