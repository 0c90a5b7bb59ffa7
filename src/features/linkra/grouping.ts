import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import type { Id } from '#/services/dataServices/wire';
import { MAP_DAY_OF_WEEK } from '#/services/utilities/time';
import { written } from '#/services/utilities/timeText';
import type { ChatMessage } from './model';

export const timeOf = ({ updated_at, created_at }: ChatMessage) => updated_at || created_at;
const clockAt = (time: string) => written(new Date(time), 'HH:mm') ?? '';
export const clockOf = (message: ChatMessage) => clockAt(timeOf(message));

/** In a list that runs newest first, the previous message is the newer one. */
export type Neighbours = { previousDate?: string; previousEmployerId?: Id; nextDate?: string; nextEmployerId?: Id };

/** How a message stands with its neighbours: joined to those of the same sender within the same minute of the clock. */
export function groupingOf(message: ChatMessage, { previousDate, previousEmployerId, nextDate, nextEmployerId }: Neighbours) {
  const { employer_send_id, is_first } = message;
  const clock = clockOf(message);
  const joins = (date?: string, sender?: Id) => date !== undefined && sender === employer_send_id && clockAt(date) === clock;
  const isJoinedBelow = joins(previousDate, previousEmployerId);
  return {
    isJoinedAbove: joins(nextDate, nextEmployerId) && !(employer_send_id && is_first),
    isJoinedBelow,
    opensDay: Boolean(clock) && (nextDate === undefined || !isSameDay(nextDate, timeOf(message))),
    time: isJoinedBelow ? '' : clock,
  };
}

const dayLength = 24 * 60 * 60 * 1000;
const weekdays = Object.values(MAP_DAY_OF_WEEK);

export function dayLabel(time: string) {
  const [date, now] = [new Date(time), new Date()];
  if (isSameDay(date, now)) return 'Hôm nay';
  const days = Math.round(Math.abs(now.getTime() - date.getTime()) / dayLength);
  if (days < 7) return weekdays[(date.getDay() + 6) % 7];
  return format(date, date.getFullYear() === now.getFullYear() ? 'dd/LL' : 'dd/LL/yyyy');
}

/** From which age on each unit counts: half of a day or an hour is rounded up to a whole one. */
const units = [
  ['ngày', dayLength, dayLength / 2],
  ['giờ', dayLength / 24, dayLength / 48],
  ['phút', 60_000, 60_000],
  ['giây', 1000, 0],
] as const;

/** When the employer was last there; nothing after more than a week. */
export function activityOf({ online, last_online }: { online?: boolean; last_online?: string }) {
  if (online) return 'Đang hoạt động';
  const age = Math.abs(Date.now() - Date.parse(last_online ?? ''));
  const [unit, length] = units.find(([, , start]) => age >= start) ?? [];
  if (!length || Math.round(age / dayLength) > 7) return '';
  return `${Math.round(age / length)} ${unit} trước`;
}
