import type { userActions } from '#/features/user/state/userState';
import { getStateNavigation, reset } from '#/services/navigation';
import { ScreenName } from '#/services/navigation/ScreenName';
import { actionOf } from '#/services/store/actionOf';
import { dispatch } from '#/services/store/current';
import { navActions } from '#/services/store/navState';
import { getAccessToken } from './accessToken';
import { isExplained } from './replies';
import { app } from './surroundings';

/** Here a locked account is the answer to a question, not the end of a session. */
const answersLocked = ['/auth/login', '/user/request-forgot-password-code'];

/**
 * What the statuses of the main API do to the whole app, whoever sent the request.
 * Those that tell of the user count only while the user is still the one who asked.
 */
export function obeyStatus(status: number, path: string, askedWith: string) {
  if (path === '/autoload' && status === 469) return dispatch(navActions.showImportantUpdate());
  if (path === '/autoload' && status === 503) return dispatch(navActions.showMaintainServer());
  if (askedWith !== getAccessToken()) return;

  if (status === 401) signOut('Phiên đăng nhập hết hạn, vui lòng đăng nhập lại!');
  else if (status === 403 && !answersLocked.includes(path)) signOut('Tài khoản của bạn đã bị khoá!');
  else if (path === '/autoload') return;
  else if (status === 495 && !isAskedForConsent()) {
    dispatch(navActions.showConfirmNewTermAndPolicy());
    reset(ScreenName.ConfirmNewTermAndPolicy);
  } else if (status === 496) dispatch(navActions.showActiveAccount());
}

const getUserInfo = actionOf<typeof userActions.getUserInfo>('userState/getUserInfo');

/**
 * For requests whose statuses do nothing to the app, although whoever sent them leaves it to the app to speak: the main API is
 * asked about the user. Else who comes back to a form or a chat after the session has expired would press "send" in vain.
 */
export function checkUser(status: number, askedWith: string) {
  if (status && isExplained(status) && askedWith && askedWith === getAccessToken()) dispatch(getUserInfo());
}

function signOut(why: string) {
  app.showMessage(why);
  app.logout();
}

/** From the consent the user may have opened what is to be accepted. */
const overConsent: readonly string[] = [ScreenName.Term, ScreenName.Policy, ScreenName.Loading];
const isAskedForConsent = () =>
  getStateNavigation()?.routes.findLast(({ name }) => !overConsent.includes(name))?.name === ScreenName.ConfirmNewTermAndPolicy;
