import { emoji, ph } from '../kit/icons';
import { hats, mimzo, mimzoEyes, mimzoFace, type Pose } from '../kit/mimzo';
import { c } from '../kit/palette';
import { bar, card, cloud, heart, lifted, phone, shadow, sparkle } from '../kit/scene';
import { at, circle, ellipse, fade, inside, line, path, picture, rect, sticker, text } from '../kit/shapes';

/** Mimzo before a soft round ground, 160 by 160; `behind` and `before` hold the things around. */
const portrait = (
  pose: Pose,
  {
    behind = '',
    before = '',
    scale = 0.72,
    ground = c.mintSoft,
    x = 80,
  }: { behind?: string; before?: string; scale?: number; ground?: string; x?: number } = {},
) => picture(160, 160, circle(80, 78, 68, ground) + behind + shadow(x, 146, 110) + at(x, 146, mimzo(pose), { scale }) + before);

/** A speech bubble around (0, 0); its tail hangs at the lower left, or at the lower right when mirrored. */
const bubble = (width: number, height: number, fill: string = c.white) =>
  rect(-width / 2, -height / 2, width, height, Math.min(16, height / 2), fill) +
  path(`M${-width / 4 - 6} ${height / 2 - 3}l-6 13 18-12z`, fill);

const question = (x: number, y: number, size: number, fill: string, turn: number) =>
  at(x, y, text('?', 0, size * 0.36, size, fill, { 'font-weight': 900 }), { rotate: turn });

const rateTile = picture(
  150,
  150,
  inside(
    rect(0, 0, 150, 150, 14, c.white),
    rect(0, 0, 150, 150, 0, fade('#E3FAED', '#BDF2D4')) +
      circle(75, 84, 58, c.white, { opacity: 0.5 }) +
      at(75, 158, mimzo({ eyes: 'stars', mouth: 'grin', left: { to: [-88, -24], hand: 'open' }, right: { to: [88, -24], hand: 'open' } }), {
        scale: 0.74,
      }) +
      [0, 1, 2, 3, 4].map(i => emoji('star', 23 + i * 26, [30, 21, 18, 21, 30][i] ?? 20, 21, (i - 2) * 9)).join(''),
  ),
);

const choose = portrait(
  {
    eyes: 'open',
    look: [0.5, -0.7],
    mouth: 'small',
    right: { to: [26, 30], bend: 26, front: true, hand: 'point' },
    left: { to: [-80, 50] },
  },
  {
    x: 66,
    scale: 0.64,
    before:
      lifted(86, 8, 64, 36, 16, 3) +
      at(118, 26, bubble(64, 36)) +
      circle(104, 26, 11, c.green) +
      ph('check-bold', 104, 26, 12, c.white) +
      circle(132, 26, 11, c.coral) +
      ph('x-bold', 132, 26, 12, c.white),
  },
);

const greeting = portrait(
  { eyes: 'happy', mouth: 'grin', right: { to: [94, -22], hand: 'open' }, lean: -4 },
  {
    before:
      at(28, 38, sparkle(c.yellow), { scale: 1.1 }) +
      at(18, 62, sparkle(c.leaf), { scale: 0.6 }) +
      at(132, 26, heart(), { scale: 0.75, rotate: 14 }),
  },
);

const lookup = portrait(
  { look: [0.5, 0.1], mouth: 'small', right: { to: [82, 12], bend: 20 } },
  {
    x: 72,
    before: at(
      97,
      59,
      line('M18 19l20 22', c.yellowDeep, 9) +
        circle(0, 0, 26, c.white) +
        circle(0, 0, 26, c.sky, { 'fill-opacity': 0.35 }) +
        ellipse(2, 2, 17, 19, c.ink) +
        circle(-4, -6, 7, c.white) +
        circle(8, 10, 3.4, c.white) +
        circle(0, 0, 26, 'none', { stroke: c.ink, 'stroke-width': 5 }) +
        line('M-17-8a19 19 0 0 1 9-10', c.white, 3) +
        circle(33, 36, 7.5, '#05A950'),
    ),
  },
);

const asking = portrait(
  { look: [-0.4, -0.9], mouth: 'round', right: { to: [24, 34], bend: 22, front: true, hand: 'point' } },
  { before: question(26, 44, 34, c.yellowDeep, -16) + question(134, 36, 42, c.green, 14) + question(112, 14, 22, c.blue, 4) },
);

