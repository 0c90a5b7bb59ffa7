const localPart = /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")$/;
const domain = /^(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/;

/** The general form of an address; `isEmail` is the strict test of the account forms. */
export function validateEmail(text?: string | null) {
  const address = (text ?? '').trim().toLowerCase();
  const at = address.lastIndexOf('@');
  return at > 0 && localPart.test(address.slice(0, at)) && domain.test(address.slice(at + 1));
}

/** Letters, digits and dots only, three to thirty characters before the "@" and at most 72 after it. */
export const isEmail = (text: string) =>
  /^[a-z][a-z\d.]{2,29}@[a-z][a-z\d.]{0,252}\.[a-z]{2,}$/i.test(text) && text.length - text.indexOf('@') - 1 <= 72;

export const validateMaxLength = (max: number) => (text?: string | null) => (text ?? '').length <= max;

export const validatePhone = (text?: string | null) => /^[\d+\-(). ]+$/.test(text ?? '');

/** A "+" or a "0" with a number after it, of seven characters or more without what stands before. */
export function validatePhoneNumber(text?: string | null) {
  const number = text ?? '';
  const rest = /^[^+0|]/.test(number) ? number.slice(1) : number.replace(/^\D+/, '');
  return /[+0][\d\s\-()/.+]+$/.test(number) && rest.trim().length >= 7;
}
