/** What goes on after a sign-in that another screen asked for, such as coming back to the job to apply for. */
type AfterSignIn = { afterLogin?: () => void };
/** The screen that was shown before the sign-in screen. */
type Referred = { referer?: string };

export type EmailSignIn = { email: string; password: string } & AfterSignIn;
export type FacebookSignIn = { fbAccessToken: string } & AfterSignIn & Referred;
export type GoogleSignIn = { ggAccessToken: string } & AfterSignIn & Referred;
export type AppleSignIn = { authorizationCode: string; name?: string } & AfterSignIn & Referred;
export type LinkedInSignIn = { linkedInAccessToken: string } & AfterSignIn & Referred;

export type ForgotPasswordConfirmation = { code: string; password: string; email: string };
export type InitialPassword = { email: string; password: string; password_confirm: string };

/** What an accepted sign-in holds beside its status. Nothing renews the access token. */
export type Tokens = { access_token?: string; refresh_token?: string };

/** The answer to a request for a code by SMS. */
export type PhoneCodeSent = { remain_send_today: number };

/** The answer to a right code: whether another account has lost the number, and whose it was. */
export type PhoneVerified = { is_overwrite?: boolean; old_verified_email?: string };
