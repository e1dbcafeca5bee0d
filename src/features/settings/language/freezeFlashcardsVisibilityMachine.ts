/*
 * Drives the flashcards row from the first load through each change. INITIALIZE leads from idle to
 * loading, whose result selects hasFrozen or hasNotFrozen, and from there the two change events
 * run the matching call in freezing.ts. A call that fails leads back to the state it came from, so
 * the row keeps offering the same action.
 */
import { fromPromise, setup } from 'xstate';
import { freezeFlashcards, loadFlashcardFreezingVisibility, unfreezeFlashcards } from './freezing';

/**
 * XState drops an event that the current state doesn't handle, so FREEZE_FLASHCARDS during
 * freezing starts no second call.
 */
type FreezingEvent = { type: 'INITIALIZE' | 'FREEZE_FLASHCARDS' | 'UNFREEZE_FLASHCARDS' };

/** Knows whether the learner may suspend the flashcards or bring them back. */
export const freezeFlashcardsVisibilityMachine = setup({
  types: { events: {} as FreezingEvent },
  actors: {
    loadFlashcardFreezingVisibility: fromPromise(loadFlashcardFreezingVisibility),
    freezeFlashcards: fromPromise(freezeFlashcards),
    unfreezeFlashcards: fromPromise(unfreezeFlashcards),
  },
}).createMachine({
  id: 'freezeFlashcardsVisibilityMachine',
  initial: 'idle',
  states: {
    idle: { on: { INITIALIZE: 'loading' } },
    loading: {
      invoke: {
        src: 'loadFlashcardFreezingVisibility',
        onDone: [
          { guard: ({ event }) => event.output.hasFrozen, target: 'hasFrozen' },
          { target: 'hasNotFrozen' },
        ],
        onError: 'cannotShow',
      },
    },
    cannotShow: { type: 'final' },
    hasNotFrozen: { on: { FREEZE_FLASHCARDS: 'freezing' } },
    hasFrozen: { on: { UNFREEZE_FLASHCARDS: 'unfreezing' } },
    freezing: {
      invoke: { src: 'freezeFlashcards', onDone: 'hasFrozen', onError: 'hasNotFrozen' },
    },
    unfreezing: {
      invoke: { src: 'unfreezeFlashcards', onDone: 'hasNotFrozen', onError: 'hasFrozen' },
    },
  },
});
