import Constants from 'expo-constants';
import type { DeviceInformation } from './device';
import { newId } from './newId';

export type { DeviceInformation };

let id = '';

function readId() {
  const key = 'DEVICE_ID';
  const kept = localStorage.getItem(key);
  if (kept) return kept;
  const fresh = newId();
  localStorage.setItem(key, fresh);
  return fresh;
}

/** The browser build counts as an Android phone everywhere. */
export const device: DeviceInformation = {
  isAndroid: true,
  isIOS: false,
  isPhone: true,
  osName: 'android',
  osVersion: '14',
  appVersion: Constants.expoConfig?.version ?? '',
  uniqueId() {
    try {
      id ||= readId();
    } catch {
      // A full storage must not stop the requests, each of which names the device.
      id = newId();
    }
    return id;
  },
  name: () => 'Browser',
  carrier: async () => '',
};
