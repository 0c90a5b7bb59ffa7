import { c } from './palette';
import { at, blur, circle, ellipse, fade, line, path, rect } from './shapes';

// Things that several pictures show. Each is drawn around (0, 0) and placed with `at`, unless it takes a position.

/** The soft shadow that a thing throws on the ground below it. */
export const shadow = (x: number, y: number, width: number, colour: string = c.forest, opacity = 0.14) =>
  ellipse(x, y, width / 2, width / 14, colour, { opacity });

/** A soft shadow behind a card or a sheet. */
export const lifted = (x: number, y: number, width: number, height: number, r: number, depth = 6) =>
  blur(depth, rect(x, y + depth, width, height, r, c.night, { opacity: 0.16 }));

/** A white card with its shadow. */
export const card = (x: number, y: number, width: number, height: number, r = 12, fill: string = c.white) =>
  lifted(x, y, width, height, r) + rect(x, y, width, height, r, fill);

/** A line of text that is only hinted at. */
export const bar = (x: number, y: number, width: number, height = 6, fill: string = c.greySoft) =>
  rect(x, y, width, height, height / 2, fill);

export const cloud = (fill: string = c.white) =>
  path('M-34 14a13 13 0 0 1 0-26 12 12 0 0 1 9 3 18 18 0 0 1 34-3 14 14 0 0 1 9-2 14 14 0 0 1 14 14 14 14 0 0 1-14 14z', fill);

/** A four-pointed twinkle, 20 across. */
export const sparkle = (fill: string = c.yellow) =>
  path('M0-10C1.6-3 3-1.6 10 0 3 1.6 1.6 3 0 10-1.6 3-3 1.6-10 0-3-1.6-1.6-3 0-10z', fill);

export const heart = (fill: string = c.coral) => path('M0 9C-8 3-11-1-11-5a5.5 5.5 0 0 1 11-1.5A5.5 5.5 0 0 1 11-5C11-1 8 3 0 9z', fill);

/** Scraps of paper in the air: `[x, y, turn]` each. */
export const confetti = (places: [number, number, number][], size = 7) =>
  places
    .map(([x, y, turn], i) => {
      const fill = [c.yellow, c.green, c.blue, c.coral][i % 4] ?? c.yellow;
      return at(x, y, i % 3 === 2 ? circle(0, 0, size / 2.4, fill) : rect(-size / 2, -size / 4, size, size / 2, size / 6, fill), {
        rotate: turn,
      });
    })
    .join('');

/** A leaf that grows upwards from (0, 0), 40 high. */
export const leaf = (fill: string = c.leaf, vein: string = c.greenDeep) =>
  path('M0 0C-16-10-14-30 0-42 14-30 16-10 0 0z', fill) + line('M0 4V-30', vein, 1.6, { opacity: 0.5 });

/** A pot plant, 70 high, standing on (0, 0). */
export const plant = () =>
  at(-2, -22, leaf(c.leaf), { rotate: -42 }) +
  at(2, -22, leaf(c.green), { rotate: 40 }) +
  at(0, -22, leaf(c.fresh), { scale: 1.12 }) +
  path('M-14-26h28l-3 23a4 4 0 0 1-4 3H-7a4 4 0 0 1-4-3z', c.yellow) +
  rect(-16, -29, 32, 7, 3, c.yellowDeep);

/** Far houses of a Vietnamese town: narrow fronts, water tanks, one tower; 320 wide, standing on (0, 0). */
export const town = (fill: string = c.mint, window: string = c.mintSoft) => {
  const houses: [number, number, number][] = [
    [-160, 34, 46],
    [-124, 26, 74],
    [-96, 30, 58],
    [-64, 24, 96],
    [-38, 34, 66],
    [-2, 22, 124],
    [22, 32, 78],
    [56, 26, 102],
    [84, 34, 54],
    [120, 38, 82],
  ];
  return houses
    .map(([x, width, height], i) => {
      const roof =
        i % 3 === 0
          ? path(`M${x - 2}-${height}l${width / 2 + 2}-12 ${width / 2 + 2} 12z`, fill)
          : i % 3 === 1
            ? rect(x + width / 2 - 5, -height - 9, 10, 12, 3, fill)
            : '';
      const windows = Array.from({ length: Math.floor((height - 16) / 16) }, (_, row) =>
        [0.22, 0.6].map(part => rect(x + width * part, -height + 10 + row * 16, width * 0.2, 8, 1.5, window)).join(''),
      ).join('');
      return rect(x, -height, width, height, 3, fill) + roof + windows;
    })
    .join('');
};

/** An upright phone; `screen` is drawn in points from the screen's top left corner (width - 12, height - 12). */
export const phone = (x: number, y: number, width: number, height: number, screen: string, body: string = c.ink) =>
  lifted(x, y, width, height, 18, 8) +
  rect(x, y, width, height, 18, body) +
  rect(x + 6, y + 6, width - 12, height - 12, 13, c.white) +
  at(x + 6, y + 6, screen) +
  rect(x + width / 2 - 14, y + 10, 28, 6, 3, body);

/** A CV: photo, name and lines; 96 by 124, its top left corner at (0, 0). */
export const paper = (accent: string = c.green) =>
  card(0, 0, 96, 124, 9) +
  circle(24, 26, 13, fade(c.mint, c.fresh)) +
  circle(24, 22.5, 4.6, c.white) +
  path('M15.5 35.5a8.5 8.5 0 0 1 17 0 13 13 0 0 1-17 0z', c.white) +
  bar(44, 17, 38, 6, accent) +
  bar(44, 29, 26) +
  [52, 64, 76].map((y, i) => bar(12, y, [72, 60, 68][i] ?? 60)).join('') +
  bar(12, 92, 30, 6, accent) +
  bar(12, 104, 56);

/** The magnifier that stands for every search, its glass around (0, 0), 44 across. */
export const magnifier = (rim: string = c.ink) =>
  line('M17 17l17 17', c.yellowDeep, 9) +
  circle(0, 0, 20, c.sky, { 'fill-opacity': 0.65, stroke: rim, 'stroke-width': 5 }) +
  line('M-11-3a11 11 0 0 1 8-8', c.white, 3.5);

/** Faint discs in each other, the light of the covers. */
export const rings = (x: number, y: number, r: number, colour: string = c.white) =>
  [1, 0.74, 0.48].map(part => circle(x, y, r * part, colour, { opacity: 0.07 })).join('');

/** Arrows that point upwards, the pattern of the brand's grounds. */
export const arrows = (x: number, y: number, size: number, colour: string, opacity: number) =>
  [0, 1, 2]
    .map(i =>
      line(`M${x - size} ${y + size * (0.9 + i * 0.8)}l${size}-${size * 0.9} ${size} ${size * 0.9}`, colour, size * 0.3, {
        opacity: opacity * (1 - i * 0.28),
      }),
    )
    .join('');
