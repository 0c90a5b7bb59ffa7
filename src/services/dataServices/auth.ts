import type { Tokens } from '#/features/auth/model';
import { device } from '#/platform/device';
import { post, type Reply } from './wire';

type Registration = {
  email: string;
  fullname: string;
  password: string;
  passwordConfirm: string;
  agreement: boolean | number;
  referer?: string;
};
type SignIn = Reply<unknown, Tokens>;
const from = (referer?: string) => ({ referer, ta_source: referer });

export const auth = {
  register: ({ email, fullname, password, passwordConfirm, agreement, referer }: Registration) =>
    post('/auth/register', { email, fullname, password, passwordConfirm, agreement, ta_source: referer, referer }),
  login: (email: string, password: string) => post<SignIn>('/auth/login', { email, password }),
  loginWithFacebook: (token: string, referer?: string) => post<SignIn>('/auth/login-facebook', { token, ...from(referer) }),
  loginWithAppleId: (auth_code: string, fullname?: string, referer?: string) =>
    post<SignIn>('/auth/login-apple', { auth_code, fullname, ...from(referer) }),
  loginWithGoogle: (token: string, referer?: string) => post<SignIn>('/auth/login-google', { token, ...from(referer) }),
  loginWithLinkedIn: (token: string, referer?: string) => post<SignIn>('/auth/login-linkedin', { token, ...from(referer) }),
  logout: () => post('/auth/logout'),
  changePassword: (old_password: string, new_password: string) => post('/user/change-password', { old_password, new_password }),
  updateEmail: (email: string) => post('/user/update-email', { email }),
  requestConfirmEmail: () => post('/user/request-confirmation-code'),
  confirmEmail: (code: string) => post('/user/confirm-account', { code }),
  requestForgotPassword: (email: string) => post('/user/request-forgot-password-code', { email }),
  confirmForgotPassword: (code: string, password: string, email: string) =>
    post('/user/confirm-forgot-password', { code, password, email }),
  updateDevice: async (firebase_push_token: string | null) => {
    const network = await device.carrier();
    return post('/auth/update-device', { device_name: device.name(), os_version: device.osVersion, network, firebase_push_token });
  },
  initializePassword: (email: string, password: string, password_confirm: string) =>
    post('/auth/add-password', { email, password, password_confirm }),
  requestDeleteAccount: () => post('/support-ticket/add'),
};
