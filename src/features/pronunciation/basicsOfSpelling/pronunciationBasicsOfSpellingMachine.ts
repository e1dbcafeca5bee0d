/*
 * Runs a spelling task as a state machine that takes the learner from word to word. After
 * INITIALIZE and START_ADDING it alternates between addingImages, where the current word receives
 * its pictures, and maybeReview, which hands over to the review and waits for its outcome. The
 * context carries the word index and the last reviewed position between rounds. After the last
 * word the cards are saved and the screen is left; going back asks for confirmation once the
 * learner is past the first word.
 */
import type { BasicsOfSpellingTask, Image } from '@tavrel/models';
import { assign, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import {
  trackBasicsOfSpellingImagesAdded,
  trackBasicsOfSpellingTaskCancelled,
  trackBasicsOfSpellingTaskComplete,
  trackBasicsOfSpellingTaskStarted,
} from '../pronunciationTrackers';
import { abortAndGoBack, notInitialized, saveCards } from '../tasks/leaveTask';
import { openPronunciationInteractiveTaskLeaveModal } from '../tasks/openPronunciationInteractiveTaskLeaveModal';
import { isCurrentWordLast } from '../tasks/wordPositions';
import { goToBasicsOfSpellingReviewSessionIfNeeded, type TaskWord } from './basicsOfSpellingReview';

type BasicsOfSpellingEvent =
  | { type: 'INITIALIZE'; send: (event: BasicsOfSpellingEvent) => void }
  | { type: 'ADD_IMAGES'; images: Image[] }
  | { type: 'REVIEW_COMPLETED_OR_NOT_NEEDED'; lastReviewOccurredAtPosition?: number }
  | {
      type:
        | 'START_ADDING'
        | 'TRY_TO_GO_BACK'
        | 'CONFIRM_BACK'
        | 'ABORT_GOING_BACK'
        | 'REVIEW_ABORTED';
    };

type BasicsOfSpellingContext = {
  addFlashcards: (finished: { task: BasicsOfSpellingTask }) => void;
  /**
   * Replaced by a new array when the current word gets its images; the other word objects are
   * carried over as they are.
   */
  currentItems: readonly TaskWord[];
  /** -1 until the learner starts. */
  currentItemIndex: number;
  /** -1 before any. */
  lastReviewOccurredAtPosition: number;
  onCancel?: () => void;
  /**
   * Optional in the type, yet reviewIfNeeded throws without it, so it has to come with the input.
   */
  task?: BasicsOfSpellingTask;
  /**
   * Stored by INITIALIZE, because the review's callbacks fire long after the action that set them
   * up has ended.
   */
  send: (event: BasicsOfSpellingEvent) => void;
};

const machineSetup = setup({
  types: {
    context: {} as BasicsOfSpellingContext,
    events: {} as BasicsOfSpellingEvent,
    input: {} as Partial<BasicsOfSpellingContext>,
  },
  actions: {
    abortAndGoBack: ({ context }) =>
      abortAndGoBack(
        'PronunciationBasicsOfSpelling',
        context.onCancel,
        trackBasicsOfSpellingTaskCancelled,
      ),
    // Closes the screen of a finished task, where onCancel must not be called.
    goBackWithoutCancel: () => navigationApi.goBack(),
    saveCards: ({ context }) => saveCards(context, trackBasicsOfSpellingTaskComplete),
    // Runs on entry to maybeReview. XState runs the transition's own actions before that, so the
    // current word already has the images that the review cards require.
    reviewIfNeeded: ({ context: { lastReviewOccurredAtPosition, send, task, ...position } }) => {
      if (!task) throw new Error('Task not set');
      goToBasicsOfSpellingReviewSessionIfNeeded({
        ...position,
        lastReviewOccurredAtWordPosition: lastReviewOccurredAtPosition,
        onAbort: () => send({ type: 'REVIEW_ABORTED' }),
        // Can be called while this action is still running, when no review is due. XState queues
        // the event and handles it once maybeReview has been entered.
        onComplete: (outcome) => send({ ...outcome, type: 'REVIEW_COMPLETED_OR_NOT_NEEDED' }),
        task,
      });
    },
  },
});

/** Leads through the words of a task: pictures for each, and here and there a mini review. */
export const pronunciationBasicsOfSpellingMachine = machineSetup.createMachine({
  id: 'pronunciationBasicsOfSpellingMachine',
  // The input is spread last and wins over the defaults. A key that is present but undefined
  // overrides its default as well.
  context: ({ input }) => ({
    addFlashcards: notInitialized('addFlashcards'),
    currentItems: [],
    currentItemIndex: -1,
    lastReviewOccurredAtPosition: -1,
    send: notInitialized('send'),
    ...input,
  }),
  initial: 'idle',
  states: {
    idle: {
      on: {
        INITIALIZE: {
          target: 'ready',
          actions: [
            assign(({ event }) => ({ send: event.send })),
            () => trackBasicsOfSpellingTaskStarted(),
          ],
        },
      },
    },
    ready: {
      on: {
        START_ADDING: { target: 'addingImages', actions: assign({ currentItemIndex: 0 }) },
        TRY_TO_GO_BACK: { actions: 'abortAndGoBack' },
      },
    },
    addingImages: {
      on: {
        ADD_IMAGES: {
          target: 'maybeReview',
          actions: [
            assign(({ context: { currentItemIndex, currentItems }, event: { images } }) => ({
              currentItems: currentItems.map((word, index) =>
                index === currentItemIndex ? { ...word, images } : word,
              ),
            })),
            ({ event }) => trackBasicsOfSpellingImagesAdded(event.images),
          ],
        },
        TRY_TO_GO_BACK: [
          { guard: ({ context }) => context.currentItemIndex <= 0, actions: 'abortAndGoBack' },
          { target: 'confirmBackAddingImages' },
        ],
      },
    },
    confirmBackAddingImages: {
      // The state then waits for one of two answers: ABORT_GOING_BACK returns to the same word
      // with the index unchanged, CONFIRM_BACK leaves the task. A second TRY_TO_GO_BACK has no
      // handler here and is ignored.
      entry: ({ context }) => openPronunciationInteractiveTaskLeaveModal(context),
      on: {
        ABORT_GOING_BACK: 'addingImages',
        CONFIRM_BACK: { actions: 'abortAndGoBack' },
      },
    },
    maybeReview: {
      entry: 'reviewIfNeeded',
      on: {
        REVIEW_ABORTED: { actions: 'abortAndGoBack' },
        REVIEW_COMPLETED_OR_NOT_NEEDED: [
          {
            // Tested before the index moves: of three words, the one at index 2 ends the task.
            // Otherwise the index goes up by one. After a review at 0 the last position becomes 0,
            // which ?? lets stand; after a skipped review the event has no position and the old
            // one is kept.
            guard: ({ context }) => isCurrentWordLast(context),
            actions: ['saveCards', 'goBackWithoutCancel'],
          },
          {
            target: 'addingImages',
            actions: assign(({ context, event }) => ({
              currentItemIndex: context.currentItemIndex + 1,
              lastReviewOccurredAtPosition:
                event.lastReviewOccurredAtPosition ?? context.lastReviewOccurredAtPosition,
            })),
          },
        ],
      },
    },
  },
});
