import { c } from './palette';
import { at, circle, ellipse, fade, inside, line, n, path, rect } from './shapes';

type Eyes = 'open' | 'happy' | 'closed' | 'wink' | 'wide' | 'stars' | 'hearts' | 'sad' | 'calm' | 'dizzy';
type Mouth = 'smile' | 'grin' | 'soft' | 'small' | 'round' | 'flat' | 'sad';
type Legs = 'stand' | 'run' | 'sit' | 'jump' | 'none';
type Hand = 'fist' | 'open' | 'thumb' | 'point';
type Point = [x: number, y: number];

type Arm = {
  /** Where the hand is, seen from the middle of the body; the sides of the body are at -74 and 74, the chin is at 24. */
  to: Point;
  /** How far the elbow stands out; a negative number bends it the other way. */
  bend?: number;
  /** In front of the body instead of behind it. */
  front?: boolean;
  /** `open` waves, `thumb` praises and `point` shows the way that the arm goes. */
  hand?: Hand;
  /** A thing drawn around (0, 0), which lies in the hand. */
  holds?: string;
};

export type Pose = {
  eyes?: Eyes;
  /** Where the eyes look: -1 to 1 each way. */
  look?: Point;
  mouth?: Mouth;
  left?: Arm;
  right?: Arm;
  legs?: Legs;
  /** Degrees that the body leans to the right. */
  lean?: number;
  /** Colour of the tie, or "none". */
  tie?: string;
  /** Drawn over the head, whose top is at (0, -50) and whose eyes are at (-34, -44) and (34, -44). */
  wears?: string;
};

const skin = {
  light: '#3BD985',
  lid: '#1FC46F',
  body: '#06B355',
  arm: '#05A950',
  dark: '#008F46',
  belly: '#D9FBE7',
  cheek: '#FFB39F',
  mouth: '#0B4A33',
  tongue: '#FF8A76',
};
const eyeX = 34;
const eyeY = -44;
const body = 'M-74 16C-74-28-44-50 0-50 44-50 74-28 74 16 74 54 46 72 0 72-46 72-74 54-74 16z';

const star = 'M0-13l3.7 8.6 9.3.8-7.1 6.1 2.1 9.1L0 6.8l-8 4.8 2.1-9.1-7.1-6.1 9.3-.8z';

function eye(kind: Eyes, side: -1 | 1, [lookX, lookY]: Point) {
  const lid = (d: string) => circle(0, 0, 25, skin.lid) + line(d, c.ink, 5.5);
  if (kind === 'happy' || (kind === 'wink' && side === 1)) return lid('M-13 5Q0-13 13 5');
  if (kind === 'closed') return lid('M-13-2Q0 11 13-2');
  const white = circle(0, 0, 24, c.white);
  if (kind === 'dizzy') return white + line('M-9-9L9 9M9-9L-9 9', c.ink, 5.5);
  if (kind === 'stars')
    return (
      white + at(0, 0, path(star, c.yellow, { stroke: c.yellowDeep, 'stroke-width': 1.5, 'stroke-linejoin': 'round' }), { scale: 1.25 })
    );
  if (kind === 'hearts') return white + path('M0 15C-13 6-17 0-17-6a8.5 8.5 0 0 1 17-2 8.5 8.5 0 0 1 17 2C17 0 13 6 0 15z', c.coral);
  const small = kind === 'wide' ? 0.62 : 1;
  const x = lookX * 8 * (2 - small) - side * 2;
  const y = lookY * 7 * (2 - small) + 1;
  const pupil =
    ellipse(x, y, 17 * small, 18.5 * small, c.ink) +
    circle(x - 5.5 * small, y - 7 * small, 6.5 * small, c.white) +
    circle(x + 6.5 * small, y + 8 * small, 3.2 * small, c.white);
  const open = inside(circle(0, 0, 24, c.white), white + pupil);
  if (kind === 'sad')
    return open + inside(circle(0, 0, 25, c.white), at(0, -21, rect(-34, -20, 68, 24, 0, skin.lid), { rotate: side * 20 }));
  if (kind === 'calm') return open + inside(circle(0, 0, 25, c.white), rect(-30, -30, 60, 19, 0, skin.lid));
  return open;
}

