/*
 * Exercises the auth service with both providers, Auth0 and Cognito, against mocked platform
 * logins and a real store. The server login and log-out are mocked, while the code that stores
 * credentials stays real, so the tests can read the tokens from the state. Time is faked
 * throughout: expirations are exact, and timeouts pass only when a test moves the clock.
 */
import { federatedLogin } from '#/platform/federatedLogin';
import { hostedLogin } from '#/platform/hostedLogin';
import { clearTokens } from '#/state/credentials';
import { endErrands } from '#/state/errand';
import { startAppStore } from '#/state/testStore';
import { analytics } from './analytics';
import { authService } from './authService';
import { appLogIn, appLogOut, storeAuthCredentials } from './serverLogin';

jest.mock('#/services/analytics');
jest.mock('./olderServiceClient', () => ({}));
jest.mock('./firebaseApp', () => ({}));
// Only the two server calls are replaced; storeAuthCredentials must stay real for tokens to reach
// the store.
jest.mock('./serverLogin', () => ({
  ...jest.requireActual('./serverLogin'),
  appLogIn: jest.fn(),
  appLogOut: jest.fn(),
}));
jest.mock('#/platform/hostedLogin', () => ({
  hostedLogin: { authorize: jest.fn(), refresh: jest.fn() },
}));
jest.mock('#/platform/federatedLogin', () => {
  // Loaded inside the factory because Jest hoists jest.mock above the imports, where outside
  // variables are not ready yet.
  const { createListeners } = jest.requireActual('#/platform/listeners');
  const hub = createListeners();
  // The hub is exposed next to the mocks so that tests can send the events the provider would
  // send.
  return {
    isFederatedSession: Boolean,
    federatedLogin: {
      hub,
      listenToAuth: hub.add,
      federatedSignIn: jest.fn(),
      signOut: jest.fn(),
      currentAuthenticatedUser: jest.fn(),
      session: (user: { signInUserSession: unknown }) => user.signInUserSession,
      refreshSession: jest.fn(),
    },
  };
});

const hosted = jest.mocked(hostedLogin);
const federated = jest.mocked(federatedLogin);
/**
 * The real type has no hub, hence the cast. Listeners are called directly, as if the provider had
 * reported.
 */
const report = (event: string, data?: unknown) =>
  (federatedLogin as unknown as { hub: { call: (event: object) => void } }).hub.call({
    event,
    data,
  });
const login = jest.mocked(appLogIn);

const user = { userId: 'ana', identityProvider: 'google', emailVerified: true } as never;
/**
 * Carries no refresh token on purpose; a lifetime of 60 seconds gives an expiration of NOW +
 * 60,000.
 */
const answer = { accessToken: 'a2', idToken: 'i2', expiresIn: 60 };
/**
 * Here exp is a moment in seconds, not a lifetime, so 99 is stored as 99,000 milliseconds.
 */
const federatedSession = {
  accessToken: { jwtToken: 'a3' },
  idToken: { jwtToken: 'i3', payload: { exp: 99, sub: 'ana' } },
  refreshToken: { token: 'r3' },
};
const federatedUser = {
  username: 'ana',
  isUserPoolUser: true,
  signInUserSession: federatedSession,
};
const NOW = 1_000_000;

let store: ReturnType<typeof startAppStore>['store'];
const signIn = (type: 'auth0' | 'cognito') =>
  storeAuthCredentials({
    accessToken: 'a1',
    expiresIn: 1,
    idToken: 'i1',
    refreshToken: 'r1',
    type,
  });

// resetAllMocks also removes implementations, so the log-out and login answers are set again for
// each test. The hub consists of plain functions and keeps its listeners.
beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers({ now: NOW });
  ({ store } = startAppStore());
  // Does the part of a log-out that the tests rely on: pending errands end and the tokens go.
  // Without endErrands, a refresh in flight would still count as wanted.
  jest.mocked(appLogOut).mockImplementation(async () => {
    endErrands();
    store.dispatch(clearTokens());
  });
  login.mockResolvedValue(user);
});

