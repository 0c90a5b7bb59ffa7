import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { mimzo, mimzoFace } from '../kit/mimzo';
import { at, ellipse, line, n, withDefinitions } from '../kit/shapes';

/** One picture of a moving one, and how long it stands in milliseconds. */
type Frame = { svg: string; stands: number };
type Film = { width: number; height: number; density: number; frames: Frame[] };

const leg = '#008F46';

/** Mimzo at a point of the run, 0 to 1, on the spot. */
function runner(moment: number) {
  const turn = moment * 2 * Math.PI;
  const legs = [0, Math.PI]
    .map((half, i) => {
      const [forward, up] = [Math.cos(turn + half), Math.max(0, Math.sin(turn + half))];
      const hip = i ? 22 : -22;
      const [x, y] = [hip * 0.4 + forward * 44, 84 - up * 36];
      const foot = at(x + 8, y, ellipse(0, 0, 20, 10, leg), { rotate: up * 40 - (forward > 0.5 ? 18 : 0) });
      return line(`M${hip} 54Q${n(hip + forward * 30 + up * 14)} ${n((54 + y) / 2)} ${n(x)} ${n(y - 2)}`, leg, 16) + foot;
    })
    .join('');
  const swing = Math.cos(turn);
  const bounce = -Math.abs(Math.sin(turn)) * 14;
  const pose = mimzo({
    eyes: 'open',
    look: [0.6, 0.1],
    mouth: 'grin',
    legs: 'none',
    left: { to: [-84 + swing * 8, 30 - swing * 26], bend: 22 },
    right: { to: [84 + swing * 8, 30 + swing * 26], bend: 22 },
  });
  return at(0, bounce, at(0, -80, legs) + pose, { rotate: 6 });
}

const run = (size: number, density: number, ground = ''): Film => ({
  width: size,
  height: size,
  density,
  frames: Array.from({ length: 10 }, (_, i) => ({
    svg: ground + at(size * 0.48, size * 0.9, runner(i / 10), { scale: size / 232 }),
    stands: 60,
  })),
});

const peek = (pose: Parameters<typeof mimzoFace>[0], stands: number): Frame => ({
  svg: at(23.05, 23.5, mimzoFace({ mouth: 'smile', ...pose }), { scale: 0.285 }),
  stands,
});
const blink: Film = {
  width: 46.11,
  height: 40,
  density: 4,
  frames: [
    peek({}, 1800),
    peek({ eyes: 'calm' }, 50),
    peek({ eyes: 'closed' }, 110),
    peek({ eyes: 'calm' }, 50),
    peek({}, 900),
    peek({ look: [0.9, 0.2] }, 900),
    peek({ eyes: 'closed' }, 110),
    peek({ look: [-0.6, 0.2] }, 700),
    peek({ eyes: 'happy' }, 700),
  ],
};

export const films: Record<string, Film> = { mimzorun4: run(48, 3), mimzorun5: run(200, 2), mimzo_eye_blink: blink };

export async function gif({ width, height, density, frames }: Film): Promise<Buffer> {
  const pictures = frames.map(({ svg }) =>
    new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${withDefinitions(svg)}</svg>`, {
      fitTo: { mode: 'width', value: Math.round(width * density) },
    })
      .render()
      .asPng(),
  );
  return sharp(pictures, { join: { animated: true } })
    .gif({ delay: frames.map(frame => frame.stands), loop: 0, effort: 10, colours: 128, dither: 0.4 })
    .toBuffer();
}
