/*
 * Builds the state machines behind two word searches: a search runs, its results are shown, and a
 * chosen result leads to another screen where flashcards can be made. Events put their data into
 * the context, and each invoked actor takes the whole context as input. INITIALIZE has to come
 * before a search, as it sets the languages and `send`, through which the other screens answer.
 * Going back from such a screen returns to the kept results, while making cards clears the search.
 */
import type {
  AnySentence,
  Image,
  LanguageCode,
  LanguagePairCode,
  LookupWordEntry,
  SearchWord,
  SpecialWord,
} from '@tavrel/models';
import { getKnownLanguage, getLearnLanguage } from '@tavrel/models/languages';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { assign, fromPromise, setup } from 'xstate';
import { behindSpinner } from '#/modals/behindSpinner';
import { log } from '#/services/log';
import {
  completeImages,
  fetchTtsAudio,
  loadSentencesForExploreOrSili,
  navigateToCreateWordFlashcardFromExploreOrSili,
  navigateToSentencePickerFromExploreOrSili,
  performExploreOrSiliSearch,
} from './searchServices';
import { trackExploreSearch } from './trackExploreSearch';

/** Word entries are shown, or words as they stand in sentences. */
export type SearchMode = 'word' | 'sentence';

/**
 * A state takes only the events it lists, and others are dropped without an error. SEARCH is taken
 * in `idle` alone, so from shown results a new search first needs an event that leads there, such
 * as SET_KEYWORD or RESET_SEARCH.
 */
export type SearchEvent =
  | { type: 'INITIALIZE'; langPairCode: LanguagePairCode; send: (event: SearchEvent) => void }
  | { type: 'SET_KEYWORD' | 'SEARCH'; keyword: string }
  | { type: 'SET_LANGUAGE'; languageCode: LanguageCode }
  | { type: 'SET_MODE'; mode: SearchMode }
  | { type: 'OPEN_WORD_ENTRY'; wordEntry: LookupWordEntry; preloadedImages: Image[] }
  | { type: 'OPEN_SENTENCE'; word: SearchWord; loadingSearchWordItemIndex: number }
  | {
      type:
        | 'RESET_SEARCH'
        | 'BACK_FROM_WORD_ENTRY'
        | 'CREATED_FROM_WORD_ENTRY'
        | 'BACK_FROM_SENTENCE'
        | 'CREATED_FROM_SENTENCE';
    };

type Context = {
  langPairCode?: LanguagePairCode;
  /** Searched in: either language of the pair. */
  languageCode?: LanguageCode;
  /** For the screens that open from here and answer later. */
  send?: (event: SearchEvent) => void;
  /**
   * Empty while a search is running means that the search was abandoned, see `isAbandoned`. A
   * search started with an empty keyword therefore ends in `idle` too, without results.
   */
  keyword: string;
  mode: SearchMode;
  hasLoadError: boolean;
  /** Absent until something was searched, like `sentenceWords`. */
  lookupWords?: LookupWordEntry[];
  sentenceWords?: SearchWord[];
  /**
   * Set by OPEN_WORD_ENTRY together with `preloadedImages`. Clearing the search leaves both in
   * place until the next entry is opened.
   */
  wordEntry?: LookupWordEntry;
  preloadedImages?: Image[];
  otherWords: SpecialWord[];
  word?: SearchWord;
  /**
   * Set only while the sentences of a row load; both the successful and the failed end remove it.
   */
  loadingSearchWordItemIndex?: number;
};

type Options = {
  id: string;
  /** After the start, and whenever the search was cleared. */
  defaultMode: SearchMode;
  hasSentences: boolean;
  /**
   * Called after an answer, even an empty one, but not after a failed or an abandoned search.
   */
  onSearchComplete?: typeof trackExploreSearch;
};

/**
 * The keys set to undefined are needed, because `assign` merges and a key left out would keep its
 * old value. The languages and `send` are not listed, as the next search still needs them. `mode`
 * is reset by `cleanSearch` alone, so a change of language keeps it.
 */
const cleared = {
  hasLoadError: false,
  keyword: '',
  lookupWords: undefined,
  otherWords: [],
  sentenceWords: undefined,
  word: undefined,
} satisfies Partial<Context>;

/**
 * Actions in a list run in order, and each sees what the ones before it assigned. Output therefore
 * has to be assigned before `navigateToWordEntry` reads the context, and SET_KEYWORD on shown
 * results has to clear first and set second, or the new keyword would be emptied again.
 */
