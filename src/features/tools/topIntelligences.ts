/** All kinds in the order of the record, and the three strongest, the best one first. Equal scores keep their order. */
export function listSortedMiByScore(scores: Record<string, number> = {}) {
  const listSorted = Object.entries(scores).map(([id, score]) => ({ id, score: Number(score) }));
  const topMi = [...listSorted]
    .sort((first, second) => second.score - first.score)
    .slice(0, 3)
    .map(({ id }) => id);
  return { listSorted, topMi };
}
