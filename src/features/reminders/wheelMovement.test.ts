/*
 * Drives the wheel as a finger or a step button would, under fake timers, and checks where it
 * rests. `turn` plays a list of drags and reads the final position back through `getCentredSlot`
 * and `getWheelValue`, so the movement and the geometry are tested against each other.
 */
import '../../../dev/jest/runAnimations';
import { Animated } from 'react-native';
import { getCentredSlot, getWheelValue } from './wheelGeometry';
import { createWheelMovement } from './wheelMovement';

/**
 * Slots are half hours counted from midnight, so 20 is 10:00, where `value` is 75 - 25 * 20 =
 * -425.
 */
const TEN_O_CLOCK = 20;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const turn = (drags: { by: number; velocity?: number; thenWait?: number }[]) => {
  const value = new Animated.Value(0);
  let position = 0;
  value.addListener((event) => {
    position = event.value;
  });
  // These numbers have to agree with `wheelGeometry`: rows of 25, and 25 * (7 - 1) / 2 = 75.
  const movement = createWheelMovement({ value, itemHeight: 25, max: 48, centreOffset: 75 });
  movement.start(TEN_O_CLOCK);
  for (const { by, velocity = 0, thenWait = 1100 } of drags) {
    movement.startDrag();
    movement.drag(by, velocity);
    movement.endDrag();
    jest.advanceTimersByTime(thenWait);
  }
  const slot = getCentredSlot(position);
  return { slot, rests: Math.abs(position - getWheelValue(slot)) < 0.01 };
};

// A throw adds 150 ms of its velocity: -425 - 50 - 150 = -625, and (75 + 625) / 25 = 28.
it.each([
  ['rests on the nearest row', [{ by: -60 }], 22],
  ['rolls on when it is thrown', [{ by: -50, velocity: -1 }], 28],
  ['stops at midnight', [{ by: 900 }], 0],
  ['stops at the last half hour', [{ by: -1000, velocity: -3 }], 47],
  ['can be caught while it rolls', [{ by: -50, velocity: -4, thenWait: 0 }, { by: 0 }], 22],
])('%s', (_name, drags, slot) => expect(turn(drags)).toEqual({ slot, rests: true }));

it('goes on by steps from where it will be, and not past the end', () => {
  const value = new Animated.Value(0);
  const movement = createWheelMovement({ value, itemHeight: 25, max: 48, centreOffset: 75 });
  movement.start(TEN_O_CLOCK);
  const seen = jest.fn();
  value.addListener((event) => seen(getCentredSlot(event.value)));
  movement.turnBy(1);
  // Counted from the target of the first step, which has not been reached yet: 20, 21, 22.
  movement.turnBy(1);
  jest.advanceTimersByTime(1100);
  expect(seen).toHaveBeenLastCalledWith(22);
  movement.turnBy(-40);
  jest.advanceTimersByTime(1100);
  expect(seen).toHaveBeenLastCalledWith(0);
});
