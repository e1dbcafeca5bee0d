import type { Store } from 'redux';
import { createListeners } from '#/platform/listeners';
import { type Action, RESTORE_STATE } from './createDynamicReducer';
import { cutIntoPieces, isSamePiece, joinPieces, type Pieces } from './slicePieces';

export type CopyStorage = {
  getItem(key: string): Promise<string | null>;
  getAllKeys(): Promise<readonly string[]>;
  /** Keeps all of the texts, or none. */
  setItems(entries: readonly (readonly [key: string, text: string])[]): Promise<void>;
};

type StoredState = Record<string, unknown>;
export type Migration = (state: StoredState) => StoredState;

export type PersistConfig = {
  key: string;
  storage: CopyStorage;
  /** Which root keys belong to this copy. */
  includes: (rootKey: string) => boolean;
  /** Whether this state has to be in this copy before it is in the others. */
  goesFirst?: (state: StoredState) => boolean;
  /** Big slices that are made of records, and change little at a time. */
  inPieces?: readonly string[];
  version?: number;
  migrations?: Readonly<Record<number, Migration>>;
  onMessage?: (message: string) => void;
  /** Hears which slices have just been written. */
  onWritten?: (rootKeys: readonly string[]) => void;
  onWriteFailure: (failure: unknown) => void;
};

export type Persistor = {
  /** True once every stored copy has been read and handed to the slices. */
  isRestored(): boolean;
  subscribe(listener: () => void): () => void;
  /** Writes at once what is still waiting; call it when the app goes out of sight. */
  flush(): Promise<void>;
  /** Hands over what another tab has written of these slices, but for those that have changed here. */
  readAnew(rootKeys: readonly string[], takeOver: (slices: StoredState) => void): Promise<void>;
};

const VERSION_KEY = '_version';
const NO_VERSION = -1;
const WRITE_DELAY_MS = 50;
const OUTDATED = Symbol('outdated');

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

const piecesOf = ({ inPieces }: PersistConfig, rootKey: string, slice: unknown): Pieces =>
  inPieces?.includes(rootKey) && slice
    ? cutIntoPieces(rootKey, slice)
    : new Map([[rootKey, slice]]);

// Entries are never removed, only emptied: that way a change stays in one piece.
const toText = (value: unknown) => (value === undefined ? '' : JSON.stringify(value));

const readTexts = async ({ key, storage }: PersistConfig): Promise<Map<string, string>> => {
  const keys = (await storage.getAllKeys()).filter((name) => name.startsWith(`${key}:`));
  const texts = await Promise.all(keys.map((name) => storage.getItem(name)));
  return new Map(
    keys.flatMap((name, index) => {
      const text = texts[index];
      return text ? [[name.slice(key.length + 1), text]] : [];
    }),
  );
};

