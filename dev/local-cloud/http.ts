import { statSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Context } from 'hono';
import { etag, RETAINED_304_HEADERS } from 'hono/etag';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

export class HttpError extends Error {
  readonly status: ContentfulStatusCode;

  constructor(
    status: number,
    message: string,
    /** One of the reasons the app knows, such as "FORCE_UPGRADE". */
    readonly reason?: string,
  ) {
    super(message);
    this.status = status as ContentfulStatusCode;
  }
}

/** The address under which this caller reaches the cloud; links in answers begin with it. */
export const originOf = (c: Context) => new URL(c.req.url).origin;

export const bearerOf = (c: Context) =>
  /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1];

const MAX_DEPTH = 100;

/** Half an emoji fits into no address, and no program here walks through endless nesting. */
const repair = (value: unknown, depth = 0): unknown => {
  if (depth > MAX_DEPTH) throw new HttpError(400, 'The request body is nested too deeply.');
  if (typeof value === 'string') return value.toWellFormed();
  if (Array.isArray(value)) return value.map((item) => repair(item, depth + 1));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => [name, repair(item, depth + 1)]),
  );
};

export const readRecord = async (c: Context): Promise<Record<string, unknown>> => {
  const text = await c.req.text();
  if (!text) return {};
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new HttpError(400, 'The request body is not JSON.');
  }
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new HttpError(400, 'The request body is not a JSON record.');
  }
  return repair(value) as Record<string, unknown>;
};

/** The app keeps sounds and pictures, and asks only whether they have changed. */
export const withETag = etag({
  retainedHeaders: [
    ...RETAINED_304_HEADERS,
    'access-control-allow-origin',
    'access-control-expose-headers',
  ],
});

/** All parts of a file carry the tag of the whole, or players would not join them. */
export const setFileTag = (c: Context, file: string) => {
  const { mtimeMs, size } = statSync(file);
  c.header('etag', `"${size.toString(36)}-${Math.round(mtimeMs).toString(36)}"`);
};

/** Sends a file from the disk, or the part of it that a player asks for. */
export const sendFile = async (c: Context, file: string, headers: Record<string, string>) => {
  const send = serveStatic({
    path: file,
    onFound: () => {
      for (const [name, value] of Object.entries(headers)) c.header(name, value);
      c.header('accept-ranges', 'bytes');
      setFileTag(c, file);
    },
  });
  const answer = await send(c, async () => {
    throw new HttpError(404, 'There is no such file.');
  });
  return answer as Response;
};
