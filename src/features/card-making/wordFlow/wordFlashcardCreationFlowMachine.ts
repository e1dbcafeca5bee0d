/*
 * Leads one word from its info screen through one or two picture questions and a sound question to
 * the saving of flashcards. Events move it between states, while the context collects the chosen
 * pictures, the kind of first question and whether that was answered. Guards choose the next
 * screen by the answer, by a coin flip or by how the questions began. Opening the picture
 * selector, saving and leaving the route are actions. No state is final: the flow ends by leaving
 * its route.
 */
import { assign, setup } from 'xstate';
import { leaveRoute } from '#/navigation/leaveRoute';
import { get0Or1Random } from '#/services/helpers';
import { addWordFlashcardsFromWordFlashcardCreationFlow } from './addWordFlashcardsFromWordFlashcardCreationFlow';
import { navigateToFlashcardImageSelectorScreen } from './navigateToFlashcardImageSelectorScreen';
import type {
  WordFlashcardCreationFlowContext,
  WordFlashcardCreationFlowEvent,
} from './wordFlashcardCreationFlowContext';

/**
 * The owner's callback runs only if `leaveRoute` gives a truthy result. The ordinary end after
 * saving uses `leaveFlow`, which does not call it.
 */
const leaveWithoutFlashcards = ({ onGoBack }: WordFlashcardCreationFlowContext) => {
  if (leaveRoute('WordFlashcardCreationFlow')) onGoBack?.();
};

const machineSetup = setup({
  types: {
    context: {} as WordFlashcardCreationFlowContext,
    events: {} as WordFlashcardCreationFlowEvent,
    input: {} as Partial<WordFlashcardCreationFlowContext>,
  },
  guards: {
    // The `in` check narrows the event union, since many events carry no answer; those count as
    // not correct.
    isCorrectAnswer: ({ event }) => 'isCorrectAnswer' in event && event.isCorrectAnswer,
    isByChance: () => get0Or1Random() === 0,
    hasBegunWithTrueOrFalse: ({ context }) => context.firstQuestionPromptSequence === 0,
  },
  actions: {
    // The promise is not awaited, so the machine enters `creatingFlashcards` at once and stays
    // there until `DONE` or `CREATING_FLASHCARDS_ERRORED` arrives. The whole context is handed
    // over, including the `send` that `INITIALIZE` stored.
    addWordFlashcards: ({ context }) => {
      void addWordFlashcardsFromWordFlashcardCreationFlow(context);
    },
    navigateToFlashcardImagesSelector: ({ context }) =>
      navigateToFlashcardImageSelectorScreen(context),
    countFirstAnswer: assign({ hasAnsweredFirstQuestion: true }),
    updateImages: assign(({ event }) =>
      event.type === 'UPDATED_IMAGES' ? { selectedImages: event.images } : {},
    ),
    leaveFlow: () => leaveRoute('WordFlashcardCreationFlow'),
    leaveFlowOnBackPress: ({ context }) => leaveWithoutFlashcards(context),
    leaveFlowOnError: ({ context }) => leaveWithoutFlashcards(context),
  },
});

/**
 * Candidates are tried in order: a flip of 0 takes the first, a flip of 1 falls through to the
 * unguarded second.
 */
const soundQuestion = [
  { guard: 'isByChance', target: 'whatWordDoYouHearScreen' },
  { target: 'theWordBeingPlayedIsScreen' },
] as const;
/**
 * Both branches need `updateImages`; otherwise the new pictures would be lost on one side of the
 * flip.
 */
const soundQuestionWithNewImages = [
  { guard: 'isByChance', target: 'whatWordDoYouHearScreen', actions: 'updateImages' },
  { target: 'theWordBeingPlayedIsScreen', actions: 'updateImages' },
] as const;

/**
 * Serves both picture screens, each of which can come first or second; the event sent tells which.
 * A first answer branches on correctness, but a second one goes on to the sound question either
 * way, so a wrong answer there does not loop back.
 */
const pictureQuestion = {
  on: {
    CONTINUE_FROM_ANSWERED_FIRST_QUESTION: [
      {
        guard: 'isCorrectAnswer',
        target: 'answeredFirstQuestionCorrectly',
        actions: 'countFirstAnswer',
      },
      {
        target: 'answeredFirstQuestionIncorrectly',
        actions: 'countFirstAnswer',
      },
    ],
    CONTINUE_FROM_ANSWERED_SECOND_QUESTION: soundQuestion,
  },
} as const;

