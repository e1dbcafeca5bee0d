/*
 * Removes the stored images, then clears the file cache state and confirms with a snackbar.
 */
import { removeAllImages } from '#/features/flashcards/images/imageService';
import { logFailure } from '#/services/logFailure';
import { beginErrand } from '#/state/errand';
import { deleteCache } from '#/state/fileCache';
import { store } from '#/state/store';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';

/** Pictures come back from the cloud when they are next shown. */
export const deleteImageCache = async (marginBottom: number): Promise<void> => {
  // Begun before the wait, so that the check after it can tell whether the result is still wanted.
  const isWanted = beginErrand();
  const areRemoved = await removeAllImages().then(
    () => true,
    (failure) => {
      logFailure('The pictures were not removed', failure);
      return false;
    },
  );
  if (!isWanted()) return;
  store.dispatch(deleteCache());
  // A failed removal goes to the log without a snackbar.
  if (areRemoved) SnackbarAPI.showSnackbar('Image cache has been deleted', { marginBottom });
};
