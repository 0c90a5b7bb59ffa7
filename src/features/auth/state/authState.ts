import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import type {
  AppleSignIn,
  EmailSignIn,
  FacebookSignIn,
  ForgotPasswordConfirmation,
  GoogleSignIn,
  InitialPassword,
  LinkedInSignIn,
} from '../model';

type AuthState = {
  /** The bearer token; its presence is what "signed in" means everywhere. */
  accessToken: string | null;
  refreshToken: string | null;
  loginError: string | null;
  isLoggingIn: boolean;
};
const initialState: AuthState = { accessToken: null, refreshToken: null, loginError: null, isLoggingIn: false };

const signingIn = (state: AuthState) => {
  state.isLoggingIn = true;
};

const slice = createSlice({
  name: 'authState',
  initialState,
  reducers: {
    login: (state, _: PayloadAction<EmailSignIn>) => signingIn(state),
    loginWithFacebook: (state, _: PayloadAction<FacebookSignIn>) => signingIn(state),
    loginWithAppleId: (state, _: PayloadAction<AppleSignIn>) => signingIn(state),
    loginWithGoogle: (_state, _: PayloadAction<GoogleSignIn>) => {},
    loginWithLikedIn: (_state, _: PayloadAction<LinkedInSignIn>) => {},
    loginSuccess: (_state, { payload }: PayloadAction<{ accessToken: string; refreshToken?: string | null }>) => ({
      accessToken: payload.accessToken,
      refreshToken: payload.refreshToken ?? null,
      loginError: null,
      isLoggingIn: false,
    }),
    loginFailed: (_state, { payload }: PayloadAction<{ error?: string } | undefined>) => ({
      ...initialState,
      loginError: payload?.error ?? null,
    }),
    logout: () => {},
    requestForgotPassword: (_state, _: PayloadAction<{ email: string }>) => {},
    confirmForgotPassword: (_state, _: PayloadAction<ForgotPasswordConfirmation>) => {},
    initializePassword: (_state, _: PayloadAction<InitialPassword>) => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const authState = slice.reducer;
export const authActions = slice.actions;
