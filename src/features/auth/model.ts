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
