/*
 * Draws the grounds, badges and illustrations that go with job fit and competition, then lists
 * them by key. Every picture passes through the local `picture`, which bounds the art to its own
 * frame, so glows, rays and blocks may be drawn larger than the space they fill. The helpers
 * return bare SVG strings that are joined from back to front.
 */
import { emoji } from '../kit/icons';
import { mimzo, mimzoEyes } from '../kit/mimzo';
import { c } from '../kit/palette';
import { confetti, sparkle } from '../kit/scene';
import { at, circle, fade, glow, inside, line, type Picture, path, rect, text } from '../kit/shapes';

/**
 * The frame is needed where art runs over: the glow in `header` has radius 62 around x 332 and
 * would reach 394 in a picture 375 wide.
 */
const picture = (width: number, height: number, svg: string): Picture => ({
  width,
  height,
  svg: inside(rect(0, 0, width, height, 0, c.white), svg),
});

/**
 * All points are fractions of the size, so one curve suits each ground. For 343 by 36 it starts at
 * y 25.2, bends up towards 10.8, passes the middle at 25.2, and `T` mirrors the bend downwards
 * before it ends at 18.
 */
const waves = (width: number, height: number) =>
  path(`M0 ${height * 0.7}Q${width * 0.25} ${height * 0.3} ${width * 0.5} ${height * 0.7}T${width} ${height * 0.5}V${height}H0z`, c.white, {
    opacity: 0.07,
  });

/** Behind white text: how well a job fits. */
const strip = picture(
  343,
  36,
  rect(0, 0, 343, 36, 0, fade('#14463A', '#0B8F4C', 0)) + waves(343, 36) + circle(300, 8, 30, c.white, { opacity: 0.06 }),
);
/**
 * A corner radius of 12, half the height, gives fully round ends.
 */
const rate = picture(44, 24, rect(0, 0, 44, 24, 12, fade('#FF9A3D', '#F2604B', 20)));
/**
 * The glow fades to the same green with alpha 00, so only its opacity changes on the way out.
 */
const header = picture(
  375,
  88,
  rect(0, 0, 375, 88, 0, fade('#212F3F', '#0C7A4B', 0)) + waves(375, 88) + circle(332, 44, 62, glow('#33E08A77', '#33E08A00')),
);
/**
 * The arc is fixed: from the top at (32, 4) clockwise to (5, 25), about 285 of 360 degrees, or 79
 * percent of the track. The first flag picks the long way round, the second the direction.
 */
const ring = picture(
  64,
  64,
  circle(32, 32, 27, '#0E3B33', { opacity: 0.55 }) +
    circle(32, 32, 28, 'none', { stroke: '#FFFFFF33', 'stroke-width': 5 }) +
    line('M32 4A28 28 0 1 1 5 25', '#4CE08F', 5),
);
/**
 * An empty label leaves the text element out altogether, which gives the plain ground for `newBg`.
 */
const badge = (label: string) =>
  picture(
    40,
    20,
    rect(0, 0, 40, 20, 10, fade('#FF9A3D', '#F2604B', 20)) + (label ? text(label, 20, 14, 11, c.white, { 'font-weight': 800 }) : ''),
  );

/** Skills that are not there yet: empty tags, over which Mimzo looks. Stands on dark and on light. */
const noSkills = picture(
  177,
  56,
  at(88.5, 30, mimzoEyes({ look: [0, 0.7] }), { scale: 0.42 }) +
    [
      [2, 52],
      [60, 57],
      [123, 52],
    ]
      .map(
        ([x = 0, width = 0], i) =>
          rect(x, 29, width, 24, 12, ['#DDF7E8', '#C4F0D6', '#DDF7E8'][i] ?? c.mint) + rect(x + 12, 38, width - 24, 6, 3, '#5CC78D'),
      )
      .join(''),
);

/** The mark in the middle of a chart on a dark ground. */
const analyst = picture(
  146,
  37.5,
  at(19, 29, mimzoEyes(), { scale: 0.27 }) +
    text('Phân tích bởi', 42, 14.5, 11, '#CFE9DC', { 'text-anchor': 'start', 'font-weight': 500 }) +
    text('Mimzo AI', 42, 32, 17.5, c.white, { 'text-anchor': 'start', 'font-weight': 800 }),
);

/**
 * The top edge is at 300 - height. Every block runs down to 380, past the picture's 365, so its
 * lower round corners are cut off. For height 118 the top is at 182 and the label's baseline at
 * 228.
 */
