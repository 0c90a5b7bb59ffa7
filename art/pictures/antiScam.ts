import { emoji, ph } from '../kit/icons';
import { mimzo } from '../kit/mimzo';
import { c } from '../kit/palette';
import { bar, card, cloud, phone, shadow, town } from '../kit/scene';
import { at, circle, ellipse, fade, inside, line, type Picture, path, rect, text } from '../kit/shapes';

/** A sign that something is wrong. */
const warning = (x: number, y: number, size = 30) =>
  at(
    x,
    y,
    path('M0-13L15 12H-15z', c.coral, { stroke: c.coral, 'stroke-width': 7, 'stroke-linejoin': 'round' }) +
      line('M0-6V3', c.white, 4) +
      circle(0, 9, 2.4, c.white),
    { scale: size / 36 },
  );

const scene = (svg: string): Picture => ({
  width: 260,
  height: 170,
  svg: ellipse(130, 84, 122, 76, '#FFF0EA') + shadow(130, 157, 170, c.ink, 0.1) + svg,
});

const vague = scene(
  at(
    44,
    22,
    card(0, 0, 104, 122, 12) +
      rect(12, 14, 22, 22, 6, c.greySoft) +
      text('?', 23, 31, 17, c.slate) +
      bar(42, 17, 48, 6, c.slate) +
      bar(42, 29, 30, 5) +
      line('M14 56q6-8 12 0t12 0 12 0 12 0 12 0M14 74q6-8 12 0t12 0 12 0M14 92q6-8 12 0t12 0 12 0 12 0', c.grey, 3.5),
    { rotate: -5 },
  ) +
    at(184, 158, mimzo({ look: [-0.9, -0.2], mouth: 'flat', left: { to: [-26, 30], bend: 26, front: true, hand: 'point' } }), {
      scale: 0.66,
    }) +
    warning(146, 36),
);

const bait = scene(
  line('M176-4V34q0 24-18 24-14 0-14-13', c.slate, 5) +
    path('M137 49l7-13 7 13z', c.slate) +
    emoji('money-bag', 170, 76, 62) +
    emoji('money-with-wings', 228, 48, 38, 12) +
    emoji('coin', 216, 118, 24) +
    at(
      78,
      158,
      mimzo({
        eyes: 'wide',
        mouth: 'round',
        look: [0.9, -0.3],
        left: { to: [-88, 10], hand: 'open' },
        right: { to: [86, 6], hand: 'open' },
      }),
      { scale: 0.66 },
    ) +
    warning(228, 142),
);

const pay = scene(
  phone(
    96,
    12,
    78,
    142,
    rect(0, 0, 66, 130, 13, '#FFE4DC') +
      at(33, 42, circle(0, 0, 18, c.coral) + ph('download-simple-bold', 0, 0, 20, c.white)) +
      card(7, 72, 52, 18, 6) +
      text('Nạp tiền', 33, 84.5, 9, c.coralDeep) +
      bar(13, 100, 40, 5, c.white) +
      bar(13, 110, 28, 5, c.white),
  ) +
    emoji('money-with-wings', 46, 62, 46, -14) +
    emoji('coin', 62, 116, 28) +
    at(212, 158, mimzo({ look: [-0.9, -0.1], mouth: 'sad', left: { to: [-82, -14], hand: 'open' } }), { scale: 0.56 }) +
    warning(178, 26),
);

const fee = scene(
  at(
    92,
    146,
    rect(-52, -74, 104, 74, 12, fade('#FFB15C', '#F2844B')) +
      rect(-26, -60, 52, 8, 4, '#8C3F1E') +
      text('Phí giữ chỗ', 0, -22, 14, c.white, { 'font-weight': 800 }),
  ) +
    inside(
      rect(66, 0, 52, 90, 0, c.white),
      at(92, 66, rect(-20, -26, 40, 62, 4, '#3DAE6B') + rect(-15, -21, 30, 52, 2, '#8ED8A9') + circle(0, 0, 8, '#3DAE6B')),
    ) +
    emoji('coin', 42, 44, 26, -12) +
    emoji('coin', 140, 32, 22, 12) +
    at(
      200,
      158,
      mimzo({
        eyes: 'calm',
        mouth: 'flat',
        look: [-0.9, 0],
        left: { to: [-14, 40], bend: 22, front: true },
        right: { to: [14, 40], bend: 22, front: true },
      }),
      { scale: 0.62 },
    ) +
    warning(144, 62, 26),
);

