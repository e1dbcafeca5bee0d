import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

export const root = path.dirname(import.meta.dirname);

/** `isQuiet` keeps what the command says to itself unless it fails. */
export const run = (command, args, env = {}, { isQuiet = false } = {}) => {
  const { status, error, stdout } = spawnSync(command, args, {
    cwd: root,
    stdio: ['inherit', isQuiet ? 'pipe' : 'inherit', 'inherit'],
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
  });
  if (error) throw error;
  if (status !== 0) {
    if (stdout) process.stdout.write(stdout);
    console.error(`"${command} ${args.join(' ')}" has failed.`);
    process.exit(status ?? 1);
  }
};

const readPackages = (file) => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;

const isAllInstalled = () => {
  // npm writes this list of what it has installed.
  const listFile = 'node_modules/.package-lock.json';
  if (!existsSync(path.join(root, listFile))) return false;
  const installed = readPackages(listFile);
  return Object.entries(readPackages('package-lock.json')).every(
    ([place, wanted]) =>
      !place.startsWith('node_modules/') ||
      wanted.link ||
      wanted.optional ||
      wanted.devOptional ||
      installed[place]?.version === wanted.version,
  );
};

/** Installs the packages that the lock file names, when any of them is missing. */
export const installMissing = () => {
  if (isAllInstalled()) return;
  console.log('Installing packages...');
  const isFresh = !existsSync(path.join(root, 'node_modules'));
  run('npm', [isFresh ? 'ci' : 'install', '--no-audit', '--no-fund', '--loglevel=error']);
};
