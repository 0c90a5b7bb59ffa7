import { emoji, logo, ph } from '../kit/icons';
import { mimzo } from '../kit/mimzo';
import { c } from '../kit/palette';
import { arrows, bar, card, lifted, rings, shadow, sparkle, town } from '../kit/scene';
import { at, circle, cover, fade, inside, type Picture, path, picture, rect, text } from '../kit/shapes';

const dark = cover(
  343,
  96,
  fade('#14463A', '#223445', 15),
  rings(316, 10, 100, c.gold) + arrows(228, 18, 26, '#33E08A', 0.16) + at(276, 70, sparkle(c.gold), { scale: 0.6 }),
);
const evening = cover(
  375,
  152,
  fade('#182330', '#17594B', 25),
  rings(330, 20, 130, c.gold) +
    at(196, 152, town('#33E08A', '#182330'), { scale: 1.2, opacity: 0.1 }) +
    at(312, 40, sparkle(c.gold), { scale: 1 }) +
    at(40, 64, sparkle('#7CF5B0'), { scale: 0.6 }),
);
const day = cover(
  375,
  152,
  fade('#12B45C', '#0B7A54', 25),
  rings(330, 20, 130) +
    at(196, 152, town(c.white, '#0F9456'), { scale: 1.2, opacity: 0.16 }) +
    at(312, 40, sparkle('#FFE08A'), { scale: 1 }) +
    arrows(52, 30, 24, c.white, 0.16),
);

const step = (x: number, y: number, number: string) =>
  circle(x, y, 11, c.white) + circle(x, y, 9, c.coral) + text(number, x, y + 4.2, 12, c.white, { 'font-weight': 800 });

/** The way to the file: the profile page, its menu, and the entry that saves the page as a PDF. */
const guide = cover(
  340,
  264,
  fade('#DCEBFF', '#EFF6FF'),
  lifted(18, 18, 304, 222, 12) +
    rect(18, 18, 304, 222, 12, c.white) +
    path('M18 30a12 12 0 0 1 12-12H310a12 12 0 0 1 12 12V44H18z', '#F1F5F9') +
    [c.coral, c.yellow, c.leaf].map((fill, i) => circle(32 + i * 11, 31, 3.4, fill)).join('') +
    rect(76, 24, 200, 14, 7, c.white) +
    logo('linkedin-icon', 86, 31, 9) +
    text('linkedin.com/in/ban', 96, 34.4, 8.5, c.slate, { 'text-anchor': 'start', 'font-weight': 500 }) +
    rect(18, 44, 304, 50, 0, fade('#8EC1F5', '#3B78DC', 10)) +
    circle(62, 96, 27, c.white) +
    circle(62, 96, 24, c.mintSoft) +
    circle(62, 89, 8.5, c.green) +
    path('M45 113a17.5 17 0 0 1 34 0A24 24 0 0 1 45 113z', c.green) +
    bar(34, 134, 92, 8, c.ink) +
    bar(34, 149, 128, 6) +
    bar(34, 162, 76, 6) +
    rect(34, 182, 58, 22, 11, '#0A66C2') +
    text('Connect', 63, 197, 9.5, c.white) +
    rect(100, 182, 50, 22, 11, c.white, { stroke: '#0A66C2', 'stroke-width': 1.6 }) +
    text('More', 125, 197, 9.5, '#0A66C2') +
    card(164, 108, 142, 100, 9) +
    ph('paper-plane-tilt', 181, 126, 14, c.slate) +
    text('Share profile', 194, 129.6, 9.5, c.slate, { 'text-anchor': 'start', 'font-weight': 500 }) +
    rect(169, 142, 132, 28, 6, c.mintSoft) +
    ph('file-pdf-fill', 181, 156, 16, c.green) +
    text('Save to PDF', 194, 159.6, 10.5, c.forest, { 'text-anchor': 'start', 'font-weight': 700 }) +
    ph('info', 181, 187, 14, c.slate) +
    text('About', 194, 190.6, 9.5, c.slate, { 'text-anchor': 'start', 'font-weight': 500 }) +
    step(150, 181, '1') +
    step(300, 143, '2') +
    ph('cursor-fill', 276, 172, 24, c.white) +
    ph('cursor-fill', 276, 172, 19, c.ink) +
    shadow(288, 250, 60) +
    at(288, 251, mimzo({ eyes: 'wink', left: { to: [-86, -20], hand: 'point' } }), { scale: 0.3 }),
);

const person = picture(
  100,
  100,
  inside(
    rect(0, 0, 100, 100, 0, c.white),
    rect(0, 0, 100, 100, 0, fade('#E3FAED', '#B8F0D0')) +
      path('M12 108C12 78 28 66 50 66s38 12 38 42z', fade('#3BC97F', '#149A55')) +
      path('M42 66L50 80 58 66z', c.white) +
      circle(50, 41, 19, c.white),
  ),
);

type Feat = { thing: string; from: string; to: string };
const feats: Record<string, Feat> = {
  product: { thing: 'package', from: '#FFF3CF', to: '#FFDB82' },
  award: { thing: 'trophy', from: '#FFE9D6', to: '#FFC596' },
  project: { thing: 'rocket', from: '#DDF0FF', to: '#A4D4FF' },
  education: { thing: 'graduation-cap', from: '#E7E0FF', to: '#C3B2FB' },
  leader: { thing: 'triangular-flag', from: '#FFE4DC', to: '#FFB9A6' },
  other: { thing: 'glowing-star', from: '#DBF8E6', to: '#9BE8BB' },
};
const feat = (size: number, { thing, from, to }: Feat) =>
  picture(size, size, rect(0, 0, size, size, size * 0.28, fade(from, to)) + emoji(thing, size / 2, size / 2, size * 0.62));

const site = (svg: string) => picture(32, 32, svg);
const tile = (fill: string, svg: string) => site(rect(0, 0, 32, 32, 8, fill) + svg);

const unknownPlace = picture(40, 40, rect(0, 0, 40, 40, 8, '#EDF3F0') + ph('buildings-duotone', 20, 20, 25, '#7FA895'));

export const pictures: Record<string, Picture> = {
  'profile.profile_black_cover': dark,
  'profile.profile_cover': evening,
  'profile.profile_cover_normal': day,
  'profile.guide_upload_linkedin': guide,
  'profile.default_avatar': person,
  'profile.default_left_icon': unknownPlace,
  ...Object.fromEntries(
    Object.entries(feats).flatMap(([key, one]): [string, Picture][] => [
      [`profile.achievement.${key}`, feat(64, one)],
      [`profile.achievement.icon_${key}`, feat(40, one)],
    ]),
  ),
  'profile.website.linkedin': site(
    inside(rect(0, 0, 32, 32, 8, c.white), rect(0, 0, 32, 32, 0, c.white) + logo('linkedin-icon', 16, 16, 32)),
  ),
  'profile.website.facebook': tile('#1877F2', logo('facebook', 16, 16, 32)),
  'profile.website.github': tile('#F1F5F6', logo('github-icon', 16, 16, 23)),
  'profile.website.stackoverflow': tile('#FFF1E3', logo('stackoverflow-icon', 16, 16, 22)),
  'profile.website.behance': tile('#1769FF', ph('behance-logo-bold', 16, 16, 23, c.white)),
  'profile.website.portfolio': tile(fade('#2CCB7B', '#00A048'), ph('briefcase-fill', 16, 16, 20, c.white)),
  'profile.website.other': tile(fade('#8FB0BC', '#4F7282'), ph('globe-bold', 16, 16, 20, c.white)),
};
