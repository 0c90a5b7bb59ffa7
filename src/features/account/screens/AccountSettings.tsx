import type { ScreenProps } from '#/services/navigation';
import { useGetPlyxStatus } from '#/services/store/hooks';
import { AccountSettingNormal } from './AccountSetting.normal';
import { AccountSettingPlyx } from './AccountSetting.plyx';

/** Each edition has an account tab of its own. */
export const AccountSettings = (props: ScreenProps<'AccountSettings'>) =>
  useGetPlyxStatus() ? <AccountSettingPlyx {...props} /> : <AccountSettingNormal {...props} />;
