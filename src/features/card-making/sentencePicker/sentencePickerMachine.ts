/*
 * Drives the making of flashcards for the words of one sentence, as an XState machine whose
 * transitions also open and close the screens. INITIALIZE has to come first, because it stores the
 * route stack, `send` and `serviceRef` that the navigation functions demand from the context. A
 * sentence then arrives preloaded or through `loadSentence`, and a word goes through pictures and
 * preview before `afterAddFlashcard` picks the next stop. The screens answer by sending events
 * back, so context is the one place where the steps meet. COMPLETE starts the saving without
 * changing state, and LEAVE is what ends the machine from there.
 */
import type { AnySentence, SentenceWord } from '@tavrel/models';
import { assign, fromPromise, raise, setup } from 'xstate';
import { leaveRoute, leaveRouteUnlessSwipedAway } from '#/navigation/leaveRoute';
import { navigationApi } from '#/navigation/navigationApi';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import {
  categorizeInitialSentenceWords,
  getCurrentWordFromSentence,
  getMatchingWords,
  markEntryAsCreatedFlashcard,
  markEntryAsKnown,
  markEntryAsSkipped,
} from './categorizedSentenceWords';
import { handleSavingSentenceFlashcards } from './handleSavingSentenceFlashcards';
import type {
  SentencePickerContext,
  SentencePickerEvent,
  SentencePickerParams,
} from './sentencePickerContext';
import {
  leaveSentencePickerFlow,
  navigateToFlashcardImageSelectorInSentencePicker,
  navigateToFlashcardPreviewInSentencePicker,
  navigateToSentencePickerBravoScreen,
  navigateToSentencePickerPickAnotherWord,
  navigateToSentencePickerPickAnotherWordConfirmation,
  navigateToSentencePickerPickSpecificWordInstance,
} from './sentencePickerNavigation';
import {
  fetchSentenceForSentencePicker,
  openBoldWordsPopupIfNeeded,
  trackImagesAddedInSentencePicker,
} from './sentencePickerServices';

/**
 * The part of a sentence that the word lookups need; sentences typed `AnySentence` are cast to it
 * before their words are read.
 */
type WithWords = { sentence_words: readonly SentenceWord[] };

/**
 * Builds the word list and finds the entry to start with. Without an initial word, `currentWord`
 * comes out falsy and has to be set by a later CONTINUE_WITH_WORD.
 */
const getInitialWords = ({ initialWord, sentence }: SentencePickerContext) => {
  // The sentence must be in the context before this runs, which is why the transitions that
  // receive one assign it first and initialize the words after.
  if (!sentence) throw new Error('Tried to initialize sentence words without a sentence');
  const { sentence_words } = sentence as WithWords;
  return {
    words: categorizeInitialSentenceWords(sentence_words),
    currentWord:
      initialWord &&
      getCurrentWordFromSentence({ sentence: { sentence_words }, word: initialWord }),
  };
};

/**
 * Tells whether the word the learner came with can be found in the sentence. It runs as a guard
 * before `getInitialWords`, which makes the same lookup, so a sentence lacking the word is turned
 * away before any context changes. With no initial word there is nothing to look for and every
 * sentence passes.
 */
const containsInitialWord = (
  { initialWord }: SentencePickerContext,
  sentence: AnySentence,
): boolean =>
  !initialWord ||
  getCurrentWordFromSentence({ sentence: sentence as WithWords, word: initialWord }) !== undefined;

/**
 * Narrows an optional context value or throws with the given message. The test is for `undefined`
 * alone: an empty list, an empty string or `null` is returned as it is.
 */
const existing = <Value>(value: Value | undefined, message: string): Value => {
  if (value === undefined) throw new Error(message);
  return value;
};

