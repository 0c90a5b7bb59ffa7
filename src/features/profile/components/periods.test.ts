import { monthText, openRangeText, rangeText } from './periods';

const start = { start_month: 3, start_year: 2019 };
const ongoing = { end_month: 'present', end_year: 'present' };

it.each([
  ['a whole period', { ...start, end_month: '11', end_year: '2021' }, '03/2019 - 11/2021', '03/2019 - 11/2021'],
  ['what goes on', { ...start, ...ongoing }, '03/2019 - Hiện tại', '03/2019'],
  ['no end', { ...start, end_month: null, end_year: null }, undefined, '03/2019'],
  ['half an end', { ...start, end_month: 5, end_year: null }, undefined, '03/2019'],
  ['half a start', { start_month: 3, ...ongoing }, undefined, undefined],
])('writes %s', (_, period, range, openRange) => {
  expect([rangeText(period), openRangeText(period)]).toEqual([range, openRange]);
});

it('writes a month only with its year', () => {
  expect([monthText('7', '2024'), monthText(7), monthText(undefined, 2024)]).toEqual(['07/2024', undefined, undefined]);
});
