/*
 * Runs the tutorial as a state machine: load a word, pick pictures, accept the review prompt,
 * practise, finish. Each step stores in the context what the next one needs, so the order of
 * states guarantees the data. The flow ends through onComplete or onSkip, and isFlowComplete lets
 * just one of them through, once. The two functions at the end turn a snapshot into what the
 * screen shows.
 */
import type { Image, SpecialWord } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { assign, fromPromise, type SnapshotFrom, setup } from 'xstate';
import type { ReviewSessionActorRef } from '#/features/review/reviewSessionMachine';
import type { ReviewSessionScreenParams } from '#/features/review/session/ReviewSessionScreen';
import { spawnReviewSession } from '#/features/review/spawnReviewSession';
import { navigationApi } from '#/navigation/navigationApi';
import { log } from '#/services/log';
import {
  logOnboardingCompletedEvent,
  logOnboardingSkippedEvent,
  logOnboardingStartedEvent,
} from '../onboardingTrackers';
import {
  buildTutorialReviewData,
  createFlashcards,
  dispatchOnboardingCompleted,
  dispatchOnboardingSkipped,
  fetchOnboardingWordAndPreloadAudio,
  type TutorialReviewData,
} from './onboardingWord';
import {
  getLeaveTutorialProps,
  openLeaveOnboardingConfirmationPopup,
  openOnboardingMaintenancePopup,
} from './tutorialPopups';

/**
 * Comes in as the machine's input and is copied into the context, where the last action of each
 * ending calls it.
 */
type Outcome = {
  onComplete: () => void;
  onSkip: () => void;
};

/**
 * SET_SEND carries a function because the machine cannot reach the screen's send by itself; it is
 * answered in every state.
 */
type OnboardingTutorialEvent =
  | { type: 'SET_SEND'; send: (event: OnboardingTutorialEvent) => void }
  | { type: 'SELECT_IMAGES'; images: Image[] }
  | {
      type:
        | 'ABANDON_REVIEW_SESSION'
        | 'COMPLETE_REVIEW_SESSION'
        | 'DISMISS_LEAVE_CONFIRMATION'
        | 'FINISH_ONBOARDING_FLOW'
        | 'OPEN_LEAVE_CONFIRMATION'
        | 'SKIP_TUTORIAL'
        | 'START_LOADING'
        | 'START_REVIEW_SESSION';
    };

type OnboardingTutorialContext = Outcome & {
  /** The learner is being led on: nothing here answers any more. */
  isFlowComplete: boolean;
  /**
   * Set in the same transition that enters pickingImages, so the states from there on can count on
   * it.
   */
  onboardingWord?: SpecialWord;
  reviewSessionRef?: ReviewSessionActorRef;
  /**
   * Empty until SELECT_IMAGES. An empty selection is accepted there but makes START_REVIEW_SESSION
   * throw.
   */
  selectedImages: Image[];
  /**
   * Popup buttons are pressed after the action that opened them has returned, so they need a way
   * to send events from outside it.
   */
  send: (event: OnboardingTutorialEvent) => void;
  sessionData?: TutorialReviewData;
};

