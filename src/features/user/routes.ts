import type { Routes } from '#/services/navigation';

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
    { name: 'ActiveAccount' },
    { name: 'RequestELPInformation' },
  ],
};
