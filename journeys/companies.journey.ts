import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, phoneCalls, returningGuest, screens } from './app';
import { type Page, password, shoot, stage } from './stage';

const { open, token, requests, forget, rules, reset, problems } = stage();
beforeEach(reset);

const plain = { id: 1004, name: 'Công ty TNHH Dữ liệu Tổ Ong Vàng' };
const premium = { id: 1001, name: 'Công ty Cổ phần Công nghệ Lụa Xanh' };

async function guest() {
  const page = await open({ storage: returningGuest });
  await enterAsGuest(page);
  return page;
}
async function user() {
  const page = await guest();
  await becomeUser(page, await token('ungvien@velka.example'));
  return page;
}
const openPlain = async (page: Page, companyId: number = plain.id, tab?: string) => {
  await dispatch(page, 'companyState/getNormalCompanyDetail', { companyId, tab });
  await page.getByRole('button', { name: 'Chia sẻ công ty' }).waitFor();
};
const openBrand = async (page: Page, companyId: number = premium.id, tab?: string) => {
  await dispatch(page, 'companyState/getCompanyDetail', { companyId, tab });
  await page.getByRole('tab', { name: /^GIỚI THIỆU/ }).waitFor();
};
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name }).last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).last();
const asked = async (part: string) => (await requests()).filter(({ path }) => path.endsWith(part));

it('tells who a company is, and lists its jobs to the end', async () => {
  const page = await guest();
  await forget();
  await openPlain(page);
  await heading(page, plain.name).waitFor();
  await shoot(page, 'plain');
  const [{ query: sameField }] = await eventually(
    () => asked(`/top-company-field/${plain.id}`),
    found => found.length,
  );
  assert.deepEqual(sameField, { limit: '20', page: '1', shuffle: '1' });
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 2000);
  await shoot(page, 'plain-end');
  assert.equal((await asked('/jobs/search-v2')).length, 1);

  await tab(page, /Tin tuyển dụng \(22\)/).click();
  const cards = page.getByRole('link').filter({ hasText: 'để ứng tuyển' });
  await cards.first().waitFor();
  await shoot(page, 'plain-jobs');
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 9000);
  const [, next] = await eventually(
    () => asked('/jobs/search-v2'),
    found => found.length > 1,
  );
  assert.equal(next.query.ignored_ids.split(',').length, 20);
  await eventually(
    () => cards.count(),
    count => count === 22,
  );
  assert.equal(await cards.count(), 22);
  await shoot(page, 'plain-jobs-end');
  await button(page, /^Lưu việc làm/)
    .last()
    .click();
  const names = await eventually(
    () => screens(page),
    names => names.at(-1) === 'AuthScreen',
  );
  assert.equal(names.at(-1), 'AuthScreen');
  assert.deepEqual(await problems(), []);
});

it('shows its own jobs again after another company was looked at', async () => {
  const page = await guest();
  await openPlain(page);
  await tab(page, /cùng lĩnh vực/).click();
  await page.getByRole('link').filter({ hasText: premium.name }).waitFor();
  await shoot(page, 'plain-field');
  await page.getByRole('link').filter({ hasText: premium.name }).click();
  await page.getByRole('tab', { name: 'TUYỂN DỤNG (16)' }).waitFor();
  await button(page, 'Quay lại').last().click();
  await tab(page, /Tin tuyển dụng \(22\)/).waitFor();

  // The next one cannot be had: the follow button still means the one that is shown.
  await rules([{ path: '/company/detail', body: { status: 'failed', message: 'Công ty đã ngừng hoạt động' } }]);
  await tab(page, /cùng lĩnh vực/).click();
  await page.getByRole('link').filter({ hasText: 'Đom Đóm' }).click();
  await page.getByText('Công ty đã ngừng hoạt động').waitFor();
  await heading(page, plain.name).waitFor();
  assert.equal(await page.evaluate(() => __APP__.store.getState().companyState.normalCompanyId), plain.id);
});

it('is one press away from each of its jobs', async () => {
  const page = await guest();
  await page.evaluate(() => __APP__.Actions.JobDetail({ jobId: 20191 }));
  const company = await page.waitForFunction(() => __APP__.store.getState().jobState.company.name).then(name => name.jsonValue());
  await page.getByText(String(company)).first().click();
  const [, , opened] = await eventually(
    () => screens(page),
    names => names.length === 3 && names[2].startsWith('Company'),
  );
  assert.match(opened, /^Company(Not)?Brand$/);
  await heading(page, String(company)).waitFor();
  await button(page, 'Quay lại').last().click();
  await eventually(
    () => screens(page),
    names => names.length === 2,
  );
  assert.deepEqual(await screens(page), ['bottomTabs', 'JobDetail']);
});

