import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

type IconSet = { icons: Record<string, { body: string; width?: number; height?: number }>; width?: number; height?: number };

const require = createRequire(import.meta.url);
const load = (name: string): IconSet => JSON.parse(readFileSync(require.resolve(`@iconify-json/${name}/icons.json`), 'utf8'));
const sets = { emoji: load('fluent-emoji-flat'), ph: load('ph'), logos: load('logos') };

function place(set: IconSet, name: string, x: number, y: number, size: number, rotate: number, color?: string) {
  const icon = set.icons[name];
  if (!icon) throw new Error(`There is no icon "${name}"`);
  const width = icon.width ?? set.width ?? 16;
  const height = icon.height ?? set.height ?? 16;
  const scale = size / Math.max(width, height);
  const paint = color ? ` color="${color}"` : '';
  return `<g transform="translate(${x} ${y}) rotate(${rotate}) scale(${scale}) translate(${-width / 2} ${-height / 2})"${paint}>${icon.body}</g>`;
}

/** A coloured object ("briefcase", "trophy", "rocket"), centred on (x, y), `size` across. */
export const emoji = (name: string, x: number, y: number, size: number, rotate = 0) => place(sets.emoji, name, x, y, size, rotate);

/** A one-colour sign; the name's ending gives the weight: "briefcase", "briefcase-bold", "briefcase-fill", "briefcase-duotone". */
export const ph = (name: string, x: number, y: number, size: number, color: string, rotate = 0) =>
  place(sets.ph, name, x, y, size, rotate, color);

/** The logo of a known service ("github-icon", "linkedin-icon"). */
export const logo = (name: string, x: number, y: number, size: number) => place(sets.logos, name, x, y, size, 0);
