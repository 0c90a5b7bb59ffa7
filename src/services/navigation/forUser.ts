import { getAccessToken } from '#/services/http/accessToken';
import { signInAndComeBack } from '#/services/utilities/feedback';

/** Opens what only a user has; a guest signs in first. */
export const forUser = (open: () => void) => (getAccessToken() ? open() : signInAndComeBack(open));
