/*
 * Holds the arithmetic and the animations that move, flip and fade a review card. A drag is turned
 * into a position by translateFunction, and the same position, multiplied, becomes the target of
 * the swipe-out. The animation builders only build: nothing moves until the caller calls start,
 * where it can also pass a callback for the end.
 */
import { Animated } from 'react-native';
import { easeOut } from '#/ui-kit/easing';
import type { FlashcardSide } from './FlashcardRendererProps';

const SWIPE_MS = 250;
const FLIP_MS = 450;

export type Position = { x: number; y: number; r: number };
export type AnimatedPosition = Record<keyof Position, Animated.Value>;

const withSignOf = (size: number, signed: number) => Math.sign(signed) * size;

/** Where a drag takes the card: it lags behind the finger, sinks a little and tilts. */
export const translateFunction = (dx: number, dy: number): Position => {
  const distance = Math.sqrt(Math.abs(dx) * 15);
  const lag = Math.sqrt(distance);
  return {
    x: withSignOf(distance, dx),
    y: lag + dy / 10,
    r: withSignOf(lag / 200, dx),
  };
};

/**
 * The native driver handles transforms and opacity but not layout properties, so values animated
 * here must not be bound to width, margins and the like.
 */
const timing = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: easeOut, useNativeDriver: true });

/**
 * Front is 0 and back is 2, leaving 1 for the moment in which the card stands edge-on.
 */
export const getFlipValue = (side: FlashcardSide): number => (side === 'FRONT' ? 0 : 2);

export const flipFlashcardAnimation = ({
  flip,
  side,
}: {
  flip: Animated.Value;
  side: FlashcardSide;
}) => timing(flip, getFlipValue(side), FLIP_MS);

type Fading = { opacity: Animated.Value; controlsOpacity: Animated.Value };

/**
 * Goes on in the direction of the drag: a target x of 30 ends at 90, while card and answer
 * controls fade to 0 in the same 250 ms.
 */
export const swipeFlashcardOutAnimation = ({
  position,
  target,
  opacity,
  controlsOpacity,
}: Fading & { position: AnimatedPosition; target: Position }) =>
  Animated.parallel([
    timing(position.x, 3 * target.x, SWIPE_MS),
    timing(position.y, 4 * target.y, SWIPE_MS),
    timing(position.r, 3 * target.r, SWIPE_MS),
    timing(opacity, 0, SWIPE_MS),
    timing(controlsOpacity, 0, SWIPE_MS),
  ]);

export const fadeFlashcardInAnimation = ({ opacity, controlsOpacity }: Fading) =>
  Animated.parallel([timing(opacity, 1, SWIPE_MS), timing(controlsOpacity, 1, SWIPE_MS)]);

/**
 * The springs are not registered as interactions, so work waiting in InteractionManager is not
 * held up until they settle.
 */
export const returnFlashcardToCenterAnimation = ({ x, y, r }: AnimatedPosition) =>
  Animated.parallel(
    [x, y, r].map((value) =>
      Animated.spring(value, {
        toValue: 0,
        bounciness: 10,
        isInteraction: false,
        useNativeDriver: true,
      }),
    ),
  );
