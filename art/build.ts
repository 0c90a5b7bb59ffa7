/// <reference types="node" />
/**
 * Draws every picture, icon and animation of the app: `npm run art`. Files whose drawing has not changed stay as they are.
 * Pictures come from art/pictures, the app's pictures and the registries that name them go to src, and a contact sheet
 * of each source file to art/contact. Names after the command limit the sheets to those files: `npm run art intro`.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { appPictures } from './app';
import { emptyImageFiles, groupKeys, topKeys } from './keys';
import { replaceFile } from './kit/files';
import { type Picture, rect, text, withDefinitions } from './kit/shapes';

const root = resolve(import.meta.dirname, '..');
const imagesFolder = join(root, 'src/assets/images');
const sheetsFolder = join(root, 'art/contact');
const only = process.argv.slice(2).map(name => basename(name, '.ts'));

const require = createRequire(import.meta.url);
const fontFolder = resolve(require.resolve('@expo-google-fonts/inter/package.json'), '..');
const fontFiles = ['400Regular', '500Medium', '600SemiBold', '700Bold', '800ExtraBold', '900Black'].map(weight =>
  join(fontFolder, weight, `Inter_${weight}.ttf`),
);

// What is in a file, so that a change here draws everything again.
const version = 3;

async function png({ width, height, svg }: Picture, density: number) {
  const whole = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${withDefinitions(svg)}</svg>`;
  const options = {
    fitTo: { mode: 'zoom' as const, value: density },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Inter' },
  };
  return (await renderAsync(whole, options)).asPng();
}

type Drawing = { file: string; picture: Picture; density: number };

/** The files of a picture: those for phones, and a small one under the bare name, the only one that browser builds look for. */
const drawings = (name: string, type: 'webp' | 'png', picture: Picture): Drawing[] => [
  { file: join(imagesFolder, `${name}.${type}`), picture, density: 1 },
  ...[picture.density ?? 3].flat().map(density => ({ file: join(imagesFolder, `${name}@${density}x.${type}`), picture, density })),
];

const digest = (picture: Picture) =>
  // Clip paths are numbered in the order of drawing, which says nothing about the picture.
  createHash('sha1')
    .update(JSON.stringify([version, picture]).replace(/clip_\d+/g, 'clip'))
    .digest('hex')
    .slice(0, 16);

/** Writes the picture unless the file already holds it: each file carries its drawing's digest. */
async function writeDrawing({ file, picture, density }: Drawing) {
  const description = digest(picture);
  if (existsSync(file) && readFileSync(file).includes(description)) return false;
  const image = sharp(await png(picture, density)).withExif({ IFD0: { ImageDescription: description } });
  const content = file.endsWith('.png')
    ? await image.png({ palette: file.startsWith(imagesFolder), quality: 90, effort: 10 }).toBuffer()
    : await image.webp({ quality: density === 1 ? 80 : 88, alphaQuality: 90, smartSubsample: true, effort: 6 }).toBuffer();
  replaceFile(file, content);
  return true;
}

/** Runs the task for every item, a few at a time. */
async function each<Item>(items: Item[], task: (item: Item) => Promise<unknown>) {
  const waiting = [...items];
  const work = async () => {
    for (let item = waiting.shift(); item !== undefined; item = waiting.shift()) await task(item);
  };
  await Promise.all(Array.from({ length: 4 }, work));
}

/** All pictures of a source file with their names beneath, at one and a half times their size. */
async function writeSheet(name: string, pictures: Record<string, Picture>) {
  const [sheetWidth, gap, label] = [1100, 14, 16];
  let [x, y, rowHeight, content] = [gap, gap, 0, ''];
  const seen = new Set<Picture>();
  for (const [key, picture] of Object.entries(pictures)) {
    if (seen.has(picture)) continue;
    seen.add(picture);
    const scale = Math.min(1, 420 / picture.width, 420 / picture.height);
    const [width, height] = [picture.width * scale, picture.height * scale];
    const space = Math.max(width, key.length * 5.6);
    if (x + space > sheetWidth) [x, y, rowHeight] = [gap, y + rowHeight + label + gap, 0];
    content += `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${picture.width} ${picture.height}">${picture.svg}</svg>`;
    content += text(key, x, y + height + 11, 9, '#333333', { 'text-anchor': 'start', 'font-weight': 500 });
    x += space + gap;
    rowHeight = Math.max(rowHeight, height);
  }
  const sheet = { width: sheetWidth, height: y + rowHeight + label + gap, svg: '' };
  sheet.svg = rect(0, 0, sheet.width, sheet.height, 0, '#E4E7EE') + content;
  replaceFile(join(sheetsFolder, `${name}.png`), await png(sheet, 1.5));
}

const keyPaths = [
  ...topKeys.split(' '),
  ...Object.entries(groupKeys).flatMap(([group, keys]) => keys.split(' ').map(key => `${group}.${key}`)),
];
const emptyImagePath = (key: string) => `emptyImages.${key}`;
const known = new Set([...keyPaths, ...Object.keys(emptyImageFiles).map(emptyImagePath)]);

