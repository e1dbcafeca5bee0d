/*
 * Checks `invokeInServer` from the call down to the request handed to the host, with
 * `startTestHost` supplying answers and recording requests and reactions. The cases follow a
 * call's life: headers and token refresh first, then the error record a failure produces, then the
 * reaction it sets off in the app. Host and config are module state that outlives a test, so a
 * test that needs its own behaviour starts a new host before it calls.
 */
import { isServiceApiError } from '@tavrel/models/serviceApiErrors';
import { invokeInServer } from './invokeInServer';
import { startTestHost } from './testHost';

const langPairCode = 'en-US_de-DE' as const;
/**
 * Turns a rejection into a value to inspect. The throw sits in the first handler of the same
 * `then`, so the second handler can't catch it and an unexpected success still fails the test.
 */
const getFailure = (promise: Promise<unknown>) =>
  promise.then(
    () => {
      throw new Error('The call did not fail');
    },
    (error: Record<string, unknown>) => error,
  );

// Has to run before a host is installed, since nothing takes the host away again. The error is
// thrown synchronously, not as a rejected promise, hence the wrapping function.
test('fails at once before the app has introduced itself', () => {
  expect(() => invokeInServer('getUserPreferences')).toThrow('serviceApi not initialized');
});

test('sends headers that fit the verb and the stored sign-in', async () => {
  let token: string | undefined = 'token';
  const { requests } = startTestHost({ getAuthorizationToken: () => token });
  await invokeInServer('resetGamePlays');
  token = undefined;
  // Only the headers of this call matter, so its failure is swallowed. With neither a token nor a
  // JSON body, `authorization` and `Content-Type` must be absent, not undefined.
  await getFailure(invokeInServer('getUserPreferences'));
  expect(requests[0]?.headers).toEqual({
    Accept: 'application/json',
    'User-Agent': 'Tavrel/1.0',
    'X-Correlation-ID': expect.stringMatching(
      /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-/,
    ),
    authorization: 'Bearer token',
    'Content-Type': 'application/json',
  });
  expect(Object.keys(requests[1]!.headers)).toEqual(['Accept', 'User-Agent', 'X-Correlation-ID']);
});

// `expiresIn` is added to the current time: -1 lies one millisecond in the past and triggers a
// refresh, 60_000 lies a minute ahead and does not. Without a refresh token the expired one is
// sent as it is.
test.each([
  ['expired', -1, 'refresh', 'Bearer new'],
  ['still valid', 60_000, 'refresh', 'Bearer old'],
  ['expired without a refresh token', -1, undefined, 'Bearer old'],
])('a token that is %s', async (_, expiresIn, refreshToken, authorization) => {
  let token = 'old';
  const { requests } = startTestHost({
    getAuthorizationToken: () => token,
    getAuthorizationTokenExpiration: () => Date.now() + expiresIn,
    getRefreshToken: () => refreshToken,
    refreshToken: async () => {
      token = 'new';
    },
  });
  await invokeInServer('resetGamePlays');
  expect(requests[0]?.headers.authorization).toBe(authorization);
});

// A 403 is judged by its reason, the other statuses by the number alone. The 503 with a plain
// string has no message, so the error isn't recognised as a service error and maintenance mode
// stays off.
test.each([
  [401, { message: 'm' }, ['logout']],
  [403, { message: 'm', reason: 'BLOCKED' }, ['logout']],
  [403, { message: 'm', reason: 'UNVERIFIED_EMAIL' }, ['logout']],
  [403, { message: 'm', reason: 'FORCE_UPGRADE' }, ['upgrade']],
  [403, { message: 'm', reason: 'MISSING_EMAIL' }, []],
  [403, { message: 'm' }, []],
  [403, { message: 'm', reason: 'SOMETHING_NEW' }, []],
  [503, { message: 'm' }, ['maintenance']],
  [503, 'a page of a gateway', []],
  [500, { message: 'm' }, []],
])('%i %j leads to %j', async (status, body, expected) => {
  const { reactions, respond } = startTestHost();
  respond(status, body);
  const error = await getFailure(invokeInServer('freezeFlashcards', { params: { langPairCode } }));
  // `payload` is empty because the language pair travels beside it. For a string body the last
  // spread adds nothing, so no `message` is expected.
  expect(error).toEqual({
    correlationId: expect.any(String),
    endpoint: '/v1/:langPairCode/flashcards/freeze',
    isInvalidResponse: false,
    isServiceApiError: true,
    langPairCode,
    payload: {},
    status,
    ...(typeof body === 'object' && body),
  });
  expect(reactions).toEqual(expected);
});

test('a refusal that arrives after the log-out leaves the next learner alone', async () => {
  // The watch reports that a log-out has already begun, so the 401 must not start another.
  const { reactions, respond } = startTestHost({ watchForLogOut: () => () => true });
  respond(401, { message: 'm' });
  await getFailure(invokeInServer('resetGamePlays'));
  expect(reactions).toEqual([]);
});

test('an error that carries the answer counts as that answer', async () => {
  const { reactions } = startTestHost({
    request: async () => {
      throw Object.assign(new Error('503'), { status: 503, body: { message: 'back soon' } });
    },
  });
  const error = await getFailure(invokeInServer('resetGamePlays'));
  expect(error).toMatchObject({ status: 503, message: 'back soon' });
  expect(reactions).toEqual(['maintenance']);
});

const refused = Object.assign(new Error('401'), { status: 401, body: { message: 'expired' } });

test.each([
  ['no connection', { request: () => Promise.reject(new Error('offline')) }, 'id'],
  [
    'a refused refresh',
    {
      // One millisecond after the epoch is long past, yet still truthy; 0 would count as no known
      // expiration and skip the refresh.
      getAuthorizationTokenExpiration: () => 1,
      getRefreshToken: () => 'refresh',
      refreshToken: () => Promise.reject(refused),
    },
    'id',
  ],
  ['a path that cannot be filled', {}, undefined],
])('%s reaches the caller as a foreign failure', async (_, changes, id) => {
  const { reactions, requests } = startTestHost(changes);
  const error = await getFailure(
    invokeInServer('undoFlashcardAnswer', { params: { id: id as string, langPairCode } }),
  );
  expect(error).toMatchObject({ isServiceApiError: true, isInvalidResponse: false });
  expect(Object.keys(error)).not.toEqual(expect.arrayContaining(['message']));
  // The refused refresh carried a 401 of its own. It must not show up here as the status of this
  // call, or the learner would be logged out.
  expect(error.status).toBeUndefined();
  expect(isServiceApiError(error)).toBe(false);
  expect([reactions, requests]).toEqual([[], []]);
});

test('a retriable call runs again inside the retry wrapper', async () => {
  const { reactions, requests, respond } = startTestHost();
  respond(401, { message: 'm' });
  await getFailure(
    invokeInServer('freezeFlashcards', { params: { langPairCode }, retriable: true }),
  );
  // Both runs start from the beginning with their own log-out watch, so two refusals give two
  // reactions.
  expect(requests).toHaveLength(2);
  expect(reactions).toEqual(['logout', 'logout']);
});
