/*
 * Answers the two steps that tie a phone number to a user: asking for a code, then handing it in.
 * Both change the user they are given, the first its count of sends, the second its number and
 * verified mark.
 */
import { flag, optional, record, text } from '../check';
import { ok, operation, refuse } from '../operation';
import { CODE } from './auth';

const SENDS_A_DAY = 5;

export const verifyPhoneNumber = [
  operation({
    name: 'sendOTP',
    method: 'POST',
    path: '/user-phone-verification/send-otp',
    user: true,
    body: record({ phone: text, is_resend: optional(flag) }),
    answer: ({ user, body }) => {
      // Takes 0, 84 or +84 followed by nine digits. It comes before the count, so a malformed
      // number costs no send.
      if (!/^(0|\+?84)\d{9}$/.test(body.phone)) return refuse('Số điện thoại không hợp lệ');
      if ((user.otpSends ?? 0) >= SENDS_A_DAY) return refuse('Bạn đã hết lượt gửi mã trong ngày, vui lòng thử lại vào ngày mai');
      user.otpSends = (user.otpSends ?? 0) + 1;
      return ok({ data: { remain_send_today: SENDS_A_DAY - user.otpSends } });
    },
  }),
  operation({
    name: 'verifyOTP',
    method: 'POST',
    path: '/user-phone-verification/verify-otp',
    user: true,
    body: record({ phone: text, otp: text }),
    answer: ({ state, user, body }) => {
      if (body.otp !== CODE) return refuse('Mã xác thực không chính xác');
      // Leaving out the user keeps a repeated check of their own number from counting as an
      // overwrite.
      const owner = state.accounts.find(account => account !== user && account.phone === body.phone && account.is_phone_verified);
      if (owner) owner.is_phone_verified = false;
      user.phone = body.phone;
      user.is_phone_verified = true;
      return ok({ data: { is_overwrite: Boolean(owner), old_verified_email: owner?.email } });
    },
  }),
];