const machineSetup = setup({
  types: {
    context: {} as OnboardingTutorialContext,
    events: {} as OnboardingTutorialEvent,
    input: {} as Outcome,
  },
  actors: { loadOnboardingWord: fromPromise(fetchOnboardingWordAndPreloadAudio) },
  guards: { isUnderWay: ({ context }) => !context.isFlowComplete },
  actions: {
    completeFlow: assign({ isFlowComplete: true }),
    // Starts the request without waiting, so onComplete follows at once. A rejection ends as a
    // logged warning and does not reach the machine; a missing word throws before a request is
    // made. The inner call is the imported function, not this action.
    createFlashcards: ({ context: { onboardingWord } }) => {
      if (!onboardingWord) {
        throw new Error('Tried to create flashcards without an onboarding word');
      }
      // The learner has done their part, and goes on whatever becomes of it.
      createFlashcards(onboardingWord).catch((failure) =>
        log('warn', `The first cards were not made: ${getErrorMessage(failure)}`, 'ONBOARDING'),
      );
    },
    dispatchOnboardingComplete: dispatchOnboardingCompleted,
    dispatchOnboardingSkipped,
    logOnboardingCompleted: logOnboardingCompletedEvent,
    logOnboardingSkipped: logOnboardingSkippedEvent,
    logOnboardingStarted: logOnboardingStartedEvent,
    onComplete: ({ context }) => context.onComplete(),
    onSkip: ({ context }) => context.onSkip(),
    // send is read when the popup opens, so SET_SEND must have come first. The popup changes no
    // state: its buttons do that, by sending an event like the screen does.
    openLeaveOnboardingConfirmationPopup: ({ context: { send } }) =>
      openLeaveOnboardingConfirmationPopup({
        dismissLeave: () => send({ type: 'DISMISS_LEAVE_CONFIRMATION' }),
        skipTutorial: () => send({ type: 'SKIP_TUTORIAL' }),
      }),
    openOnboardingMaintenancePopup: ({ context: { send } }) =>
      openOnboardingMaintenancePopup({ skipTutorial: () => send({ type: 'SKIP_TUTORIAL' }) }),
    spawnReviewSession: assign({
      // Must run before navigateToReviewSession, which takes the ref from the context. Spawning
      // through the machine's own spawn ties the session to this machine, so it stops when the
      // machine stops.
      reviewSessionRef: ({ context: { sessionData }, spawn }) => {
        // Catches missing session data as well as an empty list of cards.
        if (!sessionData?.flashcards.length) {
          throw new Error('Tried to spawn review session without flashcards');
        }
        const { flashcards, sentences } = sessionData;
        return spawnReviewSession({ flashcards, sentences, spawn });
      },
    }),
    // Hands the practice screen the running actor itself, so screen and tutorial work with the
    // same session.
    navigateToReviewSession: ({ context: { reviewSessionRef } }) => {
      if (!reviewSessionRef) throw new Error('Tried to navigate without a review session ref');
      const leaveTutorialProps = getLeaveTutorialProps();
      const params: ReviewSessionScreenParams = {
        actorRef: reviewSessionRef,
        hideFlashcardMenuOptions: ['ADD_FLASHCARDS_FROM_SENTENCE', 'DELETE_FLASHCARD'],
        hideReviewProgressBar: true,
        isMiniTrainerReviewSession: true,
        leaveReviewSessionProps: leaveTutorialProps,
      };
      navigationApi.navigate('ReviewSession', params);
    },
  },
});

/**
 * Has no target, so the state stays as it is and the flag alone marks the end. If Close is pressed
 * twice, the first press sets isFlowComplete and calls onSkip, and the second is stopped by the
 * guard. An abandoned practice ends the same way.
 */
const skip = {
  guard: 'isUnderWay',
  actions: ['completeFlow', 'dispatchOnboardingSkipped', 'logOnboardingSkipped', 'onSkip'],
} as const;

/** The learner may leave at any time but during the practice, which is over in a minute. */
const leaving = {
  SKIP_TUTORIAL: skip,
  OPEN_LEAVE_CONFIRMATION: { actions: 'openLeaveOnboardingConfirmationPopup' },
  DISMISS_LEAVE_CONFIRMATION: {},
} as const;

/**
 * The first flashcards: a word, pictures for it, and a short practice. It has no transitions for the
 * answers of the practice, so they end here.
 */
