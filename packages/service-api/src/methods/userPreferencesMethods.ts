import { PATH, type UserPreferences } from '@tavrel/models';
import { UserPreferencesUtils } from '@tavrel/utils';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

const endpoint = PATH.API_PREFIX + PATH.USER_PREFERENCES;

export const userPreferencesMethods = {
  getUserPreferences: () =>
    makeRequestWithResponse({ endpoint, method: 'GET' }, (data) =>
      UserPreferencesUtils.validateAndCleanUserPreferences(data),
    ),

  setUserPreferences: (payload: { prefs: Partial<UserPreferences> }) =>
    makeRequestWithoutResponse({ endpoint, method: 'POST', payload }),
};
