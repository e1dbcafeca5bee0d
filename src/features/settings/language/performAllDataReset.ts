/*
 * Wipes the current language on the server first and in the store only after that, so a failed
 * call rejects with the local data untouched. The language and the levels come from one snapshot
 * taken at the start, while the language that is current after the wait decides how the local data
 * is forgotten.
 */
import { forgetLanguageData } from '#/services/preferences/languageLogics';
import { invokeInServer } from '#/services/serviceClient';
import { trackAllDataReset } from '#/services/settingsTrackers';
import { beginErrand } from '#/state/errand';
import { resetUserDismissedFlashTips } from '#/state/flashTips';
import { selectGetUserLevel, selectGetUserPronunciationLevel } from '#/state/learnSelectors';
import { userPreferencesResetData } from '#/state/preferences';
import {
  selectGetWipedLanguageProfile,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** Resets the language that is current now, on the server and then here. */
export const performAllDataReset = async (): Promise<void> => {
  const state = store.getState();
  const langPairCode = selectUserLanguagePairCode(state);
  if (!langPairCode) throw new Error('No user language defined');
  const isWanted = beginErrand();
  await invokeInServer('resetUserLanguageData', {
    params: {
      langPairCode,
      userLanguagePreferences: selectGetWipedLanguageProfile(state)(langPairCode),
    },
  });
  if (!isWanted()) return;

  // The learner may have gone on to another language, which keeps its data.
  if (selectUserLanguagePairCode(store.getState()) === langPairCode) {
    store.dispatch(userPreferencesResetData());
  } else {
    // After a switch from German to French, only German is forgotten and the reminders stay.
    forgetLanguageData(store.dispatch, { langPairCode, withReminders: false });
  }
  store.dispatch(resetUserDismissedFlashTips());
  // Reads the old snapshot, because the store no longer has the levels from before the reset.
  trackAllDataReset({
    userLevel: selectGetUserLevel(state)(langPairCode),
    userPronunciationLevel: selectGetUserPronunciationLevel(state)(langPairCode),
  });
};
