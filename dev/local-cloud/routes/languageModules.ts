/*
 * Serves the languages on offer, as a list or one by one by their pair code. The list is built
 * once, when the module loads, and its entries share one seed date.
 */
import { isLanguagePairCode, PATH } from '@tavrel/models';
import { availableLanguages } from '#/state/sampleLanguages';
import { HttpError } from '../http';
import type { ServiceRoute } from '../serviceApi';

/** Move this on when the content changes: apps then drop the review sessions they have cached. */
const LAST_SEED_DATE = '2026-12-26T03:30:00.000Z';

export const languageModules = availableLanguages.map((language) => ({
  ...language,
  last_seed_date: LAST_SEED_DATE,
}));

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.LANGUAGE_MODULES,
    handler: () => languageModules,
  },
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.LANGUAGE_MODULE,
    handler: ({ params }) => {
      // An invalid code ends here with a 404, before the list is searched.
      if (!isLanguagePairCode(params.code)) throw new HttpError(404, 'No such language pair.');
      return languageModules.find(({ code }) => code === params.code);
    },
  },
];
