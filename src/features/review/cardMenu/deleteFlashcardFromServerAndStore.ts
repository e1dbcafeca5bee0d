/*
 * Deletes a flashcard, or one back of it, in the service and works out the card lists that remain.
 * `deleteFlashcardFromServerAndStore` checks the input, reads the language pair and the cards from
 * the store, and leaves the request and the new lists to `deleteFlashcardOrFlashcardBack`. The
 * notice and the store action follow only after that has succeeded. The remaining queue is
 * returned to the caller and not written to the store here.
 */
import type { AnyFlashcard } from '@tavrel/models';
import { isAnyFlashcardBack } from '@tavrel/models/flashcardBacks';
import { isMinimalPairFlashcard } from '@tavrel/models/premadeFlashcards';
import { isWordToAnyFlashcard } from '@tavrel/models/wordFlashcards';
import { getBacks } from '#/features/flashcards/content/cardImages';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import { getWordText } from '#/features/flashcards/content/cardTexts';
import { acceptNotFoundError } from '#/services/notFoundErrors';
import { deleteFlashcard, deleteFlashcardBack } from '#/services/olderServiceClient';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { flashcardDeleted, type SessionFlashcard } from '#/state/reviewSession';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { rejectFlashcard } from '../reviewQueue';
import type { DeletionResult } from '../reviewSessionContext';
import {
  selectGetExistingAllFlashcards,
  selectGetExistingSentences,
} from '../reviewSessionSelectors';
import { showSnackbarInReview } from '../showSnackbarInReview';

type Deletion = {
  allFlashcards: AnyFlashcard[];
  cardOrCardBack: CardOrBack;
  reviewQueue: SessionFlashcard[];
};

/**
 * Makes a new card with a filtered list and leaves the one in the queue untouched. A card of
 * another kind comes back as it is.
 */
const withoutBack = (owner: SessionFlashcard, backId: string): SessionFlashcard =>
  isWordToAnyFlashcard(owner)
    ? ({ ...owner, backs: owner.backs.filter(({ id }) => id !== backId) } as SessionFlashcard)
    : owner;

/** Deletes in the service and says what is left. A back goes from the flashcard on screen. */
export const deleteFlashcardOrFlashcardBack = async ({
  allFlashcards,
  cardOrCardBack,
  reviewQueue,
}: Deletion): Promise<DeletionResult> => {
  // The first card of the queue is the one on screen, and a back is taken to belong to it.
  const [owner] = reviewQueue;
  if (!owner) throw new Error('Trying to delete flashcard on an empty review queue');
  const { id } = cardOrCardBack;
  // The result when a whole card goes: it is taken out of both lists.
  const without = (card: AnyFlashcard): DeletionResult => ({
    allFlashcards: rejectFlashcard({ card, reviewQueue: allFlashcards }),
    deletedFlashcard: card,
    reviewQueue: rejectFlashcard({ card, reviewQueue }),
  });

  if (!isAnyFlashcardBack(cardOrCardBack)) {
    // A card that the service no longer has counts as deleted, so a repeated attempt can still
    // finish. Other errors reach the caller, and no list is changed.
    await acceptNotFoundError(deleteFlashcard({ id }));
    return without(cardOrCardBack);
  }
  await acceptNotFoundError(deleteFlashcardBack({ id }));
  const updated = withoutBack(owner, id);
  // A card cannot be asked without backs. With backs a and b, deleting a leaves the card with b;
  // deleting b as well takes the card out of the lists.
  if (getBacks(updated).length === 0) return without(owner);
  // The card keeps its place in the queue and only its content changes, yet it is still named as
  // `deletedFlashcard`.
  return {
    allFlashcards,
    deletedFlashcard: owner,
    reviewQueue: reviewQueue.map((card) => (card.id === owner.id ? updated : card)),
  };
};

export const deleteFlashcardFromServerAndStore = async ({
  cardOrCardBack,
  reviewQueue,
}: {
  cardOrCardBack: CardOrBack | undefined;
  reviewQueue: SessionFlashcard[];
}): Promise<DeletionResult> => {
  // Checked before anything is sent, so a call without a card or a queue deletes nothing.
  if (reviewQueue.length === 0 || !cardOrCardBack) {
    throw new Error('Trying to delete flashcard on an empty review queue');
  }
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error('No language code set');
  const allFlashcards = selectGetExistingAllFlashcards(store.getState())(langPairCode);
  const result = await deleteFlashcardOrFlashcardBack({
    allFlashcards,
    cardOrCardBack,
    reviewQueue,
  });
  showSnackbarInReview(t('DELETE_FLASHCARD.notification'));
  // Read anew, since the store may have changed while the request was running.
  const sentences = selectGetExistingSentences(store.getState())(langPairCode);
  const wordText =
    getWordText(cardOrCardBack, sentences) ??
    (isMinimalPairFlashcard(cardOrCardBack) ? 'Minimal Pair' : '');
  // Comes last, so the store never hears of a deletion that failed.
  store.dispatch(flashcardDeleted({ langPairCode, wordText }));
  return result;
};
