/*
 * Registers accounts, signs users in and out, and changes their emails and passwords.
 * state.accounts holds the accounts, found by email, and state.sessions leads from an access token
 * to its account. Password and social sign-in both end in signIn, which opens the session, while
 * register only adds the account and leaves signing in to a later call. Confirming compares the
 * sent code with the fixed CODE, so it works without asking for a code first.
 */
import { randomUUID } from 'node:crypto';
import { anything, optional, record, text } from '../check';
import { type Answer, ok, operation, refuse } from '../operation';
import { createAccount } from '../seed/accounts';
import type { Account, State } from '../state';

/** Every code that the platform would send by e-mail or SMS. */
export const CODE = '123456';
/**
 * A social token is `test:` followed by an email, which the group takes out. This stands in for
 * asking the social network, so one pattern serves all four social sign-ins.
 */
const SOCIAL_TOKEN = /^test:(.+@.+)$/;

const isEmail = (value: string) => /^\S+@\S+\.\S+$/.test(value);
/**
 * Only the sought email is trimmed and put in lower case. The stored one must already have that
 * form, which addAccount and updateEmail see to.
 */
const findAccount = (state: State, email: string) => state.accounts.find(account => account.email === email.trim().toLowerCase());

const signIn = (state: State, account: Account): Answer => {
  const token = randomUUID();
  // The session points to the account object itself, so later changes to the account show in open
  // sessions too. Signing in again adds another session and leaves the earlier ones open.
  state.sessions.set(token, account);
  return ok({ access_token: token, refresh_token: randomUUID(), message: 'Đăng nhập thành công' });
};

function addAccount(state: State, email: string, fullname: string, password?: string) {
  // Numbers run on from the count: with three accounts the next gets 4. They stay unique only as
  // long as no account is taken out of the list.
  const account = createAccount(state.accounts.length + 1, email.trim().toLowerCase(), fullname, password);
  state.accounts.push(account);
  return account;
}

/**
 * Signs in the account with this email or creates it on first use. Without a name, or with an
 * empty one, the part of the email before the @ becomes the name.
 */
function signInSocially(state: State, token: string, fullname?: string) {
  const email = SOCIAL_TOKEN.exec(token)?.[1];
  if (!email) return refuse('Không xác thực được tài khoản, vui lòng thử lại');
  const known = findAccount(state, email);
  if (known) return signIn(state, known);
  const account = addAccount(state, email, fullname || email.split('@')[0]);
  // An account created here starts with a verified email, unlike one from register. A known
  // account returned above keeps the mark it had.
  account.is_email_verified = true;
  return signIn(state, account);
}

const social = (name: string, path: string) =>
  operation({
    name,
    method: 'POST',
    path,
    body: record({ token: text, referer: optional(text), ta_source: optional(text) }),
    answer: ({ state, body }) => signInSocially(state, body.token),
  });

