// `npm run e2e` walks all ways, `npm run e2e -- links` those of the files with "links" in their name.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { installBrowser } from '../dev/browser.mjs';
import { buildWhenChanged } from '../dev/build.mjs';
import { installMissing, root } from '../dev/install.mjs';

const wanted = process.argv.slice(2);
const files = readdirSync(path.join(root, 'e2e'))
  .filter((name) => name.endsWith('.e2e.ts'))
  .filter((name) => wanted.length === 0 || wanted.some((part) => name.includes(part)));
if (files.length === 0)
  throw new Error(`No file in e2e has "${wanted.join('" or "')}" in its name`);

installMissing();
installBrowser();
buildWhenChanged();
const { status } = spawnSync(
  process.execPath,
  [
    ...['--import', 'tsx', '--test', '--test-concurrency=3'],
    // It repeats at the end what has failed.
    '--test-reporter=spec',
    ...files.map((name) => `e2e/${name}`),
  ],
  { cwd: root, stdio: 'inherit' },
);
process.exitCode = status ?? 1;
