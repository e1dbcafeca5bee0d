import type { UserLanguagePreferences, UserPreferences } from '@tavrel/models';
import { languagePairCodes } from '@tavrel/models/languages';
import { newUserOnboardingStarted } from '#/state/commonActions';
import { pickChanged } from '#/state/preferenceRecords';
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
import type { PreferencesState } from '#/state/preferencesState';
import { store } from '#/state/store';

/**
 * Takes over what the server knows of the learner who has just logged in. What has changed since
 * `before`, when the server was asked, is newer than its answer.
 */
export const handleLoginPreferences = (
  appPreferences: Partial<UserPreferences> | undefined,
  languagePreferences: Partial<UserLanguagePreferences> = {},
  before: PreferencesState = store.getState().preferences,
): void => {
  if (!appPreferences || Object.keys(appPreferences).length === 0) return;
  const { preferences: now } = store.getState();
  const unsent = selectUnsentUserPreferences(store.getState());
  store.dispatch(
    updateUserLocalPreferences({
      ...appPreferences,
      ...pickChanged(now.appPreferences, before.appPreferences),
      ...unsent,
    }),
  );
  const state = store.getState();
  // The language preferences are those of the pair that the server holds for the current one.
  const code = appPreferences.currentUserLanguageCode ?? selectUserLanguagePairCode(state);
  if (!code) store.dispatch(newUserOnboardingStarted());

  // What the server has not heard of yet is the learner's last word, and goes there now.
  if (Object.keys(unsent).length > 0) store.dispatch(updateUserPreferences(unsent));
  for (const pair of languagePairCodes) {
    if (pair !== code && !now.unsent?.[pair]?.length) continue;
    const known = pair === code ? languagePreferences : {};
    const preferences = {
      ...known,
      ...pickChanged(now.languagePreferences[pair] ?? {}, before.languagePreferences[pair]),
      ...selectUnsentLanguagePreferences(state)(pair),
    };
    store.dispatch(updateLanguagePreferences({ code: pair, known, preferences }));
  }
};
