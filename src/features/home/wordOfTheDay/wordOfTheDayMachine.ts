/*
 * Keeps the words of the day for one component, along with whether a fetch is running and how it
 * ended. The machine starts in `init`, where INITIALIZE hands it its own `send`, and then moves
 * between `idle` and `fetchingWOTD`. Focus and a change of language are turned into FETCH_WOTD,
 * while votes and dismissals go to the store and leave the current state as it is.
 */
import type { WordOfTheDayUserVote } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { assign, fromPromise, raise, type SnapshotFrom, setup } from 'xstate';
import { getNowDate, getYesterdayAndTodayWOTD, type WordsOfTheDay } from './wordOfTheDayService';
import { dismissWordOfTheDayBanner, submitVote } from './wordOfTheDayVotes';

/**
 * FOCUSED counts only in `idle`, so a focus during a fetch starts no second one. The events
 * handled at the root work in every state.
 */
export type WordOfTheDayEvent =
  | { type: 'DISMISS_BANNER' }
  | { type: 'FETCH_WOTD' }
  | { type: 'FOCUSED' }
  | { type: 'INITIALIZE'; send: (event: WordOfTheDayEvent) => void }
  | { type: 'LANGUAGE_CHANGED' }
  | { type: 'SUBMIT_VOTE'; data: WordOfTheDayUserVote };

export type WordOfTheDayContext = {
  /**
   * Old words stay during a plain refetch; a change of language or an error empties this.
   */
  data: WordsOfTheDay;
  /** Unset until a fetch has ended. */
  success?: boolean;
  loading: boolean;
  /**
   * Lets whoever holds just a snapshot, such as a screen given it as a parameter, drive the
   * machine.
   */
  send: (event: WordOfTheDayEvent) => void;
  getNowDate: typeof getNowDate;
};

/**
 * `getYesterdayAndTodayWOTD` catches a failed server call itself, so that case ends in `onDone`
 * with `success: true` and an undefined result. `onError` is left for what throws outside its
 * `try`.
 */
export const wordOfTheDayMachine = setup({
  types: { context: {} as WordOfTheDayContext, events: {} as WordOfTheDayEvent },
  actors: { fetchWords: fromPromise(getYesterdayAndTodayWOTD) },
  actions: {
    clearResults: assign({ data: {}, loading: false, success: undefined }),
    dismissWordOfTheDayBanner: ({ context }) => dismissWordOfTheDayBanner(context),
    onFetchingWOTDError: assign({ data: {}, loading: false, success: false }),
  },
}).createMachine({
  id: 'wordOfTheDayMachine',
  context: {
    data: {},
    loading: false,
    // Stands in until INITIALIZE replaces it, so a use that comes too early fails loudly.
    send: () => {
      throw new Error('send not set');
    },
    getNowDate,
  },
  initial: 'init',
  on: {
    LANGUAGE_CHANGED: { actions: ['clearResults', raise({ type: 'FETCH_WOTD' })] },
    // A fetch that is running is abandoned: only the newest answer counts.
    FETCH_WOTD: {
      target: '.fetchingWOTD',
      actions: assign({ loading: true, success: undefined }),
    },
    // The vote needs nothing of a fetch that may run meanwhile.
    SUBMIT_VOTE: {
      actions: [({ event }) => submitVote(event.data), 'dismissWordOfTheDayBanner'],
    },
    DISMISS_BANNER: { actions: 'dismissWordOfTheDayBanner' },
  },
  states: {
    init: {
      on: {
        INITIALIZE: { target: 'idle', actions: assign(({ event }) => ({ send: event.send })) },
      },
    },
    idle: {
      on: {
        FOCUSED: { actions: raise({ type: 'FETCH_WOTD' }) },
      },
    },
    fetchingWOTD: {
      invoke: {
        id: 'fetchingWOTD',
        src: 'fetchWords',
        onDone: {
          target: 'idle',
          actions: assign(({ event: { output } }) => ({
            data: { [output.langPairCode]: output.result },
            loading: false,
            success: true,
          })),
        },
        onError: { target: 'idle', actions: 'onFetchingWOTDError' },
      },
    },
  },
});

export type WordOfTheDaySnapshot = SnapshotFrom<typeof wordOfTheDayMachine>;

/** A machine of the component's own, ready to be asked. */
export const useInitializedWordOfTheDayMachine = (): WordOfTheDaySnapshot => {
  const [snapshot, send] = useMachine(wordOfTheDayMachine);
  // Runs after the first render, whose snapshot therefore still holds the throwing `send`.
  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);
  return snapshot;
};
