/*
 * Reads and writes the preferences kept for one language pair. Both requests share a single
 * endpoint and differ by HTTP method.
 */
import type { LanguagePairCode, UserLanguagePreferences } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import * as UserLanguagePreferencesUtils from '@tavrel/utils/UserLanguagePreferencesUtils';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

const endpoint = PATH.LANGUAGE_PREFIX + PATH.USER_LANGUAGE_PREFERENCES;

export const userLanguagePreferencesMethods = {
  // The validator works on a partial schema: absent fields pass, but one bad value fails the whole
  // result.
  getUserLanguagePreferences: ({ langPairCode }: { langPairCode: LanguagePairCode }) =>
    makeRequestWithResponse(
      { endpoint, langPairCode, method: 'GET' },
      UserLanguagePreferencesUtils.validateUserLanguagePreferences,
    ),

  setUserLanguagePreferences: ({
    langPairCode,
    prefs,
  }: {
    langPairCode: LanguagePairCode;
    /**
     * May hold just the changed fields; it is sent nested under prefs.
     */
    prefs: Partial<UserLanguagePreferences>;
  }) => makeRequestWithoutResponse({ endpoint, langPairCode, method: 'POST', payload: { prefs } }),
};
