/*
 * Lists events and records what a user does with them. Interest and registration are kept on the
 * account, not on the event, and the list merges them in for whoever asks. The list also answers
 * without a signed-in user, while the changes need one.
 */
import type { AppEvent } from '#/features/home/model';
import { id, optional, record, text } from '../check';
import { ok, operation, refuse } from '../operation';
import type { Account } from '../state';
import { timeText } from '../text';
import { find } from '../views';

/**
 * Refuses an unknown event first, then passes the id on as a number, the form caredEvents is
 * compared in.
 */
const caring = (name: string, path: string, change: (user: Account, eventId: number) => void) =>
  operation({
    name,
    method: 'POST',
    path,
    user: true,
    body: record({ event_id: id }),
    answer: ({ state, user, body }) => {
      if (!find(state.events, body.event_id)) return refuse('Sự kiện không tồn tại');
      change(user, Number(body.event_id));
      return ok();
    },
  });

export const eventList = [
  operation({
    name: 'getEventList',
    method: 'GET',
    path: '/event-app/list',
    // live is taken out of the event and shows only as a stream link, empty when the event isn't
    // live. A guest gets is_cared false and an empty registered_at.
    answer: ({ state, user, url }) =>
      ok({
        data: {
          events: state.events.map(
            ({ live, ...event }): AppEvent => ({
              ...event,
              image: url(`/files/event/${event.id}.svg?title=${encodeURIComponent(event.title)}`),
              link_live_stream: live ? url('/pages/truc-tiep') : '',
              is_cared: user?.caredEvents?.includes(event.id) ?? false,
              registered_at: user?.registeredEvents?.[event.id] ?? '',
            }),
          ),
        },
      }),
  }),
  caring('careEvent', '/event-app/take-care', (user, eventId) => {
    // The Set keeps an event from being listed twice when it is marked again.
    user.caredEvents = [...new Set([...(user.caredEvents ?? []), eventId])];
  }),
  caring('uncareEvent', '/event-app/un-take-care', (user, eventId) => {
    user.caredEvents = user.caredEvents?.filter(cared => cared !== eventId);
  }),
  operation({
    name: 'registerEvent',
    method: 'POST',
    path: '/event-app/register',
    user: true,
    body: record({ event_id: id, email: text, phone: text, name: text, position: text, company: optional(text), question: optional(text) }),
    answer: ({ state, user, body }) => {
      // An unknown event and one closed to registration get the same refusal.
      const event = find(state.events, body.event_id);
      if (!event?.can_register) return refuse('Sự kiện đã đóng đăng ký');
      // Registering again replaces the earlier time.
      user.registeredEvents = { ...user.registeredEvents, [event.id]: timeText(new Date()) };
      return ok();
    },
  }),
];
