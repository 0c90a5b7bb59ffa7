/*
 * Draws the pictures around a job: company rankings, the candidate's standing, covers and icons
 * for the detail pages, and badges for quick answers and uploads. The rankings come from one
 * table, whose rows are turned into keyed pictures and spread into the final list; the rest are
 * single constants or calls of small helpers. Colours and sizes go in as arguments, so variants of
 * a badge share one drawing.
 */
import { emoji, ph } from '../kit/icons';
import { c } from '../kit/palette';
import { cloud, confetti, paper, plant, rings, sparkle, town } from '../kit/scene';
import { at, circle, cover, ellipse, fade, glow, line, type Picture, path, picture, rect, text } from '../kit/shapes';

// The rankings of companies: a small badge for cards, and the picture that introduces each.

type Ranking = { name: string; width: number; from: string; to: string; sign: string; thing: string };
/**
 * Each key becomes part of the picture keys, so renaming one renames its pictures. A new row is
 * enough to get both badges and the cover. `sign` names the icon on the badge, `thing` the emoji
 * on the cover.
 */
const rankings: Record<string, Ranking> = {
  vnr500: { name: 'VNR500', width: 56, from: '#3B78DC', to: '#0E347F', sign: 'buildings-fill', thing: 'office-building' },
  profit500: { name: 'PROFIT500', width: 69, from: '#12B45C', to: '#00612B', sign: 'coins-fill', thing: 'money-bag' },
  fast500: { name: 'FAST500', width: 59, from: '#FF9233', to: '#CE5800', sign: 'lightning-fill', thing: 'rocket' },
  v1000: { name: 'V1000', width: 48, from: '#E35959', to: '#A52323', sign: 'star-fill', thing: 'classical-building' },
};

/**
 * Nothing measures the text, so `width` has to be chosen to suit the name: 48 for V1000, 69 for
 * PROFIT500. The text starts at 15, just right of the icon.
 */
const rankingBadge = ({ name, width, from, to, sign }: Ranking) =>
  picture(
    width,
    16,
    rect(0, 0, width, 16, 4, fade(from, to, 20)) +
      ph(sign, 8.5, 8, 9, '#FFE08A') +
      text(name, 15, 11.3, 8.6, c.white, { 'text-anchor': 'start', 'font-weight': 800 }),
  );

/**
 * The leaves lie on a bow: the middle one, at y -6, is shifted by 4, and the outer ones, at -52
 * and 40, by -11.64. A side of -1 moves the branch to the left and mirrors it through the negative
 * scale, while `scaleY` of 1 keeps it upright.
 */
const laurel = (side: 1 | -1) =>
  at(
    side * 74,
    0,
    [-52, -30, -6, 18, 40]
      .map((y, i) =>
        at(Math.abs(y + 6) * -0.34 + 4, y, path('M0 12C-9 6-9-6 0-13 9-6 9 6 0 12z', '#FFD978'), { rotate: 34 - i * 18, scale: 0.95 }),
      )
      .join(''),
    { scale: side, scaleY: 1 },
  );

/**
 * The white plate is 142 wide whatever the name. Names of more than seven characters therefore
 * drop from size 23 to 20: FAST500 has seven and keeps 23, PROFIT500 has nine and gets 20. The
 * ribbon comes before the plate, so only its ends show.
 */
const rankingCover = ({ name, from, to, thing }: Ranking) =>
  cover(
    343,
    228,
    fade(from, to, 60),
    rings(171, 104, 190) +
      circle(171, 98, 110, glow('#FFE9A866', '#FFE9A800')) +
      at(171, 228, town(c.white, to), { scale: 1.12, opacity: 0.12 }) +
      at(171, 92, laurel(-1) + laurel(1)) +
      circle(171, 88, 50, fade('#FFE9B0', '#F2B530')) +
      circle(171, 88, 43, fade('#FFF8E3', '#FFE3A1')) +
      emoji(thing, 171, 86, 54) +
      path('M82 152H261L248 172l13 20H82l13-20z', '#E0A021') +
      rect(100, 146, 142, 40, 8, c.white) +
      text(name, 171, 174, name.length > 7 ? 20 : 23, to, { 'font-weight': 900 }) +
      [
        [62, 40, 1],
        [286, 50, 1.3],
        [40, 120, 0.7],
        [308, 128, 0.8],
        [232, 22, 0.7],
      ]
        .map(([x = 0, y = 0, scale]) => at(x, y, sparkle('#FFE08A'), { scale }))
        .join(''),
  );

// How far at the front a candidate stands.

