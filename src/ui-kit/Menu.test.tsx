/*
 * Plays touches on the touchable and the menu by calling the tap handler's state callback
 * directly, with the cover reducer in a store behind them. The touchable tests record which
 * callbacks run and how the view looks afterwards. The menu tests check whether taps are switched
 * off, either through the handler's `enabled` prop or in the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  TapGestureHandler as PlatformTapGestureHandler,
  State,
} from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { coverReducer } from '#/state/cover';
import { Menu } from './Menu';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';

/**
 * Returns a reader rather than a value, so each call sees the cover state of that moment. It asks
 * the store and not the tree, so it still works after unmounting.
 */
const renderWithStore = (children: ReactNode) => {
  const store = legacy_createStore(combineReducers({ cover: coverReducer } as never));
  render(<Provider store={store}>{children}</Provider>);
  return () => (store.getState() as { cover: { tapGestureHandlerEnabled: boolean } }).cover;
};

/**
 * The query throws unless exactly one tap handler is rendered, so a test can hold only one
 * touchable at a time.
 */
const gesture = () => screen.UNSAFE_getByType(PlatformTapGestureHandler).props;
const touch = (...states: State[]) =>
  act(() => {
    for (const state of states) gesture().onHandlerStateChange({ nativeEvent: { state } });
  });

/**
 * The given props are spread last and can replace the recording callbacks. The returned array
 * fills as the callbacks run, so read it after the touch.
 */
const renderTouchable = (props: TouchableOpacityProps = {}) => {
  const calls: string[] = [];
  renderWithStore(
    <TouchableOpacity
      testID="touchable"
      onPressIn={() => calls.push('in')}
      onPress={() => calls.push('press')}
      onPressOut={() => calls.push('out')}
      pressedStyle={{ margin: 3 }}
      {...props}
    />,
  );
  return calls;
};

// Cancelled and failed touches end with `in` alone: neither `press` nor `out` follows. Each row
// must also end at opacity 1, however the touch ended.
test.each([
  ['a tap', {}, [State.BEGAN, State.ACTIVE, State.END], ['in', 'press', 'out']],
  ['a cancelled touch', {}, [State.BEGAN, State.CANCELLED], ['in']],
  ['a failed touch', {}, [State.BEGAN, State.FAILED], ['in']],
  ['a softly disabled tap', { softDisabled: true }, [State.BEGAN, State.END], []],
])('%s calls what it should', (_, props, states, expected) => {
  const calls = renderTouchable(props);
  touch(...states);
  expect(calls).toEqual(expected);
  expect(screen.getByTestId('touchable')).toHaveStyle({ opacity: 1 });
});

test('a touchable is dimmed until it is let go or switched off', () => {
  renderTouchable();
  // The touch stops at BEGAN, so the pressed look is still on: the dimmed opacity together with
  // the margin from `pressedStyle`.
  touch(State.BEGAN);
  expect(screen.getByTestId('touchable')).toHaveStyle({ opacity: 0.2, margin: 3 });
});

const onPress = jest.fn();
const options = [{ title: 'See translation', onPress }];

test('an open menu switches off all taps until it closes, and closes before it acts', () => {
  const cover = renderWithStore(<Menu options={options} />);
  touch(State.BEGAN, State.END);
  expect(gesture().enabled).toBe(false);

  // The check runs inside the option's own callback, so it fails if the option acts before taps
  // are on again. The call count below makes sure that it ran at all.
  onPress.mockImplementation(() => expect(cover().tapGestureHandlerEnabled).toBe(true));
  fireEvent.press(screen.getByText('See translation'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('See translation')).toBeNull();

  // Opens the menu again, this time to leave it by the cancel row, which calls no option.
  touch(State.BEGAN, State.END);
  fireEvent.press(screen.getByText('Cancel'));
  expect(gesture().enabled).toBe(true);
});

test('a menu that leaves while open gives taps back', () => {
  const cover = renderWithStore(<Menu options={options} />);
  touch(State.BEGAN, State.END);
  expect(cover().tapGestureHandlerEnabled).toBe(false);
  // The store outlives the tree, so what the menu dispatches while unmounting can still be read.
  screen.unmount();
  expect(cover().tapGestureHandlerEnabled).toBe(true);
});
