import { phaseOf, upcomingEvents } from './eventTimes';
import { errorsIn } from './registration';

const now = new Date(2026, 4, 20, 9).getTime();
const inSeconds = (seconds: number) => {
  const date = new Date(now + seconds * 1000);
  const two = (value: number) => String(value).padStart(2, '0');
  return `2026-05-${two(date.getDate())} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
};

it.each([
  ['11 minutes ahead', 660, 4000, false, false],
  ['601 seconds ahead', 601, 4000, false, false],
  ['600 seconds ahead', 600, 4000, true, true],
  ['over for an hour', -7200, -3600, true, true],
  ['over for longer', -7200, -3601, true, false],
])('an event %s', (_, start, end, isLive, isOnAir) => {
  expect(phaseOf({ start: inSeconds(start), end: inSeconds(end) }, now)).toEqual({ isLive, isOnAir });
});

it('makes nothing of times that cannot be read', () => {
  expect(phaseOf({ start: 'sớm', end: inSeconds(60) }, now)).toEqual({ isLive: false, isOnAir: false });
  expect(phaseOf({ start: inSeconds(0) }, now)).toEqual({ isLive: true, isOnAir: false });
  const events = [{ start: inSeconds(60) }, { start: inSeconds(60) }, { start: inSeconds(0) }, { start: 'sớm' }, {}];
  const listed = events.map((event, id) => ({ id, title: '', ...event }));
  expect(upcomingEvents(listed, listed[0], now).map(({ id }) => id)).toEqual([1]);
});

it('tells what a registration lacks', () => {
  const missing = 'Không được để trống trường thông tin này';
  const [noEmail, noPhone] = ['Định dạng email không hợp lệ', 'Định dạng số điện thoại không hợp lệ'];
  expect(errorsIn({ name: '  ', email: '', phone: '', position: ' ' })).toEqual({
    name: missing,
    email: missing,
    phone: missing,
    position: missing,
  });
  const rest = { name: 'Lan', position: 'Kế toán' };
  for (const email of ['lan.velka.example', ' lan@velka.example'])
    expect(errorsIn({ ...rest, email, phone: ' ' })).toEqual({ email: noEmail, phone: noPhone });
  expect(errorsIn({ ...rest, email: 'lan_anh+viec@velka.example', phone: '0912 345678' })).toEqual({});
});
