import { downloadFile, moveFile, removeFile } from '#/platform/files';
import { bug } from '#/services/debugTrace';

const TAG = '[AudioDownloader:downloadFile]';

/** Fetches the recording unless the server still has the version of the ETag; gives the new ETag. */
export const download = async (
  url: string,
  path: string,
  eTag?: string,
): Promise<string | undefined> => {
  const requestHeaders: Record<string, string> = eTag ? { 'If-None-Match': eTag } : {};
  const { tempPath, status, headers } = await downloadFile(url, requestHeaders);
  bug(TAG, url, requestHeaders, status);
  if (status === 200) {
    await moveFile(tempPath, path);
    bug(TAG, 'File successfully downloaded to', path);
  } else {
    await removeFile(tempPath);
  }
  if (status >= 400) throw new Error(`Failed to download file. Status Code: ${status}`);
  return Object.entries(headers).find(([name]) => name.toLowerCase() === 'etag')?.[1];
};