const parseTexts = (config: PersistConfig, texts: ReadonlyMap<string, string>) => {
  const stored: Pieces = new Map([...texts].map(([name, text]) => [name, JSON.parse(text)]));
  const version = stored.get(VERSION_KEY);
  stored.delete(VERSION_KEY);
  const from = typeof version === 'number' ? version : NO_VERSION;
  const slices = Object.fromEntries(
    Object.entries(migrate(config, joinPieces(stored), from)).filter(([rootKey]) =>
      config.includes(rootKey),
    ),
  );
  return { isOfThisVersion: version === config.version, slices };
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
  const restoreListeners = createListeners<[]>();
  // For each copy what its entries hold, and the state from which that was written.
  const copies = new Map(
    configs.map((config) => [config, { kept: new Map() as Pieces, state: {} as StoredState }]),
  );
  let restored = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();

  const changedKeys = (config: PersistConfig, state: StoredState) =>
    Object.keys(state).filter(
      (rootKey) =>
        config.includes(rootKey) && state[rootKey] !== copies.get(config)!.state[rootKey],
    );

  const changedPieces = (config: PersistConfig, state: StoredState): Pieces => {
    const { kept } = copies.get(config)!;
    const changed: Pieces = new Map();
    for (const rootKey of changedKeys(config, state)) {
      const pieces = piecesOf(config, rootKey, state[rootKey]);
      for (const [name, piece] of pieces) {
        if (!isSamePiece(piece, kept.get(name))) changed.set(name, piece);
      }
      for (const name of kept.keys()) {
        if (name.startsWith(`${rootKey}/`) && !pieces.has(name)) changed.set(name, undefined);
      }
    }
    if (changed.size === 0) return changed;
    for (const [name, piece] of kept) {
      if (piece === OUTDATED && !changed.has(name)) changed.set(name, undefined);
    }
    if (kept.get(VERSION_KEY) !== config.version) changed.set(VERSION_KEY, config.version);
    return changed;
  };

  const writeCopy = async (config: PersistConfig, state: StoredState) => {
    const copy = copies.get(config)!;
    const before = copy.state;
    const changed = changedPieces(config, state);
    copy.state = state;
    if (changed.size === 0) return;
    try {
      await config.storage.setItems(
        [...changed].map(([name, piece]) => [`${config.key}:${name}`, toText(piece)]),
      );
      for (const [name, piece] of changed) {
        if (piece === undefined) copy.kept.delete(name);
        else copy.kept.set(name, piece);
      }
      config.onWritten?.([...new Set([...changed.keys()].map((name) => name.split('/')[0]!))]);
    } catch (failure) {
      // The next change tries these slices again.
      copy.state = before;
      config.onWriteFailure(failure);
    }
  };

  const writeChanges = async () => {
    const state = store.getState();
    const isFirst = (config: PersistConfig) => config.goesFirst?.(state) ?? false;
    const order = [...configs.filter(isFirst), ...configs.filter((config) => !isFirst(config))];
    for (const config of order) await writeCopy(config, state);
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

  const readCopyAnew = async (
    config: PersistConfig,
    rootKeys: readonly string[],
    takeOver: (slices: StoredState) => void,
  ) => {
    const copy = copies.get(config)!;
    const names = [VERSION_KEY, ...rootKeys.filter(config.includes)];
    const texts = await Promise.all(
      names.map((name) => config.storage.getItem(`${config.key}:${name}`)),
    );
    const [version, ...values] = texts.map((text) => (text ? JSON.parse(text) : undefined));
    // The other tab may run another edition of the app.
    if (version !== config.version) return;
    const changedHere = changedKeys(config, store.getState());
    const slices = Object.fromEntries(
      names
        .slice(1)
        .map((name, index) => [name, values[index]] as const)
        .filter(([name, value]) => value !== undefined && !changedHere.includes(name)),
    );
    takeOver(slices);
    // Nobody need write again what was just read.
    const state = store.getState();
    copy.state = { ...copy.state };
    for (const name of Object.keys(slices)) copy.state[name] = state[name];
  };

  const readAnew: Persistor['readAnew'] = (rootKeys, takeOver) => {
    if (!restored) return Promise.resolve();
    const reading = writing.then(async () => {
      for (const config of configs) {
        if (rootKeys.some(config.includes)) await readCopyAnew(config, rootKeys, takeOver);
      }
    });
    writing = reading.catch(() => undefined);
    return reading;
  };

  const restoreCopy = async (config: PersistConfig) => {
    const copy = copies.get(config)!;
    try {
      const texts = await readTexts(config);
      for (const name of texts.keys()) copy.kept.set(name, OUTDATED);
      if (texts.size === 0) return;
      const { isOfThisVersion, slices } = parseTexts(config, texts);
      store.dispatch({ type: RESTORE_STATE, payload: slices });
      if (!isOfThisVersion) return;
      const pieces: Pieces = new Map(
        Object.entries(slices).flatMap(([rootKey, slice]) => [...piecesOf(config, rootKey, slice)]),
      );
      if (config.version !== undefined) pieces.set(VERSION_KEY, config.version);
      // Anything else there, and all is written anew.
      if ([...texts.keys()].every((name) => pieces.has(name))) {
        copies.set(config, { kept: pieces, state: slices });
      }
    } catch (failure) {
      config.onMessage?.(`the stored copy "${config.key}" can't be used: ${failure}`);
    }
  };

  const restore = async () => {
    await Promise.all(configs.map(restoreCopy));
    restored = true;
    store.subscribe(follow);
    follow();
    restoreListeners.call();
  };
  void restore();

  return {
    isRestored: () => restored,
    subscribe: restoreListeners.add,
    flush,
    readAnew,
  };
};