const machineSetup = setup({
  types: {
    context: {} as SentencePickerContext,
    events: {} as SentencePickerEvent,
    input: {} as Omit<SentencePickerParams, 'word'> & Pick<SentencePickerContext, 'initialWord'>,
  },
  actors: {
    loadSentence: fromPromise<AnySentence, string | undefined>(({ input }) =>
      fetchSentenceForSentencePicker(
        existing(input, 'Tried to load sentence without a sentence ID'),
      ),
    ),
  },
  guards: {
    // Becomes true once the learner opens the list of words, and no transition sets it back. From
    // then on, going back from the pictures and adding a card both lead to that list.
    hasChosenToAddMore: ({ context }) => context.hasChosenToAddMore,
    // True when the current word was chosen among several places in the sentence. It implies
    // `hasChosenToAddMore`, so GO_BACK in `pickImages` must test it first; the other way round,
    // the learner would skip the choice of place and land in the list.
    isOneOfSeveralPlaces: ({ context }) =>
      context.hasChosenToAddMore && context.isSameWord === true,
    // With a preloaded sentence, going back from the first word's pictures closes the whole flow
    // instead of returning to `pickASentence`.
    hasPreloadedSentence: ({ context }) => context.hasPreloadedSentence === true,
    // Decides what COMPLETE means in `addMore`: with at least one word made into cards the work is
    // saved, otherwise the flow closes and calls `onCloseCallback` without saving.
    someFlashcardAdded: ({ context }) => context.someFlashcardAdded,
    // The flag is absent until `markAsSaving` runs, hence the comparison with `true`. Where this
    // guard passes, its branch has neither target nor actions, so it swallows a repeated COMPLETE
    // before the saving branch is tried.
    isSaving: ({ context }) => context.isSaving === true,
  },
  actions: {
    initializeWordEntriesAndFirstCurrentWord: assign(({ context }) => getInitialWords(context)),
    // Several transitions run this and then enter `leaving`, whose entry runs it again. The second
    // run changes nothing once the picker's route is gone from the stack.
    leaveSentencePickerFlow: ({ context }) => leaveSentencePickerFlow(context),
    // Comes after `leaveSentencePickerFlow` in the action lists, so the callback meets the routes
    // as they are after the picker has been taken away and may navigate on from there.
    callOnClose: ({ context }) => context.onCloseCallback?.(),
    showFailure: () => SnackbarAPI.showSnackbar(t('GENERIC_SERVER_ERROR')),
    navigateToAddMore: ({ context }) => navigateToSentencePickerPickAnotherWord(context),
    navigateToFlashcardImagesSelector: ({ context }) =>
      navigateToFlashcardImageSelectorInSentencePicker(context),
    // A transition's target moves only the machine. The pictures screen has to be taken off the
    // stack as well, or it would stay above the screen that fits the new state.
    leaveImages: () => leaveRouteUnlessSwipedAway('FlashcardImagesSelector'),
    markAsSaving: assign({ isSaving: true }),
    // Runs after `markAsSaving`, so the context handed over already has `isSaving` set. The
    // promise is not awaited: the machine stays in its state and goes on taking events, and a
    // rejection ends in the log without a transition.
    save: ({ context }) => {
      // The learner has been told, and has given up.
      handleSavingSentenceFlashcards(context).catch((error) =>
        logFailure('The sentence was not saved', error),
      );
    },
  },
});

/** A second tap saves nothing twice. */
const saveOnce = [{ guard: 'isSaving' }, { actions: ['markAsSaving', 'save'] }] as const;

/**
 * Makes flashcards of the words of one sentence: pictures and kinds of cards for a word, then the next
 * one, for as long as the learner likes. All is saved at the end.
 */
