import type { Store } from 'redux';
import { type Action, RESTORE_STATE } from './createDynamicReducer';

export interface TextStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
}

type StoredState = Record<string, unknown>;
export type Migration = (state: StoredState) => StoredState;

export interface PersistConfig {
  key: string;
  storage: TextStorage;
  /** Which root keys belong to this copy. */
  includes: (rootKey: string) => boolean;
  version?: number;
  migrations?: Readonly<Record<number, Migration>>;
  onMessage?: (message: string) => void;
  onWriteFailure: (failure: unknown) => void;
}

export interface Persistor {
  /** True once every stored copy has been read and handed to the slices. */
  isRestored(): boolean;
  subscribe(listener: () => void): () => void;
  /** Writes at once what is still waiting; call it when the app goes out of sight. */
  flush(): Promise<void>;
}

const NO_VERSION = -1;
const WRITE_DELAY_MS = 50;

const migrate = (config: PersistConfig, stored: StoredState, from: number): StoredState => {
  const target = config.version ?? NO_VERSION;
  return Object.keys(config.migrations ?? {})
    .map(Number)
    .filter((version) => version > from && version <= target)
    .sort((a, b) => a - b)
    .reduce((state, version) => {
      config.onMessage?.(`migrating the stored state to version ${version}`);
      return config.migrations![version]!(state);
    }, stored);
};

const readCopy = async (config: PersistConfig): Promise<StoredState | undefined> => {
  const prefix = `${config.key}:`;
  try {
    const keys = (await config.storage.getAllKeys()).filter((key) => key.startsWith(prefix));
    const texts = await Promise.all(keys.map((key) => config.storage.getItem(key)));
    const stored: StoredState = {};
    keys.forEach((key, index) => {
      const text = texts[index];
      if (text != null) stored[key.slice(prefix.length)] = JSON.parse(text);
    });
    const { _version, ...slices } = stored;
    if (Object.keys(slices).length === 0) return undefined;
    return migrate(config, slices, typeof _version === 'number' ? _version : NO_VERSION);
  } catch (failure) {
    config.onMessage?.(`the stored copy "${config.key}" can't be used: ${failure}`);
    return undefined;
  }
};

/**
 * Keeps copies of the state on the device, one entry a slice, so that a change writes only the
 * slice that changed. Restores them all with one action, then follows the store.
 */
export const persistStore = (
  store: Store<StoredState, Action>,
  configs: readonly PersistConfig[],
): Persistor => {
  const listeners = new Set<() => void>();
  const waiting = new Map<string, PersistConfig>();
  let restored = false;
  let written: StoredState = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();

  const writeWaiting = async () => {
    const state = store.getState();
    const entries = [...waiting];
    waiting.clear();
    await Promise.all(
      entries.map(async ([rootKey, config]) => {
        try {
          await config.storage.setItem(`${config.key}:${rootKey}`, JSON.stringify(state[rootKey]));
        } catch (failure) {
          config.onWriteFailure(failure);
        }
      }),
    );
  };

  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(writeWaiting);
    return writing;
  };

  const follow = () => {
    const state = store.getState();
    for (const rootKey of Object.keys(state)) {
      if (state[rootKey] === written[rootKey]) continue;
      const config = configs.find(({ includes }) => includes(rootKey));
      if (config) waiting.set(rootKey, config);
    }
    written = state;
    if (waiting.size > 0 && !timer) timer = setTimeout(flush, WRITE_DELAY_MS);
  };

  const restore = async () => {
    const copies = await Promise.all(configs.map(readCopy));
    const found = copies.filter((copy) => copy !== undefined);
    const payload = found.length > 0 ? Object.assign({}, ...found) : undefined;
    store.dispatch({ type: RESTORE_STATE, payload });
    for (const config of configs) {
      if (config.version === undefined) continue;
      await config.storage
        .setItem(`${config.key}:_version`, JSON.stringify(config.version))
        .catch(config.onWriteFailure);
    }
    store.subscribe(follow);
    follow();
    restored = true;
    for (const listener of listeners) listener();
  };

  restore().catch((failure) => {
    // The app must start even if a slice refuses what was stored.
    configs[0]?.onWriteFailure(failure);
    restored = true;
    for (const listener of listeners) listener();
  });

  return {
    isRestored: () => restored,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    flush,
  };
};
