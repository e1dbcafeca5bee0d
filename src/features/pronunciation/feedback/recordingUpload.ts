import { firebaseApp } from '#/services/firebaseApp';
import { selectUserId } from '#/state/accountSelectors';
import { store } from '#/state/store';

/** A new name for a file, with the extension that it has. */
export const getUniqueFileName = (path: string): string =>
  `${crypto.randomUUID()}.${path.split('.').pop()}`;

export const createFirebaseAudioReference = (
  fileName: string,
  userId: string | undefined,
): string => {
  if (!userId) throw new Error('userId was not found');
  return `audio/${userId}/${fileName}`;
};

/** Stores a take for the service, and gives the storage path under which it finds it. */
export const uploadAudioToFirebase = async (localPath: string): Promise<string> => {
  const userId = selectUserId(store.getState());
  const reference = createFirebaseAudioReference(getUniqueFileName(localPath), userId);
  await firebaseApp.uploadFile(localPath, reference);
  return reference;
};
