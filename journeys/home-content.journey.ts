import assert from 'node:assert/strict';
import { it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, eventually, pause, returningGuest, screens } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, rules, forget, problems } = stage();

const asked = async (path: string) => (await requests()).filter(request => request.path.endsWith(path));
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
async function start(size = {}) {
  const page = await open({ storage: returningGuest, ...size });
  await enterAsGuest(page);
  return page;
}
/** Presses a shortcut and waits until the group stands under the search. */
async function jump(page: Page, shortcut: string, group: string) {
  await page.getByRole('button', { name: shortcut, exact: true }).click();
  const box = await eventually(
    () => title(page, group).boundingBox(),
    box => box && box.y > 40 && box.y < 130,
  );
  assert.ok(box && box.y > 40 && box.y < 130, `${group} stands at ${box?.y}`);
}
/** The screen that a press has opened. */
async function reaches(page: Page, screen: string) {
  const shown = await eventually(
    () => screens(page),
    names => names.at(-1) === screen,
  );
  assert.deepEqual(shown, ['bottomTabs', screen]);
}
const backToTop = (page: Page) => page.getByRole('tab', { name: 'Trang chủ' }).click();

it('takes a guest from the shortcuts to podcasts, blog and tools', async () => {
  const page = await start();
  await title(page, 'Thêm công cụ - Thêm vượt trội').waitFor();
  assert.deepEqual(await asked('/podcasts'), []);
  await jump(page, 'Podcast', 'Velka Podcast');
  await page.getByText('Số 20: Nói lời từ chối mà vẫn giữ được quan hệ').waitFor();
  await backToTop(page);
  await jump(page, 'Blog', 'Cùng chia sẻ - Cùng vươn xa');
  await backToTop(page);
  await pause(1000);
  await page.getByRole('button', { name: 'Công cụ', exact: true }).click();
  await page.getByRole('link', { name: 'Công cụ tính lương Gross - Net' }).click();
  await reaches(page, 'CalculateTaxIntro');
  assert.deepEqual(await problems(), []);
});

it('shows top companies when they come into view', async () => {
  await forget();
  const page = await start({ height: 480 });
  assert.deepEqual(await asked('/top-companies'), []);
  await title(page, 'Top Công ty hàng đầu').scrollIntoViewIfNeeded();
  const [search] = await eventually(
    () => asked('/top-companies'),
    found => found.length,
  );
  assert.deepEqual(search.query, { limit: '6', page: '1', shuffle: '1' });
  const companies = await eventually(
    () => page.evaluate(() => __APP__.store.getState().companyListState.topCompanies),
    list => list.length,
  );
  assert.equal(companies.length, 6);
  for (const [place, { name }] of companies.entries()) {
    if (place < 4) await page.getByText(name).first().waitFor();
  }
  await page.getByRole('link', { name: /Tìm hiểu thêm/ }).click();
  await reaches(page, 'FindMoreReputationRating');
});

it('gives graduates sample CVs and tests, and leaves an empty library out', async () => {
  const page = await start({ height: 600 });
  await becomeUser(page, await token('ungvien@velka.example'));
  await dispatch(page, 'userState/setUserLevel', { value: 'graduate' });
  await title(page, 'Hướng dẫn viết CV').waitFor();
  await forget();
  await jump(page, 'Thư viện CV', 'Thư viện CV theo ngành nghề');
  const [{ query }] = await eventually(
    () => asked('/cv-library'),
    found => found.length,
  );
  assert.deepEqual(query, { lang: 'vi', level: '' });
  await page.getByText('Xem thêm').waitFor();
  await shoot(page, 'home-graduate');

  await rules([{ path: '/cv-library', body: { status: 'success', list: [] } }]);
  await dispatch(page, 'CVLibraryByIndustryState/getListCVLibraryByIndustry', { lang: 'vi' });
  await title(page, 'Thư viện CV theo ngành nghề').waitFor({ state: 'detached' });
  await rules([]);
  await page.getByRole('button', { name: 'Khám phá ngay: Trắc nghiệm tính cách MBTI' }).click();
  await reaches(page, 'MBTIIntro');
  assert.deepEqual(await problems(), []);
});

