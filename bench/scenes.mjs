/** Everything is done as a user does it, on the screen: what is measured is the edition that people get. */
const press = (page, name) => page.getByRole('button', { name, exact: true }).click();
const shown = (page, text) => page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();
const jobs = page => page.getByRole('link').filter({ visible: true });
const searchBox = page => page.getByRole('textbox', { name: 'Địa điểm - Công ty - Vị trí - Ngành nghề...' });

/** Starts of the app, each until its button can be seen. */
export const starts = [
  { name: 'Start, new user', until: 'Tiếp' },
  { name: 'Start, signed in', until: 'Trang chủ', as: 'ungvien@velka.example' },
];

async function openSearch(page) {
  await press(page, 'Tìm kiếm việc làm');
  await searchBox(page).waitFor();
  await page.waitForTimeout(1000);
}

async function openAllJobs(page) {
  await openSearch(page);
  await searchBox(page).press('Enter');
  await jobs(page).first().waitFor();
  // The search begins in the user's own city.
  await press(page, 'Khu vực: Hà Nội');
  await press(page, 'Tất cả');
  await page.getByRole('button', { name: 'Khu vực', exact: true }).waitFor();
  await jobs(page).first().waitFor();
  await page.waitForTimeout(1000);
}

const pressTab = (page, name) => page.getByRole('tab', { name }).click();
const quietTabs = ['CV & Profile', 'Linkra', 'Thông báo', 'Tài khoản'];

/** What must stay smooth. Each begins at the home of a signed-in user; `open` leads to its place, `act` is measured. */
export const scenes = [
  {
    name: 'First opening of each tab',
    open: page => page.waitForTimeout(1000),
    async act(page) {
      for (const name of quietTabs) {
        await pressTab(page, name);
        await page.waitForTimeout(1000);
      }
    },
  },
  {
    name: 'First opening of the profile',
    async open(page) {
      await pressTab(page, 'CV & Profile');
      await page.waitForTimeout(1000);
    },
    async act(page) {
      await press(page, 'Velka Profile');
      await page.waitForTimeout(1000);
    },
  },
  {
    name: 'Typing a keyword',
    open: openSearch,
    async act(page) {
      await searchBox(page).pressSequentially('nhân viên kinh doanh', { delay: 90 });
      await page.waitForTimeout(500);
    },
  },
  { name: 'Scrolling 400 jobs', open: openAllJobs, act: (_, { scroll }) => scroll(76_000) },
  {
    name: 'A message, a sheet below it',
    open: openAllJobs,
    async act(page) {
      await page.getByRole('button', { name: 'Lưu việc làm' }).first().click();
      await shown(page, 'Lưu việc làm thành công');
      await press(page, 'Mức lương');
      await shown(page, 'Dưới 10 triệu');
      await page.waitForTimeout(500);
    },
  },
];

/** Where the app must do nothing while the user does nothing: every tab but the home page, which has a moving hint. */
export const rests = quietTabs.map(name => ({ name, open: page => pressTab(page, name) }));

/** What is opened and closed again and again, and must leave nothing behind. */
export const visit = {
  name: 'Opening and closing a job',
  open: openAllJobs,
  async act(page) {
    await jobs(page).first().click();
    await shown(page, 'Mô tả công việc');
    await page.getByRole('button', { name: 'Quay lại' }).last().click();
    await page.getByText('Mô tả công việc', { exact: true }).waitFor({ state: 'detached' });
  },
};
