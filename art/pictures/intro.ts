/*
 * Draws the introduction: splash grounds, three slides and two loose decorations. Each slide hands
 * `slide` a sky, a far layer and a near layer; the first two are cut to the round window, while
 * the near layer is added uncut on top and may cross the rim. Whether a figure stays behind the
 * window or steps out therefore depends only on the argument it is put in. Within each layer,
 * later strings cover earlier ones. The table at the end decides which slide has which number, not
 * the order of the constants.
 */
import { emoji, ph } from '../kit/icons';
import { hats, mimzo } from '../kit/mimzo';
import { c } from '../kit/palette';
import { bar, card, cloud, confetti, heart, sparkle, town } from '../kit/scene';
import { at, circle, ellipse, fade, glow, inside, line, type Picture, path, rect, text } from '../kit/shapes';

// The slides stand on the dark ground of `splash`; each is a round window into a scene that its figures step out of.

const [side, middle, radius] = [343, 171.5, 146];

/**
 * The window has radius 146 around 171.5, so the far layer shows from x 25.5 to 317.5. A near
 * figure may go beyond that: the job card at x 284 in `forYou` is 86 wide after scaling and ends
 * at about 327 before its turn. The green halo of radius 171 is painted first and shows only
 * outside the window, since the sky covers its middle. Coordinates are the same in both layers, so
 * a figure can move from one to the other without new numbers.
 */
const slide = (sky: string, far: string, near: string): Picture => ({
  width: side,
  height: side,
  svg:
    circle(middle, middle, 171, glow('#33E08A66', '#33E08A00')) +
    inside(circle(middle, middle, radius, c.white), rect(0, 0, side, side, 0, sky) + far) +
    near,
});

/**
 * Things in the near layer of `rise` must match the steps in its far layer, where step i starts at
 * x 36 + 62i and has its top at 268 - 32i. The first is 64 wide with its middle at 68 and its top
 * at 268, so the coin goes to (70, 250). The last spans 222 to 286 with its top at 172, where
 * Mimzo stands at (254, 176). A change to the steps has to be carried over to the coin, the
 * briefcase and Mimzo by hand.
 */
const coin = (x: number, y: number, size: number, turn = 0) => emoji('coin', x, y, size, turn);

/** Steps that rise to the right, with Mimzo on the top one. */
const rise = slide(
  fade('#FFF3C9', '#A9EDC7'),
  circle(250, 104, 92, glow('#FFFFFF', '#FFFFFF00')) +
    circle(250, 104, 56, '#FFD257') +
    Array.from({ length: 12 }, (_, i) => at(250, 104, rect(-3, -86, 6, 18, 3, '#FFD257', { opacity: 0.8 }), { rotate: i * 30 })).join('') +
    at(96, 92, cloud(), { scale: 0.9 }) +
    at(160, 150, cloud(), { scale: 0.7 }) +
    at(150, 304, town('#8FE3B5', '#C9F5DC'), { scale: 1.05 }) +
    [0, 1, 2, 3]
      .map(
        i =>
          rect(36 + i * 62, 268 - i * 32, 64, 200, 9, fade(['#5FD897', '#35C878', '#12B45C', '#009A4A'][i] ?? c.green, '#007A3D')) +
          rect(36 + i * 62, 268 - i * 32, 64, 9, 4.5, '#FFFFFF', { opacity: 0.35 }),
      )
      .join(''),
  coin(70, 250, 34, -8) +
    emoji('briefcase', 130, 217, 42, -6) +
    at(
      254,
      176,
      mimzo({
        eyes: 'happy',
        mouth: 'grin',
        left: { to: [-88, -18], hand: 'open' },
        right: { to: [86, -34], holds: emoji('trophy', 0, -30, 74, 8) },
      }),
      { scale: 0.7 },
    ) +
    line('M52 212Q104 184 128 146 140 126 150 112', c.coral, 8) +
    path('M163 93l-25 11 18 15z', c.coral, { stroke: c.coral, 'stroke-width': 6, 'stroke-linejoin': 'round' }) +
    confetti(
      [
        [120, 44, 20],
        [156, 26, -30],
        [196, 34, 40],
        [326, 132, 10],
        [36, 132, 60],
        [270, 24, -12],
        [52, 176, 0],
        [24, 210, 30],
      ],
      11,
    ) +
    at(96, 62, sparkle(c.yellow), { scale: 1.4 }),
);

/**
 * The card is 100 by 54 and centred on (0, 0), so `at` places and turns it by its middle. `title`
 * is not drawn: any non-empty string puts a heart in the lower right corner, and an empty one a
 * grey bar instead. `place` is the name of the icon on the coloured tile, and `match` is the text
 * in the pale pill, which may be a percentage or a distance. The pill keeps a width of 40 whatever
 * the text, so `match` has to stay short.
 */
