/*
 * Guards the split between texts that load at once and those that load later. It bundles the app
 * in memory with esbuild, follows the static imports from `index.ts` through the metafile, and
 * searches the source of those files for quoted keys of `laterTexts`.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { build, type Metafile } from 'esbuild';
import { dependencies } from '../package.json';

const root = path.join(__dirname, '..');

/** What only happens to be called like a text. */
const otherThings = new Set([
  'ACHIEVEMENTS',
  'BASICS_OF_SPELLING',
  'FLASHCARDS_CREATED',
  'FLASH_TIPS',
  'Masterclass',
  'SELECT_LANGUAGE',
  'WORD_ORDER',
]);

/** Everything that the browser reads before the first screen: what is imported later doesn't count. */
const listFirstFiles = ({ inputs }: Metafile) => {
  const files = new Set(['index.ts']);
  // A Set also visits what is added while it is being walked, so this one loop reaches the imports
  // of imports, and each file once even where they form a circle.
  for (const file of files) {
    for (const { path: imported, kind, external } of inputs[file]?.imports ?? []) {
      if (kind !== 'dynamic-import' && !external) files.add(imported);
    }
  }
  return [...files].filter((file) => !file.startsWith('src/texts/'));
};

test('nothing before the first screen uses a text that comes behind it', async () => {
  const { metafile } = await build({
    absWorkingDir: root,
    entryPoints: ['index.ts'],
    bundle: true,
    write: false,
    metafile: true,
    format: 'esm',
    splitting: true,
    outdir: 'dist',
    external: Object.keys(dependencies).flatMap((name) => [name, `${name}/*`]),
    alias: { '#': './src' },
    define: { __DEV__: 'false' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js'],
    loader: Object.fromEntries(
      ['gif', 'jpg', 'mp3', 'mp4', 'png', 'ttf', 'woff2'].map((type) => [`.${type}`, 'empty']),
    ),
    logLevel: 'silent',
  });
  const { laterTexts } = require('../src/texts/laterTexts') as { laterTexts: object };
  const files = listFirstFiles(metafile);
  // Takes the first part of a quoted key: both 'GREETING' and 'GREETING.title' give GREETING,
  // which is then looked up among the later texts.
  const misplaced = files.flatMap((file) =>
    [...readFileSync(path.join(root, file), 'utf8').matchAll(/['"`]([\w-]+)(?=[.'"`])/g)]
      .filter(([, key]) => key! in laterTexts && !otherThings.has(key!))
      .map(([, key]) => `${key}, used by ${file}, belongs in src/texts/home.ts`),
  );
  // If the walk broke off early, the list of misplaced texts would be empty too and prove nothing.
  expect(files.length).toBeGreaterThan(300);
  expect(misplaced).toEqual([]);
});
