import { buildSettings } from '#/platform/buildSettings';
import { documentsDirectory } from '#/platform/files';
import { type AudioCacheEntry, removeCacheEntry, saveCacheEntry } from '#/state/audioCache';
import { store } from '#/state/store';

const STALE_AFTER_MS = Number(buildSettings.AUDIO_CACHE_STALE_MINUTES || 60) * 60_000;

/** Which recordings lie on the device, and when each was last known to be the newest. */
export const audioCacheIndex = {
  /** Always the same for one address: the name is never stored. */
  getCacheFilename: async (url: string): Promise<string> => {
    const { md5 } = await import('js-md5');
    return `${documentsDirectory}/${md5(url)}.mp3`;
  },

  get: (url: string): AudioCacheEntry | undefined => store.getState().audio.cache[url],

  save: (url: string, eTag?: string): AudioCacheEntry => {
    const entry = { url, eTag, lastChecked: new Date() };
    store.dispatch(saveCacheEntry(entry));
    return entry;
  },

  remove: (url: string): void => {
    store.dispatch(removeCacheEntry(url));
  },

  isExpired: ({ lastChecked }: AudioCacheEntry): boolean =>
    new Date(lastChecked).getTime() + STALE_AFTER_MS < Date.now(),
};
