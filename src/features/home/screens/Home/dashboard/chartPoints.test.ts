import { placePoints } from './chartPoints';

test('a day without a number stands at 0: a line with "NaN" in it would end the app on Android', () => {
  const statistic = [
    { date_time: '2026-01-01', view_number: 10 },
    { date_time: '2026-01-02' },
    { date_time: '2026-01-03', view_number: null },
  ];
  const { points, grid } = placePoints(statistic, { width: 300, height: 132, right: 8 });
  expect(points.map(({ label, value, y }) => [label, value, y])).toEqual([
    ['01/01', 10, 8],
    ['02/01', 0, 108],
    ['03/01', 0, 108],
  ]);
  expect(grid[0]).toEqual({ value: 0, y: 108 });
});
