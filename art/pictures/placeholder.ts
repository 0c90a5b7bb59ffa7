import { c } from '../kit/palette';
import { circle, fade, inside, type Picture, path, rect } from '../kit/shapes';

/** Stands where a picture is still loading or could not be fetched. */
const placeholder: Picture = {
  width: 120,
  height: 120,
  svg: inside(
    rect(0, 0, 120, 120, 0, c.white),
    rect(0, 0, 120, 120, 0, fade(c.mintPale, c.mintSoft)) +
      circle(80, 42, 10, c.yellow, { opacity: 0.7 }) +
      path('M14 92l26-34a6 6 0 0 1 9.5 0L74 92z', c.mint) +
      path('M50 92l20-24a6 6 0 0 1 9 0l21 24z', c.fresh, { opacity: 0.7 }),
  ),
};

export const pictures = { placeholder };