const drawn = new Map<string, Picture>();
let complete = true;
for (const source of readdirSync(join(root, 'art/pictures')).sort()) {
  const name = basename(source, '.ts');
  try {
    const { pictures }: { pictures: Record<string, Picture> } = await import(pathToFileURL(join(root, 'art/pictures', source)).href);
    for (const [key, picture] of Object.entries(pictures)) {
      if (!known.has(key)) throw new Error(`the registry has no key "${key}"`);
      drawn.set(key, picture);
    }
    if (!only.length || only.includes(name)) await writeSheet(name, pictures);
  } catch (error) {
    console.error(`${source}: ${error instanceof Error ? error.message : error}`);
    complete = false;
    process.exitCode = 1;
  }
}

const placeholder = drawn.get('placeholder');
if (!placeholder) throw new Error('The picture "placeholder" stands in for those not drawn yet; it must be there');

// Equal drawings share one file, named after the key that its source gives first. A source that cannot be read keeps the files it has.
const files = new Map<string, string>();
const fileName = (key: string) => key.replaceAll('.', '_');
const fileOfDrawing = new Map<string, string>();
for (const key of [...drawn.keys()].reverse()) {
  const picture = drawn.get(key);
  if (picture && keyPaths.includes(key)) fileOfDrawing.set(digest(picture), fileName(key));
}
const toWrite: Drawing[] = [];
for (const key of keyPaths) {
  const own = fileName(key);
  const picture = drawn.get(key);
  if (!picture && !complete && existsSync(join(imagesFolder, `${own}.webp`))) {
    files.set(key, own);
    continue;
  }
  const file = fileOfDrawing.get(digest(picture ?? placeholder)) ?? own;
  if (file === own) toWrite.push(...drawings(own, 'webp', picture ?? placeholder));
  files.set(key, file);
}
for (const file of new Set(Object.values(emptyImageFiles))) {
  const key = Object.keys(emptyImageFiles).find(one => emptyImageFiles[one] === file && drawn.has(emptyImagePath(one)));
  const picture = key ? drawn.get(emptyImagePath(key)) : undefined;
  if (picture || complete) toWrite.push(...drawings(`empty_images/${file}`, 'png', picture ?? placeholder));
}
for (const [file, picture] of Object.entries(appPictures)) toWrite.push({ file: join(root, 'src/assets/app', file), picture, density: 1 });

let drawnAnew = 0;
await each(toWrite, async one => {
  if (await writeDrawing(one)) drawnAnew += 1;
});

const note = '// Written by art/build.ts.\n';
const sourceType = "import type { ImageRequireSource } from 'react-native';\n\n";

type Tree = { [key: string]: Tree | string };
const tree: Tree = {};
for (const [key, file] of files) {
  const steps = key.split('.');
  const last = steps.pop() ?? key;
  let branch = tree;
  for (const step of steps) {
    const next = branch[step];
    const inner = typeof next === 'object' ? next : {};
    branch[step] = inner;
    branch = inner;
  }
  branch[last] = file;
}
const entries = (branch: Tree, indent: string): string =>
  Object.entries(branch)
    .map(([key, value]) => {
      if (typeof value === 'string') return `${indent}${key === value ? key : `${key}: ${value}`},\n`;
      return `${indent}${key}: {\n${entries(value, `${indent}  `)}${indent}},\n`;
    })
    .join('');
const sources = Array.from(
  new Set(files.values()),
  file => `const ${file}: ImageRequireSource = require('../assets/images/${file}.webp');\n`,
);
replaceFile(
  join(root, 'src/services/images.ts'),
  `${note}${sourceType}${sources.join('')}\n/** The app's built-in pictures by key. */\nexport const images = {\n${entries(tree, '  ')}} as const;\n`,
);

const emptyFiles = Array.from(new Set(Object.values(emptyImageFiles)));
replaceFile(
  join(root, 'src/UIComponents/emptyImages.ts'),
  `${note}${sourceType}${emptyFiles.map(file => `const ${file}: ImageRequireSource = require('../assets/images/empty_images/${file}.png');\n`).join('')}
/** The pictures of empty states by key. */
export const emptyImages = {\n${entries(emptyImageFiles, '  ')}} as const;\n`,
);

// Files that no key names any more. A new one may belong to a build that runs at the same time.
const used = new Set(toWrite.map(({ file }) => file));
const all = readdirSync(imagesFolder, { recursive: true, encoding: 'utf8' }).filter(file => /\.(webp|png)$/.test(file));
for (const file of complete ? all : []) {
  const path = join(imagesFolder, file);
  if (!used.has(path) && Date.now() - statSync(path).mtimeMs > 300_000) rmSync(path);
}

const bytes = readdirSync(imagesFolder, { recursive: true, withFileTypes: true })
  .filter(entry => entry.isFile())
  .reduce((sum, entry) => sum + statSync(join(entry.parentPath, entry.name)).size, 0);
const missing = keyPaths.filter(key => !drawn.has(key));

await import('./icons/build');
await import('./animations/build');
console.log(`${drawnAnew} drawn anew, ${(bytes / 1e6).toFixed(2)} MB in all; ${missing.length} keys without a picture of their own`);
