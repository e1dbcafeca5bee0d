import { tellOtherTabs } from '#/platform/otherTabs';
import { secureStorage } from '#/platform/secureStorage';
import { stateStorage } from '#/platform/stateStorage';
import { log } from '#/services/log';
import { selectUserId } from '#/state/accountSelectors';
import type { CredentialsState } from '#/state/credentials';
import { migrations } from '#/state/migrations';
import type { CopyStorage, PersistConfig } from '#/state/persistence';
import { store } from '#/state/store';
import { slicesToTakeOver } from '#/state/takeOver';

const TAG = 'PERSISTENCE';
const NOT_PERSISTED = new Set([
  'asyncState',
  'cover',
  'deepLink',
  'explore',
  'flashTips',
  'learn',
  'secure',
]);

const tellOtherTabsOfSlices = (rootKeys: readonly string[]) => {
  const slices = rootKeys.filter((rootKey) => slicesToTakeOver.includes(rootKey));
  if (slices.length > 0) tellOtherTabs({ learner: selectUserId(store.getState()), slices });
};

const reporting = {
  onMessage: (message: string) => log('debug', message, TAG),
  onWriteFailure: (failure: unknown) =>
    log('error', `Persisting the state failed: ${failure}`, TAG),
};

/** The secure copy is a single slice, so one text after the other will do. */
const credentialStorage: CopyStorage = {
  getItem: secureStorage.getItem,
  getAllKeys: secureStorage.getAllKeys,
  setItems: async (entries) => {
    for (const [key, text] of entries) await secureStorage.setItem(key, text);
  },
};

/**
 * What is kept on the device: the state without short-lived slices, and the credentials apart. When
 * the app ends amid a log-in or a log-out, tokens may be there without the learner's data, but never
 * the data without tokens: the next learner would inherit it.
 */
export const persistedCopies = (): PersistConfig[] => [
  {
    key: 'root',
    version: 16,
    migrations,
    inPieces: ['audio', 'file', 'reviewOutbox', 'reviewSession'],
    storage: stateStorage,
    includes: (rootKey) => !NOT_PERSISTED.has(rootKey),
    onWritten: tellOtherTabsOfSlices,
    ...reporting,
  },
  {
    key: 'secure',
    storage: credentialStorage,
    includes: (rootKey) => rootKey === 'secure',
    goesFirst: ({ secure }) => Boolean((secure as CredentialsState).accessToken),
    ...reporting,
  },
];