export const auth = [
  operation({
    name: 'register',
    method: 'POST',
    path: '/auth/register',
    body: record({
      email: text,
      fullname: text,
      password: text,
      passwordConfirm: text,
      agreement: anything,
      ta_source: optional(text),
      referer: optional(text),
    }),
    // The first failed check decides the message, and the account is added only after all of them,
    // so a refusal changes nothing. The password is compared and stored exactly as typed, while
    // the name is trimmed.
    answer: ({ state, body }) => {
      if (!isEmail(body.email)) return refuse('Email không hợp lệ');
      if (findAccount(state, body.email)) return refuse('Email này đã được đăng ký, vui lòng đăng nhập hoặc dùng email khác');
      if (!body.fullname.trim()) return refuse('Vui lòng nhập họ và tên');
      if (body.password.length < 6) return refuse('Mật khẩu phải có ít nhất 6 ký tự');
      if (body.password !== body.passwordConfirm) return refuse('Mật khẩu xác nhận không khớp');
      if (!body.agreement) return refuse('Bạn cần đồng ý với điều khoản dịch vụ');
      addAccount(state, body.email, body.fullname.trim(), body.password);
      return ok({ message: 'Đăng ký thành công' });
    },
  }),
  operation({
    name: 'login',
    method: 'POST',
    path: '/auth/login',
    body: record({ email: text, password: text }),
    answer: ({ state, body }) => {
      const account = findAccount(state, body.email);
      // An unknown email gives undefined, which equals no sent text, so it gets the same message
      // as a wrong password.
      return account?.password === body.password ? signIn(state, account) : refuse('Email hoặc mật khẩu không chính xác');
    },
  }),
  social('loginWithFacebook', '/auth/login-facebook'),
  operation({
    name: 'loginWithAppleId',
    method: 'POST',
    path: '/auth/login-apple',
    body: record({ auth_code: text, fullname: optional(text), referer: optional(text), ta_source: optional(text) }),
    // The auth_code is read like the token of the other social sign-ins. Only this one passes on a
    // name, which matters just when the account is new.
    answer: ({ state, body }) => signInSocially(state, body.auth_code, body.fullname),
  }),
  social('loginWithGoogle', '/auth/login-google'),
  social('loginWithLinkedIn', '/auth/login-linkedin'),
  operation({
    name: 'logout',
    method: 'POST',
    path: '/auth/logout',
    user: true,
    answer: ({ state, token }) => {
      // Ends the session of this token alone; other sessions of the same user go on.
      state.sessions.delete(token);
      return ok();
    },
  }),
  operation({
    name: 'changePassword',
    method: 'POST',
    path: '/user/change-password',
    user: true,
    body: record({ old_password: text, new_password: text }),
    answer: ({ user, body }) => {
      if (body.old_password !== user.password) return refuse('Mật khẩu hiện tại không chính xác');
      user.password = body.new_password;
      return ok({ message: 'Đổi mật khẩu thành công' });
    },
  }),
  operation({
    name: 'updateEmail',
    method: 'POST',
    path: '/user/update-email',
    user: true,
    body: record({ email: text }),
    answer: ({ state, user, body }) => {
      const owner = findAccount(state, body.email);
      if (!isEmail(body.email)) return refuse('Email không hợp lệ');
      // Finding the user's own account is no conflict, so sending the present email again is
      // accepted.
      if (owner && owner !== user) return refuse('Email này đã được sử dụng bởi tài khoản khác');
      user.email = body.email.trim().toLowerCase();
      // Every accepted change needs a new confirmation, even when the email stays the same.
      // confirmEmail sets the mark again.
      user.is_email_verified = false;
      return ok();
    },
  }),
  operation({ name: 'requestConfirmEmail', method: 'POST', path: '/user/request-confirmation-code', user: true, answer: () => ok() }),
  operation({
    name: 'confirmEmail',
    method: 'POST',
    path: '/user/confirm-account',
    user: true,
    body: record({ code: text }),
    answer: ({ user, body }) => {
      if (body.code !== CODE) return refuse('Mã xác thực không chính xác hoặc đã hết hạn');
      user.is_email_verified = true;
      return ok();
    },
  }),
  operation({
    name: 'requestForgotPassword',
    method: 'POST',
    path: '/user/request-forgot-password-code',
    body: record({ email: text }),
    answer: ({ state, body }) => (findAccount(state, body.email) ? ok() : refuse('Email này chưa được đăng ký tài khoản')),
  }),
  operation({
    name: 'confirmForgotPassword',
    method: 'POST',
    path: '/user/confirm-forgot-password',
    body: record({ code: text, password: text, email: text }),
    answer: ({ state, body }) => {
      const account = findAccount(state, body.email);
      // An unknown email and a wrong code share one message, and in both cases no password is
      // changed.
      if (!account || body.code !== CODE) return refuse('Mã xác thực không chính xác hoặc đã hết hạn');
      account.password = body.password;
      return ok();
    },
  }),
  operation({
    name: 'updateDevice',
    method: 'POST',
    path: '/auth/update-device',
    body: record({ device_name: optional(text), os_version: optional(text), network: optional(text), firebase_push_token: optional(text) }),
    answer: () => ok(),
  }),
  operation({
    name: 'initializePassword',
    method: 'POST',
    path: '/auth/add-password',
    user: true,
    body: record({ email: text, password: text, password_confirm: text }),
    answer: ({ user, body }) => {
      // Sets a first password only. Whoever has one must use changePassword, which asks for the
      // old one.
      if (user.password) return refuse('Tài khoản của bạn đã có mật khẩu');
      if (body.password !== body.password_confirm) return refuse('Mật khẩu xác nhận không khớp');
      user.password = body.password;
      return ok();
    },
  }),
  operation({ name: 'requestDeleteAccount', method: 'POST', path: '/support-ticket/add', user: true, answer: () => ok() }),
];
