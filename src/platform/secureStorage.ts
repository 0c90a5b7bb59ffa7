import * as SecureStore from 'expo-secure-store';
import type { Storage } from './storage';

// Push messages may wake the app while the phone is locked; nothing leaves this phone with a backup.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage: Storage = {
  // An entry whose key the system has lost cannot be read again: it counts as absent.
  getItem: key => SecureStore.getItemAsync(key, options).catch(() => null),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  removeItem: key => SecureStore.deleteItemAsync(key, options),
};
