import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const { icons } = JSON.parse(readFileSync(require.resolve('@iconify-json/ph/icons.json'), 'utf8')) as {
  icons: Record<string, { body: string }>;
};

export type Weight = 'light' | 'regular' | 'bold' | 'fill' | 'duotone';

/** The shapes of an icon of the free family on its 256 grid; `faint` marks the pale ground of a duotone icon. */
export function shapes(name: string, weight: Weight): { d: string; faint: boolean }[] {
  const icon = icons[weight === 'regular' ? name : `${name}-${weight}`];
  if (!icon) throw new Error(`There is no icon "${name}" in ${weight}`);
  return [...icon.body.matchAll(/<path([^>]*)>/g)].map(([, attributes]) => ({
    d: / d="([^"]+)"/.exec(attributes)?.[1] ?? '',
    faint: attributes.includes('opacity'),
  }));
}

export const outline = (name: string, weight: Weight) =>
  shapes(name, weight)
    .filter(shape => !shape.faint)
    .map(shape => shape.d)
    .join('');
