export type HttpRequest = {
  method: 'GET' | 'POST';
  url: string;
  /** To be percent-encoded into the URL; members may be lists. */
  query?: Record<string, unknown>;
  /** Sent as JSON. */
  json?: Record<string, unknown>;
  headers: Record<string, string>;
};

/** `body` is the parsed JSON, or whatever else the server sent. */
export type HttpResponse = { status: number; body: unknown };

/**
 * An answer outside 200 to 299 may come either way: as the result, or as an error that carries its
 * `status` and `body`.
 */
export type SendHttpRequest = (request: HttpRequest) => Promise<HttpResponse>;

export type ServiceApiConfig = {
  apiUrl: string;
  getAuthorizationToken: () => string | undefined;
  /** Milliseconds since the epoch. */
  getAuthorizationTokenExpiration: () => number | undefined;
  getRefreshToken: () => string | undefined;
  /** Settles when the new tokens can be read. */
  performAuthRefresh: () => Promise<unknown>;
  request: SendHttpRequest;
  userAgent: string;
};

let config: ServiceApiConfig | undefined;

export const initConfig = (newConfig: ServiceApiConfig) => {
  config = newConfig;
};

export const getServiceApiConfig = (): ServiceApiConfig => {
  if (!config) throw new Error('API config not set');
  return config;
};
