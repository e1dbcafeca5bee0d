import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { type CloudRequest, decodePathPart, type Reply } from './http';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.m4a': 'audio/mp4',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/** The build puts these beside each text file. */
const ENCODINGS = [
  ['br', '.br'],
  ['gzip', '.gz'],
] as const;

/** The bundler writes a hash of the content into these names. */
const isNamedByContent = (file: string) => /[-.][0-9a-f]{32}\./.test(path.basename(file));

/** Serves the app's browser build; every address that is no file is a place within the app. */
export const createAppFiles =
  (folder: string) =>
  async (request: CloudRequest): Promise<Reply> => {
    const wanted = path.normalize(decodePathPart(request.path));
    const inFolder = path.join(folder, wanted);
    const isInside = inFolder.startsWith(folder + path.sep) && !wanted.includes('\0');
    const isFile = isInside && path.extname(wanted) !== '' && existsSync(inFolder);
    if (!isFile && path.extname(wanted) !== '') {
      return {
        status: 404,
        body: 'There is no such file.',
        headers: { 'content-type': 'text/plain' },
      };
    }
    const file = isFile ? inFolder : path.join(folder, 'index.html');
    if (!existsSync(file)) {
      const body = 'The app is not built yet: "npm start" builds it.';
      return { status: 503, body, headers: { 'content-type': 'text/plain' } };
    }
    const accepted = request.header('accept-encoding') ?? '';
    const encoding = request.header('range')
      ? undefined
      : ENCODINGS.find(([name, ending]) => accepted.includes(name) && existsSync(file + ending));
    const headers: Record<string, string> = {
      'cache-control': isNamedByContent(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      'content-type': CONTENT_TYPES[path.extname(file)] ?? 'application/octet-stream',
      vary: 'accept-encoding',
    };
    if (encoding) headers['content-encoding'] = encoding[0];
    return { body: await readFile(file + (encoding?.[1] ?? '')), headers };
  };
