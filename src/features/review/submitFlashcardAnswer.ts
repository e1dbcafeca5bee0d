/*
 * Sends an answer, or the undoing of one, to the server under the language pair now selected in
 * the store. An answer is posted first and then dispatched to the review session, unless its card
 * was already marked as uploaded. Undoing makes the server call and dispatches nothing here.
 */
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { log } from '#/services/log';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { flashcardAnswered, type ReviewAnswer, type SessionFlashcard } from '#/state/reviewSession';
import { store } from '#/state/store';
import { answerFlashcardInServer, undoFlashcardAnswerInServer } from './answerRequests';
import type { AnswerMethod } from './reviewSessionEvents';

type GivenAnswer = {
  answer: ReviewAnswer;
  answerMethod: AnswerMethod;
  /** As it was before the answer. */
  card: SessionFlashcard;
  shouldUpdate: boolean;
};

/** Posts an answer, and tells the app of a card's first one. */
export const submitFlashcardAnswer = ({
  answer,
  answerMethod,
  card,
  shouldUpdate,
}: GivenAnswer): void => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  // With no language pair an answer is dropped silently, neither posted nor dispatched, while the
  // undo below throws.
  if (!langPairCode) return;
  try {
    // A throw is logged and goes no further, so the dispatch below still runs.
    answerFlashcardInServer({ answer, card, langPairCode, shouldUpdate });
  } catch (error) {
    log('error', `Error while sending flashcard answer to server: ${getErrorMessage(error)}`);
  }
  // The card is the snapshot from before the answer: a repeated answer finds `uploaded` set and is
  // only posted.
  if (!card.uploaded) {
    store.dispatch(flashcardAnswered({ answer, answerMethod, card, langPairCode }));
  }
};

export const undoFlashcardAnswer = (card: { id: string }): void => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error('Lang pair code not found');
  undoFlashcardAnswerInServer({ card, langPairCode });
};
