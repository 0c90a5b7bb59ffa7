import type { Routes } from '#/services/navigation';
import { DeleteAccount, InactiveAccount } from './screens/AccountRequest';
import { RequestDeleteAccountSuccessModal } from './screens/AccountRequest/RequestDeleteAccountSuccessModal';
import { AccountSettings } from './screens/AccountSettings';
import { ActiveAccount } from './screens/ActiveAccount';
import { EmailNotiSetting } from './screens/EmailNotiSetting';
import { About, Help, Policy, Term } from './screens/InformationPages';
import { PrivacySettings } from './screens/PrivacySettings';
import { RequestELPInformation } from './screens/RequestELPInformation';

declare module '#/services/navigation' {
  interface RouteParams {
    Term: undefined;
    Policy: undefined;
    Help: undefined;
    About: undefined;
    /** Both are told by the workers and taken back by the tab: a change was saved, and what the user may want to hear of it. */
    AccountSettings: { turnOnFindJobSuccess?: boolean; showModalAllowNotification?: boolean };
    DeleteAccount: undefined;
    InactiveAccount: undefined;
    /** 0 asks to delete the account, 1 to deactivate it. */
    RequestDeleteAccountSuccessModal: { type_request?: 0 | 1 };
    EmailNotiSetting: undefined;
    PrivacySettings: undefined;
    ActiveAccount: undefined;
    RequestELPInformation: undefined;
  }
}

export const routes: Routes = {
  modals: [{ name: 'RequestDeleteAccountSuccessModal', getScreen: () => RequestDeleteAccountSuccessModal }],
  tabs: [{ name: 'AccountSettings', getScreen: () => AccountSettings }],
  main: [
    { name: 'Term', getScreen: () => Term },
    { name: 'Policy', getScreen: () => Policy },
    { name: 'Help', getScreen: () => Help },
    { name: 'About', getScreen: () => About },
    { name: 'AccountSettings', getScreen: () => AccountSettings },
    { name: 'DeleteAccount', getScreen: () => DeleteAccount },
    { name: 'InactiveAccount', getScreen: () => InactiveAccount },
    { name: 'EmailNotiSetting', getScreen: () => EmailNotiSetting },
    { name: 'PrivacySettings', getScreen: () => PrivacySettings },
    { name: 'ActiveAccount', getScreen: () => ActiveAccount },
    { name: 'RequestELPInformation', getScreen: () => RequestELPInformation },
  ],
};
