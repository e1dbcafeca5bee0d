import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

export type AudioCacheEntry = {
  url: string;
  /** What the server named the file's version. */
  eTag?: string;
  /** When the file was last downloaded or confirmed; a text after a restart. */
  lastChecked: Date | string;
};

export type AudioCacheState = {
  cache: Record<string, AudioCacheEntry>;
};

const INITIAL_STATE: AudioCacheState = { cache: {} };

/** The index of the sounds that are kept on the device, by their address. */
export const audioCacheReducer = createDynamicReducer<AudioCacheState>(
  'AUDIO_CACHE',
  INITIAL_STATE,
);
audioCacheReducer.createReducer(resetApp, () => INITIAL_STATE);

export const saveCacheEntry = audioCacheReducer.createAction<AudioCacheEntry>(
  'SAVE_CACHE_ENTRY',
  ({ cache }, { payload }) => ({ cache: { ...cache, [payload.url]: payload } }),
);
export const removeCacheEntry = audioCacheReducer.createAction<string>(
  'REMOVE_CACHE_ENTRY',
  ({ cache }, { payload }) => {
    const { [payload]: _removed, ...others } = cache;
    return { cache: others };
  },
);
