import { existsSync } from 'node:fs';
import path from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { setFileTag, withETag } from './http';

/** The bundler writes a hash of the content into these names. */
const isNamedByContent = (file: string) => /[-.][0-9a-f]{32}\./.test(path.basename(file));

const setCaching = (file: string, c: Context) => {
  setFileTag(c, file);
  c.header(
    'cache-control',
    isNamedByContent(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
  );
};

/** Serves the app's browser build; every address that is no file is a place within the app. */
export const createAppFiles = (folder: string) => {
  const files = new Hono();
  const startPage = path.join(folder, 'index.html');
  // The build puts a compressed copy beside each text file.
  const options = { precompressed: true, onFound: setCaching };

  files.use(withETag);
  files.get('*', async (c, next) => {
    if (existsSync(startPage)) return next();
    return c.text('The app is not built yet: "npm start" builds it.', 503);
  });
  files.get('/:path{.+\\.[^/]+}', (c, next) =>
    serveStatic({ ...options, root: folder, allowPercentInPath: true })(c, next),
  );
  files.get('/:path{.+\\.[^/]+}', (c) => c.text('There is no such file.', 404));
  files.get('*', serveStatic({ ...options, path: startPage }));
  return files;
};
