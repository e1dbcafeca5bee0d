/*
 * Gives the browser the file functions that the phones have, with blobs kept under paths in place
 * of real files.
 */
import {
  createTemporaryPath,
  hasFile,
  readBlob,
  removeBlob,
  toPath,
  writeBlob,
} from './browserFiles';
import type { Download } from './files';

export const downloadFile = async (
  url: string,
  headers: Record<string, string> = {},
): Promise<Download> => {
  // The browser's own cache would answer a revalidation itself and hide the 304.
  const response = await fetch(url, { headers, cache: 'no-store' });
  const tempPath = createTemporaryPath('download');
  await writeBlob(tempPath, await response.blob());
  return { tempPath, status: response.status, headers: Object.fromEntries(response.headers) };
};

export const copyFile = async (from: string, to: string) => writeBlob(to, await readBlob(from));

/**
 * Copies first and removes afterwards, so a failed copy leaves the source in place. The paths are
 * compared in their plain form, since one file may be written in two ways, and removing it would
 * then lose the content.
 */
export const moveFile = async (from: string, to: string) => {
  await copyFile(from, to);
  if (toPath(from) !== toPath(to)) await removeBlob(from);
};

export const removeFile = removeBlob;
export const fileExists = hasFile;

export const hashFile = async (path: string) => {
  // The browser's own crypto has no MD5. The library is loaded only when a hash is wanted,
  // alongside the reading of the blob.
  const [{ md5 }, blob] = await Promise.all([import('js-md5'), readBlob(path)]);
  return md5(await blob.arrayBuffer());
};

export { createTemporaryPath, displayUri, documentsDirectory } from './browserFiles';
export { fileNameOnly } from './fileNames';
