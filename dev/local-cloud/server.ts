/*
 * Puts the local cloud together and runs it as one HTTP server. A request passes the checks on its
 * origin and address, then CORS and the size limit, and then the first route that fits: control,
 * services, sign-in, site, and at last the app itself. Hono goes by the order of registration, so
 * the order of the calls in startServer is part of how it works. Errors thrown on the way end in
 * one handler, which gives them a common JSON form.
 */
import { createServer, type Server } from 'node:http';
import { type AddressInfo, isIP } from 'node:net';
import path from 'node:path';
import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { ZodError } from 'zod';
import { createAppFiles } from './appFiles';
import { createBundlerProxy } from './bundlerProxy';
import { createCloud } from './cloud';
import { createControlApi } from './controlApi';
import { HttpError, originOf } from './http';
import { followDeed } from './learning/followDeeds';
import { createLiveCloud } from './liveCloud';
import { createMediaApi } from './mediaApi';
import { createServiceApi } from './serviceApi';
import { createSignIn } from './signIn';
import { createSite } from './site';

type CloudSettings = {
  host: string;
  port: number;
  dataFolder: string;
  /** The app's browser build. */
  appFolder: string;
  /** With live reload, the app comes from the bundler on this port instead. */
  bundlerPort?: number;
};

const KEEP_ALIVE_MS = 60_000;
/**
 * This is 25 MiB, or 26,214,400 bytes.
 */
const MAX_BODY_BYTES = 25 * 1024 * 1024;
/** All that isn't the app itself. */
const SERVICES = '/:area{api|authorize|blog|cloud|confirm-email|media|method|oauth}/*';

/**
 * The port goes first and the brackets of IPv6 after it: "[::1]:80" becomes "[::1]" and then
 * "::1". Any IP address passes, so devices on the same network can reach the server, but of names
 * only "localhost" does.
 */
const isLocalName = (host: string) => {
  const name = host.replace(/:\d+$/, '').replace(/^\[|\]$/g, '');
  return name === 'localhost' || isIP(name) !== 0;
};

/** Pages of other sites must not act for the learner, whatever name they call this machine by. */
const assertOwnPage = (c: Context) => {
  if (!isLocalName(c.req.header('host') ?? '')) {
    throw new HttpError(403, 'The local cloud is reached as "localhost" or by its IP address.');
  }
  const from = c.req.header('origin');
  const origin = originOf(c);
  // Requests without an Origin header pass, as programs other than browsers often send none.
  if (from === undefined || from === origin) return;
  // A page opened as "localhost" may call the server by its loopback address and the other way
  // round, provided the port is the same. The check with canParse comes first because new URL
  // throws on an origin such as "null".
  const isSameMachine =
    URL.canParse(from) &&
    /^(localhost|127\.0\.0\.1|\[::1\])$/.test(new URL(from).hostname) &&
    new URL(from).port === new URL(origin).port;
  if (!isSameMachine) throw new HttpError(403, `Pages of ${from} may not use this service.`);
};

const assertReadable = (c: Context) => {
  try {
    // The result isn't needed; decoding is tried here because it throws on a broken escape such as
    // "%E0%".
    decodeURIComponent(new URL(c.req.url).pathname);
  } catch {
    throw new HttpError(400, 'The address holds a broken escape.');
  }
};

const answerError = (error: Error, c: Context) => {
  if (error instanceof ZodError) {
    // Only the first issue is told. Its path is joined by dots, so a fault at status and then
    // known reads "status.known".
    const [issue] = error.issues;
    const message = `${issue?.path.join('.') || 'The request'}: ${issue?.message}`;
    return c.json({ statusCode: 400, message }, 400);
  }
  if (error instanceof HttpError) {
    const { status, message, reason } = error;
    return c.json({ statusCode: status, message, reason }, status);
  }
  if (error instanceof URIError) {
    return c.json({ statusCode: 400, message: 'The request holds a broken escape.' }, 400);
  }
  // The caller has gone, so nobody reads this answer, and the failure isn't logged as a fault of
  // the server.
  if (c.req.raw.signal.aborted) return c.body(null, 400);
  console.error(error);
  const message = 'The local cloud has a fault; its terminal shows it.';
  return c.json({ statusCode: 500, message }, 500);
};