const emptyCv = portrait(
  { eyes: 'sad', look: [0, 0.8], mouth: 'flat', left: { to: [-40, 46], front: true }, right: { to: [40, 46], front: true } },
  {
    before:
      at(
        56,
        102,
        card(0, 0, 48, 42, 5) +
          bar(8, 9, 20, 4, c.mint) +
          rect(8, 18, 32, 16, 3, 'none', { stroke: c.grey, 'stroke-dasharray': '3 3', 'stroke-width': 1.4 }),
      ) +
      circle(53, 122, 6, c.green) +
      circle(107, 122, 6, c.green),
  },
);

const broken = portrait(
  { eyes: 'dizzy', mouth: 'flat', left: { to: [-86, 16], bend: -10 }, right: { to: [86, 16], bend: -10 } },
  {
    ground: '#FFE9E4',
    before:
      line('M0 104Q12 96 16 92', c.slate, 4) +
      rect(10, 78, 15, 13, 3, c.ink, { transform: 'rotate(24 17 85)' }) +
      line('M20 76l4-7M27 79l4-7', c.ink, 3) +
      line('M160 76Q150 84 144 90', c.slate, 4) +
      rect(132, 90, 16, 13, 3, c.coral, { transform: 'rotate(38 140 96)' }) +
      emoji('high-voltage', 80, 14, 24) +
      emoji('dizzy', 36, 34, 20) +
      emoji('dizzy', 126, 34, 20),
  },
);

const maintain = picture(
  240,
  180,
  ellipse(120, 92, 108, 78, c.mintSoft) +
    at(200, 52, cloud(c.mint), { scale: 0.7 }) +
    emoji('gear', 40, 58, 40) +
    emoji('gear', 64, 34, 24, 20) +
    shadow(120, 164, 200) +
    at(
      112,
      164,
      mimzo({ wears: hats.helmet, eyes: 'open', look: [0.5, 0], right: { to: [90, -6], holds: emoji('wrench', 8, -16, 64, 84) } }),
      { scale: 0.86 },
    ) +
    at(
      26,
      164,
      path('M-5-46h10L17-6h-34z', c.coral) + path('M-9.5-31h19l3.6 12h-26.2z', c.white) + rect(-22, -7, 44, 7, 3.5, c.coralDeep),
    ) +
    at(
      204,
      164,
      rect(-30, -40, 60, 18, 5, c.yellow) +
        inside(rect(-30, -40, 60, 18, 5, c.white), line('M-26-18l14-26M-6-18l14-26M14-18l14-26', c.ink, 7)) +
        line('M-20-22V-3M20-22V-3', c.slate, 5),
    ),
);

const listen = picture(
  188,
  170,
  shadow(90, 160, 130, c.forest, 0.18) +
    at(
      88,
      160,
      mimzo({
        wears: hats.headset,
        look: [0.5, -0.3],
        mouth: 'soft',
        left: { to: [-30, 42], front: true },
        right: { to: [30, 42], front: true },
      }),
      { scale: 0.88 },
    ) +
    [-1, 1]
      .map(side =>
        at(88 + side * 82, 84, line('M0-8Q5 0 0 8', c.yellow, 4) + line('M8-15Q17 0 8 15', c.yellow, 4, { opacity: 0.6 }), {
          scale: side,
          scaleY: 1,
        }),
      )
      .join(''),
);

const like = picture(
  150,
  150,
  sticker(2.4, at(68, 144, mimzo({ eyes: 'wink', mouth: 'grin', right: { to: [90, 4], hand: 'thumb', bend: 16 } }), { scale: 0.76 })) +
    at(14, 22, sparkle(c.yellow), { scale: 0.9 }) +
    at(130, 30, sparkle(c.yellow), { scale: 0.9 }),
);

const happy = picture(
  60,
  75,
  at(30, 66, mimzo({ eyes: 'happy', mouth: 'grin', legs: 'jump', left: { to: [-74, -50], bend: 4 }, right: { to: [74, -50], bend: 4 } }), {
    scale: 0.345,
  }) +
    shadow(30, 72.5, 30) +
    at(7, 12, sparkle(c.yellow), { scale: 0.45 }) +
    at(53, 10, sparkle(c.yellow), { scale: 0.45 }),
);

const tablet = picture(
  103,
  132,
  sticker(
    1.8,
    at(51, 126, mimzo({ look: [0, 0.9], mouth: 'smile', left: { to: [-38, 42], front: true }, right: { to: [38, 42], front: true } }), {
      scale: 0.56,
    }),
  ) +
    rect(27, 92, 48, 34, 5, c.ink) +
    rect(30, 95, 42, 28, 3, c.white) +
    bar(35, 101, 22, 3.5, c.green) +
    bar(35, 108, 32, 3) +
    bar(35, 114, 26, 3) +
    circle(28, 110, 5.5, '#06B355') +
    circle(74, 110, 5.5, '#06B355') +
    at(16, 18, sparkle(c.yellow), { scale: 0.8 }) +
    at(88, 14, sparkle(c.white), { scale: 0.6 }),
);

