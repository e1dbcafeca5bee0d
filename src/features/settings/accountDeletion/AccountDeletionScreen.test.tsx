/*
 * Plays one whole visit to the real screen and its machine on fake timers, with the server call,
 * the log-out and the navigation replaced by mocks. The steps build on each other: a hold without
 * acceptance, a hold broken off, a full hold, then the server's answer and the delayed log-out.
 * The count of goBack calls carries through the test, so a later swipe that led back would raise
 * it above one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationApi } from '#/navigation/navigationApi';
import { appLogOut } from '#/services/serverLogin';
import { invokeInServer } from '#/services/serviceClient';
import { startAppStore } from '#/state/testStore';
import { AccountDeletionScreen } from './AccountDeletionScreen';

jest.mock('#/services/analytics');
jest.mock('#/services/serverLogin', () => ({ appLogOut: jest.fn() }));
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));
/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables only if
 * their names begin with "mock".
 */
const mockListeners: ((event: object) => void)[] = [];
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({
    addListener: (_name: string, listener: (event: object) => void) => {
      mockListeners.push(listener);
    },
  }),
}));

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
/**
 * The async variant also lets promises settle between timers, which the machine's transitions
 * after the request depend on.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Takes the latest listener, and expects the navigation's own removal to be stopped in all cases:
 * whether to leave is up to the machine.
 */
const swipeBack = () => {
  const preventDefault = jest.fn();
  act(() => mockListeners.at(-1)!({ data: { action: { type: 'POP' } }, preventDefault }));
  expect(preventDefault).toHaveBeenCalled();
};

beforeEach(() => {
  startAppStore();
  jest.useFakeTimers();
  jest.spyOn(navigationApi, 'goBack').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
});

test('only three seconds on the button delete the account, and then no swipe leads back', async () => {
  // Holds the resolve function of the pending request, so the test picks the moment at which the
  // server answers.
  let answer = () => {};
  jest
    .mocked(invokeInServer as jest.Mock)
    .mockImplementation(() => new Promise<void>((resolve) => (answer = resolve)));
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AccountDeletionScreen />
    </SafeAreaProvider>,
  );
  const press = () => fireEvent(screen.getByText('Hold to Delete Account'), 'pressIn');
  const release = () => fireEvent(screen.getByText('Hold to Delete Account'), 'pressOut');
  // Nothing is accepted yet, so even four seconds must not start a countdown.
  press();
  await pass(4000);
  release();
  expect(screen.queryByText(/^Deleting in/)).toBeNull();
  swipeBack();
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);

  const box = () => screen.getByRole('checkbox', { hidden: true });
  fireEvent.press(box());
  expect(box()).toBeChecked();
  // Unticks the box again, so that the press on the text has to tick it.
  fireEvent.press(box());
  fireEvent.press(screen.getByText(/^I understand/));
  expect(box()).toBeChecked();
  press();
  // Two ticks fit into 2500 ms: 3, 2, 1.
  await pass(2500);
  screen.getByText('Deleting in 1 sec');
  release();
  press();
  screen.getByText('Deleting in 3 sec');
  // Still two ticks; the third comes at 3000 ms and starts the request.
  await pass(2900);
  expect(invokeInServer).not.toHaveBeenCalled();
  await pass(100);
  expect(invokeInServer).toHaveBeenCalledWith('deleteAccount');

  swipeBack();
  answer();
  await pass(0);
  screen.getByText('Your account was deleted');
  swipeBack();
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);
  expect(appLogOut).not.toHaveBeenCalled();
  await pass(2000);
  expect(appLogOut).toHaveBeenCalledTimes(1);
});
