/*
 * Holds the typed answer of a card in an XState machine and offers a hook that starts it. The hook
 * sends the machine its own send function, which is stored in the context, so whoever receives the
 * snapshot can both read the answer and change it. Until that first event has arrived the machine
 * stays in its initializing state and ignores typing.
 */
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { assign, type SnapshotFrom, setup } from 'xstate';

type Event =
  | { type: 'INITIALIZE_MACHINE'; send: (event: Event) => void }
  | { type: 'UPDATE_ANSWER_TEXT'; value: string }
  | { type: 'DELETE_ANSWER_TEXT' };

type Context = {
  send: (event: Event) => void;
  /** What the learner typed, in one line. */
  answerText?: string;
};

/** Keeps a typed answer while its card is turned over and back. */
export const flashcardTextInputMachine = setup({
  types: { context: {} as Context, events: {} as Event },
}).createMachine({
  id: 'flashcardTextInput',
  context: {
    // A placeholder that fails loudly if anyone uses the context before INITIALIZE_MACHINE has
    // replaced it.
    send: () => {
      throw new Error('send not set');
    },
  },
  initial: 'initializing',
  states: {
    initializing: {
      on: {
        INITIALIZE_MACHINE: {
          target: 'idle',
          actions: assign(({ event }) => ({ send: event.send })),
        },
      },
    },
    idle: {
      on: {
        UPDATE_ANSWER_TEXT: {
          actions: assign(({ event }) => ({ answerText: event.value.replace(/[\r\n]/g, '') })),
        },
        DELETE_ANSWER_TEXT: {
          // Deleting nothing is no transition, so the context stays as it was.
          guard: ({ context }) => Boolean(context.answerText),
          actions: assign({ answerText: undefined }),
        },
      },
    },
  },
});

export type FlashcardTextInputSnapshot = SnapshotFrom<typeof flashcardTextInputMachine>;

export const useInitializedFlashcardTextInputMachine = (): FlashcardTextInputSnapshot => {
  const [snapshot, send] = useMachine(flashcardTextInputMachine);
  // The send of useMachine keeps its identity, so this runs once after mounting. The first
  // snapshot returned is therefore still uninitialized.
  useEffect(() => send({ type: 'INITIALIZE_MACHINE', send }), [send]);
  return snapshot;
};
