/*
 * Builds small illustrations as SVG strings and maps them to string keys. Most go through `scene`,
 * which puts the ground ellipse and floor shadow under the art it is given. Strings are joined in
 * paint order, so whatever is added later covers what came before. Everything is worked out once,
 * when the module loads, so a helper must stand above the constants that call it.
 */
import { emoji, ph } from '../kit/icons';
import { hats, mimzo, mimzoEyes } from '../kit/mimzo';
import { c } from '../kit/palette';
import { bar, card, cloud, magnifier, paper, plant, shadow, sparkle } from '../kit/scene';
import { at, circle, ellipse, fade, inside, line, type Picture, path, rect, text } from '../kit/shapes';

/** 200 by 160: a pale ground with a shadow on its floor at 146. */
const scene = (svg: string, floor = 150): Picture => ({
  width: 200,
  height: 160,
  svg: ellipse(100, 82, 94, 70, c.mintSoft) + shadow(100, 147, floor) + svg,
});

/**
 * The card starts half its size (19 by 24) up and left of (0, 0), so x and y mark the middle of
 * the sheet and `turn` pivots there.
 */
const letter = (x: number, y: number, turn: number) =>
  at(x, y, card(-19, -24, 38, 48, 5) + bar(-12, -14, 24, 4, c.mint) + bar(-12, -5, 18, 3.5) + bar(-12, 3, 22, 3.5), { rotate: turn });

/** An open box, 84 wide, standing on (0, 0). */
const box = (content = '') =>
  path('M-42-44L-56-62-14-62 0-44z', '#C98F5C') +
  path('M42-44L56-62 14-62 0-44z', '#C98F5C') +
  rect(-42, -46, 84, 14, 0, '#9C6A3E') +
  inside(rect(-60, -140, 120, 108, 0, c.white), content) +
  path('M-42-44H42V-6a6 6 0 0 1-6 6H-36a6 6 0 0 1-6-6z', fade('#E8B27A', '#D39A60')) +
  path('M-42-44L-58-28-16-28 0-44z', '#F0C08C') +
  path('M42-44L58-28 16-28 0-44z', '#F0C08C') +
  rect(-8, -14, 24, 5, 2.5, '#B97F4B');

/**
 * The card comes before Mimzo in the string, so the magnifier in the hand lies over it.
 */
const searching = scene(
  at(44, 58, cloud(c.mint), { scale: 0.6 }) +
    at(
      124,
      28,
      card(0, 0, 56, 66, 8) +
        rect(9, 10, 14, 14, 4, c.mint) +
        bar(28, 11, 20, 4.5) +
        bar(28, 19, 14, 4) +
        bar(9, 34, 38, 4) +
        bar(9, 43, 30, 4) +
        bar(9, 52, 36, 4),
      { rotate: 8 },
    ) +
    at(
      84,
      146,
      mimzo({ look: [0.8, -0.5], mouth: 'flat', right: { to: [86, -4], holds: at(28, -30, magnifier(), { scale: 1.1, rotate: 88 }) } }),
      { scale: 0.66 },
    ),
);

/**
 * Mimzo goes in as the content of `box`, which cuts it off at y -32. The front panel starts at -44
 * and is painted later, so it hides the cut. The scales multiply: 0.56 inside 1.15 gives about
 * 0.64.
 */
const waiting = scene(
  at(104, 146, box(at(0, 2, mimzo({ look: [0, -0.4], mouth: 'soft', legs: 'none' }), { scale: 0.56 })), { scale: 1.15 }) +
    at(36, 54, sparkle(c.leaf), { scale: 0.8 }) +
    at(166, 44, sparkle(), { scale: 0.9 }),
);

/**
 * Each row is x, y and font size, so the letters grow as they rise. All rows are full, so the
 * defaults of 0 never apply.
 */
const resting = scene(
  at(
    92,
    146,
    mimzo({ eyes: 'closed', mouth: 'small', legs: 'sit', left: { to: [-40, 40], front: true }, right: { to: [40, 40], front: true } }),
    { scale: 0.7 },
  ) +
    at(160, 146, plant(), { scale: 0.8 }) +
    [
      [138, 46, 13],
      [150, 32, 17],
      [165, 15, 22],
    ]
      .map(([x = 0, y = 0, size = 0]) => text('z', x, y, size, c.leaf, { 'font-weight': 900 }))
      .join(''),
);

