/** Lower case without accents, so that "ke toan" finds "Kế toán". */
export const fold = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').toLowerCase();

/** Every word of the keyword must stand somewhere in the text. */
export function matches(keyword: string, ...texts: string[]) {
  const haystack = fold(texts.join(' '));
  return fold(keyword)
    .split(/[^\p{L}\p{N}+#]+/u)
    .every(word => haystack.includes(word));
}

const two = (value: number) => String(value).padStart(2, '0');

/** dd/MM/yyyy */
export const dayText = (date: Date) => `${two(date.getDate())}/${two(date.getMonth() + 1)}/${date.getFullYear()}`;
/** yyyy-MM-dd HH:mm:ss */
export const timeText = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
/** yyyy-MM-dd */
export const dateText = (date: Date) => timeText(date).slice(0, 10);

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, character => escapes[character]);

export const bullets = (lines: string[]) => (lines.length ? `<ul>${lines.map(line => `<li>${escapeHtml(line)}</li>`).join('')}</ul>` : '');
