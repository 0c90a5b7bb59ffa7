/*
 * Turns saved CVs and cover letters into a web page, a drawing of the first page, a PDF file and
 * the starting data of an editor. Page and drawing read their blocks through `readGroups`, which
 * follows the saved layout and one table of fields, so both take the same blocks in the same
 * order. The PDF is made from the finished drawing, so drawing comes first. Saved content is
 * loosely typed; it is checked while being read, and what is missing or of another type mostly
 * turns into empty text.
 */
import { deflateSync } from 'node:zlib';
import { Resvg } from '@resvg/resvg-js';
import { isRecord } from './check';
import { profileDocument } from './profiles';
import { blockTitles, cvTemplates, type Lang, langIndex, letterTemplates, fonts as templateFonts } from './seed/templates';
import type { State } from './state';
import { escapeHtml } from './text';

/**
 * `color` is hex digits without "#", which the renderers put in front. The drawing uses the colour
 * alone and ignores font, size and spacing.
 */
type Style = { lang: Lang; color: string; font: string; fontsize: string; spacing: string };
/** A CV or cover letter as the user saved it. */
export type SavedDocument = {
  id: number;
  title: string;
  template: string;
  template_id?: number;
  style: Style;
  /**
   * Content by block key, next to some special keys: `layout` maps group names to lists of block
   * keys, `profile` fills the header, and a block key followed by "_meta" may hold the user's own
   * title for that block.
   */
  data: Record<string, unknown>;
  updated_at: Date;
  is_primary: boolean;
  is_top: boolean;
  is_on_job?: boolean;
  /** Made with the new editor of the web site: the app only shows it. */
  is_cv_builder?: boolean;
};

/** A document that says nothing yet. */
export const blankDocument = (id: number, lang: Lang, title: string): SavedDocument => ({
  id,
  title,
  template: '',
  style: { lang, color: '00B14F', font: 'default', fontsize: 'normal', spacing: 'normal' },
  data: {},
  updated_at: new Date(),
  is_primary: false,
  is_top: false,
});

/**
 * `heading` and `note` are plain text, while `html` may hold tags, which the drawing strips.
 */
type Item = { heading: string; note: string; html: string };
type Block = { title: string; items: Item[] };

/** Which fields of an item are its heading, its time or measure, and its text. */
const parts: Record<string, [heading: string[], note: string[], html: string[]]> = {
  objective: [[], [], ['objective']],
  experience: [['position', 'company'], ['start', 'end'], ['experience']],
  research_experience: [['position', 'organization'], ['start', 'end'], ['experience']],
  activity: [['position', 'organization'], ['start', 'end'], ['experience']],
  education: [['school', 'title'], ['start', 'end'], ['details']],
  award: [['title'], ['award_time'], []],
  project: [
    ['project_name', 'customer'],
    ['start', 'end'],
    ['my_position', 'my_responsibility', 'technologies_used', 'description'],
  ],
  certification: [['title'], ['certification_time'], []],
  interest: [['title'], [], []],
  interests: [[], [], ['interests']],
  skillrate: [['title'], ['rate'], []],
  skillgroup: [['area'], [], ['skill_description']],
  skills: [[], [], ['skills']],
  additional_info: [[], [], ['details']],
  reference: [[], [], ['content']],
  receiver: [['fullname', 'title'], [], ['company', 'address']],
  content: [['subject'], ['date'], ['body']],
};

/**
 * Other types give empty text, which `joined` drops. The number 0 gives "0" and stays.
 */
const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
/**
 * Empty fields leave no stray separator: a start of 2020 without an end gives "2020", not "2020 -
 * ".
 */
const joined = (item: Record<string, unknown>, fields: string[], separator: string) =>
  fields
    .map(field => textOf(item[field]))
    .filter(Boolean)
    .join(separator);

