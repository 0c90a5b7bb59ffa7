import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { findType } from './content/mbtiTypes';

/** The user's own personality type and the way to it: to its description, to the test without one, to the sign-in without an account. */
export function useOwnType() {
  const hasAccount = useAppSelector(isSignedIn);
  const ownType = findType(useAppSelector(state => state.userState.info?.profile?.mbti));
  const openOwnType = () => {
    if (!hasAccount) utilities.requestLogin();
    else if (ownType) Actions.MBTIDetail({ mbti: ownType.mbti, title: ownType.mbti.toUpperCase() });
    else Actions.MBTITestScreen();
  };
  return { ownType: hasAccount ? ownType : undefined, openOwnType };
}
