/*
 * Three operations share one loose record on the signed-in account, user.lightningJob. Both
 * writers spread the body over what is already there, so a key the body lacks keeps its earlier
 * value. The reader returns the record as stored, or a bare status of 0 before the first write.
 */
import { either, file, flag, id, list, number, oneOf, optional, record, text } from '../check';
import { ok, operation } from '../operation';

const fields = {
  job_title: optional(text),
  fullname: optional(text),
  email: optional(text),
  phone: optional(text),
  gender: optional(id),
  dob: optional(text),
  exp: optional(id),
  position: optional(text),
  last_company_name: optional(text),
  salary: optional(id),
  note: optional(text),
};
const lists = ['categoryIds', 'fieldIds', 'skillIds', 'cityIds', 'cv_ids'] as const;
/**
 * A form sends these lists as text, a whole record sends them as arrays of numbers. No step turns
 * one into the other, so the stored shape follows the last request.
 */
const asText = Object.fromEntries(lists.map(name => [name, optional(text)]));
const asList = Object.fromEntries(lists.map(name => [name, optional(list(number))]));

export const lightningJob = [
  operation({
    name: 'updateStatus',
    method: 'POST',
    path: '/lightning-job/user-update-status',
    user: true,
    body: record({ status: flag, note: optional(text) }),
    answer: ({ user, body }) => {
      user.lightningJob = { ...user.lightningJob, ...body };
      return ok();
    },
  }),
  operation({
    name: 'update',
    method: 'POST',
    path: '/lightning-job/update',
    user: true,
    // With an uploaded CV it comes as a form, else as the whole record.
    body: either(
      record({ ...fields, ...asText, cv_type: oneOf(2), cv_file_name_full: file }),
      record({ ...fields, ...asList, cv_type: optional(oneOf(1)) }),
    ),
    answer: ({ user, body }) => {
      // The uploaded file is left out of the stored settings; cv_type stays and still tells which
      // kind was sent.
      const settings = Object.entries(body).filter(([name]) => name !== 'cv_file_name_full');
      user.lightningJob = { ...user.lightningJob, ...Object.fromEntries(settings) };
      return ok();
    },
  }),
  operation({
    name: 'getSettings',
    method: 'GET',
    path: '/lightning-job/get-settings',
    user: true,
    answer: ({ user }) => ok({ data: user.lightningJob ?? { status: 0 } }),
  }),
];