const getMachine = ({ id, defaultMode, hasSentences, onSearchComplete }: Options) =>
  setup({
    types: { context: {} as Context, events: {} as SearchEvent },
    actors: {
      performSearch: fromPromise(({ input }: { input: Context }) => {
        const { keyword, languageCode } = input;
        // INITIALIZE sets the language, to the known one of the pair, so this throws only if a
        // search comes before it.
        if (!languageCode) throw new Error('Selected language code not set');
        return performExploreOrSiliSearch({ hasSentences, keyword, languageCode });
      }),
      fetchTtsAudio: fromPromise(({ input }: { input: Context }) =>
        behindSpinner(async () => {
          const { langPairCode, wordEntry } = input;
          if (!langPairCode || !wordEntry) throw new Error('Language pair code missing.');
          // Both loads start together, so the wait is as long as the slower one. If either
          // rejects, the output of both is lost, and the screen opens with what the context
          // already held.
          const [sounds, preloadedImages] = await Promise.all([
            fetchTtsAudio(wordEntry, langPairCode),
            completeImages(wordEntry, langPairCode, input.preloadedImages),
          ]);
          // The keys have to be names of context fields, since `onDone` assigns this object as it
          // is.
          return { ...sounds, preloadedImages };
        }),
      ),
      loadSentences: fromPromise(({ input, signal }: { input: Context; signal: AbortSignal }) =>
        loadSentencesForExploreOrSili(input.word!, signal),
      ),
    },
    actions: {
      cleanSearch: assign({ ...cleared, mode: defaultMode }),
      setLanguageAndCleanSearch: assign(({ context, event }) =>
        event.type !== 'SET_LANGUAGE' || event.languageCode === context.languageCode
          ? {}
          : { ...cleared, languageCode: event.languageCode },
      ),
      setKeyword: assign((_, { keyword }: { keyword: string }) => ({ keyword })),
      onSearchComplete: ({ context: { keyword, langPairCode, languageCode } }) => {
        // Inside this action the name means the option given to `getMachine`, not the action
        // itself, so nothing calls itself here.
        if (!onSearchComplete) return;
        // An empty keyword does not get this far, as `isAbandoned` has been tried before and has
        // led to `idle`.
        if (!keyword || !langPairCode || !languageCode) {
          throw new Error('Missing required keyword, languageCode or langPairCode');
        }
        onSearchComplete({ keyword, langPairCode, languageCode });
      },
      logError: (_, { error }: { error: unknown }) =>
        log('warn', `Error generating TTS audio: ${getErrorMessage(error)}`),
      // Runs after `fetchTtsAudio` has succeeded and after it has failed. In the second case the
      // pictures are those that came with OPEN_WORD_ENTRY.
      navigateToWordEntry: ({ context }) => {
        const { keyword, langPairCode, languageCode, send, wordEntry } = context;
        if (!keyword || !langPairCode || !languageCode || !send || !wordEntry) {
          throw new Error('Missing required context fields');
        }
        navigateToCreateWordFlashcardFromExploreOrSili({
          keyword,
          langPairCode,
          languageCode,
          otherWords: context.otherWords,
          preloadedImages: context.preloadedImages,
          wordEntry,
          // The machine waits in `wordEntry` until one of these two callbacks is called. Without
          // either it stays there and takes no new search.
          onCancel: () => send({ type: 'BACK_FROM_WORD_ENTRY' }),
          onFlashcardsCreated: () => send({ type: 'CREATED_FROM_WORD_ENTRY' }),
        });
      },
      navigateToSentencePicker: (
        { context: { langPairCode, languageCode, send, word } },
        { sentences }: { sentences: AnySentence[] },
      ) => {
        if (!langPairCode || !send || !word) throw new Error('Missing required context fields');
        // With the pair en-US_es-MX, a search in es-MX makes `isInLearnLanguage` true: the text
        // shown for the word is then the learned one and its translation the known one.
        navigateToSentencePickerFromExploreOrSili({
          isInLearnLanguage: languageCode === getLearnLanguage(langPairCode),
          sentences,
          word,
          onCancel: () => send({ type: 'BACK_FROM_SENTENCE' }),
          onFlashcardsCreated: () => send({ type: 'CREATED_FROM_SENTENCE' }),
        });
      },
      endRowProgress: assign({ loadingSearchWordItemIndex: undefined }),
    },
    guards: {
      /** A change of the language has emptied the field: what was searched is of no use any more. */
      isAbandoned: ({ context }) => context.keyword === '',
    },
  }).createMachine({
    id,
    context: { hasLoadError: false, keyword: '', mode: defaultMode, otherWords: [] },
    initial: 'idle',
    states: {
      idle: {
        on: {
          INITIALIZE: {
            actions: assign(({ event: { langPairCode, send } }) => ({
              langPairCode,
              languageCode: getKnownLanguage(langPairCode),
              send,
            })),
          },
          RESET_SEARCH: { actions: 'cleanSearch' },
          SEARCH: {
            target: 'searching',
            actions: assign(({ event: { keyword } }) => ({
              hasLoadError: false,
              keyword,
              lookupWords: undefined,
              sentenceWords: undefined,
            })),
          },
          SET_KEYWORD: {
            actions: { type: 'setKeyword', params: ({ event: { keyword } }) => ({ keyword }) },
          },
          SET_LANGUAGE: { actions: 'setLanguageAndCleanSearch' },
        },
      },
      searching: {
        on: { SET_LANGUAGE: { actions: 'setLanguageAndCleanSearch' } },
        invoke: {
          src: 'performSearch',
          // Read once, on entering the state. A change of language during the request empties the
          // context but neither stops nor repeats the request. Its answer still arrives, and the
          // guard, which is tried first, sends the machine to `idle`. Choosing the language that
          // is already set changes nothing, and the search goes on.
          input: ({ context }) => context,
          onDone: [
            { guard: 'isAbandoned', target: 'idle' },
            {
              target: 'showResults',
              actions: [
                assign(({ event: { output } }) => ({ ...output, hasLoadError: false })),
                'onSearchComplete',
              ],
            },
          ],
          onError: [
            { guard: 'isAbandoned', target: 'idle' },
            { target: 'showResults', actions: assign({ hasLoadError: true }) },
          ],
        },
      },
      showResults: {
        on: {
          RESET_SEARCH: { target: 'idle', actions: 'cleanSearch' },
          OPEN_SENTENCE: {
            target: 'navigatingToSentence',
            actions: assign(({ event: { loadingSearchWordItemIndex, word } }) => ({
              loadingSearchWordItemIndex,
              word,
            })),
          },
          OPEN_WORD_ENTRY: {
            target: 'fetchingTtsAudio',
            actions: assign(({ event: { preloadedImages, wordEntry } }) => ({
              preloadedImages,
              wordEntry,
            })),
          },
          SET_KEYWORD: {
            target: 'idle',
            actions: [
              'cleanSearch',
              { type: 'setKeyword', params: ({ event: { keyword } }) => ({ keyword }) },
            ],
          },
          SET_LANGUAGE: { target: 'idle', actions: 'setLanguageAndCleanSearch' },
          SET_MODE: { actions: assign(({ event: { mode } }) => ({ mode })) },
        },
      },
      fetchingTtsAudio: {
        invoke: {
          src: 'fetchTtsAudio',
          // `OPEN_WORD_ENTRY` has just assigned the entry and its pictures. This state lists no
          // events, so a second press during the load does nothing. A failure is logged and does
          // not hold the learner up, as both ends lead to `wordEntry`.
          input: ({ context }) => context,
          onDone: {
            target: 'wordEntry',
            actions: [assign(({ event: { output } }) => output), 'navigateToWordEntry'],
          },
          onError: {
            target: 'wordEntry',
            actions: [
              { type: 'logError', params: ({ event: { error } }) => ({ error }) },
              'navigateToWordEntry',
            ],
          },
        },
      },
      wordEntry: {
        on: {
          BACK_FROM_WORD_ENTRY: 'showResults',
          CREATED_FROM_WORD_ENTRY: { target: 'idle', actions: 'cleanSearch' },
        },
      },
      navigatingToSentence: {
        invoke: {
          src: 'loadSentences',
          // `OPEN_SENTENCE` has assigned `word` on the way here, which `loadSentences` relies on
          // without a check.
          input: ({ context }) => context,
          onDone: {
            target: 'sentence',
            actions: [
              {
                type: 'navigateToSentencePicker',
                // The sentences go straight to the action as parameters and are not kept in the
                // context, so opening the same word again loads them anew.
                params: ({ event: { output } }) => ({ sentences: output }),
              },
              'endRowProgress',
            ],
          },
          onError: { target: 'showResults', actions: 'endRowProgress' },
        },
      },
      sentence: {
        on: {
          BACK_FROM_SENTENCE: 'showResults',
          CREATED_FROM_SENTENCE: { target: 'idle', actions: 'cleanSearch' },
        },
      },
    },
  });

/**
 * Starts with the words from sentences, goes back to them when cleared, and tracks each search
 * that was answered and not abandoned.
 */
export const exploreMachine = getMachine({
  id: 'explore',
  defaultMode: 'sentence',
  hasSentences: true,
  onSearchComplete: trackExploreSearch,
});

/** Looks words up, without the sentences that they stand in. */
export const seeItLearnItMachine = getMachine({
  id: 'seeItLearnIt ',
  defaultMode: 'word',
  hasSentences: false,
});
