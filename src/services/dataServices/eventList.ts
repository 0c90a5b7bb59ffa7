import type { AppEvent } from '#/features/home/model';
import { get, type Id, post, type Reply } from './wire';

type Registration = {
  event_id: Id;
  email?: string;
  phone?: string;
  name?: string;
  position?: string;
  company?: string;
  question?: string;
};

export const eventList = {
  getEventList: () => get<Reply<{ events?: AppEvent[] }>>('/event-app/list'),
  careEvent: (event_id: Id) => post('/event-app/take-care', { event_id }),
  uncareEvent: (event_id: Id) => post('/event-app/un-take-care', { event_id }),
  registerEvent: ({ event_id, email, phone, name, position, company, question }: Registration) =>
    post('/event-app/register', { event_id, email, phone, name, position, company, question }),
};
