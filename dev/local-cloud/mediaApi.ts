import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { isLanguagePairCode } from '@tavrel/models';
import type { Cloud } from './cloud';
import { type CloudRequest, decodePathPart, HttpError, type Reply } from './http';
import { drawStrokes } from './media/strokes';

const MAX_SPOKEN_CHARACTERS = 600;
const MAX_PICTURES = 60;
const STATIC_FOLDER = path.join(__dirname, 'media', 'static');
const ONE_DAY = { 'cache-control': 'public, max-age=86400' };

type Area = (rest: string[], request: CloudRequest) => Reply | Promise<Reply>;

const drawing = (svg: string | undefined): Reply => {
  if (!svg) throw new HttpError(404, 'There is no such picture.');
  return {
    body: svg,
    headers: {
      ...ONE_DAY,
      'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'",
      'content-type': 'image/svg+xml; charset=utf-8',
    },
  };
};

const withoutEnding = (parts: string[]) => parts.join('/').replace(/\.(svg|wav)$/, '');

const toWhole = (text: string | undefined, fallback: number, most: number) =>
  Math.min(most, Math.max(1, Math.floor(Number(text)) || fallback));

/** Everything below /media; the README lists the addresses. */
export const createMediaApi = ({ pictures, speech }: Cloud) => {
  const videos = new Set(readdirSync(STATIC_FOLDER));

  const listPictures = ({ origin, url }: CloudRequest): Reply => {
    const { q = '', lang, page, limit } = Object.fromEntries(url.searchParams);
    const found = pictures.search(q, {
      language: lang,
      page: toWhole(page, 1, Number.MAX_SAFE_INTEGER),
      limit: toWhole(limit, 18, MAX_PICTURES),
    });
    return { json: found.map((picture) => ({ ...picture, url: origin + picture.path })) };
  };

  const areas: Record<string, Area> = {
    speech: async ([language = '', ...rest]) => {
      const text = withoutEnding(rest).trim();
      if (!speech.isSupported(language)) throw new HttpError(404, 'Nobody here speaks this.');
      if (!/[\p{L}\p{N}]/u.test(text) || text.length > MAX_SPOKEN_CHARACTERS) {
        throw new HttpError(400, 'There is nothing to say, or too much.');
      }
      return {
        body: await speech.speak(language, text),
        headers: { ...ONE_DAY, 'content-type': 'audio/wav' },
      };
    },

    strokes: (rest) => drawing(drawStrokes(withoutEnding(rest))),

    static: async ([name = '']) => {
      if (!videos.has(name)) throw new HttpError(404, 'There is no such video.');
      const body = await readFile(path.join(STATIC_FOLDER, name));
      return { body, headers: { ...ONE_DAY, 'content-type': 'video/mp4' } };
    },

    pictures: async (rest, request) => {
      if (rest.length === 0) return listPictures(request);
      if (rest[0] === 'LICENSE.txt') {
        const body = await readFile(path.join(__dirname, 'media', 'LICENSE.txt'));
        return { body, headers: { 'content-type': 'text/plain; charset=utf-8' } };
      }
      if (rest[0] !== 'of') return drawing(pictures.draw(withoutEnding(rest)));
      const [best] = pictures.search(rest.slice(1).join('/'), { limit: 1 });
      return drawing(best && pictures.draw(best.id));
    },
  };

  return async (request: CloudRequest): Promise<Reply | undefined> => {
    if (request.method !== 'GET' && request.method !== 'HEAD') return undefined;
    const [, , area = '', ...rest] = request.path.split('/').map(decodePathPart);
    // What belongs to one language pair lies under its code, as lessons expect.
    if (isLanguagePairCode(area) && rest[0] === 'banners') {
      return drawing(pictures.drawBanner(withoutEnding(rest.slice(1)).split('+')));
    }
    return Object.hasOwn(areas, area) ? areas[area]!(rest, request) : undefined;
  };
};
