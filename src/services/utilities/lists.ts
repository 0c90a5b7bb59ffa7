/** A deep copy in random order. */
export function shuffleArray<Item>(list?: readonly Item[] | null): Item[] {
  const copy: Item[] = JSON.parse(JSON.stringify(list ?? []));
  for (let last = copy.length - 1; last > 0; last--) {
    const chosen = Math.floor(Math.random() * (last + 1));
    [copy[last], copy[chosen]] = [copy[chosen], copy[last]];
  }
  return copy;
}

/** Highlighted jobs first, the last of them at the top. */
export const sortFeatured = <Item extends { is_bg_featured?: unknown }>(list: readonly Item[]) => [
  ...list.filter(item => item.is_bg_featured).reverse(),
  ...list.filter(item => !item.is_bg_featured),
];

export const isEmpty = (record?: object | null) => Object.keys(record ?? {}).length === 0;

type ScrollMetrics = { layoutMeasurement: { height: number }; contentOffset: { y: number }; contentSize: { height: number } };
const closeEnough = 20;

export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: ScrollMetrics) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - closeEnough;
