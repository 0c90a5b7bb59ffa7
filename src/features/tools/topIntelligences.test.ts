import { listSortedMiByScore } from './topIntelligences';

test.each([
  [{ bo: 12, ex: 30, ia: 30, ie: 8, li: 25, lo: 14, mu: 5, na: 9, sp: 20 }, ['ex', 'ia', 'li']],
  [{ bo: 9, ex: 100 }, ['ex', 'bo']],
  [undefined, []],
])('the strongest kinds of %j', (scores, strongest) => {
  const { listSorted, topMi } = listSortedMiByScore(scores);
  expect(topMi).toEqual(strongest);
  expect(listSorted.map(({ id }) => id)).toEqual(Object.keys(scores ?? {}));
});
