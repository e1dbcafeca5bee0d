/*
 * Runs the flash tip logic in a test store and checks both the list it keeps in the state and the
 * preference updates it sends out.
 */
import {
  loadAvailableFlashTipIds,
  removeAvailableFlashTipId,
  resetUserDismissedFlashTips,
} from '#/state/flashTips';
import { updateUserLocalPreferences, updateUserPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { flashTips } from './flashTips';
import { flashTipsLogic } from './flashTipsLogic';

it('leaves out the tips that the learner has dismissed, on any device', () => {
  const { store, seen } = startAppStore(flashTipsLogic);
  const getAvailable = () => store.getState().flashTips.availableFlashTipIds;
  const ids = flashTips.map(({ id }) => id);
  // No language has been chosen yet, so the logic stops early and the list stays empty.
  store.dispatch(loadAvailableFlashTipIds());
  expect(getAvailable()).toEqual([]);

  store.dispatch(
    updateUserLocalPreferences({
      currentUserLanguageCode: 'en-US_de-DE',
      dismissedFlashTipIds: [ids[0]!],
    }),
  );
  store.dispatch(loadAvailableFlashTipIds());
  expect(getAvailable()).toEqual(ids.slice(1));

  store.dispatch(removeAvailableFlashTipId(ids[4]!));
  expect(getAvailable()).not.toContain(ids[4]);
  store.dispatch(resetUserDismissedFlashTips());
  // Dismissing ids[4] sends the whole list with the stored ids[0] first, because the logic
  // appends; the reset sends an empty list.
  expect(
    seen.filter(({ type }) => type === updateUserPreferences.type).map(({ payload }) => payload),
  ).toEqual([{ dismissedFlashTipIds: [ids[0], ids[4]] }, { dismissedFlashTipIds: [] }]);
});
