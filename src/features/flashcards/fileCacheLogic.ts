import { log } from '#/services/log';
import { resetApp } from '#/state/commonActions';
import { createLogic, type Logic } from '#/state/logic';
import { removeAllImages } from './images/imageService';

export const fileCacheLogic: readonly Logic[] = [
  createLogic({
    type: resetApp.type,
    // Before the reducers: they forget which private pictures lie on the device.
    validate: ({ action }) => {
      removeAllImages().catch((failure) =>
        log('error', `Pictures could not be removed at log-out: ${failure}`, 'FILE_CACHE'),
      );
      return action;
    },
  }),
];
