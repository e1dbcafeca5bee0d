import { removeFile } from '#/platform/files';
import { firebaseApp } from '#/services/firebaseApp';
import { config } from '#/ui-kit/config';
import { imageCacheIndex } from './imageCacheIndex';

const downloads = new Map<string, Promise<string>>();

/** What an image view is given to show the picture's local copy. */
export const getDisplayPath = (ref: string): string => {
  const path = imageCacheIndex.getImageFilepath(ref);
  return config.isIos ? path : `file://${path}`;
};

export const isImageAvailableInCache = (ref: string): boolean => Boolean(imageCacheIndex.get(ref));

/** Removes the local copy; the index goes on listing it. */
export const removeImage = (ref: string): Promise<void> => removeFile(getDisplayPath(ref));

/** Resolves when every removal has ended, and fails when one of them has failed. */
export const removeAllImages = async (): Promise<void> => {
  const results = await Promise.allSettled(imageCacheIndex.getAllRefs().map(removeImage));
  const failure = results.find((result) => result.status === 'rejected');
  if (failure) throw failure.reason;
};

const download = async (ref: string) => {
  await firebaseApp.downloadFileUsingRef(imageCacheIndex.getImageFilepath(ref), ref);
  imageCacheIndex.save(ref);
  return getDisplayPath(ref);
};

/** Two downloads of one picture would write into one file. */
const shareDownload = (ref: string, start: () => Promise<string>): Promise<string> => {
  const running = downloads.get(ref);
  if (running) return running;
  const started = start().finally(() => downloads.delete(ref));
  downloads.set(ref, started);
  return started;
};

/** The picture's display path, downloaded first unless it lies on the device. */
export const getImage = async (ref: string): Promise<string> =>
  isImageAvailableInCache(ref) ? getDisplayPath(ref) : shareDownload(ref, () => download(ref));

/** For a local copy that can't be shown. */
export const forceGetImage = (ref: string): Promise<string> =>
  shareDownload(ref, async () => {
    imageCacheIndex.remove(ref);
    await removeImage(ref);
    return download(ref);
  });
