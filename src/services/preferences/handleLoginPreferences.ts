import {
  languagePairCodes,
  type UserLanguagePreferences,
  type UserPreferences,
} from '@tavrel/models';
import { newUserOnboardingStarted } from '#/state/commonActions';
import {
  updateLanguagePreferences,
  updateUserLocalPreferences,
  updateUserPreferences,
} from '#/state/preferences';
import {
  selectUnsentLanguagePreferences,
  selectUnsentUserPreferences,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** Takes over what the server knows of the learner who has just logged in. */
export const handleLoginPreferences = (
  appPreferences: Partial<UserPreferences> | undefined,
  languagePreferences: Partial<UserLanguagePreferences> = {},
): void => {
  if (!appPreferences || Object.keys(appPreferences).length === 0) return;
  const changes = selectUnsentUserPreferences(store.getState());
  store.dispatch(updateUserLocalPreferences({ ...appPreferences, ...changes }));
  const state = store.getState();
  // The language preferences are those of the pair that the server holds for the current one.
  const code = appPreferences.currentUserLanguageCode ?? selectUserLanguagePairCode(state);
  if (!code) store.dispatch(newUserOnboardingStarted());

  // What the server has not heard of yet is the learner's last word, and goes there now.
  if (Object.keys(changes).length > 0) store.dispatch(updateUserPreferences(changes));
  const { unsent } = state.preferences;
  for (const pair of languagePairCodes) {
    if (pair !== code && !unsent?.[pair]?.length) continue;
    const preferences = {
      ...(pair === code && languagePreferences),
      ...selectUnsentLanguagePreferences(state)(pair),
    };
    store.dispatch(updateLanguagePreferences({ code: pair, preferences }));
  }
};
