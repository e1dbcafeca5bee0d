/*
 * Holds the flow of a review as an XState machine: answering, undoing, the card menu with its
 * modals and screens, and the end of the session. START_REVIEW_SESSION has to come first, since it
 * stores the send function and actor reference through which modals and screens report back. Each
 * accepted answer and each deletion updates the queue, tells the parent, and then passes through a
 * state that raises its own event to choose between the next card and a modal. Menu steps work on
 * the card or back selected in context, and most of them return to reviewing by a shared
 * transition that clears that selection.
 */
import type { AnySentence } from '@tavrel/models';
import { isAnySentenceWordSentenceWithSentenceWordStatus } from '@tavrel/models/sentences';
import {
  type ActorRefFrom,
  assign,
  enqueueActions,
  fromPromise,
  raise,
  type SnapshotFrom,
  sendParent,
  setup,
} from 'xstate';
import { trackImageUpdatedDuringReview } from '#/features/flashcards/card/reviewTrackers';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { log } from '#/services/log';
import type { SessionFlashcard } from '#/state/reviewSession';
import { deleteFlashcardFromServerAndStore } from './cardMenu/deleteFlashcardFromServerAndStore';
import { fetchAddFlashcardsFromSentence } from './cardMenu/fetchAddFlashcardsFromSentence';
import { getTranslationForReviewModal } from './cardMenu/getTranslationForReviewModal';
import { navigateToChangeImage } from './cardMenu/navigateToChangeImage';
import {
  hasGrammarOfSentence,
  navigateToSentenceGrammar,
} from './cardMenu/navigateToSentenceGrammar';
import { navigateToSentencePicker } from './cardMenu/navigateToSentencePicker';
import { openReportErrorModal } from './cardMenu/openReportErrorModal';
import { logSeeTranslationEvent, openTranslationModal } from './cardMenu/openTranslationModal';
import { getReviewSessionModalForNextFlashcard } from './encouragement/getReviewSessionModalForNextFlashcard';
import { openReviewModal } from './encouragement/openReviewModal';
import { answerHeadCard, removeDeleted, undoLastAnswer } from './queueChanges';
import { getReviewQueueWithUpdatedImages } from './reviewQueue';
import {
  type DeletionResult,
  initialReviewSessionContext,
  type ReviewSessionContext,
} from './reviewSessionContext';
import type { ReviewSessionEvent } from './reviewSessionEvents';

/**
 * Actions and actors named here can be referred to by string in the states below. The empty
 * objects under types only carry types. Both actors wrap promises: a resolved value arrives as
 * event.output in onDone, and a rejection takes onError.
 */
const machineSetup = setup({
  types: {
    context: {} as ReviewSessionContext,
    events: {} as ReviewSessionEvent,
    input: {} as Partial<ReviewSessionContext> | undefined,
  },
  actors: {
    deleteFlashcard: fromPromise<
      DeletionResult,
      { cardOrCardBack: CardOrBack | undefined; reviewQueue: SessionFlashcard[] }
    >(({ input }) => deleteFlashcardFromServerAndStore(input)),
    fetchAddFlashcardsFromSentence: fromPromise<AnySentence | undefined, CardOrBack | undefined>(
      ({ input }) => fetchAddFlashcardsFromSentence(input),
    ),
  },
  actions: {
    clearSelection: assign({ selectedCardOrCardBack: undefined }),
    // The wrapper keeps the arguments that XState gives to an action from reaching modalApi.
    closeAllModals: () => modalApi.closeAllModals(),
    endWhenFinished: enqueueActions(({ context, enqueue }) => {
      // Must be listed after the assign that changes the queue, because it reads the new length. A
      // correct answer to the last card leaves 0 and ends the session; a missed card that is put
      // back leaves 1 and the session goes on.
      if (context.reviewQueue.length > 0) return;
      // Enqueued and not called on the spot, so that leaving the screen takes its turn among the
      // actions of the transition.
      enqueue(() => navigationApi.goBack());
      // Both transitions that use this action send SESSION_UPDATED first, so the parent has the
      // final queue and history before it hears that the session is complete.
      enqueue.sendParent({ type: 'COMPLETE_REVIEW_SESSION' });
    }),
    prepareTranslation: assign(({ context: { sentences }, event }) =>
      event.type === 'SEE_TRANSLATION'
        ? { translationProps: getTranslationForReviewModal({ ...event, sentences }) }
        : {},
    ),
    selectCard: assign(({ event }) =>
      'selectedCardOrCardBack' in event
        ? { selectedCardOrCardBack: event.selectedCardOrCardBack }
        : {},
    ),
    tellParentOfUpdate: sendParent(({ context }) => ({
      type: 'SESSION_UPDATED',
      flashcardHistory: context.flashcardHistory,
      flashcards: context.reviewQueue,
    })),
  },
});

