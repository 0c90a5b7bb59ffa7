/*
 * Draws SVG pictures as text from a kind, an id and sometimes a title. drawPicture picks the
 * drawing function, and svg wraps the result with its size. Colours, shapes and variants are
 * chosen by the remainder of the id or by a generator made from the id, so the id must be a whole
 * number from 0 up to index the lists. Elements are painted in the order they are written, so what
 * should lie in front has to come later in the text.
 */
import { createRandom } from './seed/random';
import { cvTemplates, letterTemplates } from './seed/templates';
import type { State } from './state';
import { escapeHtml } from './text';

const palette = ['#00B14F', '#0E7C66', '#2563EB', '#F59E0B', '#E11D48', '#7C3AED', '#0891B2', '#EA580C'];
const skins = ['#F6D7C3', '#EFC3A4', '#E0AC85', '#FBE3D4'];
const hairs = ['#1F2937', '#3F2A1D', '#5B3A29', '#111827'];

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="Inter, Arial, sans-serif">${content}</svg>`;

/**
 * Callers refer to this as url(#g), so the id must stay g, and one drawing can hold one such
 * gradient.
 */
const gradient = (from: string, to: string) =>
  `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

/** Lines of at most so many letters. */
function lines(text: string, length: number) {
  // The empty first row means that even an empty text gives one row, so logo can take row 0
  // without a check.
  const rows: string[] = [''];
  for (const word of text.split(' ')) {
    const last = rows.length - 1;
    // A new row starts when the current one has words and would grow past the length. With 13,
    // "Alpha Beta Gamma" gives "Alpha Beta" and "Gamma". A single word longer than that stays
    // whole.
    if (rows[last] && `${rows[last]} ${word}`.length > length) rows.push(word);
    else rows[last] = `${rows[last]} ${word}`.trim();
  }
  return rows;
}

/**
 * "Nguyễn Văn A" gives NV, from the first two words. An empty name gives an empty text, because a
 * missing letter joins to nothing.
 */
const initials = (name: string) =>
  name
    .split(' ')
    .map(word => word[0])
    .slice(0, 2)
    .join('')
    .toUpperCase();

/** Emblems that company logos are made of. */
const emblems = [
  '<path d="M60 22c22 14 30 34 0 62C30 56 38 36 60 22z"/>',
  '<circle cx="60" cy="53" r="30"/><circle cx="72" cy="43" r="20" fill="#fff" fill-opacity=".35"/>',
  '<path d="M28 76 60 24l32 52z"/>',
  '<rect x="32" y="26" width="24" height="54" rx="12"/><rect x="62" y="40" width="24" height="40" rx="12"/>',
  '<path d="M60 22l9 21 23 2-17 15 5 23-20-12-20 12 5-23-17-15 23-2z"/>',
  '<path d="M26 60c10-40 58-40 68 0-18-8-24 18-34 18S44 52 26 60z"/>',
  '<path d="M36 28h48v16H52v8h26v16H52v16H36z"/>',
];

function logo(id: number, state: State) {
  const company = state.companies.find(candidate => candidate.id === id);
  // An unknown company still gets a logo: its colour comes from the palette by id, and its name
  // falls back to Velka below.
  const colour = company?.colour ?? palette[id % palette.length];
  return svg(
    120,
    120,
    `<rect width="120" height="120" fill="#fff"/><g fill="${colour}">${emblems[id % emblems.length]}</g>
     <text x="60" y="106" font-size="14" font-weight="700" text-anchor="middle" fill="${colour}">${escapeHtml(lines(company?.short_name ?? 'Velka', 13)[0])}</text>`,
  );
}

