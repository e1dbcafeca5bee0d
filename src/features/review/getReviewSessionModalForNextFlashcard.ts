/*
 * Picks the encouraging modal, if any, for the card now at the head of the queue. Lasting
 * dismissals and what the cached session has shown are read from the store at the moment of the
 * call. Nothing is written here, so a kind stays eligible until the store says otherwise.
 */
import {
  selectHasDismissedReviewIncorrectModal,
  selectHasDismissedReviewRepetitionModal,
} from '#/state/preferencesSelectors';
import type { SessionFlashcard } from '#/state/reviewSession';
import { store } from '#/state/store';
import type { ReviewModalType } from './reviewSessionContext';
import { selectCachedReviewSessionForCurrentLanguage } from './reviewSessionSelectors';

/** Each kind shows once a session, until the learner wants to see it no more. */
const canOpen = {
  incorrect: () => {
    // Without a cached session the optional chain gives undefined, which counts as not shown.
    const state = store.getState();
    return (
      !selectHasDismissedReviewIncorrectModal(state) &&
      !selectCachedReviewSessionForCurrentLanguage(state)?.shownReviewIncorrectModal
    );
  },
  repetition: () => {
    const state = store.getState();
    return (
      !selectHasDismissedReviewRepetitionModal(state) &&
      !selectCachedReviewSessionForCurrentLanguage(state)?.shownReviewRepetitionModal
    );
  },
};

export const getReviewSessionModalForNextFlashcard = ({
  hasModals,
  justAnsweredIncorrect,
  reviewQueue: [next],
}: {
  hasModals: boolean;
  justAnsweredIncorrect: boolean;
  reviewQueue: readonly SessionFlashcard[];
}): ReviewModalType | undefined => {
  if (!hasModals || !next) return undefined;
  // Repetition wins over a miss. Once it was shown or dismissed, a miss with a repeated card next
  // falls through to 'incorrect'.
  if (next.wasAnsweredYet && canOpen.repetition()) return 'repetition';
  return justAnsweredIncorrect && canOpen.incorrect() ? 'incorrect' : undefined;
};
