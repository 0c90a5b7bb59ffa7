/*
 * Keeps each user's job alerts, which are saved searches, and runs them on request. Creating and
 * updating share one body schema and one conversion, so a stored alert has the same fields either
 * way. Alerts live on the account, and another user's alert can't be reached by its id.
 */
import { anyRecord, id, ids, json, optional, type Read, record, text } from '../check';
import { ok, operation, refuse } from '../operation';
import { searchJobs } from '../searchJobs';
import { isOpen, jobRecord } from '../views';

const alert = record({
  keyword: text,
  city_id: optional(id),
  district_id: optional(id),
  exp: optional(id),
  salary: optional(id),
  category_id: optional(id),
  advanced_type: optional(id),
});
/**
 * A filter that wasn't sent becomes null instead of being left out. City, district and category
 * turn from text into numbers, '12' into 12, while exp, salary and advanced_type stay text.
 */
const orNull = ({ keyword, ...filters }: Read<typeof alert>) => ({
  keyword,
  city_id: filters.city_id ? Number(filters.city_id) : null,
  district_id: filters.district_id ? Number(filters.district_id) : null,
  exp: filters.exp ?? null,
  salary: filters.salary ?? null,
  category_id: filters.category_id ? Number(filters.category_id) : null,
  advanced_type: filters.advanced_type ?? null,
});

/**
 * The refusal in create spells out the same number, so the two must change together.
 */
const LIMIT = 3;

export const jobNotification = [
  operation({
    name: 'create',
    method: 'POST',
    path: '/job-notification-setting',
    user: true,
    body: alert,
    // A keyword of blanks alone is refused. New alerts go to the front, so the list starts with
    // the latest.
    answer: ({ state, user, body }) => {
      if (user.jobAlerts.length >= LIMIT) return refuse('Bạn đã tạo tối đa 3 thông báo việc làm');
      if (!body.keyword.trim()) return refuse('Vui lòng nhập từ khóa việc làm');
      user.jobAlerts.unshift({ id: state.nextId(), ...orNull(body), created_at: new Date() });
      return ok();
    },
  }),
  operation({
    name: 'getList',
    method: 'GET',
    path: '/job-notification-setting',
    user: true,
    answer: ({ user }) => ok({ data: user.jobAlerts }),
  }),
  operation({
    name: 'delete',
    method: 'DELETE',
    path: '/job-notification-setting/{id}',
    user: true,
    // Path parameters are text, so the stored id is turned into text to compare. An unknown id
    // removes nothing and still succeeds.
    answer: ({ user, params }) => {
      user.jobAlerts = user.jobAlerts.filter(item => String(item.id) !== params.id);
      return ok();
    },
  }),
  operation({
    name: 'getJobs',
    method: 'POST',
    path: '/job-notification-setting/{id}/jobs',
    user: true,
    body: record({
      job_notification_publish_from: optional(id),
      job_notification_publish_to: optional(id),
      job_notification_setting: json(anyRecord),
      ignored_ids: optional(ids),
    }),
    // The search runs on the filters stored with the alert, with advanced_type passed on as type.
    answer: ({ state, user, url, params, body }) => {
      const setting = user.jobAlerts.find(item => String(item.id) === params.id);
      if (!setting) return refuse('Thông báo việc làm không còn tồn tại');
      const { keyword, city_id, district_id, exp, salary, category_id, advanced_type } = setting;
      const found = searchJobs(
        state.jobs.filter(isOpen),
        { keyword, city_id, district_id, exp, salary, category_id, type: advanced_type },
        state.companies,
      );
      // The total counts what is left after the ignored jobs: with 50 found and 20 of them ignored
      // it is 30, of which 20 are sent.
      const left = found.filter(job => !body.ignored_ids?.includes(job.id));
      return ok({ data: { total: left.length, jobs: left.slice(0, 20).map(job => jobRecord(job, { state, user, url })) } });
    },
  }),
  operation({
    name: 'update',
    method: 'PUT',
    path: '/job-notification-setting/{id}',
    user: true,
    body: alert,
    answer: ({ user, params, body }) => {
      const setting = user.jobAlerts.find(item => String(item.id) === params.id);
      if (!setting) return refuse('Thông báo việc làm không còn tồn tại');
      // Since orNull gives a value or null for each filter, one dropped from the form is cleared
      // and doesn't keep its old value. The id and created_at aren't among its fields and stay.
      Object.assign(setting, orNull(body));
      return ok();
    },
  }),
];
