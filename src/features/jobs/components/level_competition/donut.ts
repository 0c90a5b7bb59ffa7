/** The drawing is a square with the ring in its middle; the rest is for the labels. */
export const size = 332;
export const center = 165;
export const ring = { inner: 86, outer: 102 };
const gap = 2;
const rounding = 2;
const labelled = 3;

type Point = { x: number; y: number };
export type DonutSlice = { share: number; color: string; path: string; label?: DonutLabel };
export type DonutLabel = { start: Point; line: string; end: Point; isLeft: boolean };

/** Angles count clockwise from the top, in degrees. */
export function pointAt(radius: number, angle: number, { x, y }: Point = { x: center, y: center }): Point {
  const radians = (angle * Math.PI) / 180;
  return { x: x + radius * Math.sin(radians), y: y - radius * Math.cos(radians) };
}
export const written = ({ x, y }: Point) => `${Number(x.toFixed(2))},${Number(y.toFixed(2))}`;
const at = (radius: number, angle: number) => written(pointAt(radius, angle));
const total = (values: number[]) => values.reduce((sum, value) => sum + value, 0);

/** Whole percentages that add up to 100; none when there is nothing to share. */
export function sharesOf(values: number[]) {
  const sum = total(values);
  if (!(sum > 0)) return [];
  const shares = values.map(value => Math.round((value / sum) * 100));
  const last = shares.length - 1;
  shares[last] += 100 - total(shares);
  // What was rounded up too often comes off the largest, where it shows least.
  if (shares[last] < 0) {
    shares[shares.indexOf(Math.max(...shares))] += shares[last];
    shares[last] = 0;
  }
  return shares;
}

export const anglesOf = (shares: number[]) => shares.map(share => (share / 100) * (360 - gap * shares.filter(Boolean).length));

/** The slices of the ring, the largest with a label. A value without a slice is left out. */
export function slicesOf(values: number[], colors: string[]): DonutSlice[] {
  const shares = sharesOf(values);
  const angles = anglesOf(shares);
  const largest = angles
    .map((angle, index) => ({ angle, index }))
    .sort((one, other) => other.angle - one.angle || one.index - other.index)
    .slice(0, labelled);
  let from = 0;
  return shares.flatMap((share, index) => {
    if (!share) return [];
    const start = from;
    const angle = angles[index];
    from += angle + gap;
    const label = largest.some(each => each.index === index) ? labelOf(start + angle / 2, bendOf(angles, index)) : undefined;
    return { share, color: colors[index % colors.length], path: share === 100 ? '' : sliceOf(start, start + angle), label };
  });
}

function sliceOf(from: number, to: number) {
  const { inner, outer } = ring;
  const cut = Math.min(rounding, (to - from) / 2);
  const long = to - from - 2 * cut > 180 ? 1 : 0;
  return [
    `M${at(outer, from + cut)}`,
    `A${outer},${outer} 0 ${long} 1 ${at(outer, to - cut)}`,
    `Q${at(outer, to)} ${at(outer - rounding, to)}`,
    `L${at(inner + rounding, to)}`,
    `Q${at(inner, to)} ${at(inner, to - cut)}`,
    `A${inner},${inner} 0 ${long} 0 ${at(inner, from + cut)}`,
    `Q${at(inner, from)} ${at(inner + rounding, from)}`,
    `L${at(outer - rounding, from)}`,
    `Q${at(outer, from)} ${at(outer, from + cut)}Z`,
  ].join('');
}

function labelOf(middle: number, bend: number): DonutLabel {
  const start = pointAt(ring.outer, middle);
  const end = pointAt(126, middle + 4 * bend);
  return { start, end, line: `M${written(start)}L${at(118, middle)}L${written(end)}`, isLeft: end.x < start.x };
}

/** Lines of narrow neighbours bend away from each other. */
function bendOf(angles: number[], index: number) {
  const areNarrow = (one: number, other: number) => angles[one] + (angles[other] ?? 0) < 24;
  if (index < angles.length - 1) return areNarrow(index, index + 1) ? -1 : 1;
  return areNarrow(index, 0) && !areNarrow(0, 1) ? -1 : 1;
}
