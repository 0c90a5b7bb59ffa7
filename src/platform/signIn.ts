import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import { AccessToken, AuthenticationToken, LoginManager } from 'react-native-fbsdk-next';
import { device } from './device';

export type AppleCredential = {
  authorizationCode: string;
  givenName: string;
  familyName: string;
  state: 'authorized' | 'revoked' | 'notFound' | 'transferred';
};

export type SignInServices = {
  /** The ID token; nothing when the user cancelled. Fails when the service does. */
  google: (webClientId: string) => Promise<string | undefined>;
  /** `cancelled` also when the service could not ask. Without a token the service did not recognise the user. */
  facebook: () => Promise<{ cancelled: boolean; token?: string }>;
  signOutOfFacebook: () => void;
  offersApple: boolean;
  /** Nothing when the user cancelled or the request failed. */
  apple: () => Promise<AppleCredential | undefined>;
};

const appleStates = {
  [Apple.AppleAuthenticationCredentialState.AUTHORIZED]: 'authorized',
  [Apple.AppleAuthenticationCredentialState.REVOKED]: 'revoked',
  [Apple.AppleAuthenticationCredentialState.NOT_FOUND]: 'notFound',
  [Apple.AppleAuthenticationCredentialState.TRANSFERRED]: 'transferred',
} as const;

const facebookToken = async () =>
  device.isIOS
    ? (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken
    : (await AccessToken.getCurrentAccessToken())?.accessToken;

export const signIn: SignInServices = {
  async google(webClientId) {
    GoogleSignin.configure({ webClientId, offlineAccess: true, scopes: ['profile', 'email'] });
    try {
      await GoogleSignin.hasPlayServices();
      // An earlier sign-in on this phone must not decide for the user.
      await GoogleSignin.signOut().catch(() => null);
      return (await GoogleSignin.signIn()).data?.idToken ?? undefined;
    } catch (error) {
      if (isErrorWithCode(error) && error.code === statusCodes.SIGN_IN_CANCELLED) return undefined;
      throw error;
    }
  },
  async facebook() {
    try {
      LoginManager.logOut();
      if (device.isAndroid) LoginManager.setLoginBehavior('web_only');
      const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile']);
      return isCancelled ? { cancelled: true } : { cancelled: false, token: await facebookToken() };
    } catch {
      return { cancelled: true };
    }
  },
  signOutOfFacebook: () => LoginManager.logOut(),
  offersApple: device.isIOS && Number.parseInt(device.osVersion, 10) >= 13,
  async apple() {
    const requestedScopes = [Apple.AppleAuthenticationScope.EMAIL, Apple.AppleAuthenticationScope.FULL_NAME];
    try {
      const { user, authorizationCode, fullName } = await Apple.signInAsync({ requestedScopes });
      return {
        authorizationCode: authorizationCode ?? '',
        givenName: fullName?.givenName ?? '',
        familyName: fullName?.familyName ?? '',
        state: appleStates[await Apple.getCredentialStateAsync(user)],
      };
    } catch {
      return undefined;
    }
  },
};
