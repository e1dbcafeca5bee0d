/*
 * Runs the start-up action against a real store while its services fail or hang, and reads the
 * outcome from `asyncState.init`. Tokens are set in each case, so `removeFirstLaunch` alone
 * decides whether a login is tried.
 */
import { authService } from '#/services/authService';
import { firebaseApp } from '#/services/firebaseApp';
import { RealTimeConfigService } from '#/services/RealTimeConfigService';
import { setTokens } from '#/state/credentials';
import { removeFirstLaunch } from '#/state/main';
import { getDefaultConfig } from '#/state/realTimeConfig';
import { startAppStore } from '#/state/testStore';
import { initializeApp } from './initializeApp';

const tokens = { accessToken: 'a', idToken: 'i', expiration: 1, type: 'auth0' } as const;

// Each row holds a label, whether the learner was here before, and the logins expected from the
// first run.
it.each([
  ['a first launch', false, 0],
  ['a learner who was here before', true, 1],
])('starts for %s although the cloud is away', async (_who, wasHere, logIns) => {
  const { store } = startAppStore();
  store.dispatch(setTokens(tokens));
  if (wasHere) store.dispatch(removeFirstLaunch());
  const appLogIn = jest.spyOn(authService, 'appLogIn').mockReset().mockResolvedValue(undefined);
  // This failure is caught within the start-up, which goes on to the login.
  jest.spyOn(firebaseApp, 'updateRemoteConfig').mockRejectedValue(new Error('offline'));
  jest.spyOn(RealTimeConfigService, 'getConfig').mockResolvedValue(getDefaultConfig());
  jest.spyOn(console, 'warn').mockImplementation();

  await store.dispatch(initializeApp());
  expect(appLogIn).toHaveBeenCalledTimes(logIns);
  expect(store.getState().asyncState.init).toMatchObject({ completed: true });

  appLogIn.mockRejectedValue(new Error('refused'));
  await store.dispatch(initializeApp());
  // A refused login fails the start-up, but on a first launch none is tried, so that run still
  // completes.
  expect(store.getState().asyncState.init).toMatchObject({ completed: !wasHere });
});

it('shows the app although the services hang, and logs in behind it', async () => {
  jest.useFakeTimers();
  const { store } = startAppStore();
  store.dispatch(setTokens(tokens));
  store.dispatch(removeFirstLaunch());
  const hang = () => new Promise<never>(() => undefined);
  jest.spyOn(firebaseApp, 'updateRemoteConfig').mockImplementation(hang);
  jest.spyOn(RealTimeConfigService, 'getConfig').mockImplementation(hang);
  const appLogIn = jest.spyOn(authService, 'appLogIn').mockReset().mockImplementation(hang);
  const settled = jest.fn();
  // Not awaited: the promise can't settle until the fake clock is moved below.
  store.dispatch(initializeApp()).then(settled);
  // Two halves of at most 4000 ms each make 8000 ms, so 10 seconds outlast both limits.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(appLogIn).toHaveBeenCalledTimes(1);
  expect(settled).toHaveBeenCalled();
  jest.useRealTimers();
});