function readBlock(key: string, data: Record<string, unknown>, lang: Lang): Block | undefined {
  const value = data[key];
  // A key that the table lacks yields items with empty texts, so the block still shows its title.
  const [heading, note, html] = parts[key] ?? [[], [], []];
  // A single record counts as a list of one; values that are not records are dropped. A rate of
  // "4" becomes four stars, and one that is not a number becomes none.
  const items = (Array.isArray(value) ? value : [value]).filter(isRecord).map(item => ({
    heading: joined(item, heading, ' · '),
    note: key === 'skillrate' ? '★'.repeat(Number(item.rate) || 0) : joined(item, note, ' - '),
    html: joined(item, html, '<br>'),
  }));
  const meta = data[`${key}_meta`];
  // The user's own title comes first, then the standard one in the document's language. An empty
  // own title falls through to the standard one.
  const title = (isRecord(meta) && textOf(meta.blocktitle)) || blockTitles[key]?.[langIndex[lang]] || '';
  // A block without items is undefined here, and `readGroups` filters it out.
  return items.length ? { title, items } : undefined;
}

/** The blocks of the document by the groups of its layout. */
function readGroups({ data, style }: Pick<SavedDocument, 'data' | 'style'>) {
  // Without a layout there are no groups, even if the data holds blocks; page and drawing then
  // show just the header. The profile is skipped below because the header already shows it.
  const layout = isRecord(data.layout) ? data.layout : {};
  return Object.entries(layout).map(([name, keys]) => ({
    name,
    blocks: (Array.isArray(keys) ? keys.map(String) : [])
      .filter(key => key !== 'profile')
      .map(key => readBlock(key, data, style.lang))
      .filter(block => block !== undefined),
  }));
}

/**
 * An empty record stands in for a missing profile, so callers can read its fields unchecked.
 */
const profileOf = ({ data }: Pick<SavedDocument, 'data'>) => (isRecord(data.profile) ? data.profile : {});
/**
 * Font size in pixels and, below, line height as a factor. Unknown names fall back to 14 and 1.5,
 * the same as "normal".
 */
const sizes: Record<string, number> = { small: 12, normal: 14, large: 16 };
const heights: Record<string, number> = { small: 1.3, normal: 1.5, large: 1.8 };
/**
 * Names not listed here, "default" among them, get the Inter stack.
 */
const families: Record<string, string> = { serif: 'Georgia, serif', mono: '"Courier New", monospace', roboto: 'Roboto, Arial, sans-serif' };

/** The document as a web page of the form that the app's preview expects. */
export function renderDocument(document: Pick<SavedDocument, 'data' | 'style'>) {
  const { color, font, fontsize, spacing, lang } = document.style;
  const profile = profileOf(document);
  const contact = ['phone', 'email', 'address', 'dob', 'gender', 'website'].map(field => textOf(profile[field])).filter(Boolean);
  const avatar = textOf(profile.avatar);
  // Drops groups with nothing to show, which would otherwise take up a column.
  const groups = readGroups(document).filter(({ blocks }) => blocks.length);
  // A group with "left" or "right" in its name becomes the narrow, tinted column; other groups get
  // twice its flex share.
  const column = ({ name, blocks }: (typeof groups)[number]) =>
    `<section class="${/left|right/.test(name) ? 'side' : 'main'}">${blocks
      .map(
        ({ title, items }) =>
          `<h2>${escapeHtml(title)}</h2>${items.map(({ heading, note, html }) => `<article><b>${escapeHtml(heading)}</b> <i>${escapeHtml(note)}</i><div>${html}</div></article>`).join('')}`,
      )
      .join('')}</section>`;
  // HTML knows Japanese as "ja", so "jp" is translated. The page is laid out 794 pixels wide and
  // the script zooms it to fit: a window of 397 gives 0.5, and wider ones stop at 1.
  return `<!doctype html><html lang="${lang === 'jp' ? 'ja' : lang}"><head><meta charset="utf-8"><meta name="viewport" content="width=794">
<style>body{margin:0;font:${sizes[fontsize] ?? 14}px/${heights[spacing] ?? 1.5} ${families[font] ?? 'Inter, Arial, sans-serif'};color:#1f2937;background:#fff}
#cvo-document-root{width:794px;margin:0 auto}.cvo-page{min-height:1123px;background:#fff;box-sizing:border-box;overflow:hidden}
header{display:flex;gap:24px;align-items:center;background:#${color};color:#fff;padding:32px}header img{width:110px;height:110px;border-radius:50%;object-fit:cover}
h1{margin:0;font-size:2em}h2{color:#${color};font-size:1.15em;border-bottom:2px solid #${color};padding-bottom:4px}.columns{display:flex}.main{flex:2;padding:8px 32px}.side{flex:1;padding:8px 24px;background:#f8fafc}
article{margin-bottom:10px}i{color:#64748b}p,ul{margin:4px 0}</style>
<script>function fit(){document.documentElement.style.zoom=Math.min(1,innerWidth/794)}addEventListener('resize',fit);fit()</script></head>
<body><div id="cvo-document-root"><div class="cvo-page"><header>${avatar ? `<img alt="" src="/files/cv-avatar/${escapeHtml(avatar)}">` : ''}<div><h1>${escapeHtml(textOf(profile.fullname) || ' ')}</h1>
<div>${escapeHtml(textOf(profile.title))}</div><small>${contact.map(escapeHtml).join(' · ')}</small></div></header><div class="columns">${groups.map(column).join('')}</div></div></div></body></html>`;
}