/** A town in the company's colour. */
function cover(id: number, state: State) {
  const colour = state.companies.find(company => company.id === id)?.colour ?? palette[id % palette.length];
  const random = createRandom(id);
  // The houses stand 78 apart, so the last starts at 1170 and is cut off by the edge at 1200.
  const houses = Array.from({ length: 16 }, (_, index) => {
    const height = random.whole(60, 210);
    // Each full 34 of height gives a row of windows: a house of 100 has two, 14 and 44 below its
    // roof. Rows are 30 apart and windows 16 high, so the last row ends inside the wall.
    const windows = Array.from({ length: Math.floor(height / 34) }, (__, row) =>
      [14, 40]
        .map(
          x =>
            `<rect x="${index * 78 + x}" y="${414 - height + row * 30}" width="14" height="16" fill="#fff" fill-opacity=".${random.whole(2, 6)}"/>`,
        )
        .join(''),
    );
    // The windows follow the wall so that they are painted on top of it. The random digit becomes
    // a fraction, 3 giving an opacity of .3, so it must stay a single digit.
    return `<rect x="${index * 78}" y="${400 - height}" width="68" height="${height}" fill="#0B1F1A" fill-opacity=".${random.whole(2, 4)}"/>${windows.join('')}`;
  });
  return svg(
    1200,
    400,
    `${gradient(colour, '#F8FAFC')}<rect width="1200" height="400" fill="url(#g)"/><circle cx="${random.whole(200, 1000)}" cy="110" r="54" fill="#fff" fill-opacity=".7"/>${houses.join('')}`,
  );
}

function avatar(id: number) {
  const random = createRandom(id * 31);
  const hair = random.pick(hairs);
  const skin = random.pick(skins);
  const shirt = random.pick(palette);
  // Even ids get long hair, written before the shoulders and face so that these cover its middle.
  const long = id % 2 === 0;
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${shirt}" fill-opacity=".18"/>
     ${long ? `<path d="M52 92c0-70 96-70 96 0v66H52z" fill="${hair}"/>` : ''}
     <path d="M30 200c4-42 36-54 70-54s66 12 70 54z" fill="${shirt}"/><rect x="86" y="118" width="28" height="38" rx="14" fill="${skin}"/>
     <ellipse cx="100" cy="92" rx="36" ry="42" fill="${skin}"/><path d="M62 88c-4-56 80-56 76 0-10-26-50-14-62-30-2 12-8 20-14 30z" fill="${hair}"/>
     <g fill="#1F2937"><circle cx="87" cy="94" r="3.6"/><circle cx="113" cy="94" r="3.6"/></g>
     <path d="M88 112q12 10 24 0" fill="none" stroke="#B45309" stroke-width="3" stroke-linecap="round"/>`,
  );
}

const templates = [...cvTemplates, ...letterTemplates];

/** A sheet with lines of text, for lists of CVs and templates. */
function page(id: number) {
  const template = templates.find(candidate => candidate.id === id);
  // Template colours are stored without the leading #, palette colours with it.
  const colour = template ? `#${template.colors[0]}` : palette[id % palette.length];
  const random = createRandom(id);
  // The widest row ends at 380 whatever x is, which leaves a margin on the sheet of 400.
  const row = (y: number, x = 150) => `<rect x="${x}" y="${y}" width="${random.whole(90, 380 - x)}" height="7" rx="3" fill="#CBD5E1"/>`;
  // Each block is a heading with four rows under it: the one at 90 has rows at 114, 132, 150 and
  // 168.
  const blocks = [90, 210, 330, 440].map(
    y => `<rect x="150" y="${y}" width="110" height="11" rx="3" fill="${colour}"/>${[24, 42, 60, 78].map(step => row(y + step)).join('')}`,
  );
  // A remainder of 0 gives a band across the top, 1 a solid column on the left and 2 the same
  // column in a pale tint.
  const side =
    id % 3 === 0
      ? `<rect width="400" height="70" fill="${colour}"/>`
      : `<rect width="130" height="566" fill="${colour}" fill-opacity="${id % 3 === 1 ? 1 : 0.14}"/>`;
  return svg(
    400,
    566,
    `<rect width="400" height="566" fill="#fff"/>${side}<circle cx="65" cy="76" r="38" fill="#E2E8F0"/><circle cx="65" cy="66" r="14" fill="#94A3B8"/>
     <path d="M38 104c4-22 50-22 54 0z" fill="#94A3B8"/><rect x="150" y="40" width="190" height="16" rx="4" fill="#334155"/>${blocks.join('')}`,
  );
}