/**
 * The eyes are painted first and the case, whose top is at 146 - 64 = 82, covers their lower part.
 * Moving them after the case would lay them on its front.
 */
const noJob = scene(
  at(100, 88, mimzoEyes({ look: [0, 0.6] }), { scale: 0.62 }) +
    at(
      100,
      146,
      rect(-52, -64, 104, 64, 12, fade('#B4774C', '#8A5436')) + rect(-52, -40, 104, 8, 0, '#6F412A') + rect(-11, -46, 22, 20, 5, c.yellow),
    ) +
    at(34, 60, cloud(c.mint), { scale: 0.5 }) +
    at(162, 52, sparkle()) +
    letter(164, 112, 14),
);

/**
 * Both levels of the window grid need `join('')`; an array added to a string would put commas into
 * the markup. Columns at -22, -6 and 10, each 12 wide, leave 12 to either wall of the 68 wide
 * house.
 */
const noCompany = scene(
  at(
    86,
    146,
    rect(-34, -96, 68, 96, 7, fade('#3BD985', '#0BAF57')) +
      [0, 1, 2].map(row => [-22, -6, 10].map(x => rect(x, -84 + row * 20, 12, 12, 3, c.mintSoft)).join('')).join('') +
      rect(-9, -24, 18, 24, 4, c.forest) +
      rect(-12, -106, 24, 12, 4, c.greenDeep),
  ) +
    at(
      138,
      146,
      rect(-18, -58, 40, 58, 6, '#9FE3BC') +
        [0, 1].map(row => [-10, 4].map(x => rect(x, -48 + row * 18, 10, 10, 3, c.white)).join('')).join(''),
    ) +
    at(44, 146, plant(), { scale: 0.7 }) +
    at(150, 56, cloud(c.mint), { scale: 0.6 }) +
    at(36, 56, sparkle()),
);

/**
 * Only the paper is turned and scaled; `extra` is added outside that group, in plain scene
 * coordinates and on top.
 */
const cvScene = (turn: number, extra: string) => scene(at(66, 26, at(0, 0, paper()), { rotate: turn, scale: 0.92 }) + extra);
/**
 * The hand target of -90 shrinks with the figure: at 0.42 it is about 38 units to the left,
 * towards the paper.
 */
const noCv = cvScene(
  -6,
  at(134, 146, mimzo({ eyes: 'happy', legs: 'none', left: { to: [-90, 12] } }), { scale: 0.42 }) + at(40, 46, sparkle()),
);

/** Square signs, small on their cards. */
const sign = (svg: string): Picture => ({ width: 64, height: 64, svg: circle(32, 32, 31, c.mintSoft) + svg });
/**
 * Both strokes of the plus are 10 long and cross at (46, 46), the centre of the green disc, so
 * disc and plus must move together.
 */
const addCv = sign(at(15, 10, paper(), { scale: 0.34 }) + circle(46, 46, 10, c.green) + line('M46 41V51M41 46H51', c.white, 3.2));
/**
 * Painted from back to front: sheet, Mimzo, sparkle. `sign` lays its disc underneath and does not
 * clip, so art may reach past the disc.
 */
const firstCv = sign(
  at(10, 12, paper(c.yellowDeep), { scale: 0.3, rotate: -8 }) +
    at(42, 60, mimzo({ eyes: 'happy', mouth: 'grin', legs: 'none' }), { scale: 0.25 }) +
    at(50, 12, sparkle(), { scale: 0.6 }),
);

/**
 * Square, so it brings its own disc and shadow instead of using `scene`. The bell's position is
 * given relative to the hand that holds it, not to the picture.
 */
