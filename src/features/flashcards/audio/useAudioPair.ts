import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { audioPairMachine } from './audioPairMachine';

/** Plays the item's two recordings when it is first shown and whenever it changes. */
export const useAudioPair = (currentItem: object | undefined) => {
  const [state, send] = useMachine(audioPairMachine);

  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);
  useEffect(() => {
    if (currentItem) send({ type: 'PLAY_BOTH', currentItem });
  }, [send, currentItem]);

  const shouldStop = state.matches('changingWord');
  const onEnd = () => send({ type: 'PLAYBACK_COMPLETE' });
  return {
    /** For the tiles of the two recordings. */
    first: { autoPlay: state.matches('autoPlayingFirst'), shouldStop, onEnd },
    second: { autoPlay: state.matches('autoPlayingSecond'), shouldStop, onEnd },
  };
};
