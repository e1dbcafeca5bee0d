/*
 * Ties one playback object to a component: it is made at the first render, reports its state
 * through setState and is cancelled on unmount. An effect compares autoPlay, shouldStop and the
 * recordings with their values at its previous run, and plays or stops on the difference.
 */
import { useEffect, useRef, useState } from 'react';
import { createPlayback, idlePlayback } from './createPlayback';

export type AudioPlaybackProps = {
  autoPlay?: boolean;
  shouldStop?: boolean;
  /** While `autoPlay` is on, any change of it plays again. */
  triggerAutoPlayProp?: unknown;
  onEnd?: () => void;
};

/** The playing of a button's recordings: on demand and by itself, as long as the button is shown. */
export const useAudioPlayback = (
  urls: readonly string[],
  { autoPlay = false, shouldStop = false, triggerAutoPlayProp, onEnd }: AudioPlaybackProps,
) => {
  const [state, setState] = useState(idlePlayback);
  // The playback outlives many renders, so it reads the addresses and onEnd from here and not from
  // the render that made it.
  const latest = useRef({ urls, onEnd });
  latest.current = { urls, onEnd };
  const [playback] = useState(() =>
    createPlayback({ onChange: setState, onEnd: () => latest.current.onEnd?.() }),
  );
  const play = () => playback.play(latest.current.urls);

  // Compared as text, a new array with the same addresses does not play again.
  const audio = JSON.stringify(urls);
  const previous = useRef({ autoPlay: false, audio, shouldStop: false, triggerAutoPlayProp });

  useEffect(() => {
    const before = previous.current;
    previous.current = { autoPlay, audio, shouldStop, triggerAutoPlayProp };
    const hasNewAudio =
      before.audio !== audio || before.triggerAutoPlayProp !== triggerAutoPlayProp;
    if (autoPlay && (!before.autoPlay || hasNewAudio)) {
      void playback.play(latest.current.urls);
    }
    if (shouldStop && !before.shouldStop && playback.isPlaying()) playback.stop();
    if (!autoPlay && before.autoPlay) playback.stop();
  }, [playback, autoPlay, audio, shouldStop, triggerAutoPlayProp]);

  useEffect(() => () => playback.cancel(), [playback]);

  return { state, play, stop: playback.stop, releaseCurrentPlayer: playback.releaseCurrentPlayer };
};
