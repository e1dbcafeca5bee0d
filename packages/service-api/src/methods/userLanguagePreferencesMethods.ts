import { type LanguagePairCode, PATH, type UserLanguagePreferences } from '@tavrel/models';
import { UserLanguagePreferencesUtils } from '@tavrel/utils';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

const endpoint = PATH.LANGUAGE_PREFIX + PATH.USER_LANGUAGE_PREFERENCES;

export const userLanguagePreferencesMethods = {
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
    prefs: Partial<UserLanguagePreferences>;
  }) => makeRequestWithoutResponse({ endpoint, langPairCode, method: 'POST', payload: { prefs } }),
};
