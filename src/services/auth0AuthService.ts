/*
 * Logs learners in and out through a hosted page and keeps the resulting tokens in the store.
 * Entering runs in a fixed order: the old session ends, the page delivers tokens, they are stored,
 * and the app's server login follows. Only a user answered by that last step is reported to
 * analytics.
 */
import { rejectAfterTimeout } from '@tavrel/utils/promises';
import { buildSettings } from '#/platform/buildSettings';
import { device } from '#/platform/device';
import { hostedLogin } from '#/platform/hostedLogin';
import type { TokenAnswer } from '#/platform/hostedTokens';
import { selectRefreshToken } from '#/state/authSelectors';
import { clearTokens } from '#/state/credentials';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { analytics } from './analytics';
import type { AuthService, UserInfo } from './authServiceTypes';
import { resendEmailVerification } from './olderServiceClient';
import { appLogIn, appLogOut, storeAuthCredentials } from './serverLogin';

const SERVER_LOGIN_TIMEOUT_MS = 20_000;

/**
 * The answer gives a lifetime in seconds, the store wants a moment in milliseconds: 60 becomes the
 * current time plus 60,000.
 */
const storeTokens = ({ expiresIn, ...tokens }: TokenAnswer) =>
  storeAuthCredentials({ ...tokens, expiresIn: Date.now() + expiresIn * 1000, type: 'auth0' });

const authorize = async (displayOptions: 'login' | 'signUp') => {
  try {
    storeTokens(
      await hostedLogin.authorize({
        audience: buildSettings.AUTH0_AUDIENCE,
        displayOptions,
        prompt: 'login',
        scope: 'openid profile email offline_access',
      }),
    );
  } catch (error) {
    // A cancelled or failed page must not leave tokens behind; the error still goes to the caller.
    store.dispatch(clearTokens());
    throw error;
  }
};

/** The operation itself goes on: a slow server login still completes. */
const resolveOrTimeout = <Result>(operation: Promise<Result>): Promise<Result> =>
  Promise.race([
    operation,
    rejectAfterTimeout(new Error('Operation timed out'), SERVER_LOGIN_TIMEOUT_MS),
  ]);

const enter = async (displayOptions: 'login' | 'signUp', onLoggedIn: (user: UserInfo) => void) => {
  await auth0AuthService.logOut();
  await authorize(displayOptions);
  // The limit covers only the server login, not the time spent on the hosted page. After a timeout
  // the caller sees an error, yet a late user is still tracked.
  await resolveOrTimeout(
    appLogIn().then((user) => {
      if (user) onLoggedIn(user);
    }),
  );
};

const trackLoggedIn = () => analytics.track('Mobile Application - Logged In');

export const auth0AuthService: AuthService = {
  appLogIn,
  initiateEmailVerification: async () => {
    await resendEmailVerification();
  },
  logIn: () => enter('login', trackLoggedIn),
  signUp: () =>
    enter('signUp', ({ identityProvider }) => {
      analytics.track('Acquisition - Account Created', {
        authentication_type: identityProvider,
        platform: device.platform,
      });
      trackLoggedIn();
    }),
  logOut: async () => {
    if (store.getState().secure.accessToken) await appLogOut();
  },
  refreshToken: async () => {
    const refreshToken = selectRefreshToken(store.getState());
    if (!refreshToken) throw new Error('Missing refresh token');
    // Taken before the request, so that a log-out during the wait can be noticed. The check has to
    // come before the tokens are stored, or the ended session would return.
    const isWanted = beginErrand();
    const renewed = await hostedLogin.refresh(refreshToken);
    if (!isWanted()) throw new Error('Logged out during the refresh');
    storeTokens(renewed);
  },
  // Renews the tokens before asking the server again; no user in its answer counts as not
  // verified.
  verifyEmail: async () => {
    await auth0AuthService.refreshToken();
    return (await appLogIn())?.emailVerified ?? false;
  },
};
