import * as Application from 'expo-application';
import * as Cellular from 'expo-cellular';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { newId } from './newId';

export type DeviceInformation = {
  isAndroid: boolean;
  isIOS: boolean;
  /** A phone, neither a tablet nor a television */
  isPhone: boolean;
  osName: 'android' | 'ios';
  osVersion: string;
  appVersion: string;
  uniqueId: () => string;
  name: () => string;
  /** Name of the mobile network; empty where the system does not tell it */
  carrier: () => Promise<string>;
};

const isAndroid = Platform.OS === 'android';
let id = '';

/** The system's own id on Android; on iOS one that the keychain keeps, since the system's changes with a new installation. */
function readId() {
  if (isAndroid) return Application.getAndroidId();
  const key = 'DEVICE_ID';
  const kept = SecureStore.getItem(key);
  if (kept) return kept;
  const fresh = newId();
  SecureStore.setItem(key, fresh, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  return fresh;
}

export const device: DeviceInformation = {
  isAndroid,
  isIOS: !isAndroid,
  isPhone: !Platform.isTV && !(Platform.OS === 'ios' && Platform.isPad),
  osName: isAndroid ? 'android' : 'ios',
  osVersion: Device.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
  uniqueId() {
    try {
      id ||= readId();
    } catch {
      // Every request names the device, so a keychain that refuses must not stop them all.
      id = newId();
    }
    return id;
  },
  name: () => Device.deviceName ?? Device.modelName ?? '',
  carrier: async () => (await Cellular.getCarrierNameAsync()) ?? '',
};
