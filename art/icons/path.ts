/** SVG path geometry: reading, moving, measuring, writing short, and turning into curves for a font. */

type Point = [number, number];
/** Absolute segments. Arcs stay arcs, since drawings are only moved and scaled evenly. */
export type Segment =
  | { type: 'M'; to: Point }
  | { type: 'L'; to: Point }
  | { type: 'C'; a: Point; b: Point; to: Point }
  | { type: 'Q'; a: Point; to: Point }
  | { type: 'A'; rx: number; ry: number; turn: number; large: number; sweep: number; to: Point }
  | { type: 'Z' };

const argumentCounts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };

/**
 * Gives one entry for each full set of arguments, so `M0 0 10 10` comes out as `M 0 0` and `L 10
 * 10` and `parse` never meets a repeated set.
 */
function tokens(d: string): { command: string; args: number[] }[] {
  const result: { command: string; args: number[] }[] = [];
  // An `e` followed by digits belongs to a number such as `1e-5` and must not start a new command.
  for (const [, command, rest] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*(?:e-?\d+[^a-zA-Z]*)*)/g)) {
    const count = argumentCounts[command.toUpperCase()];
    const numbers: number[] = [];
    // Sticky readers go on exactly where the last one stopped. A sign or a second dot ends a
    // number, so `1.5.5-2` reads as 1.5, 0.5 and -2.
    const scanner = /\s*,?\s*([-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?)/y;
    const flag = /\s*,?\s*([01])/y;
    let at = 0;
    while (at < rest.length) {
      // The two flags of an arc may be written without blanks around them.
      const isFlag = command.toUpperCase() === 'A' && [3, 4].includes(numbers.length % 7);
      // In `a8 8 0 0111.3 0` the flag reader takes 0 and then 1, leaving 11.3; the number reader
      // would swallow `0111.3` whole.
      const reader = isFlag ? flag : scanner;
      reader.lastIndex = at;
      const found = reader.exec(rest);
      // Trailing blanks match neither reader and end the loop here.
      if (!found) break;
      numbers.push(Number(found[1]));
      at = reader.lastIndex;
    }
    if (count === 0) result.push({ command, args: [] });
    // A step of zero would never end the loop, hence the `|| 1`.
    for (let i = 0; i < numbers.length; i += count || 1) {
      const follow = i > 0 && command === 'M' ? 'L' : i > 0 && command === 'm' ? 'l' : command;
      result.push({ command: follow, args: numbers.slice(i, i + count) });
    }
  }
  return result;
}

/**
 * Walks the commands with the pen, the contour's start and the last handle in hand. Short forms
 * are resolved on the way: H and V become L, S becomes C and T becomes Q, all in absolute points.
 */
export function parse(d: string): Segment[] {
  const result: Segment[] = [];
  let [x, y] = [0, 0];
  let start: Point = [0, 0];
  let handle: Point | undefined;
  let handleKind = '';
  for (const { command, args } of tokens(d)) {
    const kind = command.toUpperCase();
    const [ox, oy] = command === kind ? [0, 0] : [x, y];
    const point = (i: number): Point => [args[i] + ox, args[i + 1] + oy];
    // The handle is reflected through the pen: pen (10, 10) and handle (8, 6) give (12, 14). After
    // a segment of another kind the pen itself serves as handle.
    const mirrored = (of: string): Point => (handle && handleKind === of ? [2 * x - handle[0], 2 * y - handle[1]] : [x, y]);
    let next: Segment;
    if (kind === 'Z') next = { type: 'Z' };
    else if (kind === 'M' || kind === 'L') next = { type: kind, to: point(0) };
    else if (kind === 'H') next = { type: 'L', to: [args[0] + ox, y] };
    else if (kind === 'V') next = { type: 'L', to: [x, args[0] + oy] };
    else if (kind === 'C') next = { type: 'C', a: point(0), b: point(2), to: point(4) };
    else if (kind === 'S') next = { type: 'C', a: mirrored('C'), b: point(0), to: point(2) };
    else if (kind === 'Q') next = { type: 'Q', a: point(0), to: point(2) };
    else if (kind === 'T') next = { type: 'Q', a: mirrored('Q'), to: point(0) };
    else next = { type: 'A', rx: args[0], ry: args[1], turn: args[2], large: args[3], sweep: args[4], to: point(5) };
    result.push(next);
    // A reflected handle is stored too, so a run of T commands keeps reflecting the one before.
    handle = next.type === 'C' ? next.b : next.type === 'Q' ? next.a : undefined;
    handleKind = next.type;
    // Closing takes the pen back to the contour's start, from where a relative command after `z`
    // counts.
    [x, y] = next.type === 'Z' ? start : next.to;
    if (next.type === 'M') start = next.to;
  }
  return result;
}

