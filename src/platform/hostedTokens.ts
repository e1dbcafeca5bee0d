/*
 * Signs in by the authorization code flow with PKCE. signInOnHostedPage makes a secret verifier,
 * shows the page with its hash, checks the address that comes back and trades the code in it for
 * tokens. That trade and refreshTokens share requestTokens, which differs only in the grant it
 * sends.
 */
import { openHostedPage, returnAddress } from './hostedPage';
import { request } from './http';
import { providerAddress } from './providerAddress';
import { hashSha256 } from './sha256';

export type TokenAnswer = {
  accessToken: string;
  idToken: string;
  /** Seconds. */
  expiresIn: number;
  refreshToken?: string;
};

/** One of the hosted sign-in services. */
export type TokenProvider = {
  provider: 'auth0' | 'cognito';
  domain: string;
  clientId: string;
};

export interface HostedSignIn extends TokenProvider {
  scheme: string;
  /** Further members of the sign-in page's address. */
  parameters: Record<string, string>;
}

class SignInCancelled extends Error {
  override name = 'SignInCancelled';
}

const TIMEOUT_MS = 20_000;

/**
 * Turns base64 into base64url without padding: 'a+b/c=' becomes 'a-b_c'.
 */
const toUrlSafe = (base64: string) =>
  base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

/**
 * 32 random bytes give 44 base64 characters, the last of them padding, so 43 remain: the shortest
 * verifier that PKCE allows.
 */
const randomText = () => {
  const bytes = crypto.getRandomValues(new Uint8Array(32));
  return toUrlSafe(btoa(String.fromCharCode(...bytes)));
};

const requestTokens = async (
  { provider, domain, clientId }: TokenProvider,
  grant: Record<string, string>,
): Promise<TokenAnswer> => {
  const { body } = await request({
    method: 'POST',
    url: `${providerAddress(domain)}/oauth/token`,
    json: { client_id: clientId, provider, ...grant },
    timeoutMs: TIMEOUT_MS,
  });
  const answer = body as Partial<Record<string, unknown>> | undefined;
  // A successful status isn't enough: without both tokens as strings the answer counts as a
  // failure. Error statuses never get here, since request rejects on them.
  if (typeof answer?.access_token !== 'string' || typeof answer.id_token !== 'string') {
    throw new Error('The sign-in service answered without tokens');
  }
  // A missing or unreadable expires_in becomes 0, and '60' becomes 60. refreshToken is left out
  // altogether when none was sent.
  return {
    accessToken: answer.access_token,
    idToken: answer.id_token,
    expiresIn: Number(answer.expires_in) || 0,
    ...(typeof answer.refresh_token === 'string' && { refreshToken: answer.refresh_token }),
  };
};

/** Lets the learner sign in on the provider's own page, and takes the tokens that come of it. */
export const signInOnHostedPage = async (signIn: HostedSignIn): Promise<TokenAnswer> => {
  const verifier = randomText();
  const state = randomText();
  const redirectUri = returnAddress(signIn.scheme);
  const challenge = await hashSha256(verifier);
  // The caller's parameters come first, so that they can't replace the state, the challenge or the
  // other members below.
  const question = new URLSearchParams({
    ...signIn.parameters,
    response_type: 'code',
    provider: signIn.provider,
    client_id: signIn.clientId,
    redirect_uri: redirectUri,
    state,
    code_challenge: toUrlSafe(challenge),
    code_challenge_method: 'S256',
  });
  const returned = await openHostedPage(
    `${providerAddress(signIn.domain)}/authorize?${question}`,
    redirectUri,
  );
  if (!returned) throw new SignInCancelled('The sign-in was cancelled');

  // Takes what lies between the question mark and the hash sign. An address without a query gives
  // no state and fails at the next check.
  const answer = new URLSearchParams(returned.split('?')[1]?.split('#')[0]);
  // Must come before error and code are read, so that an answer to another sign-in neither counts
  // as a cancel nor has its code traded.
  if (answer.get('state') !== state) throw new Error('The sign-in page answered someone else');
  const error = answer.get('error');
  if (error === 'access_denied') throw new SignInCancelled('The sign-in was cancelled');
  const code = answer.get('code');
  if (error || !code) throw new Error(`The sign-in failed: ${error ?? 'no code'}`);
  return requestTokens(signIn, {
    grant_type: 'authorization_code',
    code,
    code_verifier: verifier,
    redirect_uri: redirectUri,
  });
};

export const refreshTokens = (provider: TokenProvider, refreshToken: string) =>
  requestTokens(provider, { grant_type: 'refresh_token', refresh_token: refreshToken });
