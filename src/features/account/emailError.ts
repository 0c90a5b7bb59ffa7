import { validateEmail } from '#/services/utilities/validation';

/** For requests about the account: its own address is good enough, whatever it looks like. */
export const emailError = (email: string, own?: string | null) =>
  email === own || validateEmail(email) ? '' : 'Định dạng email không hợp lệ';
