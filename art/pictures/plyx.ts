import { emoji, ph } from '../kit/icons';
import { hats, mimzo, type Pose } from '../kit/mimzo';
import { c } from '../kit/palette';
import { bar, card, confetti, heart, paper, phone, rings, shadow, sparkle, town } from '../kit/scene';
import { at, circle, cover, ellipse, fade, glow, inside, line, type Picture, path, picture, rect, text } from '../kit/shapes';

// The Plyx edition: night colours, mint light and a little gold.

/** The mark: an X that is a person who jumps. It is 48 wide and 60 high around (0, 0). */
export const plyxMark = (ink: string = c.white, other: string = c.leaf, head: string = c.gold) =>
  line('M18-12L-18 26', other, 12) + line('M-18-12L18 26', ink, 12) + circle(0, -20, 7.5, head);

/** The name with the mark as its last letter: 112 wide and 52 high from (0, 0). */
const word = (ink: string, other: string = c.leaf) =>
  text('Ply', 0, 41, 50, ink, { 'text-anchor': 'start', 'font-weight': 800, 'letter-spacing': -1.6 }) +
  at(94, 22.5, plyxMark(ink, other), { scale: 0.72 });

const wordLogo = (ink: string, other?: string) => picture(144, 54, at(16, 0, word(ink, other)));
const fullLogo = picture(
  150,
  52,
  at(31, 0, word(c.white), { scale: 0.78 }) +
    text('DÀNH CHO ỨNG VIÊN PRO', 75, 50.5, 8, c.goldSoft, { 'font-weight': 600, 'letter-spacing': 0.9 }),
);
const pill = picture(42, 18, rect(0, 0, 42, 18, 9, fade('#2E4A5E', '#14202C', 0)) + at(7.5, 3, word(c.white), { scale: 0.24 }));

const stars = (places: [number, number][], colour: string = c.goldSoft) =>
  places.map(([x, y], i) => circle(x, y, i % 3 ? 1.1 : 1.9, colour, { opacity: 0.75 })).join('');

/** The ground of whole screens, darker towards the middle where texts stand. */
const nightSky = (svg = '') =>
  cover(
    375,
    812,
    fade('#1F4A4A', '#14202C', 100),
    circle(340, 60, 240, glow('#33C17255', '#33C17200')) +
      circle(20, 760, 220, glow('#E9BE6A33', '#E9BE6A00')) +
      rings(340, 60, 240) +
      rings(20, 780, 190, c.gold) +
      // Titles stand in the middle.
      stars([
        [22, 90],
        [110, 50],
        [354, 130],
        [356, 240],
        [20, 262],
        [350, 330],
        [24, 420],
        [346, 470],
        [90, 560],
        [340, 620],
        [200, 700],
        [50, 660],
      ]) +
      svg,
    2,
  );

const splash = nightSky(
  at(188, 816, town('#33C172', '#14202C'), { scale: 1.25, opacity: 0.14 }) +
    at(306, 150, sparkle(c.gold), { scale: 1.2 }) +
    at(70, 196, sparkle('#7CF5B0'), { scale: 0.9 }),
);

const elegant = (pose: Pose = {}) => mimzo({ tie: c.ink, ...pose });

const jobCard = (sign: string, colour: string) =>
  card(-58, -22, 116, 44, 10) +
  rect(-50, -14, 28, 28, 8, colour) +
  ph(sign, -36, 0, 17, c.white) +
  bar(-14, -11, 58, 6, c.ink) +
  bar(-14, 1, 40, 5) +
  at(42, 8, sparkle(c.gold), { scale: 0.7 });

/** Light behind the figures of a slide. */
const stage = (x: number, y: number, rx: number, ry = rx) => ellipse(x, y, rx, ry, glow('#7CF5B066', '#7CF5B000'));

