import { ph } from '../kit/icons';
import { mimzo, mimzoFace } from '../kit/mimzo';
import { c } from '../kit/palette';
import { card, cloud, confetti, shadow, town } from '../kit/scene';
import { at, circle, fade, inside, type Picture, path, rect } from '../kit/shapes';

/** Fills a round frame. */
const avatar: Picture = {
  width: 60,
  height: 60,
  svg: inside(rect(0, 0, 60, 60, 0, c.white), rect(0, 0, 60, 60, 0, fade('#E3FAED', '#A9EDC7')) + at(30, 37, mimzoFace(), { scale: 0.31 })),
};

const feature = (x: number, y: number, turn: number, sign: string, fill: string) =>
  at(x, y, card(-27, -27, 54, 54, 15) + rect(-19, -19, 38, 38, 11, fill) + ph(sign, 0, 0, 24, c.white), { rotate: turn });

const welcome: Picture = {
  width: 375,
  height: 300,
  svg: inside(
    rect(0, 0, 375, 300, 0, c.white),
    rect(0, 0, 375, 300, 0, fade('#BFF2D5', '#F2FBF6')) +
      circle(188, 160, 128, c.white, { opacity: 0.55 }) +
      at(188, 270, town('#A6E8C3', '#D3F6E2'), { scale: 1.25, opacity: 0.8 }) +
      at(54, 60, cloud(), { scale: 0.9 }) +
      at(326, 46, cloud(), { scale: 0.7 }) +
      path('M0 262Q188 238 375 262V300H0z', c.white) +
      shadow(188, 268, 180) +
      at(
        188,
        268,
        mimzo({ eyes: 'happy', mouth: 'grin', left: { to: [-92, -20], hand: 'open' }, right: { to: [92, -20], hand: 'open' } }),
        { scale: 1 },
      ) +
      feature(44, 128, -10, 'sparkle-fill', c.yellowDeep) +
      feature(331, 122, 10, 'chat-circle-dots-fill', c.blue) +
      feature(58, 212, 7, 'briefcase-fill', c.green) +
      feature(318, 210, -8, 'chart-line-up-bold', c.coral) +
      confetti(
        [
          [120, 52, 20],
          [158, 30, -30],
          [214, 26, 40],
          [258, 50, 10],
          [100, 84, 60],
          [282, 78, -12],
          [190, 56, 0],
        ],
        11,
      ),
  ),
};

const orbit = (x: number, y: number, fill: string, sign: string) => circle(x, y, 15, fill) + ph(sign, x, y, 17, c.white);

/** The four letters' eight leanings, before the own type is known. */
const typesToFind: Picture = {
  width: 160,
  height: 160,
  svg:
    circle(80, 80, 78, fade('#EFE9FF', '#D9F2FF')) +
    shadow(80, 146, 96, '#4A3B8F') +
    at(80, 146, mimzo({ look: [0, -0.9], mouth: 'small', right: { to: [26, 30], bend: 26, front: true, hand: 'point' } }), { scale: 0.6 }) +
    orbit(28, 62, c.coral, 'users-three-fill') +
    orbit(56, 26, c.yellowDeep, 'lightbulb-fill') +
    orbit(104, 26, c.blue, 'heart-fill') +
    orbit(132, 62, c.green, 'compass-fill'),
};

export const pictures: Record<string, Picture> = {
  'survey.aiAvatar': avatar,
  'survey.mimzo_ai_mascot': avatar,
  'survey.welcome': welcome,
  mbti2: typesToFind,
};
