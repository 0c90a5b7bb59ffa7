import { emoji, ph } from '../kit/icons';
import { hats, mimzo } from '../kit/mimzo';
import { c } from '../kit/palette';
import { bar, card, cloud, paper, plant, shadow, sparkle } from '../kit/scene';
import { at, circle, fade, inside, line, type Picture, path, rect, text } from '../kit/shapes';

const scene = (svg: string): Picture => ({
  width: 300,
  height: 300,
  svg:
    circle(150, 148, 138, fade('#E3FAED', '#C8F4DA')) +
    at(56, 64, cloud(c.mint), { scale: 0.8 }) +
    at(256, 92, cloud(c.mint), { scale: 0.65 }) +
    shadow(150, 268, 210) +
    svg,
});

const portrait = (x: number, y: number, r: number, shirt: string, hair: string) =>
  inside(
    circle(x, y, r, c.white),
    circle(x, y, r, c.sky) +
      at(
        x,
        y,
        path('M-24 34C-24 14-12 8 0 8s24 6 24 26z', shirt) +
          rect(-4, 0, 8, 12, 3, c.skinDeep) +
          circle(0, -4, 10.5, c.skin) +
          path('M-12-3A12.5 12.5 0 0 1 12-6Q2-6-2-12-4-4-12-3z', hair) +
          circle(-3.5, -3, 1.3, c.ink) +
          circle(4, -3, 1.3, c.ink) +
          line('M-2 1.5Q.5 3.5 3 1.5', c.ink, 1.3),
        { scale: r / 26 },
      ),
  );

const profilePage = (width: number) =>
  card(0, 0, width, 176, 16) +
  path(`M0 16A16 16 0 0 1 16 0H${width - 16}a16 16 0 0 1 16 16V52H0z`, fade('#19C16A', '#008A5B', 15)) +
  circle(width / 2, 54, 27, c.white) +
  portrait(width / 2, 54, 24, c.coral, c.hair) +
  bar(width / 2 - 36, 88, 72, 8, c.ink) +
  bar(width / 2 - 24, 102, 48, 6) +
  [0, 1, 2]
    .map(i => rect(14 + i * ((width - 20) / 3), 120, (width - 44) / 3, 18, 9, [c.mintSoft, c.skyPale, c.cream][i] ?? c.mintSoft))
    .join('') +
  bar(14, 148, width - 28) +
  bar(14, 160, width - 60);

const page = scene(
  at(62, 58, profilePage(140), { rotate: -4 }) +
    at(216, 268, mimzo({ look: [-0.7, -0.4], mouth: 'grin', left: { to: [-92, -14], hand: 'point' } }), { scale: 0.78 }) +
    at(232, 50, sparkle(), { scale: 1.4 }) +
    at(40, 210, sparkle(c.leaf)),
);

const brand = scene(
  line('M92 268L150 120L208 268M110 224H190', '#C98F5C', 8) +
    card(78, 62, 144, 124, 8, '#FFF9EC') +
    rect(78, 62, 144, 124, 8, 'none', { stroke: '#C98F5C', 'stroke-width': 6 }) +
    portrait(150, 122, 44, c.blue, c.hair) +
    emoji('star', 196, 84, 28) +
    at(
      232,
      268,
      mimzo({
        eyes: 'wink',
        tie: c.coral,
        left: {
          to: [-90, -8],
          holds: at(-4, -14, rect(-3.5, -18, 7, 44, 3, '#C98F5C') + path('M-5-18h10l-2-14q-3-6-6 0z', c.coral), { rotate: -28 }),
        },
        right: { to: [70, 46], holds: '' },
      }),
      { scale: 0.66 },
    ) +
    at(48, 268, plant(), { scale: 1 }),
);

const connect = scene(
  line('M66 96Q122 80 134 164M238 92Q178 80 166 164M60 198Q90 166 132 190M246 192Q214 166 172 190', c.green, 3.5, {
    'stroke-dasharray': '1 9',
  }) +
    [
      [60, 104, '#7C6CF0'],
      [242, 98, c.coral],
      [54, 202, c.blue],
      [248, 196, c.yellowDeep],
    ]
      .map(
        ([x, y, shirt], i) =>
          circle(Number(x), Number(y), 31, c.white) + portrait(Number(x), Number(y), 27, String(shirt), i % 2 ? '#5B3A2E' : c.hair),
      )
      .join('') +
    at(84, 80, circle(0, 0, 11, c.green) + ph('eye-fill', 0, 0, 14, c.white)) +
    at(266, 74, circle(0, 0, 11, c.coral) + ph('heart-fill', 0, 0, 13, c.white)) +
    at(272, 172, circle(0, 0, 11, c.blue) + ph('chat-circle-fill', 0, 0, 13, c.white)) +
    at(150, 268, mimzo({ eyes: 'happy', mouth: 'grin', left: { to: [-88, 6], hand: 'open' }, right: { to: [88, 6], hand: 'open' } }), {
      scale: 0.7,
    }),
);

const insight = scene(
  at(
    64,
    52,
    card(0, 0, 172, 108, 14) +
      bar(16, 16, 60, 7, c.ink) +
      [34, 52, 44, 66]
        .map((height, i) => rect(20 + i * 24, 94 - height, 15, height, 5, [c.mint, c.fresh, c.leaf, c.green][i] ?? c.green))
        .join('') +
      circle(140, 62, 20, 'none', { stroke: c.sky, 'stroke-width': 9 }) +
      line('M140 42a20 20 0 0 1 17 31', c.blue, 9),
  ) +
    at(150, 268, mimzo({ wears: hats.glasses, look: [0, -0.8], mouth: 'smile', right: { to: [92, -16], hand: 'point' } }), { scale: 0.7 }) +
    emoji('light-bulb', 246, 176, 34, 12) +
    at(44, 190, sparkle()) +
    at(262, 60, sparkle(c.leaf)),
);

const start = scene(
  at(44, 96, paper(), { rotate: -8, scale: 1.1 }) +
    at(
      166,
      82,
      rect(0, 0, 106, 136, 10, c.white, { opacity: 0.7 }) +
        rect(0, 0, 106, 136, 10, 'none', { stroke: c.green, 'stroke-width': 3, 'stroke-dasharray': '9 7' }) +
        line('M53 44V78M36 61H70', c.green, 7),
      { rotate: 8 },
    ) +
    at(150, 270, mimzo({ look: [0, -0.8], mouth: 'small', left: { to: [-88, 0], hand: 'point' }, right: { to: [88, 0], hand: 'point' } }), {
      scale: 0.72,
    }) +
    at(150, 56, text('?', 0, 0, 46, c.yellowDeep, { 'font-weight': 900 }), { rotate: 8 }),
);

export const pictures: Record<string, Picture> = {
  'profileVelka.onboarding.1': page,
  'profileVelka.onboarding.2': brand,
  'profileVelka.onboarding.3': connect,
  'profileVelka.onboarding.4': insight,
  'profileVelka.onboarding.5': start,
};
