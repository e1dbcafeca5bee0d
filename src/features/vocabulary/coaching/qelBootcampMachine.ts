/*
 * Drives the steps from a list of sentences to finished flashcards: load a page, pick a sentence,
 * pick images, preview, create. Both loading states run the same fetch and hand its page to
 * appendPage, which merges it into the context. Going back moves one step at a time, and a
 * successful creation returns to fetching for a new list. Any failed request ends in the error
 * state, whose only way on is TRY_AGAIN into fetching.
 */
import type { Image } from '@tavrel/models';
import { assign, fromPromise, setup } from 'xstate';
import { openCoachingScreenReportErrorModal } from './openCoachingScreenReportErrorModal';
import {
  appendPage,
  type CoachingTab,
  chooseSentence,
  nothingLoaded,
  type QelBootcampContext,
  type SentencesPage,
} from './qelBootcampContext';
import { createFlashcards, fetchPage } from './qelBootcampServices';

type Event =
  | { type: 'SELECT_TAB' | 'LOAD_MORE_SENTENCES'; tab: CoachingTab }
  | { type: 'SELECT_SENTENCE' | 'LONG_PRESS_SENTENCE'; sentenceId: string }
  | { type: 'ADD_IMAGES'; images: Image[] }
  | { type: 'ADD_WORD_FLASHCARDS'; flashcardTypes: readonly string[] }
  | { type: 'GO_BACK' | 'TRY_AGAIN' };

/**
 * The sentence is looked up in newSentences only, so a long press on another tab, or with an id
 * that is not in that list, does nothing.
 */
const reportError = ({ newSentences, selectedTab }: QelBootcampContext, sentenceId: string) => {
  const sentence = newSentences.find(({ id }) => id === sentenceId);
  if (selectedTab === 'new' && sentence) openCoachingScreenReportErrorModal({ sentence });
};

export const qelBootcampMachine = setup({
  types: { context: {} as QelBootcampContext, events: {} as Event },
  actors: {
    fetchPage: fromPromise<SentencesPage, { context: QelBootcampContext; tab: CoachingTab }>(
      ({ input }) => fetchPage(input.context, input.tab),
    ),
    createFlashcards: fromPromise<
      void,
      { context: QelBootcampContext; flashcardTypes: readonly string[] }
    >(({ input }) => createFlashcards(input.context, input.flashcardTypes)),
  },
  actions: {
    appendPage: assign(({ context }, page: SentencesPage) => appendPage(context, page)),
  },
}).createMachine({
  id: 'qelBootcamp',
  context: { ...nothingLoaded, selectedTab: 'new' },
  initial: 'fetching',
  on: { SELECT_TAB: { actions: assign(({ event }) => ({ selectedTab: event.tab })) } },
  states: {
    fetching: {
      entry: assign({ error: undefined }),
      invoke: {
        src: 'fetchPage',
        // Input is worked out once, on entry. SELECT_TAB is handled at the root and does not
        // restart this request, so the page that comes back names its own tab instead of relying
        // on selectedTab at that moment.
        input: ({ context }) => ({ context, tab: context.selectedTab }),
        onDone: {
          target: 'sentenceSelection',
          actions: { type: 'appendPage', params: ({ event }) => event.output },
        },
        onError: 'error',
      },
    },
    subsequentFetchInprogress: {
      invoke: {
        src: 'fetchPage',
        // The event is typed as the whole union here, so its type has to be checked before tab can
        // be read. LOAD_MORE_SENTENCES is the one way into this state, and the tab it names wins
        // over the selected one.
        input: ({ context, event }) => ({
          context,
          tab: event.type === 'LOAD_MORE_SENTENCES' ? event.tab : context.selectedTab,
        }),
        onDone: {
          target: 'sentenceSelection',
          actions: { type: 'appendPage', params: ({ event }) => event.output },
        },
        onError: 'error',
      },
    },
    sentenceSelection: {
      on: {
        SELECT_SENTENCE: {
          target: 'imageSelection',
          actions: assign(({ context, event }) => chooseSentence(context, event.sentenceId)),
        },
        LONG_PRESS_SENTENCE: {
          actions: ({ context, event }) => reportError(context, event.sentenceId),
        },
        LOAD_MORE_SENTENCES: 'subsequentFetchInprogress',
      },
    },
    imageSelection: {
      on: {
        ADD_IMAGES: {
          target: 'flashcardPreview',
          actions: assign(({ context: { word }, event: { images } }) => ({
            word: word && { ...word, images },
          })),
        },
        GO_BACK: 'sentenceSelection',
      },
    },
    flashcardPreview: {
      on: { ADD_WORD_FLASHCARDS: 'addingFlashcards', GO_BACK: 'imageSelection' },
    },
    addingFlashcards: {
      invoke: {
        src: 'createFlashcards',
        // This takes the context as it is on entry, before the exit action puts nothingLoaded over
        // it. Exit runs on success and failure alike, and before the transition's own actions, so
        // an error assigned in onError survives until fetching clears it.
        input: ({ context, event }) => ({
          context,
          flashcardTypes: event.type === 'ADD_WORD_FLASHCARDS' ? event.flashcardTypes : [],
        }),
        onDone: 'fetching',
        onError: {
          target: 'error',
          actions: assign(({ event }) => ({ error: event.error })),
        },
      },
      exit: assign(nothingLoaded),
    },
    error: { on: { TRY_AGAIN: 'fetching' } },
  },
});