const running = picture(
  64,
  64,
  at(31, 55, mimzo({ legs: 'run', lean: 8, look: [0.9, 0], left: { to: [-82, 14], bend: -20 }, right: { to: [84, 0], bend: -24 } }), {
    scale: 0.31,
  }),
);

const pressHeart = picture(
  161,
  190,
  circle(80, 106, 74, c.mintSoft) +
    shadow(80, 181, 120) +
    at(80, 182, mimzo({ eyes: 'hearts', mouth: 'grin', left: { to: [-34, 34], front: true }, right: { to: [34, 34], front: true } }), {
      scale: 0.86,
    }) +
    at(
      80,
      140,
      path('M0 26C-24 9-31-2-31-13a15.5 15.5 0 0 1 31-4 15.5 15.5 0 0 1 31 4C31-2 24 9 0 26z', fade('#FF8D7A', '#F2604B')) +
        line('M-20-14a8 8 0 0 1 6-7', c.white, 4, { opacity: 0.8 }),
    ) +
    circle(50, 145, 8, '#06B355') +
    circle(110, 145, 8, '#06B355') +
    at(22, 44, heart(), { rotate: -16 }) +
    at(136, 30, heart(), { scale: 1.3, rotate: 14 }) +
    at(112, 14, heart(c.blush), { scale: 0.7 }) +
    at(42, 18, heart(c.blush), { scale: 0.8 }),
);

const logout = picture(
  200,
  160,
  ellipse(100, 84, 94, 70, c.mintSoft) +
    shadow(96, 147, 170) +
    rect(124, 34, 54, 114, 6, c.slate) +
    rect(130, 40, 42, 108, 4, fade('#FFE39A', '#FFC83D')) +
    path('M172 40l-20 9v99h20z', '#8C5A3C') +
    circle(157, 98, 3, c.yellow) +
    at(
      76,
      148,
      mimzo({
        eyes: 'sad',
        look: [0.3, 0.2],
        mouth: 'soft',
        left: { to: [-92, -16], hand: 'open' },
        right: { to: [80, 50], holds: emoji('briefcase', 4, 16, 56) },
      }),
      { scale: 0.72 },
    ),
);

const chat = picture(
  150,
  120,
  at(74, 118, mimzo({ eyes: 'happy', right: { to: [90, 0], hand: 'open' } }), { scale: 0.54 }) +
    at(122, 20, bubble(50, 30, c.green) + [-13, 0, 13].map(x => circle(x, 0, 4, c.white)).join('')) +
    at(24, 26, bubble(38, 26, c.yellow) + at(0, 0, heart(c.white), { scale: 0.8 }), { scale: -1, scaleY: 1 }),
);

const updateRocket = picture(
  240,
  180,
  ellipse(120, 94, 112, 78, c.mintSoft) +
    at(48, 50, cloud(c.mint), { scale: 0.8 }) +
    at(196, 124, cloud(c.mint), { scale: 0.9 }) +
    at(206, 46, sparkle()) +
    at(30, 106, sparkle(c.leaf), { scale: 0.7 }) +
    at(
      118,
      98,
      path('M-88-16Q-128-4-92 2-136 12-90 18z', c.yellow) +
        path('M-88-10Q-110 0-88 12z', c.coral) +
        path('M-62-22L-92-50-92-12zM-62 24L-92 50-92 14z', c.coralDeep) +
        path('M-90-20Q-20-38 40-30 88-20 112 2 88 24 40 32-20 38-90 22-96 0-90-20z', fade('#FFFFFF', '#D6E4EA')) +
        path('M62-26Q96-14 112 2 96 18 62 28 74 2 62-26z', c.coral) +
        circle(34, 2, 13, c.sky) +
        circle(34, 2, 13, 'none', { stroke: c.slate, 'stroke-width': 4 }) +
        at(
          -22,
          -12,
          mimzo({ eyes: 'stars', mouth: 'grin', legs: 'none', right: { to: [92, -20], hand: 'point' }, left: { to: [-82, 40] } }),
          { scale: 0.56 },
        ) +
        path('M-62-20Q-20-30 26-29 26-10 20-4-20-10-62-4z', c.white),
      { rotate: -18 },
    ),
);

