import { emoji } from '../kit/icons';
import { hats, mimzo, type Pose } from '../kit/mimzo';
import { c } from '../kit/palette';
import { shadow, sparkle } from '../kit/scene';
import { at, circle, ellipse, fade, inside, line, type Picture, path, picture, rect } from '../kit/shapes';

// The sixteen types come in four families, each with its ground.
const grounds = {
  analyst: fade('#E2D8FF', '#BFA9F7'),
  diplomat: fade('#CFF7DE', '#93E5B4'),
  sentinel: fade('#D3EAFF', '#96CBFB'),
  explorer: fade('#FFF0C2', '#FFD56B'),
};

/** Mimzo in a round window, with what the type is known for. */
const type = (ground: keyof typeof grounds, thing: string, pose: Pose = {}, size = 27, turn = 8) =>
  picture(
    70,
    70,
    inside(
      circle(35, 35, 35, c.white),
      rect(0, 0, 70, 70, 0, grounds[ground]) +
        circle(35, 40, 25, c.white, { opacity: 0.35 }) +
        at(29, 66, mimzo(pose), { scale: 0.315 }) +
        circle(52, 49, 14.5, c.white) +
        emoji(thing, 52, 49, size * 0.76, turn),
    ),
  );

const mbti = {
  intj: type('analyst', 'chess-pawn', { eyes: 'calm', mouth: 'soft', wears: hats.glasses }),
  intp: type('analyst', 'test-tube', { look: [0.8, -0.4], mouth: 'round' }),
  entj: type('analyst', 'crown', { mouth: 'soft', look: [0, -0.4], tie: c.coral }),
  entp: type('analyst', 'light-bulb', { eyes: 'wink', mouth: 'grin' }),
  infj: type('diplomat', 'diya-lamp', { eyes: 'closed', mouth: 'soft' }, 27, 0),
  infp: type('diplomat', 'feather', { look: [0.6, -0.7], mouth: 'soft' }),
  enfj: type('diplomat', 'megaphone', { mouth: 'grin' }),
  enfp: type('diplomat', 'party-popper', { eyes: 'happy', mouth: 'grin' }),
  istj: type('sentinel', 'clipboard', { mouth: 'small', wears: hats.glasses }),
  isfj: type('sentinel', 'shield', { mouth: 'soft' }),
  estj: type('sentinel', 'briefcase', { mouth: 'smile', tie: c.blueDeep }),
  esfj: type('sentinel', 'wrapped-gift', { eyes: 'happy', mouth: 'smile' }),
  istp: type('explorer', 'wrench', { mouth: 'soft', wears: hats.helmet }),
  isfp: type('explorer', 'artist-palette', { look: [0.7, 0], mouth: 'smile' }),
  estp: type('explorer', 'rocket', { eyes: 'wink', mouth: 'smile' }),
  esfp: type('explorer', 'microphone', { eyes: 'stars', mouth: 'grin' }),
};

type Talent = { thing: string; soft: string; strong: string };
const talents: Record<string, Talent> = {
  bo: { thing: 'running-shoe', soft: '#FFE4DC', strong: '#FFB9A6' },
  ex: { thing: 'ringed-planet', soft: '#E7E0FF', strong: '#BFAEFA' },
  ia: { thing: 'lotus', soft: '#FFE3EE', strong: '#FFB5CF' },
  ie: { thing: 'handshake', soft: '#FFF1C9', strong: '#FFD978' },
  li: { thing: 'open-book', soft: '#DDF0FF', strong: '#A4D4FF' },
  lo: { thing: 'puzzle-piece', soft: '#DBF8E6', strong: '#9BE8BB' },
  mu: { thing: 'guitar', soft: '#FFE9D6', strong: '#FFC596' },
  na: { thing: 'deciduous-tree', soft: '#E4F7D3', strong: '#B5E48B' },
  sp: { thing: 'artist-palette', soft: '#D9F5F7', strong: '#96DEE3' },
};

/** The right end of a white card: a hill of colour that the talent's sign stands on. */
const talentCard = ({ thing, soft, strong }: Talent) =>
  picture(
    120,
    56,
    inside(
      rect(0, 0, 120, 56, 0, c.white),
      path('M18 56Q30 30 50 24 66-4 120-8V56z', soft) +
        path('M52 56Q60 34 80 30 96 14 120 14V56z', strong, { opacity: 0.75 }) +
        at(38, 16, sparkle(strong), { scale: 0.55 }) +
        emoji(thing, 88, 28, 42),
    ),
  );

const talentIcon = ({ thing, soft, strong }: Talent) =>
  picture(50, 50, circle(25, 25, 25, strong) + circle(25, 25, 22, soft) + emoji(thing, 25, 25, 29));

const all = Object.values(talents);

const many = picture(
  110,
  110,
  circle(55, 55, 55, c.mintSoft) +
    circle(55, 55, 43, 'none', { stroke: c.mint, 'stroke-width': 1.6, 'stroke-dasharray': '1 5', 'stroke-linecap': 'round' }) +
    emoji('brain', 55, 56, 46) +
    all
      .map(({ thing, strong }, i) => {
        const turn = (i / all.length) * 2 * Math.PI - Math.PI / 2;
        const [x, y] = [55 + Math.cos(turn) * 42, 55 + Math.sin(turn) * 42];
        return circle(x, y, 11, c.white) + circle(x, y, 11, strong, { opacity: 0.35 }) + emoji(thing, x, y, 13.5);
      })
      .join(''),
);

const instruction = picture(
  110,
  110,
  shadow(58, 104, 80) +
    at(
      60,
      105,
      mimzo({
        look: [-0.7, 0.4],
        left: { to: [-88, 10], holds: emoji('pencil', 2, -8, 50) },
      }),
      { scale: 0.54 },
    ) +
    at(98, 16, sparkle(), { scale: 0.7 }),
);

const result = picture(
  375,
  180,
  inside(
    rect(0, 0, 375, 180, 0, c.white),
    rect(0, 0, 375, 180, 0, fade('#F2FBF6', '#DDF7E8')) +
      circle(40, 20, 70, c.white, { opacity: 0.7 }) +
      circle(350, 170, 90, c.white, { opacity: 0.6 }) +
      line('M-10 150Q80 110 170 150T390 130', c.mint, 2, { opacity: 0.6 }) +
      ellipse(30, 166, 5, 5, c.yellow, { opacity: 0.7 }) +
      at(352, 26, sparkle(), { scale: 0.9 }) +
      at(20, 60, sparkle(c.fresh), { scale: 0.6 }),
  ),
);

const named = (group: string, entries: Record<string, Picture>) =>
  Object.fromEntries(Object.entries(entries).map(([key, one]): [string, Picture] => [`${group}.${key}`, one]));
const drawnFrom = (draw: (talent: Talent) => Picture, prefix = '') =>
  Object.fromEntries(Object.entries(talents).map(([code, talent]): [string, Picture] => [prefix + code, draw(talent)]));

export const pictures: Record<string, Picture> = {
  ...named('mbti', mbti),
  ...named('mi', { ...drawnFrom(talentCard), miIntro: many, miInstruction: instruction, resultBackground: result }),
  ...named('mi.icon', drawnFrom(talentIcon, 'icon_')),
};
