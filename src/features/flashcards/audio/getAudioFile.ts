import { audioCacheIndex } from './audioCacheIndex';
import { download } from './download';

export const downloadAudioFile = async (url: string, eTag?: string): Promise<string> => {
  const path = await audioCacheIndex.getCacheFilename(url);
  audioCacheIndex.save(url, await download(url, path, eTag));
  return path;
};

/** The local file of a recording, fetched or revalidated first where that is due. */
export const getAudioFile = async (url: string): Promise<string> => {
  const entry = audioCacheIndex.get(url);
  if (!entry) return downloadAudioFile(url);
  if (audioCacheIndex.isExpired(entry)) return downloadAudioFile(url, entry.eTag);
  return audioCacheIndex.getCacheFilename(entry.url);
};
