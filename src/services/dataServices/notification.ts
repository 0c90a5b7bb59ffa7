import type { UserNotification } from '#/features/notification/model';
import { request } from '#/services/http/request';
import { get, type Id, type Ids, path, post, type Reply } from './wire';

export const notification = {
  getListNotifications: (ignored_ids: Ids, limit: number) =>
    get<Reply<{ notifications?: UserNotification[] }>>('/notifications', { ignored_ids, limit }),
  markAsRead: (id: Id) => post(path`/notifications/${id}/mark-viewed`),
  markAllAsRead: () => post('/notifications/mark-viewed-all'),
  countNotification: () => request.sendRequestWithSilent<Reply<{ count?: number }>>('/notifications/count-new-notification', 'GET'),
};
