/*
 * Posts a reset of the learner's data for one language pair. The pair fills the path; the partial
 * preferences go along in the body.
 */
import type { LanguagePairCode, UserLanguagePreferences } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { makeRequestWithoutResponse } from '../makeRequest';

export const langPreferencesMethods = {
  resetUserLanguageData: (payload: {
    langPairCode: LanguagePairCode;
    userLanguagePreferences: Partial<UserLanguagePreferences>;
  }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.LANGUAGE_PREFIX + PATH.USER_RESET_DATA,
      method: 'POST',
      payload,
    }),
};
