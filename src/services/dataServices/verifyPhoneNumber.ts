import { post } from './wire';

export const verifyPhoneNumber = {
  sendOTP: (phone: string, is_resend: boolean | number) => post('/user-phone-verification/send-otp', { phone, is_resend }),
  verifyOTP: (phone: string, otp: string) => post('/user-phone-verification/verify-otp', { phone, otp }),
};
