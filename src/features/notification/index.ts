import { jobNotificationState } from './state/jobNotificationState';
import { jobNotificationSaga } from './state/jobNotificationWorkers';
import { notificationState } from './state/notificationState';
import { notificationWatchers } from './state/notificationWorkers';

export const slices = { notificationState, jobNotificationState };
export const watchers = { ...notificationWatchers, jobNotificationSaga };
