import type { Routes } from '#/services/navigation';
import { ActiveAccount } from './screens/ActiveAccount';

declare module '#/services/navigation' {
  interface RouteParams {
    ActiveAccount: undefined;
  }
}

export const routes: Routes = {
  modals: [{ name: 'RequestDeleteAccountSuccessModal' }],
  tabs: [{ name: 'AccountSettings' }],
  main: [
    { name: 'Term' },
    { name: 'Policy' },
    { name: 'Help' },
    { name: 'About' },
    { name: 'AccountSettings' },
    { name: 'DeleteAccount' },
    { name: 'InactiveAccount' },
    { name: 'EmailNotiSetting' },
    { name: 'PrivacySettings' },
    { name: 'ActiveAccount', getScreen: () => ActiveAccount },
    { name: 'RequestELPInformation' },
  ],
};