const papers = scene(
  at(
    36,
    24,
    card(0, 0, 92, 116, 8) +
      text('HỢP ĐỒNG', 46, 20, 10.5, c.slate, { 'font-weight': 800 }) +
      [32, 38, 44, 50, 56, 62, 68, 74].map((y, i) => bar(12, y, i % 3 === 2 ? 46 : 68, 2.6, c.grey)).join('') +
      line('M12 96H42', c.coral, 2) +
      line('M14 92q5-10 8 0t8-2 8 0', c.blueDeep, 2.4),
    { rotate: -5 },
  ) +
    at(
      112,
      86,
      card(0, 0, 78, 50, 8, '#DDF0FF') +
        rect(8, 12, 20, 26, 4, '#9CCBF5') +
        circle(18, 21, 5, c.white) +
        bar(34, 13, 34, 4.5, c.blueDeep) +
        bar(34, 22, 28, 4, '#9CCBF5') +
        bar(34, 30, 32, 4, '#9CCBF5'),
      { rotate: 6 },
    ) +
    at(
      178,
      142,
      rect(-13, -8, 26, 22, 6, c.yellow) +
        path('M-8-8v-7a8 8 0 0 1 16 0v7', 'none', { stroke: c.slate, 'stroke-width': 4.5 }) +
        circle(0, 2, 3.2, c.ink),
    ) +
    at(
      214,
      158,
      mimzo({
        eyes: 'sad',
        mouth: 'flat',
        look: [-0.9, 0],
        left: { to: [-14, 40], bend: 22, front: true },
        right: { to: [14, 40], bend: 22, front: true },
      }),
      { scale: 0.54 },
    ) +
    warning(152, 44),
);

const place = scene(
  inside(
    ellipse(130, 86, 122, 76, c.white),
    rect(0, 0, 260, 170, 0, fade('#3C4F68', '#6E7E95')) +
      circle(206, 42, 18, '#FFE7A3') +
      at(150, 160, town('#2C3B50', '#3C4F68'), { scale: 0.9 }) +
      rect(0, 146, 260, 40, 0, '#24313F'),
  ) +
    at(
      176,
      148,
      path('M-34 0V-58L0-82 34-58V0z', '#8B6F63') +
        path('M-42-54L0-86 42-54', 'none', {
          stroke: '#5C463D',
          'stroke-width': 9,
          'stroke-linecap': 'round',
          'stroke-linejoin': 'round',
        }) +
        rect(-10, -32, 20, 32, 3, '#3B2C27') +
        rect(-26, -48, 13, 13, 2, '#FFE08A') +
        line('M-28-50L-12-36', '#5C463D', 3) +
        rect(14, -48, 13, 13, 2, '#4A3A34'),
    ) +
    at(
      176,
      44,
      path('M0 24C-12 9-15 3-15-5a15 15 0 0 1 30 0C15 3 12 9 0 24z', c.coral) + text('?', 0, 2, 17, c.white, { 'font-weight': 900 }),
    ) +
    at(
      76,
      158,
      mimzo({
        eyes: 'wide',
        mouth: 'flat',
        look: [0.9, -0.2],
        left: { to: [-14, 40], bend: 22, front: true },
        right: { to: [14, 40], bend: 22, front: true },
      }),
      { scale: 0.62 },
    ) +
    at(226, 66, cloud('#8E9DB2'), { scale: 0.5 }),
);

export const pictures: Record<string, Picture> = {
  'antiScam.pic_1': vague,
  'antiScam.pic_2': bait,
  'antiScam.pic_3': pay,
  'antiScam.pic_4': fee,
  'antiScam.pic_5': papers,
  'antiScam.pic_6': place,
};