const jobCard = (title: string, place: string, match: string, colour: string) =>
  card(-50, -27, 100, 54, 12) +
  rect(-41, -18, 24, 24, 7, colour) +
  ph(place, -29, -6, 15, c.white) +
  bar(-10, -16, 48, 6, c.ink) +
  bar(-10, -5, 34, 5) +
  rect(-41, 11, 40, 11, 5.5, c.mintSoft) +
  text(match, -21, 19.5, 8.5, c.greenDeep, { 'font-weight': 800 }) +
  (title ? at(32, 15, heart(c.coral), { scale: 0.62 }) : bar(8, 13, 30, 5));

/** Jobs that circle around Mimzo, who has found out what fits. */
const forYou = slide(
  fade('#123D52', '#0D6B4B'),
  circle(middle, 168, 130, glow('#5BFFB0AA', '#5BFFB000')) +
    [
      [52, 110],
      [96, 60],
      [250, 52],
      [292, 120],
      [70, 236],
      [280, 236],
      [176, 38],
      [128, 300],
    ]
      .map(([x = 0, y = 0], i) => circle(x, y, i % 2 ? 2 : 3, '#C9FFE4', { opacity: 0.8 }))
      .join(''),
  ellipse(middle, 196, 150, 44, 'none', {
    stroke: '#9BF5C6',
    'stroke-width': 2.5,
    'stroke-dasharray': '2 9',
    'stroke-linecap': 'round',
    transform: `rotate(-10 ${middle} 196)`,
  }) +
    at(94, 84, jobCard('x', 'paint-brush-fill', 'Hợp 96%', c.coral), { rotate: -7 }) +
    at(
      middle,
      274,
      mimzo({
        eyes: 'open',
        look: [0.3, -0.5],
        mouth: 'smile',
        left: { to: [-92, -6], hand: 'open' },
        right: { to: [92, -6], hand: 'open' },
      }),
      { scale: 0.96 },
    ) +
    at(262, 76, jobCard('', 'code-bold', 'Hợp 92%', c.blueDeep), { rotate: 8 }) +
    at(66, 254, jobCard('', 'map-pin-fill', '2 km', c.yellowDeep), { scale: 0.86, rotate: 6 }) +
    at(284, 248, jobCard('x', 'chart-line-up-bold', 'Hợp 89%', c.green), { scale: 0.86, rotate: -6 }) +
    at(178, 62, sparkle(c.yellow), { scale: 1.7 }) +
    at(318, 158, sparkle('#9BF5C6'), { scale: 1.1 }) +
    at(30, 160, sparkle(c.yellow), { scale: 0.9 }),
);

/**
 * (x, y) is the axle, and the discs go from the largest to the smallest, as each covers the middle
 * of the one before. The tyre's radius of 20 sets the height of the whole group in `together`:
 * with the axles at y 276 and a scale of 1.16, the tyres end at 276 + 23.2, about 299, right on
 * the shadow at 300. A new radius or scale means a new height for the group. `scooter` adds the
 * wheels before the bodywork, so that the body and mudguard overlap them.
 */
const wheel = (x: number, y: number) => circle(x, y, 20, c.ink) + circle(x, y, 12, '#DDE7EA') + circle(x, y, 4, c.slate);

/** A candidate on the back seat, which is at (0, 0). */
const friend = () =>
  rect(-38, -56, 28, 44, 11, c.coral) +
  rect(-42, -36, 16, 20, 6, c.coralDeep) +
  path('M-16 2Q-24-58 4-62 30-60 28 2z', fade('#5AA9F8', '#2F7FDB')) +
  path('M-16-6H22Q40-6 44 10L50 38H36L28 14H-8Q-16 8-16-6z', c.ink) +
  path('M35 38h16q8 1 9 9H35z', c.white) +
  rect(0, -76, 13, 20, 6, c.skinDeep) +
  circle(8, -92, 22, c.skin) +
  path('M-16-92A24 24 0 0 1 31-100Q12-104 6-92 0-76-10-74-17-82-16-92z', c.hair) +
  path('M-18-93a26 26 0 0 1 52-5q-25-6-52 5z', c.yellow) +
  path('M30-103q14 0 16 7l-13 1z', c.yellowDeep) +
  circle(15, -89, 2.8, c.ink) +
  circle(26, -89, 2.5, c.ink) +
  line('M14-80Q20-74 26-80', c.ink, 2.8) +
  ellipse(10, -82, 4, 2.8, c.coral, { opacity: 0.5 });

/** A scooter that drives to the right; its wheels are at (-58, 0) and (66, 0). */
const scooter = () =>
  line('M50-66L66 0', '#DDE7EA', 8) +
  wheel(-58, 0) +
  wheel(66, 0) +
  path(
    'M-90-12C-96-46-72-54-44-54H4C10-38 8-26 0-16H34L46-72Q48-80 56-78T62-70L50-16Q47-4 36-4H-34A24 24 0 0 0-82-8z',
    fade('#FFDB6E', '#F7A81B'),
  ) +
  path('M40-6A27 27 0 0 1 93-4L84-5A20 20 0 0 0 48-4z', '#F7A81B') +
  rect(-84, -64, 92, 13, 6.5, c.ink) +
  line('M54-74L48-90H36', c.ink, 6) +
  circle(59, -84, 8.5, '#FFF6D8', { stroke: '#F7A81B', 'stroke-width': 3 }) +
  rect(-99, -40, 11, 8, 3, c.coral) +
  line('M-74-34Q-58-44-40-34', '#FFF1C4', 4);

