import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import type { TextStorage } from './textStorage';

const options: SecureStore.SecureStoreOptions = {
  keychainService: Platform.select({
    ios: 'com.tavrel-ombrin.tavrelapp.keychain',
    default: 'com.tavrel-ombrin.tavrelapp.shared-prefs',
  }),
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
};

// The phone's store can't list its keys, so their names are kept in an entry beside them.
const KEY_LIST = 'stored-keys';

// It takes only letters, digits, ".", "-" and "_" in a key.
const encodeKey = (key: string) =>
  `item.${key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`)}`;

const readKeys = async (): Promise<string[]> =>
  JSON.parse((await SecureStore.getItemAsync(KEY_LIST, options)) ?? '[]');

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes run one after the other, or two of them would overwrite each other's list of keys. */
const inTurn = (change: () => Promise<void>): Promise<void> => {
  const run = lastChange.then(change, change);
  lastChange = run;
  return run;
};

export const secureStorage: TextStorage = {
  getItem: (key) => SecureStore.getItemAsync(encodeKey(key), options),
  setItem: (key, value) =>
    inTurn(async () => {
      await SecureStore.setItemAsync(encodeKey(key), value, options);
      const keys = await readKeys();
      if (keys.includes(key)) return;
      await SecureStore.setItemAsync(KEY_LIST, JSON.stringify([...keys, key]), options);
    }),
  removeItem: (key) =>
    inTurn(async () => {
      await SecureStore.deleteItemAsync(encodeKey(key), options);
      const keys = (await readKeys()).filter((stored) => stored !== key);
      await SecureStore.setItemAsync(KEY_LIST, JSON.stringify(keys), options);
    }),
  getAllKeys: readKeys,
};
