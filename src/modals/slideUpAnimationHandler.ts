import { Animated, Easing } from 'react-native';

/** Offsets of the sheet's top edge from the top of the screen. */
type SheetPositions = {
  top: number;
  resting: number;
  closed: number;
};

type Options = {
  translateY: Animated.Value;
  positions: SheetPositions;
  screenHeight: number;
  /** Called when the sheet has left, possibly more than once. */
  closeCallback: () => void;
};

const SLIDE = { duration: 500, easing: Easing.bezier(0.22, 1, 0.36, 1), useNativeDriver: true };
// How long a released sheet would glide on; the velocity is in points a millisecond.
const GLIDE_MS = 150;

/** Moves the sheet of a swipe-up modal: by itself, after the finger, and to where a drag throws it. */
export const slideUpAnimationHandler = ({
  translateY,
  positions,
  screenHeight,
  closeCallback,
}: Options) => {
  let resting = positions.resting;
  let target = positions.resting;
  let position = positions.closed;
  let dragStart = 0;
  let isClosing = false;

  const listener = translateY.addListener(({ value }) => {
    position = value;
  });

  const slide = () => {
    const isLeaving = target === positions.closed;
    Animated.timing(translateY, { ...SLIDE, toValue: target }).start(({ finished }) => {
      if (finished && isLeaving) closeCallback();
    });
  };

  const findTarget = (velocity: number) => {
    const projected = position + velocity * GLIDE_MS;
    const distance = (offset: number) => Math.abs(offset - projected);
    return [positions.top, resting, positions.closed].reduce((nearest, offset) =>
      distance(offset) < distance(nearest) ? offset : nearest,
    );
  };

  return {
    open: () => {
      translateY.setValue(positions.closed);
      slide();
    },
    /** From here on nothing stops the sheet. */
    close: () => {
      if (isClosing) return;
      isClosing = true;
      target = positions.closed;
      slide();
    },
    startDrag: () => {
      if (isClosing) return;
      // A sheet that was pulled to the top returns there; one caught on its way keeps its goal.
      resting = target === positions.closed ? resting : target;
      translateY.stopAnimation();
      dragStart = position;
    },
    drag: (translation: number, velocity: number) => {
      if (isClosing) return;
      position = Math.max(0, dragStart + translation);
      translateY.setValue(position);
      target = findTarget(velocity);
      if (target === positions.closed && position > screenHeight) {
        isClosing = true;
        closeCallback();
      }
    },
    endDrag: () => {
      if (!isClosing) slide();
    },
    stop: () => {
      translateY.stopAnimation();
      translateY.removeListener(listener);
    },
  };
};
