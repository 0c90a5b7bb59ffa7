/** Draws the icon sets: two tables of paths, the icon font and its table of glyphs. */
import { createHash } from 'node:crypto';
import { join } from 'node:path';
import { replaceFile } from '../kit/files';
import { fontGlyphs } from './fontGlyphs';
import { contours, parse, place, write } from './path';
import { svgIcons } from './svgIcons';
import { writeFont } from './ttf';
import { aliases, vectorIcons } from './vectorIcons';

/**
 * Paths resolve from this script's own folder, not the working directory, so the build can be
 * started from anywhere.
 */
const save = (file: string, content: string | Buffer) => replaceFile(join(import.meta.dirname, '../../src', file), content);
const header = '// Written by art/icons/build.ts.\n';

/** A value as source text, its keys bare where they can be. */
function literal(value: unknown, indent = ''): string {
  // Text goes between the quotes as it stands, so a value must hold no single quote, backslash or
  // line break.
  if (typeof value === 'string') return `'${value}'`;
  if (Array.isArray(value)) return `[${value.map(item => literal(item)).join(', ')}]`;
  if (typeof value !== 'object' || value === null) return String(value);
  // Inner values get no indent, so only the outermost object spreads over lines. The key `arrow1`
  // stays bare, while `arrow-left` and `2x` are quoted.
  const entries = Object.entries(value).map(
    ([key, item]) => `${/^\w+$/.test(key) && !/^\d/.test(key) ? key : `'${key}'`}: ${literal(item)}`,
  );
  return indent ? `{\n${entries.map(entry => `${indent}${entry},\n`).join('')}${indent.slice(2)}}` : `{ ${entries.join(', ')} }`;
}

const grid = '0 0 256 256';
const drawings = Object.fromEntries(
  Object.entries(svgIcons).map(([name, { box, inherits, shapes }]) => {
    // One decimal is 1/2560 of the big grid's width but 1/240 of a box of 24, so other boxes keep
    // two.
    const short = shapes.map(shape => ({ ...shape, d: write(parse(shape.d), box === grid ? 1 : 2) }));
    return [name, { ...(box === grid ? {} : { box }), ...(inherits ? { inherits } : {}), shapes: short }];
  }),
);
save(
  'UIComponents/Icon/generated/drawings.ts',
  `${header}import type { Drawing } from '../iconRegistry';\n\nexport const drawings = ${literal(drawings, '  ')} satisfies Record<string, Drawing>;\n`,
);

const kinds = Object.entries(vectorIcons).map(([kind, icons]) => `  ${kind}: ${literal(icons, '    ')},\n`);
save(
  'UIComponents/VectorIcon/generated/drawings.ts',
  `${header}export const drawings = {\n${kinds.join('')}};\n\nexport const aliases = ${literal(aliases, '  ')} as const;\n`,
);

const unitsPerEm = 1000;
const ascent = 850;
const firstCode = 0xe800;
/**
 * Codes follow the order of `fontGlyphs`: the third glyph gets 0xe802. Inserting one before the
 * end shifts every later code, so the font and its config must come from the same run.
 */
const glyphs = fontGlyphs.map(([name, path], i) => ({ name, code: firstCode + i, path: place(parse(path), unitsPerEm / 256) }));
/**
 * Font y grows upwards from the baseline, SVG y downwards from the top: 0 becomes 850 and 1000
 * becomes -150.
 */
const upright = ([x, y]: [number, number]): [number, number] => [x, ascent - y];
const font = writeFont(
  glyphs.map(({ name, code, path }) => ({
    name,
    code,
    contours: contours(path).map(({ start, curves }) => ({
      start: upright(start),
      curves: curves.map(({ a, to }) => ({ a: upright(a), to: upright(to) })),
    })),
  })),
  { family: 'VelkaIcons', unitsPerEm, ascent },
);
save('assets/fonts/VelkaIcons.ttf', font);

/**
 * Hashing the name keeps a glyph's `uid` the same from run to run until it is renamed.
 */
const fontello = {
  name: '',
  css_prefix_text: 'icon-',
  css_use_suffix: false,
  hinting: true,
  units_per_em: unitsPerEm,
  ascent,
  glyphs: glyphs.map(({ name, code, path }) => ({
    uid: createHash('md5').update(name).digest('hex'),
    css: name,
    code,
    src: name === 'th' ? 'fontawesome' : 'custom_icons',
    ...(name === 'th' ? {} : { selected: true, svg: { path: write(path, 0), width: unitsPerEm }, search: [name] }),
  })),
};
const rows = fontello.glyphs.map(glyph => `    ${literal(glyph)},\n`).join('');
// The glyph list is first written empty and then swapped for the prepared rows, since `literal`
// would put all glyphs on one line.
save(
  'UIComponents/IconFont/generated/fontelloConfig.ts',
  `${header}export const fontelloConfig = ${literal({ ...fontello, glyphs: [] }, '  ').replace('glyphs: []', `glyphs: [\n${rows}  ]`)};\n\nexport const glyphNames = [\n${fontGlyphs.map(([name]) => `  '${name}',\n`).join('')}] as const;\nexport type GlyphName = (typeof glyphNames)[number];\n`,
);