/** Scales evenly about the origin, then moves. */
export function place(segments: Segment[], scale: number, dx = 0, dy = 0): Segment[] {
  const at = ([x, y]: Point): Point => [x * scale + dx, y * scale + dy];
  return segments.map(s => {
    if (s.type === 'Z') return s;
    if (s.type === 'C') return { ...s, a: at(s.a), b: at(s.b), to: at(s.to) };
    if (s.type === 'Q') return { ...s, a: at(s.a), to: at(s.to) };
    // Radii are lengths, so they take the scale but not the move. The turn and the flags hold
    // because both axes scale alike.
    if (s.type === 'A') return { ...s, rx: s.rx * scale, ry: s.ry * scale, to: at(s.to) };
    return { ...s, to: at(s.to) };
  });
}

/** The shortest text for the segments, relative, rounded without letting the error add up. */
export function write(segments: Segment[], decimals: number): string {
  const unit = 10 ** decimals;
  const round = (value: number) => Math.round(value * unit) / unit;
  let [x, y] = [0, 0];
  let start: Point = [0, 0];
  let text = '';
  let last = '';
  // Leaves out a repeated letter, except for `m`, whose further pairs would be read as lines.
  const add = (command: string, values: number[]) => {
    if (command !== last || command === 'm') text += command;
    else if (values.length) text += ' ';
    last = command;
    let dotted = false;
    values.forEach((value, i) => {
      const written = String(round(value)).replace(/^(-?)0\./, '$1.');
      // A minus sign separates numbers by itself, and so does a dot when the number before already
      // has one: 1.5 and 0.5 become `1.5.5`.
      const joins = i === 0 || written.startsWith('-') || (written.startsWith('.') && dotted);
      text += (joins ? '' : ' ') + written;
      dotted = written.includes('.');
    });
  };
  for (const s of segments) {
    if (s.type === 'Z') {
      add('z', []);
      [x, y] = start;
      continue;
    }
    // Each offset runs from the rounded pen to the rounded target. With no decimals, x at 0.4, 0.8
    // and 1.2 gives steps 0, 1 and 0, ending at 1; rounding each step of 0.4 would stay at 0.
    const by = ([px, py]: Point) => [round(px) - x, round(py) - y];
    // The second rounding clears float noise such as 0.3 - 0.1, which would spoil the tests for
    // zero below.
    const [dx, dy] = by(s.to).map(round);
    if (s.type === 'M') add(text ? 'm' : 'M', [dx, dy]);
    else if (s.type === 'L' && dx === 0 && dy === 0) continue;
    else if (s.type === 'L' && dy === 0) add('h', [dx]);
    else if (s.type === 'L' && dx === 0) add('v', [dy]);
    else if (s.type === 'L') add('l', [dx, dy]);
    else if (s.type === 'C') add('c', [...by(s.a), ...by(s.b), dx, dy]);
    else if (s.type === 'Q') add('q', [...by(s.a), dx, dy]);
    else add('a', [s.rx, s.ry, s.turn, s.large, s.sweep, dx, dy]);
    [x, y] = [round(s.to[0]), round(s.to[1])];
    if (s.type === 'M') start = [x, y];
  }
  // Drops the blank `add` puts before a repeated set that starts with a minus: `l5 5 -3 2` becomes
  // `l5 5-3 2`.
  return text.replace(/ -/g, '-');
}

/** Arcs as cubic curves of at most a quarter turn each. */
function arcToCubics(from: Point, s: Extract<Segment, { type: 'A' }>): Segment[] {
  let { rx, ry } = s;
  if (!rx || !ry) return [{ type: 'L', to: s.to }];
  const phi = (s.turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(phi), Math.sin(phi)];
  const [hx, hy] = [(from[0] - s.to[0]) / 2, (from[1] - s.to[1]) / 2];
  const [px, py] = [cos * hx + sin * hy, -sin * hx + cos * hy];
  // Radii too short to span the two ends grow evenly until they just reach: ends 20 apart with
  // radii of 5 give a stretch of 2 and radii of 10.
  const stretch = Math.sqrt(Math.max(1, px ** 2 / rx ** 2 + py ** 2 / ry ** 2));
  rx *= stretch;
  ry *= stretch;
  // Two ellipses fit the same ends and radii; the flags choose between their centres.
  const sign = s.large === s.sweep ? -1 : 1;
  // Rounding can push the value just below zero, where the root would be NaN, and equal ends make
  // the divisor zero.
  const under = Math.max(0, (rx ** 2 * ry ** 2 - rx ** 2 * py ** 2 - ry ** 2 * px ** 2) / (rx ** 2 * py ** 2 + ry ** 2 * px ** 2 || 1));
  const factor = sign * Math.sqrt(under);
  const [cx, cy] = [(factor * rx * py) / ry, (-factor * ry * px) / rx];
  const [mx, my] = [cos * cx - sin * cy + (from[0] + s.to[0]) / 2, sin * cx + cos * cy + (from[1] + s.to[1]) / 2];
  const first = Math.atan2((py - cy) / ry, (px - cx) / rx);
  let sweep = Math.atan2((-py - cy) / ry, (-px - cx) / rx) - first;
  // The difference of two angles may run the wrong way round. With the flag set, -90 degrees
  // becomes 270, which then makes three parts.
  if (s.sweep && sweep < 0) sweep += 2 * Math.PI;
  if (!s.sweep && sweep > 0) sweep -= 2 * Math.PI;
  // The small allowance keeps an exact quarter turn with float noise from being split in two.
  const parts = Math.max(1, Math.ceil(Math.abs(sweep) / (Math.PI / 2) - 1e-6));
  const step = sweep / parts;
  // Handle length for a cubic that follows the arc, as a share of the radius: about 0.5523 for a
  // quarter turn.
  const k = (4 / 3) * Math.tan(step / 4);
  const at = (angle: number, pull: number): Point => {
    const ex = rx * (Math.cos(angle) - pull * Math.sin(angle));
    const ey = ry * (Math.sin(angle) + pull * Math.cos(angle));
    return [cos * ex - sin * ey + mx, sin * ex + cos * ey + my];
  };
  return Array.from({ length: parts }, (_, i) => {
    const [begin, end] = [first + i * step, first + (i + 1) * step];
    // The last part ends on the given point itself, so the next segment joins without a gap.
    return { type: 'C', a: at(begin, k), b: at(end, -k), to: i === parts - 1 ? s.to : at(end, 0) };
  });
}

