import { mkdir, open, rename } from 'node:fs/promises';
import path from 'node:path';

const syncFolder = async (folder: string) => {
  const handle = await open(folder, 'r');
  try {
    await handle.sync();
  } finally {
    await handle.close();
  }
};

/** A reader sees the old file or the new one, never a half, even after a kill in the middle. */
export const writeFileWhole = async (file: string, content: Uint8Array) => {
  const folder = path.dirname(file);
  const unfinished = `${file}.${process.pid}.new`;
  await mkdir(folder, { recursive: true });
  const handle = await open(unfinished, 'w');
  try {
    await handle.writeFile(content);
    await handle.sync();
  } finally {
    await handle.close();
  }
  await rename(unfinished, file);
  if (process.platform !== 'win32') await syncFolder(folder);
};
