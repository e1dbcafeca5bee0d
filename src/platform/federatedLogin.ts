/*
 * Signs the learner in on the provider's hosted page and keeps the user, tokens included, as JSON
 * in secure storage. How a sign-in or sign-out went is told to the listeners, and whoever needs
 * the user later reads the stored one. Signing in, refreshing and verifying build their provider
 * settings from the module's configuration, so configure has to run before them.
 */
import {
  type HostedSignIn,
  refreshTokens,
  signInOnHostedPage,
  type TokenAnswer,
} from './hostedTokens';
import { request } from './http';
import { createListeners } from './listeners';
import { providerAddress } from './providerAddress';
import { secureStorage } from './secureStorage';

export type FederatedLoginConfig = {
  aws_project_region: string;
  aws_cognito_identity_pool_id: string;
  aws_cognito_region: string;
  aws_user_pools_id: string;
  aws_user_pools_web_client_id: string;
  oauth: {
    /** A host name, or a whole address where the sign-in pages are not served over https. */
    domain: string;
    scope: string[];
    redirectSignIn: string;
    redirectSignOut: string;
    responseType: 'code';
  };
  federationTarget: 'COGNITO_USER_POOLS';
};

export type FederatedSession = {
  accessToken: { jwtToken: string };
  idToken: { jwtToken: string; payload: { exp: number; sub: string } };
  refreshToken?: { token: string };
};

/**
 * Stored as JSON in this very shape, so a changed field also meets users that were stored before
 * the change.
 */
export type FederatedUser = {
  username: string;
  /** False for someone who signed in past the user pool. */
  isUserPoolUser: boolean;
  signInUserSession: FederatedSession;
};

type AuthEventName = 'signIn' | 'signUp' | 'signOut' | 'signIn_failure';

export type AuthEvent = {
  /**
   * The odd intersection lets through any other text, while editors still suggest the known names.
   */
  event: AuthEventName | (string & {});
  data?: unknown;
};

const USER_KEY = 'federated-user';

let config: FederatedLoginConfig | undefined;
const listeners = createListeners<[AuthEvent]>();

/** The hub channel "auth"; answers the function that stops the listening. */
const listenToAuth = listeners.add;

const configure = (given: FederatedLoginConfig): void => {
  config = given;
};

const provider = (): HostedSignIn => {
  if (!config) throw new Error('The federated sign-in has not been configured');
  const { domain, scope, redirectSignIn } = config.oauth;
  return {
    provider: 'cognito',
    domain,
    clientId: config.aws_user_pools_web_client_id,
    scheme: redirectSignIn.replace('://', ''),
    parameters: { scope: scope.join(' ') },
  };
};

/**
 * The claims are the middle one of a token's three parts. They are written in base64url, so "-"
 * and "_" have to become "+" and "/" before atob can read them. A token without a second part
 * makes JSON.parse throw.
 */
const readPayload = (token: string): FederatedSession['idToken']['payload'] => {
  const part = token.split('.')[1] ?? '';
  return JSON.parse(atob(part.replaceAll('-', '+').replaceAll('_', '/')));
};

/**
 * A refresh may be answered without a new refresh token. The given one is then carried over, or
 * the next refresh would have nothing to ask with; without either, the field is left out.
 */
const toSession = (answer: TokenAnswer, refreshToken?: string): FederatedSession => {
  const token = answer.refreshToken ?? refreshToken;
  return {
    accessToken: { jwtToken: answer.accessToken },
    idToken: { jwtToken: answer.idToken, payload: readPayload(answer.idToken) },
    ...(token && { refreshToken: { token } }),
  };
};

/**
 * An empty token counts as missing. The refresh token may be absent, and the payload is not looked
 * at.
 */
export const isFederatedSession = (value: unknown): value is FederatedSession => {
  const session = value as Partial<FederatedSession> | null | undefined;
  return Boolean(session?.accessToken?.jwtToken && session.idToken?.jwtToken);
};

/**
 * There is one key for the user, so whoever signs in replaces the one before.
 */
const keepUser = async (session: FederatedSession): Promise<FederatedUser> => {
  const user: FederatedUser = {
    username: session.idToken.payload.sub,
    isUserPoolUser: true,
    signInUserSession: session,
  };
  await secureStorage.setItem(USER_KEY, JSON.stringify(user));
  return user;
};

/** Opens the hosted page; how it ended is told on the "auth" channel, so this never fails for it. */
const federatedSignIn = async (): Promise<void> => {
  // Stands outside the try: a missing configuration rejects the promise instead of being told as a
  // failed sign-in.
  const signIn = provider();
  try {
    // Stored before the listeners are called, so that they can already read the user back.
    const user = await keepUser(toSession(await signInOnHostedPage(signIn)));
    listeners.call({ event: 'signIn', data: user });
  } catch (error) {
    listeners.call({ event: 'signIn_failure', data: error });
  }
};

const signOut = async (): Promise<void> => {
  // Removed first, so that a listener that asks for the user finds nobody.
  await secureStorage.removeItem(USER_KEY);
  listeners.call({ event: 'signOut' });
};

/**
 * Rejects when nobody is stored. The expiry is not looked at, so the tokens may be out of date;
 * payload.exp tells.
 */
const currentAuthenticatedUser = async (): Promise<FederatedUser> => {
  const stored = await secureStorage.getItem(USER_KEY);
  if (!stored) throw new Error('The user is not authenticated');
  return JSON.parse(stored);
};

const session = (user: FederatedUser): FederatedSession => user.signInUserSession;

const refreshSession = async (
  _user: FederatedUser,
  refreshToken: string,
): Promise<FederatedSession> => {
  // The old refresh token goes in twice: to ask with, and as the one to keep if the answer brings
  // none.
  const renewed = toSession(await refreshTokens(provider(), refreshToken), refreshToken);
  // Whoever has signed out meanwhile must not be stored again.
  if (await secureStorage.getItem(USER_KEY)) await keepUser(renewed);
  // Handed back in either case, also when it was not stored.
  return renewed;
};

/** Sends the learner a code to prove the attribute with. */
const verifyCurrentUserAttribute = async (attribute: 'email'): Promise<void> => {
  // Rejects before anything is sent when nobody is signed in.
  const user = await currentAuthenticatedUser();
  await request({
    method: 'POST',
    url: `${providerAddress(provider().domain)}/oauth/verify`,
    headers: { authorization: `Bearer ${session(user).accessToken.jwtToken}` },
    json: { attribute },
    timeoutMs: 20_000,
  });
};

export const federatedLogin = {
  configure,
  listenToAuth,
  federatedSignIn,
  signOut,
  currentAuthenticatedUser,
  session,
  refreshSession,
  verifyCurrentUserAttribute,
};