const noNews: Picture = {
  width: 168,
  height: 168,
  svg:
    circle(84, 84, 78, c.mintSoft) +
    shadow(84, 150, 110) +
    at(76, 150, mimzo({ eyes: 'calm', mouth: 'soft', look: [0.6, -0.2], right: { to: [88, 0], holds: emoji('bell', 4, -22, 62, 12) } }), {
      scale: 0.72,
    }) +
    text('z', 128, 44, 14, c.leaf, { 'font-weight': 900 }) +
    text('z', 140, 30, 19, c.leaf, { 'font-weight': 900 }),
};

/**
 * The look and the left hand both point back at the card, which spans x 40 to 124; moving the card
 * means adjusting both.
 */
const seenBy = scene(
  at(40, 26, card(0, 0, 84, 54, 12) + circle(18, 20, 10, c.mint) + bar(34, 13, 38, 5, c.slate) + bar(34, 23, 26, 4) + bar(10, 39, 60, 4)) +
    at(122, 146, mimzo({ look: [-0.7, -0.4], left: { to: [-90, 4], hand: 'open' } }), { scale: 0.66 }) +
    at(168, 34, cloud(c.mint), { scale: 0.5 }) +
    at(40, 146, plant(), { scale: 0.66 }),
);

/**
 * Children inherit these attributes from the group, so a path inside needs no styling. Without
 * `fill="none"` SVG would fill the shapes with black.
 */
const outline = (svg: string) =>
  `<g fill="none" stroke="#A9B8BE" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${svg}</g>`;
/**
 * The first path is the box with its flaps, the second the three rays above it. They are raw
 * elements because `outline` supplies the stroke.
 */
const drawnBox: Picture = {
  width: 129,
  height: 129,
  svg:
    circle(64.5, 64.5, 60, c.greyPale) +
    outline(
      '<path d="M34 62L64 50l31 12v34L64 108 34 96zM34 62l30 12 31-12M64 74v34M34 62L24 50l30-12 10 12 11-12 30 12-10 12"/><path d="M64 34V20M46 32l-7-10M83 32l7-10"/>',
    ),
};

/**
 * The book is painted after Mimzo and covers the lap, so two green dots go on top as fingers. They
 * sit at 96 - 40 and 96 + 40, near the edges of the book, which reaches 44 to each side. Shift the
 * book and the dots must follow.
 */
const reading = scene(
  at(
    96,
    146,
    mimzo({
      wears: hats.glasses,
      look: [0, 0.9],
      mouth: 'soft',
      left: { to: [-46, 46], front: true },
      right: { to: [46, 46], front: true },
    }),
    { scale: 0.7 },
  ) +
    at(
      96,
      134,
      path('M0-24Q-20-34-44-28V2Q-20-4 0 6 20-4 44 2V-28Q20-34 0-24z', c.white) +
        path('M0-24Q-20-34-44-28V2Q-20-4 0 6z', c.greyPale) +
        line('M0-24V6', c.grey, 2) +
        line('M-34-18Q-20-22-9-17M-34-9Q-20-13-9-8M34-18Q20-22 9-17M34-9Q20-13 9-8', c.grey, 2.5),
    ) +
    circle(56, 128, 6, '#06B355') +
    circle(136, 128, 6, '#06B355') +
    at(34, 50, sparkle()) +
    at(160, 40, ph('question-fill', 0, 0, 26, c.leaf), { rotate: 12 }),
);

/**
 * Several keys share one object, for example `searching` under four of them, so changing a picture
 * in place would change it everywhere. Any string is accepted as a key, so a misspelt one compiles
 * and is simply not found.
 */
export const pictures: Record<string, Picture> = {
  empty: waiting,
  emptySuitable: searching,
  suitableJob: searching,
  'emptyImages.searchJob': searching,
  'emptyImages.empty1': searching,
  'emptyImages.empty2': resting,
  'emptyImages.empty3': waiting,
  'emptyImages.empty_outline_2': drawnBox,
  'emptyImages.job': noJob,
  'emptyImages.company': noCompany,
  'emptyImages.cv': noCv,
  'emptyImages.cv2': addCv,
  'emptyImages.cv3': noNews,
  'emptyImages.cv4': firstCv,
  'emptyImages.employerViewCV': seenBy,
  'emptyImages.notification': noNews,
  'emptyImages.blogList': reading,
};
