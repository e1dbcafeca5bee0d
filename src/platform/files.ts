import {
  cacheDirectory,
  copyAsync,
  deleteAsync,
  documentDirectory,
  downloadAsync,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
} from 'expo-file-system/legacy';
import { createTemporaryName, fileNameOnly } from './fileNames';

export type Download = { tempPath: string; status: number; headers: Record<string, string> };

// Paths are plain ("/data/…/photo.jpg"); every function also takes them with "file://" in front.
const toPath = (uri: string) => uri.replace(/^file:\/\//, '');
const toUri = (path: string) => (path.includes('://') ? path : `file://${path}`);

/** Without a slash at its end. */
export const documentsDirectory = toPath(documentDirectory ?? '').replace(/\/$/, '');

export const createTemporaryPath = (extension: string) =>
  `${toPath(cacheDirectory ?? '')}${createTemporaryName(extension)}`;

const makeParent = (path: string) =>
  makeDirectoryAsync(toUri(path).replace(/[^/]*$/, ''), { intermediates: true });

/** Fetches into a new temporary file; any answer of the server counts, also 304 and 404. */
export const downloadFile = async (
  url: string,
  headers: Record<string, string> = {},
): Promise<Download> => {
  const tempPath = createTemporaryPath('download');
  const answer = await downloadAsync(url, toUri(tempPath), { headers });
  return { tempPath, status: answer.status, headers: answer.headers };
};

/** Replaces a file that is already there. */
export const moveFile = async (from: string, to: string): Promise<void> => {
  await makeParent(to);
  await moveAsync({ from: toUri(from), to: toUri(to) });
};

/** Replaces a file that is already there. */
export const copyFile = async (from: string, to: string): Promise<void> => {
  await makeParent(to);
  await copyAsync({ from: toUri(from), to: toUri(to) });
};

/** Removes one file, never a folder; a file that is not there counts as removed. */
export const removeFile = async (path: string): Promise<void> => {
  const info = await getInfoAsync(toUri(path));
  if (info.exists && info.isDirectory) throw new Error(`${path} is a folder`);
  await deleteAsync(toUri(path), { idempotent: true });
};

export const fileExists = async (path: string): Promise<boolean> =>
  (await getInfoAsync(toUri(path))).exists;

/** The MD5 of the content. The service finds a learner's pictures by this text: it stays MD5. */
export const hashFile = async (path: string): Promise<string> => {
  const info = await getInfoAsync(toUri(path), { md5: true });
  if (!info.exists || !info.md5) throw new Error(`There is no file at ${path}`);
  return info.md5;
};

/** What an image view can show: local paths become addresses, addresses stay as they are. */
export const displayUri = (path: string): string => (path.startsWith('/') ? toUri(path) : path);

export { fileNameOnly };
