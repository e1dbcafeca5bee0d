import type { AnyFlashcard, AnySentence, SentenceWord, Tag } from '@tavrel/models';
import type { AnyActorRef } from 'xstate';
import type { FlashcardSide } from '#/features/flashcards/card/FlashcardRendererProps';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import type { FlashcardHistoryEntry, SessionFlashcard } from '#/state/reviewSession';
import type { ReviewSessionEvent } from './reviewSessionEvents';

export type ReviewModalType = 'incorrect' | 'repetition';

export type TranslationProps = {
  isTriggeredByTranslationIcon: boolean;
  sentence?: AnySentence;
  word?: SentenceWord | CardOrBack;
  wordExactMatch: boolean;
};

/** What one running session knows; a new card starts with most of it as it was at first. */
export type ReviewSessionContext = {
  /** The first one is on screen. */
  reviewQueue: SessionFlashcard[];
  sentences: AnySentence[];
  tags: Tag[];
  flashcardHistory: FlashcardHistoryEntry[];
  /** Answers from before the session was opened can't be undone. */
  initialFlashcardHistorySize: number;
  flashcardSide: FlashcardSide;
  hasShownBack: boolean;
  currentBackIndex: number;
  floatingButtonsHeight: number;
  hasModals: boolean;
  /** To show before the next card. */
  modal?: ReviewModalType;
  isSwipingFlashcard: boolean;
  isSwipingOutFlashcard: boolean;
  isReturningToCenter: boolean;
  selectedCardOrCardBack?: CardOrBack;
  selectedSentence?: AnySentence;
  translationProps: TranslationProps;
  send: (event: ReviewSessionEvent) => void;
  reviewSessionRef?: AnyActorRef;
};

export const initialReviewSessionContext: ReviewSessionContext = {
  reviewQueue: [],
  sentences: [],
  tags: [],
  flashcardHistory: [],
  initialFlashcardHistorySize: 0,
  flashcardSide: 'FRONT',
  hasShownBack: false,
  currentBackIndex: 0,
  floatingButtonsHeight: 0,
  hasModals: false,
  modal: undefined,
  isSwipingFlashcard: false,
  isSwipingOutFlashcard: false,
  isReturningToCenter: false,
  selectedCardOrCardBack: undefined,
  selectedSentence: undefined,
  translationProps: { isTriggeredByTranslationIcon: false, wordExactMatch: true },
  send: () => {
    throw new Error('send not set in review session machine');
  },
  reviewSessionRef: undefined,
};

/** What a deletion leaves behind. */
export type DeletionResult = {
  allFlashcards: AnyFlashcard[];
  deletedFlashcard: AnyFlashcard;
  reviewQueue: SessionFlashcard[];
};
