import type { PhoneCodeSent, PhoneVerified } from '#/features/auth/model';
import { post, type Reply } from './wire';

export const verifyPhoneNumber = {
  sendOTP: (phone: string, is_resend: boolean | number) =>
    post<Reply<PhoneCodeSent>>('/user-phone-verification/send-otp', { phone, is_resend }),
  verifyOTP: (phone: string, otp: string) => post<Reply<PhoneVerified>>('/user-phone-verification/verify-otp', { phone, otp }),
};