export const sentencePickerMachine = machineSetup.createMachine({
  id: 'sentencePicker',
  // `wasOpenedFromReviewSession` is taken out of the input to get its default. Left in the spread,
  // an explicit `undefined` would overwrite the `false`, and the bravo screen's navigation throws
  // on `undefined`.
  context: ({ input: { wasOpenedFromReviewSession = false, ...input } }) => ({
    hasChosenToAddMore: false,
    someFlashcardAdded: false,
    wasOpenedFromReviewSession,
    ...input,
  }),
  initial: 'pickASentence',
  states: {
    pickASentence: {
      on: {
        INITIALIZE: {
          actions: assign(({ event: { send, serviceRef } }) => ({
            initialRoutes: navigationApi.getRouteStack(),
            send,
            serviceRef,
          })),
        },
        GO_BACK: { actions: ['leaveSentencePickerFlow', 'callOnClose'] },
        SELECT_SENTENCE: {
          target: 'loadingSentence',
          actions: assign(({ event }) => ({ sentenceId: event.sentenceId })),
        },
        SHOW_ADD_MORE: {
          target: 'addMore',
          actions: [
            assign({ hasChosenToAddMore: true }),
            'initializeWordEntriesAndFirstCurrentWord',
            'navigateToAddMore',
          ],
        },
        SET_PRELOADED_SENTENCE: [
          {
            // Checks the event's sentence, as the context does not hold it yet. The actions depend
            // on their order: the sentence is stored, the words and `currentWord` are derived from
            // it, and the pictures screen is opened with both. If the word is missing, the learner
            // sees the failure message and the flow closes.
            guard: ({ context, event }) => containsInitialWord(context, event.sentence),
            target: 'pickImages',
            actions: [
              assign(({ event: { sentence } }) => ({
                hasPreloadedSentence: true,
                sentence,
                sentenceId: sentence.id,
              })),
              'initializeWordEntriesAndFirstCurrentWord',
              'navigateToFlashcardImagesSelector',
            ],
          },
          { target: 'leaving', actions: ['showFailure', 'leaveSentencePickerFlow', 'callOnClose'] },
        ],
      },
    },
    loadingSentence: {
      invoke: {
        src: 'loadSentence',
        // SELECT_SENTENCE stores this ID on the way into the state, so it is there when the actor
        // starts.
        input: ({ context }) => context.sentenceId,
        onDone: [
          {
            // A loaded sentence without the initial word is not stored; the learner gets the
            // failure message and is back in `pickASentence`, free to choose another. A failed
            // load goes back too, but shows no snackbar from here.
            guard: ({ context, event }) => containsInitialWord(context, event.output),
            target: 'pickImages',
            actions: [
              assign(({ event }) => ({ sentence: event.output })),
              'initializeWordEntriesAndFirstCurrentWord',
              'navigateToFlashcardImagesSelector',
            ],
          },
          { target: 'pickASentence', actions: 'showFailure' },
        ],
        onError: 'pickASentence',
      },
    },
    pickImages: {
      on: {
        GO_BACK: [
          { guard: 'isOneOfSeveralPlaces', target: 'pickWordInstance', actions: 'leaveImages' },
          { guard: 'hasChosenToAddMore', target: 'addMore', actions: 'leaveImages' },
          {
            guard: 'hasPreloadedSentence',
            target: 'leaving',
            actions: ['leaveSentencePickerFlow', 'callOnClose'],
          },
          {
            target: 'pickASentence',
            actions: [
              'leaveImages',
              assign({ sentence: undefined, sentenceId: undefined, words: undefined }),
            ],
          },
        ],
        SELECT_IMAGES: {
          target: 'flashcardPreview',
          actions: [
            assign(({ context, event: { images } }) => ({
              currentWord: { ...existing(context.currentWord, 'currentWord not set'), images },
            })),
            ({ event }) => trackImagesAddedInSentencePicker(event.images),
            ({ context }) => navigateToFlashcardPreviewInSentencePicker(context),
          ],
        },
      },
    },
    flashcardPreview: {
      on: {
        GO_BACK: { target: 'pickImages', actions: () => leaveRoute('FlashcardPreview') },
        ADD_FLASHCARDS: {
          // An empty choice of card types is ignored: there is no second branch, so the preview
          // stays open.
          guard: ({ event }) => event.flashcardTypes.length > 0,
          target: 'afterAddFlashcard',
          actions: assign(({ context: { currentWord, words }, event: { flashcardTypes } }) => {
            // Both are set before the preview can open, `words` by the initialization and
            // `currentWord` at the latest by SELECT_IMAGES. The check narrows the types and stops
            // a broken order of events here.
            if (!currentWord || !words) {
              throw new Error('Not enough data to mark entry as created flashcard');
            }
            // `currentWord` carries the pictures that SELECT_IMAGES put on it, so they go along
            // when its entry in the list is marked.
            return {
              someFlashcardAdded: true,
              words: markEntryAsCreatedFlashcard({
                flashcardTypes,
                list: words,
                word: currentWord,
              }),
            };
          }),
        },
      },
    },
    afterAddFlashcard: {
      entry: raise(({ context: { hasChosenToAddMore, words } }): SentencePickerEvent => {
        // The transition has already updated `words` when this entry runs. The bravo screen needs
        // every status to be `known`: `known, known` leads there, while `known, pending` goes on
        // below. An empty list counts as all known as well.
        if (existing(words, 'send or words not set').every(({ status }) => status === 'known')) {
          return { type: 'SHOW_BRAVO' };
        }
        // The first time round the learner is asked whether to go on; after a yes, later words
        // lead straight back to the list. The raised event is handled by this same state, which
        // therefore waits for nothing from outside.
        return { type: hasChosenToAddMore ? 'SHOW_ADD_MORE' : 'SHOW_ADD_MORE_CONFIRMATION' };
      }),
      on: {
        SHOW_ADD_MORE: { target: 'addMore', actions: 'navigateToAddMore' },
        SHOW_ADD_MORE_CONFIRMATION: {
          target: 'addMoreConfirmation',
          actions: ({ context }) => navigateToSentencePickerPickAnotherWordConfirmation(context),
        },
        SHOW_BRAVO: {
          target: 'bravoScreen',
          actions: ({ context }) => navigateToSentencePickerBravoScreen(context),
        },
      },
    },
    bravoScreen: { on: { COMPLETE: saveOnce, LEAVE: 'leaving' } },
    addMoreConfirmation: {
      // This entry also runs on the return from `boldWordsPopup`. Closing the popup sets the
      // user's preference to `false` before HIDE_BOLD_WORDS_POPUP is sent, and the check made here
      // relies on that to keep the popup from opening again.
      entry: ({ context }) => openBoldWordsPopupIfNeeded(context),
      on: {
        SHOW_BOLD_WORDS_POPUP: 'boldWordsPopup',
        COMPLETE: saveOnce,
        LEAVE: 'leaving',
        SHOW_ADD_MORE: {
          target: 'addMore',
          actions: [assign({ hasChosenToAddMore: true }), 'navigateToAddMore'],
        },
      },
    },
    boldWordsPopup: { on: { HIDE_BOLD_WORDS_POPUP: 'addMoreConfirmation' } },
    addMore: {
      on: {
        COMPLETE: [
          { guard: 'isSaving' },
          { guard: 'someFlashcardAdded', actions: ['markAsSaving', 'save'] },
          { target: 'leaving', actions: ['leaveSentencePickerFlow', 'callOnClose'] },
        ],
        LEAVE: 'leaving',
        MARK_AS_KNOWN: {
          actions: assign(({ context, event: { word } }) => ({
            words: markEntryAsKnown({
              list: existing(context.words, 'context.words not set'),
              word,
            }),
          })),
        },
        MARK_AS_SKIPPED: {
          actions: assign(({ context, event: { word } }) => ({
            words: markEntryAsSkipped({
              list: existing(context.words, 'context.words not set'),
              word,
            }),
          })),
        },
        CONTINUE_WITH_WORD: [
          {
            // Asks which place is meant when the word matches more than one entry. With two
            // matches the learner goes to `pickWordInstance`, and `currentWord` is left alone
            // until a place is chosen there; with one match the word is taken at once and the
            // pictures open.
            guard: ({ context, event: { word } }) =>
              getMatchingWords({ list: existing(context.words, 'words not set in context'), word })
                .length > 1,
            target: 'pickWordInstance',
            actions: [
              assign({ isSameWord: true }),
              ({ context, event }) =>
                navigateToSentencePickerPickSpecificWordInstance(context, event.word),
            ],
          },
          {
            target: 'pickImages',
            actions: [
              assign(({ event }) => ({ currentWord: event.word, isSameWord: false })),
              'navigateToFlashcardImagesSelector',
            ],
          },
        ],
      },
    },
    pickWordInstance: {
      on: {
        CONTINUE_WITH_WORD: {
          target: 'pickImages',
          actions: [
            assign(({ event }) => ({ currentWord: event.word })),
            'navigateToFlashcardImagesSelector',
          ],
        },
        GO_BACK: {
          target: 'addMore',
          // Takes the choice of place off the stack, so that the list beneath it shows again, in
          // step with the target state.
          actions: () => leaveRoute('SentencePickerPickSpecificWordInstance'),
        },
      },
    },
    leaving: { type: 'final', entry: 'leaveSentencePickerFlow' },
  },
});
