import { mark, wordmark } from '../kit/brand';
import { c } from '../kit/palette';
import { at, circle, fade, inside, type Picture, path, rect, text } from '../kit/shapes';

const logo = (ink: string, head: string): Picture => ({ width: 150, height: 64, svg: wordmark(ink, head) });

const icon: Picture = {
  width: 72,
  height: 72,
  svg: rect(0, 0, 72, 72, 17, fade('#14C766', '#009A47')) + at(36, 37, mark(c.white), { scale: 0.72 }),
};

/** The chat with employers: two linked rings in a bubble, and the name. */
const linkra: Picture = {
  width: 132,
  height: 36,
  svg:
    path('M6 18A14 14 0 0 1 20 4h4a14 14 0 0 1 0 28H10q-5 1-7 0 4-3 4-7-1-3-1-7z', fade('#14C766', '#009A47')) +
    [17, 25].map(x => circle(x, 18, 5.6, 'none', { stroke: c.white, 'stroke-width': 3.2 })).join('') +
    text('Linkra', 46, 26.5, 24, c.green, { 'text-anchor': 'start', 'font-weight': 800, 'letter-spacing': -0.6 }),
};

/** Somebody whose photo is not known yet. */
const somebody = (ground: string, person: string, shirt: string): Picture => ({
  width: 100,
  height: 100,
  svg: inside(
    rect(0, 0, 100, 100, 0, c.white),
    rect(0, 0, 100, 100, 0, ground) + path('M12 108C12 78 28 66 50 66s38 12 38 42z', shirt) + circle(50, 41, 19, person),
  ),
});

const white = logo(c.white, c.yellow);
const green = logo(c.green, c.yellow);
const unknown = somebody(fade('#E3FAED', '#C2F1D6'), c.white, fade('#5CD897', '#2FBF72'));

export const pictures: Record<string, Picture> = {
  logo: green,
  logoWithText: green,
  velkaLogoWhite: white,
  logoWhite: white,
  logo_white_green: white,
  velkaIconApp: icon,
  logoLinkra: linkra,
  defaultAvatar: unknown,
  accountDefaultAvatar: unknown,
};
