// Shows every drawing and picture of the app on one page and photographs it:
//   npx tsx dev/artwork/gallery.ts [drawings|pictures|animations] [name part] > then open dist/artwork/*.png
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { build } from 'esbuild';
import { chromium } from 'playwright-core';

const root = resolve(__dirname, '../..');
const out = resolve(root, 'dist/artwork');
/**
 * The kind picks one entry from the table below and names the screenshot; the part is a plain
 * substring filter, so the default of '' matches all names. A filter can only follow a kind, as in
 * "pictures flag".
 */
const [kind = 'drawings', part = ''] = process.argv.slice(2);

/**
 * These file names go into the entry's source as import names, so each must be a valid identifier.
 * The filter looks at the file's name, not at the components the file exports.
 */
const drawingNames = readdirSync(resolve(root, 'src/ui-kit/drawings'))
  .filter(
    (file) => file.endsWith('.tsx') && !['PictureDrawing.tsx', 'RoundFlag.tsx'].includes(file),
  )
  .map((file) => basename(file, '.tsx'))
  .filter((name) => name.includes(part));

/**
 * Animation names need not be valid identifiers, so the entry imports them as a0, a1 and so on, in
 * this order.
 */
const animationNames = readdirSync(resolve(root, 'src/ui-kit/assets/animations'))
  .map((file) => basename(file, '.json'))
  .filter((name) => name.includes(part));

/**
 * Each value is source text that must leave behind `cells`, a list of [name, element] pairs, for
 * the code main appends. Pictures shrink to fit 180 by 150: 379 by 176 gets k = 180 / 379, about
 * 0.47, and shows 180 wide. A width of 0 counts as 180, and a height of 0 is left to the browser.
 * Animations show eight still frames each; share 0.25 of 90 frames stops at 22.5.
 */
const entries: Record<string, string> = {
  drawings: `
    ${drawingNames.map((name) => `import * as ${name} from '#/ui-kit/drawings/${name}';`).join('\n')}
    const modules = { ${drawingNames.join(', ')} };
    const cells = Object.entries(modules).flatMap(([file, parts]) =>
      Object.entries(parts)
        .filter(([name]) => /^[A-Z]/.test(name) && typeof parts[name] === 'function')
        .map(([name, Drawing]) => [name, <Drawing height={110} width={110} completed size={110} number={7} subtitle="complete" />]));`,
  pictures: `
    import { pictures } from '#/images/pictures';
    const cells = Object.keys(pictures).filter((name) => name.includes('${part}')).map((name) => {
      const { width, height } = pictures[name];
      const k = Math.min(180 / (width || 180), 150 / (height || 150));
      return [name, <img src={pictures[name].source()} width={(width || 180) * k} height={height ? height * k : undefined} />];
    });`,
  animations: `
    import lottie from 'lottie-web';
    import { useEffect, useRef } from 'react';
    ${animationNames.map((name, i) => `import a${i} from '../../src/ui-kit/assets/animations/${name}.json';`).join('\n')}
    const Frame = ({ data, share }) => {
      const view = useRef(null);
      useEffect(() => {
        const player = lottie.loadAnimation({ container: view.current, renderer: data.ddd ? 'html' : 'svg', animationData: structuredClone(data), autoplay: false });
        player.addEventListener('DOMLoaded', () => player.goToAndStop((data.op - data.ip) * share, true));
      }, []);
      return <div ref={view} style={{ width: 160, height: (160 * data.h) / data.w, background: '#b9c4d0', overflow: 'hidden', position: 'relative' }} />;
    };
    const cells = [${animationNames.map((_, i) => `a${i}`).join(', ')}].flatMap((data) =>
      [0, 0.12, 0.25, 0.4, 0.55, 0.7, 0.85, 0.98].map((share) => [data.nm + ' ' + share, <Frame data={data} share={share} />]));`,
};

const main = async () => {
  mkdirSync(out, { recursive: true });
  // The entry comes from stdin and has no folder of its own, so resolveDir gives its relative
  // imports a starting point. Web extensions come first so that a .web.tsx file wins over its .tsx
  // neighbour.
  await build({
    stdin: {
      contents: `import { createRoot } from 'react-dom/client';
        ${entries[kind]}
        createRoot(document.getElementById('root')).render(
          cells.map(([name, cell]) => <figure key={name}><div>{cell}</div><figcaption>{name}</figcaption></figure>));`,
      loader: 'tsx',
      resolveDir: __dirname,
    },
    bundle: true,
    outfile: resolve(out, 'gallery.js'),
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web', '#': resolve(root, 'src') },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    loader: { '.png': 'file', '.jpg': 'file', '.gif': 'file', '.webp': 'file', '.js': 'jsx' },
    define: {
      __DEV__: 'false',
      'process.env.NODE_ENV': '"production"',
      global: 'window',
      'process.env': '{}',
    },
    logLevel: 'error',
  });
  // The page loads gallery.js by a relative path, so both must lie in the same folder.
  writeFileSync(
    resolve(out, 'index.html'),
    `<meta charset="utf-8"><style>
      body { margin: 8px; font: 10px sans-serif; background: #fff }
      #root { display: flex; flex-wrap: wrap; gap: 6px }
      figure { margin: 0; padding: 6px; background: #eef1f4; border-radius: 6px; text-align: center }
      figure > div { display: flex; justify-content: center; align-items: center; min-height: 110px }
    </style><div id="root"></div><script src="gallery.js"></script>`,
  );
  // Set CHROMIUM when the browser is installed somewhere else. The page is opened from disk, which
  // is why file access is allowed.
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox', '--allow-file-access-from-files'],
  });
  try {
    const page = await browser.newPage({ viewport: { width: 1400, height: 900 } });
    // An error in the page doesn't fail the run, so without this line a blank screenshot would
    // have no explanation.
    page.on('pageerror', (error) => console.error(error.message));
    await page.goto(`file://${out}/index.html`);
    // Images and animations finish loading after the page itself has loaded; this fixed wait gives
    // them time to appear.
    await page.waitForTimeout(2500);
    // The name depends on the kind alone, so a filtered run overwrites the full picture of the
    // same kind.
    await page.screenshot({ path: resolve(out, `${kind}.png`), fullPage: true });
  } finally {
    await browser.close();
  }
};

void main();