function mouth(kind: Mouth) {
  if (kind === 'soft') return line('M-13-2Q0 10 13-2', skin.mouth, 4.5);
  if (kind === 'small') return line('M-7 2Q0 8 7 2', skin.mouth, 4.5);
  if (kind === 'flat') return line('M-11 4Q-5-1 0 4T11 4', skin.mouth, 4.5);
  if (kind === 'sad') return line('M-11 9Q0-3 11 9', skin.mouth, 4.5);
  if (kind === 'round') return ellipse(0, 5, 7, 9, skin.mouth) + ellipse(0, 10, 4.5, 3, skin.tongue);
  const [w, h] = kind === 'grin' ? [21, 23] : [15, 18];
  const shape = `M${-w}-4Q0 1 ${w}-4 ${w} ${h - 4} 0 ${h - 4} ${-w} ${h - 4} ${-w}-4z`;
  return (
    path(shape, skin.mouth, { stroke: skin.mouth, 'stroke-width': 3, 'stroke-linejoin': 'round' }) +
    inside(path(shape, skin.mouth), ellipse(0, h - 3, w * 0.72, w * 0.52, skin.tongue))
  );
}

/** A hand at the end of an arm that points upwards. */
const hands: Record<Hand, (colour: string) => string> = {
  fist: () => '',
  open: colour => circle(0, -2, 10, colour) + line('M-4-6L-12-16M0-8V-20M4-6L12-16', colour, 8),
  thumb: colour => circle(0, -2, 14, colour) + line('M-4-6L-2-25', colour, 11),
  point: colour => circle(0, 0, 10, colour) + line('M0-4V-20', colour, 8),
};

function arm(side: -1 | 1, { to: [x, y], bend = 12, front = false, hand = 'fist', holds = '' }: Arm) {
  const [fromX, fromY] = [side * (front ? 67 : 58), front ? 32 : 26];
  const length = Math.hypot(x - fromX, y - fromY) || 1;
  const [elbowX, elbowY] = [
    (fromX + x) / 2 + (side * bend * Math.abs(y - fromY)) / length,
    (fromY + y) / 2 + (bend * Math.abs(x - fromX)) / length,
  ];
  const colour = front ? skin.dark : skin.arm;
  const direction = hand === 'thumb' ? 0 : (Math.atan2(y - elbowY, x - elbowX) * 180) / Math.PI + 90;
  // The fingers close over what the hand holds.
  return (
    line(`M${n(fromX)} ${fromY}Q${n(elbowX)} ${n(elbowY)} ${x} ${y}`, colour, 16) +
    at(x, y, holds) +
    (holds ? circle(x, y, 9, front ? skin.body : skin.arm) : '') +
    at(x, y, hands[hand](colour), { rotate: direction })
  );
}

const foot = (x: number, y: number, rotate = 0) => at(x, y, ellipse(0, 0, 21, 10, skin.dark), { rotate });
const legs: Record<Legs, [behind: string, before: string]> = {
  stand: [foot(-27, 70) + foot(27, 70), ''],
  run: [
    line('M22 60Q46 66 52 76', skin.dark, 16) + foot(60, 78, -24) + line('M-24 60Q-44 66-56 58', skin.dark, 16) + foot(-66, 52, 68),
    '',
  ],
  sit: ['', [-40, 40].map(x => ellipse(x, 66, 20, 15, skin.dark) + ellipse(x, 68, 13, 9, skin.light)).join('')],
  jump: [line('M-26 60Q-40 74-52 74M26 60Q40 74 52 74', skin.dark, 16) + foot(-58, 80, 38) + foot(58, 80, -38), ''],
  none: ['', ''],
};

const necktie = (colour: string) => {
  const knot = colour === c.yellow ? c.yellowDeep : c.ink;
  const soft = (stroke: string) => ({ stroke, 'stroke-width': 2, 'stroke-linejoin': 'round' });
  return path('M-7 31h14l-3.5 9 7 20L0 71l-10.5-11 7-20z', colour, soft(colour)) + path('M-7.5 31h15l-4 9.5h-7z', knot, soft(knot));
};

const head = (eyes: Eyes, look: Point) => ([-1, 1] as const).map(side => at(side * eyeX, eyeY, eye(eyes, side, look))).join('');

