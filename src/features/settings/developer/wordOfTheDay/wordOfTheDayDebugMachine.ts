/*
 * Keeps the rounds and the progress of their fetch in a state machine, with a hook that starts it.
 * The machine waits in init until the hook has handed it its own send function, then moves between
 * idle and fetchingRounds. Its context carries send, so a component gets all it needs from the
 * snapshot.
 */
import type { GetRoundsWOTDData } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { assign, type DoneActorEvent, fromPromise, setup } from 'xstate';
import { getRounds } from './getRounds';

type DebugEvent =
  { type: 'INITIALIZE'; send: (event: DebugEvent) => void } | { type: 'FETCH_ROUNDS' };

type DebugContext = {
  send: (event: DebugEvent) => void;
  loading: boolean;
  rounds?: GetRoundsWOTDData;
  /** Unset until a fetch has ended. */
  success?: boolean;
};

export const wordOfTheDayDebugMachine = setup({
  types: { context: {} as DebugContext, events: {} as DebugEvent },
  actors: { getRounds: fromPromise(getRounds) },
  actions: {
    startLoading: assign({ loading: true, success: undefined }),
    endLoading: assign({ loading: false }),
    onFetchingRoundsSuccess: assign(({ event }) => {
      // getRounds reports a failure as undefined instead of throwing, so a fetch that is done can
      // still count as unsuccessful, and the earlier rounds are then dropped.
      const { output } = event as unknown as DoneActorEvent<GetRoundsWOTDData | undefined>;
      return { rounds: output, success: output !== undefined };
    }),
    onFetchingRoundsError: assign({ rounds: undefined, success: false }),
  },
}).createMachine({
  id: 'wordOfTheDayMachine',
  context: {
    loading: false,
    // A placeholder that makes an early call fail loudly until INITIALIZE replaces it.
    send: () => {
      throw new Error('send not set');
    },
  },
  initial: 'init',
  states: {
    init: {
      on: {
        INITIALIZE: { target: 'idle', actions: assign(({ event }) => ({ send: event.send })) },
      },
    },
    idle: {
      on: { FETCH_ROUNDS: { target: 'fetchingRounds', actions: 'startLoading' } },
    },
    fetchingRounds: {
      invoke: {
        id: 'fetchingRounds',
        src: 'getRounds',
        onDone: { target: 'idle', actions: ['onFetchingRoundsSuccess', 'endLoading'] },
        onError: { target: 'idle', actions: ['onFetchingRoundsError', 'endLoading'] },
      },
    },
  },
});

export const useInitializedWordOfTheDayDebugMachine = () => {
  const [snapshot, send] = useMachine(wordOfTheDayDebugMachine);
  // Runs after the first render. A repeated INITIALIZE would be ignored, as init alone listens for
  // it.
  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);
  return snapshot;
};
