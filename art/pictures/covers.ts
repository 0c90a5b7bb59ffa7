import { emoji, ph } from '../kit/icons';
import { hats, mimzo, mimzoEyes } from '../kit/mimzo';
import { c } from '../kit/palette';
import { arrows, cloud, leaf, rings, shadow, sparkle, town } from '../kit/scene';
import { at, circle, cover, ellipse, fade, glow, inside, line, type Picture, path, rect, text } from '../kit/shapes';

const title = (content: string, x: number, y: number, size: number, fill: string = c.white, weight = 800) =>
  text(content, x, y, size, fill, { 'text-anchor': 'start', 'font-weight': weight, 'letter-spacing': -0.2 });

/** Houses from edge to edge, on the lower one. */
const skyline = (width: number, height: number, houses: string, opacity: number) =>
  [0.25, 0.75].map(part => at(width * part, height, houses, { scale: width / 640, opacity })).join('');

const headerGround = cover(
  375,
  128,
  fade('#0B8F4C', '#0E5A45', 20),
  rings(330, 20, 120) + arrows(60, 30, 34, '#7CF5B0', 0.16) + skyline(375, 128, town('#FFFFFF', '#0E6B48'), 0.13),
);

const profileGround = cover(
  375,
  100,
  fade('#19C16A', '#008A5B', 15),
  rings(40, 10, 110) + rings(340, 110, 90) + arrows(300, 8, 26, '#FFFFFF', 0.22),
);

const suitableJobs = cover(
  375,
  110,
  fade('#00B14F', '#0E6F4B', 15),
  rings(318, 70, 100) +
    arrows(70, 34, 30, '#7CF5B0', 0.18) +
    at(250, 26, sparkle('#FFE08A'), { scale: 0.8 }) +
    at(356, 34, sparkle('#FFE08A'), { scale: 0.7 }),
);

const nearby = cover(
  343,
  112,
  fade('#D6F7E4', '#BDEFD3', 0),
  path('M150-10L210 60 180 130M210 60L343 20M250 120L290 38 270-10M343 84L232 96', 'none', {
    stroke: c.white,
    'stroke-width': 10,
    'stroke-linejoin': 'round',
  }) +
    path('M206-10Q236 30 300 30T343 52V-10z', '#BFE2FF', { opacity: 0.8 }) +
    rect(218, 66, 24, 18, 4, '#9FE3BC') +
    rect(300, 58, 28, 20, 4, '#9FE3BC') +
    rect(262, 52, 16, 14, 4, '#9FE3BC') +
    [
      [224, 38, c.coral, 'briefcase-fill'],
      [312, 36, c.blueDeep, 'code-bold'],
    ]
      .map(([x, y, fill, sign]) =>
        at(
          Number(x),
          Number(y),
          path('M0 22C-11 8-14 2-14-5a14 14 0 0 1 28 0C14 2 11 8 0 22z', String(fill)) +
            circle(0, -5, 9.5, c.white) +
            ph(String(sign), 0, -5, 12, String(fill)),
        ),
      )
      .join('') +
    shadow(272, 106, 70) +
    at(272, 107, mimzo({ look: [-0.8, -0.2], left: { to: [-90, 0], hand: 'point' } }), { scale: 0.46 }) +
    title('Việc làm quanh bạn', 18, 42, 17, c.forest) +
    title('Gần nhà, đỡ kẹt xe', 18, 62, 12.5, c.greenDeep, 500) +
    rect(18, 74, 88, 24, 12, c.green) +
    text('Xem bản đồ', 62, 90, 11.5, c.white),
);

const policy = cover(
  343,
  168,
  fade('#00B14F', '#0B6B45', 25),
  rings(300, 120, 120) + arrows(196, 14, 26, '#FFFFFF', 0.12) + at(196, 130, sparkle('#FFE08A'), { scale: 0.7 }),
);

const lantern = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    line('M0-60V-16', '#E9BE6A', 1.8) +
      rect(-8, -18, 16, 5, 2, c.yellow) +
      ellipse(0, 0, 19, 15, '#E2362B') +
      ellipse(0, 0, 9, 15, '#F4574A') +
      rect(-8, 13, 16, 5, 2, c.yellow) +
      line('M-4 19V30M0 19V34M4 19V30', c.yellow, 1.8),
    { scale },
  );

const blossom = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    [0, 72, 144, 216, 288].map(angle => at(0, 0, ellipse(0, -7, 5, 6.5, '#FFD43B'), { rotate: angle })).join('') +
      circle(0, 0, 3.2, '#F08C00'),
    { scale, rotate: turn },
  );

const newYear = cover(
  343,
  192,
  fade('#E8402F', '#B3201D', 60),
  circle(250, 100, 120, glow('#FFB34788', '#FFB34700')) +
    rings(250, 100, 120, '#FFE3A1') +
    line('M343 8Q300 20 262 6M316 14Q300 36 276 38M0 184Q26 178 52 190', '#7A3B22', 5) +
    [
      [266, 8, 1],
      [292, 16, 1.3],
      [318, 12, 1.1],
      [280, 38, 1.1],
      [300, 30, 0.8],
      [12, 180, 1.1],
      [34, 182, 1],
      [54, 188, 0.8],
    ]
      .map(([x = 0, y = 0, s = 1], i) => blossom(x, y, s, i * 23))
      .join('') +
    lantern(180, 28, 0.75) +
    lantern(206, 14, 0.55) +
    shadow(256, 182, 130, '#5C0E0E', 0.3) +
    at(
      256,
      182,
      mimzo({
        eyes: 'happy',
        mouth: 'grin',
        tie: c.coral,
        wears: hats.palmLeaf,
        left: {
          to: [-92, 0],
          holds: at(-2, -14, rect(-14, -20, 28, 40, 4, '#FFD43B') + rect(-14, -20, 28, 13, 4, '#F5B800') + circle(0, -6, 5, '#E2362B'), {
            rotate: -14,
          }),
        },
        right: { to: [92, -16], hand: 'open' },
      }),
      { scale: 0.74 },
    ) +
    title('Năm mới,', 24, 72, 27, '#FFF3D0', 900) +
    title('việc mới!', 24, 104, 27, c.yellow, 900) +
    title('Lì xì cơ hội mỗi ngày', 24, 130, 13, '#FFE3C2', 500),
);