describe('Auth0', () => {
  test.each([
    ['logIn', 'login', ['Mobile Application - Logged In']],
    ['signUp', 'signUp', ['Acquisition - Account Created', 'Mobile Application - Logged In']],
  ] as const)('%s opens the hosted page and logs in', async (operation, page, events) => {
    // Starts with an old session, so that entering has something to log out of. Its refresh token
    // 'r1' must be gone afterwards, as the new answer brings none.
    signIn('auth0');
    hosted.authorize.mockResolvedValue(answer);
    await authService[operation]('auth0');
    expect(appLogOut).toHaveBeenCalledTimes(1);
    expect(hosted.authorize).toHaveBeenCalledWith(
      expect.objectContaining({ displayOptions: page, prompt: 'login' }),
    );
    expect(store.getState().secure).toEqual({
      type: 'auth0',
      accessToken: 'a2',
      idToken: 'i2',
      expiration: NOW + 60_000,
    });
    expect(jest.mocked(analytics.track).mock.calls.map(([name]) => name)).toEqual(events);
  });

  test('a cancelled page leaves no tokens', async () => {
    hosted.authorize.mockRejectedValue(new Error('cancelled'));
    await expect(authService.logIn('auth0')).rejects.toThrow('cancelled');
    expect(store.getState().secure).toEqual({ type: '' });
    expect(login).not.toHaveBeenCalled();
  });

  test('a server login may take 20 seconds', async () => {
    hosted.authorize.mockResolvedValue(answer);
    // A promise that never settles leaves the timeout as the only way out.
    login.mockReturnValue(new Promise(() => {}));
    // The expectation is attached before the clock moves; otherwise the rejection would arrive
    // with nobody handling it.
    const outcome = expect(authService.logIn('auth0')).rejects.toThrow('Operation timed out');
    await jest.advanceTimersByTimeAsync(20_000);
    await outcome;
  });

  test('a refresh keeps the refresh token when no new one comes', async () => {
    signIn('auth0');
    hosted.refresh.mockResolvedValue(answer);
    await expect(authService.verifyEmail()).resolves.toBe(true);
    expect(store.getState().secure).toMatchObject({ accessToken: 'a2', refreshToken: 'r1' });
    // The second round has the server answer no user, which must read as not verified and not as
    // an error.
    login.mockResolvedValue(undefined);
    await expect(authService.verifyEmail()).resolves.toBe(false);
  });

  test('calls that find the token expired at once share one refresh', async () => {
    signIn('auth0');
    hosted.refresh.mockResolvedValue(answer);
    // Both calls start before either has finished, so they get the same request. The one after
    // them finds nothing pending and starts a new request.
    await Promise.all([authService.refreshToken(), authService.refreshToken()]);
    expect(hosted.refresh).toHaveBeenCalledTimes(1);
    await authService.refreshToken();
    expect(hosted.refresh).toHaveBeenCalledTimes(2);
  });

  test('a refresh that outlasts the log-out brings no tokens back', async () => {
    signIn('auth0');
    // The log-out happens while the provider is still answering. The refresh then finds its errand
    // ended and rejects before it stores 'a2'.
    hosted.refresh.mockImplementation(async () => {
      await authService.logOut();
      return answer;
    });
    await expect(authService.refreshToken()).rejects.toThrow('Logged out');
    expect(store.getState().secure).toEqual({ type: '' });
  });
});

describe('Cognito', () => {
  test('a log-in ends once the reported session is logged in', async () => {
    // The session arrives as an event during the call, not as its result, so the log-in depends on
    // the listener.
    federated.federatedSignIn.mockImplementation(async () => report('signIn', federatedUser));
    const done = authService.logIn('cognito');
    // Under fake timers no time passes by itself; the clock is moved 25 ms before the log-in is
    // awaited.
    await jest.advanceTimersByTimeAsync(25);
    await done;
    expect(login).toHaveBeenCalledTimes(1);
    expect(store.getState().secure).toEqual({
      type: 'cognito',
      accessToken: 'a3',
      idToken: 'i3',
      refreshToken: 'r3',
      expiration: 99_000,
    });
  });

  test('a failed sign-in ends without an error, silence with one after a minute', async () => {
    // Set for one call only: the second log-in gets the bare mock, which reports nothing, and so
    // runs into the time limit.
    federated.federatedSignIn.mockImplementationOnce(async () => report('signIn_failure'));
    const failed = authService.signUp('cognito');
    await jest.advanceTimersByTimeAsync(25);
    await expect(failed).resolves.toBeUndefined();
    expect(store.getState().secure).toEqual({ type: '' });

    const silent = expect(authService.logIn('cognito')).rejects.toThrow('did not report back');
    // A full minute, plus the same 25 ms as in the tests that get an answer.
    await jest.advanceTimersByTimeAsync(60_025);
    await silent;
  });

  test('a log-out reaches the app even when the provider refuses', async () => {
    signIn('cognito');
    // The provider's error must reach the caller, but not before the app itself is logged out.
    federated.signOut.mockRejectedValue(new Error('offline'));
    await expect(authService.logOut()).rejects.toThrow('offline');
    expect(appLogOut).toHaveBeenCalledTimes(1);
  });

  test('a refresh renews the session', async () => {
    signIn('cognito');
    federated.currentAuthenticatedUser.mockResolvedValue(federatedUser);
    federated.refreshSession.mockResolvedValue(federatedSession);
    await authService.refreshToken();
    // The refresh token comes from the provider's own session, 'r3', and not from the stored
    // credentials, which hold 'r1'.
    expect(federated.refreshSession).toHaveBeenCalledWith(federatedUser, 'r3');
    expect(store.getState().secure).toMatchObject({ idToken: 'i3', type: 'cognito' });
  });
});
