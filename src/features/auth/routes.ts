import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  modals: [{ name: 'ModalLogout' }],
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
