/*
 * Moves files between the browser's file store and cloud storage, with `fetch` in both directions
 * and the cloud client's address and headers.
 */
import { readBlob, writeBlob } from './browserFiles';
import { storageTarget } from './cloudClient';
import { type TransferResult, transferResult } from './transferResult';

const transfer = async (storagePath: string, init?: RequestInit) => {
  const { url, headers } = await storageTarget(storagePath);
  const answer = await fetch(url, { ...init, headers });
  // `fetch` resolves for a 404 or 500 too, so these are turned into errors here.
  if (!answer.ok) throw new Error(`The cloud answered ${answer.status}`);
  return answer;
};

export const upload = (localPath: string, storagePath: string): Promise<TransferResult> =>
  transferResult(async () => {
    // The blob is read first, so a missing local file fails before any request goes out.
    await transfer(storagePath, { method: 'PUT', body: await readBlob(localPath) });
  });

export const download = (localPath: string, storagePath: string): Promise<TransferResult> =>
  transferResult(async () => {
    const answer = await transfer(storagePath);
    // The whole body arrives before the write, so a broken download leaves the existing file as it
    // was.
    await writeBlob(localPath, await answer.blob());
  });
