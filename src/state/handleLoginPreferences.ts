/*
 * Stores the preferences that came with a log-in, then either adds those of the language or starts
 * onboarding.
 */
import type { UserLanguagePreferences, UserPreferences } from '@tavrel/models';
import { newUserOnboardingStarted } from './commonActions';
import { updateLanguagePreferences, updateUserLocalPreferences } from './preferences';
import { selectUserLanguagePairCode } from './preferencesSelectors';
import { store } from './store';

/** Takes over what the server knows of the learner who has just logged in. */
export const handleLoginPreferences = (
  appPreferences: Partial<UserPreferences> | undefined,
  languagePreferences: Partial<UserLanguagePreferences> = {},
): void => {
  // With nothing from the server, nothing is dispatched, not even the start of onboarding.
  if (!appPreferences || Object.keys(appPreferences).length === 0) return;
  store.dispatch(updateUserLocalPreferences(appPreferences));
  // Read only after the dispatch above, as the pair may come from the preferences just stored.
  const code = selectUserLanguagePairCode(store.getState());
  store.dispatch(
    code
      ? updateLanguagePreferences({ code, preferences: languagePreferences })
      : newUserOnboardingStarted(),
  );
};
