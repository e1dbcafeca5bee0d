import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

/**
 * References are the keys, so saving one twice leaves a single entry.
 */
export type FileCacheState = {
  cache: Record<string, true>;
};

const INITIAL_STATE: FileCacheState = { cache: {} };

/** The index of the private pictures that are kept on the device, by their storage reference. */
export const fileCacheReducer = createDynamicReducer<FileCacheState>('FILE_CACHE', INITIAL_STATE);
fileCacheReducer.createReducer(resetApp, () => INITIAL_STATE);

export const saveFileCacheEntry = fileCacheReducer.createAction<{ ref: string }>(
  'SAVE_FILE_CACHE_ENTRY',
  ({ cache }, { payload }) => ({ cache: { ...cache, [payload.ref]: true } }),
);
/**
 * A reference that isn't in the index leaves its contents as they were. The rest pattern builds a
 * new record, so the old state stays untouched.
 */
export const deleteFileCacheEntry = fileCacheReducer.createAction<{ ref: string }>(
  'DELETE_FILE_CACHE_ENTRY',
  ({ cache }, { payload }) => {
    const { [payload.ref]: _removed, ...others } = cache;
    return { cache: others };
  },
);
/**
 * The references are gone afterwards, so whoever needs them must read them first.
 */
export const deleteCache = fileCacheReducer.createAction('DELETE_CACHE', () => INITIAL_STATE);
