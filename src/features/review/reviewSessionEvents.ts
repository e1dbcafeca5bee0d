/*
 * Defines the messages between the review screen's machine and a running session, as unions told
 * apart by their type field. An answer enters the session as a SubmitAnswerEvent and leaves it for
 * the parent with shouldUpdate added, while an undo has the same shape both ways.
 */
import type { AnyFlashcard, Image, LanguagePairCode } from '@tavrel/models';
import type { AnyActorRef } from 'xstate';
import type { ReviewCardEvent } from '#/features/flashcards/card/FlashcardRendererProps';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import type { FlashcardHistoryEntry, ReviewAnswer, SessionFlashcard } from '#/state/reviewSession';

export type AnswerMethod = 'button' | 'swipe';

export type SubmitAnswerEvent = {
  type: 'SUBMIT_ANSWER';
  answer: ReviewAnswer;
  answerMethod: AnswerMethod;
  card: SessionFlashcard;
  isMiniTrainerReviewSession?: boolean;
};

type UndoAnswerEvent = {
  type: 'UNDO_ANSWER';
  flashcard: AnyFlashcard;
};

/** The learner has reviewed or deleted these cards on another device. */
export type CardsDoneElsewhereEvent = {
  /**
   * The screen's machine forwards this to the session while reviewing and fetches again when it is
   * in ready; its other states ignore it.
   */
  type: 'CARDS_DONE_ELSEWHERE';
  cardIds: readonly string[];
};

/** What a running session is told. */
export type ReviewSessionEvent =
  | ReviewCardEvent
  | SubmitAnswerEvent
  | UndoAnswerEvent
  | CardsDoneElsewhereEvent
  | {
      /**
       * Shares its name with the event that starts a review on the screen's machine, but that one
       * carries no data. This one brings the send function and ref that the session's context has
       * fields for.
       */
      type: 'START_REVIEW_SESSION';
      send: (event: ReviewSessionEvent) => void;
      reviewSessionRef: AnyActorRef;
      langPairCode?: LanguagePairCode;
    }
  | {
      /**
       * These carry only their type, so the card or sentence they concern has to be known to the
       * session already.
       */
      type:
        | 'ABANDON_REVIEW_SESSION'
        | 'ABORT_CHANGE_IMAGE'
        | 'ADD_FLASHCARDS_FROM_SENTENCE'
        | 'CLOSE_MODAL'
        | 'CLOSE_SENTENCE_GRAMMAR'
        | 'CONTINUE_REVIEW'
        | 'CONTINUE_REVIEW_SESSION'
        | 'DELETE_FLASHCARD'
        | 'FLIP_CARD_OVER'
        | 'OPEN_DELETE_FLASHCARD_MODAL'
        | 'OPEN_REPORT_ERROR_MODAL'
        | 'OPEN_SENTENCE_GRAMMAR'
        | 'SHOW_MINIMAL_PAIR_MODAL'
        | 'USER_WANTS_TO_END';
    }
  | { type: 'CHANGE_IMAGE' | 'OPEN_CONTEXT_MENU'; selectedCardOrCardBack: CardOrBack }
  | {
      type: 'SEE_TRANSLATION';
      isTriggeredByTranslationIcon: boolean;
      selectedCardOrCardBack: CardOrBack;
    }
  | { type: 'IMAGES_SELECTED'; images: Image[] }
  | { type: 'SET_FLOATING_BUTTONS_HEIGHT'; value: number };

/** What a running session tells whoever started it. */
export type ReviewSessionParentEvent =
  | (SubmitAnswerEvent & { shouldUpdate: boolean })
  | UndoAnswerEvent
  | {
      type: 'SESSION_UPDATED';
      /**
       * Optional, unlike the history and the queue. The screen's machine passes all fields but
       * type to the store and adds the language pair.
       */
      allFlashcards?: AnyFlashcard[];
      flashcardHistory: FlashcardHistoryEntry[];
      flashcards: SessionFlashcard[];
    }
  | { type: 'ABANDON_REVIEW_SESSION' | 'COMPLETE_REVIEW_SESSION' };

/** What the review screen's machine is told. */
export type ReviewEvent =
  | ReviewSessionParentEvent
  | CardsDoneElsewhereEvent
  | { type: 'SET_SEND'; send: (event: ReviewEvent) => void }
  | { type: 'FETCH_REVIEW' | 'NAVIGATE_HOME' | 'START_REVIEW_SESSION' };
