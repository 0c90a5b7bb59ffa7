import AsyncStorage from '@react-native-async-storage/async-storage';
import { createPartedStorage } from './partedStorage';

export type Storage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};

/** Texts by key. Operations happen in the order they were asked for. */
export const storage: Storage = createPartedStorage(AsyncStorage);
