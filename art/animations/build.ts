/** Writes the vector animations and the moving pictures of the mascot. */
import { join } from 'node:path';
import { shapes } from '../icons/ph';
import { replaceFile } from '../kit/files';
import { c } from '../kit/palette';
import { document, ellipse, fill, gradient, group, type Item, path, rect, repeat, stroke, trim } from './lottie';
import { films, gif } from './mascot';

const folder = join(import.meta.dirname, '../../src/assets/animations');

const heartShape = path('M0 93C-78 36-111 0-111-42a57 57 0 0 1 111-19.5A57 57 0 0 1 111-42C111 0 78 36 0 93z');
const heart = document({
  version: '5.6.2',
  name: 'heart-01',
  rate: 30,
  frames: 60,
  width: 400,
  height: 400,
  layers: [
    {
      name: 'heart',
      at: [200, 200],
      scale: [
        [0, 100],
        [8, 100],
        [15, 80],
        [22, 120],
        [29, 95],
        [35, 100],
      ],
      shapes: [
        group([
          ...heartShape,
          fill([
            [15, '#FFD3D9'],
            [16, '#F5384F'],
          ]),
        ]),
      ],
    },
    {
      name: 'back',
      at: [200, 200],
      from: 20,
      scale: [
        [25, 100],
        [40, 140],
      ],
      opacity: [
        [25, 50],
        [40, 0],
      ],
      shapes: [group([...heartShape, fill('#FFB3BE')])],
    },
    {
      name: 'maru',
      at: [200, 200],
      from: 20,
      to: 36,
      turn: [
        [20, 0],
        [35, 20],
      ],
      shapes: [
        group([
          group([...ellipse(0, 0, 26), fill('#F5384F')], {
            at: [
              [20, [0, -95]],
              [35, [0, -180]],
            ],
            scale: [
              [20, 100],
              [28, 100],
              [35, 0],
            ],
          }),
          repeat(8, 45),
        ]),
      ],
    },
  ],
});

const bubble =
  'M-6-5.500h12a2.5 2.5 0 0 1 2.5 2.500v4.500a2.5 2.5 0 0 1-2.5 2.500h-6.500l-3.5 3v-3h-2a2.5 2.5 0 0 1-2.5-2.500v-4.500a2.5 2.5 0 0 1 2.5-2.500z';
const chat = document({
  version: '5.6.6',
  name: 'chat',
  rate: 60,
  frames: 149,
  width: 40,
  height: 40,
  layers: [
    {
      name: 'surface226',
      at: [20, 20],
      scale: [
        [0, 106],
        [18, 93],
        [42, 106],
      ],
      shapes: [
        group([...[-4, 0, 4].flatMap(x => ellipse(x, -0.75, 2)), fill(c.fresh)]),
        group([...path(bubble), fill(c.white)]),
        group([...path(bubble), fill('#1A483F', 18)], { at: [0, 1.2] }),
        group([...ellipse(0, 0, 30), gradient('#33C172', '#00B14F', [0, -15], [0, 15])]),
      ],
    },
  ],
});

const hand = shapes('hand-pointing', 'duotone').map(shape => shape.d);
const larger = { scale: 135, anchor: [128, 232], at: [128, 232] };
const handSwipe = document({
  version: '5.5.7',
  name: 'HandGestures',
  rate: 25,
  frames: 30,
  width: 1080,
  height: 1080,
  layers: [
    {
      name: 'Swipe Left',
      at: [600, 940],
      anchor: [128, 232],
      scale: 200,
      turn: [
        [0, 19],
        [10, 0],
        [20, 0],
        [30, 19],
      ],
      shapes: [group([...path(hand[1]), fill(c.ink)], larger), group([...path(hand[0]), fill(c.white)], larger)],
    },
    {
      name: 'Arrow 3',
      at: [540, 540],
      shapes: [
        group([
          ...path('M210-150C90-260-110-270-230-170'),
          trim(
            [
              [8, 0],
              [16, 100],
            ],
            [
              [4, 0],
              [11, 100],
            ],
          ),
          stroke(c.white, 29),
        ]),
      ],
    },
    {
      name: 'Arrow 2',
      at: [310, 370],
      scale: [
        [7, 0],
        [12, 200],
        [15, 200],
        [18, 0],
      ],
      turn: -38,
      shapes: [group([...path('M14-24L-14 0 14 24'), stroke(c.white, 14.5)])],
    },
  ],
});

