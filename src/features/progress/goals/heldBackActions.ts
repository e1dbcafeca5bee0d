import type { LanguagePairCode } from '@tavrel/models';
import type { Action } from '#/state/createDynamicReducer';
import { pronunciationItemCompleted } from '#/state/dailyGoals';
import { reviewSessionCompleted } from '#/state/reviewSession';

type HeldBackAction = {
  action: Action;
  langPairCode: LanguagePairCode;
  /** The learner has gone on since: a result that opens now would be a surprise. */
  isOutdated?: true;
};

let heldBack: readonly HeldBackAction[] = [];

const SILENCEABLE: readonly string[] = [
  pronunciationItemCompleted.type,
  reviewSessionCompleted.type,
];

const silence = (action: Action): Action =>
  SILENCEABLE.includes(action.type)
    ? { ...action, payload: { ...(action.payload as object), silent: true } }
    : action;

/**
 * What a learner finished while the day's goals were not there yet. It waits for the goals of its
 * language pair, whichever request brings them.
 */
export const heldBackActions = {
  add: (langPairCode: LanguagePairCode, action: Action): void => {
    heldBack = [...heldBack, { action, langPairCode }];
  },
  has: (langPairCode: LanguagePairCode): boolean =>
    heldBack.some((entry) => entry.langPairCode === langPairCode),
  /** Gives the oldest and forgets it. */
  takeNext: (langPairCode: LanguagePairCode): Action | undefined => {
    const next = heldBack.find((entry) => entry.langPairCode === langPairCode);
    heldBack = heldBack.filter((entry) => entry !== next);
    return next?.isOutdated ? silence(next.action) : next?.action;
  },
  outdate: (langPairCode: LanguagePairCode): void => {
    heldBack = heldBack.map((entry) =>
      entry.langPairCode === langPairCode ? { ...entry, isOutdated: true } : entry,
    );
  },
  clear: (): void => {
    heldBack = [];
  },
};
