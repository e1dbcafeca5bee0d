/*
 * Turns a list of addresses into one run of playback, reported through `onChange` and `onEnd`.
 * Each run fetches, plays and releases one recording at a time. The runs share `currentPlayer` and
 * `interrupt`, so a new run first ends the old one and frees its player.
 */
import { logFailure } from '#/services/logFailure';
import { getPlayer, type Player, play as playToEnd, release, stop } from './audioManager';

export type PlaybackState = { isPlaying: boolean; hasFailed: boolean };

export const idlePlayback: PlaybackState = { isPlaying: false, hasFailed: false };

type Options = {
  onChange: (state: PlaybackState) => void;
  onEnd: () => void;
};

/**
 * Plays recordings one after another for one button. Only the newest `play` counts: an older one
 * ends silently as soon as there is a newer one or a `stop`.
 */
export const createPlayback = ({ onChange, onEnd }: Options) => {
  let state = idlePlayback;
  let currentPlayer: Player | undefined;
  let interrupt: () => void = () => {};

  const change = (next: PlaybackState) => {
    state = next;
    onChange(next);
  };

  const releaseCurrentPlayer = () => {
    // Emptied before the release, so a second call can't release the same player again.
    const player = currentPlayer;
    currentPlayer = undefined;
    stop(player).catch((error) => logFailure('The sound did not stop', error));
    release(player);
  };

  /** Resolves when the run has ended, whatever ended it. */
  const play = async (urls: readonly string[]): Promise<void> => {
    interrupt();
    releaseCurrentPlayer();
    let isInterrupted = false;
    const interrupted = new Promise<void>((resolve) => {
      interrupt = () => {
        isInterrupted = true;
        resolve();
      };
    });
    change({ isPlaying: true, hasFailed: false });

    const playAll = async () => {
      for (const url of urls) {
        const player = await getPlayer(url);
        // A player that arrives after the interruption was never `currentPlayer`, so it has to be
        // released here.
        if (isInterrupted) {
          release(player);
          return;
        }
        currentPlayer = player;
        await playToEnd(player);
        // By now `currentPlayer` may belong to a newer run.
        if (isInterrupted) return;
        releaseCurrentPlayer();
      }
    };

    // A stopped player leaves `playToEnd` open; without `interrupted` in the race, `play` would
    // never resolve.
    const hasFailed = await Promise.race([
      interrupted,
      playAll().then(
        () => false,
        (error) => {
          logFailure('The sound did not play', error);
          return true;
        },
      ),
    ]);
    if (isInterrupted) return;
    // A failed run still holds its player; a finished one has released each in the loop.
    if (hasFailed) releaseCurrentPlayer();
    change({ isPlaying: false, hasFailed: Boolean(hasFailed) });
    onEnd();
  };

  return {
    play,
    releaseCurrentPlayer,
    isPlaying: () => state.isPlaying,
    stop: () => {
      interrupt();
      releaseCurrentPlayer();
      // An earlier failure stays visible after a stop.
      change({ ...state, isPlaying: false });
    },
    /** Ends for good: nothing is reported any more. */
    cancel: () => {
      interrupt();
      releaseCurrentPlayer();
    },
  };
};

export type Playback = ReturnType<typeof createPlayback>;
