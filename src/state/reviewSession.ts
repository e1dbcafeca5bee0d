/*
 * Keeps one review session record per language pair, with the queue, the full list of cards and
 * the history of answers and deletions. A fetched session replaces the record of its pair, while
 * most other changes are laid over it by `withRecord`. On a restore, a review that was running is
 * set back to idle. The actions at the end carry news of a session and define no state change
 * here.
 */
import type {
  AnyFlashcard,
  AnySentence,
  FlashcardsForReviewSessionData,
  LanguagePairCode,
} from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer, type Slice } from './createDynamicReducer';
import { currentDateTime } from './dateTimes';

export type ReviewAnswer = 'correct' | 'incorrect';

/** One flashcard in the queue of a running session. */
export type SessionFlashcard = AnyFlashcard & {
  /** Its first answer since the queue was built was given. */
  uploaded: boolean;
  wasAnsweredYet?: boolean;
  /** Which of the two words is played. */
  minimalPair?: { correctAnswer: 1 | 2 };
};

/**
 * `isDeletion` tells the two kinds apart, so check it first: only an answer has
 * `shouldUndoAffectScheduling` and a flashcard sure to have the session's own fields.
 */
export type FlashcardHistoryEntry =
  | {
      answer: ReviewAnswer;
      flashcard: SessionFlashcard;
      isDeletion: false;
      shouldUndoAffectScheduling: boolean;
    }
  | {
      flashcard: AnyFlashcard;
      isDeletion: true;
      /** Only one of the flashcard's backs went; the flashcard is still in the session. */
      isBackOnly?: true;
    };

export type ReviewSessionRecord = {
  /** What is still to review, in order. */
  flashcards: (AnyFlashcard | SessionFlashcard)[];
  /**
   * Includes cards that have already left `flashcards`, which holds just those still to review.
   */
  allFlashcards: AnyFlashcard[];
  sentences: AnySentence[];
  tags: FlashcardsForReviewSessionData['tags'];
  flashcardHistory: FlashcardHistoryEntry[];
  created_date: string;
  modified_date: string;
  /** Age of the language's content when the record was built; newer content makes it stale. */
  last_seed_date: string;
  /** Where the review screen last was. */
  currentState?: string;
  shownMinimalPairExplanationModal?: boolean;
  shownReviewIncorrectModal?: boolean;
  shownReviewRepetitionModal?: boolean;
};

/** A record that a session never filled lacks fields; it doesn't count as valid. */
export type ReviewSessionState = Partial<Record<LanguagePairCode, ReviewSessionRecord>>;

type OfPair = {
  langPairCode: LanguagePairCode;
};

const INITIAL_STATE: ReviewSessionState = {};

/** The review that was on when the app was closed runs no more; its cards are still to review. */
const endRunningReviews = (records?: ReviewSessionState): ReviewSessionState =>
  Object.fromEntries(
    Object.entries(records ?? {}).map(([code, record]) => [
      code,
      record?.currentState === 'reviewing' ? { ...record, currentState: 'idle' } : record,
    ]),
  );

/**
 * The merge returns a new object at each restore. That matters to `restorable`, which puts the
 * stored slice over any slice that is still the same object, and would so bring back a record in
 * the state 'reviewing'. Stored records win over present ones of the same pair.
 */
export const reviewSessionReducer: Slice<ReviewSessionState> = createDynamicReducer(
  'RS',
  INITIAL_STATE,
  (state, { reviewSession }) => ({ ...state, ...endRunningReviews(reviewSession) }),
);
reviewSessionReducer.createReducer(resetApp, () => INITIAL_STATE);

/**
 * Makes a record if the pair has none, and it then holds the changes alone: marking a modal for
 * such a pair gives just `{ shownReviewIncorrectModal: true }`. Don't take the presence of a
 * record as proof that it has flashcards.
 */
const withRecord = (
  state: ReviewSessionState,
  code: LanguagePairCode,
  changes: Partial<ReviewSessionRecord>,
): ReviewSessionState => ({
  ...state,
  [code]: { ...state[code], ...changes },
});

/**
 * Nothing of the old record is merged in, so its history and its modal marks stay only if the
 * payload has them.
 */
export const fetchReviewSessionSucceeded = reviewSessionReducer.createAction<
  OfPair & { reviewSession: ReviewSessionRecord }
>('FETCH_REVIEW_SESSION_SUCCEEDED', (state, { payload }) => ({
  ...state,
  [payload.langPairCode]: payload.reviewSession,
}));

export const updateReviewSessionFlashcards = reviewSessionReducer.createAction<
  OfPair &
    Pick<ReviewSessionRecord, 'flashcards' | 'flashcardHistory'> &
    Partial<Pick<ReviewSessionRecord, 'allFlashcards'>>
