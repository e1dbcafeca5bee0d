/*
 * Tests the snackbar from its module-level API up to the drawn bar, including its distance from
 * the bottom and the hook's need for a provider. Fake timers let the tests step through the time a
 * message stays.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { colorNames } from './colorNames';
import { SnackbarProvider, useSnackbar } from './Snackbar';
import { SnackbarAPI, type SnackbarState } from './SnackbarAPI';
import { useSnackbarAbove } from './snackbarClearance';

// With insets of 0 the bar's margin is its clearance alone, so it can be compared with plain
// numbers.
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));

beforeEach(() => jest.useFakeTimers());
// The API's state is shared by the tests, so a message left visible would turn up in the next one.
afterEach(() => {
  act(() => SnackbarAPI.hideSnackbar());
  jest.useRealTimers();
});

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a message inherits nothing from the one before, and a given 0 counts', () => {
  const states: SnackbarState[] = [];
  const listener = (state: SnackbarState) => void states.push(state);
  SnackbarAPI.showSnackbar('one', { duration: 0, marginBottom: 40, backgroundColor: 'red' });
  // The same listener is subscribed twice. Each call reports the current state at once, hence
  // `first` twice; later changes reach it once, hence a single `second`, and one unsubscribe is
  // enough.
  SnackbarAPI.subscribe(listener);
  const { unsubscribe } = SnackbarAPI.subscribe(listener);
  SnackbarAPI.showSnackbar('two');
  SnackbarAPI.hideSnackbar();
  unsubscribe();
  // Sent after unsubscribing, so it must be missing from the recorded states.
  SnackbarAPI.showSnackbar('three');

  const first = {
    message: 'one',
    visible: true,
    duration: 0,
    marginBottom: 40,
    backgroundColor: 'red',
  };
  const second = {
    message: 'two',
    visible: true,
    duration: 1500,
    marginBottom: 0,
    backgroundColor: colorNames.mine_shaft,
  };
  expect(states).toEqual([first, first, second, { ...second, visible: false }]);
});

/**
 * Subscribing calls the listener before it returns, so the subscription can be dropped at once.
 */
const isVisible = () => {
  let visible = false;
  SnackbarAPI.subscribe((state) => {
    visible = state.visible;
  }).unsubscribe();
  return visible;
};

test('the bar shows early messages, starts its time afresh for each, then hides', () => {
  SnackbarAPI.showSnackbar('Shown before the app');
  render(<SnackbarProvider />);
  expect(screen.getByText('Shown before the app')).toBeOnTheScreen();

  // A message hides 200 + 1500 = 1700 ms after it is shown. The second one arrives at 1200 and is
  // still there at 2400, which it wouldn't be on the first one's clock; 600 more takes it past its
  // own 1700.
  wait(1200);
  act(() => SnackbarAPI.showSnackbar('Flashcard added'));
  wait(1200);
  expect(screen.getByText('Flashcard added')).toBeOnTheScreen();
  expect(isVisible()).toBe(true);
  wait(600);
  expect(isVisible()).toBe(false);
});

test('a message stands above the buttons of an open page', () => {
  SnackbarAPI.showSnackbar('Flashcards created.');
  const bar = render(<SnackbarProvider />);
  // The provider has no children here, so the first root node is the bar's outer view. `flat`
  // copes with both a single node and a list.
  const getDistance = () => StyleSheet.flatten([bar.toJSON()].flat()[0]?.props.style).marginBottom;
  expect(getDistance()).toBe(0);
  const page = renderHook(() => useSnackbarAbove(80));
  expect(getDistance()).toBe(80);
  page.unmount();
  expect(getDistance()).toBe(0);
});

test('the hook needs the provider', () => {
  // React logs errors thrown while rendering, so the expected one is silenced.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => renderHook(useSnackbar)).toThrow(
    'useSnackbar must be used within a SnackbarProvider',
  );
  expect(renderHook(useSnackbar, { wrapper: SnackbarProvider }).result.current).toBe(SnackbarAPI);
});
