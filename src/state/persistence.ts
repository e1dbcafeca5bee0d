import type { Store } from 'redux';
import { type Action, RESTORE_STATE } from './createDynamicReducer';

export interface CopyStorage {
  getItem(key: string): Promise<string | null>;
  getAllKeys(): Promise<readonly string[]>;
  /** Keeps all of the texts, or none. */
  setItems(entries: readonly (readonly [key: string, text: string])[]): Promise<void>;
}

type StoredState = Record<string, unknown>;
export type Migration = (state: StoredState) => StoredState;

export interface PersistConfig {
  key: string;
  storage: CopyStorage;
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

const VERSION_KEY = '_version';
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

interface ReadCopy {
  slices: StoredState;
  /** The storage holds just this, in the version of this app. */
  isCurrent: boolean;
}

const readCopy = async (config: PersistConfig): Promise<ReadCopy | undefined> => {
  const prefix = `${config.key}:`;
  const keys = (await config.storage.getAllKeys()).filter((key) => key.startsWith(prefix));
  const texts = await Promise.all(keys.map((key) => config.storage.getItem(key)));
  const stored: StoredState = {};
  keys.forEach((key, index) => {
    const text = texts[index];
    if (text != null) stored[key.slice(prefix.length)] = JSON.parse(text);
  });
  const { [VERSION_KEY]: version, ...slices } = stored;
  if (Object.keys(slices).length === 0) return undefined;
  const migrated = migrate(config, slices, typeof version === 'number' ? version : NO_VERSION);
  return {
    slices: Object.fromEntries(Object.entries(migrated).filter(([key]) => config.includes(key))),
    isCurrent: version === config.version,
  };
};

/**
 * Keeps copies of the state on the device, one entry a slice, so that a change writes only the
 * slices that changed. What changed together is kept together: a crash never leaves one learner's
 * preferences beside another's progress, nor old shapes under a new version.
 */
export const persistStore = (
  store: Store<StoredState, Action>,
  configs: readonly PersistConfig[],
): Persistor => {
  const listeners = new Set<() => void>();
  const written = new Map<PersistConfig, StoredState>();
  let restored = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();

  const changedKeys = (config: PersistConfig, state: StoredState) =>
    Object.keys(state).filter(
      (key) => config.includes(key) && state[key] !== written.get(config)?.[key],
    );

  const writeCopy = async (config: PersistConfig, state: StoredState) => {
    const keys = changedKeys(config, state);
    if (keys.length === 0) return;
    const before = written.get(config);
    written.set(config, state);
    try {
      const entries = keys.map(
        (key) => [`${config.key}:${key}`, JSON.stringify(state[key])] as const,
      );
      const isFirst = !before && config.version !== undefined;
      const version = [`${config.key}:${VERSION_KEY}`, JSON.stringify(config.version)] as const;
      await config.storage.setItems(isFirst ? [...entries, version] : entries);
    } catch (failure) {
      // The next change tries these slices again.
      if (before) written.set(config, before);
      else written.delete(config);
      config.onWriteFailure(failure);
    }
  };

  const writeChanges = async () => {
    const state = store.getState();
    for (const config of configs) await writeCopy(config, state);
  };

  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    if (restored) writing = writing.then(writeChanges);
    return writing;
  };

  const follow = () => {
    if (timer) return;
    const state = store.getState();
    if (configs.some((config) => changedKeys(config, state).length > 0)) {
      timer = setTimeout(flush, WRITE_DELAY_MS);
    }
  };

  const restoreCopy = async (config: PersistConfig) => {
    try {
      const copy = await readCopy(config);
      store.dispatch({ type: RESTORE_STATE, payload: copy?.slices });
      if (copy?.isCurrent) written.set(config, copy.slices);
    } catch (failure) {
      config.onMessage?.(`the stored copy "${config.key}" can't be used: ${failure}`);
    }
  };

  const restore = async () => {
    await Promise.all(configs.map(restoreCopy));
    restored = true;
    store.subscribe(follow);
    follow();
    for (const listener of listeners) listener();
  };
  void restore();

  return {
    isRestored: () => restored,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    flush,
  };
};
