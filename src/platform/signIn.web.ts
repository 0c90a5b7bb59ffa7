import { isTestBuild } from './settings';
import type { AppleCredential, SignInServices } from './signIn';
import { logCall, standIn } from './standIn.web';

export type { AppleCredential, SignInServices };

/** The tokens of these services are for tests; a browser build for users has none of them. */
async function answer(service: keyof typeof standIn.signIn) {
  logCall(`signIn.${service}`);
  const token = standIn.signIn[service];
  if (!isTestBuild || token === 'fail') throw new Error('The sign-in service is not available');
  return token === 'cancel' ? undefined : token;
}

export const signIn: SignInServices = {
  google: () => answer('google'),
  async facebook() {
    const token = await answer('facebook').catch(() => undefined);
    return { cancelled: token === undefined, token };
  },
  signOutOfFacebook: () => logCall('signIn.signOutOfFacebook'),
  offersApple: false,
  async apple() {
    const authorizationCode = await answer('apple').catch(() => undefined);
    return authorizationCode ? { authorizationCode, givenName: 'An', familyName: 'Nguyễn', state: 'authorized' } : undefined;
  },
};