/**
 * The way back to the card shared by the menu steps. The selection has to survive until here,
 * because the steps in between read it from context.
 */
const close = {
  target: 'reviewing',
  actions: ['closeAllModals', 'clearSelection'],
} as const;

/**
 * Used from the card itself and from its menu. Actions of a transition run before the entry of its
 * target, so viewTranslationModal finds both the selected card and the translation in context.
 */
const seeTranslation = {
  target: 'viewTranslationModal',
  actions: ['selectCard', 'prepareTranslation'],
} as const;

/**
 * Runs one review session. It moves the queue and opens what the card's menu offers; whoever started
 * it writes the answers down. Of the server's data it changes only what the learner deletes.
 */
export const reviewSessionMachine = machineSetup.createMachine({
  id: 'reviewSession',
  // The input is spread last, so a given queue, history or sentences replace the defaults. Without
  // any input the spread adds nothing and the defaults stand.
  context: ({ input }) => ({ ...initialReviewSessionContext, ...input }),
  initial: 'idle',
  on: {
    SET_IS_SWIPING: {
      actions: assign(({ event }) => ({ isSwipingFlashcard: event.isSwipingFlashcard })),
    },
    SET_IS_SWIPING_OUT: {
      actions: assign(({ event }) => ({ isSwipingOutFlashcard: event.value })),
    },
    CARDS_DONE_ELSEWHERE: {
      actions: assign(({ context, event: { cardIds } }) => ({
        reviewQueue: context.reviewQueue.filter(({ id }) => !cardIds.includes(id)),
      })),
    },
    SET_IS_RETURNING: { actions: assign(({ event }) => ({ isReturningToCenter: event.value })) },
  },
  states: {
    idle: {
      on: {
        START_REVIEW_SESSION: {
          target: 'reviewingOrMinimalPairModal',
          actions: assign(({ context, event }) => ({
            send: event.send,
            reviewSessionRef: event.reviewSessionRef,
            initialFlashcardHistorySize: context.flashcardHistory.length,
            modal: getReviewSessionModalForNextFlashcard({
              hasModals: context.hasModals,
              justAnsweredIncorrect: false,
              reviewQueue: context.reviewQueue,
            }),
          })),
        },
      },
    },
    reviewingOrMinimalPairModal: {
      entry: raise(({ context }) => ({
        type: context.modal ? ('SHOW_MINIMAL_PAIR_MODAL' as const) : ('CONTINUE_REVIEW' as const),
      })),
      on: { CONTINUE_REVIEW: 'reviewing', SHOW_MINIMAL_PAIR_MODAL: 'minimalPairModal' },
    },
    reviewing: {
      on: {
        SUBMIT_ANSWER: {
          // The second tap of a double tap must not grade a card that nobody has seen yet.
          guard: ({ context: { reviewQueue }, event }) =>
            reviewQueue.length === 0 || reviewQueue[0]!.id === event.card.id,
          target: 'reviewingOrMinimalPairModal',
          actions: [
            assign(({ context, event }) => answerHeadCard(context, event)),
            // The first answer since the queue was built moves the card's date.
            sendParent(({ event }) => ({ ...event, shouldUpdate: !event.card.uploaded })),
            'tellParentOfUpdate',
            'endWhenFinished',
          ],
        },
        UNDO_ANSWER: {
          actions: [
            assign(({ context }) => undoLastAnswer(context)),
            sendParent(({ event }) => event),
            'tellParentOfUpdate',
          ],
        },
        FLIP_CARD_OVER: {
          actions: assign(({ context }) => ({
            flashcardSide: context.flashcardSide === 'FRONT' ? 'BACK' : 'FRONT',
            hasShownBack: true,
          })),
        },
        SET_BACK_INDEX: { actions: assign(({ event }) => ({ currentBackIndex: event.value })) },
        SET_FLOATING_BUTTONS_HEIGHT: {
          actions: assign(({ event }) => ({ floatingButtonsHeight: event.value })),
        },
        OPEN_CONTEXT_MENU: { target: 'contextMenuOpen', actions: 'selectCard' },
        CHANGE_IMAGE: { target: 'changingImage', actions: 'selectCard' },
        SEE_TRANSLATION: seeTranslation,
        USER_WANTS_TO_END: {
          // Behind the pause card, the answer of a card that flies out would be lost.
          guard: ({ context }) => !context.isSwipingOutFlashcard,
          target: 'userWantsToEnd',
        },
      },
    },
    minimalPairModal: {
      // Runs after every START_REVIEW_SESSION, answer or deletion that leaves a modal in context.
      entry: ({ context: { modal, send } }) => {
        // The state before this one comes here only when a modal is set, so the check guards that
        // rule and narrows the type for the call below.
        if (!modal) throw new Error('Tried to open a review modal without a type');
        openReviewModal({
          reviewModal: modal,
          // This callback is the only thing that leads out of the state. Until the modal calls it,
          // answers are not handled, because SUBMIT_ANSWER belongs to reviewing.
          onCloseModal: () => send({ type: 'CLOSE_MODAL' }),
        });
      },
      on: { CLOSE_MODAL: 'reviewing' },
    },
    userWantsToEnd: {
      on: {
        ABANDON_REVIEW_SESSION: {
          actions: [
            () => navigationApi.navigate('Home'),
            sendParent({ type: 'ABANDON_REVIEW_SESSION' }),
          ],
        },
        CONTINUE_REVIEW_SESSION: 'reviewing',
      },
    },
    contextMenuOpen: {
      on: {
        ADD_FLASHCARDS_FROM_SENTENCE: 'fetchingAddFlashcardsFromSentence',
        CHANGE_IMAGE: 'changingImage',
        OPEN_DELETE_FLASHCARD_MODAL: 'deleteFlashcardModal',
        OPEN_REPORT_ERROR_MODAL: 'reportErrorModal',
        OPEN_SENTENCE_GRAMMAR: [
          {
            // The branches are tried in order and the first that passes is taken. When the
            // selected card has no grammar to show, the second branch closes the menu and returns
            // to the card.
            guard: ({ context }) =>
              hasGrammarOfSentence(context.selectedCardOrCardBack, context.sentences),
            target: 'viewingSentenceGrammar',
          },
          close,
        ],
        SEE_TRANSLATION: seeTranslation,
      },
    },
    fetchingAddFlashcardsFromSentence: {
      invoke: {
        src: 'fetchAddFlashcardsFromSentence',
        // Takes what OPEN_CONTEXT_MENU selected. The input is worked out once, on entering the
        // state.
        input: ({ context }) => context.selectedCardOrCardBack,
        onDone: [
          {
            // The fetch may give undefined or a kind of sentence that the picker cannot use. Only
            // a sentence that passes is stored as selectedSentence, which the next state reads on
            // entry; anything else is logged and the session returns to the card.
            guard: ({ event }) =>
              isAnySentenceWordSentenceWithSentenceWordStatus(event.output, true),
            target: 'addFlashcardsFromSentence',
            actions: assign(({ event }) => ({ selectedSentence: event.output })),
          },
          {
            ...close,
            actions: [
              () => log('error', 'Wrong types for adding flashcards from a sentence'),
              ...close.actions,
            ],
          },
        ],
        onError: 'reviewing',
      },
    },
    addFlashcardsFromSentence: {
      // The picker is a screen and not a modal, yet it reports its end with the same CLOSE_MODAL
      // event through send.
      entry: ({ context: { selectedSentence, send } }) =>
        navigateToSentencePicker({ send, sentence: selectedSentence }),
      on: { CLOSE_MODAL: close },
    },
    changingImage: {
      // The screen gets send and answers with one of two events: ABORT_CHANGE_IMAGE leaves the
      // queue as it was, while IMAGES_SELECTED brings the chosen images.
      entry: ({ context: { selectedCardOrCardBack, send, sentences } }) =>
        navigateToChangeImage({ cardOrBack: selectedCardOrCardBack, send, sentences }),
      on: {
        ABORT_CHANGE_IMAGE: close,
        IMAGES_SELECTED: {
          target: 'reviewing',
          actions: [
            assign(({ context, event: { images } }) => {
              const { reviewQueue, selectedCardOrCardBack: cardOrCardBack, sentences } = context;
              // The event carries only images, so the card they belong to must still be selected.
              // Both ways into this state make sure of that: the card passes it with CHANGE_IMAGE,
              // and the menu selected it on opening.
              if (!cardOrCardBack) {
                throw new Error('Tried to change images without a card or card back selected');
              }
              // Only the queue is replaced. The parent is told in the next action, which therefore
              // sends the queue with the new images in it.
              return {
                reviewQueue: getReviewQueueWithUpdatedImages({
                  cardOrCardBack,
                  images,
                  reviewQueue,
                  sentences,
                }),
              };
            }),
            'tellParentOfUpdate',
            () => trackImageUpdatedDuringReview(),
          ],
        },
      },
    },
    viewingSentenceGrammar: {
      // Entered only through the guarded branch of the menu, so the selection is known to have a
      // grammar. This screen ends with CLOSE_SENTENCE_GRAMMAR, not with CLOSE_MODAL.
      entry: ({ context: { selectedCardOrCardBack, send, sentences } }) =>
        navigateToSentenceGrammar({ cardOrBack: selectedCardOrCardBack, send, sentences }),
      on: { CLOSE_SENTENCE_GRAMMAR: close },
    },
    deleteFlashcardModal: {
      entry: ({ context: { reviewSessionRef } }) => {
        // The reference is stored by START_REVIEW_SESSION, and the modal cannot confirm or cancel
        // a deletion without it.
        if (!reviewSessionRef) {
          throw new Error('Tried to delete flashcardwithout a set reviewSessionRef');
        }
        // The modal gets the actor itself, where other steps pass send. The machine opens no
        // further modal while the deletion runs or after it fails; in deleteFlashcardError it just
        // waits for CLOSE_MODAL.
        modalApi.openModal('DeleteFlashcard', { reviewSessionRef });
      },
      on: { DELETE_FLASHCARD: 'deletingFlashcard', CLOSE_MODAL: close },
    },
    deletingFlashcard: {
      invoke: {
        src: 'deleteFlashcard',
        // The queue passed along is the one at the time of entry. The result is applied to the
        // context as it is when the deletion ends, which may differ, since CARDS_DONE_ELSEWHERE is
        // handled in every state. Deleting one of two backs keeps the card with the other;
        // deleting the last back removes the card, and an empty queue then ends the session.
        input: ({ context: { reviewQueue, selectedCardOrCardBack } }) => ({
          cardOrCardBack: selectedCardOrCardBack,
          reviewQueue,
        }),
        onDone: {
          target: 'reviewingOrMinimalPairModal',
          actions: [
            assign(({ context, event }) => removeDeleted(context, event.output)),
            sendParent(({ context, event }) => ({
              type: 'SESSION_UPDATED',
              allFlashcards: event.output.allFlashcards,
              flashcardHistory: context.flashcardHistory,
              flashcards: context.reviewQueue,
            })),
            'endWhenFinished',
          ],
        },
        onError: 'deleteFlashcardError',
      },
    },
    deleteFlashcardError: { on: { CLOSE_MODAL: close } },
    reportErrorModal: {
      // Closing the report goes through send as CLOSE_MODAL, which also clears the selection, so
      // the next menu starts without an old card.
      entry: ({ context: { selectedCardOrCardBack, send } }) =>
        openReportErrorModal({ card: selectedCardOrCardBack, send }),
      on: { CLOSE_MODAL: close },
    },
    viewTranslationModal: {
      // Both calls read the whole context, which the actions of seeTranslation have filled by now.
      // Opening this state without those actions would show the translation of an earlier card or
      // none.
      entry: ({ context }) => {
        openTranslationModal(context);
        logSeeTranslationEvent(context);
      },
      on: { CLOSE_MODAL: close },
    },
  },
});

/**
 * Both types are derived from the machine, so a renamed state or event shows up as a type error
 * where these are used.
 */
export type ReviewSessionActorRef = ActorRefFrom<typeof reviewSessionMachine>;
export type ReviewSessionSnapshot = SnapshotFrom<typeof reviewSessionMachine>;

/** The machine waits for one of its modals, which may have been closed without telling it. */
export const getIsReviewSessionStateModal = (snapshot: ReviewSessionSnapshot): boolean =>
  snapshot.matches('deleteFlashcardModal') ||
  snapshot.matches('reportErrorModal') ||
  snapshot.matches('viewTranslationModal');