const refuseUnknown = (c: Context) => {
  // Thrown rather than returned, so that it takes the same form as other errors.
  throw new HttpError(404, `There is no ${c.req.method} ${c.req.path}.`);
};

export const startServer = async (settings: CloudSettings) => {
  const cloud = createCloud(settings.dataFolder);
  cloud.control.publish();
  const bundler = settings.bundlerPort && createBundlerProxy(settings.bundlerPort);

  const app = new Hono<{ Bindings: HttpBindings }>({ strict: false });
  app.onError(answerError);
  app.use(async (c, next) => {
    assertOwnPage(c);
    assertReadable(c);
    await next();
    // Routes that set their own caching, as for files that may be kept, aren't overruled.
    if (!c.res.headers.has('cache-control')) c.header('cache-control', 'no-store');
  });
  app.use(
    cors({
      // Every origin can be echoed because assertOwnPage has run before and turned other sites
      // away. CORS must stay behind that check.
      origin: (from) => from,
      allowHeaders: ['authorization', 'content-type', 'if-none-match', 'x-correlation-id'],
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      exposeHeaders: ['etag'],
      maxAge: 600,
    }),
    bodyLimit({
      maxSize: MAX_BODY_BYTES,
      onError: () => {
        throw new HttpError(413, 'That is more than this service takes.');
      },
    }),
  );
  // Control stands before the hook below, so its requests don't wait for beforeAnswering. It isn't
  // among the SERVICES either and therefore needs its own refusal of unknown paths.
  app.route('/control', createControlApi(cloud)).all('/control/*', refuseUnknown);
  app.use(SERVICES, async (c, next) => {
    // This is awaited before any service answers; if it throws, the route isn't reached.
    await cloud.control.beforeAnswering(c.req.path);
    await next();
  });
  app.route('/api', await createServiceApi(cloud, followDeed));
  app.route('/cloud', createLiveCloud(cloud));
  app.route('/media', createMediaApi(cloud));
  app.route('/', createSignIn(cloud));
  app.route('/', createSite());
  // Without this, an unknown service path would fall through to the app or the bundler instead of
  // getting a 404.
  app.all(SERVICES, refuseUnknown);
  if (bundler) {
    app.all('*', (c) => {
      // The proxy writes to Node's own response, and the returned constant tells the adapter not
      // to write another.
      bundler.forward(c.env.incoming, c.env.outgoing);
      return RESPONSE_ALREADY_SENT;
    });
  } else {
    app.route('/', createAppFiles(path.resolve(settings.appFolder)));
  }

  const server = createAdaptorServer({ fetch: app.fetch, createServer }) as Server;
  // A busy machine would else close connections just as the next request comes.
  server.keepAliveTimeout = KEEP_ALIVE_MS;
  // Upgrades to WebSocket don't pass through Hono's fetch, so the proxy has to listen for them on
  // the server itself.
  if (bundler) server.on('upgrade', bundler.upgrade);
  await new Promise<void>((resolve, reject) => {
    // A port that is taken is reported as an event, not thrown by listen; this turns it into a
    // rejection for the caller.
    server.once('error', reject);
    server.listen(settings.port, settings.host, resolve);
  });
  // The app can be opened meanwhile.
  setImmediate(() => cloud.pictures.prepare());

  // The port is read from the server, since with port 0 in the settings the system picks a free
  // one.
  return {
    port: (server.address() as AddressInfo).port,
    async close() {
      // New connections are refused first, then the open ones are cut, as kept-alive ones would
      // hold up the closing. The records are closed last, after the server has let go of its
      // connections.
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
      cloud.records.close();
    },
  };
};