const selectedJobs = picture(
  236,
  174,
  stage(118, 87, 117, 87) +
    at(96, 34, jobCard('code-bold', c.blueDeep), { scale: 0.82, rotate: -4 }) +
    at(104, 80, jobCard('chart-line-up-bold', c.green), { scale: 0.98 }) +
    at(96, 130, jobCard('paint-brush-fill', c.coral), { scale: 0.82, rotate: 4 }) +
    shadow(188, 166, 70, '#000000', 0.25) +
    at(188, 166, elegant({ look: [-0.8, -0.1], left: { to: [-92, -4], hand: 'point' } }), { scale: 0.5 }) +
    at(216, 28, sparkle(c.gold), { scale: 1.1 }),
);

const speech = (width: number, fill: string, inner: string) =>
  rect(-width / 2, -17, width, 34, 15, fill) + path(`M${-width / 4} 14l-8 13 19-11z`, fill) + inner;

const recruiter = picture(
  100,
  100,
  inside(
    rect(0, 0, 100, 100, 0, c.white),
    rect(0, 0, 100, 100, 0, fade('#DCEFE9', '#A9D6C8')) +
      path('M12 108C12 78 28 67 50 67s38 11 38 41z', c.plyx) +
      path('M39 67h22L50 90z', c.white) +
      path('M47 71h6l-1.5 5 4 15-5.5 7-5.5-7 4-15z', c.green) +
      rect(43, 52, 14, 19, 7, c.skinDeep) +
      circle(50, 41, 18, c.skin) +
      path('M31 42C28 22 40 18 51 18s22 6 18 24c-3-7-6-11-10-13-8 5-20 3-25 6-2 2-2 5-3 7z', c.hair) +
      circle(44, 42, 2.2, c.ink) +
      circle(57, 42, 2.2, c.ink) +
      line('M46 50q4.5 4 9 0', c.ink, 2),
  ),
);

const contacted = picture(
  236,
  174,
  stage(118, 87, 117, 87) +
    at(
      28,
      12,
      phone(
        0,
        0,
        82,
        146,
        rect(0, 0, 70, 134, 13, fade('#E3FAED', '#B8F0D0')) +
          inside(circle(35, 40, 17, c.white), at(18, 23, recruiter.svg, { scale: 0.34 })) +
          bar(15, 66, 40, 6, c.ink) +
          bar(21, 77, 28, 5, c.fresh) +
          rect(9, 98, 52, 20, 10, c.green) +
          text('Kết nối', 35, 111.6, 9, c.white),
      ),
      { scale: 0.94 },
    ) +
    shadow(172, 166, 90, '#000000', 0.25) +
    at(172, 166, elegant({ eyes: 'happy', mouth: 'grin', right: { to: [90, -16], hand: 'open' } }), { scale: 0.56 }) +
    at(142, 34, speech(62, c.white, [-14, 0, 14].map(x => circle(x, 0, 4, c.green)).join('')), { scale: 0.95 }) +
    at(206, 46, speech(42, c.gold, at(0, 0, heart(c.white), { scale: 0.8 })), { scale: 0.85 }),
);

const different = picture(
  236,
  174,
  stage(118, 87, 117, 87) +
    path('M40 168L92 0H144L196 168z', fade('#FBE7B800', '#FBE7B888')) +
    ellipse(118, 164, 82, 9, c.gold, { opacity: 0.55 }) +
    at(
      118,
      163,
      elegant({
        eyes: 'stars',
        mouth: 'grin',
        wears: emoji('crown', 0, -72, 58),
        left: { to: [-92, -14], hand: 'open' },
        right: { to: [92, -14], hand: 'open' },
      }),
      { scale: 0.72 },
    ) +
    confetti(
      [
        [30, 40, 20],
        [52, 84, -30],
        [196, 36, 30],
        [214, 92, 0],
        [180, 70, 50],
        [22, 120, 10],
      ],
      9,
    ) +
    at(206, 22, sparkle(c.gold), { scale: 1.2 }) +
    at(24, 18, sparkle('#7CF5B0'), { scale: 0.9 }),
);