const sockets = circle(-eyeX, eyeY, 32, skin.light) + circle(eyeX, eyeY, 32, skin.light);

/** Mimzo, standing on (0, 0) and 156 high; 170 wide with the arms hanging. */
export function mimzo({
  eyes = 'open',
  look = [0, 0],
  mouth: lips = 'smile',
  left,
  right,
  legs: stance = 'stand',
  lean = 0,
  tie = c.yellow,
  wears = '',
}: Pose = {}) {
  const arms: [-1 | 1, Arm][] = [
    [-1, left ?? { to: [-78, 54] }],
    [1, right ?? { to: [78, 54] }],
  ];
  const draw = (front: boolean) => arms.map(([side, one]) => (Boolean(one.front) === front ? arm(side, one) : '')).join('');
  const [behind, before] = legs[stance];
  const whole =
    behind +
    draw(false) +
    sockets +
    path(body, fade(skin.light, skin.body)) +
    inside(path(body, c.white), ellipse(0, 66, 50, 36, skin.belly)) +
    (tie === 'none' ? '' : necktie(tie)) +
    head(eyes, look) +
    ellipse(-54, 2, 10, 7, skin.cheek) +
    ellipse(54, 2, 10, 7, skin.cheek) +
    at(0, 0, mouth(lips)) +
    wears +
    before +
    draw(true);
  return at(0, -80, whole, { rotate: lean });
}

/** Only the head, for badges and avatars: its middle is at (0, 0), it is 150 wide and runs on downwards. */
export const mimzoFace = ({ eyes = 'open', look = [0, 0], mouth: lips = 'smile', wears = '' }: Pose = {}) =>
  at(
    0,
    16,
    sockets +
      path('M-74 16C-74-28-44-50 0-50 44-50 74-28 74 16V90H-74z', fade(skin.light, skin.body)) +
      head(eyes, look) +
      ellipse(-54, 2, 10, 7, skin.cheek) +
      ellipse(54, 2, 10, 7, skin.cheek) +
      at(0, 2, mouth(lips)) +
      wears,
  );

/** Only the eyes, as they look over an edge: 132 wide, standing on (0, 0), 68 high. */
export const mimzoEyes = ({ eyes = 'open', look = [0, 0] }: Pose = {}) =>
  at(0, 8, inside(rect(-80, -80, 160, 72, 0, c.white), sockets + path(body, skin.light) + head(eyes, look)));

/** Things that Mimzo wears on the head. */
export const hats = {
  /** A builder's helmet between the eyes. */
  helmet: at(
    0,
    -58,
    path('M-25 0a25 24 0 0 1 50 0z', c.yellow) + rect(-5, -27, 10, 26, 4, c.yellowDeep) + rect(-33, -3, 66, 8, 4, c.yellowDeep),
  ),
  /** The conical hat of the countryside. */
  palmLeaf: at(
    0,
    -66,
    path('M0-34Q4-34 8-28L50 2Q30 10 0 10T-50 2L-8-28Q-4-34 0-34z', fade('#FCE7B2', '#EFC877')) +
      line('M-32-5Q0 3 32-5M-19-16Q0-10 19-16', '#DDAF58', 1.8),
  ),
  /** The cap of graduates. */
  graduate: at(
    0,
    -62,
    path('M-22-6h44v14q-22 8-44 0z', c.ink) +
      path('M0-26L44-10 0 6-44-10z', c.slate) +
      line('M40-10V8', c.yellow, 3) +
      circle(40, 11, 4.5, c.yellow),
  ),
  /** Earphones with a microphone. */
  headset:
    line('M-77-2C-92-112 92-112 77-2', c.ink, 7) +
    rect(-86, -14, 18, 34, 9, c.yellow) +
    rect(68, -14, 18, 34, 9, c.yellow) +
    line('M-77 18Q-74 38-44 32', c.ink, 4) +
    circle(-42, 31, 5.5, c.ink),
  glasses:
    circle(-eyeX, eyeY, 27, 'none', { stroke: c.ink, 'stroke-width': 5 }) +
    circle(eyeX, eyeY, 27, 'none', { stroke: c.ink, 'stroke-width': 5 }) +
    line('M-7-46Q0-51 7-46', c.ink, 5),
};
