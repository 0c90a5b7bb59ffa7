import { anglesOf, sharesOf, slicesOf } from './donut';

const colors = ['a', 'b', 'c', 'd', 'e', 'f'];
const labels = (values: number[]) => slicesOf(values, colors).flatMap(({ share, label }) => (label ? share : []));

it.each([
  [
    [30, 25, 20, 15, 10, 0],
    [30, 25, 20, 15, 10, 0],
    [30, 25, 20],
  ],
  [
    [33.3, 33.3, 33.4],
    [33, 33, 34],
    [33, 33, 34],
  ],
  [
    [60.5, 39.5, 0],
    [60, 40, 0],
    [60, 40],
  ],
  [
    [1, 1, 1, 1, 1],
    [20, 20, 20, 20, 20],
    [20, 20, 20],
  ],
  [[0, 0], [], []],
  [[], [], []],
])('shares out %j', (values, shares, labelled) => {
  expect(sharesOf(values)).toEqual(shares);
  expect(labels(values)).toEqual(labelled);
});

it('fills the circle with slices and gaps, each slice in the colour of its place', () => {
  expect(anglesOf([30, 25, 20, 15, 10, 0])).toEqual([105, 87.5, 70, 52.5, 35, 0]);
  expect(slicesOf([0, 50, 0, 50], colors).map(({ color }) => color)).toEqual(['b', 'd']);
});

it('draws a single share as a full ring whose label leaves to the left', () => {
  const [slice, ...others] = slicesOf([0, 0, 0, 0, 0, 100], colors);
  expect(others).toEqual([]);
  expect(slice).toMatchObject({ share: 100, color: 'f', path: '', label: { isLeft: true } });
});

it('keeps the outline of a narrow slice from crossing itself', () => {
  const [{ path }] = slicesOf([1, 99], colors);
  const [from, to] = [/^M([\d.]+),/, /A102,102 0 0 1 ([\d.]+),/].map(part => Number(part.exec(path)?.[1]));
  expect(to).toBeGreaterThanOrEqual(from);
});
