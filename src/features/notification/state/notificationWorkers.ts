import { put } from 'typed-redux-saga';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { currentScreen, ScreenName } from '#/services/navigation';
import { ask, behindLoading } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { select } from '#/services/store/effects';
import { watch } from '#/services/store/runner';
import { notificationActions } from './notificationState';

const { notification } = dataServices;
const { PAGE_LIMIT_DEFAULT: pageSize } = configs.constant;

const watchGetListNotifications = watch(
  notificationActions.getListNotifications,
  function* ({ payload }) {
    const limit = payload?.limit || pageSize;
    const reply = yield* ask(notification.getListNotifications, payload?.ignored_ids ?? [], limit);
    if (!reply.ok) {
      yield* put(notificationActions.getListNotificationsFailed());
      // An empty list would say that there is nothing.
      if (reply.status && currentScreen() === ScreenName.Notification) sayWhy(reply, 'Đã có lỗi xảy ra');
      return;
    }
    const listNotifications = reply.data?.notifications ?? [];
    const canLoadMoreNotification = listNotifications.length >= limit;
    yield* put(notificationActions.getListNotificationsSucceeded({ listNotifications, canLoadMoreNotification }));
    yield* put(notificationActions.countNotification());
  },
  { kind: 'latest' },
);

const watchLoadMoreNotifications = watch(
  notificationActions.loadMoreNotifications,
  function* () {
    const shown = yield* select(state => state.notificationState.listNotifications);
    const ids = shown.map(({ id }) => id);
    const { ok, data } = yield* ask(notification.getListNotifications, ids, pageSize);
    if (!ok) return yield* put(notificationActions.loadMoreNotificationsFailed());
    const listNotifications = data?.notifications ?? [];
    const canLoadMoreNotification = listNotifications.length >= pageSize;
    yield* put(notificationActions.loadMoreNotificationsSucceeded({ listNotifications, canLoadMoreNotification }));
  },
  { kind: 'latest', until: [notificationActions.getListNotifications] },
);

const watchMarkAsRead = watch(notificationActions.markNotificationAsRead, function* ({ payload: { notificationId } }) {
  const { status } = yield* ask(notification.markAsRead, notificationId);
  if (!status) return;
  const shown = yield* select(state => state.notificationState.listNotifications);
  const listNotifications = shown.map(item => (item.id === notificationId ? { ...item, viewed: 1 } : item));
  yield* put(notificationActions.markNotificationAsReadSucceeded({ listNotifications }));
  yield* put(notificationActions.countNotification());
});

const watchMarkAllAsRead = watch(notificationActions.markAllNotificationAsRead, function* () {
  const { status } = yield* behindLoading(() => ask(notification.markAllAsRead));
  if (!status) return;
  const shown = yield* select(state => state.notificationState.listNotifications);
  const listNotifications = shown.map(item => ({ ...item, viewed: 1 }));
  yield* put(notificationActions.markAllNotificationAsReadSucceeded({ listNotifications }));
  yield* put(notificationActions.countNotification());
});

const watchCountNotification = watch(
  notificationActions.countNotification,
  function* () {
    const { ok, data } = yield* ask(notification.countNotification);
    if (ok) yield* put(notificationActions.countNotificationSucceeded({ count: data?.count ?? 0 }));
  },
  { kind: 'latest' },
);

export const notificationWatchers = {
  watchGetListNotifications,
  watchMarkAsRead,
  watchMarkAllAsRead,
  watchLoadMoreNotifications,
  watchCountNotification,
};