/**
 * A wrong answer also goes forward; only the closing screen differs.
 */
const spokenQuestion = {
  on: {
    CONTINUE_FROM_ANSWERED_THIRD_QUESTION: [
      { guard: 'isCorrectAnswer', target: 'afterQuestionnaireAnsweredCorrectBravoScreen' },
      { target: 'afterQuestionnaireAnsweredIncorrectBravoScreen' },
    ],
  },
} as const;

/**
 * Saving starts on the way out of the closing screen. `creatingFlashcards` has no handler for
 * `CREATE_FLASHCARDS`, so a second tap does not save twice.
 */
const bravo = {
  on: { CREATE_FLASHCARDS: { target: 'creatingFlashcards', actions: 'addWordFlashcards' } },
} as const;

/**
 * Teaches one word: a question about its picture, the other one after a wrong answer, a question
 * about its sound, and then its flashcards.
 */
export const wordFlashcardCreationFlowMachine = machineSetup.createMachine({
  id: 'wordFlashcardCreationFlow',
  // Input is spread last and overrides the defaults, even with a key explicitly set to undefined.
  context: ({ input }) => ({
    otherWords: [],
    selectedImages: [],
    creationMode: 'SPECIAL_WORD',
    ...input,
  }),
  initial: 'initialWordInfoScreen',
  on: { GO_BACK: { actions: 'leaveFlowOnBackPress' } },
  states: {
    initialWordInfoScreen: {
      on: {
        INITIALIZE: { actions: assign(({ event }) => ({ send: event.send })) },
        UPDATED_IMAGES: { actions: 'updateImages' },
        CONTINUE_FROM_WORDINFO: [
          {
            // The choice is stored because a wrong answer leads to the other question. Starting
            // with 0 shows `thisIsAWordWithPictureScreen`; after a mistake
            // `hasBegunWithTrueOrFalse` holds and `whatsThisWithPictureShowingWordsScreen`
            // follows.
            guard: ({ event }) => event.firstQuestionPromptSequence === 0,
            target: 'thisIsAWordWithPictureScreen',
            actions: assign({ firstQuestionPromptSequence: 0 }),
          },
          {
            target: 'whatsThisWithPictureShowingWordsScreen',
            actions: assign({ firstQuestionPromptSequence: 1 }),
          },
        ],
        CHANGE_IMAGE_FROM_INITIAL_WORDINFO: { actions: 'navigateToFlashcardImagesSelector' },
      },
    },
    thisIsAWordWithPictureScreen: pictureQuestion,
    whatsThisWithPictureShowingWordsScreen: pictureQuestion,
    answeredFirstQuestionCorrectly: {
      on: {
        CHANGE_IMAGE_FROM_ANSWERED_FIRST_QUESTION_SCREEN: {
          actions: 'navigateToFlashcardImagesSelector',
        },
        UPDATED_IMAGES: soundQuestionWithNewImages,
        ANSWERED_FIRST_QUESTION_CORRECT: soundQuestion,
      },
    },
    answeredFirstQuestionIncorrectly: {
      on: {
        CHANGE_IMAGE_FROM_ANSWERED_FIRST_QUESTION_SCREEN: {
          actions: 'navigateToFlashcardImagesSelector',
        },
        UPDATED_IMAGES: [
          {
            guard: 'hasBegunWithTrueOrFalse',
            target: 'whatsThisWithPictureShowingWordsScreen',
            actions: 'updateImages',
          },
          { target: 'thisIsAWordWithPictureScreen', actions: 'updateImages' },
        ],
        ANSWERED_FIRST_QUESTION_INCORRECT: [
          { guard: 'hasBegunWithTrueOrFalse', target: 'whatsThisWithPictureShowingWordsScreen' },
          { target: 'thisIsAWordWithPictureScreen' },
        ],
      },
    },
    whatWordDoYouHearScreen: spokenQuestion,
    theWordBeingPlayedIsScreen: spokenQuestion,
    afterQuestionnaireAnsweredCorrectBravoScreen: bravo,
    afterQuestionnaireAnsweredIncorrectBravoScreen: bravo,
    creatingFlashcards: {
      on: {
        DONE: { actions: 'leaveFlow' },
        CREATING_FLASHCARDS_ERRORED: 'creatingFlashcardsErrored',
      },
    },
    creatingFlashcardsErrored: { on: { DONE: { actions: 'leaveFlowOnError' } } },
  },
});
