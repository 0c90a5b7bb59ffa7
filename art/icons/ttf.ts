/*
 * Builds a TrueType font in memory from quadratic outlines and returns it as one Buffer. writeFont
 * encodes each glyph once, then reads contour counts, point counts and left edges back out of
 * those bytes to fill the other tables, so the layout written by outline and the offsets read in
 * writeFont must change together. Glyph 0 is empty, which puts the glyph at array index i at font
 * index i + 1 in glyf, loca, hmtx and cmap alike. assemble comes last, because checksums and
 * offsets need the finished tables. The input must hold at least one glyph and be sorted by rising
 * code.
 */
import type { Contour } from './path';

/** A glyph's outline on the grid of the em square, y growing upwards. */
export type Glyph = { code: number; name: string; contours: Contour[] };
/**
 * ascent is measured in the same units as unitsPerEm, and the rest of the em falls below the
 * baseline.
 */
type Metrics = { family: string; unitsPerEm: number; ascent: number };

/** Writes a plain TrueType font: square glyphs, no hints, one table of codes. */
export function writeFont(glyphs: Glyph[], { family, unitsPerEm, ascent }: Metrics): Buffer {
  // Zero or negative as long as ascent reaches no higher than the em: with 1000 units and an
  // ascent of 800 this is -200. The OS/2 table negates it again where it needs a positive
  // distance.
  const descent = ascent - unitsPerEm;
  // The leading empty buffer is glyph 0, which a reader shows for codes that the font lacks.
  // Removing it would shift every glyph by one against the i + 1 in codeTable.
  const outlines = [Buffer.alloc(0), ...glyphs.map(glyph => outline(glyph.contours))];
  // The last contour's end index plus one is the number of points. The end indices start at byte
  // 10, so with 2 contours the last one lies at 8 + 2 * 2 = 12.
  const points = outlines.map(data => (data.length ? data.readUInt16BE(8 + 2 * data.readInt16BE(0)) + 1 : 0));
  // Running byte offsets into glyf, one more than there are glyphs, since a glyph's length is the
  // gap to the next offset. Lengths 0, 48 and 64 give 0, 0, 48, 112; the equal first two mark
  // glyph 0 as empty.
  const ends = outlines.reduce<number[]>((sum, data) => sum.concat((sum.at(-1) ?? 0) + data.length), [0]);
  // Taken from the two ends of the list, so they are the lowest and highest code only if the
  // glyphs arrive sorted.
  const [first, last] = [glyphs[0].code, glyphs[glyphs.length - 1].code];
  // Windows name records hold big-endian UTF-16, while Node only encodes little-endian, hence the
  // byte swap. The records below must stay in rising order of id.
  const names = (
    [
      [1, family],
      [2, 'Regular'],
      [3, family],
      [4, family],
      [5, 'Version 1.0'],
      [6, family],
    ] as const
  ).map(([id, text]) => ({ id, text: Buffer.from(text, 'utf16le').swap16() }));

  // Field order and width are the file format itself, so a value can't be moved or resized alone.
  // The checksum field in head, its third number, stays 0 until assemble fills it, and the 1 near
  // the end of head announces the 32-bit offsets that loca writes. hmtx gives every glyph the full
  // em as its width and takes the left edge from bytes 2 and 3 of the outline.
  const tables: Record<string, Buffer> = {
    'OS/2': bytes(
      u16(3, unitsPerEm, 400, 5, 0),
      i16(650, 600, 0, 75, 650, 600, 0, 350, 50, 300, 0),
      Buffer.alloc(10),
      u32(0, 0, 0, 0),
      Buffer.from('NONE'),
      u16(64, first, last),
      i16(ascent, descent, 0),
      u16(ascent, -descent),
      u32(1, 0),
      i16(500, 700),
      u16(0, 32, 1),
    ),
    cmap: codeTable(glyphs),
    glyf: Buffer.concat(outlines),
    head: bytes(
      u32(0x00010000, 0x00010000, 0, 0x5f0f3cf5),
      u16(0x000b, unitsPerEm),
      u32(0, 0, 0, 0),
      i16(0, descent, unitsPerEm, ascent),
      u16(0, 8),
      i16(2, 1, 0),
    ),
    hhea: bytes(
      u32(0x00010000),
      i16(ascent, descent, 0),
      u16(unitsPerEm),
      i16(0, 0, unitsPerEm, 1, 0, 0, 0, 0, 0, 0, 0),
      u16(outlines.length),
    ),
    hmtx: bytes(...outlines.map(data => bytes(u16(unitsPerEm), i16(data.length ? data.readInt16BE(2) : 0)))),
    loca: u32(...ends),
    maxp: bytes(
      u32(0x00010000),
      u16(
        outlines.length,
        Math.max(...points),
        Math.max(...outlines.map(data => (data.length ? data.readInt16BE(0) : 0))),
        0,
        0,
        1,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
        0,
      ),
    ),
    name: bytes(
      u16(0, names.length, 6 + 12 * names.length),
      ...names.map(({ id, text }, i) =>
        u16(
          3,
          1,
          0x409,
          id,
          text.length,
          names.slice(0, i).reduce((sum, n) => sum + n.text.length, 0),
        ),
      ),
      ...names.map(({ text }) => text),
    ),
    post: u32(0x00030000, 0, 0, 1, 0, 0, 0, 0),
  };
  return assemble(tables);
}

