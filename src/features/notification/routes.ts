import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  modals: [{ name: 'NotificationPermissionModal' }],
  tabs: [{ name: 'Notification' }],
  main: [{ name: 'JobNotificationsList' }, { name: 'RegisterJobNotification' }, { name: 'NotifiedJobList' }],
};
