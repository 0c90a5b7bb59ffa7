import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import type { UserNotification } from '../model';

type NotificationState = {
  listNotifications: UserNotification[];
  isLoadingNotification: boolean;
  refreshing: boolean;
  canLoadMoreNotification: boolean;
  isLoadingMoreNotification: boolean;
  /** How many are unread, by the server's count. */
  count: number;
};
const initialState: NotificationState = {
  listNotifications: [],
  isLoadingNotification: false,
  refreshing: false,
  canLoadMoreNotification: false,
  isLoadingMoreNotification: false,
  count: 0,
};

const pages = pagedList<NotificationState, 'listNotifications'>({
  list: 'listNotifications',
  loading: 'isLoadingNotification',
  loadingMore: 'isLoadingMoreNotification',
  canLoadMore: 'canLoadMoreNotification',
  refreshing: 'refreshing',
});
type Page = PayloadAction<{ listNotifications: UserNotification[]; canLoadMoreNotification: boolean }>;
type Marked = PayloadAction<{ listNotifications: UserNotification[] }>;

const slice = createSlice({
  name: 'notificationState',
  initialState,
  reducers: {
    getListNotifications: (
      state,
      { payload }: PayloadAction<{ ignored_ids?: number[]; limit?: number; refreshing?: boolean } | undefined>,
    ) => {
      pages.start(state, payload?.refreshing);
      pages.failMore(state);
    },
    getListNotificationsSucceeded: (state, { payload }: Page) => {
      pages.show(state, payload.listNotifications, payload.canLoadMoreNotification);
    },
    getListNotificationsFailed: state => pages.fail(state),
    loadMoreNotifications: state => {
      pages.startMore(state);
    },
    loadMoreNotificationsSucceeded: (state, { payload }: Page) => {
      pages.append(state, payload.listNotifications, payload.canLoadMoreNotification);
    },
    loadMoreNotificationsFailed: state => pages.failMore(state),

    markNotificationAsRead: (_state, _: PayloadAction<{ notificationId: number }>) => {},
    markNotificationAsReadSucceeded: (state, { payload }: Marked) => {
      state.listNotifications = payload.listNotifications;
    },
    markAllNotificationAsRead: () => {},
    markAllNotificationAsReadSucceeded: (state, { payload }: Marked) => {
      state.listNotifications = payload.listNotifications;
    },

    countNotification: () => {},
    countNotificationSucceeded: (state, { payload }: PayloadAction<{ count: number }>) => {
      state.count = payload.count;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const notificationState = slice.reducer;
export const notificationActions = slice.actions;
