/*
 * Drives the review screen as a state machine: a session is fetched, offered, run by a spawned
 * child machine and then completed. Starting from ready and from progressModal takes the same
 * steps, which build the child from sessionData and hand its ref to the navigation. While the
 * child runs, its answers, undos and queue updates arrive here as events and go on to the store or
 * the submit and undo helpers. When it reports completion, the finish actor runs, and the session
 * that comes with its result is what the next start uses.
 */
import { isAnyBootcampSentenceFlashcard } from '@tavrel/models/sentenceFlashcards';
import { assign, forwardTo, fromPromise, setup, stopChild } from 'xstate';
import { trackCoachingFlashcardReviewed } from '#/features/flashcards/card/reviewTrackers';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import {
  leftReviewSessionEarly,
  type ReviewSessionRecord,
  reviewSessionStarted,
  type SessionFlashcard,
  updateReviewSessionFlashcards,
} from '#/state/reviewSession';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { type CompletedReview, completeReview } from './completeReview';
import { retrieveReviewSession } from './retrieveReviewSession';
import { flashcardsToReviewQueue } from './reviewQueue';
import type { ReviewEvent } from './reviewSessionEvents';
import { type ReviewSessionActorRef, reviewSessionMachine } from './reviewSessionMachine';
import { selectReviewSessionForCurrentLanguage } from './reviewSessionSelectors';
import { trackReviewSessionPaused, trackReviewSessionStartIfNeeded } from './reviewSessionTrackers';
import { showSnackbarInReview } from './showSnackbarInReview';
import { submitFlashcardAnswer, undoFlashcardAnswer } from './submitFlashcardAnswer';

export type ReviewMachineContext = {
  /** The run that goes on, or the last one. */
  reviewSessionRef?: ReviewSessionActorRef;
  /**
   * Reaches completeReview through the input of the saving state. The initial one throws, so
   * SET_SEND has to arrive before anything calls it; the event is handled at the root and so works
   * in every state.
   */
  send: (event: ReviewEvent) => void;
  /** What the start screen offers; nothing when nothing is due. */
  sessionData?: ReviewSessionRecord;
};

const submitAnswer = (event: Extract<ReviewEvent, { type: 'SUBMIT_ANSWER' }>) => {
  // Only undefined is refused. A value of false is a proper answer to the question and goes on to
  // submitFlashcardAnswer.
  if (event.shouldUpdate === undefined) {
    throw new Error('Missing required parameter shouldUpdate');
  }
  submitFlashcardAnswer(event);
};

/** So that a paused session goes on where it stopped. */
const updateSessionInStore = ({
  type,
  ...session
}: Extract<ReviewEvent, { type: 'SESSION_UPDATED' }>) => {
  // The pair is read at the moment of the update, so the cards are filed under the language that
  // is selected now. Without a pair nothing is dispatched.
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error('No language code set');
  store.dispatch(updateReviewSessionFlashcards({ ...session, langPairCode }));
};

/** The learner has finished a review, and left before it was counted. */
const wasLeftWhileSaving = () => {
  // Both conditions are needed: a record in 'saving' that still has cards leads to fetching
  // instead. This is also how a failed save can be tried again: finish fails, the machine falls
  // back to idle, and the next FETCH_REVIEW enters saving if the record still meets both. With no
  // record the result is false.
  const record = selectReviewSessionForCurrentLanguage(store.getState());
  return record?.currentState === 'saving' && record.flashcards.length === 0;
};

/**
 * Has no target, so the machine navigates and stays in its state. States that don't list
 * NAVIGATE_HOME, such as reviewing and saving, ignore the event.
 */
const goHome = { actions: () => navigationApi.navigate('Home') };

/**
 * The order matters. The earlier child has to stop first, because the new one takes the same id,
 * and the spawn has to come before the navigation, which reads the ref that the spawn has just put
 * into the context.
 */
const start = {
  target: 'reviewing',
  actions: [
    'stopEarlierRun',
    'spawnReviewSession',
    'dispatchSessionStarted',
    'navigateToReviewSession',
    'trackReviewSessionStart',
  ],
} as const;

/**
 * Does nothing for other kinds of cards, and nothing when the card's sentence isn't among those of
 * the session, since the text to track comes from there.
 */
const trackBootcampFlashcardReviewed = (card: SessionFlashcard, data?: ReviewSessionRecord) => {
  if (!isAnyBootcampSentenceFlashcard(card)) return;
  const sentence = data?.sentences.find(({ id }) => id === card.sentence_id);
  if (sentence) trackCoachingFlashcardReviewed({ learn_txt: sentence.learn_txt });
};

/**
 * Loads a session, lets the learner start it, writes down what happens in it and completes it. Lives
 * as long as the review screen.
 */
