export type HttpRequest = {
  method: string;
  url: string;
  /** Members without a value are left out; a list is written as `name[]=` once for each entry. */
  query?: Record<string, unknown>;
  json?: unknown;
  headers?: Record<string, string>;
  /** Without it the request waits for its answer, however long that takes. */
  timeoutMs?: number;
  signal?: AbortSignal;
  /** Lets the request outlive the page, for the last upload before it closes. */
  keepalive?: boolean;
};

export type HttpResponse = {
  status: number;
  /** The parsed JSON; the text itself when it is not JSON; nothing when the answer was empty. */
  body: unknown;
  text: string;
};

/** A status outside 200 to 299, or no answer at all: then `status` and `body` are absent. */
export class HttpError extends Error {
  override name = 'HttpError';

  constructor(
    message: string,
    readonly status?: number,
    readonly body?: unknown,
    readonly text?: string,
  ) {
    super(message);
  }
}

/** True when asking again can't help: the server understood and said no. */
export const isRefusal = (error: unknown): boolean => {
  const { status = 0 } = (error ?? {}) as { status?: number };
  return status >= 400 && status < 500 && status !== 408 && status !== 429;
};

export const withQuery = (url: string, query: Record<string, unknown> = {}): string => {
  const pairs = Object.entries(query).flatMap(([name, value]) => {
    if (value === undefined || value === null) return [];
    const values = Array.isArray(value) ? value : [value];
    const key = encodeURIComponent(name) + (Array.isArray(value) ? '[]' : '');
    return values.map(
      (entry) =>
        `${key}=${encodeURIComponent(typeof entry === 'object' ? JSON.stringify(entry) : String(entry))}`,
    );
  });
  if (pairs.length === 0) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
};

const parseBody = (text: string): unknown => {
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

export const request = async ({
  method,
  url,
  query,
  json,
  headers = {},
  timeoutMs,
  signal,
  keepalive,
}: HttpRequest): Promise<HttpResponse> => {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = timeoutMs === undefined ? undefined : setTimeout(abort, timeoutMs);
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  // Query and tokens stay out of messages: they end up in logs.
  const target = `${method} ${url.split('?')[0]}`;
  try {
    const answer = await fetch(withQuery(url, query), {
      method,
      headers: json === undefined ? headers : { 'Content-Type': 'application/json', ...headers },
      body: json === undefined ? undefined : JSON.stringify(json),
      signal: controller.signal,
      ...(keepalive && { keepalive }),
    });
    const text = await answer.text();
    const body = parseBody(text);
    if (!answer.ok) {
      throw new HttpError(`${target} answered ${answer.status}`, answer.status, body, text);
    }
    return { status: answer.status, body, text };
  } catch (error) {
    if (error instanceof HttpError) throw error;
    if (signal?.aborted) throw new HttpError(`${target} was cancelled`);
    if (controller.signal.aborted) throw new HttpError(`${target} timed out`);
    throw new HttpError(`${target} failed: ${error instanceof Error ? error.message : error}`);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
};
