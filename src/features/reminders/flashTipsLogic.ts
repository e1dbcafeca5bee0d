/*
 * Connects the flash tip actions to the store. Starting a language or asking for a load recomputes
 * the available ids from the current pair and the dismissed list, while a dismissal or a reset
 * goes out as an update of the user's preferences. The handlers read the state when they run and
 * keep nothing themselves.
 */
import {
  loadAvailableFlashTipIds,
  removeAvailableFlashTipId,
  resetUserDismissedFlashTips,
  setAvailableFlashTipIds,
} from '#/state/flashTips';
import { initializeLanguageProgress } from '#/state/languageProgress';
import { createLogic, type Logic } from '#/state/logic';
import { updateUserPreferences } from '#/state/preferences';
import {
  selectUserDismissedFlashTipIds,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { getAvailableFlashTipIds } from './flashTips';

/** Keeps the tips that are left for the current language, and what was dismissed on any device. */
export const flashTipsLogic: readonly Logic[] = [
  createLogic<unknown>({
    type: [initializeLanguageProgress.type, loadAvailableFlashTipIds.type],
    process: ({ getState }, dispatch) => {
      const langPairCode = selectUserLanguagePairCode(getState());
      // Without a pair there is nothing to filter by, so the ids set earlier are left as they are.
      if (!langPairCode) return;
      // What an older server stored may lack the list.
      const dismissedIds: string[] | undefined = selectUserDismissedFlashTipIds(getState());
      // A missing list gives no tips instead of all of them, so that one the learner has dismissed
      // doesn't come back.
      dispatch(
        setAvailableFlashTipIds(
          dismissedIds ? getAvailableFlashTipIds(dismissedIds, langPairCode) : [],
        ),
      );
    },
  }),
  createLogic<unknown>({
    type: removeAvailableFlashTipId.type,
    process: ({ action: { payload }, getState }, dispatch) => {
      if (typeof payload !== 'string') return;
      const dismissedFlashTipIds = [...selectUserDismissedFlashTipIds(getState()), payload];
      // The update carries the full list, not only the new id: with ['a'] stored, dismissing 'b'
      // sends ['a', 'b'].
      dispatch(updateUserPreferences({ dismissedFlashTipIds }));
    },
  }),
  createLogic({
    type: resetUserDismissedFlashTips.type,
    process: (_input, dispatch) => dispatch(updateUserPreferences({ dismissedFlashTipIds: [] })),
  }),
];
