import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { isLanguagePairCode } from '@tavrel/models';
import type { Cloud } from './cloud';
import { type CloudRequest, decodePathPart, HttpError, type Reply } from './http';
import { drawStrokes } from './media/strokes';

const MAX_SPOKEN_CHARACTERS = 600;
const MAX_PICTURES = 60;

const drawn = (body: string): Reply => ({
  body,
  headers: {
    'cache-control': 'public, max-age=86400',
    'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'",
    'content-type': 'image/svg+xml; charset=utf-8',
  },
});

/**
 * `/media/speech/<language>/<text>` is a recording; `/media/pictures?q=&lang=&page=&limit=` a list
 * of pictures; `/media/pictures/<id>.svg` one of them; `/media/pictures/of/<text>` the best one;
 * `/media/<language pair>/banners/<icon>+<icon>.svg` a wide one.
 */
export const createMediaApi =
  ({ pictures, speech }: Cloud) =>
  async (request: CloudRequest): Promise<Reply | undefined> => {
    if (request.method !== 'GET' && request.method !== 'HEAD') return undefined;
    const [, , area, ...rest] = request.path.split('/').map(decodePathPart);
    if (area === 'speech' && rest.length >= 2) {
      const language = rest[0]!;
      const text = rest
        .slice(1)
        .join('/')
        .replace(/\.wav$/, '')
        .trim();
      if (!speech.isSupported(language)) throw new HttpError(404, 'Nobody here speaks this.');
      if (!/[\p{L}\p{N}]/u.test(text) || text.length > MAX_SPOKEN_CHARACTERS) {
        throw new HttpError(400, 'There is nothing to say, or too much.');
      }
      return {
        body: await speech.speak(language, text),
        headers: { 'cache-control': 'public, max-age=86400', 'content-type': 'audio/wav' },
      };
    }
    if (area === 'strokes') {
      const drawing = drawStrokes(rest.join('/').replace(/\.svg$/, ''));
      if (!drawing) throw new HttpError(404, 'Nobody here writes this.');
      return drawn(drawing);
    }
    // What belongs to one language pair lies under its code, as lessons expect.
    if (isLanguagePairCode(area) && rest[0] === 'banners') {
      const banner = pictures.drawBanner((rest[1] ?? '').replace(/\.svg$/, '').split('+'));
      if (!banner) throw new HttpError(404, 'There is no such picture.');
      return drawn(banner);
    }
    if (area !== 'pictures') return undefined;
    if (rest.length === 0) {
      const { q = '', lang, page, limit } = Object.fromEntries(request.url.searchParams);
      const found = pictures.search(q, {
        language: lang,
        page: Math.max(1, Math.floor(Number(page ?? 1)) || 1),
        limit: Math.min(MAX_PICTURES, Math.max(1, Math.floor(Number(limit ?? 18)) || 18)),
      });
      return { json: found.map((picture) => ({ ...picture, url: request.origin + picture.path })) };
    }
    if (rest[0] === 'LICENSE.txt') {
      const body = await readFile(path.join(__dirname, 'media', 'LICENSE.txt'));
      return { body, headers: { 'content-type': 'text/plain; charset=utf-8' } };
    }
    const id =
      rest[0] === 'of'
        ? pictures.search(rest.slice(1).join('/'), { limit: 1 })[0]?.id
        : rest.join('/').replace(/\.svg$/, '');
    const svg = id && pictures.draw(id);
    if (!svg) throw new HttpError(404, 'There is no such picture.');
    return drawn(svg);
  };