const updating = picture(
  240,
  200,
  ellipse(128, 190, 104, 9, '#000000', { opacity: 0.2 }) +
    at(
      140,
      182,
      mimzo({
        look: [0, 0.9],
        mouth: 'small',
        left: { to: [-46, 44], front: true },
        right: { to: [46, 44], front: true },
        wears: hats.glasses,
      }),
      { scale: 0.8 },
    ) +
    rect(90, 134, 100, 54, 7, '#C9D6DC') +
    rect(90, 134, 100, 54, 7, fade('#FFFFFF00', '#17323B33')) +
    at(140, 160, circle(0, 0, 9, c.white) + at(0, 1, ph('arrow-down-bold', 0, -1, 12, c.green))) +
    rect(78, 186, 124, 8, 4, '#9FB2BB') +
    circle(92, 176, 7, '#06B355') +
    circle(188, 176, 7, '#06B355'),
);

const notifications = (width: number, height: number) =>
  picture(
    width,
    height,
    at(
      width / 2,
      height / 2,
      circle(0, 0, 72, c.mintSoft) +
        phone(
          -40,
          -66,
          80,
          138,
          rect(0, 0, 68, 126, 13, fade('#EAFBF1', '#C5F3D9')) +
            card(6, 24, 56, 26, 7) +
            circle(17, 37, 6.5, c.green) +
            bar(27, 31, 28, 4, c.slate) +
            bar(27, 39, 20, 4),
        ) +
        at(2, 72, inside(rect(-40, -100, 74, 94, 10, c.white), at(-2, 0, mimzo({ eyes: 'happy', legs: 'none' }), { scale: 0.4 }))) +
        at(
          46,
          -44,
          circle(0, 0, 21, c.yellow) +
            ph('bell-ringing-fill', 0, 0, 26, c.white, 12) +
            circle(15, -15, 8, c.coral) +
            text('1', 15, -11.5, 10, c.white),
        ) +
        at(-58, -22, sparkle(c.leaf)) +
        at(-50, 36, sparkle(), { scale: 0.8 }) +
        at(60, 18, sparkle(c.leaf), { scale: 0.7 }),
      { scale: Math.min(width, height) / 184 },
    ),
  );

const face = picture(
  56,
  56,
  inside(circle(28, 28, 28, c.white), rect(0, 0, 56, 56, 0, fade('#E3FAED', '#A9EDC7')) + at(28, 36, mimzoFace(), { scale: 0.32 })),
);

const eyes = picture(36, 36, at(18, 27, mimzoEyes({ look: [0.2, 0] }), { scale: 0.262 }));

const review = picture(
  300,
  200,
  ellipse(150, 108, 138, 82, c.mintSoft) +
    at(48, 58, cloud(c.mint), { scale: 0.8 }) +
    at(252, 76, cloud(c.mint), { scale: 0.7 }) +
    shadow(150, 184, 200) +
    at(
      118,
      184,
      mimzo({
        look: [0.8, -0.5],
        mouth: 'smile',
        right: {
          to: [92, 0],
          holds: at(
            4,
            -10,
            rect(-5, -30, 10, 46, 2, c.yellow) +
              path('M-5-29h10L0-42z', '#F6D9B0') +
              path('M-2-37h4l-2-5z', c.ink) +
              rect(-5, 12, 10, 8, 3, c.coral),
            { rotate: 30 },
          ),
        },
      }),
      { scale: 0.84 },
    ) +
    at(
      184,
      22,
      card(0, 0, 96, 66, 10) +
        [0, 1, 2, 3, 4].map(i => emoji('star', 15 + i * 16.5, 18, 14)).join('') +
        bar(10, 34, 76, 5) +
        bar(10, 46, 52, 5),
    ),
);

export const pictures = {
  mimzoRate: rateTile,
  confirm: choose,
  greeding: greeting,
  mimzo_lookup: lookup,
  mimzo_question: asking,
  mimzoEmptyCV: emptyCv,
  mimzo_error: broken,
  mimzo_maintain: maintain,
  mimzo_listen: listen,
  mimzo_mascot_like: like,
  mimzo_mascot_face: face,
  mimzo_happy: happy,
  mimzo_tablet: tablet,
  mimzoRun: running,
  mimzo_eyes: eyes,
  'mimzo_mascot.press_heart': pressHeart,
  'account_setting.mimzo_logout': logout,
  linkraMascot3: chat,
  update: updateRocket,
  updating,
  notification_permission: notifications(200, 180),
  notification_on_phone_screen_1: notifications(156, 156),
  emptyReview: review,
  // The older poses that say the same.
  emptyCVProfile: emptyCv,
  listUploadedCVEmpty: emptyCv,
  listCreatedCVEmpty: emptyCv,
  mimzo401: choose,
  exit: logout,
  apply: like,
  reportJobSuccess: like,
};
