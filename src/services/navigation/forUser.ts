import { getAccessToken } from '#/services/http/accessToken';
import { Actions } from '.';

/** Opens what only a user has; a guest signs in first. */
export function forUser(open: () => void) {
  if (getAccessToken()) open();
  else Actions.AuthScreen({ afterLogin: open });
}
