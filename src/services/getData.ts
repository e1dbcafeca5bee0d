import { createGUIDv4 } from '@tavrel/utils/ids';
import { HttpError, request } from '#/platform/http';
import {
  selectAuthorizationToken,
  selectAuthorizationTokenExpiration,
  selectRefreshToken,
} from '#/state/authSelectors';
import { updateServiceMaintenance, updateUpgradeRequired } from '#/state/cover';
import { currentDateTime } from '#/state/dateTimes';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { type AuthService, dummyAuthService } from './authServiceTypes';
import { logFailure } from './logFailure';
import { getApiUrl, getUserAgent } from './serviceAddress';

export type Verb = 'GET' | 'POST' | 'DELETE';
export type Payload = Record<string, unknown>;

/**
 * A refusal that this client handles itself, by a log-out or a cover, counts as an answer without
 * data. Who must know whether the service took the call asks to fail even then.
 */
export type ThrowOnError = boolean | 'evenWhenHandled';

/** What a lenient endpoint gives in place of data when the call failed. */
export type ServerErrorRecord = {
  error: unknown;
  response: 'SERVER_ERROR';
  status: false;
};

type AnswerBody = {
  /** Decides in place of the HTTP status. */
  statusCode?: number;
  reason?: string;
  message?: string;
  data?: unknown;
};

let authService: AuthService = dummyAuthService;

export const setAuthService = (service: AuthService): void => {
  authService = service;
};

const refreshExpiredToken = async () => {
  const state = store.getState();
  const expiration = selectAuthorizationTokenExpiration(state);
  if (!selectRefreshToken(state) || !expiration || expiration >= Date.now()) return;
  // The call goes on with the old token; a service that refuses it starts the log-out.
  await authService.refreshToken().catch(() => undefined);
};

const fillPath = (path: string, payload: Payload): string => {
  const currentPair = store.getState().preferences.appPreferences.currentUserLanguageCode;
  let missing: string | undefined;
  const filled = path.replace(/:([^/]+)/g, (segment, name: string) => {
    if (Object.hasOwn(payload, name)) {
      const value = String(payload[name]);
      delete payload[name];
      return value;
    }
    if (name === 'langPairCode' && currentPair) return currentPair;
    missing = name;
    return segment;
  });
  if (missing) throw new Error(`${filled} is missing REST parameter: ${missing}`);
  return filled;
};

const toQuery = (payload: Payload) =>
  Object.entries(payload)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');

const getHttpHeaders = (verb: Verb) => ({
  Accept: 'application/json',
  'User-Agent': getUserAgent(),
  'X-Correlation-ID': createGUIDv4(),
  authorization: `Bearer ${selectAuthorizationToken(store.getState()) ?? ''}`,
  ...(verb === 'POST' && { 'Content-Type': 'application/json' }),
});

/** An answer of any status; fails only when there was none. */
const send = async (...[httpRequest]: Parameters<typeof request>) => {
  try {
    return await request(httpRequest);
  } catch (error) {
    if (!(error instanceof HttpError) || error.status === undefined) throw error;
    return { status: error.status, text: error.text ?? '' };
  }
};

const STATUSES_WITHOUT_BODY = [201, 204, 503];

const readBody = ({ status, text }: { status: number; text: string }): AnswerBody =>
  STATUSES_WITHOUT_BODY.includes(status) ? { statusCode: status } : JSON.parse(text);

const createServiceError = (status: number, { reason = '', message = '' }: AnswerBody) =>
  Object.assign(new Error(`${status} [${reason}]: ${message}`), { name: 'ServiceError' });

const logOutRefused = (isWanted: () => boolean) => {
  // The refusal was meant for somebody who has left: it must not throw out the next learner.
  if (!isWanted()) return;
  authService.logOut().catch((error) => {
    logFailure('The log-out after a refused call failed', error);
  });
};

/** True when the answer has been dealt with here and holds nothing for the caller. */
const react = ({ statusCode, reason }: AnswerBody, isWanted: () => boolean): boolean => {
  if (statusCode === 401 || (statusCode === 403 && reason === 'UNVERIFIED_EMAIL')) {
    logOutRefused(isWanted);
    return true;
  }
  if (statusCode === 403 && reason === 'FORCE_UPGRADE') {
    store.dispatch(updateUpgradeRequired(true));
    return true;
  }
  if (statusCode === 503) store.dispatch(updateServiceMaintenance(true));
  return false;
};

/**
 * One call to the service. Fails with what went wrong when `throwOnError` is set; otherwise gives a
 * `ServerErrorRecord`, or the data of an answer that reports an error.
 */
export const getData = async (
  path: string,
  verb: Verb,
  payload: Payload = {},
  throwOnError: ThrowOnError = false,
): Promise<unknown> => {
  const baseUrl = getApiUrl();
  const sent = { ...payload };
  // The learner may go on to another language while the token is renewed.
  const url = baseUrl + fillPath(path, sent);
  const isWanted = beginErrand();
  await refreshExpiredToken();
  // The token that is stored by now may be the next learner's.
  if (!isWanted()) {
    if (throwOnError) throw new Error(`Logged out before the call to ${path}`);
    return undefined;
  }
  sent.local_time ??= currentDateTime();
  const headers = getHttpHeaders(verb);
  try {
    const answer = await send(
      verb === 'POST'
        ? { method: verb, url, headers, json: sent }
        : { method: verb, url: `${url}?${toQuery(sent)}`, headers },
    );
    const body = readBody(answer);
    const isHandled = react(body, isWanted);
    if (isHandled && throwOnError !== 'evenWhenHandled') return undefined;
    // Gateways answer without a status of the service's own.
    const status = body.statusCode ?? (answer.status >= 400 ? answer.status : 200);
    if (throwOnError && (status < 200 || status > 299)) throw createServiceError(status, body);
    return body.data;
  } catch (error) {
    if (throwOnError) throw error;
    return { error, response: 'SERVER_ERROR', status: false } satisfies ServerErrorRecord;
  }
};

/** Whoever asks whether the service is up asks again, so this need not wait for a late answer. */
const STATUS_TIMEOUT_MS = 30_000;

/** The HTTP status with which the service answers at its bare address. */
export const getStatus = async (): Promise<number> => {
  const { status } = await send({
    method: 'GET',
    url: getApiUrl(),
    timeoutMs: STATUS_TIMEOUT_MS,
  });
  return status;
};
