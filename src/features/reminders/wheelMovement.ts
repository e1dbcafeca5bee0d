import { Animated, Easing } from 'react-native';

type Options = {
  value: Animated.Value;
  itemHeight: number;
  /** Number of items. */
  max: number;
  /** What `value` is when the first item is in the centre. */
  centreOffset: number;
};

const STEP_MS = 200;
const SNAP = { duration: 1000, easing: Easing.bezier(0.22, 1, 0.36, 1), useNativeDriver: true };
// How long a released wheel would roll on; the velocity is in points a millisecond.
const ROLL_MS = 150;

/** Turns a wheel after the finger and lets it come to rest on an item. */
export const createWheelMovement = ({ value, itemHeight, max, centreOffset }: Options) => {
  let current = 0;
  let dragBase = 0;
  let target = 0;

  const snapTo = (item: number) => centreOffset - itemHeight * item;
  const snapNear = (position: number) => {
    const item = Math.round((centreOffset - position) / itemHeight);
    return snapTo(Math.min(max - 1, Math.max(0, item)));
  };
  const findTarget = (velocity: number) => snapNear(current + velocity * ROLL_MS);

  return {
    /** Places the wheel; the answered function lets go of it. */
    start: (item: number) => {
      const listener = value.addListener((event) => {
        current = event.value;
      });
      target = snapTo(item);
      value.setValue(target);
      return () => {
        value.stopAnimation();
        value.removeListener(listener);
      };
    },
    startDrag: () => {
      value.stopAnimation();
      dragBase = current;
      target = findTarget(0);
    },
    drag: (translation: number, velocity: number) => {
      value.setValue(dragBase + translation);
      target = findTarget(velocity);
    },
    /** Whether it stands on an item. */
    isAtRest: () => Math.abs(current - target) < 1,
    /** Goes on by so many items from where it is or will be. */
    turnBy: (items: number) => {
      target = snapNear(target - itemHeight * items);
      Animated.timing(value, { ...SNAP, duration: STEP_MS, toValue: target }).start();
    },
    endDrag: () => Animated.timing(value, { ...SNAP, toValue: target }).start(),
  };
};
