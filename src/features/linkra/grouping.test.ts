import { activityOf, dayLabel, groupingOf } from './grouping';
import type { ChatMessage } from './model';

const hour = 60 * 60 * 1000;
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 0, 2, 12) }));
afterEach(() => jest.useRealTimers());
const ago = (time: number) => new Date(Date.now() - time).toISOString();

test.each([
  [11 * hour, 'Hôm nay'],
  [(6 * 24 + 11) * hour, 'Thứ sáu'],
  [(6 * 24 + 12) * hour, '27/12/2024'],
  [2 * 24 * hour, 'Thứ ba'],
])('a day %d ms ago is called %s', (time, label) => expect(dayLabel(ago(time))).toBe(label));

test.each([
  [12 * hour, '1 ngày trước'],
  [0.5 * hour, '1 giờ trước'],
  [40_000, '40 giây trước'],
  [(7 * 24 + 11) * hour, '7 ngày trước'],
  [(7 * 24 + 12) * hour, ''],
])('an employer last seen %d ms ago: %s', (time, text) => expect(activityOf({ last_online: ago(time) })).toBe(text));

test('messages of one sender within a minute are one group with one time', () => {
  const at = (minute: number, day = 2) => new Date(2025, 0, day, 10, minute).toISOString();
  const message = (minute: number, more: Partial<ChatMessage> = {}): ChatMessage => ({
    conversation: 'c1',
    message_body: '',
    message_body_raw: '',
    message_type: 1,
    created_at: at(minute),
    updated_at: at(minute),
    __v: 0,
    ...more,
  });
  const between = { previousDate: at(5), nextDate: at(5) };
  expect(groupingOf(message(5), between)).toEqual({ isJoinedAbove: true, isJoinedBelow: true, opensDay: false, time: '' });
  expect(groupingOf(message(5), { nextDate: at(5, 1) })).toEqual({
    isJoinedAbove: true,
    isJoinedBelow: false,
    opensDay: true,
    time: '10:05',
  });
  expect(groupingOf(message(5), { ...between, previousEmployerId: 1, nextEmployerId: 1 })).toMatchObject({
    time: '10:05',
    isJoinedAbove: false,
  });
  const first = message(5, { employer_send_id: 1, is_first: true });
  expect(groupingOf(first, { nextDate: at(5), nextEmployerId: 1 }).isJoinedAbove).toBe(false);

  for (const unreadable of ['', 'Invalid date'])
    expect(groupingOf(message(5, { created_at: unreadable, updated_at: unreadable }), { nextDate: unreadable })).toMatchObject({
      opensDay: false,
      time: '',
    });
});
