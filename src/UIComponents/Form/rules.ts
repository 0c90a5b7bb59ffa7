import { isEmail } from '#/services/utilities/validation';

/** A rule is its name, followed by its parameters, each after a colon: `${ElementValidateEnum.MIN_MAX_LENGTH}:2:50`. */
export const ElementValidateEnum = {
  REQUIRED: 'required',
  MAXLENGTH: 'max_length',
  MINLENGTH: 'min_length',
  DATE: 'date',
  EMAIL: 'email',
  DATEFORMAT: 'date_format',
  PHONE: 'phone',
  REGEX: 'regex',
  MIN_MAX_LENGTH: 'min_max_length',
} as const;

export type ValidationError = { errorCode: string; field?: string };
export type ValidationResult = { status: true } | { status: false; error: ValidationError };

/** Tests a text against all rules and reports the first failure in the order of the list. */
export function validator(field: string, rules: readonly string[] = [], value = ''): ValidationResult {
  for (const rule of rules) {
    const [name, ...parameters] = rule.split(':');
    const error = tests.get(name)?.(value, field, parameters);
    if (error) return { status: false, error };
  }
  return { status: true };
}

export const getErrorMessage = ({ errorCode, field = '' }: ValidationError) => errorCode.replace('{{field}}', () => field);

/** The message of the first rule that the text breaks, or an empty text. */
export function messageOf(text: string | undefined, field: string, rules?: readonly string[]) {
  const result = validator(field, rules, text);
  return result.status ? '' : getErrorMessage(result.error);
}

export const isPhone = (text: string) => /^(0|\+[\d.-])[\d.-]{6,}$/.test(text);
export const minLength = (value: unknown, length: number | string) => String(value).length >= Number(length);
export const maxLength = (value: unknown, length: number | string) => String(value).length <= Number(length);
export const dateFormat = (date: unknown) => date instanceof Date && !Number.isNaN(date.getTime());
export const isMatchRegex = (pattern: string, text: string) => new RegExp(pattern).test(text);
export { isEmail };

type Test = (value: string, field: string, parameters: string[]) => ValidationError | false;

const tests = new Map<string, Test>([
  ['required', (value, field) => !value.trim() && missing(field)],
  ['email', (value, field) => value !== '' && !isEmail(value) && { errorCode: 'Định dạng email không hợp lệ', field }],
  ['phone', (value, field) => value !== '' && !isPhone(value) && { errorCode: 'Định dạng số điện thoại không hợp lệ', field }],
  [
    'min_max_length',
    (value, field, [min, max]) =>
      value !== '' &&
      !(minLength(value, min) && maxLength(value, max)) && { errorCode: `{{field}} hợp lệ từ ${min} - ${max} ký tự`, field: label(field) },
  ],
  ['max_length', (value, field, [max]) => !maxLength(value, max) && { errorCode: `{{field}} phải có độ dài đến ${max} ký tự`, field }],
  ['min_length', (value, field, [min]) => !minLength(value, min) && { errorCode: `{{field}} phải có độ dài từ ${min} ký tự`, field }],
  [
    'date_format',
    (value, field, [month]) =>
      value !== '' && !dateFormat(new Date(Number(value), Number(month))) && { errorCode: 'date_wrong_format', field },
  ],
  ['regex', (value, field, [pattern]) => !isMatchRegex(pattern, value) && { errorCode: 'wrong_format', field }],
]);

const labels = new Map([
  ['password', 'Mật khẩu'],
  ['fullname', 'Họ và tên'],
  ['email', 'Email'],
]);
const label = (field: string) => labels.get(field) ?? 'Thông tin';

const missing = (field: string): ValidationError =>
  field === 'password' || field === 'confirm_password'
    ? { errorCode: 'Mật khẩu không được trống.' }
    : { errorCode: 'Cho chúng tôi biết {{field}} của bạn', field: label(field).toLowerCase() };
