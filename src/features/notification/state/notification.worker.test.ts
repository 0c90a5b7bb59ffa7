import { startApp } from '../../../app/testStore';
import { jobNotificationActions } from './jobNotificationState';
import { notificationActions } from './notificationState';

let app: Awaited<ReturnType<typeof startApp>>;
beforeEach(async () => {
  app = await startApp({ as: 'ungvien@velka.example' });
});
afterEach(() => app.close());

const shown = () => app.state().notificationState;

test('notifications come page by page, and are counted by the server', async () => {
  app.dispatch(notificationActions.getListNotifications());
  expect(shown().isLoadingNotification).toBe(true);
  await app.until(() => shown().count === 4);
  expect([shown().listNotifications.length, shown().canLoadMoreNotification]).toEqual([20, true]);

  // A page asked for before a refresh would be added to the fresh list a second time.
  await app.rules([{ path: '/notifications', delay: 100, times: 1 }]);
  app.dispatch(notificationActions.loadMoreNotifications());
  app.dispatch(notificationActions.loadMoreNotifications());
  await app.until(() => shown().listNotifications.length > 20);
  await app.settle();
  expect(shown()).toMatchObject({ canLoadMoreNotification: false, isLoadingMoreNotification: false });
  expect(new Set(shown().listNotifications.map(({ id }) => id)).size).toBe(27);
  expect(shown().listNotifications).toHaveLength(27);
});

test('reading one, then all', async () => {
  app.dispatch(notificationActions.getListNotifications());
  await app.until(() => shown().count === 4);
  app.dispatch(notificationActions.markNotificationAsRead({ notificationId: shown().listNotifications[1].id }));
  await app.until(() => shown().count === 3);
  expect(
    shown()
      .listNotifications.slice(0, 4)
      .map(({ viewed }) => viewed),
  ).toEqual([0, 1, 0, 0]);
  // An older count may come last.
  await app.rules([{ path: '/notifications/count*', body: { status: 'success', data: { count: 4 } }, delay: 150, times: 1 }]);
  app.dispatch(notificationActions.countNotification());
  await app.arrive();
  app.dispatch(notificationActions.markAllNotificationAsRead());
  await app.until(() => shown().count === 0);
  await app.settle();
  expect(shown().count).toBe(0);
  expect(shown().listNotifications.every(({ viewed }) => viewed === 1)).toBe(true);
});

test('a job alert from its first word to its last job', async () => {
  const alerts = () => app.state().jobNotificationState;
  const bodyOf = async (method: string) => (await app.requests()).findLast(request => request.method === method)?.body;

  const create = jobNotificationActions.createJobNotification({ keyword: 'nhân viên' });
  app.loseNextAnswer();
  app.dispatch(create);
  await app.settle();
  app.dispatch(create);
  await app.until(() => alerts().list.length === 2);
  expect(await bodyOf('POST')).toEqual({ keyword: 'nhân viên' });
  const [alert] = alerts().list;
  const reloaded = app.next(jobNotificationActions.getListJobNotificationSuccess);
  app.dispatch(jobNotificationActions.updateJobNotification({ id: alert.id, keyword: 'nhân viên' }));
  await reloaded;
  const nothingChosen = { city_id: null, district_id: null, exp: null, salary: null, category_id: null, advanced_type: null };
  expect(await bodyOf('PUT')).toEqual({ keyword: 'nhân viên', ...nothingChosen });

  const period = { id: alert.id, from: '2024-01-01', to: '2024-01-02', JobNotificationSetting: alert };
  app.dispatch(jobNotificationActions.getListJob(period));
  await app.until(() => !alerts().isLoadingListJob);
  expect(alerts().listJob).toHaveLength(20);
  // The server may count all jobs of the period on every page.
  await app.rules([{ path: `/job-notification-setting/${alert.id}/jobs`, body: { status: 'success', data: { jobs: [], total: 45 } } }]);
  app.dispatch(jobNotificationActions.loadMoreListJob(period));
  await app.until(() => !alerts().isLoadMoreListJob);
  expect([alerts().listJob.length, alerts().canLoadMoreListJob]).toEqual([20, false]);

  app.dispatch(jobNotificationActions.deleteJobNotification({ id: String(alert.id) }));
  await app.until(() => alerts().list.length === 1);
  expect((await app.requests()).filter(({ problem }) => problem)).toEqual([]);
});
