/*
 * Drives the stack of backs with its real arrows and fake timers, while the drawing of a single
 * back is stubbed out. A plain array stands in for the session: what the stack sends is pushed to
 * it, and its last entry is the current back at the next draw. Since an array triggers no render,
 * the helper for waiting redraws by itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { State, TapGestureHandler } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { startAppStore } from '#/state/testStore';
import { BackStack } from './BackStack';

jest.mock('#/services/analytics');
jest.mock('./FlashcardBackMapper', () => ({ FlashcardBackMapper: 'Back' }));

const drawStack = (count: number) => {
  const { store } = startAppStore();
  const backs = Array.from({ length: count }, (_, index) => ({ id: `back-${index}` }));
  const sent: number[] = [];
  const draw = () => {
    const context = { currentBackIndex: sent.at(-1) ?? 0 };
    const machine = [{ context }, ({ value }: { value: number }) => sent.push(value)];
    const props = { card: { backs }, initializedReviewSessionMachine: machine } as never as object;
    return (
      <Provider store={store as never}>
        <BackStack {...(props as Parameters<typeof BackStack>[0])} pageHeight={400} />
      </Provider>
    );
  };
  const { rerender } = render(draw());
  // Time must pass first: the index is sent when the scroll ends, and the redraw then picks it up.
  const wait = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    rerender(draw());
  };
  const press = (label: 'Previous' | 'Next') => {
    const arrow = screen
      .UNSAFE_getAllByType(TapGestureHandler)
      .find(({ props }) => props.children.props.accessibilityLabel === label);
    act(() => arrow!.props.onHandlerStateChange({ nativeEvent: { state: State.END } }));
  };
  // Mounting locks the arrows for 250 ms, so a press before this wait would be ignored.
  wait(300);
  return { sent, press, wait };
};

const arrows = () =>
  screen.queryAllByLabelText(/Previous|Next/).map(({ props }) => props.accessibilityLabel);
const shownBacks = () =>
  screen
    .UNSAFE_queryAllByType('Back' as never)
    .map(({ props }) => [props.back.id, props.outOfFocus]);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('arrows lead from back to back, and only the neighbours are drawn', () => {
  const { sent, press, wait } = drawStack(4);
  expect(screen.getByText('1/4')).toBeTruthy();
  expect(arrows()).toEqual(['Next']);

  // The second press falls within the lock and is ignored. The counter moves to 2/4 at once, while
  // the session hears of index 1 only after the scroll.
  press('Next');
  press('Next');
  expect(screen.getByText('2/4')).toBeTruthy();
  expect(sent).toEqual([]);
  wait(300);
  expect(sent).toEqual([1]);

  press('Next');
  wait(300);
  expect(arrows()).toEqual(['Previous', 'Next']);
  // The first back is two places away from the current one, so it is not drawn.
  expect(shownBacks()).toEqual([
    ['back-1', true],
    ['back-2', false],
    ['back-3', true],
  ]);
  press('Next');
  wait(300);
  expect(arrows()).toEqual(['Previous']);
  press('Previous');
  wait(300);
  expect(sent).toEqual([1, 2, 3, 2]);
});

test('a single back needs no arrows', () => {
  drawStack(1);
  expect(arrows()).toEqual([]);
  expect(shownBacks()).toEqual([['back-0', false]]);
});
