/*
 * On `resetApp`, starts removing the local copy of each picture in the file cache index.
 */
import { removeFile } from '#/platform/files';
import { log } from '#/services/log';
import { resetApp } from './commonActions';
import { getImageFilepath } from './getImageFilepath';
import { createLogic, type Logic } from './logic';

/**
 * A failed removal ends in the log, so it can't disturb the others.
 */
const removePicture = (ref: string) =>
  removeFile(getImageFilepath(ref)).catch((failure) =>
    log('error', `A picture could not be removed at log-out: ${failure}`, 'FILE_CACHE'),
  );

export const fileCacheLogic: readonly Logic[] = [
  createLogic({
    type: resetApp.type,
    // Before the reducers: they forget which private pictures lie on the device.
    validate: ({ action, getState }) => {
      // Not awaited: the reset goes on while the files are being removed.
      for (const ref of Object.keys(getState().file.cache)) void removePicture(ref);
      return action;
    },
  }),
];
