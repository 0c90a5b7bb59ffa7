import { mark, wordmark } from './kit/brand';
import { c } from './kit/palette';
import { at, circle, fade, type Picture, rect } from './kit/shapes';

const square = (side: number, svg: string): Picture => ({ width: side, height: side, density: 1, svg });
const ground = rect(0, 0, 1024, 1024, 0, fade('#14C766', '#009A47'));

/** What the phone shows for the app: the launcher's icons, the launch screen's logo and the sign of its notifications. */
export const appPictures: Record<string, Picture> = {
  'icon.png': square(
    1024,
    ground +
      circle(512, 470, 400, c.white, { opacity: 0.07 }) +
      circle(512, 470, 300, c.white, { opacity: 0.07 }) +
      at(512, 526, mark(c.white), { scale: 10 }),
  ),
  // The launcher cuts the outer third of these two away.
  'adaptive-icon.png': square(1024, at(512, 522, mark(c.white), { scale: 7 })),
  'monochrome-icon.png': square(1024, at(512, 522, mark(c.white, c.white), { scale: 7 })),
  'splash-icon.png': square(1024, at(137, 352, wordmark(c.white), { scale: 5 })),
  'notification-icon.png': square(96, at(48, 49, mark(c.white, c.white), { scale: 1.35 })),
  'favicon.png': square(64, rect(0, 0, 64, 64, 15, fade('#14C766', '#009A47')) + at(32, 33, mark(c.white), { scale: 0.66 })),
};