/**
 * Puts the directory before the table bodies and then patches the checksum of the whole font into
 * head, so the input must contain a head table.
 */
function assemble(tables: Record<string, Buffer>): Buffer {
  // Readers may search the directory by tag, so it has to be sorted. The default sort goes by
  // character code, which puts OS/2 before the lowercase tags.
  const tags = Object.keys(tables).sort();
  // The largest power of two within the number of tables, for the search hints in the header: 10
  // tables give 8, and so 128, 3 and 32.
  const power = 2 ** Math.floor(Math.log2(tags.length));
  // Bodies begin after the 12-byte header and one 16-byte record per table: 172 for 10 tables.
  let offset = 12 + 16 * tags.length;
  const records: Buffer[] = [];
  const bodies: Buffer[] = [];
  for (const tag of tags) {
    const body = padded(tables[tag]);
    // The record states the length without padding, while the checksum and the next offset count
    // the padded body.
    records.push(bytes(Buffer.from(tag), u32(checksum(body), offset, tables[tag].length)));
    bodies.push(body);
    offset += body.length;
  }
  const font = bytes(u32(0x00010000), u16(tags.length, power * 16, Math.log2(power), (tags.length - power) * 16), ...records, ...bodies);
  // Bytes 8 to 11 of a directory record hold the table's offset, so this finds where head landed.
  const head = font.readUInt32BE(12 + 16 * tags.indexOf('head') + 8);
  // The sum must be taken while the field in head is still 0, and the result goes in afterwards.
  // The shift wraps a negative difference into the unsigned range that writeUInt32BE accepts.
  font.writeUInt32BE((0xb1b0afba - checksum(font)) >>> 0, head + 8);
  return font;
}

/** The Windows Unicode table: codes that follow each other form one segment. */
function codeTable(glyphs: Glyph[]): Buffer {
  // Codes e001, e002 and e005 give two runs: e001 to e002 from glyph 1, and e005 from glyph 3.
  // Within a run, codes and glyph indices rise together, so one difference serves the whole run.
  const runs: { start: number; end: number; glyph: number }[] = [];
  glyphs.forEach(({ code }, i) => {
    const run = runs[runs.length - 1];
    if (run && run.end + 1 === code) run.end = code;
    else runs.push({ start: code, end: code, glyph: i + 1 });
  });
  // The format demands a closing segment at ffff. Its difference becomes 1, and ffff + 1 wraps to
  // glyph 0.
  runs.push({ start: 0xffff, end: 0xffff, glyph: 0 });
  const power = 2 ** Math.floor(Math.log2(runs.length));
  // Four parallel arrays with one entry per run, with a zero word between ends and starts. The
  // differences work modulo 65536: for a run from e001 at glyph 1 it is 2000 in hex, and e002 +
  // 2000 wraps to 2. The last array is all zeros, which tells readers to use the difference alone.
  const map = bytes(
    u16(runs.length * 2, power * 2, Math.log2(power), (runs.length - power) * 2),
    u16(...runs.map(run => run.end)),
    u16(0),
    u16(...runs.map(run => run.start)),
    u16(...runs.map(run => (run.glyph - run.start) & 0xffff)),
    u16(...runs.map(() => 0)),
  );
  // 12 is where the subtable starts, after 4 bytes of header and one 8-byte record. The 6 counts
  // the subtable's own format, length and language words.
  return bytes(u16(0, 1, 3, 1), u32(12), u16(4, map.length + 6, 0), map);
}