it('reads on in the blog until there is no more', async () => {
  const page = await start();
  await title(page, 'Kinh nghiệm từ người mới đi làm').scrollIntoViewIfNeeded();
  await page
    .getByRole('link', { name: /Lần đầu thuyết trình/ })
    .first()
    .waitFor();
  const postsOf = (name: string, hasMorePages: boolean) => ({
    data: Array.from({ length: 10 }, (_, i) => ({
      post_title: `${name} ${i + 1}`,
      link: `https://blog.velka.example/${name}/${i}`,
      post_date: new Date(Date.now() - 3 * 60 * 60 * 1000).toISOString(),
    })),
    hasMorePages,
  });
  await rules([
    { path: '/posts', body: postsOf('Trang đầu', true), times: 1 },
    { path: '/posts', body: postsOf('Trang sau', false), times: 1 },
  ]);
  await forget();
  await page.getByRole('button', { name: 'Xem tất cả Kinh nghiệm từ người mới đi làm' }).click();
  await page.getByText('3 giờ trước').first().waitFor();
  await shoot(page, 'blog-posts');
  for (const last of ['Trang đầu 10', 'Trang sau 10']) {
    await page.mouse.move(200, 500);
    await eventually(
      async () => {
        await page.mouse.wheel(0, 500);
        return page.getByText(last, { exact: true }).count();
      },
      count => count,
    );
  }
  await page.mouse.wheel(0, 2000);
  await pause(500);
  const loads = await asked('/posts');
  assert.deepEqual(
    loads.map(({ query }) => query),
    [
      { page: '1', limit: '10', category: '13' },
      { page: '2', limit: '10', category: '13' },
    ],
  );
  assert.ok(loads.every(({ headers }) => !headers.authorization));
  await rules([]);
  await page.getByRole('button', { name: 'Quay lại' }).click();

  // The blog's refusal is no sign-out.
  await becomeUser(page, await token('ungvien@velka.example'));
  await rules([{ path: '/posts', status: 403, body: {} }]);
  await dispatch(page, 'blogState/getAllPostOfCategory', { category: 13 });
  await pause(500);
  assert.ok(await page.evaluate(() => __APP__.store.getState().authState.accessToken));
  await rules([]);
});

it('opens an article with its menu, and no address of another kind', async () => {
  const page = await start();
  await title(page, 'Kinh nghiệm từ người mới đi làm').scrollIntoViewIfNeeded();
  await page
    .getByRole('link', { name: /Lần đầu thuyết trình/ })
    .first()
    .click();
  await reaches(page, 'NewsDetail');
  await page.frameLocator('iframe').getByText('Lần đầu thuyết trình').first().waitFor();
  await page.getByRole('button', { name: 'Tùy chọn' }).click();
  await page.getByRole('menuitem', { name: 'Sao chép liên kết' }).waitFor();
  await shoot(page, 'news-detail');
  await page.mouse.click(100, 600);
  await page.getByRole('menuitem', { name: 'Sao chép liên kết' }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Đóng' }).click();

  await page.evaluate(() => __APP__.Actions.NewsDetail({ url: 'javascript:alert(1)' }));
  await page.getByText('Không mở được url').waitFor();
  await page.getByText('javascript:alert(1)').waitFor();
  assert.equal(await page.locator('iframe').count(), 0);
});

it('lists every suggestion once the survey is done', async () => {
  const page = await start();
  await becomeUser(page, await token('ungvien@velka.example'));
  // Without suggestions there is nothing to show, now or later.
  await dispatch(page, 'uiState/setShowSuggestJobsModal', { value: true });
  await dispatch(page, 'jobState/getSuggestJobs', { limit: 10 });
  const jobs = await eventually(
    () => page.evaluate(() => __APP__.store.getState().jobState.suggestJobs),
    list => list.length,
  );
  const sheet = page.getByRole('dialog', { name: 'Gợi ý việc làm phù hợp' });
  assert.equal(await sheet.count(), 0);

  await dispatch(page, 'uiState/setShowSuggestJobsModal', { value: true });
  await sheet.waitFor();
  await shoot(page, 'suggested-jobs');
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 5000);
  await sheet
    .getByText(jobs[jobs.length - 1].title)
    .first()
    .waitFor();

  // The sheet that explains a mark takes its place for a while.
  await sheet.getByRole('button', { name: 'Nhà tuyển dụng đã xác thực' }).last().click();
  const explanation = page.getByRole('dialog', { name: 'Nhà tuyển dụng đã xác thực' });
  await explanation.waitFor();
  assert.equal(await sheet.count(), 0);
  await page.getByTestId('backdrop').click({ position: { x: 200, y: 100 } });
  await sheet.waitFor();
  await explanation.waitFor({ state: 'detached' });

  await sheet.getByRole('button', { name: 'Tìm kiếm việc làm' }).click();
  await sheet.waitFor({ state: 'detached' });
  await reaches(page, 'KeywordSearchScreen');
  assert.equal(await page.evaluate(() => __APP__.store.getState().uiState.showSuggestJobsModal), false);
  assert.deepEqual(await problems(), []);
});
