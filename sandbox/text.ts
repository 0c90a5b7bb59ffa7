/** Lower case without accents, so that "ke toan" finds "Kế toán". */
export const fold = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').toLowerCase();

/** Every word of the keyword must stand somewhere in the text. */
export function matches(keyword: string, ...texts: string[]) {
  const haystack = fold(texts.join(' '));
  return fold(keyword)
    .split(/[^\p{L}\p{N}+#]+/u)
    .every(word => haystack.includes(word));
}

/** The servers tell the time of Vietnam, wherever they run. */
const inVietnam = (date: Date) => new Date(date.getTime() + 7 * 60 * 60 * 1000).toISOString();

/** dd/MM/yyyy */
export const dayText = (date: Date) => dateText(date).split('-').reverse().join('/');
/** yyyy-MM-dd HH:mm:ss */
export const timeText = (date: Date) => inVietnam(date).slice(0, 19).replace('T', ' ');
/** yyyy-MM-dd */
export const dateText = (date: Date) => timeText(date).slice(0, 10);

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, character => escapes[character]);

export const bullets = (lines: string[]) => (lines.length ? `<ul>${lines.map(line => `<li>${escapeHtml(line)}</li>`).join('')}</ul>` : '');
