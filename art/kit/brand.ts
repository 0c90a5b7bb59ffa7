import { c } from './palette';
import { at, circle, line, text } from './shapes';

/** The mark: a V that is a person with raised arms. It is 56 wide and 60 high around (0, 0). */
export const mark = (arms: string = c.green, head: string = c.yellow) => line('M-21-12L0 24 21-12', arms, 15) + circle(0, -20, 9, head);

/** The name with the mark as its first letter: 150 wide and 64 high from (0, 0). */
export const wordmark = (ink: string = c.green, head: string = c.yellow) =>
  at(29, 31, mark(ink, head), { scale: 0.93 }) + text('elka', 98, 60, 50, ink, { 'font-weight': 800, 'letter-spacing': -1.8 });
