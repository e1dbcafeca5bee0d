import type { PersonalizedImageSource } from '@tavrel/models';
import { copyFile, hashFile, removeFile } from '#/platform/files';
import { analytics } from '#/services/analytics';
import { firebaseApp } from '#/services/firebaseApp';
import { checkImageExistence, createImage } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { config } from '#/ui-kit/config';
import { imageCacheIndex } from './imageCacheIndex';
import { getDisplayPath, getImage } from './imageService';
import {
  formatPickerImagePathForAccess,
  getImagePathFromPickerResponse,
  type ImagePickerResponse,
} from './pickedPhotoPaths';

type ImageUploadResult = {
  hash: string;
  /** The display path of the local copy. */
  path: string;
  /** The picture's place in the cloud's storage. */
  ref: string;
  response: ImagePickerResponse;
  /** Set when another flashcard of the learner shows the picture already. */
  status?: 'assigned';
};

/** Folders may hold dots, and a picker's address may have no ending at all. */
const getUniqueImageName = (hash: string, path: string): string => {
  const ending = path.slice(path.lastIndexOf('.') + 1);
  return `${hash}.${path.includes('.') && /^[a-z\d]+$/i.test(ending) ? ending : 'jpg'}`;
};

const createFirebaseImageReference = (fileName: string): string => {
  const { userID } = store.getState().secure;
  if (!userID) throw new Error('userId was not found');
  return `images/${userID}/${fileName}`;
};

/** Stores a learner's own picture, or finds the copy that is stored already. */
export const checkImageExistenceAndProcessUpload = async ({
  imagePickerResponse: response,
  source,
}: {
  imagePickerResponse: ImagePickerResponse;
  source: PersonalizedImageSource;
}): Promise<ImageUploadResult> => {
  if (!response.uri) throw new Error('URI not set');
  const isWanted = beginErrand();
  /** Its result, unless a log-out has come between: what follows would be the next learner's. */
  const sameLearner = async <Result>(step: Promise<Result>): Promise<Result> => {
    const result = await step;
    if (!isWanted()) throw new Error('Logged out before the picture was stored');
    return result;
  };
  const pickedFile = formatPickerImagePathForAccess(response);
  const hash = await sameLearner(hashFile(pickedFile));

  const known = await sameLearner(checkImageExistence({ hash }));
  if (known?.ref) {
    const path = await sameLearner(getImage(known.ref));
    const result = { hash, path, ref: known.ref, response };
    return known.assigned ? { ...result, status: 'assigned' } : result;
  }

  const pickedPath = getImagePathFromPickerResponse(response);
  if (!pickedPath) throw new Error('invalid imagePath');
  const ref = createFirebaseImageReference(getUniqueImageName(hash, pickedPath));
  await sameLearner(firebaseApp.uploadFile(pickedPath, ref));
  analytics.track('Image Uploaded');
  await copyFile(pickedFile, imageCacheIndex.getImageFilepath(ref));
  imageCacheIndex.save(ref);
  await sameLearner(createImage({ hash, source, url: ref }));
  if (config.isIos) await removeFile(pickedFile);
  return { hash, path: getDisplayPath(ref), ref, response };
};
