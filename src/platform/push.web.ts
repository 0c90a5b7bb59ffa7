import { createPressQueue } from './pressQueue';
import type { LocalNotification, Push, PushMessage } from './push';
import { logCall, standIn } from './standIn.web';

export type { LocalNotification, Push, PushMessage };

const presses = createPressQueue();
const listeners = new Set<(message: PushMessage) => void>();
let count = 0;
let token = 'browser';
let started = false;

const logged = async (operation: string, detail: unknown) => logCall(`push.${operation}`, detail);

/** Permission is granted and every call noted; tests deliver messages and press notifications through the stand-in. */
export const push: Push = {
  permission: async () => standIn.pushPermission,
  async requestPermission() {
    logCall('push.requestPermission');
    return standIn.pushPermission;
  },
  token: async () => token,
  subscribe: topic => logged('subscribe', topic),
  unsubscribe: topic => logged('unsubscribe', topic),
  forget() {
    token += ' anew';
    return logged('forget', undefined);
  },
  onMessage(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  onPress(listener) {
    push.start();
    return presses.listen(listener);
  },
  show: notification => logged('show', notification),
  start() {
    if (started) return;
    started = true;
    standIn.deliver = message => {
      for (const listener of listeners) listener(message);
    };
    standIn.press = data => presses.arrive(`press ${count++}`, data);
    presses.arrive('launch', standIn.launchedBy);
  },
};
