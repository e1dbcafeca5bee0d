import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { displayUri, fileExists } from './files';

export type Sound = {
  /** In milliseconds. */
  duration: number;
  getPosition: () => number;
  /**
   * Plays from the start. `onEnd` is called once, at the end (true) or when playing fails (false),
   * and never after a stop, a release or a newer `play`.
   */
  play: (onEnd?: (isSuccess: boolean) => void) => void;
  stop: () => Promise<void>;
  release: () => void;
};

const OPEN_TIMEOUT_MS = 10_000;

/** Sound also with the silent switch on, and beside the sound of other apps. */
export const setPlaybackCategory = (): Promise<void> =>
  setAudioModeAsync({
    allowsRecording: false,
    playsInSilentMode: true,
    interruptionMode: 'mixWithOthers',
  });

const openPlayer = (path: string) => {
  const player = createAudioPlayer({ uri: displayUri(path) }, { updateInterval: 50 });
  return new Promise<typeof player>((resolve, reject) => {
    const settle = (error?: Error) => {
      clearTimeout(timer);
      subscription.remove();
      if (error) player.remove();
      if (error) reject(error);
      else resolve(player);
    };
    const timer = setTimeout(() => settle(new Error(`${path} did not open`)), OPEN_TIMEOUT_MS);
    const subscription = player.addListener('playbackStatusUpdate', (status) => {
      if (status.error) settle(new Error(status.error));
      else if (status.isLoaded) settle();
    });
    if (player.isLoaded) settle();
  });
};

/** Opens a local file; rejects when there is none or it holds no sound. */
export const openSound = async (path: string): Promise<Sound> => {
  if (path.startsWith('/') && !(await fileExists(path))) {
    throw new Error(`There is no file at ${path}`);
  }
  const player = await openPlayer(path);
  let newestPlay = 0;
  let endListener: { remove: () => void } | undefined;

  const forgetPlay = () => {
    newestPlay += 1;
    endListener?.remove();
    endListener = undefined;
  };

  return {
    duration: player.duration * 1000,
    getPosition: () => player.currentTime * 1000,
    play(onEnd) {
      forgetPlay();
      const thisPlay = newestPlay;
      const end = (isSuccess: boolean) => {
        if (thisPlay !== newestPlay) return;
        forgetPlay();
        onEnd?.(isSuccess);
      };
      player.seekTo(0).then(
        () => {
          if (thisPlay !== newestPlay) return;
          endListener = player.addListener('playbackStatusUpdate', (status) => {
            if (status.error) end(false);
            else if (status.didJustFinish) end(true);
          });
          player.play();
        },
        () => end(false),
      );
    },
    async stop() {
      forgetPlay();
      player.pause();
      await player.seekTo(0);
    },
    release() {
      forgetPlay();
      player.remove();
    },
  };
};
