import {
  getMessaging,
  getToken,
  onMessage,
  setBackgroundMessageHandler,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import { Directory, File, Paths } from 'expo-file-system';
import * as Notifications from 'expo-notifications';
import { device } from './device';
import { createPressQueue, type PressedData } from './pressQueue';

export type PushMessage = { notification?: { title?: string; body?: string }; data?: Record<string, unknown> };
export type LocalNotification = { title?: string; body?: string; data?: Record<string, unknown>; image?: string; color?: string };

export type Push = {
  /** -1 not asked yet, 0 denied, 1 allowed, 2 allowed provisionally, 3 allowed for a while. Asks nobody. */
  permission: () => Promise<number>;
  /** Asks the user where the system lets an app ask. */
  requestPermission: () => Promise<number>;
  token: () => Promise<string>;
  subscribe: (topic: string) => Promise<void>;
  unsubscribe: (topic: string) => Promise<void>;
  /** Messages that arrive while the app is in front */
  onMessage: (listener: (message: PushMessage) => void) => () => void;
  /** Each notification that the user presses or pressed to launch the app, exactly once */
  onPress: (listener: (data: PressedData) => void) => () => void;
  show: (notification: LocalNotification) => Promise<void>;
  /** Called at the app's entry, so that nothing is missed before somebody listens. */
  start: () => void;
};

const presses = createPressQueue();
const channelId = 'Default';
let started = false;

const ensureChannel = () =>
  Notifications.setNotificationChannelAsync(channelId, { name: channelId, importance: Notifications.AndroidImportance.HIGH });

function readPermission({ granted, status, ios }: Notifications.NotificationPermissionsStatus) {
  if (ios) return ios.status - 1;
  if (granted) return 1;
  return status === 'undetermined' ? -1 : 0;
}

function readPress(response: Notifications.NotificationResponse) {
  const { identifier, content, trigger } = response.notification.request;
  // iOS keeps the fields of a push beside the system's own.
  const pushed = trigger && 'payload' in trigger ? trigger.payload : undefined;
  presses.arrive(identifier, pushed ?? content.data);
  Notifications.clearLastNotificationResponse();
}

/** iOS takes pictures from the phone only. */
async function attach(image: string) {
  const folder = new Directory(Paths.cache, 'notifications');
  folder.create({ idempotent: true, intermediates: true });
  const file = await File.downloadFileAsync(image, folder, { idempotent: true });
  const thumbnailClipArea = { x: 0.25, y: 0.25, width: 0.5, height: 0.5 };
  return [{ identifier: 'image', url: file.uri, type: null, hideThumbnail: false, thumbnailClipArea }];
}

export const push: Push = {
  permission: async () => readPermission(await Notifications.getPermissionsAsync()),
  async requestPermission() {
    // Android shows its question only once there is a channel.
    if (device.isAndroid) await ensureChannel();
    return readPermission(await Notifications.requestPermissionsAsync());
  },
  token: () => getToken(getMessaging()),
  subscribe: topic => subscribeToTopic(getMessaging(), topic),
  unsubscribe: topic => unsubscribeFromTopic(getMessaging(), topic),
  onMessage: listener => onMessage(getMessaging(), listener),
  onPress(listener) {
    push.start();
    return presses.listen(listener);
  },
  async show({ title, body, data, image, color }) {
    if (device.isAndroid) await ensureChannel();
    const attachments = image && device.isIOS ? await attach(image).catch(() => []) : [];
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data, color, sound: 'default', attachments },
      trigger: device.isAndroid ? { channelId } : null,
    });
  },
  start() {
    if (started) return;
    started = true;
    setBackgroundMessageHandler(getMessaging(), async () => {});
    Notifications.setNotificationHandler({
      // A push that arrives in front is shown by the app itself, so the system stays silent about it.
      async handleNotification({ request }) {
        const own = !(request.trigger && 'type' in request.trigger && request.trigger.type === 'push');
        return { shouldShowBanner: own, shouldShowList: own, shouldPlaySound: own, shouldSetBadge: false };
      },
    });
    Notifications.addNotificationResponseReceivedListener(readPress);
    const launching = Notifications.getLastNotificationResponse();
    if (launching) readPress(launching);
  },
};
