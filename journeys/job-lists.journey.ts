import assert from 'node:assert/strict';
import { beforeEach, it } from 'node:test';
import { becomeUser, dispatch, drag, enterAsGuest, eventually, inFront, phoneCalls, returningGuest, screens, stored } from './app';
import { type Page, shoot, stage } from './stage';

const { open, token, requests, queries: asked, forget, rules, reset, problems } = stage();
beforeEach(reset);

async function start(as = '', size = {}) {
  const page = await open({ storage: returningGuest, ...size });
  await enterAsGuest(page);
  if (as) await becomeUser(page, await token(`${as}@velka.example`));
  return page;
}
const sent = (path: string, count: number) =>
  eventually(
    () => asked(path),
    list => list.length >= count,
  );
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
/** A list draws its rows a few at a time, so its end moves away at first. */
const scrollTo = async <T>(page: Page, read: () => Promise<T>, isThere: (value: T) => unknown) => {
  await page.mouse.move(190, 500);
  let turns = 0;
  return eventually(async () => {
    // Who comes to the end too early goes up a little and down again.
    if (++turns % 20 === 0) await page.mouse.wheel(0, -400);
    else await page.mouse.wheel(0, 100_000);
    return read();
  }, isThere);
};
const nextPage = (page: Page, path: string) =>
  scrollTo(
    page,
    async () => (await asked(path)).find(query => /ignored_ids=\d/.test(query)),
    query => query,
  );
const jobs = (page: Page, list: 'suggestJobs' | 'listITJobs') =>
  eventually(
    () => page.evaluate(list => __APP__.store.getState().jobState[list], list),
    found => found.length,
  );

it('searches among the best jobs and finds its filters again', async () => {
  const page = await start('ungvien');
  await page.getByRole('heading', { name: 'Việc làm tốt nhất' }).scrollIntoViewIfNeeded();
  await button(page, 'Xem tất cả Việc làm tốt nhất').click();
  await inFront(page, 'FeaturedJobSearchScreen');
  await shown(page, /^\d+ kết quả$/).waitFor();
  await forget();
  await button(page, 'Mức lương').click();
  await button(page, 'Dưới 10 triệu').click();
  assert.deepEqual(await sent('/jobs/feature-job', 1), ['ignored_ids=&limit=20&salary=1']);
  await shown(page, /^\d+ kết quả$/).waitFor();
  const bookmark = page
    .getByRole('button', { name: /^(Bỏ lưu|Lưu) việc làm: / })
    .filter({ visible: true })
    .first();
  await bookmark.click();
  await button(page, /^Bỏ lưu việc làm/).waitFor();
  await shoot(page, 'featured');

  // A keyword opens a search of its own, in the same collection and with the same filters.
  await forget();
  await button(page, 'Từ khóa: ').click();
  const box = page.getByRole('textbox').filter({ visible: true });
  await box.fill('nhân viên');
  await box.press('Enter');
  assert.deepEqual(await sent('/jobs/feature-job', 1), ['ignored_ids=&limit=20&keyword=nhân viên&salary=1']);
  await button(page, 'Từ khóa: nhân viên').waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'FeaturedJobSearchScreen', 'KeywordSearchScreen', 'FeaturedJobSearchScreen']);

  await page.evaluate(() => __APP__.Actions.reset('bottomTabs'));
  await page.evaluate(() => __APP__.Actions.FeaturedJobSearchScreen());
  await button(page, 'Mức lương: Dưới 10 triệu').waitFor();
  await page.evaluate(() => __APP__.Actions.AttractiveJobSearchScreen());
  await button(page, 'Mức lương').waitFor();
  assert.match((await sent('/jobs/attractive-job', 1)).at(-1) ?? '', /^ignored_ids=&limit=20$/);
  assert.deepEqual(await problems(), []);
});

it('finds members the jobs chosen by hand, or else suggests some', async () => {
  const page = await start('plyx');
  await dispatch(page, 'userSeniorState/checkPlyxSuccess', { isPlyx: true, showIntroPlyx: false, showPlyxAnimation: false });
  await dispatch(page, 'jobState/getSuggestJobs');
  await page.evaluate(() => __APP__.Actions.SearchScreen({ keyword: 'trưởng' }));
  await shown(page, /^\d+ công việc Pro và \d+ công việc tiềm năng$/).waitFor();
  assert.deepEqual(await asked('/jobs/search-v2'), ['ignored_ids=&limit=20&keyword=trưởng&is_plyx=1&is_potential=1']);
  await shoot(page, 'plyx-results');

  const [first] = await jobs(page, 'suggestJobs');
  await forget();
  await page.evaluate(() => __APP__.Actions.SearchScreen({ keyword: 'zzz' }));
  await shown(page, 'Việc làm gợi ý').waitFor();
  await shown(page, first.title).first().waitFor();
  await page.getByRole('link', { name: /^Xem thêm kết quả với/ }).click();
  const [, address] = (await phoneCalls(page)).findLast(([name]) => name === 'linking.open') ?? [];
  assert.match(`${address}`, /keyword=zzz$/);
  await button(page, /^Lưu việc làm/)
    .first()
    .click();
  await button(page, /^Bỏ lưu việc làm/).waitFor();
  await shoot(page, 'plyx-suggestions');
  assert.match(`${await nextPage(page, '/jobs/suggest')}`, /^ignored_ids=\d+(,\d+){19}&limit=20&is_plyx=1$/);
  assert.deepEqual(await problems(), []);
});