/**
 * Encodes one glyph: contour count and bounding box, end indices, flags, then x and y steps. All
 * contours share one list of points, and ends marks where each one stops.
 */
function outline(contours: Contour[]): Buffer {
  const points: { x: number; y: number; on: boolean }[] = [];
  const ends: number[] = [];
  for (const { start, curves } of contours) {
    const begin = points.length;
    const add = ([x, y]: [number, number], on: boolean) => points.push({ x: Math.round(x), y: Math.round(y), on });
    add(start, true);
    let from = start;
    for (const { a, to } of curves) {
      // The cross product is twice the area of the triangle from, a, to. Near 0 the control point
      // lies on the line and is dropped, so a straight edge costs one point: (0,0), (50,0),
      // (100,0) gives 0, while a control point at (50,20) gives 2000 and stays.
      const straight = Math.abs((a[0] - from[0]) * (to[1] - from[1]) - (a[1] - from[1]) * (to[0] - from[0])) < 1;
      if (!straight) add(a, false);
      add(to, true);
      from = to;
    }
    // Compared after rounding, so a contour that starts at x 10.2 and ends at 10.4 on the same y
    // counts as closed.
    const end = points[points.length - 1];
    // The contour closes by itself: a last point on the first one would be one too many.
    if (end.on && end.x === points[begin].x && end.y === points[begin].y) points.pop();
    ends.push(points.length - 1);
  }
  // Each point is stored as its distance from the one before. The chain runs on across contours,
  // and only the very first point is measured from 0.
  const steps = (axis: 'x' | 'y') => points.map((point, i) => point[axis] - (i ? points[i - 1][axis] : 0));
  const range = (axis: 'x' | 'y') => points.map(point => point[axis]);
  // The flags hold nothing but the on-curve bit, which is why every step takes a full 16-bit word
  // and no flag is repeated. The 0 after the end indices says that no instructions follow.
  return padded(
    bytes(
      i16(contours.length, Math.min(...range('x')), Math.min(...range('y')), Math.max(...range('x')), Math.max(...range('y'))),
      u16(...ends, 0),
      Buffer.from(points.map(point => (point.on ? 1 : 0))),
      i16(...steps('x')),
      i16(...steps('y')),
    ),
  );
}

const bytes = (...parts: Buffer[]) => Buffer.concat(parts);
/**
 * The outer remainder keeps aligned data unchanged: 10 bytes gain 2, while 12 gain 0 instead of 4.
 */
const padded = (data: Buffer) => Buffer.concat([data, Buffer.alloc((4 - (data.length % 4)) % 4)]);

/**
 * Masking gives negative numbers their two's complement form, so -200 is written as 65336. Values
 * too large for the size lose their upper bits without an error.
 */
function numbers(size: number, values: number[]): Buffer {
  const data = Buffer.alloc(size * values.length);
  values.forEach((value, i) => {
    if (size === 2) data.writeUInt16BE(value & 0xffff, i * 2);
    else data.writeUInt32BE(value >>> 0, i * 4);
  });
  return data;
}
const u16 = (...values: number[]) => numbers(2, values);
/**
 * The same writer serves both signs, since the masked bits are equal; the name only shows how a
 * reader takes the field.
 */
const i16 = u16;
const u32 = (...values: number[]) => numbers(4, values);

/**
 * Adds big-endian 32-bit words modulo 2 ** 32. Up to 3 bytes left over at the end would be
 * ignored, so callers pass data whose length is a multiple of 4.
 */
function checksum(data: Buffer): number {
  let sum = 0;
  for (let i = 0; i + 3 < data.length; i += 4) sum = (sum + data.readUInt32BE(i)) >>> 0;
  return sum;
}
