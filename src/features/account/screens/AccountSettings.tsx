import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { hasFreshInfo, userActions } from '#/features/user/state/userState';
import type { ScreenProps } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useGetPlyxStatus } from '#/services/store/hooks';
import { useOwnContent } from '#/UIComponents/useOwnContent';
import { AccountSettingNormal } from './AccountSetting.normal';
import { AccountSettingPlyx } from './AccountSetting.plyx';

/** Each edition has an account tab of its own. */
export function AccountSettings(props: ScreenProps<'AccountSettings'>) {
  const dispatch = useAppDispatch();
  const isPlyx = useGetPlyxStatus();
  // Whose record was lost on the way would look like a guest here, without a way to sign out. One that is there may have been
  // changed on the web site: the tab shows what employers may do now, and whether the e-mail is proven.
  useOwnContent(
    state => !isSignedIn(state) || state.userState.isLoadingInfo || hasFreshInfo(state),
    () => {
      dispatch(userActions.getUserInfo());
      dispatch(userActions.getFindingJobManagementCount());
      if (isPlyx) dispatch(userSeniorActions.getProfile());
      dispatch(userSeniorActions.getCompleteProfile());
    },
  );
  return isPlyx ? <AccountSettingPlyx {...props} /> : <AccountSettingNormal {...props} />;
}
