/*
 * Starts the local cloud from environment variables, prints the addresses where it can be opened,
 * and closes it on SIGINT or SIGTERM. If starting fails, an explanation by error code is printed,
 * or the error itself where there is none, and the process ends with code 1.
 */
import { networkInterfaces } from 'node:os';
import path from 'node:path';
import { startServer } from './server';

const root = path.join(__dirname, '..', '..');
const { env } = process;

/**
 * A relative folder counts from the root of the project, wherever the command was run; an absolute
 * one stays as it is. `||` makes a variable that is set but empty fall back too.
 */
const dataFolder = path.resolve(root, env.TAVREL_DATA || '.data');
const unreadable = `${path.join(dataFolder, 'cloud.db')} can't be read. Put a copy back, or delete it to start afresh.`;

/** By error code: what the learner at the terminal can do about it. */
const explanations: Record<string, string> = {
  EADDRINUSE: 'The port is taken: set TAVREL_PORT to another one.',
  SQLITE_CORRUPT: unreadable,
  SQLITE_NOTADB: unreadable,
};

const listOwnAddresses = () =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address);

const start = async () => {
  const host = env.TAVREL_HOST || '127.0.0.1';
  const server = await startServer({
    host,
    port: Number(env.TAVREL_PORT || 4100),
    dataFolder,
    appFolder: path.resolve(root, env.TAVREL_APP || 'dist/web'),
    bundlerPort: env.TAVREL_BUNDLER_PORT ? Number(env.TAVREL_BUNDLER_PORT) : undefined,
  });
  // These two mean every network interface and are no address to open, so "localhost" is printed,
  // with the machine's own IPv4 addresses for phones.
  const isOpenToAll = host === '0.0.0.0' || host === '::';
  const name = isOpenToAll || host === '127.0.0.1' ? 'localhost' : host;
  console.log(`Tavrel is open at http://${name}:${server.port}`);
  for (const address of isOpenToAll ? listOwnAddresses() : []) {
    console.log(`On a phone in the same network: http://${address}:${server.port}`);
  }
  console.log(`Switches, events and mail: http://localhost:${server.port}/control`);

  const stop = () => {
    // The process ends once closing has settled, with code 1 if it failed.
    server.close().then(
      () => process.exit(0),
      (error) => {
        console.error(error);
        process.exit(1);
      },
    );
  };
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
};

start().catch((error: NodeJS.ErrnoException) => {
  console.error(explanations[error.code ?? ''] ?? error);
  process.exit(1);
});
