/*
 * Keeps a set of chosen reasons in a machine with one state. Each event hands the current set to
 * toggle, and the set it returns becomes the new context.
 */
import { assign, setup } from 'xstate';
import type { LearnReasons } from '../wizard/languageSelectionContext';
import { toggle } from './toggle';

export type LearnReason = LearnReasons[number];

/**
 * The starting set belongs to the machine definition, so it must not be changed in place; toggle
 * copies it.
 */
export const learnReasonsMachine = setup({
  types: {
    context: {} as { learnReasons: ReadonlySet<LearnReason> },
    events: {} as { type: 'TOGGLE_REASON'; learnReason: LearnReason },
  },
}).createMachine({
  id: 'learnReasonsMachineState',
  context: { learnReasons: new Set<LearnReason>() },
  initial: 'idle',
  states: {
    idle: {
      on: {
        TOGGLE_REASON: {
          actions: assign(({ context, event }) => ({
            learnReasons: toggle(context.learnReasons, event.learnReason),
          })),
        },
      },
    },
  },
});