const top = (part: number, from: string, to: string, ribbon: string) =>
  picture(
    60,
    60,
    path('M17 32L10 57l11-4 7 7 6-22zM43 32l7 25-11-4-7 7-6-22z', ribbon) +
      ph('seal-fill', 30, 25, 58, to) +
      circle(30, 25, 19, fade(from, to)) +
      circle(30, 25, 19, 'none', { stroke: c.white, 'stroke-width': 1.6, opacity: 0.75 }) +
      text('TOP', 30, 19.5, 7.6, c.white, { 'font-weight': 800 }) +
      text(`${part}%`, 30, 33, 14, c.white, { 'font-weight': 900, 'letter-spacing': -0.5 }),
  );

/**
 * The sparkles keep to the edges, at x 334 and 335 of 343 or 8 below the top. Further decoration
 * has to do the same.
 */
const topGround = cover(
  343,
  88,
  fade('#17694F', '#0D4440', 15),
  rings(30, 30, 90, '#7CF5B0') +
    rings(330, 84, 90) +
    // Badge and text fill the middle.
    at(334, 11, sparkle('#FFE08A'), { scale: 0.5 }) +
    at(335, 76, sparkle('#7CF5B0'), { scale: 0.4 }) +
    at(80, 8, sparkle('#FFE08A'), { scale: 0.3 }),
);

// The job's page.

/** The town in the morning. The card with the job's title leaves the upper third free, the buttons its corners. */
const morning = cover(
  375,
  237,
  fade('#0BA555', '#8BE3B1', 80),
  circle(306, 64, 120, glow('#FFF3C988', '#FFF3C900')) +
    circle(306, 64, 19, '#FFE08A') +
    at(176, 210, town('#4CC587', '#74D7A4'), { scale: 1.5 }) +
    at(54, 54, cloud('#A9E6C6'), { scale: 0.9 }) +
    at(226, 40, cloud('#8FDDB4'), { scale: 0.6 }) +
    at(220, 226, town('#2EB86F', '#6BD79B'), { scale: 1.15 }) +
    path('M0 206Q190 176 375 208V237H0z', '#0C9A50'),
);

/** The same town at night, in the colours of the Plyx edition. */
const night = cover(
  375,
  237,
  fade('#182330', '#1E5A50', 80),
  circle(306, 64, 100, glow('#FBE7B866', '#FBE7B800')) +
    at(308, 64, path('M2-30a25 25 0 1 1-30 30 20 20 0 0 0 30-30z', '#FBE7B8'), { scale: 0.75 }) +
    [
      [40, 60],
      [96, 96],
      [150, 46],
      [206, 84],
      [246, 40],
      [356, 36],
      [62, 128],
      [180, 118],
      [346, 124],
    ]
      .map(([x = 0, y = 0], i) => circle(x, y, i % 3 ? 1.1 : 1.8, '#FBE7B8', { opacity: 0.8 }))
      .join('') +
    at(176, 210, town('#22494A', '#2E605C'), { scale: 1.5 }) +
    at(220, 226, town('#14363A', '#E9BE6A'), { scale: 1.15 }) +
    path('M0 206Q190 176 375 208V237H0z', '#0F2A30'),
);

/**
 * `sign` is the icon's name without its style, as the suffix is added here: `briefcase` becomes
 * `briefcase-duotone`.
 */
const fact = (sign: string) => picture(32, 32, circle(16, 16, 16, c.mintSoft) + ph(`${sign}-duotone`, 16, 16, 19, c.green));

/**
 * The confetti points lie 47 to 51 units from the centre at (54, 54), just outside the pale disc
 * of radius 46. A larger disc would run under them.
 */
const thanks = picture(
  108,
  108,
  circle(54, 54, 46, c.mintSoft) +
    circle(54, 54, 35, c.mint) +
    circle(54, 54, 26, fade('#2CCB7B', '#00A048')) +
    line('M42 55l8.5 8.5L67 46', c.white, 6.5) +
    confetti(
      [
        [12, 30, 20],
        [98, 36, -30],
        [88, 92, 30],
        [20, 88, 0],
        [56, 6, 40],
        [100, 66, 10],
        [6, 60, 60],
      ],
      7,
    ),
);

/** A ribbon with a bolt, for jobs whose employer answers at once. */
const flash = (width: number, height: number, glitter: boolean) => {
  // The ribbon and the bolt scale with the size. At 24 by 33.76 the tails end at y 32.4, the notch
  // is at 27 and the bolt has size 20. The sparkles keep fixed scales and would crowd the small
  // ribbon, so `glitter` is off there.
  const [w, h] = [width, height];
  return picture(
    width,
    height,
    path(`M0 0H${w}V${h * 0.96}L${w / 2} ${h * 0.8} 0 ${h * 0.96}z`, fade('#1B8CFF', '#003E86')) +
      path(`M0 0H${w}V${h * 0.08}H0z`, c.white, { opacity: 0.22 }) +
      ph('lightning-fill', w / 2, h * 0.41, w * 0.84, '#FFD43B') +
      (glitter ? at(w * 0.18, h * 0.18, sparkle(c.white), { scale: 0.9 }) + at(w * 0.84, h * 0.62, sparkle(c.white), { scale: 0.7 }) : ''),
  );
};

