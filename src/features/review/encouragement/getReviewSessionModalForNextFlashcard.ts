/*
 * Decides which encouraging modal, if any, comes before the next card. It only reads the store and
 * opens nothing. For each kind a table names the selector for a lasting dismissal and the mark on
 * the session record that says it was shown.
 */
import {
  selectActiveLanguage,
  selectHasDismissedReviewIncorrectModal,
  selectHasDismissedReviewRepetitionModal,
} from '#/state/preferencesSelectors';
import type { SessionFlashcard } from '#/state/reviewSession';
import { store } from '#/state/store';
import type { ReviewModalType } from '../reviewSessionContext';
import { isReviewSessionValid } from '../reviewSessionRecord';
import { selectReviewSessionForCurrentLanguage } from '../reviewSessionSelectors';

const kinds = {
  incorrect: {
    selectHasDismissed: selectHasDismissedReviewIncorrectModal,
    mark: 'shownReviewIncorrectModal',
  },
  repetition: {
    selectHasDismissed: selectHasDismissedReviewRepetitionModal,
    mark: 'shownReviewRepetitionModal',
  },
} as const;

/** Each kind shows once a session, until the learner wants to see it no more. */
const canOpen = (modal: ReviewModalType): boolean => {
  const { selectHasDismissed, mark } = kinds[modal];
  const state = store.getState();
  if (selectHasDismissed(state)) return false;
  const language = selectActiveLanguage(state);
  const record = selectReviewSessionForCurrentLanguage(state);
  // A mark blocks the modal only while its record is still valid for the active language. One left
  // on an outdated session doesn't count, and without a record or a language the modal may open.
  return !record?.[mark] || !language || !isReviewSessionValid(language, record);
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
  // With an empty queue there is no next card to introduce.
  if (!hasModals || !next) return undefined;
  // Repetition goes first, but if it may not open the other kind still gets its chance: after a
  // wrong answer, with a repeated card next and repetition already shown, the result is
  // 'incorrect'.
  if (next.wasAnsweredYet && canOpen('repetition')) return 'repetition';
  return justAnsweredIncorrect && canOpen('incorrect') ? 'incorrect' : undefined;
};
