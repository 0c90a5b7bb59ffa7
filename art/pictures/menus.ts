import { emoji, ph } from '../kit/icons';
import { hats, mimzo } from '../kit/mimzo';
import { c } from '../kit/palette';
import { rings, sparkle } from '../kit/scene';
import { at, circle, ellipse, fade, inside, line, type Picture, path, picture, rect } from '../kit/shapes';
import { plyxMark } from './plyx';

const tool = (thing: string, from: string, to: string) =>
  picture(40, 40, rect(0, 0, 40, 40, 12, fade(from, to)) + emoji(thing, 20, 20, 25));

const row = (name: string, colour = '#4D5965') => picture(24, 24, ph(`${name}-duotone`, 12, 12, 23, colour));

/** A round button of the home page; the thing stands on a floor of its own colour. */
const feature = (thing: string, from: string, to: string) =>
  picture(56, 56, circle(28, 28, 28, fade(from, to)) + circle(28, 28, 21, c.white, { opacity: 0.45 }) + emoji(thing, 28, 28, 33));

/** The tip points at (x, y). */
const needle = (x: number, y: number, size: number, fill: string) =>
  at(x, y, path('M0 0C-11-14-16-20-16-29a16 16 0 0 1 32 0C16-20 11-14 0 0z', fill), { scale: size / 45 });

const marker = picture(
  40,
  48,
  ellipse(20, 45, 7, 2.4, c.ink, { opacity: 0.25 }) +
    needle(20, 45.5, 43, c.white) +
    needle(20, 43, 38, fade('#2CCB7B', '#00A048')) +
    circle(20, 18.4, 9.2, c.white) +
    ph('briefcase-fill', 20, 18.2, 12.5, c.green),
);

const pin = picture(
  40,
  40,
  ellipse(20, 37.5, 6, 2, c.ink, { opacity: 0.3 }) +
    line('M20 22V38', c.ink, 2.6) +
    circle(20, 13, 11.5, fade('#FF8D78', '#E0523D')) +
    circle(16.4, 9.6, 3.2, c.white, { opacity: 0.75 }),
);

/** The bar that opens a group of the home page: its title stands on the left, its things on the right. */
const sectionBanner = (from: string, to: string, things: string) =>
  picture(375, 48, inside(rect(0, 0, 375, 48, 0, c.white), rect(0, 0, 375, 48, 0, fade(from, to, 0)) + rings(322, 24, 62) + things));

/** Bars of sound, the highest in the middle. */
const wave = (x: number, heights: number[]) =>
  heights.map((height, i) => rect(x + i * 7, 24 - height / 2, 3.5, height, 1.75, c.white, { opacity: 0.35 })).join('');

/** The ground of a test's card: title and button stand on the left. */
const testCard = (from: string, to: string, things: string) =>
  picture(343, 128, inside(rect(0, 0, 343, 128, 0, c.white), rect(0, 0, 343, 128, 0, fade(from, to, 20)) + rings(268, 74, 92) + things));

export const pictures: Record<string, Picture> = {
  'tools.salary': tool('money-bag', '#FFF4D6', '#FFE3A1'),
  'tools.cv_library': tool('card-file-box', '#DDF0FF', '#B5DCFF'),
  'tools.cv_introduce': tool('memo', '#FFE9E2', '#FFD0C2'),
  'tools.blog': tool('newspaper', '#E3FAED', '#B8F0D0'),
  'settings.logout': row('sign-out', '#DC2F2F'),
  'settings.building4': row('buildings'),
  'settings.key': row('key'),
  'settings.like': row('thumbs-up'),
  'settings.securitySafe': row('shield-check'),
  'settings.smsEdit': row('envelope-simple'),
  'settings.taskSquare': row('list-checks'),
  'settings.calling': row('phone-call'),
  'settings.chartSquare': row('chart-line-up', c.green),
  'settings.userTag': row('user-focus', c.green),
  'settings.lock': row('lock-key'),
  'homeIntroFeature.job': feature('briefcase', '#D8F9E6', '#9BE8BB'),
  'homeIntroFeature.company': feature('office-building', '#DDF0FF', '#A4D4FF'),
  'homeIntroFeature.podcast': feature('studio-microphone', '#EDE6FF', '#C7B5FB'),
  'homeIntroFeature.blog': feature('newspaper', '#FFF3CF', '#FFDB82'),
  'homeIntroFeature.tool': feature('toolbox', '#FFE7E0', '#FFBBA9'),
  'homeIntroFeature.cv': feature('page-facing-up', '#D9F5F7', '#96DEE3'),
  'homeIntroFeature.plyx': picture(
    56,
    56,
    circle(28, 28, 28, fade('#2E4A5E', '#14202C')) +
      at(28, 28, plyxMark(), { scale: 0.62 }) +
      at(45, 13, sparkle('#FFE08A'), { scale: 0.45 }),
  ),
  // Maps on iPhones take each file for one of the screen's own density, and draw it too large where it is not.
  'map.marker': { ...marker, density: [2, 3] },
  'map.pin': pin,
  section_banner_direction: sectionBanner(
    '#0E6F4B',
    '#00A04B',
    emoji('compass', 322, 24, 34) + at(282, 15, sparkle('#FFE08A'), { scale: 0.5 }) + at(358, 34, sparkle('#FFE08A'), { scale: 0.4 }),
  ),
  section_banner_podcast: sectionBanner(
    '#2B2A63',
    '#6A4FC4',
    wave(258, [8, 16, 26, 18, 10]) + wave(350, [12, 22, 14, 8]) + emoji('studio-microphone', 320, 24, 36),
  ),
  section_banner_successful_share: sectionBanner(
    '#0D5B46',
    '#12995A',
    emoji('trophy', 328, 25, 34) + emoji('speech-balloon', 288, 17, 20) + at(358, 12, sparkle('#FFE08A'), { scale: 0.55 }),
  ),
  section_banner_enhance_value: sectionBanner(
    '#16407F',
    '#3E86E0',
    emoji('rocket', 318, 23, 34) + at(346, 10, sparkle('#FFE08A'), { scale: 0.5 }) + at(356, 36, sparkle('#FFE08A'), { scale: 0.4 }),
  ),
  section_banner_tool: sectionBanner(
    '#0F3F52',
    '#2B8A9B',
    emoji('toolbox', 326, 25, 34) + emoji('gear', 288, 15, 16) + emoji('wrench', 290, 34, 15),
  ),
  test_card_mbti: testCard(
    '#00A04B',
    '#0E7F5C',
    emoji('performing-arts', 210, 36, 26, -10) +
      at(210, 92, sparkle('#FFE08A'), { scale: 0.7 }) +
      at(328, 26, sparkle('#FFE08A'), { scale: 0.8 }) +
      at(270, 128, mimzo({ eyes: 'open', look: [-0.7, -0.3], wears: hats.glasses, right: { to: [88, 4], hand: 'thumb' }, legs: 'none' }), {
        scale: 0.66,
      }),
  ),
  test_card_mi: testCard(
    '#0E8F72',
    '#1266A8',
    emoji('light-bulb', 206, 34, 26, -8) +
      emoji('puzzle-piece', 328, 26, 22, 12) +
      emoji('artist-palette', 210, 94, 22) +
      at(
        270,
        128,
        mimzo({ eyes: 'happy', mouth: 'grin', wears: hats.graduate, tie: c.blue, left: { to: [-88, 0], hand: 'open' }, legs: 'none' }),
        { scale: 0.6 },
      ),
  ),
};
