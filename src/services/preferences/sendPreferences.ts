import type { LanguagePairCode, UserLanguagePreferences, UserPreferences } from '@tavrel/models';
import { type HttpError, isRefusal } from '#/platform/http';
import { beginErrand } from '#/state/errand';
import { pickChanged } from '#/state/preferenceRecords';
import { noteUnsentPreferences } from '#/state/preferences';
import { store } from '#/state/store';
import { invokeInServer } from '../serviceClient';

/**
 * Each change is marked until the server has it, so that no login brings the older value back, be it
 * after a lost connection or because the app was closed amid the request.
 */
const sendFields = async (
  owner: LanguagePairCode | 'account',
  changes: object,
  request: () => Promise<unknown>,
): Promise<void> => {
  const sent = Object.keys(changes).map((field) => ({
    field,
    // A field that has changed again by the answer is still on its way.
    isWanted: beginErrand({ newestOf: `preference ${owner} ${field}` }),
  }));
  const mark = (isUnsent: boolean) => {
    const fields = sent.filter(({ isWanted }) => isWanted()).map(({ field }) => field);
    if (fields.length > 0) store.dispatch(noteUnsentPreferences({ fields, isUnsent, owner }));
  };
  mark(true);
  try {
    await request();
  } catch (error) {
    // A 403 asks for a newer app or another log-in: the change itself may still be right.
    if (isRefusal(error) && (error as HttpError).status !== 403) mark(false);
    throw error;
  }
  mark(false);
};

export const updateUserPreferencesInServer = (prefs: Partial<UserPreferences>): Promise<void> =>
  sendFields('account', prefs, async () =>
    invokeInServer('setUserPreferences', { params: { prefs } }),
  );

export const updateLanguagePreferencesInServer = (
  langPairCode: LanguagePairCode,
  prefs: Partial<UserLanguagePreferences>,
  known: Partial<UserLanguagePreferences> = {},
): Promise<void> =>
  sendFields(langPairCode, pickChanged(prefs, known), async () =>
    invokeInServer('setUserLanguagePreferences', { params: { langPairCode, prefs } }),
  );
