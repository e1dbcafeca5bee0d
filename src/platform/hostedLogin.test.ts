/*
 * Runs the hosted sign-in from the chosen options to the returned tokens, with the page and the
 * HTTP request mocked and the token logic between them real. returnWith plays the part of the page
 * and answerTokens that of the token endpoint. The last test goes through federatedLogin instead,
 * and its steps build on each other: the signed-in user of one is refreshed and signed out in the
 * next.
 */
import { createHash } from 'node:crypto';
import { type FederatedLoginConfig, federatedLogin } from './federatedLogin';
import { hostedLogin } from './hostedLogin';
import { openHostedPage } from './hostedPage';
import { request } from './http';

jest.mock('./hostedPage', () => ({
  openHostedPage: jest.fn(),
  returnAddress: (scheme: string) => `${scheme}://`,
}));
jest.mock('./http');
jest.mock('expo-crypto', () => {
  // Jest lifts mock factories above the imports, so the createHash imported at the top can't be
  // used in here and is fetched again.
  const { createHash, webcrypto } = jest.requireActual('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    CryptoEncoding: { BASE64: 'base64' },
    getRandomValues: (bytes: Uint8Array) => webcrypto.getRandomValues(bytes),
    digestStringAsync: async (name: string, text: string) =>
      createHash(name).update(text).digest('base64'),
  };
});

const page = jest.mocked(openHostedPage);
const http = jest.mocked(request);

/**
 * Only the middle part is real JSON in base64url, enough for the session to read exp 99 back from
 * it.
 */
const idToken = `h.${Buffer.from('{"sub":"u1","exp":99}').toString('base64url')}.s`;
const tokens = { access_token: 'a', id_token: idToken, expires_in: 60 };
const answerTokens = (answer: object) =>
  http.mockResolvedValue({ status: 200, body: answer, text: '' });

/**
 * Answers as the page would: returnWith('code=c1') comes back with code=c1 and the very state
 * found in the requested address. A second argument replaces that state, which makes the answer
 * belong to another sign-in.
 */
const returnWith = (answer: string, state?: string) =>
  page.mockImplementation(async (url, returnsTo) => {
    const asked = new URL(url).searchParams;
    return `${returnsTo}?${answer}&state=${state ?? asked.get('state')}`;
  });

const options = {
  audience: 'api',
  displayOptions: 'signUp',
  prompt: 'login',
  scope: 'openid offline_access',
} as const;

// Clears the recorded calls, on which calls[0] and not.toHaveBeenCalled rely, but leaves mocked
// answers in place. A test therefore has to set the answers it depends on.
beforeEach(() => jest.clearAllMocks());

it('trades the code for tokens with the verifier that the page was given the hash of', async () => {
  returnWith('code=c1');
  answerTokens({ ...tokens, refresh_token: 'r' });
  await expect(hostedLogin.authorize(options)).resolves.toEqual({
    accessToken: 'a',
    idToken,
    expiresIn: 60,
    refreshToken: 'r',
  });
  const asked = new URL(page.mock.calls[0]![0]).searchParams;
  const sent = http.mock.calls[0]![0].json as Record<string, string>;
  expect(sent).toMatchObject({ grant_type: 'authorization_code', code: 'c1' });
  // Hashing the verifier sent for the tokens must give the challenge that stood in the page's
  // address.
  expect(createHash('sha256').update(sent.code_verifier!).digest('base64url')).toBe(
    asked.get('code_challenge'),
  );
  expect(asked.get('screen_hint')).toBe('signup');
});

it.each([
  ['closed page', () => page.mockResolvedValue(undefined), 'cancelled'],
  ['cancel on the page', () => returnWith('error=access_denied'), 'cancelled'],
  ['answer to another question', () => returnWith('code=c1', 'forged'), 'someone else'],
])('asks for no tokens after a %s', async (_name, prepare, message) => {
  prepare();
  await expect(hostedLogin.authorize(options)).rejects.toThrow(message);
  expect(http).not.toHaveBeenCalled();
});

it('reports a federated sign-in on its channel, and keeps the refresh token through a refresh', async () => {
  federatedLogin.configure({
    aws_user_pools_web_client_id: 'client',
    oauth: { domain: 'login.test', scope: ['openid'], redirectSignIn: 'authtavrelombrin://' },
  } as unknown as FederatedLoginConfig);
  const events: string[] = [];
  federatedLogin.listenToAuth(({ event }) => events.push(event));

  // A closed page doesn't make federatedSignIn reject; it shows as signIn_failure, the first of
  // the events compared at the end.
  page.mockResolvedValue(undefined);
  await federatedLogin.federatedSignIn();
  await expect(federatedLogin.currentAuthenticatedUser()).rejects.toThrow('not authenticated');

  returnWith('code=c1');
  answerTokens({ ...tokens, refresh_token: 'r' });
  await federatedLogin.federatedSignIn();
  const user = await federatedLogin.currentAuthenticatedUser();
  expect(federatedLogin.session(user).idToken.payload.exp).toBe(99);

  // This answer has no refresh token, so the r in the renewed session is the one passed in.
  answerTokens(tokens);
  const renewed = await federatedLogin.refreshSession(user, 'r');
  expect(renewed.refreshToken).toEqual({ token: 'r' });

  await federatedLogin.signOut();
  await expect(federatedLogin.currentAuthenticatedUser()).rejects.toThrow('not authenticated');
  expect(events).toEqual(['signIn_failure', 'signIn', 'signOut']);
});
