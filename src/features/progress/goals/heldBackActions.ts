import type { LanguagePairCode } from '@tavrel/models';
import type { Action } from '#/state/createDynamicReducer';
import { type HeldBackAction, updateHeldBackActions } from '#/state/dailyGoals';
import { store } from '#/state/store';

/** An action that was held back and is on its way now. */
export type ReleasedAction = Action & {
  wasHeldBack?: true;
  /** The learner has gone on since: a result that opens now would be a surprise. */
  isOutdated?: boolean;
};

const get = () => store.getState().dailyGoals.heldBackActions ?? [];
const set = (actions: readonly HeldBackAction[]) => store.dispatch(updateHeldBackActions(actions));

/**
 * What a learner finished while the day's goals were not there yet. It waits for the goals of its
 * language pair, whichever request brings them, and be it after a restart.
 */
export const heldBackActions = {
  add: (langPairCode: LanguagePairCode, action: Action): void => {
    set([...get(), { action, langPairCode }]);
  },
  has: (langPairCode: LanguagePairCode): boolean =>
    get().some((entry) => entry.langPairCode === langPairCode),
  /** Gives all that wait, the oldest first, and forgets them. */
  take: (langPairCode: LanguagePairCode): ReleasedAction[] => {
    const taken = get().filter((entry) => entry.langPairCode === langPairCode);
    if (taken.length > 0) set(get().filter((entry) => !taken.includes(entry)));
    return taken.map(({ action, isOutdated }) => ({ ...action, isOutdated, wasHeldBack: true }));
  },
  outdate: (langPairCode: LanguagePairCode): void => {
    set(
      get().map((entry) =>
        entry.langPairCode === langPairCode ? { ...entry, isOutdated: true } : entry,
      ),
    );
  },
};
