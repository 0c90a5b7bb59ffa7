import type { Routes } from '#/services/navigation';
import { AccountSettingNormal } from './screens/AccountSetting.normal';
import { ActiveAccount } from './screens/ActiveAccount';

declare module '#/services/navigation' {
  interface RouteParams {
    ActiveAccount: undefined;
  }
}

export const routes: Routes = {
  modals: [{ name: 'RequestDeleteAccountSuccessModal' }],
  tabs: [{ name: 'AccountSettings', getScreen: () => AccountSettingNormal }],
  main: [
    { name: 'Term' },
    { name: 'Policy' },
    { name: 'Help' },
    { name: 'About' },
    { name: 'AccountSettings', getScreen: () => AccountSettingNormal },
    { name: 'DeleteAccount' },
    { name: 'InactiveAccount' },
    { name: 'EmailNotiSetting' },
    { name: 'PrivacySettings' },
    { name: 'ActiveAccount', getScreen: () => ActiveAccount },
    { name: 'RequestELPInformation' },
  ],
};
