/*
 * Moves files between the device and cloud storage. Both directions get the address and session
 * headers from the cloud client and run inside the shared transfer wrapper.
 */
import { File, UploadType } from 'expo-file-system';
import { storageTarget } from './cloudClient';
import { type TransferResult, transferResult } from './transferResult';

const localFile = (path: string) => new File(path.startsWith('file:') ? path : `file://${path}`);

/** Stores the local file under the storage path. */
export const upload = (localPath: string, storagePath: string): Promise<TransferResult> =>
  transferResult(async () => {
    const { url, headers } = await storageTarget(storagePath);
    const file = localFile(localPath);
    const { status } = await file.upload(url, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers: { 'Content-Type': file.type || 'application/octet-stream', ...headers },
    });
    // An error status has to be thrown here to count as a failed transfer.
    if (status < 200 || status > 299) throw new Error(`The cloud answered ${status}`);
  });

/** Writes the stored file to the local path, replacing what is there. */
export const download = (localPath: string, storagePath: string): Promise<TransferResult> =>
  transferResult(async () => {
    const { url, headers } = await storageTarget(storagePath);
    // Without `idempotent`, a file already at the local path would make the download fail.
    await File.downloadFileAsync(url, localFile(localPath), { headers, idempotent: true });
  });
