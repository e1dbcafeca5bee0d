/*
 * Turns a `ServiceRequest` into one HTTP request and its answer into either the `data` member or a
 * thrown plain error record. Both exported functions first make an `Attempt`, then let
 * `innerMakeRequest` fill the path, refresh the token if needed and send. The variant with a
 * response also runs a parser over the data. Failures before, during and after sending end in
 * records of the same shape, which callers tell apart by `status` and `isInvalidResponse`.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { isServiceApiError } from '@tavrel/models/serviceApiErrors';
import { toISOWithOffset } from '@tavrel/utils/dates';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { DateTime } from 'luxon';
import { getServiceApiConfig, type HttpRequest } from './config';
import { getPathAndRemainingPayload, type Payload } from './getPathAndRemainingPayload';

export type ServiceRequest = {
  /** A path with ":name" segments, which `payload` and `langPairCode` fill. */
  endpoint: string;
  /**
   * Used for the path only if `payload` has no member of that name; also copied into error
   * records.
   */
  langPairCode?: LanguagePairCode;
  /** When the learner did what is reported, if that was before now. */
  localTime?: string;
  method: 'GET' | 'POST';
  payload?: Payload;
};

export type Parser<Data> = (
  data: unknown,
) => { success: true; data: Data } | { success: false; error: { message: string } };

const omitUndefined = (record: Payload): Payload =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

const getMembers = (body: unknown): Payload =>
  typeof body === 'object' && body !== null ? (body as Payload) : {};

/** The answer, or what is known of it: a lost connection gives neither status nor body. */
const send = async (httpRequest: HttpRequest): Promise<{ status?: unknown; body?: unknown }> => {
  try {
    return await getServiceApiConfig().request(httpRequest);
  } catch (error) {
    // A thrown error is itself read as the answer, so one with `status` 503 is treated like a
    // returned 503.
    return getMembers(error);
  }
};

const isSuccess = (status: unknown) => typeof status === 'number' && status >= 200 && status < 300;

const getUpdatedAuthorizationToken = async () => {
  const config = getServiceApiConfig();
  const expiration = config.getAuthorizationTokenExpiration();
  // With an expiration of 1000 and a clock at 2000 the refresh runs; at exactly 1000 it does not
  // yet.
  if (config.getRefreshToken() && expiration && expiration < Date.now()) {
    await config.performAuthRefresh();
  }
  // Read after the refresh, so that the new token goes out.
  return config.getAuthorizationToken();
};

type Attempt = { correlationId: string; payload: Payload };

/** `attempt.payload` loses its path parameters on the way; error records show what is left of it. */
const innerMakeRequest = async (
  { endpoint, langPairCode, localTime, method }: ServiceRequest,
  { correlationId, payload }: Attempt,
): Promise<unknown> => {
  const { apiUrl, userAgent } = getServiceApiConfig();
  let response: Awaited<ReturnType<typeof send>> = {};
  try {
    // Must come before `sent` is built, or path parameters would be sent a second time in the
    // query or body.
    const path = getPathAndRemainingPayload(endpoint, payload, langPairCode);
    // A separate object, so `local_time` stays out of error records. Coming last, it overrides a
    // payload member of that name.
    const sent = { ...payload, local_time: localTime ?? toISOWithOffset(DateTime.local()) };
    const token = await getUpdatedAuthorizationToken();
    const isPost = method === 'POST';
    response = await send({
      method,
      url: apiUrl + path,
      ...(isPost ? { json: sent } : { query: omitUndefined(sent) }),
      headers: {
        Accept: 'application/json',
        'User-Agent': userAgent,
        'X-Correlation-ID': correlationId,
        ...(token && { authorization: `Bearer ${token}` }),
        ...(isPost && { 'Content-Type': 'application/json' }),
      },
    });
  } catch (error) {
    // A path that can't be filled and a failed refresh reach the caller as the record below.
    if (isServiceApiError(error)) throw error;
  }
  const members = getMembers(response.body);
  // A success without a JSON object gives undefined, which is left to the parser to judge.
  if (isSuccess(response.status)) return members.data;
  throw omitUndefined({
    correlationId,
    endpoint,
    isInvalidResponse: false,
    isServiceApiError: true,
    langPairCode,
    message: members.message,
    payload,
    reason: members.reason,
    status: response.status,
  });
};

/**
 * The copy protects the caller's object: filling the path deletes members, and a retry passes the
 * same params again.
 */
const startAttempt = ({ payload }: ServiceRequest): Attempt => ({
  correlationId: createGUIDv4(),
  payload: { ...payload },
});

export const makeRequestWithResponse = async <Data>(
  request: ServiceRequest,
  parse: Parser<Data>,
): Promise<Data> => {
  const attempt = startAttempt(request);
  const result = parse(await innerMakeRequest(request, attempt));
  if (result.success) return result.data;
  // Carries no `status`, so `invokeInServer` passes it on without a reaction.
  throw omitUndefined({
    correlationId: attempt.correlationId,
    endpoint: request.endpoint,
    isInvalidResponse: true,
    isServiceApiError: true,
    langPairCode: request.langPairCode,
    message: result.error.message,
    payload: request.payload && attempt.payload,
  });
};

export const makeRequestWithoutResponse = async (request: ServiceRequest): Promise<void> => {
  await innerMakeRequest(request, startAttempt(request));
};