export const reviewMachine = setup({
  types: { context: {} as ReviewMachineContext, events: {} as ReviewEvent },
  actors: {
    finish: fromPromise<CompletedReview, Pick<ReviewMachineContext, 'send'>>(({ input }) =>
      completeReview(input),
    ),
    retrieveReviewSession: fromPromise(() => retrieveReviewSession()),
    reviewSession: reviewSessionMachine,
  },
  actions: {
    stopEarlierRun: stopChild('reviewSession'),
    spawnReviewSession: assign({
      reviewSessionRef: ({ context: { sessionData }, spawn }) => {
        // Only a missing record or a missing list throws; an empty list passes and gives an empty
        // queue.
        if (!sessionData?.flashcards) {
          throw new Error('Tried to spawn review session without flashcards');
        }
        const { flashcardHistory, flashcards, sentences, tags } = sessionData;
        // The id is what stopEarlierRun and forwardTo use to find the child, so the three have to
        // agree. The queue is built anew at each spawn, which sets uploaded to false on every
        // card, while the history is handed over as it was stored.
        return spawn('reviewSession', {
          id: 'reviewSession',
          input: {
            flashcardHistory,
            hasModals: true,
            reviewQueue: flashcardsToReviewQueue(flashcards),
            sentences,
            tags,
          },
        });
      },
    }),
    dispatchSessionAbandoned: () => {
      store.dispatch(leftReviewSessionEarly());
    },
    dispatchSessionStarted: () => {
      store.dispatch(reviewSessionStarted());
    },
    navigateToReviewSession: ({ context: { reviewSessionRef } }) => {
      if (!reviewSessionRef) {
        throw new Error('Tried to navigate to review session without actorRef');
      }
      navigationApi.navigate('ReviewSession', { actorRef: reviewSessionRef });
    },
    resetState: assign({ reviewSessionRef: undefined, sessionData: undefined }),
    // Runs on the way to fetching, when sessionData is still the record the run started from.
    // Updates made during the run went to the store and not into this record.
    trackReviewSessionPaused: ({ context: { sessionData } }) => {
      if (sessionData) trackReviewSessionPaused(sessionData);
    },
    trackReviewSessionStart: ({ context: { sessionData } }) => {
      if (sessionData) trackReviewSessionStartIfNeeded(sessionData);
    },
  },
}).createMachine({
  id: 'reviewState',
  context: {
    send: () => {
      throw new Error('send not set');
    },
  },
  initial: 'idle',
  on: { SET_SEND: { actions: assign(({ event }) => ({ send: event.send })) } },
  states: {
    idle: {
      entry: 'resetState',
      on: {
        FETCH_REVIEW: [{ guard: wasLeftWhileSaving, target: 'saving' }, { target: 'fetching' }],
        NAVIGATE_HOME: goHome,
      },
    },
    fetching: {
      invoke: {
        src: 'retrieveReviewSession',
        onDone: {
          target: 'ready',
          actions: assign(({ event }) => ({ sessionData: event.output })),
        },
        onError: 'error',
      },
      on: { NAVIGATE_HOME: goHome },
    },
    error: {
      entry: () => showSnackbarInReview(t('REVIEW_COULD_NOT_LOAD')),
      on: { NAVIGATE_HOME: goHome },
    },
    ready: {
      on: {
        CARDS_DONE_ELSEWHERE: 'fetching',
        START_REVIEW_SESSION: start,
        NAVIGATE_HOME: goHome,
      },
    },
    reviewing: {
      on: {
        SUBMIT_ANSWER: {
          // The submission comes first, so an answer that makes it throw is not tracked.
          actions: ({ context, event }) => {
            submitAnswer(event);
            trackBootcampFlashcardReviewed(event.card, context.sessionData);
          },
        },
        UNDO_ANSWER: { actions: ({ event }) => undoFlashcardAnswer(event.flashcard) },
        SESSION_UPDATED: { actions: ({ event }) => updateSessionInStore(event) },
        CARDS_DONE_ELSEWHERE: { actions: forwardTo('reviewSession') },
        COMPLETE_REVIEW_SESSION: 'saving',
        ABANDON_REVIEW_SESSION: {
          target: 'fetching',
          actions: ['dispatchSessionAbandoned', 'trackReviewSessionPaused'],
        },
      },
    },
    saving: {
      invoke: {
        src: 'finish',
        // Looks send up in the context at each call instead of passing on the present one, so a
        // SET_SEND that arrives during saving still takes effect.
        input: ({ self }) => ({ send: (event) => self.getSnapshot().context.send(event) }),
        onDone: {
          target: 'progressModal',
          actions: assign(({ event }) => ({ sessionData: event.output.reviewSession })),
        },
        onError: 'idle',
      },
    },
    progressModal: { on: { START_REVIEW_SESSION: start } },
  },
});
