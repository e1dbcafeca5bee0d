import { rm } from 'node:fs/promises';
import path from 'node:path';
import { HttpError } from './http';
import { writeFileWhole } from './writeFileWhole';

const FOLDERS = ['images', 'audio'];

/** Too long, or below or in the place of something that has the name already. */
const UNUSABLE_NAME = ['ENAMETOOLONG', 'ENOTDIR', 'EEXIST', 'EISDIR'];

/** Types that a browser may show as they are; all else is handed out as plain bytes. */
const CONTENT_TYPES: Record<string, string> = {
  aac: 'audio/aac',
  gif: 'image/gif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  m4a: 'audio/mp4',
  mp3: 'audio/mpeg',
  mp4: 'audio/mp4',
  ogg: 'audio/ogg',
  png: 'image/png',
  wav: 'audio/wav',
  webm: 'audio/webm',
  webp: 'image/webp',
};

/** Names come from requests: nothing in them may reach outside the folder they belong to. */
const toFileName = (name: string) => encodeURIComponent(name).replace(/\./g, '%2E');

export class Files {
  constructor(private readonly folder: string) {}

  locate(storagePath: string) {
    return path.join(this.folder, ...storagePath.split('/').map(toFileName));
  }

  /** A learner reaches "images/<own id>/..." and "audio/<own id>/...", nothing else. */
  assertOwn(learnerId: string, storagePath: string) {
    const [folder, owner, ...rest] = storagePath.split('/');
    if (!FOLDERS.includes(folder!) || owner !== learnerId) {
      throw new HttpError(403, 'This file belongs to somebody else.');
    }
    if (rest.length === 0 || rest.some((part) => !part || part === '.' || part === '..')) {
      throw new HttpError(400, 'That is no file name.');
    }
  }

  async write(storagePath: string, content: Uint8Array) {
    try {
      await writeFileWhole(this.locate(storagePath), content);
    } catch (error) {
      if (!UNUSABLE_NAME.includes((error as NodeJS.ErrnoException).code ?? '')) throw error;
      throw new HttpError(400, 'That is no file name.');
    }
  }

  contentType(storagePath: string) {
    const ending = path.extname(storagePath).slice(1).toLowerCase();
    return CONTENT_TYPES[ending] ?? 'application/octet-stream';
  }

  async removeLearner(learnerId: string) {
    for (const folder of FOLDERS) {
      await rm(this.locate(`${folder}/${learnerId}`), { recursive: true, force: true });
    }
  }
}