const place = (x: number, height: number, label: string, fill: string) =>
  rect(x, 300 - height, 78, height + 80, 10, fill) +
  rect(x, 300 - height, 78, 9, 4.5, c.white, { opacity: 0.35 }) +
  text(label, x + 39, 300 - height + 46, 30, c.white, { 'font-weight': 900 });
/**
 * x is the middle of the body and y its flat lower edge. That edge belongs 2 below the top of a
 * block painted afterwards, which hides it: height 84 puts the top at 216, hence y 218. The space
 * between the path's coordinates matters, as 48 and 218 would otherwise read as one number.
 */
const somebody = (x: number, y: number, shirt: string) =>
  path(`M${x - 26} ${y}v-18a26 24 0 0 1 52 0v18z`, shirt) +
  circle(x, y - 58, 19, c.skin) +
  path(`M${x - 20} ${y - 56}a20 20 0 0 1 40-4q-18 2-22-8-4 12-18 12z`, c.hair) +
  circle(x - 6, y - 55, 2.4, c.ink) +
  circle(x + 7, y - 55, 2.4, c.ink) +
  line(`M${x - 4} ${y - 47}q5 4 9 0`, c.ink, 2.2);

/**
 * Twelve rays at steps of 30 degrees close the full circle. The two side figures come before the
 * blocks, Mimzo after them, so he stands in front of the winner's step, whose top is at 182. A
 * change of a block's height must be carried over to its figure.
 */
const competition = picture(
  311,
  365,
  rect(0, 0, 311, 365, 0, fade('#14463A', '#0B8F4C')) +
    circle(155, 130, 150, glow('#FFE08A88', '#FFE08A00')) +
    Array.from({ length: 12 }, (_, i) => at(155, 130, path('M-9-190L9-190 0-60z', '#FFE9A8', { opacity: 0.09 }), { rotate: i * 30 })).join(
      '',
    ) +
    somebody(74, 218, c.blue) +
    somebody(237, 236, c.coral) +
    place(35, 84, '2', '#2FBF72') +
    place(198, 66, '3', '#1FA862') +
    place(116.5, 118, '1', fade('#FFD65C', '#F59E0B')) +
    at(
      155,
      184,
      mimzo({
        eyes: 'happy',
        mouth: 'grin',
        left: { to: [-90, -18], hand: 'open' },
        right: { to: [88, -30], holds: emoji('trophy', 2, -28, 68, 8) },
      }),
      { scale: 0.68 },
    ) +
    confetti(
      [
        [40, 60, 20],
        [92, 34, -30],
        [150, 26, 40],
        [250, 40, 10],
        [280, 92, 60],
        [30, 120, -12],
        [208, 24, 0],
        [60, 96, 30],
      ],
      11,
    ) +
    at(36, 30, sparkle(), { scale: 1.2 }) +
    at(284, 150, sparkle()),
);

/**
 * The star is symmetric about x 11, and its points run from 5.5 to 16.5, which leaves the rest of
 * the width to the name.
 */
const plyxBadge = picture(
  54,
  20,
  rect(0, 0, 54, 20, 6, fade('#223445', '#182330')) +
    path('M11 4.500l1.6 3.7 3.9.4-2.9 2.7.8 3.900L11 13.200l-3.4 2 .8-3.900L5.5 8.600l3.9-.4z', c.gold) +
    text('Plyx', 34, 14.2, 12, c.goldSoft, { 'font-weight': 800 }),
);

/** A medal that is still loading. */
const medal = picture(
  56,
  56,
  path('M16 4h10l4 14h-8zM40 4H30l-4 14h8z', c.greySoft) +
    circle(28, 34, 18, c.greySoft) +
    circle(28, 34, 13, c.greyPale) +
    at(28, 34, sparkle(c.greySoft)),
);

/**
 * `header` and `noSkills` each serve two keys with a single object, while `badge` is called anew
 * for each of its two.
 */
export const pictures: Record<string, Picture> = {
  job_fitness_bg: strip,
  job_fitness_rate_bg: rate,
  analyst_by_mimzo_ai: analyst,
  'jobSuitableScore.headerBg': header,
  'jobSuitableScore.banner_bg': header,
  'jobSuitableScore.rateCircle': ring,
  'jobSuitableScore.newBg': badge(''),
  'jobSuitableScore.skill_empty': noSkills,
  'level_competition.skill_match_list_empty': noSkills,
  'level_competition.new_badge': badge('NEW'),
  'level_competition.banner_intro': competition,
  'linkra.proBadge': plyxBadge,
  'linkra.achievementImage': medal,
};
