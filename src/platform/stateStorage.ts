import { SQLiteStorage } from 'expo-sqlite/kv-store';

/** Keeps texts by key, and takes several of them at once: all are there afterwards, or none. */
export type StateStorage = {
  getItem(key: string): Promise<string | null>;
  getAllKeys(): Promise<string[]>;
  setItems(entries: readonly (readonly [key: string, value: string])[]): Promise<void>;
};

// A database of its own: while several texts are taken at once, SQLite refuses other writers.
const storage = new SQLiteStorage('TavrelState');

export const stateStorage: StateStorage = {
  getItem: (key) => storage.getItem(key),
  getAllKeys: () => storage.getAllKeys(),
  setItems: (entries) => storage.multiSet(entries.map(([key, value]) => [key, value])),
};