type Random = ReturnType<typeof createRandom>;
/**
 * Gives heights of 330, 370 and 410 with opacities of 0.23, 0.36 and 0.49, so nearer layers lie
 * lower and look darker.
 */
const layers = [1, 2, 3].map(layer => ({ y: 290 + layer * 40, opacity: 0.1 + layer * 0.13 }));
/**
 * Closes the outline along the bottom edge at 450, so the path given must itself run from the left
 * edge to the right one.
 */
const ground = (path: string, opacity: number) => `<path d="${path}V450H0z" fill="#052E24" fill-opacity="${opacity}"/>`;
const steps = (count: number, step: (index: number) => string) => Array.from({ length: count }, (_, index) => step(index)).join('');

/** What lies below the sun. */
const grounds: ((random: Random) => string[])[] = [
  function hills(random) {
    const rise = (y: number) =>
      `M0 ${y}C200 ${y - random.whole(40, 120)} 320 ${y + 50} 480 ${y - 30}S720 ${y - random.whole(20, 90)} 800 ${y}`;
    return layers.map(({ y, opacity }) => ground(rise(y), opacity));
  },
  function peaks(random) {
    // Five peaks, each 160 wide, span exactly 800, and each slope comes back down to y.
    const rise = (y: number) =>
      `M0 ${y}${steps(5, index => `L${index * 160 + 80} ${y - random.whole(40, 120)}L${index * 160 + 160} ${y}`)}`;
    return layers.map(({ y, opacity }) => ground(rise(y), opacity));
  },
  function sea() {
    // Each layer starts 40 further left so that the waves do not line up. Eleven waves of 80 make
    // 880, so the last layer, starting at -80, still reaches 800.
    return layers.map(({ y, opacity }, layer) => ground(`M${layer * -40} ${y}${steps(11, () => 'q40 -22 80 0')}`, opacity));
  },
  function town(random) {
    // Fourteen roofs of 58 make 812, just past the right edge.
    return layers.map(({ y, opacity }) => ground(`M0 ${y}${steps(14, () => `V${y - random.whole(0, 90)}h58`)}`, opacity));
  },
];

/** A landscape with a low sun, and a title in its sky: events, articles, podcasts and banners. Squares cut from its middle hold the sun. */
function scene(id: number, title = '') {
  const random = createRandom(id * 17 + 5);
  // Steps of 3 through eight colours give eight ids in a row different ones. The gradient ends two
  // places further on: id 1 takes colours 3 and 5.
  const colour = palette[(id * 3) % palette.length];
  // Baselines lie at 90, 142 and 194, above the sun, whose top reaches 222 at most. Words beyond
  // the third row are dropped.
  const rows = lines(title, 26)
    .slice(0, 3)
    .map((line, index) => `<text x="44" y="${90 + index * 52}" font-size="42" font-weight="800" fill="#fff">${escapeHtml(line)}</text>`);
  return svg(
    800,
    450,
    `${gradient(colour, palette[(id * 3 + 2) % palette.length])}<rect width="800" height="450" fill="url(#g)"/>
     <circle cx="${random.whole(280, 520)}" cy="276" r="${random.whole(36, 54)}" fill="#FEF3C7" fill-opacity=".85"/>
     ${grounds[id % grounds.length](random).join('')}${rows.join('')}`,
  );
}

/** The picture under /files/KIND/ID.svg, drawn when it is asked for. */
export function drawPicture(kind: string, id: number, title: string, state: State) {
  // A kind not named here falls through to a scene. The title matters only to initials and scenes.
  if (kind === 'logo') return logo(id, state);
  if (kind === 'cover') return cover(id, state);
  if (kind === 'avatar') return avatar(id);
  if (kind === 'page') return page(id);
  if (kind === 'initials') {
    return svg(
      120,
      120,
      `<rect width="120" height="120" fill="${palette[id % palette.length]}"/><text x="60" y="76" font-size="44" font-weight="700" text-anchor="middle" fill="#fff">${escapeHtml(initials(title))}</text>`,
    );
  }
  return scene(id, title);
}
