import { GridLayer } from 'leaflet';

export const land = '#F1F3F1';
const street = '#FFFFFF';
const park = '#DCEFDD';
const water = '#CFE3F2';

/** A town that no map shows, the same at every visit: streets, parks and ponds. */
export class Ground extends GridLayer {
  createTile({ x, y, z }: { x: number; y: number; z: number }) {
    const size = 256;
    const density = Math.max(devicePixelRatio, 1);
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = size * density;
    const pen = canvas.getContext('2d');
    if (!pen) return canvas;
    pen.scale(density, density);
    pen.fillStyle = land;
    pen.fillRect(0, 0, size, size);

    const tiles = 2 ** z;
    const toPixels = (line: number, level: number, tile: number) => (placeOf(line, level) * tiles - tile) * size;
    const fine = z + 2;
    const first = (tile: number) => tile * 4 - 2;

    for (let column = first(x); column < first(x) + 8; column++)
      for (let row = first(y); row < first(y) + 8; row++) {
        const chance = noise(column * 7919 + row * 104729 + fine);
        if (chance > 0.12) continue;
        const [left, top] = [toPixels(column, fine, x), toPixels(row, fine, y)];
        pen.fillStyle = chance > 0.035 ? park : water;
        pen.fillRect(left, top, toPixels(column + 1, fine, x) - left, toPixels(row + 1, fine, y) - top);
      }

    pen.fillStyle = street;
    for (let line = first(x); line < first(x) + 8; line++)
      pen.fillRect(toPixels(line, fine, x) - widthOf(line) / 2, 0, widthOf(line), size);
    for (let line = first(y); line < first(y) + 8; line++)
      pen.fillRect(0, toPixels(line, fine, y) - widthOf(line) / 2, size, widthOf(line));
    return canvas;
  }
}

/** Every second street of a level is one of the level above. */
const widthOf = (line: number) => (line % 8 === 0 ? 9 : line % 4 === 0 ? 6 : line % 2 === 0 ? 4 : 2);

/** Where a street runs, between 0 and 1 across the world: half-way between its two greater neighbours, but never quite. */
function placeOf(line: number, level: number): number {
  if (line % 2 === 0 && level > 0) return placeOf(line / 2, level - 1);
  return (line + 0.5 * (noise(line * 31 + level) - 0.5)) / 2 ** level;
}

/** Between 0 and 1, always the same for the same number. */
function noise(seed: number) {
  const value = Math.sin(seed * 12.9898) * 43758.5453;
  return value - Math.floor(value);
}
