/*
 * Lists, counts and marks the notifications held in user.notifications. Marking changes the items
 * in place, so the next list and count show it at once.
 */
import { ids, number } from '../check';
import { ok, operation } from '../operation';

export const notification = [
  operation({
    name: 'getListNotifications',
    method: 'GET',
    path: '/notifications',
    query: { ignored_ids: ids, limit: number },
    user: true,
    // Ignored ids go before the cut, so they take no room: of ids 1 to 4 with 1 and 2 ignored, a
    // limit of 2 gives 3 and 4.
    answer: ({ user, query, url }) =>
      ok({
        data: {
          notifications: user.notifications
            .filter(({ id }) => !query.ignored_ids.includes(id))
            .slice(0, query.limit)
            .map(item => ({ ...item, image: item.image ? url(item.image) : '' })),
        },
      }),
  }),
  operation({
    name: 'markAsRead',
    method: 'POST',
    path: '/notifications/{id}/mark-viewed',
    user: true,
    answer: ({ user, params }) => {
      // The id in the path is text, hence the String. An unknown id changes nothing and still gets
      // ok.
      for (const item of user.notifications) if (String(item.id) === params.id) item.viewed = 1;
      return ok();
    },
  }),
  operation({
    name: 'markAllAsRead',
    method: 'POST',
    path: '/notifications/mark-viewed-all',
    user: true,
    answer: ({ user }) => {
      for (const item of user.notifications) item.viewed = 1;
      return ok();
    },
  }),
  operation({
    name: 'countNotification',
    method: 'GET',
    path: '/notifications/count-new-notification',
    user: true,
    answer: ({ user }) => ok({ data: { count: user.notifications.filter(({ viewed }) => !viewed).length } }),
  }),
];
