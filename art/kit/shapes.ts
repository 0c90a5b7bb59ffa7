/** iPhones get no file of a higher one, and show nothing where there is one. */
type Density = 1 | 2 | 3;
/**
 * A picture in points; `svg` is what stands inside the <svg> element, in that coordinate system. `density` is that of the file for
 * phones, 3 without it, or of each of several.
 */
export type Picture = { width: number; height: number; svg: string; density?: Density | Density[] };

export type Attributes = Record<string, string | number | undefined>;

const attributes = (all: Attributes) =>
  Object.entries(all)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

export const n = (value: number) => String(Math.round(value * 100) / 100);

export const rect = (x: number, y: number, width: number, height: number, r: number, fill: string, more: Attributes = {}) =>
  `<rect${attributes({ x, y, width, height, rx: r, fill, ...more })}/>`;

export const circle = (cx: number, cy: number, r: number, fill: string, more: Attributes = {}) =>
  `<circle${attributes({ cx, cy, r, fill, ...more })}/>`;

export const ellipse = (cx: number, cy: number, rx: number, ry: number, fill: string, more: Attributes = {}) =>
  `<ellipse${attributes({ cx, cy, rx, ry, fill, ...more })}/>`;

export const path = (d: string, fill: string, more: Attributes = {}) => `<path${attributes({ d, fill, ...more })}/>`;

/** A round-ended stroke without a fill. */
export const line = (d: string, stroke: string, width: number, more: Attributes = {}) =>
  path(d, 'none', { stroke, 'stroke-width': width, 'stroke-linecap': 'round', 'stroke-linejoin': 'round', ...more });

type Placement = { scale?: number; scaleY?: number; rotate?: number; opacity?: number };

/** Moves a drawing made around (0, 0) to (x, y); it is scaled and turned about that point. A negative scale mirrors it. */
export const at = (x: number, y: number, svg: string, { scale = 1, scaleY, rotate = 0, opacity }: Placement = {}) =>
  `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(rotate)}) scale(${scale} ${scaleY ?? Math.abs(scale)})"${attributes({ opacity })}>${svg}</g>`;

const bare = (colour: string) => colour.replace('#', '');

/**
 * Fills made on the spot: the definitions are written when the picture is rendered (`withDefinitions`).
 * `fade` runs from one colour to the other, downwards unless told (0 = to the right); colours may carry an alpha byte.
 */
export const fade = (from: string, to: string, angle = 90) => `url(#fade_${bare(from)}_${bare(to)}_${angle})`;

/** Like `fade`, from the middle outwards. */
export const glow = (from: string, to: string) => `url(#glow_${bare(from)}_${bare(to)})`;

/** A drawing out of focus: soft shadows and lights. */
export const blur = (radius: number, svg: string) => `<g filter="url(#blur_${radius})">${svg}</g>`;

/** A white rim around the whole drawing, for things that stand on a ground of their own colour. */
export const sticker = (rim: number, svg: string) => `<g filter="url(#rim_${rim})">${svg}</g>`;

let clips = 0;

/** Shows `svg` only inside the shape. */
export function inside(shape: string, svg: string) {
  clips += 1;
  return `<clipPath id="clip_${clips}">${shape}</clipPath><g clip-path="url(#clip_${clips})">${svg}</g>`;
}

export const picture = (width: number, height: number, svg: string): Picture => ({ width, height, svg });

/** A picture with a ground of its own; nothing reaches beyond its edges. */
export const cover = (width: number, height: number, ground: string, svg: string, density: Density = 3): Picture => ({
  width,
  height,
  density,
  svg: inside(rect(0, 0, width, height, 0, '#FFFFFF'), rect(0, 0, width, height, 0, ground) + svg),
});

/** Text in Inter; `y` is the baseline. It becomes paths when rendered. */
export function text(content: string, x: number, y: number, size: number, fill: string, more: Attributes = {}) {
  const safe = content.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  return `<text${attributes({ x, y, fill, 'font-family': 'Inter', 'font-size': size, 'font-weight': 700, 'text-anchor': 'middle', ...more })}>${safe}</text>`;
}

const stop = (offset: number, colour: string) => {
  const alpha = colour.length === 8 ? Number.parseInt(colour.slice(6), 16) / 255 : 1;
  return `<stop offset="${offset}" stop-color="#${colour.slice(0, 6)}" stop-opacity="${n(alpha)}"/>`;
};

const definitions: Record<string, (id: string, values: string[]) => string> = {
  fade(id, [from = '', to = '', angle = '90']) {
    const turn = (Number(angle) * Math.PI) / 180;
    const [x, y] = [Math.cos(turn) / 2, Math.sin(turn) / 2];
    return `<linearGradient id="${id}" x1="${n(0.5 - x)}" y1="${n(0.5 - y)}" x2="${n(0.5 + x)}" y2="${n(0.5 + y)}">${stop(0, from)}${stop(1, to)}</linearGradient>`;
  },
  glow: (id, [from = '', to = '']) => `<radialGradient id="${id}">${stop(0, from)}${stop(1, to)}</radialGradient>`,
  blur: (id, [radius = '4']) =>
    `<filter id="${id}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${radius}"/></filter>`,
  rim: (id, [radius = '2']) =>
    `<filter id="${id}" x="-10%" y="-10%" width="120%" height="120%"><feMorphology in="SourceAlpha" operator="dilate" radius="${radius}" result="wide"/><feFlood flood-color="#FFFFFF"/><feComposite in2="wide" operator="in" result="rim"/><feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter>`,
};

/** The drawing with the definitions of every fill and filter it names. */
export function withDefinitions(svg: string) {
  const ids = new Set(Array.from(svg.matchAll(/url\(#((?:fade|glow|blur|rim)_[^)]+)\)/g), ([, id = '']) => id));
  const defs = Array.from(ids, id => {
    const [kind = '', ...values] = id.split('_');
    return definitions[kind]?.(id, values);
  });
  return `<defs>${defs.join('')}</defs>${svg}`;
}
