/*
 * Initialises the service API with a fake host, so that tests can run requests without a network.
 * Requests and host callbacks are recorded in arrays, and a replaceable response answers each
 * request.
 */
import type { HttpRequest, HttpResponse } from './config';
import { initServiceApi, type ServiceApiHost } from './invokeInServer';

/** A recording server behind a signed-in app: `respond` says what it answers next. */
export const startTestHost = (changes: Partial<ServiceApiHost> = {}) => {
  const requests: HttpRequest[] = [];
  const reactions: string[] = [];
  // Stays in force until respond replaces it; request reads it at call time.
  let response: HttpResponse = { status: 200, body: {} };
  initServiceApi({
    getApiUrl: () => 'https://api.test',
    getUserAgent: () => 'Tavrel/1.0',
    getAuthorizationToken: () => 'token',
    getAuthorizationTokenExpiration: () => undefined,
    getRefreshToken: () => undefined,
    refreshToken: async () => undefined,
    logout: async () => reactions.push('logout'),
    watchForLogOut: () => () => false,
    onUpgradeRequired: () => reactions.push('upgrade'),
    onServiceMaintenance: () => reactions.push('maintenance'),
    // Repeats a rejected operation once without asking; a second rejection reaches the caller.
    withRetryModal: (operation) => operation().catch(operation),
    request: async (request) => {
      requests.push(request);
      return response;
    },
    ...changes,
  });
  // The arrays are live, so later requests appear in them.
  return {
    requests,
    reactions,
    respond: (status: number, body: unknown) => {
      response = { status, body };
    },
  };
};
