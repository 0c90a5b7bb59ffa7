import { get, type Id, path, post, put, remove } from './wire';

export const jobNotification = {
  create: (record: object) => post('/job-notification-setting', record),
  getList: () => get('/job-notification-setting'),
  delete: (id: Id) => remove(path`/job-notification-setting/${id}`),
  getJobs: (id: Id, record: object) => post(path`/job-notification-setting/${id}/jobs`, record),
  update: (id: Id, record: object) => put(path`/job-notification-setting/${id}`, record),
};