const ticket = at(
  0,
  0,
  path('M-50-28H50V-9a9 9 0 0 0 0 18V28H-50V9a9 9 0 0 0 0-18z', fade('#FFE9B0', '#E9BE6A', 20)) +
    line('M22-22V22', '#B98A34', 1.6, { 'stroke-dasharray': '3 5' }) +
    at(-14, -1, plyxMark(c.ink, '#1C7A4C', '#B98A34'), { scale: 0.62 }),
);

const invitation = cover(
  375,
  200,
  fade('#1F5A50', '#182330', 40),
  rings(250, 96, 170, c.gold) +
    stage(250, 110, 130) +
    stars([
      [30, 30],
      [90, 70],
      [140, 24],
      [196, 60],
      [340, 28],
      [356, 110],
      [24, 140],
    ]) +
    at(188, 206, town('#33C172', '#14202C'), { scale: 1.25, opacity: 0.16 }) +
    shadow(238, 190, 130, '#000000', 0.3) +
    at(
      238,
      191,
      elegant({
        mouth: 'grin',
        left: { to: [-98, 0], holds: at(-46, -18, ticket, { scale: 1.5, rotate: -10 }) },
        right: { to: [90, -20], hand: 'open' },
      }),
      { scale: 0.94 },
    ) +
    at(48, 62, sparkle('#7CF5B0'), { scale: 0.9 }) +
    at(338, 44, sparkle(c.gold), { scale: 1.3 }),
);

const benefits = cover(
  375,
  200,
  fade('#17594B', '#182330', 60),
  stage(188, 110, 150) +
    rings(188, 110, 180, c.gold) +
    stars([
      [30, 30],
      [70, 130],
      [120, 24],
      [250, 30],
      [340, 60],
      [330, 150],
    ]) +
    shadow(188, 188, 130, '#000000', 0.3) +
    at(
      188,
      189,
      elegant({ eyes: 'happy', mouth: 'grin', left: { to: [-94, -10], hand: 'open' }, right: { to: [94, -10], hand: 'open' } }),
      { scale: 0.86 },
    ) +
    [
      ['briefcase', 58, 70],
      ['bullseye', 92, 146],
      ['magic-wand', 318, 70],
      ['1st-place-medal', 284, 146],
    ]
      .map(
        ([thing, x, y]) =>
          circle(Number(x), Number(y), 27, c.white, { opacity: 0.13 }) +
          circle(Number(x), Number(y), 21, c.white, { opacity: 0.16 }) +
          emoji(String(thing), Number(x), Number(y), 29),
      )
      .join('') +
    at(188, 22, sparkle(c.gold), { scale: 1 }),
);

const desired = picture(
  268,
  185,
  ellipse(134, 104, 128, 76, c.mintSoft) +
    at(28, 30, at(0, 0, paper(), { rotate: -5 }), { scale: 0.98 }) +
    shadow(184, 176, 110) +
    at(184, 177, mimzo({ look: [-0.7, 0.1], left: { to: [-92, 0], holds: emoji('pencil', 0, -16, 62, 0) } }), { scale: 0.78 }) +
    at(232, 40, circle(0, 0, 22, c.white) + emoji('bullseye', 0, 0, 32)) +
    at(128, 22, circle(0, 0, 17, c.white) + emoji('money-bag', 0, 0, 23)) +
    at(20, 40, sparkle(), { scale: 0.9 }),
);

const soon = picture(
  133,
  126,
  circle(68, 62, 56, c.mintSoft) +
    ellipse(66, 114, 44, 5, c.forest, { opacity: 0.14 }) +
    at(60, 60, at(0, 0, jobCard('lock-key-fill', c.ink), { scale: 0.86 }), { rotate: -4 }) +
    emoji('briefcase', 92, 92, 46, 6) +
    emoji('crown', 40, 28, 32, -12) +
    at(112, 28, sparkle(c.yellow), { scale: 1.1 }),
);

