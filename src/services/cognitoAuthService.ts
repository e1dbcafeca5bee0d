/*
 * Signs the learner in and out through the federated login and hands the resulting tokens to the
 * server login. Entering and leaving set a shared state to processing; the channel listener sets
 * it back to idle after a closing event, and the waiting call polls for that. Renewal bypasses the
 * channel and stores its tokens directly.
 */
import {
  type AuthEvent,
  type FederatedSession,
  type FederatedUser,
  federatedLogin,
  isFederatedSession,
} from '#/platform/federatedLogin';
import { beginErrand } from '#/state/errand';
import type { AuthService } from './authServiceTypes';
import { logFailure } from './logFailure';
import { type AuthCredentials, appLogIn, appLogOut, storeAuthCredentials } from './serverLogin';

const DEADLINE_MS = 60_000;
const POLL_MS = 25;

/**
 * The exp claim counts seconds while the app compares milliseconds, so 1700000000 becomes
 * 1700000000000.
 */
const cognitoUserSessionToAuthCredentials = ({
  accessToken,
  idToken,
  refreshToken,
}: FederatedSession): AuthCredentials => ({
  accessToken: accessToken.jwtToken,
  expiresIn: idToken.payload.exp * 1000,
  idToken: idToken.jwtToken,
  refreshToken: refreshToken?.token,
  type: 'cognito',
});

const refreshToken = async () => {
  // Taken before the first await, so that a log-out at any point of the renewal is noticed below.
  const isWanted = beginErrand();
  const user = await federatedLogin.currentAuthenticatedUser();
  if (!user.isUserPoolUser) return;
  const token = federatedLogin.session(user).refreshToken?.token;
  if (!token) throw new Error('The session has no refresh token');
  const renewed = await federatedLogin.refreshSession(user, token);
  // Storing the tokens now would bring back a session that the learner has ended.
  if (!isWanted()) throw new Error('Logged out during the refresh');
  storeAuthCredentials(cognitoUserSessionToAuthCredentials(renewed));
};

/** Its sign-ins and sign-outs report their end on a channel; whoever started one waits for that. */
export const getCognitoAuthService = (): AuthService => {
  let state: 'idle' | 'processing' = 'idle';

  const waitUntilProcessed = async () => {
    const deadline = Date.now() + DEADLINE_MS;
    while (state !== 'idle') {
      await new Promise((resolve) => setTimeout(resolve, POLL_MS));
      if (Date.now() > deadline) throw new Error('The sign-in service did not report back');
    }
  };

  const authHandler = async ({ event, data }: AuthEvent) => {
    if (event === 'signIn') {
      const session = (data as FederatedUser | undefined)?.signInUserSession;
      if (isFederatedSession(session)) {
        storeAuthCredentials(cognitoUserSessionToAuthCredentials(session));
        await appLogIn();
      }
    }
    // Comes after the server login above, so whoever waits for a sign-in finds that step finished.
    if (['signIn', 'signUp', 'signOut', 'signIn_failure'].includes(event)) state = 'idle';
  };

  federatedLogin.listenToAuth((event) => {
    authHandler(event).catch((error) => logFailure('The server login failed', error));
  });

  const enter = async () => {
    // Set before the call starts, or an early event could be overwritten and the wait would run to
    // its deadline.
    state = 'processing';
    await Promise.all([federatedLogin.federatedSignIn(), waitUntilProcessed()]);
  };

  return {
    appLogIn,
    initiateEmailVerification: () => federatedLogin.verifyCurrentUserAttribute('email'),
    logIn: enter,
    signUp: enter,
    logOut: async () => {
      state = 'processing';
      try {
        await federatedLogin.signOut();
      } finally {
        // Runs even when the provider's sign-out fails; that failure then goes on to the caller.
        await appLogOut();
      }
      await waitUntilProcessed();
    },
    refreshToken,
    verifyEmail: async () => {
      await refreshToken();
      return (await appLogIn())?.emailVerified ?? false;
    },
  };
};
