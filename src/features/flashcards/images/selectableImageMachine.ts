import { setup } from 'xstate';

type Event = { type: 'LOAD_NEW_IMAGE' | 'LOAD_SUCCESS' | 'LOAD_ERROR' };

/** How the picture of a tile to choose is coming along. */
export const selectableImageMachine = setup({ types: { events: {} as Event } }).createMachine({
  id: 'selectableImageMachine',
  initial: 'loading',
  on: { LOAD_NEW_IMAGE: '.loading' },
  states: {
    loading: { on: { LOAD_SUCCESS: 'loaded', LOAD_ERROR: 'failedToLoad' } },
    loaded: {},
    failedToLoad: { on: { LOAD_SUCCESS: 'loaded' } },
  },
});
