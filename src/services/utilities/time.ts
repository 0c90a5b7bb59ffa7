import { endOfDay } from 'date-fns/endOfDay';
import { format as print } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';

type Part = string | number | null | undefined;
/** `value` and `unit` are shown one after the other. */
export type TimeAgo = { value: number | string; unit: string };

const [second, minute, hour, day] = [1000, 60_000, 3_600_000, 86_400_000];
const lengths = { second, minute, hour, day, month: 30 * day, year: 365 * day };
export type TimeUnit = keyof typeof lengths;

const count = (date: Date, unit: TimeUnit) => Math.round(Math.abs(Date.now() - date.getTime()) / lengths[unit]);

/** The server writes moments with "T" or with a space before the time. */
const readMoment = (date?: Date | string | number | null) =>
  typeof date === 'string' ? parseISO(date.trim().replace(' ', 'T')) : new Date(date ?? Number.NaN);

const readDay = (text: string | null | undefined, pattern: string) => parse(text ?? '', pattern, new Date());

export const MAP_DAY_OF_WEEK = {
  Monday: 'Thứ hai',
  Tuesday: 'Thứ ba',
  Wednesday: 'Thứ tư',
  Thursday: 'Thứ năm',
  Friday: 'Thứ sáu',
  Saturday: 'Thứ bảy',
  Sunday: 'Chủ nhật',
};
const daysOfWeek = Object.values(MAP_DAY_OF_WEEK);

/** "3" becomes "03". */
export const formatDisplayMonth = (month?: Part) => (month ? String(month).padStart(2, '0') : '');

/** The period of a CV or profile item: "03/2019 - Hiện tại". */
export function getDisplayTime(startMonth?: Part, startYear?: Part, endMonth?: Part, endYear?: Part) {
  if (!startYear) return undefined;
  const join = (month: Part, year: Part) => (month ? `${formatDisplayMonth(month)}/${year}` : String(year));
  const start = join(startMonth, startYear);
  if (!endYear) return start;
  return `${start} - ${endYear === 'present' ? 'Hiện tại' : join(endMonth, endYear)}`;
}

/** Whole units between the start of that day and now, whichever comes first. Nothing for a date that cannot be read. */
export function getDistanceDateToNow(dateText: string | null | undefined, unit: TimeUnit, format = 'dd/MM/yyyy') {
  const date = readDay(dateText, format);
  if (!isValid(date)) return undefined;
  return count(date, unit) || (count(date, 'hour') > 0 ? 1 : 0);
}

const publishUnits = [
  ['year', 'năm trước'],
  ['month', 'tháng trước'],
  ['day', 'ngày trước'],
  ['hour', 'giờ trước'],
  ['minute', 'phút trước'],
] as const;

/** How long ago a job was published, in the largest unit that counts; nothing for the first half minute. */
export function getDistanceJobPublishTime(date?: Date | string | number | null) {
  const moment = readMoment(date);
  if (!isValid(moment)) return undefined;
  const found = publishUnits.find(([unit]) => count(moment, unit) > 0);
  return found && { value: count(moment, found[0]), unit: found[1] };
}

/** The age of a message, by the calendar first and within today by the clock. */
export function getDistanceLatestMessageTime(date?: Date | string | number | null): TimeAgo {
  const moment = readMoment(date);
  if (!isValid(moment)) return { value: '', unit: '' };
  const now = new Date();
  if (moment.getFullYear() !== now.getFullYear()) return { value: print(moment, 'dd/MM/yyyy'), unit: '' };

  const days = now.getDate() - moment.getDate();
  if (moment.getMonth() !== now.getMonth() || days >= 7) return { value: print(moment, 'dd/MM'), unit: '' };
  if (!isSameDay(moment, now)) return { value: daysOfWeek[(moment.getDay() + 6) % 7], unit: '' };

  if (count(moment, 'hour')) return { value: count(moment, 'hour'), unit: ' giờ trước' };
  if (count(moment, 'minute')) return { value: count(moment, 'minute'), unit: ' phút trước' };
  if (count(moment, 'second')) return { value: count(moment, 'second'), unit: ' giây trước' };
  return { value: 'Vừa xong', unit: '' };
}

/** A job can be applied for until its deadline day ends. */
export const checkJobExpired = (deadlineText?: string | null) => endOfDay(readDay(deadlineText, 'dd/MM/yyyy')).getTime() < Date.now();

/** Local time of "yyyy-MM-dd HH:mm:ss"; an invalid date for any other text. */
export const parseDateCVOnline = (text?: string | null) =>
  /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(text ?? '') ? readMoment(text) : new Date(Number.NaN);

export const parseDateCVUpload = (text?: string | null) => parseISO(text ?? '');

/** Whether a period ends no earlier than it begins; one without an end is open. */
export function isValidDuration(fromMonth: Part, fromYear: Part, toMonth: Part, toYear: Part) {
  if (toMonth === null && toYear === null) return true;
  const [startYear, endYear] = [Number(fromYear), Number(toYear)];
  return !(startYear > endYear || (startYear === endYear && Number(fromMonth) > Number(toMonth)));
}
