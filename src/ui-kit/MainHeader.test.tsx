/*
 * Checks the header against hardware back presses, hasty double taps and the choice of what stands
 * at its end. Back presses go through the real backPress module, so the tests also cover how
 * handlers queue up and are removed. Each header is drawn inside a provider with the cover state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { navigationApi } from '#/navigation/navigationApi';
import { addBackHandler, pressBack } from '#/platform/backPress';
import { coverReducer } from '#/state/cover';
import { BackButton } from './BackButton';
import { MainHeader, type MainHeaderProps } from './MainHeader';

// The header reads its insets on every render; fixed zeros spare the tests a provider for them.
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));

const store = legacy_createStore(combineReducers({ cover: coverReducer } as never));
const header = (props: MainHeaderProps) => (
  <Provider store={store}>
    <MainHeader {...props} />
  </Provider>
);

// Each row gives a title, the props, whether pressBack should report the press as handled, and how
// often the callback should run.
test.each<[string, MainHeaderProps, boolean, number]>([
  ['an arrow takes it', { showBackButton: true }, true, 1],
  ['a cross takes it', { showCrossButton: true }, true, 1],
  ['neither leaves it', {}, false, 0],
  ['a header of another route leaves it', { showBackButton: true, routeName: 'Home' }, false, 0],
])('hardware back press: %s', (_, props, isHandled, calls) => {
  // The current route is Settings, so the row with the route name Home must leave the press alone.
  jest.spyOn(navigationApi, 'getCurrentRoute').mockReturnValue({ key: 'x', name: 'Settings' });
  const onBackOrCrossButtonPressed = jest.fn();
  render(header({ ...props, onBackOrCrossButtonPressed }));
  expect(pressBack()).toBe(isHandled);
  expect(onBackOrCrossButtonPressed).toHaveBeenCalledTimes(calls);
});

test('the latest callback decides, and false lets the press go on', () => {
  const screenBelow = jest.fn(() => true);
  // Registered before the header mounts, this handler is asked after the header's own.
  const remove = addBackHandler(screenBelow);
  render(header({ showBackButton: true }));
  // No callback is given here, yet the arrow alone makes the header take the press.
  expect(pressBack()).toBe(true);
  expect(screenBelow).not.toHaveBeenCalled();

  // Rerendering swaps the callback without mounting again; the new one returns false, so the press
  // reaches the handler below.
  screen.rerender(header({ showBackButton: true, onBackOrCrossButtonPressed: () => false }));
  pressBack();
  expect(screenBelow).toHaveBeenCalledTimes(1);

  screen.unmount();
  remove();
  // With the header unmounted and the other handler removed, nobody is left to take the press.
  expect(pressBack()).toBe(false);
});

test('the second tap of a hasty double tap does not leave the screen below too', () => {
  const leave = jest.fn();
  // The clock is held still, so the time between taps is exactly what the test sets.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(1e9);
  render(header({ text: 'Above', showBackButton: true, onBackOrCrossButtonPressed: leave }));
  fireEvent.press(screen.getByText('Above'));
  // The first header is gone before the second tap, so the guard has to outlast a single mounted
  // header.
  screen.unmount();
  render(header({ text: 'Below', showBackButton: true, onBackOrCrossButtonPressed: leave }));
  // 300 ms after the first tap the press is dropped, though it lands on another header.
  clock.mockReturnValue(1e9 + 300);
  fireEvent.press(screen.getByText('Below'));
  expect(leave).toHaveBeenCalledTimes(1);
  // 500 ms after the first tap the press counts again.
  clock.mockReturnValue(1e9 + 500);
  fireEvent.press(screen.getByText('Below'));
  expect(leave).toHaveBeenCalledTimes(2);
});

// Without onPress the button must let the press through; with one it takes it, even though the
// function returns undefined.
test('a lone back button takes the press only when it leads somewhere', () => {
  render(<BackButton />);
  expect(pressBack()).toBe(false);
  screen.rerender(<BackButton onPress={() => undefined} />);
  expect(pressBack()).toBe(true);
});

test('the end shows a cross, else a menu with options, else what the screen adds', () => {
  const renderAppendedComponent = () => <Text>Added</Text>;
  const getMenuOptions = jest.fn(() => [{ title: 'Option', onPress: () => undefined }]);
  render(header({ showCrossButton: true, getMenuOptions, renderAppendedComponent }));
  expect(screen.getByLabelText('Cancel')).toBeOnTheScreen();

  screen.rerender(header({ getMenuOptions, renderAppendedComponent }));
  expect(screen.queryByText('Added')).toBeNull();

  // An empty list of options counts as no menu, so the screen's own component gets the place.
  getMenuOptions.mockReturnValue([]);
  screen.rerender(header({ getMenuOptions, renderAppendedComponent }));
  expect(screen.getByText('Added')).toBeOnTheScreen();
});
