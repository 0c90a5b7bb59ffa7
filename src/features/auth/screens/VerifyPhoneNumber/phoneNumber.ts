/** What is wrong with a Vietnamese mobile number; nothing when it is right. */
export function problemOf(phone: string) {
  if (!phone) return 'Vui lòng nhập số điện thoại';
  if (!/^(\+84|84|0)[0-9]{9}$/.test(phone)) return 'Định dạng số điện thoại không hợp lệ';
}

/** "84912345678" as "0912 34 5678". Requests carry the number as it was typed. */
export const displayed = (phone: string) =>
  phone
    .replace(/\D/g, '')
    .replace(/^84/, '0')
    .replace(/^(\d{4})(\d{2})(\d{4})/, '$1 $2 $3');

const hidden = (text: string, shown = 0) => text.slice(0, shown) + '*'.repeat(Math.max(text.length - shown, 0));

/** Another person's address, of which its owner knows enough: "lananh@velka.example" as "la****@v****.*******". Nothing for what is no address. */
export function masked(email?: string | null) {
  const [, name, host] = /^([^@]{2,})@([^@]+)$/.exec(email ?? '') ?? [];
  const [first, ...others] = host?.split('.') ?? [];
  if (!name || !first || others.includes('')) return undefined;
  return `${hidden(name, 2)}@${[hidden(first, 1), ...others.map(label => hidden(label))].join('.')}`;
}
