/*
 * Relays plain requests and protocol upgrades to a server on this machine's given port, keeping
 * method, path and headers. Bodies are piped both ways, so nothing is collected in memory first.
 */
import { type IncomingMessage, request as openRequest, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** Hands everything that is the app's to the bundler, so live reload shares the cloud's address. */
export const createBundlerProxy = (port: number) => {
  const options = (raw: IncomingMessage) => ({
    host: '127.0.0.1',
    port,
    method: raw.method,
    path: raw.url,
    headers: raw.headers,
  });
  return {
    forward(raw: IncomingMessage, response: ServerResponse) {
      const forwarded = openRequest(options(raw), (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(response);
      });
      forwarded.on('error', () => {
        // Once headers are out no other status can be sent, so the connection is cut instead.
        if (response.headersSent) response.destroy();
        else response.writeHead(502).end('The bundler is still starting: reload in a moment.');
      });
      raw.pipe(forwarded);
    },

    upgrade(raw: IncomingMessage, socket: Duplex, head: Buffer) {
      const forwarded = openRequest(options(raw));
      const close = () => socket.destroy();
      forwarded.on('error', close);
      // An ordinary response means that the upgrade was declined.
      forwarded.on('response', close);
      forwarded.on('upgrade', (answer, bundler, bundlerHead) => {
        const headers = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}`);
        // The two empty strings yield the blank line that ends the headers.
        socket.write(['HTTP/1.1 101 Switching Protocols', ...headers, '', ''].join('\r\n'));
        socket.write(bundlerHead);
        // Bytes that arrived along with the headers must go ahead of the piped ones.
        bundler.write(head);
        bundler.on('error', close);
        socket.on('error', () => bundler.destroy());
        bundler.pipe(socket).pipe(bundler);
      });
      forwarded.end();
    },
  };
};
