/*
 * Reads and writes the user's general preferences through one shared endpoint. Reading cleans the
 * body before it reaches the caller, and writing first makes a removed debug date explicit.
 */
import type { UserPreferences } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import * as UserPreferencesUtils from '@tavrel/utils/UserPreferencesUtils';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

const endpoint = PATH.API_PREFIX + PATH.USER_PREFERENCES;

/** JSON drops a field without a value, and the server would keep the date that was taken away. */
const withClearedDate = (prefs: Partial<UserPreferences>) =>
  'debugDateOverwrite' in prefs
    ? { ...prefs, debugDateOverwrite: prefs.debugDateOverwrite ?? null }
    : prefs;

export const userPreferencesMethods = {
  getUserPreferences: () =>
    makeRequestWithResponse({ endpoint, method: 'GET' }, (data) =>
      UserPreferencesUtils.validateAndCleanUserPreferences(data),
    ),

  // A prefs object with debugDateOverwrite set to undefined is sent with null; one without that
  // key goes out unchanged.
  setUserPreferences: ({ prefs }: { prefs: Partial<UserPreferences> }) =>
    makeRequestWithoutResponse({
      endpoint,
      method: 'POST',
      payload: { prefs: withClearedDate(prefs) },
    }),
};