const shieldShape = 'M0-70C22-56 44-50 68-50 70 8 52 52 0 78-52 52-70 8-68-50-44-50-22-56 0-70z';
const shield = (sign: string) =>
  path(shieldShape, fade('#FBE7B8', '#D9A441')) +
  at(0, 1, path(shieldShape, fade('#2CCB7B', '#00894A')), { scale: 0.86 }) +
  at(0, 1, inside(path(shieldShape, c.white), rect(0, -80, 80, 170, 0, '#006B38', { opacity: 0.25 })), { scale: 0.86 }) +
  sign;

const protect = picture(
  300,
  280,
  stage(150, 140, 150, 140) +
    rings(150, 138, 137, '#7CF5B0') +
    shadow(150, 264, 200, '#000000', 0.3) +
    at(104, 120, shield(ph('phone-call-fill', 0, -2, 66, c.white)), { scale: 1.2 }) +
    at(200, 264, elegant({ look: [-0.7, -0.2], left: { to: [-88, 0], hand: 'point' } }), {
      scale: 0.92,
    }) +
    at(254, 52, sparkle(c.gold), { scale: 1.6 }) +
    at(28, 48, sparkle('#7CF5B0'), { scale: 1.1 }) +
    at(24, 214, sparkle(c.gold), { scale: 0.8 }),
);

const verified = picture(
  318,
  300,
  stage(159, 150, 158, 150) +
    rings(159, 148, 147, '#7CF5B0') +
    shadow(159, 284, 210, '#000000', 0.3) +
    at(159, 112, shield(line('M-28 2L-8 22 30-20', c.white, 14)), { scale: 1.36 }) +
    at(
      159,
      284,
      elegant({ eyes: 'happy', mouth: 'grin', left: { to: [-94, -22], hand: 'open' }, right: { to: [94, -22], hand: 'open' } }),
      { scale: 0.74 },
    ) +
    confetti(
      [
        [40, 60, 20],
        [70, 26, -30],
        [250, 30, 30],
        [284, 76, 0],
        [30, 130, 50],
        [296, 150, 10],
        [50, 200, -20],
        [276, 210, 40],
        [210, 12, 0],
        [112, 8, 60],
      ],
      13,
    ) +
    at(286, 116, sparkle(c.gold), { scale: 1.4 }) +
    at(28, 100, sparkle(c.gold), { scale: 1 }),
);

const faces = ['pensive-face', 'neutral-face', 'slightly-smiling-face', 'smiling-face-with-heart-eyes'];
const asked = cover(
  343,
  160,
  fade('#1F5A50', '#182330', 40),
  rings(171, 120, 170, c.gold) +
    stage(171, 110, 110) +
    stars([
      [24, 64],
      [70, 96],
      [300, 92],
      [324, 60],
    ]) +
    at(
      171,
      176,
      elegant({ eyes: 'open', mouth: 'grin', legs: 'none', left: { to: [-98, -8], hand: 'open' }, right: { to: [98, -8], hand: 'open' } }),
      { scale: 0.7 },
    ) +
    faces.map((face, i) => emoji(face, [34, 84, 260, 310][i] ?? 0, [112, 126, 126, 112][i] ?? 0, 32, [-10, -4, 4, 10][i])).join(''),
);
const surveyGround = cover(
  343,
  160,
  fade('#1F5A50', '#182330', 20),
  rings(290, 90, 130, c.gold) +
    stars([
      [190, 24],
      [330, 20],
      [210, 140],
    ]) +
    at(188, 166, town('#33C172', '#14202C'), { scale: 1.1, opacity: 0.14 }),
);
const surveyFigure = picture(
  129,
  143,
  stage(64.5, 71, 64, 71) +
    at(
      64,
      140,
      elegant({
        look: [0.4, 0.4],
        mouth: 'smile',
        wears: hats.glasses,
        left: { to: [-44, 44], front: true },
        right: { to: [44, 44], front: true },
      }),
      { scale: 0.62 },
    ) +
    at(
      64,
      118,
      card(-24, -20, 48, 40, 6) +
        emoji('smiling-face-with-heart-eyes', -12, -8, 12) +
        bar(0, -11, 17, 5, c.green) +
        emoji('slightly-smiling-face', -12, 8, 12) +
        bar(0, 5, 17, 5),
    ) +
    circle(40, 120, 5.5, '#06B355') +
    circle(88, 120, 5.5, '#06B355') +
    emoji('star', 20, 24, 22, -14) +
    emoji('star', 108, 30, 18, 16) +
    at(64, 12, sparkle(c.gold), { scale: 0.8 }),
);

