/** Starts of the app, each until its button can be pressed. `as` names the account that the phone holds. */
export const starts = [
  { name: 'Start, new user', until: 'Tiếp' },
  { name: 'Start, signed in', as: 'ungvien@velka.example', until: 'Trang chủ' },
];

const press = (page, name) => page.getByRole('button', { name, exact: true }).click();

/**
 * What must stay smooth. A scene opens a `route` with its parameters, or a page of the gallery, and then scrolls
 * (a distance in pixels) or acts. A route that is not built yet is left out and named.
 */
export const scenes = [
  { name: 'Scroll 400 job cards', route: ['SearchScreen', { keyword: '' }], scroll: 76_000 },
  {
    name: 'Sheet, another over it, toast',
    gallery: 'kit',
    async act(page) {
      await press(page, 'Ngắn');
      await press(page, 'Mở thêm');
      await press(page, 'Báo');
      await page.getByText('Thông báo trên cùng').waitFor();
      await page.waitForTimeout(500);
    },
  },
];

/** Routes that are opened and closed again and again, and must leave nothing behind. */
export const visits = [
  { name: 'a box', route: ['ConfirmBox', { confirmMessage: 'Xóa?', confirmButtonText: 'Có' }] },
  { name: 'a job', route: ['JobDetail', { jobId: 1 }] },
];
