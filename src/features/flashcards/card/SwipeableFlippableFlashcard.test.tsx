import { flashcards } from '@tavrel/models/samples/flashcards';
import { act, render, screen } from '@testing-library/react-native';
import { Animated, PanResponder, type PanResponderCallbacks, StyleSheet } from 'react-native';
import { State, TapGestureHandler } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { modalApi } from '#/navigation/modalApi';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import type { ReviewCardEvent } from './FlashcardRendererProps';
import { SwipeableFlippableFlashcard } from './SwipeableFlippableFlashcard';

jest.mock('#/services/analytics');
jest.mock('./FlashcardMapper', () => ({ FlashcardMapper: 'Face' }));

type Drag = { dx: number; dy?: number };

const firstCard = flashcards.PIC_TO_WORD as never;
const nextCard = { ...flashcards.PIC_TO_WORD, id: 'next' } as never;

/**
 * Options other than isSwipingEnabled are spread over the default props, so start({ seenAnswer:
 * false }) replaces the seenAnswer set below, while isSwipingEnabled goes into the store as a
 * preference.
 */
const start = ({ isSwipingEnabled = true, ...given } = {}) => {
  const create = jest.spyOn(PanResponder, 'create');
  const { store } = startAppStore();
  store.dispatch(
    updateUserLocalPreferences({ userEnabledReviewFlashcardSwiping: isSwipingEnabled }),
  );
  const context = {
    currentBackIndex: 0,
    floatingButtonsHeight: 0,
    isReturningToCenter: false,
    isSwipingOutFlashcard: false,
  };
  const calls: string[] = [];
  // Does the machine's part: logs each event as its type and value, such as 'SET_IS_RETURNING
  // true', and keeps the two flags that the component reads back. SET_IS_SWIPING carries
  // isSwipingFlashcard instead of value, hence the check with 'in'.
  const send = (event: ReviewCardEvent) => {
    const value = 'value' in event ? event.value : event.isSwipingFlashcard;
    calls.push(`${event.type} ${value}`);
    if (event.type === 'SET_IS_SWIPING_OUT') context.isSwipingOutFlashcard = Boolean(event.value);
    if (event.type === 'SET_IS_RETURNING') context.isReturningToCenter = Boolean(event.value);
  };
  const draw = (props: object = {}) => (
    <Provider store={store as never}>
      <SwipeableFlippableFlashcard
        controlsOpacity={new Animated.Value(1)}
        currentCard={firstCard}
        hideFlashcardMenuOptions={[]}
        initializedReviewSessionMachine={[{ context: { ...context } }, send]}
        isSwipingFlashcard={false}
        langPairCode="en-US_es-MX"
        onChangeImageSelected={jest.fn()}
        onMenuOptionSelected={jest.fn()}
        onSubmitAnswer={(answer) => calls.push(answer)}
        onTapped={() => calls.push('tapped')}
        seeTranslation={jest.fn()}
        seenAnswer
        sentences={[]}
        side="BACK"
        tags={[]}
        {...given}
        {...props}
      />
    </Provider>
  );
  const { rerender } = render(draw());
  // The spy keeps its calls across several starts in one test, so the last one is taken: it
  // belongs to the card just rendered.
  const pan = create.mock.calls.at(-1)![0] as Required<PanResponderCallbacks>;
  const gesture = ({ dx, dy = 0 }: Drag) => [{}, { dx, dy }] as never as [never, never];
  return {
    calls,
    redraw: (props?: object) => rerender(draw(props)),
    takes: (dx: number) => pan.onMoveShouldSetPanResponder(...gesture({ dx })),
    // Plays a whole gesture at one position, then lets five seconds pass so that the swipe or the
    // spring ends and its callback is logged before the test looks at calls.
    drag: (drag: Drag, end: 'onPanResponderRelease' | 'onPanResponderTerminate') =>
      act(() => {
        pan.onPanResponderGrant(...gesture(drag));
        pan.onPanResponderMove(...gesture(drag));
        pan[end](...gesture(drag));
        jest.advanceTimersByTime(5000);
      }),
    tap: () =>
      act(() =>
        screen
          .UNSAFE_getByType(TapGestureHandler)
          .props.onHandlerStateChange({ nativeEvent: { state: State.ACTIVE } }),
      ),
  };
};

