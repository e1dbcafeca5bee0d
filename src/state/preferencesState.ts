import type { LanguagePairCode, UserLanguagePreferences, UserPreferences } from '@tavrel/models';
import { UserPreferencesDefaults } from '@tavrel/models/userPreferences';

export type UnsentFields = Partial<Record<LanguagePairCode | 'account', readonly string[]>>;

export type PreferencesState = {
  /** What holds for the whole account, the current language pair among it. */
  appPreferences: UserPreferences;
  /** An entry may lack fields until the app starts anew. */
  languagePreferences: Partial<Record<LanguagePairCode, UserLanguagePreferences>>;
  /** Names of fields whose changes the server has not confirmed yet. */
  unsent?: UnsentFields;
};

export const INITIAL_PREFERENCES_STATE: PreferencesState = {
  appPreferences: UserPreferencesDefaults,
  languagePreferences: {},
};