/**
 * Both buildings run down to y 180, and the green ground is painted over their feet. The plants
 * come after the ground so that they stand on it. The windows follow each building's own left
 * edge, 140 and 204, and have to be moved along with it.
 */
const company = cover(
  375,
  180,
  fade('#BFEFD5', '#E9FBF1'),
  circle(300, 56, 24, '#FFE08A') +
    at(70, 46, cloud()) +
    at(230, 34, cloud(), { scale: 0.7 }) +
    at(120, 168, town('#A0E5BF', '#C9F5DC'), { scale: 1.2 }) +
    at(292, 168, town('#A0E5BF', '#C9F5DC'), { scale: 1.1 }) +
    rect(140, 50, 64, 130, 6, fade('#2CCB7B', '#00994A')) +
    rect(204, 82, 48, 98, 6, '#0B8547') +
    [0, 1, 2, 3, 4].map(r => [0, 1, 2].map(i => rect(149 + i * 17, 62 + r * 19, 11, 11, 2, '#D9FBE7')).join('')).join('') +
    [0, 1, 2, 3].map(r => [0, 1].map(i => rect(212 + i * 18, 94 + r * 18, 11, 10, 2, '#7FDDA9')).join('')).join('') +
    path('M0 166Q190 150 375 166V180H0z', '#6FD9A0') +
    at(118, 174, plant(), { scale: 0.5 }) +
    at(276, 174, plant(), { scale: 0.42 }),
);

/**
 * The blue sheet is painted first and peeks out behind the other. The white disc is 3.5 larger
 * than the green one, which leaves a rim that separates the button from the paper.
 */
const upload = picture(
  128,
  128,
  ellipse(66, 118, 50, 6, c.forest, { opacity: 0.12 }) +
    at(30, 4, at(0, 0, paper(c.blue), { rotate: 7 }), { scale: 0.76 }) +
    at(16, 10, paper(), { scale: 0.82 }) +
    circle(98, 92, 21, c.white) +
    circle(98, 92, 17.5, fade('#2CCB7B', '#00A048')) +
    line('M98 100V85M91 91.5L98 84.5l7 7', c.white, 4) +
    at(112, 22, sparkle(), { scale: 0.9 }),
);

/**
 * `flatMap` joins the three pairs of each ranking into one flat list, 12 for the four rows, as
 * `Object.fromEntries` expects. The declared return type keeps each pair a tuple; without it they
 * would be inferred as plain arrays of mixed values.
 */
const rankingPictures = Object.entries(rankings).flatMap(([key, ranking]): [string, Picture][] => {
  // Made once and used under two keys, so both names give the same object.
  const badge = rankingBadge(ranking);
  return [
    [`company_rating.${key}_badge`, badge],
    [`company_rating.${key}_badge_fit`, badge],
    [`company_rating.${key}_bg`, rankingCover(ranking)],
  ];
});

/**
 * The rankings are spread first, so a key written out below would win over an equal one from the
 * table. None clash at present, because only the table uses the prefix `company_rating`. The
 * number given to `top` is printed as a percentage and has to agree with its key.
 */
export const pictures: Record<string, Picture> = {
  ...Object.fromEntries(rankingPictures),
  'top_candidate_apply.box_bg': topGround,
  'top_candidate_apply.top5': top(5, '#FFD45E', '#EE9B0F', '#E0523D'),
  'top_candidate_apply.top10': top(10, '#FFB26B', '#F2711C', '#B3341F'),
  'top_candidate_apply.top20': top(20, '#3BD985', '#00A048', '#FFC83D'),
  'top_candidate_apply.top30': top(30, '#5AB8F8', '#286AC6', '#FFC83D'),
  'top_candidate_apply.top40': top(40, '#A98CF5', '#6D45D0', '#FFC83D'),
  'top_candidate_apply.top50': top(50, '#8FB0BC', '#4F7282', '#FFC83D'),
  'job_detail.default_cover': morning,
  'job_detail.plyx_default_cover': night,
  'job_detail.salary_icon': fact('currency-circle-dollar'),
  'job_detail.experience_icon': fact('briefcase'),
  'job_detail.location_icon': fact('map-pin'),
  'job_detail.fitness_icon': fact('target'),
  'job_detail.check_circle_highlight': thanks,
  'flash_job.big_badge': flash(109.49, 154, true),
  'flash_job.small_badge': flash(24, 33.76, false),
  'company_detail.default_cover': company,
  'uploadCV.doc_icon': upload,
};
