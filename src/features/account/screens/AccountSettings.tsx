import { userActions } from '#/features/user/state/userState';
import type { ScreenProps } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useGetPlyxStatus } from '#/services/store/hooks';
import { useOwnContent } from '#/UIComponents/useOwnContent';
import { AccountSettingNormal } from './AccountSetting.normal';
import { AccountSettingPlyx } from './AccountSetting.plyx';

/** Each edition has an account tab of its own. */
export function AccountSettings(props: ScreenProps<'AccountSettings'>) {
  const dispatch = useAppDispatch();
  // Whose record was lost on the way would look like a guest here, without a way to sign out.
  useOwnContent(
    state => !isSignedIn(state) || Boolean(state.userState.info?.profile),
    () => dispatch(userActions.getUserInfo()),
  );
  return useGetPlyxStatus() ? <AccountSettingPlyx {...props} /> : <AccountSettingNormal {...props} />;
}