>('UPDATE_REVIEW_SESSION_FLASHCARDS', (state, { payload }) => {
  // `allFlashcards` is optional. When it's missing, the spread below adds no key and the old list
  // stays; an explicit undefined would overwrite it. An empty array is truthy and does replace the
  // list.
  const { allFlashcards, flashcardHistory, flashcards, langPairCode } = payload;
  return withRecord(state, langPairCode, {
    flashcards,
    flashcardHistory,
    modified_date: currentDateTime(),
    ...(allFlashcards && { allFlashcards }),
  });
});

/** They count neither as remaining nor as reviewed in this session. */
export const takeOutOfReviewSession = reviewSessionReducer.createAction<
  OfPair & { cardIds: readonly string[] }
>('TAKE_OUT_OF_REVIEW_SESSION', (state, { payload: { cardIds, langPairCode } }) => {
  const record = state[langPairCode];
  // Without this check a pair that has no record would fail on reading its lists. The same state
  // object goes back, so nothing counts as changed.
  if (!record) return state;
  const isLeft = ({ id }: { id: string }) => !cardIds.includes(id);
  // Both lists must lose the cards. Say a, b and c are all cards and b and c remain: taking out b
  // leaves a and c, with c remaining, so the difference stays at 1. Filtering `flashcards` alone
  // would raise it to 2.
  return withRecord(state, langPairCode, {
    allFlashcards: record.allFlashcards.filter(isLeft),
    flashcards: record.flashcards.filter(isLeft),
  });
});

/**
 * The key stays with the value undefined. Reading the pair looks as if it had no record, but
 * `Object.entries` still lists it, which is why `endRunningReviews` allows for a missing record.
 */
export const deleteReviewSession = reviewSessionReducer.createAction<OfPair>(
  'DELETE_REVIEW_SESSION',
  (state, { payload }) => ({ ...state, [payload.langPairCode]: undefined }),
);

/**
 * Each action made here sets one mark to true for one pair. The mark lives in the record, so it
 * goes when the record is deleted.
 */
const markAction = (
  name: string,
  mark:
    | 'shownMinimalPairExplanationModal'
    | 'shownReviewIncorrectModal'
    | 'shownReviewRepetitionModal',
) =>
  reviewSessionReducer.createAction<OfPair>(name, (state, { payload }) =>
    withRecord(state, payload.langPairCode, { [mark]: true }),
  );
export const markMinimalPairExplanationAsShown = markAction(
  'MARK_MINIMAL_PAIR_EXPLANATION_SHOWN',
  'shownMinimalPairExplanationModal',
);
export const markReviewIncorrectAsShown = markAction(
  'MARK_MINIMAL_PAIR_INCORRECT_SHOWN',
  'shownReviewIncorrectModal',
);
export const markReviewRepetitionAsShown = markAction(
  'MARK_MINIMAL_PAIR_REPETITION_SHOWN',
  'shownReviewRepetitionModal',
);

/**
 * The text is free, but 'reviewing' has a meaning here: `endRunningReviews` turns exactly that
 * into 'idle' on a restore and leaves other values alone.
 */
export const updateReviewSessionState = reviewSessionReducer.createAction<
  OfPair & { currentState: string }
>('UPDATE_REVIEW_SESSION_STATE', (state, { payload }) =>
  withRecord(state, payload.langPairCode, { currentState: payload.currentState }),
);

export const fetchReviewSession = reviewSessionReducer.createAction('FETCH_REVIEW_SESSION');
export const flashcardAnswered = reviewSessionReducer.createAction<
  OfPair & { answer: ReviewAnswer; answerMethod: 'swipe' | 'button'; card: SessionFlashcard }
>('FLASHCARD_ANSWERED');
export const reviewSessionStarted = reviewSessionReducer.createAction('REVIEW_SESSION_STARTED');
/**
 * `reviewNext` is a function, so this payload can't be written out whole as JSON.
 */
export const reviewSessionCompleted = reviewSessionReducer.createAction<
  OfPair & {
    hasReviewedSome: boolean;
    oldReviewSession: ReviewSessionRecord;
    reviewNext: () => void;
    reviewSession?: ReviewSessionRecord;
    sections: unknown[];
    silent?: boolean;
  }
>('REVIEW_SESSION_COMPLETED');
export const leftReviewSessionEarly = reviewSessionReducer.createAction(
  'LEFT_REVIEW_SESSION_EARLY',
);
export const injectTestReviewSession = reviewSessionReducer.createAction(
  'INJECT_TEST_REVIEW_SESSION',
);
export const injectTestMinimalPairModalsReviewSession = reviewSessionReducer.createAction(
  'INJECT_TEST_MINIMAL_PAIR_MODAL_REVIEW_SESSION',
);
export const flashcardDeleted = reviewSessionReducer.createAction<OfPair & { wordText: string }>(
  'FLASHCARD_DELETED',
);
