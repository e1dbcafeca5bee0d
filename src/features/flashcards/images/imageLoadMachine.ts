import { assign, setup } from 'xstate';

type Event = { type: 'RESET'; url?: string } | { type: 'LOAD_COMPLETE' } | { type: 'LOAD_ERROR' };

/** How a flashcard's picture is coming along; only another address gives it a new chance. */
export const imageLoadMachine = setup({
  types: { context: {} as { url?: string }, events: {} as Event },
}).createMachine({
  id: 'imageLoadMachine',
  initial: 'idle',
  context: {},
  on: {
    RESET: {
      guard: ({ context, event }) => event.url !== context.url,
      target: '.loading',
      actions: assign(({ event }) => ({ url: event.url })),
    },
  },
  states: {
    idle: {},
    loading: { on: { LOAD_COMPLETE: 'loaded', LOAD_ERROR: 'error' } },
    loaded: {},
    error: {},
  },
});