it('follows and unfollows a company', async () => {
  const page = await user();
  await openPlain(page);
  await forget();
  await page.getByText('Theo dõi công ty', { exact: true }).click();
  await page.getByText('Theo dõi thành công').waitFor();
  await page.getByText('Đang theo dõi', { exact: true }).waitFor();
  assert.deepEqual((await asked('/follow-company'))[0].body, { company_id: plain.id });
  await shoot(page, 'followed');
  await page.getByText('Đang theo dõi', { exact: true }).click();
  await button(page, 'Bỏ theo dõi').waitFor();
  await shoot(page, 'unfollow');
  await button(page, 'Bỏ theo dõi').click();
  await page.getByText('Theo dõi công ty', { exact: true }).waitFor();
  await button(page, 'Chia sẻ công ty').click();
  assert.ok((await phoneCalls(page)).some(([name]) => name === 'share'));

  // Who follows it already, but has not signed in
  const visitor = await guest();
  await openPlain(visitor, 1016);
  await forget();
  await visitor.getByText('Theo dõi công ty', { exact: true }).click();
  await eventually(
    () => screens(visitor),
    names => names.at(-1) === 'AuthScreen',
  );
  assert.deepEqual(await asked('/follow-company'), []);
  await visitor.getByPlaceholder('Email').fill('ungvien@velka.example');
  await visitor.getByPlaceholder('Nhập mật khẩu').fill(password);
  await visitor.getByPlaceholder('Nhập mật khẩu').press('Enter');
  await visitor.getByText('Đang theo dõi', { exact: true }).waitFor();
  assert.deepEqual(await screens(visitor), ['bottomTabs', 'CompanyNotBrand']);
});

it('lets a company present itself in its own colour', async () => {
  const page = await user();
  await forget();
  await openBrand(page);
  await shoot(page, 'brand');
  await page.mouse.move(200, 600);
  for (const part of [1, 2, 3]) {
    await page.mouse.wheel(0, 550);
    await shoot(page, `brand-${part}`);
  }
  await button(page, 'Hình ảnh 2')
    .or(page.getByRole('button', { name: /Hình|Không gian|Văn phòng/ }))
    .first()
    .click();
  await button(page, 'Đóng').waitFor();
  await shoot(page, 'brand-picture');
  await button(page, 'Đóng').click();

  await tab(page, /TUYỂN DỤNG/).click();
  await page.getByText('Hiện đang tuyển').waitFor();
  await shoot(page, 'brand-jobs');
  await button(page, /^Lưu việc làm/)
    .first()
    .click();
  await page.getByText('Lưu việc làm thành công').waitFor();
  await button(page, /^Bỏ lưu việc làm/)
    .first()
    .waitFor();
  await tab(page, /ĐÁNH GIÁ/).click();
  await button(page, 'Tạo đánh giá').waitFor();
  await shoot(page, 'brand-reviews');
  assert.deepEqual(await problems(), []);

  // A message opens another one at its reviews.
  await openBrand(page, 1005, '2');
  await heading(page, 'Bếp Nắng Mai').waitFor();
  await eventually(
    () => tab(page, /ĐÁNH GIÁ/).getAttribute('aria-selected'),
    isSelected => isSelected === 'true',
  );
  await button(page, 'Tạo đánh giá').waitFor();
  await shoot(page, 'brand-other');
});

it('takes a review only when it is complete, and never for the wrong company', async () => {
  const page = await user();
  await openBrand(page, premium.id, '2');
  await button(page, 'Tạo đánh giá').click();
  await page.getByLabel('Tiêu đề').fill('Nơi làm việc tử tế');
  const rate = (name: string, stars: number) =>
    page
      .getByRole('radiogroup', { name })
      .getByRole('radio', { name: `${stars} sao` })
      .click();
  await rate('Cơ hội thăng tiến', 4);
  await rate('Chế độ lương, thưởng', 3);
  await rate('Đào tạo, học hỏi, trao đổi', 5);
  await rate('Văn phòng, công cụ làm việc', 4);
  await shoot(page, 'review');
  await forget();
  await button(page, 'Đánh giá').click();
  await page.getByRole('alert').filter({ hasText: 'Chưa nhập điểm đánh giá văn hóa công ty' }).first().waitFor();
  await shoot(page, 'review-fault');
  assert.deepEqual(await asked('/company/review/'), []);

  await page.evaluate(() => __APP__.Actions.ReviewCompany({ id: 1005, name: 'Bếp Nắng Mai' }));
  await page.getByText('Bếp Nắng Mai').first().waitFor();
  assert.equal(await page.getByLabel('Tiêu đề').inputValue(), '');
  await page.getByLabel('Tiêu đề').fill('Bữa trưa ngon');
  for (const name of ['Cơ hội', 'Chế độ', 'Đào tạo', 'Văn phòng', 'Văn hóa']) await rate(name, 5);
  await button(page, 'Đánh giá').click();
  await page.getByText('Đánh giá công ty thành công').waitFor();
  const [{ body }] = await asked('/company/review/');
  assert.ok(JSON.stringify(body).includes('"company_id":"1005","company_name":"Bếp Nắng Mai","title":"Bữa trưa ngon"'));
  assert.deepEqual(await screens(page), ['bottomTabs', 'CompanyBrand']);

  // What was written about the first one waits for its user. What has been sent is gone.
  await button(page, 'Tạo đánh giá').click();
  assert.equal(await page.getByLabel('Tiêu đề').inputValue(), 'Nơi làm việc tử tế');
  assert.equal(await page.getByRole('radio', { name: '4 sao', checked: true }).count(), 2);
  await page.evaluate(() => __APP__.Actions.ReviewCompany({ id: 1005, name: 'Bếp Nắng Mai' }));
  await page.getByText('Bếp Nắng Mai').first().waitFor();
  assert.equal(await page.getByLabel('Tiêu đề').inputValue(), '');
  assert.deepEqual(await problems(), []);
});
