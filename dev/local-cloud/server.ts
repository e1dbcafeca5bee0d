import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo, isIP } from 'node:net';
import path from 'node:path';
import { ZodError } from 'zod';
import { createAppFiles } from './appFiles';
import { createBundlerProxy } from './bundlerProxy';
import { createCloud } from './cloud';
import { createControlApi } from './controlApi';
import { CloudRequest, HttpError, type Reply, send } from './http';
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

const CORS_HEADERS = {
  'access-control-allow-headers': 'authorization, content-type, if-none-match, x-correlation-id',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
  'access-control-expose-headers': 'etag',
  'access-control-max-age': '600',
  vary: 'origin',
};

const isLocalName = (host: string) => {
  const name = host.replace(/:\d+$/, '').replace(/^\[|\]$/g, '');
  return name === 'localhost' || isIP(name) !== 0;
};

/** Pages of other sites must not act for the learner, whatever name they call this machine by. */
const findFault = ({ raw, origin }: CloudRequest) => {
  if (!isLocalName(raw.headers.host ?? '')) {
    return 'The local cloud is reached as "localhost" or by its IP address.';
  }
  const from = raw.headers.origin;
  if (from === undefined || from === origin) return undefined;
  const isSameMachine =
    URL.canParse(from) &&
    /^(localhost|127\.0\.0\.1|\[::1\])$/.test(new URL(from).hostname) &&
    new URL(from).port === new URL(origin).port;
  return isSameMachine ? undefined : `Pages of ${from} may not use this service.`;
};

const toErrorReply = (error: unknown): Reply => {
  if (error instanceof ZodError) {
    const [issue] = error.issues;
    const message = `${issue?.path.join('.') || 'The request'}: ${issue?.message}`;
    return { status: 400, json: { statusCode: 400, message } };
  }
  if (error instanceof HttpError) {
    const { status, message, reason } = error;
    return { status, json: { statusCode: status, message, reason } };
  }
  console.error(error);
  const message = 'The local cloud has a fault; its terminal shows it.';
  return { status: 500, json: { statusCode: 500, message } };
};

export const startServer = async (settings: CloudSettings) => {
  const cloud = createCloud(settings.dataFolder);
  await cloud.control.publish();
  const serviceApi = await createServiceApi(cloud);
  const signIn = createSignIn(cloud);
  const liveCloud = createLiveCloud(cloud);
  const mediaApi = createMediaApi(cloud);
  const controlApi = createControlApi(cloud);
  const site = createSite();
  const appFiles = createAppFiles(path.resolve(settings.appFolder));
  const bundler = settings.bundlerPort && createBundlerProxy(settings.bundlerPort);

  const areas: Record<
    string,
    (request: CloudRequest, signal: AbortSignal) => Promise<Reply | undefined>
  > = {
    api: serviceApi,
    authorize: signIn,
    blog: site,
    cloud: liveCloud,
    'confirm-email': signIn,
    control: controlApi,
    media: mediaApi,
    method: site,
    oauth: signIn,
  };

  const answer = async (request: CloudRequest, signal: AbortSignal): Promise<Reply> => {
    if (request.method === 'OPTIONS') return { status: 204 };
    const area = request.path.split('/')[1] ?? '';
    const handle = Object.hasOwn(areas, area) ? areas[area] : undefined;
    if (!handle) return appFiles(request);
    if (area !== 'control') await cloud.control.beforeAnswering(request.path);
    const reply = await handle(request, signal);
    await cloud.records.settled();
    if (!reply) throw new HttpError(404, `There is no ${request.method} ${request.path}.`);
    return reply;
  };

  const handle = async (raw: IncomingMessage, response: ServerResponse) => {
    let request: CloudRequest;
    try {
      request = new CloudRequest(raw);
    } catch {
      response.writeHead(400).end();
      return;
    }
    if (bundler && !Object.hasOwn(areas, request.path.split('/')[1] ?? '')) {
      bundler.forward(raw, response);
      return;
    }
    const gone = new AbortController();
    response.on('close', () => gone.abort());
    const fault = findFault(request);
    const reply = fault
      ? toErrorReply(new HttpError(403, fault))
      : await answer(request, gone.signal).catch(toErrorReply);
    if (response.destroyed) return;
    const from = raw.headers.origin;
    if (from && !fault) {
      reply.headers = { ...CORS_HEADERS, 'access-control-allow-origin': from, ...reply.headers };
    }
    send(request, response, reply);
  };

  const server = createServer((raw, response) => {
    handle(raw, response).catch((error) => {
      console.error(error);
      response.destroy();
    });
  });
  if (bundler) server.on('upgrade', bundler.upgrade);
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(settings.port, settings.host, resolve);
  });

  return {
    port: (server.address() as AddressInfo).port,
    async close() {
      server.close();
      server.closeAllConnections();
      await cloud.records.settled();
    },
  };
};
