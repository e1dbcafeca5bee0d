/*
 * Holds at most one chosen answer in an XState machine whose single state never changes. Choosing
 * the answer already held clears it.
 */
import { assign, setup } from 'xstate';
import type { HowDidYouHearOption } from '../wizard/languageSelectionContext';

/**
 * Another option replaces the held one directly, with no need to clear it first.
 */
export const howDidYouHearMachine = setup({
  types: {
    context: {} as { option?: HowDidYouHearOption },
    events: {} as { type: 'SELECTED_OPTION'; option: HowDidYouHearOption },
  },
}).createMachine({
  id: 'howDidYouHear',
  context: {},
  initial: 'idle',
  states: {
    idle: {
      on: {
        SELECTED_OPTION: {
          actions: assign(({ context, event }) => ({
            option: event.option === context.option ? undefined : event.option,
          })),
        },
      },
    },
  },
});
