import {
  checkJobExpired,
  getDisplayTime,
  getDistanceDateToNow,
  getDistanceJobPublishTime,
  getDistanceLatestMessageTime,
  isValidDuration,
  parseDateCVOnline,
} from './time';

const now = new Date(2024, 4, 22, 10, 0, 0);
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const [second, minute, hour, day] = [1000, 60_000, 3_600_000, 86_400_000];
const ago = (time: number) => new Date(now.getTime() - time);

test.each([
  [29 * second, undefined],
  [31 * second, { value: 1, unit: 'phút trước' }],
  [40 * minute, { value: 1, unit: 'giờ trước' }],
  [14 * day + 13 * hour, { value: 15, unit: 'ngày trước' }],
  [20 * day, { value: 1, unit: 'tháng trước' }],
  [200 * day, { value: 1, unit: 'năm trước' }],
])('a job published %d ms ago', (time, result) => {
  expect(getDistanceJobPublishTime(ago(time))).toEqual(result);
});

test.each([
  [ago(200), 'Vừa xong'],
  [ago(10 * second), '10 giây trước'],
  [ago(3 * hour), '3 giờ trước'],
  ['2024-05-21 23:59:00', 'Thứ ba'],
  ['2024-05-19T08:00:00', 'Chủ nhật'],
  [new Date(2024, 4, 14, 9), '14/05'],
  [new Date(2024, 2, 5), '05/03'],
  [new Date(2022, 2, 5), '05/03/2022'],
  [undefined, ''],
  ['hôm qua', ''],
])('a message of %s', (date, label) => {
  const { value, unit } = getDistanceLatestMessageTime(date);
  expect(`${value}${unit}`).toBe(label);
});

test('a deadline counts until its day ends, and a missing one breaks nothing', () => {
  expect([checkJobExpired('22/05/2024'), checkJobExpired('21/05/2024')]).toEqual([false, true]);
  expect([getDistanceDateToNow('22/05/2024', 'day'), getDistanceDateToNow('27/05/2024', 'day')]).toEqual([1, 5]);
  for (const unreadable of [undefined, null, '', 'sắp hết hạn']) {
    expect(getDistanceDateToNow(unreadable, 'day')).toBeUndefined();
    expect(checkJobExpired(unreadable)).toBe(false);
    expect(getDistanceJobPublishTime(unreadable)).toBeUndefined();
  }
});

test.each([
  [[3, 2019, undefined, 'present'], '03/2019 - Hiện tại'],
  [[3, 2019, 11, 2021], '03/2019 - 11/2021'],
  [[undefined, 2019, 4, 2021], '2019 - 04/2021'],
  [[undefined, 2019], '2019'],
  [[3, undefined, 4, 2021], undefined],
])('the period %j', ([startMonth, startYear, endMonth, endYear], text) => {
  expect(getDisplayTime(startMonth, startYear, endMonth, endYear)).toBe(text);
});

test('a period ends no earlier than it begins', () => {
  expect([isValidDuration(5, 2020, 5, 2020), isValidDuration(6, 2020, 5, 2020), isValidDuration(12, 2019, 1, 2020)]).toEqual([
    true,
    false,
    true,
  ]);
  expect([isValidDuration(6, 2020, null, null), isValidDuration('10', '2020', '9', '2020')]).toEqual([true, false]);
});

test('a CV date is read strictly and in local time', () => {
  expect(parseDateCVOnline('2024-05-22 10:00:00')).toEqual(now);
  for (const text of ['2024-05-22', '2024-02-31 10:00:00', undefined]) expect(parseDateCVOnline(text).getTime()).toBeNaN();
});
