/*
 * Draws the parts of a short guide: a hand, a phone with a list of jobs, and two steps of moving a
 * CV section. The hand is a picture of its own and is also reused inside the CV sheets through
 * `finger`. Both sheets show the same three sections, told apart by colour, so a change to one
 * step has to be matched in the other.
 */
import { ph } from '../kit/icons';
import { c } from '../kit/palette';
import { bar, card, lifted, phone } from '../kit/scene';
import { at, circle, fade, inside, line, type Picture, path, rect } from '../kit/shapes';

/** A finger that taps and drags. */
const hand: Picture = {
  width: 24,
  height: 30,
  svg:
    path(
      'M8 3.6a2.6 2.6 0 0 1 5.2 0V12l6.4 1.7A4 4 0 0 1 22.5 18l-1 7a4.5 4.5 0 0 1-4.4 4H11.5a5 5 0 0 1-4.2-2.2L1.9 19.2a2.3 2.3 0 0 1 3.5-3L8 18.5z',
      '#FFD3AD',
      { stroke: '#C98A5C', 'stroke-width': 1.2, 'stroke-linejoin': 'round' },
    ) + line('M13.2 12V17M16.6 13V17.5M19.6 14.2V18', '#E0A377', 1.1),
};

/**
 * Rows are 56 high and `mobile` sets them 66 apart from y 74, leaving gaps of 10. The fifth ends
 * at 394; a sixth would run from 404 to 460 on a screen 442 high, which is why the list is cut to
 * five.
 */
const row = (y: number, fill: string) =>
  card(12, y, 187, 56, 9) +
  rect(20, y + 10, 36, 36, 8, fill) +
  bar(66, y + 13, 110, 7, c.slate) +
  bar(66, y + 26, 74) +
  bar(66, y + 38, 44, 6, c.mint);

/** A phone with a list of jobs, over which the card and the hand move. */
const mobile: Picture = {
  width: 225,
  height: 456,
  // Without the shadow, which the edges would cut.
  svg: inside(
    rect(1, 1, 223, 454, 18, c.white),
    phone(
      1,
      1,
      223,
      454,
      rect(0, 0, 211, 442, 13, '#F4F7F8') +
        path('M0 13A13 13 0 0 1 13 0H198a13 13 0 0 1 13 13V62H0z', fade('#16BE66', '#009A4A')) +
        rect(14, 30, 183, 22, 11, c.white, { opacity: 0.9 }) +
        ph('magnifying-glass', 28, 41, 13, c.green) +
        bar(40, 38, 80, 6) +
        [c.mint, c.sky, c.cream, c.blush, c.mint, c.sky]
          .map((fill, i) => row(74 + i * 66, fill))
          .slice(0, 5)
          .join('') +
        rect(78, 428, 56, 4, 2, c.grey),
    ),
  ),
};

/**
 * Lines follow 9 apart below the heading, the even ones 108 wide and the odd ones 84. Two lines
 * end 26 below y.
 */
const block = (y: number, fill: string, lines: number) =>
  at(0, y, rect(12, 0, 50, 6, 3, fill) + Array.from({ length: lines }, (_, i) => bar(12, 13 + i * 9, i % 2 ? 84 : 108, 4)).join(''));
/**
 * The content is placed relative to the page's corner at (8, 6), so `finger(96, 106)` lands at
 * (104, 112) in the picture.
 */
const sheet = (svg: string): Picture => ({
  width: 150,
  height: 190,
  svg:
    lifted(8, 6, 134, 172, 8, 4) +
    rect(8, 6, 134, 172, 8, c.white) +
    at(8, 6, circle(25, 24, 12, c.mint) + bar(44, 17, 52, 6, c.slate) + bar(44, 28, 34, 5) + svg),
});
/**
 * (x, y) is the touched point. The shift of -12 and -3 brings the scaled fingertip onto it;
 * redrawing `hand` means setting both again.
 */
const finger = (x: number, y: number) => circle(x, y, 13, c.yellow, { opacity: 0.35 }) + at(x - 12, y - 3, hand.svg, { scale: 1.25 });
/**
 * The card turns about its left end, so at -4 degrees the right end rises by about 9. The green
 * frame repeats the card's numbers and must change with them.
 */
const loose = (y: number, turn: number) =>
  at(
    0,
    y,
    at(0, 0, card(4, -8, 126, 42, 7) + rect(4, -8, 126, 42, 7, 'none', { stroke: c.green, 'stroke-width': 2 }) + block(2, c.green, 2)),
    { rotate: turn },
  );

/** Press a section of the CV, then drag it to its new place. */
const pressed = sheet(
  block(48, c.yellowDeep, 2) +
    at(
      0,
      88,
      rect(4, -6, 126, 40, 7, c.mintSoft) + rect(4, -6, 126, 40, 7, 'none', { stroke: c.green, 'stroke-width': 2 }) + block(2, c.green, 2),
    ) +
    block(132, c.blue, 2) +
    finger(96, 106),
);
/**
 * The dashed slot is painted first and marks the place at the top, with the loose section over it.
 * The yellow section has moved from 48 to 92 to make room, and blue stays at 132 as in `pressed`.
 */
const dragged = sheet(
  rect(8, 44, 118, 36, 7, 'none', { stroke: c.green, 'stroke-width': 1.6, 'stroke-dasharray': '5 4' }) +
    block(92, c.yellowDeep, 2) +
    block(132, c.blue, 2) +
    loose(54, -4) +
    line('M118 128V96M110 104l8-9 8 9', c.green, 4) +
    finger(92, 70),
);

/**
 * The two layouts are consecutive steps: 0 is the press, 1 the drag.
 */
export const pictures: Record<string, Picture> = {
  'guideline.hand': hand,
  'guideline.mobile': mobile,
  'guideline.cvLayout0': pressed,
  'guideline.cvLayout1': dragged,
};
