import path from 'node:path';
import { build } from 'esbuild';
import { chromium } from 'playwright-core';
import { findBrowser } from '../browser.mjs';

const MAX_RATIO = 1.5;
/** Nobody feels this, and so short times compare badly. */
const NOTHING_MS = 1;
const PAGE = 'http://bench.test/';
const root = path.join(__dirname, '..', '..');
const ASSETS = ['.gif', '.jpg', '.mp3', '.otf', '.png', '.ttf', '.wav', '.woff2'];

/** The page as the app's own bundler would build it, in a second instead of a minute. */
const bundlePage = async () => {
  const { outputFiles } = await build({
    absWorkingDir: root,
    entryPoints: [path.join(__dirname, 'reviewAnswerPage.ts')],
    alias: { 'react-native': 'react-native-web' },
    bundle: true,
    define: {
      'process.env.EXPO_OS': '"web"',
      'process.env.NODE_ENV': '"production"',
      __DEV__: 'false',
    },
    format: 'iife',
    jsx: 'automatic',
    loader: { '.js': 'jsx', ...Object.fromEntries(ASSETS.map((ending) => [ending, 'empty'])) },
    logLevel: 'error',
    mainFields: ['browser', 'module', 'main'],
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.json'],
    write: false,
  });
  return outputFiles[0]!.text;
};

/** From the tap on an answer until the next card is there and the store knows of it. */
export const reviewAnswer = async () => {
  const script = await bundlePage();
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });
  try {
    const page = await browser.newPage();
    await page.route('**/*', (route) =>
      route.request().url() === PAGE
        ? route.fulfill({ contentType: 'text/html', body: '<!doctype html><div id="root"></div>' })
        : route.fulfill({ json: { statusCode: 200, data: {} } }),
    );
    page.on('pageerror', (error) => console.error(error));
    await page.goto(PAGE);
    // The bundler writes the settings in; here there are none.
    await page.evaluate('globalThis.process = { env: {} }');
    await page.addScriptTag({ content: script });
    const [few, many] = await page.evaluate(() =>
      (window as unknown as { measureAnswers: () => Promise<[number, number]> }).measureAnswers(),
    );
    const ratio = many / few;
    return {
      isGood: many <= NOTHING_MS || ratio <= MAX_RATIO,
      result: `an answer among 1,000 cards in ${many.toFixed(3)} ms, among 20 in ${few.toFixed(3)} ms: ${ratio.toFixed(2)} times (at most ${MAX_RATIO}, or any within ${NOTHING_MS} ms)`,
    };
  } finally {
    await browser.close();
  }
};
