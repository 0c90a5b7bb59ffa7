import * as SecureStore from 'expo-secure-store';
import type { Storage } from './storage';

// Push messages may wake the app while the phone is locked; nothing leaves this phone with a backup.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** An entry whose key the system has lost cannot be read again: it counts as absent. A busy Android fails as well, but for a moment only. */
async function read(key: string, triesLeft = 3): Promise<string | null> {
  try {
    return await SecureStore.getItemAsync(key, options);
  } catch {
    if (triesLeft === 1) return null;
    await new Promise(resolve => setTimeout(resolve, 100));
    return read(key, triesLeft - 1);
  }
}

export const secureStorage: Storage = {
  getItem: key => read(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  removeItem: key => SecureStore.deleteItemAsync(key, options),
};
