import type { Routes } from '#/services/navigation';
import { AuthScreen } from './screens/AuthScreen';
import { ModalLogout } from './screens/ModalLogout';

declare module '#/services/navigation' {
  interface RouteParams {
    ModalLogout: undefined;
    /** `afterLogin` goes on with what the user was asked to sign in for. */
    AuthScreen: { afterLogin?: () => void };
  }
}

export const routes: Routes = {
  modals: [{ name: 'ModalLogout', getScreen: () => ModalLogout }],
  main: [
    { name: 'AuthScreen', getScreen: () => AuthScreen },
    { name: 'Register' },
    { name: 'RegisterSuccess' },
    { name: 'ForgotPassword' },
    { name: 'ChangePassword' },
    { name: 'InitializePassword' },
    { name: 'VerifyEmail' },
    { name: 'ConfirmCode' },
    { name: 'VerifyPhoneNumber' },
  ],
};