/** The same outline in lines and cubic curves only. */
export function withoutArcs(segments: Segment[]): Segment[] {
  // An arc holds only its end, so the end of the segment before is carried along as its start.
  let at: Point = [0, 0];
  return segments.flatMap(s => {
    const from = at;
    if (s.type !== 'Z') at = s.to;
    return s.type === 'A' ? arcToCubics(from, s) : [s];
  });
}

export type Contour = { start: Point; curves: { a: Point; to: Point }[] };

/** Closed contours of quadratic curves, as TrueType wants them. */
export function contours(segments: Segment[]): Contour[] {
  const result: Contour[] = [];
  let current: Contour | undefined;
  let at: Point = [0, 0];
  const middle = (p: Point, q: Point): Point => [(p[0] + q[0]) / 2, (p[1] + q[1]) / 2];
  // Halves the cubic `depth` times and replaces each piece by one quadratic: four by default, two
  // for the shorter pieces of an arc. It starts from `at`, so the left half must run first to move
  // `at` to the split point.
  const cubic = (a: Point, b: Point, to: Point, depth = 2) => {
    if (depth > 0) {
      const [ab, bc, cd] = [middle(at, a), middle(a, b), middle(b, to)];
      const [left, right] = [middle(ab, bc), middle(bc, cd)];
      cubic(ab, left, middle(left, right), depth - 1);
      cubic(right, cd, to, depth - 1);
      return;
    }
    // The handle that best stands in for both: on one axis, 0, 1, 2, 3 gives (3 * 3 - 0 - 3) / 4 =
    // 1.5.
    current?.curves.push({ a: [(3 * (a[0] + b[0]) - at[0] - to[0]) / 4, (3 * (a[1] + b[1]) - at[1] - to[1]) / 4], to });
    at = to;
  };
  for (const s of segments) {
    if (s.type === 'Z') {
      if (current) at = current.start;
      continue;
    }
    if (s.type === 'M') {
      current = { start: s.to, curves: [] };
      result.push(current);
    } else if (s.type === 'L') current?.curves.push({ a: middle(at, s.to), to: s.to });
    else if (s.type === 'Q') current?.curves.push({ a: s.a, to: s.to });
    else if (s.type === 'C') cubic(s.a, s.b, s.to);
    else
      for (const part of arcToCubics(at, s))
        part.type === 'C' ? cubic(part.a, part.b, part.to, 1) : current?.curves.push({ a: middle(at, s.to), to: s.to });
    at = s.to;
  }
  // Contours with fewer than two curves, such as a lone move or a single line, are dropped.
  return result.filter(contour => contour.curves.length > 1);
}

/**
 * Needs at least one contour that `contours` keeps; with no points the minimum is Infinity.
 */
export function bounds(segments: Segment[]): { x: number; y: number; width: number; height: number } {
  const points = contours(segments).flatMap(({ start, curves }) => {
    let from = start;
    return [
      start,
      ...curves.flatMap(({ a, to }) => {
        // Handles lie off the outline, so points on the curve are measured instead: heights 0, 10,
        // 0 reach only 5 at the middle. Four samples a curve make the box close, not exact.
        const inner = [0.25, 0.5, 0.75, 1].map(
          (t): Point => [
            (1 - t) ** 2 * from[0] + 2 * t * (1 - t) * a[0] + t * t * to[0],
            (1 - t) ** 2 * from[1] + 2 * t * (1 - t) * a[1] + t * t * to[1],
          ],
        );
        from = to;
        return inner;
      }),
    ];
  });
  const [xs, ys] = [points.map(p => p[0]), points.map(p => p[1])];
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
