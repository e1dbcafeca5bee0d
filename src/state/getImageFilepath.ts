import { documentsDirectory, fileNameOnly } from '#/platform/files';

/** Where the local copy of a private picture lies, given its storage reference. */
export const getImageFilepath = (ref: string): string =>
  `${documentsDirectory}/${fileNameOnly(ref)}`;