// What others praise a candidate for: five jewels, for a frame with six corners.

const hexagon = (r: number) => {
  const corners = Array.from(
    { length: 6 },
    (_, i) => `${(Math.sin((i * Math.PI) / 3) * r).toFixed(1)} ${(-Math.cos((i * Math.PI) / 3) * r).toFixed(1)}`,
  );
  return `M${corners.join('L')}z`;
};
const soft = (colour: string, width: number) => ({ stroke: colour, 'stroke-width': width, 'stroke-linejoin': 'round' });

type Praise = { sign: string; from: string; to: string; edge: string };
const praises: Record<string, Praise> = {
  professional: { sign: 'briefcase-fill', from: '#6CEDA6', to: '#069747', edge: '#04703A' },
  integrity: { sign: 'shield-check-fill', from: '#8CD6FF', to: '#2E86E0', edge: '#1C5FAE' },
  efficiently_communicate: { sign: 'chats-fill', from: '#FFE27A', to: '#F7A30A', edge: '#C27400' },
  good_capacity: { sign: 'rocket-launch-fill', from: '#FFC79C', to: '#FA7036', edge: '#C44A16' },
  quick_response: { sign: 'lightning-fill', from: '#6BB9EA', to: '#1461BA', edge: '#0C3F7E' },
};
const jewel = ({ sign, from, to, edge }: Praise): Picture => ({
  width: 168,
  height: 168,
  svg: at(
    84,
    84,
    path(hexagon(42), edge, soft(edge, 20)) +
      at(
        0,
        -3,
        path(hexagon(40), fade(from, to), soft(to, 12)) +
          path(hexagon(39), fade(from, to)) +
          path(hexagon(34), 'none', { ...soft(c.white, 2.4), opacity: 0.55 }),
      ) +
      at(0, -3, inside(path(hexagon(34), c.white), path('M-50-50H10L-34 50H-60z', c.white, { opacity: 0.16 }))) +
      at(0, 2, ph(sign, 0, 0, 46, edge), { opacity: 0.4 }) +
      ph(sign, 0, -3, 46, c.white) +
      at(27, -33, sparkle(c.white), { scale: 0.8 }),
    { scale: 1.5 },
  ),
});

const frame: Picture = {
  width: 216.436,
  height: 242.497,
  density: 2,
  svg: at(
    108.218,
    121.25,
    path(hexagon(104), '#0D3B35', { ...soft('#0D3B35', 14), 'fill-opacity': 0.55 }) +
      path(hexagon(108), 'none', soft('#E9BE6A', 5)) +
      path(hexagon(96), 'none', { ...soft('#7CF5B0', 2), opacity: 0.5 }) +
      path(hexagon(94), glow('#7CF5B055', '#7CF5B000')),
  ),
};

// What candidates give to employers: six round medals on a ribbon.

