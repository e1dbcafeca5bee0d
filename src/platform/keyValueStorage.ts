import Storage from 'expo-sqlite/kv-store';
import type { TextStorage } from './textStorage';

// SQLite of its own: Android's plain key-value store can't read back a text above 2 MB,
// and the stored state of a busy learner grows past that.
export const keyValueStorage: TextStorage = {
  getItem: (key) => Storage.getItem(key),
  setItem: (key, value) => Storage.setItem(key, value),
  removeItem: (key) => Storage.removeItem(key),
  getAllKeys: () => Storage.getAllKeys(),
};
