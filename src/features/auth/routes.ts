import type { Routes } from '#/services/navigation';
import { AuthScreen } from './screens/AuthScreen';
import { ChangePassword } from './screens/ChangePassword';
import { ConfirmCode } from './screens/ConfirmCode';
import { ForgotPassword } from './screens/ForgotPassword';
import { InitializePassword } from './screens/InitializePassword';
import { ModalLogout } from './screens/ModalLogout';
import { Register } from './screens/Register';
import { RegisterSuccess } from './screens/RegisterSuccess';
import { VerifyEmail } from './screens/VerifyEmail';
import { VerifyPhoneNumber } from './screens/VerifyPhoneNumber';

declare module '#/services/navigation' {
  interface RouteParams {
    ModalLogout: undefined;
    /** `afterLogin` goes on with what the user was asked to sign in for. */
    AuthScreen: { afterLogin?: () => void };
    /** `disableBack` when the sign-in screen below is the first one. */
    Register: { disableBack?: boolean; afterLogin?: () => void };
    RegisterSuccess: { afterLogin?: () => void } | undefined;
    /** The server's refusal of a code comes back as `error_service`. */
    ForgotPassword: { error_service?: string };
    ConfirmCode: { email: string; error_service?: string };
    ChangePassword: undefined;
    InitializePassword: undefined;
    VerifyEmail: undefined;
    VerifyPhoneNumber: undefined;
  }
}

export const routes: Routes = {
  modals: [{ name: 'ModalLogout', getScreen: () => ModalLogout }],
  main: [
    { name: 'AuthScreen', getScreen: () => AuthScreen },
    { name: 'Register', getScreen: () => Register },
    { name: 'RegisterSuccess', getScreen: () => RegisterSuccess },
    { name: 'ForgotPassword', getScreen: () => ForgotPassword },
    { name: 'ChangePassword', getScreen: () => ChangePassword },
    { name: 'InitializePassword', getScreen: () => InitializePassword },
    { name: 'VerifyEmail', getScreen: () => VerifyEmail },
    { name: 'ConfirmCode', getScreen: () => ConfirmCode },
    { name: 'VerifyPhoneNumber', getScreen: () => VerifyPhoneNumber },
  ],
};
