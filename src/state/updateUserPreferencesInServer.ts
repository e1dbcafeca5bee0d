/*
 * Hands the given preferences to the server call and returns its promise to the caller.
 */
import type { UserPreferences } from '@tavrel/models';
import { invokeInServer } from '#/services/serviceClient';

export const updateUserPreferencesInServer = (prefs: Partial<UserPreferences>): Promise<unknown> =>
  invokeInServer('setUserPreferences', { params: { prefs } });
