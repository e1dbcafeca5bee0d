import { readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { type LanguagePairCode, languagePairCodes } from '@tavrel/models';
import { Hono } from 'hono';
import { DateTime } from 'luxon';
import type { Learner } from './accounts';
import type { Cloud } from './cloud';
import { bearerOf, HttpError, originOf, readRecord } from './http';
import type { Records } from './recordStore';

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
  /** What the learner's clock said, right or not: what is sent again has the same. */
  sentAt: string;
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
  /**
   * What it gives travels as `data`; an `HttpError` becomes the error answer. All that it sets is one
   * transaction, up to its first `await`: wait only for what is slow, and before anything is set.
   */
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

/** Written-out segments win over parameters, so "/flashcards/scheduling" is no card id. */
const sortRoutes = (routes: ServiceRoute[]) => {
  const byShape = new Map<string, ServiceRoute>();
  for (const route of routes) {
    const shape = `${route.path.replace(/:\w+/g, '\uffff')} ${route.method}`;
    if (byShape.has(shape)) throw new Error(`Two routes answer ${route.method} ${route.path}`);
    byShape.set(shape, route);
  }
  return [...byShape].sort(([left], [right]) => (left < right ? -1 : 1)).map(([, route]) => route);
};

/** No phone's clock shows an earlier year. */
const FIRST_YEAR = 1969;
const LARGEST_OFFSET_MINUTES = 14 * 60;

/**
 * `now` is the learner's clock, unless it is ahead: what was done on a day that is yet to come would hide
 * cards until then. Within a day it may still be right, and this machine's behind.
 */
const readClock = (text: unknown): Pick<ServiceContext, 'now' | 'sentAt'> => {
  const time = DateTime.fromISO(typeof text === 'string' ? text : '', { setZone: true });
  const now = DateTime.now();
  if (!time.isValid) return { now, sentAt: now.toISO() };
  if (time.year < FIRST_YEAR || Math.abs(time.offset) > LARGEST_OFFSET_MINUTES) {
    throw new HttpError(400, 'There is no such time.');
  }
  const isAhead = time > now.plus({ days: 1 });
  return { now: isAhead ? (now.setZone(time.zone) as DateTime<true>) : time, sentAt: time.toISO() };
};

/** `followDeed` hears of every call that went well, within its transaction. */
export const createServiceApi = async (
  cloud: Cloud,
  followDeed: (context: ServiceContext, route: ServiceRoute) => void,
) => {
  const api = new Hono<{ Variables: { learner: Learner } }>();

  api.use(async (c, next) => {
    const { maintenance, forceUpgrade } = cloud.control.state;
    if (maintenance) throw new HttpError(503, 'The service is being looked after.');
    if (/^\/api\/?$/.test(c.req.path)) return c.json({ statusCode: 200, data: 'ok' });
    if (forceUpgrade) throw new HttpError(403, 'This app is too old.', 'FORCE_UPGRADE');
    const learner = cloud.accounts.find(cloud.tokens.check(bearerOf(c), 'access', 'id'));
    if (!learner) throw new HttpError(401, 'This account no longer exists.');
    c.set('learner', learner);
    return next();
  });

  for (const route of sortRoutes(await loadRoutes())) {
    const { method, path: routePath, handler } = route;
    const knownPairs = `:langPairCode{${languagePairCodes.join('|')}}`;
    api.on(method, routePath.replace(':langPairCode', knownPairs), async (c) => {
      const learner = c.get('learner');
      const { local_time: queryTime, ...query } = c.req.query();
      const { local_time: bodyTime, ...body } = method === 'POST' ? await readRecord(c) : {};
      const params: Record<string, string> = c.req.param();
      const langPairCode = (params.langPairCode ?? '') as LanguagePairCode;
      const storeOf =
        (place: string) =>
        <Value>(name: string) =>
          cloud.learnerRecords<Value>(learner.id, place, name);
      const context: ServiceContext = {
        cloud,
        learner,
        langPairCode,
        params,
        query,
        queryList: (name) => c.req.queries(`${name}[]`) ?? [],
        body,
        ...readClock(queryTime ?? bodyTime),
        store: storeOf(langPairCode || 'account'),
        accountStore: storeOf('account'),
        link: (to) => new URL(to, originOf(c)).href,
      };
      const data = await cloud.records.transaction(() => {
        const answer = handler(context);
        // What takes longer is no deed of a learner, and may have removed the account.
        if (!(answer instanceof Promise)) followDeed(context, route);
        return answer;
      });
      return c.json({ statusCode: 200, data });
    });
  }
  return api;
};
