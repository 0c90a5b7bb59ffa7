import type { Routes } from '#/services/navigation';
import { ModalLogout } from './screens/ModalLogout';

declare module '#/services/navigation' {
  interface RouteParams {
    ModalLogout: undefined;
  }
}

export const routes: Routes = {
  modals: [{ name: 'ModalLogout', getScreen: () => ModalLogout }],
  main: [
    { name: 'AuthScreen' },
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