// Animations run on timers here, so the tests can finish them at once by advancing the clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Open modals live outside the rendered tree and block dragging, so one left open would make the
  // next test's card refuse to move.
  modalApi.closeAllModals();
  jest.useRealTimers();
});

// 40.1 is just over the answer distance of 40, and the dy of 300 shows that vertical travel has no
// say. The answer comes last because it waits for the animation to finish.
test.each<[string, Drag, string]>([
  ['right', { dx: 40.1, dy: 300 }, 'correct'],
  ['left', { dx: -41 }, 'incorrect'],
])('a long swipe to the %s answers once the card has left', (_, drag, answer) => {
  const { calls, drag: swipe } = start();
  swipe(drag, 'onPanResponderRelease');
  expect(calls).toEqual([
    'SET_IS_SWIPING true',
    'SET_IS_SWIPING_OUT true',
    'SET_IS_SWIPING false',
    answer,
  ]);
});

// Exactly 40 is not enough, as the comparison is strict. A terminated gesture never answers, even
// at 200.
test.each<[string, Drag, 'onPanResponderRelease' | 'onPanResponderTerminate']>([
  ['released early', { dx: 40 }, 'onPanResponderRelease'],
  ['taken over, however far it went', { dx: 200 }, 'onPanResponderTerminate'],
])('a drag that is %s brings the card back unanswered', (_, drag, end) => {
  const { calls, drag: swipe } = start();
  swipe(drag, end);
  expect(calls).toEqual([
    'SET_IS_SWIPING true',
    'SET_IS_RETURNING true',
    'SET_IS_SWIPING false',
    'SET_IS_RETURNING false',
  ]);
});

test('the card is dragged only when an answer can be given', () => {
  const { takes } = start();
  // The limit is strict and works on both sides: 15 and -15 may still be a tap, while 15.1 and -16
  // start a drag.
  expect([15, -15, 15.1, -16].map(takes)).toEqual([false, false, true, true]);
  modalApi.openModal('LoadingOverlay');
  expect(takes(50)).toBe(false);
  modalApi.closeAllModals();
  expect(start({ seenAnswer: false } as object).takes(50)).toBe(false);
  expect(start({ isSwipingEnabled: false }).takes(50)).toBe(false);
});

test('taps count only while the card is at rest', () => {
  const { calls, drag, redraw, tap } = start();
  tap();
  drag({ dx: 100 }, 'onPanResponderRelease');
  // The swipe has set isSwipingOutFlashcard in the context; this drawing passes it on, so the
  // second tap has to be ignored.
  redraw();
  tap();
  expect(calls.filter((call) => call === 'tapped')).toHaveLength(1);

  // Emptied in place, because the send and tap callbacks hold on to this very array.
  calls.length = 0;
  // The new card arrives while the swiping-out flag is still set, which starts the fade-in; its
  // end clears the flag, and the next redraw makes the card tappable again.
  redraw({ currentCard: nextCard, side: 'FRONT' });
  act(() => jest.advanceTimersByTime(1000));
  expect(calls).toEqual(['SET_IS_SWIPING_OUT false']);
  redraw({ currentCard: nextCard, side: 'FRONT' });
  tap();
  expect(calls).toContain('tapped');
});

// No time is advanced here, so a front that is fully opaque proves that the flip value was set and
// not animated.
test('a new card shows its front at once', () => {
  const { redraw } = start();
  redraw({ currentCard: nextCard, side: 'FRONT' });
  // Drawn values are seen here only on the next drawing.
  redraw({ currentCard: nextCard, side: 'FRONT' });
  const [front, back] = screen.UNSAFE_getAllByType('Face' as never);
  expect([front!.props.isShown, back!.props.isShown]).toEqual([true, false]);
  const faces = screen.UNSAFE_root.findAll(
    ({ type, props }) => type === ('View' as never) && props['aria-hidden'] !== undefined,
  );
  expect(faces.map(({ props }) => StyleSheet.flatten(props.style).opacity)).toEqual([1, 0]);
});