const demandGround = cover(
  375,
  300,
  fade('#C9F5DB', '#EDFCF3'),
  circle(188, 168, 132, c.white, { opacity: 0.45 }) +
    circle(188, 168, 96, c.white, { opacity: 0.5 }) +
    at(70, 90, cloud(), { scale: 1 }) +
    at(318, 124, cloud(), { scale: 0.8 }) +
    at(188, 286, town('#A6E8C3', '#D3F6E2'), { scale: 1.2, opacity: 0.7 }) +
    path('M0 262Q188 316 375 262V300H0z', c.white) +
    at(98, 150, sparkle()) +
    at(290, 74, sparkle(c.leaf), { scale: 0.9 }),
);

const alerts = cover(
  375,
  72,
  fade('#0E9F53', '#0E5F49', 0),
  rings(316, 40, 74) +
    at(322, 92, mimzo({ eyes: 'happy', legs: 'none', left: { to: [-94, -6], holds: emoji('bell', -2, -14, 52, -14) } }), { scale: 0.5 }) +
    title('Việc mới đến là báo ngay', 20, 33, 15.5) +
    title('Mimzo canh tin giúp bạn mỗi ngày', 20, 52, 12, '#CFF5DF', 500),
);

const searchArrow: Picture = {
  width: 141,
  height: 382,
  svg: [0, 1, 2, 3]
    .map(i =>
      path(`M70.5 ${10 + i * 88}L136 ${76 + i * 88}V${112 + i * 88}L70.5 ${50 + i * 88} 5 ${112 + i * 88}V${76 + i * 88}z`, c.white, {
        opacity: 0.2 - i * 0.04,
      }),
    )
    .join(''),
};

const loginArrow: Picture = { width: 375, height: 240, svg: arrows(76, 20, 62, c.green, 0.2) + arrows(298, -20, 84, c.green, 0.13) };
const corner = (mirror: 1 | -1): Picture => ({
  width: 150,
  height: 130,
  svg: inside(
    rect(0, 0, 150, 130, 0, c.white),
    at(
      mirror === 1 ? 0 : 150,
      130,
      circle(0, 0, 104, c.mintSoft) +
        circle(0, 0, 70, c.mint, { opacity: 0.7 }) +
        at(34, 4, leaf(c.leaf), { rotate: 24, scale: 1.5 }) +
        at(56, 6, leaf(c.fresh), { rotate: 46, scale: 1.1 }) +
        at(14, 4, leaf(c.green), { rotate: 2, scale: 1.9 }) +
        circle(92, -62, 5, c.yellow) +
        circle(112, -26, 3.5, c.leaf),
      { scale: mirror, scaleY: 1 },
    ),
  ),
});

const accountGround = cover(375, 102, fade('#223445', '#14463A', 15), rings(330, 10, 110, '#E9BE6A') + arrows(60, 22, 26, '#33E08A', 0.2));
const unfinished = cover(
  343,
  220,
  fade('#0A5C3B', '#0F3539', 35),
  // The score stands at the top right, in a green that needs a dark ground.
  rings(312, 24, 120, '#062420') + arrows(292, 120, 34, '#7CF5B0', 0.14),
);
const employerGround = cover(
  375,
  86,
  fade('#BDF0D3', '#7EDDA8', 10),
  rings(60, 90, 90) + skyline(375, 90, town('#FFFFFF', '#A5E7C2'), 0.5) + at(196, 24, sparkle(c.white), { scale: 0.8 }),
);
const findJob = cover(
  375,
  88,
  fade('#D9F8E6', '#B5EFCE', 10),
  rings(300, 40, 90) + at(292, 96, mimzoEyes({ look: [-0.6, 0.3] }), { scale: 0.5 }) + at(246, 26, sparkle(), { scale: 0.7 }),
);

export const pictures: Record<string, Picture> = {
  headerBg: headerGround,
  'survey.header': headerGround,
  home_background_title: profileGround,
  header_suitable_jobs_cover: suitableJobs,
  bannerLocation: nearby,
  banner_update_term_policy: policy,
  banner_seasonal: newYear,
  bg_splash_survey_job_demand: demandGround,
  banner_survey_job_demand: demandGround,
  'job_notification.banner': alerts,
  home_searchbox_arrow: searchArrow,
  'login.arrowDecor': loginArrow,
  'login.bottomLeftDecor': corner(1),
  'login.bottomRightDecor': corner(-1),
  'account_setting.header_cover': accountGround,
  'account_setting.non_completed_profile_cover': unfinished,
  'linkra.taCover': employerGround,
  'modal_find_job.bg_header': findJob,
};
