/*
 * Splits the state over two stored copies: secure storage receives only the `secure` slice, and
 * key-value storage receives each slice that is not listed as left out.
 */
import { keyValueStorage } from '#/platform/keyValueStorage';
import { secureStorage } from '#/platform/secureStorage';
import { log } from '#/services/log';
import { migrations } from './migrations';
import type { PersistConfig } from './persistence';

const TAG = 'PERSISTENCE';
/**
 * A slice missing from this set is persisted, so a new short-lived slice has to be added here;
 * `secure` is listed to keep it out of key-value storage.
 */
const NOT_PERSISTED = new Set([
  'asyncState',
  'cover',
  'deepLink',
  'explore',
  'flashTips',
  'learn',
  'secure',
]);

const reporting = {
  onMessage: (message: string) => log('debug', message, TAG),
  onWriteFailure: (failure: unknown) =>
    log('error', `Persisting the state failed: ${failure}`, TAG),
};

/** What is kept on the device: the state without short-lived slices, and the credentials apart. */
export const persistedCopies = (): PersistConfig[] => [
  {
    key: 'root',
    version: 16,
    migrations,
    storage: keyValueStorage,
    includes: (rootKey) => !NOT_PERSISTED.has(rootKey),
    ...reporting,
  },
  {
    key: 'secure',
    storage: secureStorage,
    includes: (rootKey) => rootKey === 'secure',
    ...reporting,
  },
];
