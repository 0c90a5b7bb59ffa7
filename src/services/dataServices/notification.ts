import { get, type Id, type Ids, path, post } from './wire';

export const notification = {
  getListNotifications: (ignored_ids: Ids, limit: number) => get('/notifications', { ignored_ids, limit }),
  markAsRead: (id: Id) => post(path`/notifications/${id}/mark-viewed`),
  markAllAsRead: () => post('/notifications/mark-viewed-all'),
  countNotification: () => get('/notifications/count-new-notification'),
};
