import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import path from 'node:path';
import { run } from './install.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isExecutable = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser named in `CHROMIUM`, else the first Chromium on the path. */
export const findBrowser = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name))).find(
    isExecutable,
  );
};

const canInstall = () => existsSync('/etc/debian_version') && process.getuid?.() === 0;

/** Makes sure that there is a browser to walk the app in. */
export const installBrowser = () => {
  if (findBrowser()) return;
  if (!canInstall()) {
    console.error('Install Chromium, or set CHROMIUM to the path of one, and start again.');
    process.exit(1);
  }
  console.log('Installing Chromium...');
  spawnSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
  run('apt-get', ['install', '-y', '-qq', 'chromium'], { DEBIAN_FRONTEND: 'noninteractive' });
};
