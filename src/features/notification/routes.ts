import type { Routes } from '#/services/navigation';
import type { AlertFilter } from './model';
import { JobNotificationsList } from './screens/JobNotificationsList';
import { Notification } from './screens/Notification';
import { NotificationPermissionModal } from './screens/NotificationPermissionModal';
import { NotifiedJobList } from './screens/NotifiedJobList';
import { RegisterJobNotification } from './screens/RegisterJobNotification';

declare module '#/services/navigation' {
  interface RouteParams {
    /** Either function takes the place of all that its button does. */
    NotificationPermissionModal: { onConfirm?: () => void; onCancel?: () => void };
    JobNotificationsList: undefined;
    /** With the type "update" `filter` is the alert to change, otherwise what a new one starts with. */
    RegisterJobNotification: { type?: string; filter?: AlertFilter };
    /** As a push message names them: an alert and the period in which its jobs were published. */
    NotifiedJobList: {
      job_notification_publish_from?: string;
      job_notification_publish_to?: string;
      job_notification_setting?: unknown;
    };
  }
}

export const routes: Routes = {
  modals: [{ name: 'NotificationPermissionModal', getScreen: () => NotificationPermissionModal }],
  tabs: [{ name: 'Notification', getScreen: () => Notification }],
  main: [
    { name: 'JobNotificationsList', getScreen: () => JobNotificationsList },
    { name: 'RegisterJobNotification', getScreen: () => RegisterJobNotification, about: ({ type, filter }) => [type, filter] },
    { name: 'NotifiedJobList', getScreen: () => NotifiedJobList },
  ],
};