const medals: Record<string, Praise> = {
  pro: { sign: 'briefcase-fill', from: '#6CEDA6', to: '#069747', edge: '#04703A' },
  feedback: { sign: 'chat-circle-dots-fill', from: '#98C1FF', to: '#138CD0', edge: '#0B5E8E' },
  heart: { sign: 'heart-fill', from: '#FF9BA1', to: '#EA1C28', edge: '#A50F19' },
  balance: { sign: 'scales-fill', from: '#B68DFF', to: '#8B45D9', edge: '#5F2A9C' },
  positive: { sign: 'smiley-fill', from: '#FFE27A', to: '#F7A30A', edge: '#C27400' },
  renew: { sign: 'lightbulb-fill', from: '#FFC79C', to: '#FA7036', edge: '#C44A16' },
};
const medal = ({ sign, from, to, edge }: Praise) =>
  picture(
    68,
    68,
    path('M18 0H32L40 26 28 30z', edge) +
      path('M50 0H36L28 26 40 30z', to) +
      ph('seal-fill', 34, 41, 60, edge) +
      ph('seal-fill', 34, 39.5, 57, to) +
      circle(34, 39.5, 18.5, fade(from, to)) +
      circle(34, 39.5, 18.5, 'none', { stroke: c.white, 'stroke-width': 1.5, opacity: 0.7 }) +
      ph(sign, 34, 39.5, 23, c.white),
  );

const grey = ({ sign }: Praise): Praise => ({ sign, from: '#D9E0E3', to: '#B4BFC4', edge: '#95A2A8' });
const faded = (one: Picture): Picture => ({ ...one, svg: `<g opacity="0.38">${one.svg}</g>` });

const tile = (stroke: string, fill: string, width: number, more = '') =>
  picture(92, 92, rect(width / 2 + 1, width / 2 + 1, 90 - width, 90 - width, 16, fill, { stroke, 'stroke-width': width }) + more);

const entries = (group: string, from: Record<string, Praise>, draw: (one: Praise) => Picture) =>
  Object.fromEntries(Object.entries(from).map(([key, one]): [string, Picture] => [`${group}.${key}`, draw(one)]));

export const pictures: Record<string, Picture> = {
  'plyx.logo': fullLogo,
  'plyx.logoWithoutText': wordLogo(c.white),
  'plyx.logoBlackWithoutText': wordLogo(c.plyxNight, c.green),
  'plyx.logoGreen': wordLogo(c.green, c.plyxNight),
  'plyx.rounded_badge': pill,
  'plyx.background': nightSky(),
  'plyx.splash': splash,
  'plyx.carousel1': selectedJobs,
  'plyx.carousel2': contacted,
  'plyx.carousel3': different,
  'plyx.register_plyx_banner': invitation,
  'plyx.banner_benefits_plyx': benefits,
  'plyx.banner_intro_update_desired_job': desired,
  'plyx.newFeature': soon,
  'plyx.employerAvatar': recruiter,
  'plyx.plyXProtect': protect,
  'plyx.kycSuccess': verified,
  'plyx.satisfaction_plyx_popup': asked,
  'plyx.bg_banner_survey_plyx': surveyGround,
  'plyx.survey_image_plyx': surveyFigure,
  ...entries('plyx.badge_candidate', praises, jewel),
  'plyx.badge_candidate.badge_polygon': frame,
  ...entries('plyx.disable_badge_candidate', praises, one => jewel(grey(one))),
  ...entries('medal.employer.active', medals, medal),
  ...entries('medal.employer.inactive', medals, one => faded(medal(one))),
  ...entries('medal.employer.disable', medals, one => medal(grey(one))),
  'medal.selectedBorder': tile(
    c.green,
    c.mintPale,
    2.4,
    circle(80, 12, 9.5, c.white) + circle(80, 12, 8, c.green) + line('M76.5 12l2.5 2.600L84 9.5', c.white, 1.9),
  ),
  'medal.defaultBorder': tile('#DCE5E1', c.white, 1.4),
  'medal.disableBorder': tile('#E6EAEC', '#F4F6F7', 1.4),
};
