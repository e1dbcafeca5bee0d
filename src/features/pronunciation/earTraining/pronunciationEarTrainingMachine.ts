/*
 * Runs an ear training task as a state machine over a fixed list of pairs. INITIALIZE stores the
 * send function, START_ADDING shows the first pair, and ADD_CARD moves to maybeReview, which opens
 * a review or gets its answer at once. The answer either advances the index or, at the last pair,
 * saves the cards and leaves. The index is the sole progress kept, as a review here covers just
 * the current pair.
 */
import type { MinimalPairFlashcard, MinimalPairTask } from '@tavrel/models';
import { assign, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import {
  trackEarTrainerTaskCancelled,
  trackEarTrainerTaskComplete,
  trackEarTrainerTaskStarted,
} from '../pronunciationTrackers';
import { abortAndGoBack, notInitialized, saveCards } from '../tasks/leaveTask';
import { openPronunciationInteractiveTaskLeaveModal } from '../tasks/openPronunciationInteractiveTaskLeaveModal';
import { isCurrentWordLast } from '../tasks/wordPositions';
import { goToEarTrainingReviewSessionIfNeeded } from './earTrainingReview';

type EarTrainingEvent =
  | { type: 'INITIALIZE'; send: (event: EarTrainingEvent) => void }
  | {
      type:
        | 'START_ADDING'
        | 'ADD_CARD'
        | 'TRY_TO_GO_BACK'
        | 'CONFIRM_BACK'
        | 'ABORT_GOING_BACK'
        | 'REVIEW_ABORTED'
        | 'REVIEW_COMPLETED_OR_NOT_NEEDED';
    };

type EarTrainingContext = {
  addFlashcards: (finished: { task: MinimalPairTask }) => void;
  /**
   * Not changed by any event; currentItemIndex points into it.
   */
  items: readonly MinimalPairFlashcard[];
  /** -1 until the learner starts. */
  currentItemIndex: number;
  onCancel?: () => void;
  task?: MinimalPairTask;
  /**
   * A placeholder from notInitialized until INITIALIZE replaces it, which is why idle accepts no
   * other event.
   */
  send: (event: EarTrainingEvent) => void;
};

const machineSetup = setup({
  types: {
    context: {} as EarTrainingContext,
    events: {} as EarTrainingEvent,
    input: {} as Partial<EarTrainingContext>,
  },
  actions: {
    abortAndGoBack: ({ context }) =>
      abortAndGoBack('PronunciationEarTraining', context.onCancel, trackEarTrainerTaskCancelled),
    // For the finished task: it goes back without involving onCancel, unlike abortAndGoBack.
    goBackWithoutCancel: () => navigationApi.goBack(),
    saveCards: ({ context }) => saveCards(context, trackEarTrainerTaskComplete),
    // Entry action of maybeReview. The task is optional in the context, so its absence is caught
    // here before the review reads its id.
    reviewIfNeeded: ({ context: { currentItemIndex, items, send, task } }) => {
      if (!task) throw new Error('Task not set');
      goToEarTrainingReviewSessionIfNeeded({
        currentItemIndex,
        currentItems: items,
        onAbort: () => send({ type: 'REVIEW_ABORTED' }),
        // May fire within this action if no review is due; XState queues the event until the
        // transition into maybeReview is done.
        onComplete: () => send({ type: 'REVIEW_COMPLETED_OR_NOT_NEEDED' }),
        task,
      });
    },
  },
});

/** Leads through the word pairs of a task, with a mini review after some of them. */
export const pronunciationEarTrainingMachine = machineSetup.createMachine({
  id: 'pronunciationEarTrainingMachine',
  // Input overrides the defaults, so items, task and the callbacks come from the screen, while the
  // index starts at -1 unless the input sets it.
  context: ({ input }) => ({
    addFlashcards: notInitialized('addFlashcards'),
    items: [],
    currentItemIndex: -1,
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
            () => trackEarTrainerTaskStarted(),
          ],
        },
      },
    },
    ready: {
      on: {
        START_ADDING: { target: 'addingCards', actions: assign({ currentItemIndex: 0 }) },
        TRY_TO_GO_BACK: { actions: 'abortAndGoBack' },
      },
    },
    addingCards: {
      on: {
        ADD_CARD: 'maybeReview',
        TRY_TO_GO_BACK: [
          { guard: ({ context }) => context.currentItemIndex <= 0, actions: 'abortAndGoBack' },
          { target: 'confirmBackAddingCards' },
        ],
      },
    },
    confirmBackAddingCards: {
      // Reached from the second pair on; at index 0 going back leaves without a question.
      // ABORT_GOING_BACK returns to the pair at the same index.
      entry: ({ context }) => openPronunciationInteractiveTaskLeaveModal(context),
      on: {
        ABORT_GOING_BACK: 'addingCards',
        CONFIRM_BACK: { actions: 'abortAndGoBack' },
      },
    },
    maybeReview: {
      entry: 'reviewIfNeeded',
      on: {
        REVIEW_ABORTED: { actions: 'abortAndGoBack' },
        REVIEW_COMPLETED_OR_NOT_NEEDED: [
          {
            // The first matching branch wins, so the last pair must be tested before the index is
            // raised. Of two pairs, index 0 fails the test and becomes 1; index 1 passes, and
            // saveCards runs before the screen closes.
            guard: ({ context: { currentItemIndex, items } }) =>
              isCurrentWordLast({ currentItemIndex, currentItems: items }),
            actions: ['saveCards', 'goBackWithoutCancel'],
          },
          {
            target: 'addingCards',
            actions: assign(({ context }) => ({ currentItemIndex: context.currentItemIndex + 1 })),
          },
        ],
      },
    },
  },
});
