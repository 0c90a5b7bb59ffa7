/** Groups of three digits, counted from the right; for whole amounts. */
export const formatMoney = (amount?: number | string | null, separator = ',') =>
  String(amount ?? '').replace(/\B(?=(\d{3})+(?!\d))/g, () => separator);

export const displayMoney = (amount?: number | string | null) => formatMoney(amount);

/** The typed amount without its separators, still as text. */
export const convertMoneyStringToNumner = (text?: string | null) => (text ?? '').trim().replace(/[.,-]/g, '');
