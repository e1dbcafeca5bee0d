/*
 * Builds the routes that serve speech, stroke drawings, videos, fonts and pictures. Recordings and
 * files leave through sendFile, drawings through sendDrawing, which also turns a missing drawing
 * into a 404. The routes below a language pair lead to the same helpers as the general ones.
 */
import path from 'node:path';
import { getLearnLanguage, type LanguagePairCode, languagePairCodes } from '@tavrel/models';
import { type Context, Hono } from 'hono';
import type { Cloud } from './cloud';
import { HttpError, originOf, sendFile, withETag } from './http';
import { drawStrokes } from './media/strokes';

const MAX_SPOKEN_CHARACTERS = 600;
const MAX_PICTURES = 60;
const MEDIA_FOLDER = path.join(__dirname, 'media');
const ONE_DAY = { 'cache-control': 'public, max-age=86400' };

/**
 * An empty drawing counts as missing too. The policy lets an SVG that is opened by itself use
 * inline styles, but load nothing and run no scripts.
 */
const sendDrawing = (c: Context, svg: string | undefined) => {
  if (!svg) throw new HttpError(404, 'There is no such picture.');
  return c.body(svg, 200, {
    ...ONE_DAY,
    'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'",
    'content-type': 'image/svg+xml; charset=utf-8',
  });
};

const withoutEnding = (name: string) => name.replace(/\.(svg|wav)$/, '');

/**
 * For the limit, "100" gives 60, "-3" gives 1 and "2.9" gives 2; "0", like a missing or unreadable
 * number, gives the fallback of 18.
 */
const toWhole = (text: string | undefined, fallback: number, most: number) =>
  Math.min(most, Math.max(1, Math.floor(Number(text)) || fallback));

/** Everything below /media; the README lists the addresses. */
export const createMediaApi = ({ pictures, speech }: Cloud) => {
  const api = new Hono();
  // Hono runs handlers in the order of their registration, so this has to come before the routes.
  api.use(withETag);

  const sendSpeech = async (c: Context, language: string, spoken: string) => {
    const text = withoutEnding(spoken).trim();
    if (!speech.isSupported(language)) throw new HttpError(404, 'Nobody here speaks this.');
    // A text needs at least one letter or digit: "?!" is refused. The length is measured without
    // the ending and outer spaces.
    if (!/[\p{L}\p{N}]/u.test(text) || text.length > MAX_SPOKEN_CHARACTERS) {
      throw new HttpError(400, 'There is nothing to say, or too much.');
    }
    const headers = { ...ONE_DAY, 'content-type': 'audio/wav' };
    return sendFile(c, await speech.record(language, text), headers);
  };
  const sendPicture = (c: Context, id: string) => sendDrawing(c, pictures.draw(withoutEnding(id)));

  api.get('/speech/:language/:text{.+}', (c) =>
    sendSpeech(c, c.req.param('language'), c.req.param('text')),
  );

  api.get('/strokes/:text{.+}', (c) =>
    sendDrawing(c, drawStrokes(withoutEnding(c.req.param('text')))),
  );

  api.get('/static/:name{[^/]+\\.mp4}', (c) =>
    sendFile(c, path.join(MEDIA_FOLDER, 'static', path.basename(c.req.param('name'))), ONE_DAY),
  );

  // The pattern admits the two weights that drawPage asks for.
  api.get('/fonts/:name{figtree-latin-(400|700)-normal\\.woff2}', (c) => {
    const file = require.resolve(`@fontsource/figtree/files/${c.req.param('name')}`);
    return sendFile(c, file, ONE_DAY);
  });

  api.get('/pictures', (c) => {
    const { q = '', lang, page, limit } = c.req.query();
    const found = pictures.search(q, {
      language: lang,
      page: toWhole(page, 1, Number.MAX_SAFE_INTEGER),
      limit: toWhole(limit, 18, MAX_PICTURES),
    });
    return c.json(found.map((picture) => ({ ...picture, url: originOf(c) + picture.path })));
  });
  api.get('/pictures/LICENSE.txt', (c) => sendFile(c, path.join(MEDIA_FOLDER, 'LICENSE.txt'), {}));
  api.get('/pictures/of/:text{.+}', (c) => {
    const [best] = pictures.search(c.req.param('text'), { limit: 1 });
    return sendDrawing(c, best && pictures.draw(best.id));
  });
  // This pattern also matches slashes, so the routes for the licence and for "of" must be
  // registered before it.
  api.get('/pictures/:id{.+}', (c) => sendPicture(c, c.req.param('id')));

  // What belongs to one language pair lies under its code, as lessons expect.
  const ofPair = `/:pair{${languagePairCodes.join('|')}}` as const;
  // The cast holds because the route matches nothing but the known pair codes.
  api.get(`${ofPair}/speech/:text{.+}`, (c) => {
    const pair = c.req.param('pair') as LanguagePairCode;
    return sendSpeech(c, getLearnLanguage(pair), c.req.param('text'));
  });
  api.get(`${ofPair}/pictures/:id`, (c) => sendPicture(c, c.req.param('id')));
  // "dog+cat.svg" asks for a banner of "dog" and "cat".
  api.get(`${ofPair}/banners/:icons`, (c) =>
    sendDrawing(c, pictures.drawBanner(withoutEnding(c.req.param('icons')).split('+'))),
  );
  return api;
};