const tick = (width: number, from: number, to: number, colour: string = c.white) =>
  group([
    ...path('M-30 2L-9 23 31-20'),
    trim(0, [
      [from, 0],
      [to, 100],
    ]),
    stroke(colour, width),
  ]);

const check = document({
  name: 'check',
  rate: 30,
  frames: 45,
  width: 200,
  height: 200,
  layers: [
    { name: 'tick', at: [100, 100], shapes: [tick(14, 10, 22)] },
    {
      name: 'disc',
      at: [100, 100],
      scale: [
        [0, 0],
        [10, 112],
        [16, 100],
      ],
      shapes: [group([...ellipse(0, 0, 150), gradient(c.leaf, c.green, [0, -75], [0, 75])])],
    },
  ],
});

const twinkle = path('M0-10C1.6-3 3-1.6 10 0 3 1.6 1.6 3 0 10-1.6 3-3 1.6-10 0-3-1.6-1.6-3 0-10z');
const seal = shapes('seal', 'fill')[0].d;
const success = document({
  name: 'success',
  rate: 30,
  frames: 75,
  width: 240,
  height: 240,
  layers: [
    { name: 'tick', at: [120, 120], shapes: [tick(13, 14, 26)] },
    {
      name: 'seal',
      at: [120, 120],
      anchor: [128, 128],
      scale: [
        [0, 0],
        [12, 76],
        [18, 66],
        [24, 70],
      ],
      turn: [
        [0, -90],
        [18, 0],
      ],
      shapes: [group([...path(seal), gradient(c.leaf, c.green, [128, 20], [128, 236])])],
    },
    ...[
      { x: 32, y: 62, size: 130, colour: c.yellow },
      { x: 206, y: 46, size: 170, colour: c.yellow },
      { x: 214, y: 176, size: 110, colour: c.blue },
      { x: 38, y: 188, size: 120, colour: c.coral },
    ].map(({ x, y, size, colour }, i) => ({
      name: `twinkle ${i + 1}`,
      at: [
        [14, [120, 120]],
        [28 + i * 2, [x, y]],
      ] as [number, number[]][],
      scale: [
        [14, 0],
        [28 + i * 2, size],
        [48 + i * 3, size],
        [60 + i * 4, 0],
      ] as [number, number][],
      turn: [
        [14, -60],
        [60, 30],
      ] as [number, number][],
      shapes: [group([...twinkle, fill(colour)])],
    })),
    {
      name: 'ring',
      at: [120, 120],
      from: 10,
      scale: [
        [10, 60],
        [30, 100],
      ],
      opacity: [
        [10, 80],
        [30, 0],
      ],
      shapes: [group([...ellipse(0, 0, 210), stroke(c.fresh, 8)])],
    },
  ],
});

const loading = document({
  name: 'loading',
  rate: 60,
  frames: 90,
  width: 120,
  height: 120,
  layers: [
    {
      name: 'arc',
      at: [60, 60],
      turn: [
        [0, 0],
        [90, 720],
      ],
      even: true,
      shapes: [
        group([
          ...ellipse(0, 0, 84),
          trim(0, [
            [0, 12],
            [45, 62],
            [90, 12],
          ]),
          stroke(c.green, 10),
        ]),
      ],
    },
    { name: 'track', at: [60, 60], shapes: [group([...ellipse(0, 0, 84), stroke(c.mintSoft, 10)])] },
  ],
});

