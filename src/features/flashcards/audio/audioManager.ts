import { openSound, type Sound, setPlaybackCategory } from '#/platform/sound';
import { bug } from '#/services/debugTrace';
import { audioCacheIndex } from './audioCacheIndex';
import { getAudioFile, LONGEST_DOWNLOAD_MS } from './getAudioFile';

export type Player = Sound;

const MAX_TRIES = 3;
const TAG = '[AudioManager:doGetPlayer]';

setPlaybackCategory().catch(bug);

const doGetPlayer = async (url: string): Promise<Player> => {
  try {
    return await openSound(await getAudioFile(url));
  } catch (error) {
    bug(TAG, error);
    // Whatever lies on the device is of no use: the next try fetches it afresh.
    audioCacheIndex.remove(url);
    throw error;
  }
};

/** Fetches recordings ahead; one that can't be had is fetched when it is played. */
export const preloadAudioUrls = async (urls: readonly string[]): Promise<void> => {
  await Promise.allSettled(urls.map(getAudioFile));
};

export const getPlayer = async (url: string): Promise<Player> => {
  const start = performance.now();
  for (let tries = 1; ; tries++) {
    try {
      return await doGetPlayer(url);
    } catch (error) {
      // What never came won't come at once the next time either.
      const hasHung = performance.now() - start >= LONGEST_DOWNLOAD_MS;
      if (hasHung || tries === MAX_TRIES) throw error;
      bug(`${TAG} Retrying...`);
    }
  }
};

/** Resolves at the end of the recording, rejects when it breaks off; a stop leaves it open. */
export const play = async (player: Player): Promise<void> => {
  await player.stop();
  await new Promise<void>((resolve, reject) => {
    player.play((isSuccess) => (isSuccess ? resolve() : reject()));
  });
};

export const stop = async (player?: Player): Promise<void> => {
  await player?.stop();
};

export const release = (player?: Player): void => player?.release();
