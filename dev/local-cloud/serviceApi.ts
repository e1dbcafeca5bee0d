import { readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { isLanguagePairCode, type LanguagePairCode } from '@tavrel/models';
import { DateTime } from 'luxon';
import type { Learner } from './accounts';
import type { Cloud } from './cloud';
import { type CloudRequest, decodePathPart, HttpError, type Reply } from './http';
import type { Records } from './recordStore';
import { createRouter } from './router';

export type ServiceContext = {
  cloud: Cloud;
  learner: Learner;
  /** The pair in the path; "" on account-wide paths, whose handlers have no use for it. */
  langPairCode: LanguagePairCode;
  params: Record<string, string>;
  query: Record<string, string>;
  /** The entries of a list in the query. */
  queryList: (name: string) => string[];
  /** As the app sent it: check it with a schema; a failed `parse` is answered with 400. */
  body: Record<string, unknown>;
  /** The learner's own clock, with the learner's offset: days, streaks and due dates go by it. */
  now: DateTime<true>;
  /** The learner's records for the pair in the path, or account-wide where there is none. */
  store: <Value>(name: string) => Records<Value>;
  /** The learner's account-wide records, from any path. */
  accountStore: <Value>(name: string) => Records<Value>;
  /** A full address for the app, from a path of this server such as "/media/...". */
  link: (path: string) => string;
};

export type ServiceRoute = {
  method: 'GET' | 'POST' | 'DELETE';
  /** A prefix and an entry of `PATH`. */
  path: string;
  /** What it gives travels as `data`; an `HttpError` becomes the error answer. */
  handler: (context: ServiceContext) => unknown;
};

/** Each file in `routes/` exports its `routes`; putting it there is all it takes. */
const loadRoutes = async () => {
  const folder = path.join(__dirname, 'routes');
  const files = readdirSync(folder).filter((name) => /^(?!.*\.test\.)\w+\.ts$/.test(name));
  const modules = await Promise.all(
    files.map((name) => import(pathToFileURL(path.join(folder, name)).href)),
  );
  return modules.flatMap((module, index) => {
    const routes = module.routes ?? module.default?.routes;
    if (!routes) throw new Error(`routes/${files[index]} exports no "routes"`);
    return routes as ServiceRoute[];
  });
};

const readClock = (text: unknown) => {
  const time = DateTime.fromISO(typeof text === 'string' ? text : '', { setZone: true });
  return time.isValid ? time : DateTime.now();
};

export const createServiceApi = async (cloud: Cloud) => {
  const findRoute = createRouter(await loadRoutes());

  return async (request: CloudRequest): Promise<Reply> => {
    const { maintenance, forceUpgrade } = cloud.control.state;
    if (maintenance) throw new HttpError(503, 'The service is being looked after.');
    const servicePath = request.path.replace(/^\/api/, '') || '/';
    if (servicePath === '/') return { json: { statusCode: 200, data: 'ok' } };
    if (forceUpgrade) throw new HttpError(403, 'This app is too old.', 'FORCE_UPGRADE');

    const match = findRoute(
      request.method,
      servicePath,
      (params) => params.langPairCode === undefined || isLanguagePairCode(params.langPairCode),
    );
    const learnerId = cloud.tokens.check(request.bearer, 'access', 'id');
    const learner = cloud.accounts.find(learnerId);
    if (!learner) throw new HttpError(401, 'This account no longer exists.');
    if (!match) throw new HttpError(404, `There is no ${request.method} ${servicePath}.`);

    const { local_time: queryTime, ...query } = Object.fromEntries(request.url.searchParams);
    const { local_time: bodyTime, ...body } = request.method === 'POST' ? await request.json() : {};
    const params = Object.fromEntries(
      Object.entries(match.params).map(([name, value]) => [name, decodePathPart(value)]),
    );
    const langPairCode = (params.langPairCode ?? '') as LanguagePairCode;
    const accountStore = <Value>(name: string) =>
      cloud.learnerRecords<Value>(learnerId, 'account', name);
    const data = await match.route.handler({
      cloud,
      learner,
      langPairCode,
      params,
      query,
      queryList: (name) => request.url.searchParams.getAll(`${name}[]`),
      body,
      now: readClock(queryTime ?? bodyTime),
      store: langPairCode
        ? (name) => cloud.learnerRecords(learnerId, langPairCode, name)
        : accountStore,
      accountStore,
      link: (to) => new URL(to, request.origin).href,
    });
    return { json: { statusCode: 200, data } };
  };
};
