import { validateEmail, validatePhoneNumber } from '#/services/utilities/validation';
import type { EventRegistration } from './model';

export type Values = Omit<EventRegistration, 'event_id'>;
export type Field = keyof Values;

const missing = 'Không được để trống trường thông tin này';

/** What keeps the form of an event from being sent, for each field. */
export function errorsIn({ name, email, phone, position }: Values) {
  const errors: Partial<Record<Field, string>> = {};
  if (!name.trim()) errors.name = missing;
  if (!email) errors.email = missing;
  else if (!validateEmail(email) || email !== email.trim()) errors.email = 'Định dạng email không hợp lệ';
  if (!phone) errors.phone = missing;
  else if (!validatePhoneNumber(phone.replace(' ', ''))) errors.phone = 'Định dạng số điện thoại không hợp lệ';
  if (!position.trim()) errors.position = missing;
  return errors;
}
