import { openBrowserDatabase } from './browserDatabase';
import { createTemporaryName } from './fileNames';

/**
 * The browser's file system: blobs by path. Documents last, in the browser's database; temporary
 * files live as long as the page. The blobs' handles are read once at the start, since image views
 * need an address at once; the contents stay on the disk.
 */
export const documentsDirectory = '/documents';

const documents = openBrowserDatabase<Blob>('phone-files');
const blobs = new Map<string, Blob>();
const urls = new Map<string, string>();

export const toPath = (uri: string) => uri.replace(/^file:\/\//, '');
export const createTemporaryPath = (extension: string) => `/tmp/${createTemporaryName(extension)}`;

/** Resolves when the stored files are known, so that `displayUri` finds them. */
export const filesReady: Promise<void> = documents
  .getAllKeys()
  .then((paths) =>
    Promise.all(
      paths.map(async (path) => {
        const blob = await documents.getItem(path);
        if (blob) blobs.set(path, blob);
      }),
    ),
  )
  .then(
    () => undefined,
    (error) => console.error('The stored files could not be read', error),
  );

const keep = (path: string, blob: Blob | undefined) => {
  const url = urls.get(path);
  if (url) URL.revokeObjectURL(url);
  urls.delete(path);
  if (blob) blobs.set(path, blob);
  else blobs.delete(path);
};

const isLasting = (path: string) => path.startsWith(`${documentsDirectory}/`);

export const hasFile = async (uri: string) => {
  await filesReady;
  return blobs.has(toPath(uri));
};

export const readBlob = async (uri: string): Promise<Blob> => {
  await filesReady;
  const blob = blobs.get(toPath(uri));
  if (!blob) throw new Error(`There is no file at ${uri}`);
  return blob;
};

export const writeBlob = async (uri: string, blob: Blob) => {
  await filesReady;
  const path = toPath(uri);
  if (isLasting(path)) await documents.setItem(path, blob);
  keep(path, blob);
};

export const removeBlob = async (uri: string) => {
  await filesReady;
  const path = toPath(uri);
  if (isLasting(path)) await documents.removeItem(path);
  keep(path, undefined);
};

/** An address for `<img>` and the like; anything that is no known file stays as it is. */
export const displayUri = (uri: string): string => {
  const path = toPath(uri);
  const blob = blobs.get(path);
  if (!blob) return uri;
  const url = urls.get(path) ?? URL.createObjectURL(blob);
  urls.set(path, url);
  return url;
};
