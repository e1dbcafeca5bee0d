// `npm start` serves the built app; `npm run dev` the same address with live reload.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { buildWhenChanged } from './build.mjs';
import { installMissing, root } from './install.mjs';

/**
 * Port 0 lets the system pick a free port. The promise resolves after the server has closed, so
 * that the caller can take the port over.
 */
const findFreePort = () =>
  new Promise((resolve, reject) => {
    const server = createServer();
    server.once('error', reject);
    server.listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

const children = [];
const stopAll = (signal) => {
  for (const child of children) child.kill(signal);
};

const launch = (args, env = {}) => {
  const child = spawn(process.execPath, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  children.push(child);
  // Neither half is of use without the other.
  child.on('exit', (code) => {
    // Keeps the first code that is not 0. A child ended by a signal has a null code, which counts
    // as 0.
    process.exitCode ||= code ?? 0;
    stopAll('SIGTERM');
  });
};

installMissing();

const cloud = ['--import', 'tsx', 'dev/local-cloud/main.ts'];
if (process.argv.includes('--live')) {
  // Found before either launch, because the bundler listens on this port and the cloud is told of
  // it.
  const port = String(await findFreePort());
  launch(['node_modules/expo/bin/cli', 'start', '--localhost', '--port', port], {
    EXPO_OFFLINE: '1',
    EXPO_PUBLIC_BUILD: process.env.EXPO_PUBLIC_BUILD ?? 'DEV',
  });
  launch(cloud, { TAVREL_BUNDLER_PORT: port });
} else {
  buildWhenChanged();
  launch(cloud);
}

// With a handler, the signal no longer ends this process by itself; it lives on until the children
// are gone.
process.on('SIGINT', () => stopAll('SIGINT'));
process.on('SIGTERM', () => stopAll('SIGTERM'));
