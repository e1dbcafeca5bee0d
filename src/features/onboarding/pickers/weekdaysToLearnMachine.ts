/*
 * Keeps the chosen weekdays as a set in a machine with one state, where an event adds or removes
 * one day through toggle.
 */
import type { Weekday } from '@tavrel/models';
import { assign, setup } from 'xstate';
import { toggle } from './toggle';

/**
 * The set keeps the order of picking, so a day removed and added again moves to the end.
 */
export const weekdaysToLearnMachine = setup({
  types: {
    context: {} as { weekdays: ReadonlySet<Weekday> },
    events: {} as { type: 'TOGGLE_WEEKDAY'; weekday: Weekday },
  },
}).createMachine({
  context: { weekdays: new Set<Weekday>() },
  initial: 'idle',
  states: {
    idle: {
      on: {
        TOGGLE_WEEKDAY: {
          actions: assign(({ context, event }) => ({
            weekdays: toggle(context.weekdays, event.weekday),
          })),
        },
      },
    },
  },
});
