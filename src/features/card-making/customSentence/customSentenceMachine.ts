/*
 * Holds the learner's texts and decides what may happen to them and when. Texts change in `idle`,
 * either by typing or by a translation that returns there. A request for speech leads on to
 * `imageSelection`, whether it succeeds or not, and entering that state opens the image selector
 * with the context as it then is. The screens that follow report back through events, which return
 * the machine to `idle` or move the navigation.
 */
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { assign, fromPromise, setup } from 'xstate';
import { behindSpinner } from '#/modals/behindSpinner';
import { navigationApi } from '#/navigation/navigationApi';
import { log } from '#/services/log';
import { invokeInServer } from '#/services/serviceClient';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import type { CustomSentenceContext } from './customSentenceContext';
import {
  trackCustomSentenceAdded,
  trackTriggeredGenerateSentenceTranslation,
} from './customSentenceTrackers';
import { navigateToImageSelector } from './navigateToImageSelector';

/**
 * The form sends the first two events of the last group; the other three come from the screens
 * opened in `imageSelection`.
 */
export type CustomSentenceEvent =
  | {
      type:
        | 'SET_KNOWN_SENTENCE'
        | 'SET_LEARN_SENTENCE'
        | 'SET_KNOWN_WORD'
        | 'SET_LEARN_WORD'
        | 'SET_LEARN_DICTIONARY_FORM';
      value: string;
    }
  | { type: 'SET_SELECTED_FLOW'; value: CustomSentenceContext['selectedFlow'] }
  | {
      type:
        | 'GENERATE_TRANSLATION'
        | 'FETCH_TTS'
        | 'CLOSE_IMAGE_PICKER'
        | 'FLASHCARDS_ADDED'
        | 'GO_BACK';
    };

/**
 * Read anew for each request, so that the pair is the one in force when the request starts.
 */
const getPair = () => selectExistingUserLanguageCode(store.getState());

const generateTranslation = fromPromise(({ input }: { input: CustomSentenceContext }) =>
  behindSpinner(async () => {
    trackTriggeredGenerateSentenceTranslation(input);
    const { text } = await invokeInServer('getSentenceTranslation', {
      params: { langPairCode: getPair(), payload: { text: input.knownSentence } },
    });
    return text;
  }),
);

const fetchTts = fromPromise(({ input }: { input: CustomSentenceContext }) =>
  behindSpinner(() => {
    // Tracked before the request, so an added text counts even if its speech fails.
    trackCustomSentenceAdded(input);
    return invokeInServer('getTtsAudioUrl', {
      params: { langPairCode: getPair(), text: input.learnSentence },
    });
  }),
);

const logError = ({ event }: { event: { error: unknown } }) =>
  log('error', getErrorMessage(event.error));

const sayThereIsNoTranslation = () =>
  SnackbarAPI.showSnackbar(t('SEE_IT_LEARN_IT.no_results.error'));

/** Speech belongs to the text it was made of. */
const withLearnSentence = (context: CustomSentenceContext, learnSentence: string) => ({
  learnSentence,
  audioUrl: learnSentence === context.learnSentence ? context.audioUrl : undefined,
});

/** From a text of the learner's own to its flashcards. */
export const customSentenceMachine = setup({
  types: { context: {} as CustomSentenceContext, events: {} as CustomSentenceEvent },
  actors: { generateTranslation, fetchTts },
}).createMachine({
  context: { knownSentence: '', learnSentence: '', selectedFlow: 'word' },
  initial: 'idle',
  states: {
    idle: {
      on: {
        SET_KNOWN_SENTENCE: { actions: assign({ knownSentence: ({ event }) => event.value }) },
        SET_LEARN_SENTENCE: {
          actions: assign(({ context, event }) => withLearnSentence(context, event.value)),
        },
        SET_SELECTED_FLOW: { actions: assign({ selectedFlow: ({ event }) => event.value }) },
        SET_KNOWN_WORD: { actions: assign({ knownWord: ({ event }) => event.value }) },
        SET_LEARN_WORD: { actions: assign({ learnWord: ({ event }) => event.value }) },
        SET_LEARN_DICTIONARY_FORM: {
          actions: assign({ dictionaryFormForLearnWord: ({ event }) => event.value }),
        },
        GENERATE_TRANSLATION: 'generatingTranslation',
        FETCH_TTS: 'fetchingTts',
      },
    },
    generatingTranslation: {
      invoke: {
        src: 'generateTranslation',
        // The texts can't change before the answer arrives, because this state handles no SET
        // events.
        input: ({ context }) => context,
        onDone: {
          target: 'idle',
          actions: assign(({ context, event }) => withLearnSentence(context, event.output)),
        },
        onError: { target: 'idle', actions: [logError, sayThereIsNoTranslation] },
      },
    },
    fetchingTts: {
      invoke: {
        src: 'fetchTts',
        // As in the translation state, the texts are fixed while this runs, so the speech that
        // comes back fits the `learnSentence` in the context.
        input: ({ context }) => context,
        onDone: {
          target: 'imageSelection',
          actions: assign({ audioUrl: ({ event }) => event.output }),
        },
        // Cards can do without speech.
        onError: { target: 'imageSelection', actions: logError },
      },
    },
    imageSelection: {
      // The new `audioUrl` is already in the context, since a transition's actions run before the
      // entry of its target. Entry runs again after a cancelled choice and a new request, with the
      // texts of that time. FLASHCARDS_ADDED and GO_BACK name no target, so they navigate without
      // leaving this state or opening the selector again.
      entry: ({ context, self }) => navigateToImageSelector(context, (event) => self.send(event)),
      on: {
        CLOSE_IMAGE_PICKER: 'idle',
        FLASHCARDS_ADDED: { actions: () => navigationApi.goHomeAndResetRoot() },
        GO_BACK: { actions: () => navigationApi.goBack() },
      },
    },
  },
});
