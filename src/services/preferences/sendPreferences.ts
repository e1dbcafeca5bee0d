import type { LanguagePairCode, UserLanguagePreferences, UserPreferences } from '@tavrel/models';
import { isRefusal } from '#/platform/http';
import { beginErrand } from '#/state/errand';
import { noteUnsentPreferences } from '#/state/preferences';
import { store } from '#/state/store';
import { invokeInServer } from '../serviceClient';

/** What the server did not get is remembered: its older values must not come back with a login. */
const sendFields = async (
  owner: LanguagePairCode | 'account',
  prefs: object,
  request: () => Promise<unknown>,
): Promise<void> => {
  const isWanted = beginErrand();
  const note = (isUnsent: boolean) => {
    if (!isWanted()) return;
    store.dispatch(noteUnsentPreferences({ fields: Object.keys(prefs), isUnsent, owner }));
  };
  try {
    await request();
  } catch (error) {
    note(!isRefusal(error));
    throw error;
  }
  note(false);
};

export const updateUserPreferencesInServer = (prefs: Partial<UserPreferences>): Promise<void> =>
  sendFields('account', prefs, async () =>
    invokeInServer('setUserPreferences', { params: { prefs } }),
  );

export const updateLanguagePreferencesInServer = (
  langPairCode: LanguagePairCode,
  prefs: Partial<UserLanguagePreferences>,
): Promise<void> =>
  sendFields(langPairCode, prefs, async () =>
    invokeInServer('setUserLanguagePreferences', { params: { langPairCode, prefs } }),
  );
