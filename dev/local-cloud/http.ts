import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

export type Reply = {
  status?: number;
  headers?: Record<string, string>;
  json?: unknown;
  body?: string | Buffer;
};

export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** One of the reasons the app knows, such as "FORCE_UPGRADE". */
    readonly reason?: string,
  ) {
    super(message);
  }
}

const MAX_BODY_BYTES = 25 * 1024 * 1024;

export class CloudRequest {
  readonly method: string;
  readonly url: URL;
  readonly path: string;

  constructor(readonly raw: IncomingMessage) {
    this.method = raw.method ?? 'GET';
    this.url = new URL(raw.url ?? '/', `http://${raw.headers.host ?? 'localhost'}`);
    this.path = this.url.pathname;
  }

  /** The address under which this caller reaches the cloud; links in answers begin with it. */
  get origin() {
    return this.url.origin;
  }

  get bearer() {
    return /^Bearer (.+)$/.exec(this.raw.headers.authorization ?? '')?.[1];
  }

  header(name: string) {
    const value = this.raw.headers[name];
    return Array.isArray(value) ? value[0] : value;
  }

  async body(limit = MAX_BODY_BYTES) {
    const parts: Buffer[] = [];
    let size = 0;
    try {
      for await (const part of this.raw) {
        size += part.length;
        if (size > limit) throw new HttpError(413, 'That is more than this service takes.');
        parts.push(part);
      }
    } catch (error) {
      if (error instanceof HttpError) throw error;
      throw new HttpError(400, 'The request broke off.');
    }
    return Buffer.concat(parts);
  }

  async json(): Promise<Record<string, unknown>> {
    const text = (await this.body()).toString('utf8');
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
    return value as Record<string, unknown>;
  }

  async form() {
    return new URLSearchParams((await this.body(64 * 1024)).toString('utf8'));
  }
}

/** A text from outside with broken escapes is a bad request, not a crash. */
export const decodePathPart = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new HttpError(400, 'The address holds a broken escape.');
  }
};

const parseRange = (range: string | undefined, size: number) => {
  const match = /^bytes=(\d*)-(\d*)$/.exec(range ?? '');
  if (!match || (!match[1] && !match[2])) return undefined;
  const start = match[1] ? Number(match[1]) : Math.max(0, size - Number(match[2]));
  const end = match[1] && match[2] ? Math.min(Number(match[2]), size - 1) : size - 1;
  return { start, end };
};

/** Sends a reply; bodies of a GET get an ETag, and phone players may ask for them in ranges. */
export const send = (request: CloudRequest, response: ServerResponse, reply: Reply) => {
  const { status = 200, headers = {}, json } = reply;
  const body = Buffer.from(
    json === undefined ? ((reply.body ?? '') as string) : JSON.stringify(json),
  );
  const all: Record<string, string> = { 'cache-control': 'no-store', ...headers };
  if (json !== undefined) all['content-type'] ??= 'application/json; charset=utf-8';

  const isFile = status === 200 && json === undefined && /^(GET|HEAD)$/.test(request.method);
  if (isFile) {
    all.etag ??= `"${createHash('sha1').update(body).digest('base64url')}"`;
    if (request.header('if-none-match')?.split(/,\s*/).includes(all.etag)) {
      response.writeHead(304, all).end();
      return;
    }
    all['accept-ranges'] = 'bytes';
    const range = parseRange(request.header('range'), body.length);
    if (range) {
      if (range.start > range.end) {
        response.writeHead(416, { 'content-range': `bytes */${body.length}` }).end();
        return;
      }
      const part = body.subarray(range.start, range.end + 1);
      all['content-range'] = `bytes ${range.start}-${range.end}/${body.length}`;
      response.writeHead(206, { ...all, 'content-length': part.length });
      response.end(request.method === 'HEAD' ? undefined : part);
      return;
    }
  }
  response.writeHead(status, { ...all, 'content-length': body.length });
  response.end(request.method === 'HEAD' ? undefined : body);
};
