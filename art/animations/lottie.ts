/** The parts of a Lottie document that the app's animations are made of. */
import { parse, withoutArcs } from '../icons/path';

type Amount = number | number[];
/** `[frame, value]`: the value changes softly from one to the next. */
export type Keys = [frame: number, value: Amount][];
type Changing = Amount | Keys;

const isKeys = (value: Changing): value is Keys => Array.isArray(value) && Array.isArray(value[0]);

/** A value, or its keyframes; `even` changes at one speed, for turns without a beginning or an end. */
function property(value: Changing, even = false) {
  if (!isKeys(value)) return { a: 0, k: value };
  const [leave, arrive] = even ? [0.167, 0.833] : [0.33, 0.67];
  const ease = { o: { x: [leave], y: [even ? leave : 0] }, i: { x: [arrive], y: [even ? arrive : 1] } };
  return {
    a: 1,
    k: value.map(([t, amount], i) => ({ t, s: Array.isArray(amount) ? amount : [amount], ...(i < value.length - 1 ? ease : {}) })),
  };
}

type Placement = { at?: Changing; anchor?: Amount; scale?: Changing; turn?: Changing; opacity?: Changing; even?: boolean };

/** Scales are given for both directions at once. */
const both = (scale: Changing): Changing => {
  const twice = (value: Amount) => (Array.isArray(value) ? value : [value, value]);
  return isKeys(scale) ? scale.map(([frame, value]) => [frame, twice(value)]) : twice(scale);
};

const transform = ({ at = [0, 0], anchor = [0, 0], scale = 100, turn = 0, opacity = 100, even }: Placement) => ({
  p: property(at, even),
  a: property(anchor),
  s: property(both(scale), even),
  r: property(turn, even),
  o: property(opacity, even),
});

export type Item = { ty: string; nm?: string };

export const group = (items: Item[], placement: Placement = {}): Item & { it: Item[] } => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...transform(placement) } as Item],
});

/** One outline for each part of an SVG path. */
export function path(d: string): Item[] {
  const outlines: { v: number[][]; i: number[][]; o: number[][]; c: boolean }[] = [];
  const round = (value: number) => Math.round(value * 100) / 100;
  for (const s of withoutArcs(parse(d))) {
    const last = outlines.at(-1);
    if (s.type === 'M') outlines.push({ v: [s.to.map(round)], i: [[0, 0]], o: [[0, 0]], c: false });
    else if (last && s.type === 'Z') {
      last.c = true;
      const [first, end] = [last.v[0], last.v[last.v.length - 1]];
      // A closed outline joins its ends by itself: the last point hands its curve to the first.
      if (last.v.length > 1 && Math.hypot(first[0] - end[0], first[1] - end[1]) < 0.05) {
        last.v.pop();
        last.o.pop();
        last.i[0] = last.i.pop() ?? [0, 0];
      }
    } else if (last && (s.type === 'L' || s.type === 'C')) {
      const from = last.v[last.v.length - 1];
      const [leave, arrive] = s.type === 'C' ? [s.a, s.b] : [from, s.to];
      last.o[last.o.length - 1] = [round(leave[0] - from[0]), round(leave[1] - from[1])];
      last.v.push(s.to.map(round));
      last.i.push([round(arrive[0] - s.to[0]), round(arrive[1] - s.to[1])]);
      last.o.push([0, 0]);
    }
  }
  return outlines.map(k => ({ ty: 'sh', ks: { a: 0, k } }));
}

export const ellipse = (x: number, y: number, width: number, height = width): Item[] => [
  { ty: 'el', p: { a: 0, k: [x, y] }, s: { a: 0, k: [width, height] } } as Item,
];
export const rect = (x: number, y: number, width: number, height: number, radius = 0): Item[] => [
  { ty: 'rc', p: { a: 0, k: [x + width / 2, y + height / 2] }, s: { a: 0, k: [width, height] }, r: { a: 0, k: radius } } as Item,
];

const rgb = (colour: string) => [1, 3, 5].map(i => Math.round((Number.parseInt(colour.slice(i, i + 2), 16) / 255) * 1000) / 1000);

/** A fill in one colour, or changing as `[frame, colour]` says. */
export const fill = (colour: string | [frame: number, colour: string][], opacity: Changing = 100): Item =>
  ({
    ty: 'fl',
    c: property(
      typeof colour === 'string' ? [...rgb(colour), 1] : colour.map(([frame, one]): [number, number[]] => [frame, [...rgb(one), 1]]),
    ),
    o: property(opacity),
    r: 1,
  }) as Item;

export const gradient = (from: string, to: string, start: number[], end: number[]): Item =>
  ({
    ty: 'gf',
    o: { a: 0, k: 100 },
    r: 1,
    t: 1,
    s: { a: 0, k: start },
    e: { a: 0, k: end },
    g: { p: 2, k: { a: 0, k: [0, ...rgb(from), 1, ...rgb(to)] } },
  }) as Item;

export const stroke = (colour: string, width: number, opacity: Changing = 100): Item =>
  ({ ty: 'st', c: { a: 0, k: [...rgb(colour), 1] }, o: property(opacity), w: { a: 0, k: width }, lc: 2, lj: 2 }) as Item;

/** The part of the lines that is drawn, in percent. */
export const trim = (start: Changing, end: Changing, offset: Changing = 0): Item =>
  ({ ty: 'tm', s: property(start), e: property(end), o: property(offset, true), m: 1 }) as Item;

export const repeat = (copies: number, turn: number): Item =>
  ({
    ty: 'rp',
    c: { a: 0, k: copies },
    o: { a: 0, k: 0 },
    m: 1,
    tr: {
      ty: 'tr',
      p: { a: 0, k: [0, 0] },
      a: { a: 0, k: [0, 0] },
      s: { a: 0, k: [100, 100] },
      r: { a: 0, k: turn },
      so: { a: 0, k: 100 },
      eo: { a: 0, k: 100 },
    },
  }) as Item;

type Layer = Placement & { name: string; shapes: Item[]; from?: number; to?: number };
type Document = { version?: string; name: string; rate: number; frames: number; width: number; height: number; layers: Layer[] };

/** A document of shape layers; the first layer lies on top. */
export function document({ version = '5.7.0', name, rate, frames, width, height, layers }: Document) {
  return {
    v: version,
    fr: rate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets: [],
    layers: layers.map(({ name: nm, shapes, from = 0, to = frames, ...placement }, i) => ({
      ddd: 0,
      ind: i + 1,
      ty: 4,
      nm,
      sr: 1,
      ks: transform(placement),
      ao: 0,
      shapes,
      ip: from,
      op: to,
      st: 0,
      bm: 0,
    })),
  };
}