it('lists what suits the user, and lets go of what does not', async () => {
  const page = await start('ungvien');
  await rules([{ path: '/jobs/suggest', status: 500, body: {}, times: 1 }]);
  await page.evaluate(() => __APP__.Actions.SuitableJobs());
  await button(page, 'Đã hiểu').waitFor();
  assert.equal(await stored(page, 'HAS_SHOWN_SUGGEST_SWIPE_GUIDE'), 'true');
  await shoot(page, 'swipe-guide');
  await button(page, 'Đã hiểu').click();
  await button(page, 'Thử lại').click();

  const [first, second] = await jobs(page, 'suggestJobs');
  const cards = page.getByRole('link').filter({ visible: true });
  await cards.filter({ hasText: second.title }).first().waitFor();
  await forget();
  await drag(page, shown(page, first.title).first(), { x: -120 });
  await button(page, /^Loại bỏ/)
    .first()
    .click();
  await shown(page, 'Đã loại bỏ việc làm!').waitFor();
  assert.deepEqual(
    (await requests()).filter(({ path }) => path.endsWith('/job/ignore')).map(({ body }) => body),
    [{ id: first.id }],
  );
  assert.ok((await jobs(page, 'suggestJobs')).every(({ id }) => id !== first.id));

  await rules([{ path: '/jobs/suggest', status: 500, body: {}, times: 1 }]);
  assert.match(`${await nextPage(page, '/jobs/suggest')}`, /^ignored_ids=\d+(,\d+){18}&limit=20$/);
  await button(page, 'Tải thêm thất bại. Thử lại').click();
  const end = shown(page, /^Công việc Pro sẽ được Velka chọn lọc/);
  await scrollTo(
    page,
    () => end.count(),
    count => count,
  );
  await end.waitFor();
  await shoot(page, 'suitable-end');
  await forget();
  await button(page, 'Quay lại').click();
  assert.deepEqual(await sent('/jobs/suggest', 1), ['limit=20']);

  await page.evaluate(() => __APP__.Actions.SuitableJobs());
  await shown(page, second.title).first().waitFor();
  assert.deepEqual(await screens(page), ['bottomTabs', 'SuitableJobs']);
  assert.deepEqual(await problems(), []);
});

it('shows the jobs of the kind that a message names, page by page', async () => {
  const page = await start('', { height: 600 });
  const openKind = (job_category: string) =>
    page.evaluate(job_category => __APP__.handleNotification({ type: 'screen', screen_name: 'Jobs', job_category }), job_category);
  await openKind('IT');
  const list = await jobs(page, 'listITJobs');
  await shown(page, list[0].title).first().waitFor();
  assert.deepEqual(await asked('/jobs/list'), ['ignored_ids=&limit=10&type=it']);
  assert.equal(await nextPage(page, '/jobs/list'), `ignored_ids=${list.map(({ id }) => id)}&limit=20&type=it`);

  const odd = [
    { id: 1, title: 'Việc đã hết hạn', deadline: '01/01/2020', salary: '9 - 14 triệu', location: 'Hà Nội' },
    { id: 2, title: 'Việc không có hạn', is_remote: true, location: 'Huế' },
  ];
  await rules([{ path: '/jobs/list', body: { status: 'success', jobs: odd, total: 2 } }]);
  await openKind('REMOTE');
  await shown(page, 'Việc làm từ xa').waitFor();
  await shown(page, 'Hết hạn ứng tuyển').waitFor();
  await shown(page, 'Remote').waitFor();
  assert.equal(await shown(page, /^Còn/).count(), 0);
  assert.equal(await shown(page, 'Huế').count(), 0);
  await shoot(page, 'category-odd');
  await rules([{ path: '/jobs/search-v2', body: { status: 'success', data: { jobs: [], total: 0 } } }]);
  await openKind('PART_TIME_JOB');
  await shown(page, 'Danh sách việc làm trống').waitFor();
  assert.deepEqual(await asked('/jobs/search-v2'), ['ignored_ids=&limit=20&type=3']);
});

it('keeps the order and the choice of kinds only when they are saved', async () => {
  const page = await start();
  const settings = () =>
    page.evaluate(() =>
      __APP__.store
        .getState()
        .jobDisplaySettingState.displaySettings.map(({ jobType, isDisplaying }) => (isDisplaying ? jobType : `(${jobType})`)),
    );
  const given = await settings();
  const arrange = async () => {
    await page.evaluate(() => __APP__.Actions.JobDisplaySettings());
    await button(page, 'Ẩn Việc làm IT').click();
    await drag(page, shown(page, 'Việc làm IT'), { y: -130, hold: 600 });
    await eventually(
      async () => {
        const [it, best] = await Promise.all([shown(page, 'Việc làm IT').boundingBox(), shown(page, 'Việc làm tốt nhất').boundingBox()]);
        return it && best && it.y < best.y;
      },
      isAbove => isAbove,
    );
  };
  await arrange();
  await shoot(page, 'display-settings');
  await button(page, 'Quay lại').click();
  await inFront(page, 'Home');
  assert.deepEqual(await settings(), given);

  await arrange();
  await button(page, 'Lưu thay đổi').click();
  const expected = ['(it)', ...given.filter(kind => kind !== 'it')];
  assert.deepEqual(await eventually(settings, ([first]) => first === '(it)'), expected);
  await eventually(
    () => page.evaluate(() => JSON.stringify(Object.values(localStorage))),
    text => /isDisplaying[\\":]+false/.test(text),
  );
  await page.reload();
  await page.waitForFunction(() => '__APP__' in globalThis);
  assert.deepEqual(await eventually(settings, ([first]) => first === '(it)'), expected);
});
