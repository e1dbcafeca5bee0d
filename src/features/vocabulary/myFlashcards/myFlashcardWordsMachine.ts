/*
 * Drives the list of flashcard words: it fetches pages, appends them to its context and leaves the
 * screen when the learner goes back or gives up on a failed page. INIT moves it out of idle into
 * the first fetch, and LOAD_MORE then fetches the pages after it. Making flashcards leads to
 * another screen, and the return from there starts over from the first page. Leaving a fetching
 * state aborts the signal of its request.
 */
import type { LanguagePairCode, MyFlashcardEntry } from '@tavrel/models';
import { DEFAULT_MY_FLASHCARDS_ENTRIES_SIZE } from '@tavrel/models/myFlashcards';
import { assign, fromPromise, setup } from 'xstate';
import { leaveRoute } from '#/navigation/leaveRoute';
import { navigationApi } from '#/navigation/navigationApi';
import { updateLanguagePreferences } from '#/state/preferences';
import { store } from '#/state/store';
import { fetchData } from './fetchMyFlashcardWords';
import { logMyFlashcardsOpenedEvent, trackMyFlashcardEntryAudioPlay } from './myFlashcardsTrackers';

type Event =
  | { type: 'INIT'; send: (event: Event) => void }
  | { type: 'AUDIO_PLAY_INITIATED'; learnText: string }
  | {
      type:
        | 'LOAD_MORE'
        | 'GO_BACK'
        | 'DISMISS_WELCOME_MESSAGE'
        | 'CREATE_FLASHCARDS'
        | 'CREATED_FLASHCARDS';
    };

type Context = {
  /** How many entries a page has. */
  limit: number;
  /** Where the next page begins. */
  offset: number;
  words: MyFlashcardEntry[];
  /**
   * Set once a page comes back shorter than the limit. With 23 words and a limit of 20, the second
   * page has 3 and ends the list; with exactly 40, it takes a third, empty page to find out.
   */
  hasFetchedAllWords: boolean;
  langPairCode: LanguagePairCode;
  /**
   * Unset until INIT brings it. It lets a callback given to another screen send events to this
   * machine.
   */
  send?: (event: Event) => void;
};

/**
 * The paging part of the context. It leaves out langPairCode and send, so assigning it to start
 * over keeps both.
 */
const noPages = {
  limit: DEFAULT_MY_FLASHCARDS_ENTRIES_SIZE,
  offset: 0,
  words: [],
  hasFetchedAllWords: false,
};

const dismissWelcomeMessage = (code: LanguagePairCode) =>
  store.dispatch(
    updateLanguagePreferences({
      code,
      preferences: { hasDismissedMyFlashcardsWelcomeMessage: true },
    }),
  );

const openHub = ({ send }: Context) =>
  navigationApi.navigate('Grammar', {
    // The screen's focus effect may report the return as well. Whichever event comes first leaves
    // creatingFlashcards, and the other finds no handler, so the list is fetched once.
    onBack: () => {
      navigationApi.goBack();
      send?.({ type: 'CREATED_FLASHCARDS' });
    },
  });

/**
 * The handlers at the root apply in whatever state the machine is, unless it has reached close.
 * That state is final, so the machine stops there and later events do nothing.
 */
export const myFlashcardWordsMachine = setup({
  types: {
    context: {} as Context,
    events: {} as Event,
    input: {} as Pick<Context, 'langPairCode'>,
  },
  actors: {
    fetchData: fromPromise<MyFlashcardEntry[], Context>(({ input, signal }) =>
      fetchData(
        { langPairCode: input.langPairCode, limit: input.limit, offset: input.offset },
        signal,
      ),
    ),
  },
  actions: {
    appendPage: assign(({ context }, page: MyFlashcardEntry[]) => ({
      words: [...context.words, ...page],
      offset: context.offset + DEFAULT_MY_FLASHCARDS_ENTRIES_SIZE,
      hasFetchedAllWords: page.length < context.limit,
    })),
  },
}).createMachine({
  id: 'myFlashcardWords',
  context: ({ input }) => ({ ...noPages, ...input }),
  initial: 'idle',
  on: {
    GO_BACK: '.close',
    DISMISS_WELCOME_MESSAGE: {
      actions: ({ context }) => dismissWelcomeMessage(context.langPairCode),
    },
    CREATE_FLASHCARDS: {
      target: '.creatingFlashcards',
      // Opens the other screen while the words stay in the context; they are cleared when
      // CREATED_FLASHCARDS arrives.
      actions: ({ context }) => openHub(context),
    },
    AUDIO_PLAY_INITIATED: {
      actions: ({ event }) => trackMyFlashcardEntryAudioPlay(event.learnText),
    },
  },
  states: {
    idle: {
      on: {
        INIT: {
          target: 'initialFetchInProgress',
          actions: assign(({ event }) => ({ send: event.send })),
        },
      },
    },
    initialFetchInProgress: {
      invoke: {
        src: 'fetchData',
        // The actor picks the pair, limit and offset from this. Once the page is in, appendPage
        // runs before the log, so the count that is logged includes it.
        input: ({ context }) => context,
        onDone: {
          target: 'initialFetchSuccess',
          actions: [
            { type: 'appendPage', params: ({ event }) => event.output },
            ({ context: { langPairCode, words } }) =>
              logMyFlashcardsOpenedEvent({ langPairCode, myFlashcardWordCount: words.length }),
          ],
        },
        onError: 'close',
      },
    },
    initialFetchSuccess: { on: { LOAD_MORE: 'subsequentFetchInprogress' } },
    subsequentFetchInprogress: {
      invoke: {
        src: 'fetchData',
        // By now the offset has moved on by one page size, so this asks for the entries right
        // after those already held.
        input: ({ context }) => context,
        onDone: {
          target: 'subsequentFetchSuccess',
          actions: { type: 'appendPage', params: ({ event }) => event.output },
        },
        onError: 'close',
      },
    },
    subsequentFetchSuccess: { on: { LOAD_MORE: 'subsequentFetchInprogress' } },
    creatingFlashcards: {
      on: { CREATED_FLASHCARDS: { target: 'initialFetchInProgress', actions: assign(noPages) } },
    },
    close: { type: 'final', entry: () => leaveRoute('MyFlashcards') },
  },
});
