import { emoji, ph } from '../kit/icons';
import { c } from '../kit/palette';
import { confetti, lifted, paper, sparkle } from '../kit/scene';
import { at, circle, fade, line, type Picture, path, picture, rect } from '../kit/shapes';

const tick = (fill: string) =>
  picture(
    120,
    120,
    circle(60, 60, 54, fill, { opacity: 0.14 }) +
      circle(60, 60, 42, fill, { opacity: 0.22 }) +
      circle(60, 60, 31, fill) +
      line('M46 61l10 10 19-20', c.white, 7.5) +
      (fill === c.grey
        ? ''
        : at(14, 28, sparkle(c.yellow), { scale: 0.9 }) +
          at(106, 34, sparkle(c.yellow), { scale: 0.7 }) +
          confetti(
            [
              [26, 100, 20],
              [96, 102, -30],
              [60, 4, 10],
            ],
            8,
          )),
  );

/** The shield of checked jobs. */
const checked = picture(
  94,
  94,
  circle(47, 47, 46, c.mintSoft) +
    path('M47 14c9 7 19 10 29 10 1 26-7 46-29 56C25 70 17 50 18 24c10 0 20-3 29-10z', fade('#2FD07F', '#00A048')) +
    path('M47 14c9 7 19 10 29 10 1 26-7 46-29 56z', '#007A3D', { opacity: 0.18 }) +
    line('M34 47l9 10 18-20', c.white, 7),
);

/** White with a hole in the shape of a star: what lies behind shows through as the star's filling. */
const starWindow = () => {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [turn, reach] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? 13.5 : 28];
    return `${(30 + Math.cos(turn) * reach).toFixed(2)} ${(32 + Math.sin(turn) * reach).toFixed(2)}`;
  });
  return picture(60, 60, path(`M-1-1H61V61H-1zM${points.join('L')}z`, c.white, { 'fill-rule': 'evenodd' }));
};

const envelope = picture(
  200,
  170,
  circle(100, 88, 74, c.mintSoft) +
    lifted(42, 62, 116, 82, 12) +
    path('M42 74L100 28 158 74V132a12 12 0 0 1-12 12H54a12 12 0 0 1-12-12z', '#009A47') +
    rect(56, 38, 88, 84, 8, c.white) +
    circle(100, 68, 17, c.green) +
    line('M92 68l6 6 11-12', c.white, 4.5) +
    rect(74, 93, 52, 6, 3, c.greySoft) +
    path('M42 76l50 36a14 14 0 0 0 16 0l50-36v56a12 12 0 0 1-12 12H54a12 12 0 0 1-12-12z', fade('#3BD985', '#0BB65A')) +
    at(30, 44, sparkle()) +
    at(172, 58, sparkle(c.leaf), { scale: 0.8 }) +
    ph('paper-plane-tilt-fill', 168, 26, 26, c.blue),
);

const upload = picture(
  40,
  40,
  path('M11 31a8.5 8.5 0 0 1-1-17 11.5 11.5 0 0 1 22-1 9 9 0 0 1-2 18z', c.mint) + line('M20 36V19M13.5 25L20 18.5l6.5 6.5', c.green, 3.4),
);

const ribbon = picture(56, 56, path('M0 30L30 0H56L0 56z', fade('#FF9A3D', '#F2604B', 45)));

const briefcase = picture(72, 72, emoji('briefcase', 36, 38, 62) + at(62, 12, sparkle(), { scale: 0.7 }));

const cv = picture(96, 124, paper());

export const pictures: Record<string, Picture> = {
  checkmark_circle_green: tick(c.green),
  greyCheck: tick(c.grey),
  greenCheck: checked,
  star: starWindow(),
  email: envelope,
  icon_upload: upload,
  badgeTopLeftBackground: ribbon,
  jobIcon: briefcase,
  cv,
  cvPlaceholder: cv,
  cover_letter: cv,
};
