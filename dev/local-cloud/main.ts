import path from 'node:path';
import { startServer } from './server';

const root = path.join(__dirname, '..', '..');
const { env } = process;

const start = async () => {
  const host = env.TAVREL_HOST || '127.0.0.1';
  const server = await startServer({
    host,
    port: Number(env.TAVREL_PORT || 4100),
    dataFolder: path.resolve(root, env.TAVREL_DATA || '.data'),
    appFolder: path.resolve(root, env.TAVREL_APP || 'dist/web'),
    bundlerPort: env.TAVREL_BUNDLER_PORT ? Number(env.TAVREL_BUNDLER_PORT) : undefined,
  });
  const name = host === '127.0.0.1' ? 'localhost' : host;
  console.log(`Tavrel is open at http://${name}:${server.port}`);
  console.log(`Switches, events and mail: http://localhost:${server.port}/control`);

  const stop = () => {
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
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? 'The port is taken: set TAVREL_PORT to another one.' : error);
  process.exit(1);
});
