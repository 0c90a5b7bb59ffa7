import { get, type Id, post } from './wire';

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
  getEventList: () => get('/event-app/list'),
  careEvent: (event_id: Id) => post('/event-app/take-care', { event_id }),
  uncareEvent: (event_id: Id) => post('/event-app/un-take-care', { event_id }),
  registerEvent: ({ event_id, email, phone, name, position, company, question }: Registration) =>
    post('/event-app/register', { event_id, email, phone, name, position, company, question }),
};
