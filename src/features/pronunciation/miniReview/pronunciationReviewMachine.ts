/*
 * Runs a mini review as a state machine around a spawned review session. INITIALIZE stores the
 * cards and the two callbacks; the session actor is then built from those cards, and its ref
 * travels to the session screen as a navigation param. With an initial screen the machine waits
 * for START_REVIEW_SESSION before it navigates, otherwise it navigates at once. Abandoning or
 * completing leads back to idle, closes the screen and calls the matching callback.
 */
import type { AnyFlashcard, AnySentence, Tag } from '@tavrel/models';
import { isMinimalPairFlashcard } from '@tavrel/models/premadeFlashcards';
import { assign, setup } from 'xstate';
import { flashcardsToReviewQueue } from '#/features/review/reviewQueue';
import {
  type ReviewSessionActorRef,
  reviewSessionMachine,
} from '#/features/review/reviewSessionMachine';
import type { ReviewSessionScreenParams } from '#/features/review/session/ReviewSessionScreen';
import { navigationApi } from '#/navigation/navigationApi';
import type { SessionFlashcard } from '#/state/reviewSession';
import { t } from '#/texts/i18n';
import { noop } from '#/ui-kit/noop';

/** The cards of a mini review. The service doesn't have them yet. */
export type PronunciationReviewData = {
  flashcards: AnyFlashcard[];
  sentences: AnySentence[];
  tags: Tag[];
};

type Outcome = {
  onReviewAbandoned: () => void;
  onReviewComplete: () => void;
};

type PronunciationReviewMachineContext = Outcome & {
  /**
   * Missing until spawnReviewSession has run, which is why navigating checks for it.
   */
  reviewSessionRef?: ReviewSessionActorRef;
  sessionData?: PronunciationReviewData;
};

type PronunciationReviewEvent =
  | (Outcome & {
      type: 'INITIALIZE';
      hasInitialScreen: boolean;
      sessionData: PronunciationReviewData;
    })
  | { type: 'START_REVIEW_SESSION' | 'COMPLETE_REVIEW_SESSION' | 'ABANDON_REVIEW_SESSION' };

/** Asks for the other word of each pair too, once all cards have come. */
export const toDuplicatedMinimalPairCards = (
  queue: readonly SessionFlashcard[],
): SessionFlashcard[] => [
  ...queue,
  ...queue
    .filter((card) => isMinimalPairFlashcard(card))
    .map(
      (card): SessionFlashcard => ({
        ...card,
        id: `${card.id}-duplicate`,
        minimalPair: { correctAnswer: card.minimalPair?.correctAnswer === 1 ? 2 : 1 },
      }),
    ),
];

/**
 * A function rather than a constant, so the texts are looked up when the session opens and not
 * when the module loads.
 */
const getLeavePronunciationTutorialProps = () => ({
  description: t('PRONUNCIATION_PICKER_LEAVE_TITLE'),
  leaveButtonText: t('PRONUNCIATION_PICKER_LEAVE_YES'),
  keepButtonText: t('PRONUNCIATION_PICKER_LEAVE_NO'),
});

const machineSetup = setup({
  types: {
    context: {} as PronunciationReviewMachineContext,
    events: {} as PronunciationReviewEvent,
    children: {} as { reviewSession: 'reviewSession' },
  },
  actors: { reviewSession: reviewSessionMachine },
  actions: {
    storeParams: assign(({ event }) => {
      // Narrows the event union for TypeScript; other events would leave the context as it is.
      if (event.type !== 'INITIALIZE') return {};
      const { onReviewAbandoned, onReviewComplete, sessionData } = event;
      // Kept in the context because the later events carry no data of their own.
      return { onReviewAbandoned, onReviewComplete, sessionData };
    }),
    spawnReviewSession: assign({
      // Needs storeParams to have run. On the direct way it stands earlier in the action list; on
      // the way through confirmationScreen it is a transition action, and those run before the
      // entry action of the target.
      reviewSessionRef: ({ context: { sessionData }, spawn }) => {
        if (!sessionData?.flashcards) {
          throw new Error('Tried to spawn review session without flashcards');
        }
        // The copies of minimal pairs go behind the whole queue. For a queue of pair 7 with
        // correct answer 1 and word 8, the session gets 7, 8 and then 7-duplicate with correct
        // answer 2. The changed id keeps the two askings apart.
        const queue = flashcardsToReviewQueue(sessionData.flashcards);
        return spawn('reviewSession', {
          id: 'reviewSession',
          input: {
            reviewQueue: toDuplicatedMinimalPairCards(queue),
            sentences: sessionData.sentences,
          },
        });
      },
    }),
    navigateToReviewSession: ({ context: { reviewSessionRef } }) => {
      if (!reviewSessionRef) {
        throw new Error('Tried to navigate to review session without an actor ref');
      }
      const params: ReviewSessionScreenParams = {
        actorRef: reviewSessionRef,
        hideFlashcardMenuOptions: ['DELETE_FLASHCARD'],
        hideReviewProgressBar: true,
        isMiniTrainerReviewSession: true,
        leaveReviewSessionProps: getLeavePronunciationTutorialProps(),
      };
      navigationApi.navigate('ReviewSession', params);
    },
    // Goes back before it tells the owner. The machine is in idle by then, where a second abandon
    // or complete event has no transition, so one session calls one callback.
    onReviewAbandoned: ({ context }) => {
      navigationApi.goBack();
      context.onReviewAbandoned();
    },
    onReviewComplete: ({ context }) => {
      navigationApi.goBack();
      context.onReviewComplete();
    },
  },
});

/**
 * A short review between the steps of a task. It has no transitions for the session's answers, so
 * they end here: the learner only tries out cards that are still to be made.
 */
export const pronunciationReviewMachine = machineSetup.createMachine({
  id: 'pronunciationBasicsOfSpellingReview',
  context: { onReviewAbandoned: noop, onReviewComplete: noop },
  initial: 'idle',
  states: {
    idle: {
      on: {
        INITIALIZE: [
          {
            // Tried first; the entry without a guard below takes the rest. This branch doesn't
            // spawn the session itself, since entering confirmationScreen does.
            guard: ({ event }) => event.hasInitialScreen,
            target: 'confirmationScreen',
            actions: 'storeParams',
          },
          {
            target: 'reviewing',
            actions: ['storeParams', 'spawnReviewSession', 'navigateToReviewSession'],
          },
        ],
      },
    },
    confirmationScreen: {
      entry: 'spawnReviewSession',
      on: { START_REVIEW_SESSION: { target: 'reviewing', actions: 'navigateToReviewSession' } },
    },
    reviewing: {
      on: {
        ABANDON_REVIEW_SESSION: { target: 'idle', actions: 'onReviewAbandoned' },
        COMPLETE_REVIEW_SESSION: { target: 'idle', actions: 'onReviewComplete' },
      },
    },
  },
});