export const onboardingTutorialMachine = machineSetup.createMachine({
  id: 'onboardingTutorialState',
  context: ({ input: { onComplete, onSkip } }) => ({
    isFlowComplete: false,
    onComplete,
    onSkip,
    selectedImages: [],
    // A placeholder until SET_SEND arrives. It throws so that a popup button wired too early fails
    // loudly instead of doing nothing.
    send: () => {
      throw new Error('send not initialized');
    },
  }),
  initial: 'idle',
  on: { SET_SEND: { actions: assign(({ event }) => ({ send: event.send })) } },
  states: {
    idle: {
      on: { ...leaving, START_LOADING: { target: 'loading', actions: 'logOnboardingStarted' } },
    },
    loading: {
      invoke: {
        src: 'loadOnboardingWord',
        onDone: {
          target: 'pickingImages',
          actions: assign({ onboardingWord: ({ event }) => event.output }),
        },
        onError: 'loadFailed',
      },
      on: leaving,
    },
    loadFailed: { entry: 'openOnboardingMaintenancePopup', on: leaving },
    pickingImages: {
      on: {
        ...leaving,
        SELECT_IMAGES: {
          target: 'reviewPrompt',
          actions: assign({ selectedImages: ({ event }) => event.images }),
        },
      },
    },
    reviewPrompt: {
      on: {
        ...leaving,
        START_REVIEW_SESSION: {
          target: 'reviewing',
          actions: assign({
            // Builds the cards during the transition, because entry actions run after transition
            // actions: when reviewing is entered, spawnReviewSession finds sessionData ready. The
            // word "sun" with two pictures gives one PIC_TO_WORD and one WORD_TO_ANY card.
            sessionData: ({ context: { onboardingWord, selectedImages } }) => {
              if (!onboardingWord || selectedImages.length === 0) {
                throw new Error(
                  'Tried to start review session without onboarding word or selected images',
                );
              }
              return buildTutorialReviewData({ onboardingWord, selectedImages });
            },
          }),
        },
      },
    },
    reviewing: {
      entry: ['spawnReviewSession', 'navigateToReviewSession'],
      on: { COMPLETE_REVIEW_SESSION: 'completeScreen', ABANDON_REVIEW_SESSION: skip },
    },
    completeScreen: {
      on: {
        FINISH_ONBOARDING_FLOW: {
          guard: 'isUnderWay',
          actions: [
            'completeFlow',
            'dispatchOnboardingComplete',
            'logOnboardingCompleted',
            'createFlashcards',
            'onComplete',
          ],
        },
      },
    },
  },
});

/**
 * Derived from the machine, so its value is the union of the state names and follows each change
 * to them.
 */
type OnboardingTutorialState = SnapshotFrom<typeof onboardingTutorialMachine>;

export type OnboardingTutorialView =
  'completeScreen' | 'onboardingStart' | 'pickingImages' | 'reviewPrompt';

/**
 * The Record type demands an entry for each state, so a new state does not compile until its view
 * is decided. loading keeps the start view, which leaves that step in place under the activity
 * indicator. The two undefined entries draw no step: a popup or the practice is shown instead.
 */
const views: Record<OnboardingTutorialState['value'], OnboardingTutorialView | undefined> = {
  idle: 'onboardingStart',
  loading: 'onboardingStart',
  loadFailed: undefined,
  pickingImages: 'pickingImages',
  reviewPrompt: 'reviewPrompt',
  reviewing: undefined,
  completeScreen: 'completeScreen',
};

export const getOnboardingTutorialView = ({
  context,
  value,
}: OnboardingTutorialState): OnboardingTutorialView | undefined => {
  const view = views[value];
  // Throws because the screen would otherwise draw an empty page, as it skips both of these steps
  // when the word is missing.
  if ((view === 'pickingImages' || view === 'completeScreen') && !context.onboardingWord) {
    throw new Error(`Cannot represent ${value} without an onboarding word`);
  }
  return view;
};

/**
 * Nothing sets isFlowComplete back, so after an ending the indicator stays until the screen is
 * left. On completeScreen it is false at first and true from FINISH_ONBOARDING_FLOW on.
 */
export const getShouldShowOnboardingActivityIndicator = ({
  context,
  value,
}: OnboardingTutorialState): boolean => value === 'loading' || context.isFlowComplete;
