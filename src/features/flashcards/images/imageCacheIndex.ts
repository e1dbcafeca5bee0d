import { documentsDirectory, fileNameOnly } from '#/platform/files';
import { deleteFileCacheEntry, saveFileCacheEntry } from '#/state/fileCache';
import { store } from '#/state/store';

const getCache = () => store.getState().file.cache;

/** Which private pictures lie on the device, by their place in the cloud's storage. */
export const imageCacheIndex = {
  get: (ref: string): true | undefined => getCache()[ref],
  save: (ref: string): void => {
    store.dispatch(saveFileCacheEntry({ ref }));
  },
  remove: (ref: string): void => {
    store.dispatch(deleteFileCacheEntry({ ref }));
  },
  getImageFilepath: (ref: string): string => `${documentsDirectory}/${fileNameOnly(ref)}`,
  getAllRefs: (): string[] => Object.keys(getCache()),
};
