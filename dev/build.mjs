/*
 * Exports the web app with Expo and skips the work while the sources are the same as last time.
 * The file names and contents are hashed, and the result is compared with a stamp kept inside the
 * finished build. When they differ, a new build grows in a folder under `.cache`, gets its font
 * links and compressed copies, receives the stamp and then takes the place of `dist/web`.
 */
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import { root, run } from './install.mjs';

/**
 * Only a change in these places leads to a new build. Whatever else the output comes to depend on
 * has to be added here, or the old build stays in use.
 */
const SOURCES = [
  'app.json',
  'babel.config.js',
  'dev/build.mjs',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'packages',
  'public',
  'src',
  'tsconfig.json',
];
const COMPRESSED = /\.(css|html|js|json|map|otf|svg|ttf|txt)$/;
const APP = 'dist/web';
const STAMP = '.sources';

/**
 * Gives paths relative to the root, folders opened up to their files, and an empty list for a
 * place that doesn't exist. Tests are left out, so that editing one causes no build.
 */
const listFiles = (place) => {
  const file = path.join(root, place);
  if (!existsSync(file)) return [];
  if (!statSync(file).isDirectory()) return [place];
  return readdirSync(file)
    .filter((name) => name !== 'node_modules' && !/\.test\.tsx?$/.test(name))
    .flatMap((name) => listFiles(path.join(place, name)));
};

/**
 * Sorting keeps the hash independent of the order in which folders are read, and hashing the path
 * too makes a renamed file count as a change.
 */
const describeSources = () => {
  const hash = createHash('sha1');
  for (const file of SOURCES.flatMap(listFiles).sort()) {
    hash.update(file).update(readFileSync(path.join(root, file)));
  }
  return hash.digest('hex');
};

/** What the first screen is written in comes beside the script, not after it. */
const EARLY_FONTS = /figtree-latin-(400|500|700)-normal\.\w+\.woff2$/;

const fetchFontsEarly = (folder) => {
  const page = path.join(root, folder, 'index.html');
  const links = readdirSync(path.join(root, folder), { recursive: true })
    .filter((name) => EARLY_FONTS.test(name))
    .map((name) => {
      const address = `/${name.split(path.sep).join('/')}`;
      return `<link rel="preload" href="${address}" as="font" type="font/woff2" crossorigin />`;
    });
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace('</head>', `${links.join('')}</head>`));
};

const compress = (folder) => {
  for (const name of listFiles(folder).filter((file) => COMPRESSED.test(file))) {
    const file = path.join(root, name);
    const content = readFileSync(file);
    writeFileSync(`${file}.br`, brotliCompressSync(content));
    writeFileSync(`${file}.gz`, gzipSync(content));
  }
};

/** Builds a project for the browser, as its server sends it. */
export const build = (project, output) => {
  const target = path.join(root, output);
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', target, project];
  // It lists hundreds of files.
  run('npx', args, { EXPO_OFFLINE: '1' }, { isQuiet: true });
  // The links go in before compressing, as the `.br` and `.gz` copies of the page would otherwise
  // lack them.
  fetchFontsEarly(output);
  compress(output);
};

/** Makes the browser build in `dist/web` when a source has changed since the last one. */
export const buildWhenChanged = () => {
  const sources = describeSources();
  const stamp = path.join(root, APP, STAMP);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;
  console.log('Building the app for the browser...');
  // The process id keeps two builds that run at once out of each other's folder.
  const next = path.join('.cache', `dist-${process.pid}`);
  // A build that fails leaves the last good one in place.
  build('.', next);
  // The stamp is written last, into the new folder, so it only reaches `dist/web` together with a
  // complete build.
  writeFileSync(path.join(root, next, STAMP), sources);
  mkdirSync(path.dirname(path.join(root, APP)), { recursive: true });
  rmSync(path.join(root, APP), { recursive: true, force: true });
  renameSync(path.join(root, next), path.join(root, APP));
};
