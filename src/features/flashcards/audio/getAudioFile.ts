import { withTimeLimit } from '#/state/withTimeLimit';
import { audioCacheIndex } from './audioCacheIndex';
import { download } from './download';

export const downloadAudioFile = async (url: string, eTag?: string): Promise<string> => {
  const path = await audioCacheIndex.getCacheFilename(url);
  audioCacheIndex.save(url, await download(url, path, eTag));
  return path;
};

/** A chat or a story waits for its next sentence to be heard or to fail. */
export const LONGEST_DOWNLOAD_MS = 8_000;

/** The local file of a recording, fetched or revalidated first where that is due. */
export const getAudioFile = async (url: string): Promise<string> => {
  const entry = audioCacheIndex.get(url);
  if (!entry || audioCacheIndex.isExpired(entry)) {
    return withTimeLimit(downloadAudioFile(url, entry?.eTag), LONGEST_DOWNLOAD_MS);
  }
  return audioCacheIndex.getCacheFilename(entry.url);
};
