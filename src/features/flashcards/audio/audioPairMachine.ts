import isEqual from 'fast-deep-equal';
import { assign, setup } from 'xstate';

const PAUSE_MS = 50;

type AudioPairEvent =
  | { type: 'INITIALIZE'; send: (event: AudioPairEvent) => void }
  | { type: 'PLAY_BOTH'; currentItem: object }
  | { type: 'BEGIN_PLAYING_BOTH' }
  | { type: 'PLAYBACK_COMPLETE' };

type Context = {
  currentItem?: object;
  send?: (event: AudioPairEvent) => void;
};

/** Plays the two recordings of an item one after the other, anew for each new item. */
export const audioPairMachine = setup({
  types: { context: {} as Context, events: {} as AudioPairEvent },
}).createMachine({
  id: 'audioPairMachine',
  initial: 'idle',
  context: {},
  on: {
    PLAY_BOTH: {
      guard: ({ context, event }) => !isEqual(event.currentItem, context.currentItem),
      target: '.changingWord',
      actions: assign(({ event }) => ({ currentItem: event.currentItem })),
    },
  },
  states: {
    idle: {
      on: { INITIALIZE: { actions: assign(({ event }) => ({ send: event.send })) } },
    },
    // Whatever still plays for the item before is stopped in this state.
    changingWord: {
      entry: ({ context: { send } }) => {
        if (!send) throw new Error('send not set');
        setTimeout(() => send({ type: 'BEGIN_PLAYING_BOTH' }), PAUSE_MS);
      },
      on: { BEGIN_PLAYING_BOTH: 'autoPlayingFirst' },
    },
    autoPlayingFirst: { on: { PLAYBACK_COMPLETE: 'autoPlayingSecond' } },
    autoPlayingSecond: { on: { PLAYBACK_COMPLETE: 'idle' } },
  },
});