/** The two of them on the way to the town, past a sign that shows to work. */
const together = slide(
  fade('#FFD9A8', '#FFF2DC'),
  circle(206, 156, 66, '#FF9F66') +
    circle(206, 156, 104, glow('#FFB47A88', '#FFB47A00')) +
    at(124, 58, cloud(c.white), { scale: 0.7 }) +
    at(238, 78, cloud(c.white), { scale: 0.7 }) +
    at(184, 238, town('#F0A77E', '#FFD3AE'), { scale: 1.1 }) +
    path('M0 236Q90 206 180 230T343 222V343H0z', '#6EDB9E') +
    path('M0 262Q120 236 343 254V343H0z', '#2FBF72') +
    rect(0, 278, side, 80, 0, '#3F5661') +
    line('M10 308H340', c.white, 4, { 'stroke-dasharray': '20 16' }),
  at(
    300,
    266,
    rect(-3, -20, 6, 34, 2, c.white) +
      path('M-30-46h46l12 13-12 13h-46z', c.greenDeep, { stroke: c.white, 'stroke-width': 3, 'stroke-linejoin': 'round' }) +
      ph('briefcase-fill', -6, -33, 18, c.white),
  ) +
    ellipse(164, 300, 120, 7, '#1C2F38', { opacity: 0.4 }) +
    at(
      164,
      276,
      at(-62, -60, friend()) +
        scooter() +
        at(
          -2,
          -52,
          mimzo({
            look: [0.8, 0],
            mouth: 'grin',
            legs: 'none',
            tie: c.coral,
            wears: hats.palmLeaf,
            right: { to: [82, 22], front: true, bend: 20 },
            left: { to: [-40, 48], front: true },
          }),
          { scale: 0.56 },
        ) +
        ellipse(18, -18, 15, 6, '#008F46'),
      { scale: 1.16 },
    ) +
    at(52, 64, heart(c.coral), { scale: 1.1, rotate: -12 }) +
    at(296, 52, sparkle(c.yellow), { scale: 1.2 }) +
    line('M18 214H44M8 236H38M20 258H42', c.white, 5, { opacity: 0.85 }),
);

/**
 * `light` must be a colour of six hex digits, because the alpha is appended to it as text:
 * `#27E08A` becomes `#27E08A55`, about 33 percent, then `#27E08A33`, 20 percent, and `00` at the
 * rim. A colour name, a short form or a value that already has alpha would give an invalid colour.
 * The town stands on the lower edge at 812, and its low opacity lets the gradient through.
 */
const splashGround = (from: string, to: string, light: string, houses: string, window: string): Picture => ({
  width: 375,
  height: 812,
  density: 2,
  svg:
    rect(0, 0, 375, 812, 0, fade(from, to)) +
    circle(330, 90, 300, glow(`${light}55`, `${light}00`)) +
    circle(20, 560, 320, glow(`${light}33`, `${light}00`)) +
    at(190, 812, town(houses, window), { scale: 1.25, opacity: 0.35 }),
});

/**
 * The slides' numbers differ from the order above: `together` is second and `forYou` third. The
 * two decorations are built in place. The circles grow stronger towards the middle, with opacities
 * of 0.1, 0.17 and 0.24 from the outer to the inner one. The arrows do the opposite on their way
 * down: each is 34 lower than the one before and fainter by 0.07, from 0.24 to 0.1. More than four
 * arrows would take the opacity below zero.
 */
export const pictures: Record<string, Picture> = {
  'intro.splash': splashGround('#0F4A3A', '#0A2A2B', '#27E08A', '#1E7A5C', '#3AA27E'),
  'intro.pro_splash': splashGround('#223445', '#121B25', '#E9BE6A', '#4A5B6A', '#E9BE6A'),
  'intro.intro1': rise,
  'intro.intro2': together,
  'intro.intro3': forYou,
  'intro.ellipseDecor': {
    width: 160,
    height: 160,
    svg: [76, 54, 32].map((r, i) => circle(80, 80, r, 'none', { stroke: '#33E08A', 'stroke-width': 10, opacity: 0.1 + i * 0.07 })).join(''),
  },
  'intro.arrowDecor': {
    width: 140,
    height: 160,
    svg: [0, 1, 2]
      .map(i => line(`M24 ${70 + i * 34}L70 ${28 + i * 34} 116 ${70 + i * 34}`, '#33E08A', 14, { opacity: 0.24 - i * 0.07 }))
      .join(''),
  },
};
