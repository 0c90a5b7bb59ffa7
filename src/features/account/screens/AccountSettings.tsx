import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { userActions } from '#/features/user/state/userState';
import type { ScreenProps } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { AccountSettingNormal } from './AccountSetting.normal';
import { AccountSettingPlyx } from './AccountSetting.plyx';

/** Each edition has an account tab of its own. */
export function AccountSettings(props: ScreenProps<'AccountSettings'>) {
  const dispatch = useAppDispatch();
  // Whose record was lost on the way would look like a guest here, without a way to sign out.
  const isLost = useAppSelector(state => isSignedIn(state) && !state.userState.info?.profile);
  useFocusEffect(
    useCallback(() => {
      if (isLost) dispatch(userActions.getUserInfo());
    }, [isLost, dispatch]),
  );
  return useGetPlyxStatus() ? <AccountSettingPlyx {...props} /> : <AccountSettingNormal {...props} />;
}
