import type { ChatMessage } from './model';
import { tranformData } from './sections';

const at = (time: string) => `2024-12-17T${time}:00.000Z`;
const message = (time: string, from: 'me' | 'employer' = 'employer', more: Partial<ChatMessage> = {}): ChatMessage => ({
  _id: time,
  conversation: 'c1',
  message_body: time,
  message_body_raw: time,
  message_type: 1,
  created_at: at(time),
  updated_at: at(time),
  __v: 0,
  ...(from === 'me' ? { user_send_id: 2 } : { employer_send_id: 5001 }),
  ...more,
});

test.each([
  [
    ['10:00', '10:04', '10:09'],
    [
      ['10:04', '10:09', '10:04'],
      ['10:00', '10:00'],
    ],
  ],
  [
    ['10:00', '10:02', '10:09'],
    [
      ['10:09', '10:09'],
      ['10:00', '10:02', '10:00'],
    ],
  ],
])('messages at %j stand in sections of five minutes at most, titled by their oldest', (times, expected) => {
  const sections = tranformData(times.map(time => message(time)));
  const shown = sections.map(({ title, data }) => [title.slice(11, 16), ...data.map(({ message }) => message._id)]);
  expect(shown).toEqual(expected);
});

test('the employer’s picture marks how far the employer has read, and opens each of their turns', () => {
  const messages = [
    message('10:00', 'me'),
    message('10:01', 'me'),
    message('10:02'),
    message('10:03'),
    message('10:04', 'me'),
    message('10:04', 'me', { status: 1 }),
  ];
  const [{ data }] = tranformData(messages, { last_seen_employer_message: { time: at('10:03') } });
  expect(data.map(({ isSeen, isShowAvatar, renderAvar, isShowIcon }) => [isSeen, isShowAvatar, renderAvar, isShowIcon])).toEqual([
    [false, false, true, 1],
    [false, false, false, 4],
    [false, false, true, 4],
    [true, false, false, 4],
    [true, true, true, 4],
    [true, false, false, 4],
  ]);
  expect(
    tranformData(messages)
      .flatMap(section => section.data)
      .some(({ isSeen }) => isSeen),
  ).toBe(false);
});
