import type { JobRecord } from '#/features/jobs/model';
import type { JobNotificationSetting } from '#/features/notification/model';
import { get, type Id, path, post, put, type Reply, remove } from './wire';

export const jobNotification = {
  create: (record: object) => post('/job-notification-setting', record),
  getList: () => get<Reply<JobNotificationSetting[]>>('/job-notification-setting'),
  delete: (id: Id) => remove(path`/job-notification-setting/${id}`),
  getJobs: (id: Id, record: object) =>
    post<Reply<{ jobs: JobRecord[]; total: number }>>(path`/job-notification-setting/${id}/jobs`, record),
  update: (id: Id, record: object) => put(path`/job-notification-setting/${id}`, record),
};