/**
 * Line ends become spaces before the other tags go; the other way round, the words of neighbouring
 * paragraphs would run together.
 */
const plain = (html: string) =>
  html
    .replace(/<\/(li|p)>|<br>/g, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/&nbsp;/g, ' ')
    .trim();

/** The first page as a drawing, for thumbnails and PDF files. */
export function drawDocument(document: Pick<SavedDocument, 'data' | 'style'>) {
  const { color } = document.style;
  const profile = profileOf(document);
  // Shared by the calls of `line`, which must therefore run in reading order. Starts below the
  // header band, which is 130 high.
  let y = 150;
  const line = (text: string, size: number, fill: string, weight = 400) => {
    // Moves down first, since y is the baseline of the text. A title, a heading and a text land at
    // 186, 213 and 237. Beyond 1100 lines come out empty while y keeps growing, so what follows is
    // left out too.
    y += size * 1.5;
    return y < 1100
      ? `<text x="48" y="${y}" font-size="${size}" font-weight="${weight}" fill="${fill}">${escapeHtml(text.length > 80 ? `${text.slice(0, 79)}…` : text)}</text>`
      : '';
  };
  // Puts the groups one below the other in a single column, unlike the web page.
  const body = readGroups(document)
    .flatMap(({ blocks }) => blocks)
    .map(({ title, items }) => {
      const head = line(title, 24, `#${color}`, 600);
      // Empty headings and texts skip the call and so take up no height. Stars are removed from
      // the note, which leaves just the heading for a skill rate.
      const rows = items.flatMap(({ heading, note, html }) => [
        heading && line([heading, note.replace(/★+/g, '')].filter(Boolean).join('  '), 18, '#1F2937'),
        plain(html) && line(plain(html), 16, '#64748B'),
      ]);
      // Gap before the next block; after a text at 237 its title lands at 287.
      y += 14;
      return head + rows.join('');
    });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="794" height="1123" viewBox="0 0 794 1123" font-family="Inter, Arial, sans-serif"><rect width="794" height="1123" fill="#fff"/>
<rect width="794" height="130" fill="#${color}"/><text x="48" y="66" font-size="34" fill="#fff">${escapeHtml(textOf(profile.fullname))}</text>
<text x="48" y="100" font-size="17" fill="#fff">${escapeHtml([textOf(profile.title), textOf(profile.email)].filter(Boolean).join('  ·  '))}</text>${body.join('')}</svg>`;
}

/** A PDF file with one page that holds the drawing as a picture. */
export function createPdf(drawing: string) {
  // Loads the packaged font alone, so the result does not depend on the fonts of the machine.
  const font = {
    fontFiles: [require.resolve('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf')],
    loadSystemFonts: false,
    defaultFontFamily: 'Inter',
  };
  const { pixels, width, height } = new Resvg(drawing, { font }).render();
  // Pixels come as four bytes, and the PDF picture is declared as three of 8 bits, so each fourth
  // byte, the alpha, is left out. For 794 by 1123 pixels that leaves 2,674,986 of 3,566,648 bytes
  // before compression.
  const picture = deflateSync(pixels.filter((_, index) => index % 4 !== 3));
  // Position gives the object number, and references such as "5 0 R" rely on this order. The
  // length 28 counts the bytes of the drawing commands and must change with them. The picture
  // comes last and stops at "stream", because its binary bytes are added as a buffer below.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</XObject<</I 5 0 R>>>>>>',
    '<</Length 28>>stream\nq 595 0 0 842 0 0 cm /I Do Q\nendstream',
    `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/FlateDecode/Length ${picture.length}>>stream\n`,
  ];
  const pieces = [Buffer.from('%PDF-1.4\n')];
  // The table of a PDF needs byte positions, so an offset is measured over the buffers before its
  // object is added. The first is 9, the length of the version line.
  const offsets = objects.map((object, index) => {
    const offset = pieces.reduce((sum, piece) => sum + piece.length, 0);
    const isPicture = index === objects.length - 1;
    pieces.push(
      Buffer.from(`${index + 1} 0 obj\n${object}`),
      ...(isPicture ? [picture, Buffer.from('\nendstream')] : []),
      Buffer.from('\nendobj\n'),
    );
    return offset;
  });
  const start = pieces.reduce((sum, piece) => sum + piece.length, 0);
  // An entry must be exactly 20 bytes long, hence the padding and the space before the line end.
  const table = offsets.map(offset => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  // The 6 counts five objects and the free entry 0; both places must change if an object is added.
  pieces.push(Buffer.from(`xref\n0 6\n0000000000 65535 f \n${table}trailer<</Size 6/Root 1 0 R>>\nstartxref\n${start}\n%%EOF`));
  return Buffer.concat(pieces);
}

/**
 * The layout travels separately in `initialData`, so it is not repeated in the content.
 */
const withoutFrame = ({ layout, global, ...content }: Record<string, unknown>) => content;

/** Whatever has a page of its own under /documents/ID. */
export function findDocument({ accounts }: State, id: number) {
  // Saved documents of an account come before the one made from its profile. A saved one is
  // returned as the stored object, so changes to it reach the state.
  for (const { cvs, letters, profile } of accounts) {
    const found = [...cvs, ...letters].find(document => document.id === id);
    if (found) return found;
    if (profile?.cv_id === id) return profileDocument(profile);
  }
  return undefined;
}

/** The structure of a template with what the editor starts from. */
export function structureOf(name: string, lang: Lang, data: Record<string, unknown>, saved?: SavedDocument) {
  const template = [...cvTemplates, ...letterTemplates].find(candidate => candidate.name === name);
  if (!template) return undefined;
  // A saved layout fits just the template it was made with, as group names differ between
  // templates. After a switch the new template's groups apply, while colour, font and title still
  // come from the saved document.
  const layout = saved && isRecord(saved.data.layout) && saved.template === name ? saved.data.layout : undefined;
  // Blocks without data are left out of a template's groups; the profile stays regardless.
  const shown = (blocks: string[]) => blocks.filter(block => block === 'profile' || data[block] !== undefined);
  return {
    template: {
      name,
      title: template.title,
      templateId: saved?.template_id ?? template.id,
      lang,
      masterLayout: template.isRigid ? undefined : { groups: template.groups, fixed_title_blocks: ['profile'] },
      available_languages: template.langs,
      fonts: templateFonts,
      colors: template.colors,
      // The two editors read it in different forms.
      cropRatio: letterTemplates.includes(template) ? 1 : '1/1',
    },
    initialData: {
      layout: {
        groups: layout
          ? Object.entries(layout).map(([group, blocks]) => ({ name: group, blocks: Array.isArray(blocks) ? blocks.map(String) : [] }))
          : template.groups.map(group => ({ name: group.name, blocks: shown(group.blocks) })),
      },
      cvData: withoutFrame(data),
      color: saved?.style.color ?? template.colors[0],
      font: saved?.style.font ?? 'default',
      fontSize: saved?.style.fontsize ?? 'normal',
      spacing: saved?.style.spacing ?? 'normal',
      title: saved?.title,
    },
  };
}