const line = (y: number, width: number): Item[] => rect(-44, y, width, 9, 4.5);
const searching = document({
  name: 'searching',
  rate: 30,
  frames: 90,
  width: 240,
  height: 240,
  layers: [
    {
      name: 'magnifier',
      at: [
        [0, [104, 96]],
        [22, [150, 104]],
        [45, [148, 148]],
        [67, [100, 142]],
        [90, [104, 96]],
      ],
      shapes: [
        group([...path('M-17-14A22 22 0 0 1-4-21'), stroke(c.white, 5)]),
        group([...ellipse(0, 0, 62), stroke(c.ink, 9), fill(c.sky, 65)]),
        group([...path('M25 25L50 50'), stroke(c.yellowDeep, 15)]),
      ],
    },
    {
      name: 'page',
      at: [120, 120],
      shapes: [
        group([...ellipse(-32, -50, 24), fill(c.green)]),
        group([...rect(-10, -60, 44, 8, 4), ...rect(-10, -46, 30, 8, 4), fill(c.mint)]),
        group([...line(-20, 88), ...line(0, 70), ...line(20, 88), ...line(40, 56), fill(c.greySoft)]),
        group([...rect(-62, -80, 124, 160, 14), fill(c.white)]),
        group([...rect(-62, -74, 124, 160, 14), fill(c.forest, 12)]),
      ],
    },
    { name: 'ground', at: [120, 120], shapes: [group([...ellipse(0, 0, 224), fill(c.mintSoft)])] },
  ],
});

const gear = path(shapes('gear-six', 'fill')[0].d);
const updating = document({
  name: 'updating',
  rate: 30,
  frames: 120,
  width: 160,
  height: 160,
  layers: [
    {
      name: 'large gear',
      at: [62, 66],
      anchor: [128, 128],
      scale: 46,
      turn: [
        [0, 0],
        [120, 360],
      ],
      even: true,
      shapes: [group([...gear, fill(c.yellow)])],
    },
    {
      name: 'small gear',
      at: [118, 108],
      anchor: [128, 128],
      scale: 30,
      turn: [
        [0, 30],
        [120, -330],
      ],
      even: true,
      shapes: [group([...gear, fill(c.leaf)])],
    },
  ],
});

/** The same scattered numbers at every run. */
function scatter(seed: number) {
  let state = seed;
  return (from: number, to: number) => {
    state = (state * 48271) % 2147483647;
    return Math.round(from + (state / 2147483647) * (to - from));
  };
}

const within = scatter(7);
const confetti = document({
  name: 'confetti',
  rate: 30,
  frames: 90,
  width: 390,
  height: 844,
  layers: Array.from({ length: 44 }, (_, i) => {
    const left = i % 2 === 0;
    const start = within(0, 8);
    const top = start + within(14, 22);
    const peak = [within(20, 370), within(40, 380)];
    const end = within(76, 89);
    const turn = within(-180, 180);
    const scrap = i % 4 === 3 ? ellipse(0, 0, 9) : i % 4 === 2 ? path('M-10 3Q-5-6 0 0T10-3') : rect(-5, -3, 10, within(6, 12), 1.5);
    const colour = [c.green, c.yellow, c.coral, c.blue, c.fresh, c.white][i % 6];
    return {
      name: `scrap ${i + 1}`,
      from: start,
      to: end,
      at: [
        [start, [left ? -12 : 402, within(480, 620)]],
        [top, peak],
        [end, [peak[0] + within(-50, 50), peak[1] + within(330, 560)]],
      ] as [number, number[]][],
      turn: [
        [start, turn],
        [end, turn + within(-720, 720)],
      ] as [number, number][],
      scale: [
        [top, [100, 100]],
        [top + 14, [100, -80]],
        [top + 28, [100, 100]],
        [end, [100, -90]],
      ] as [number, number[]][],
      opacity: [
        [end - 14, 100],
        [end, 0],
      ] as [number, number][],
      shapes: [group([...scrap, i % 4 === 2 ? stroke(colour, 4) : fill(colour)], { scale: 140 })],
    };
  }),
});

const animations = { heart, check, searching, loading, success, updating, confetti3: confetti, chat, handSwipe };

for (const [name, animation] of Object.entries(animations)) replaceFile(join(folder, `${name}.json`), JSON.stringify(animation));
for (const [name, film] of Object.entries(films)) replaceFile(join(folder, `${name}.gif`), await gif(film));
