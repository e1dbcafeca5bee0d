import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { DOUBLE_TAP_MS } from '#/platform/doubleTap';

/** Fingers don't hit the very same spot twice. */
const REACH = 24;

/**
 * Tells whether a tap is the second half of a double tap. It may hit what has just moved into the
 * place of the button that was meant; quick taps on different buttons count.
 */
export const useSecondTap = () => {
  const last = useRef({ x: 0, y: 0, time: Number.NEGATIVE_INFINITY });
  return ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean => {
    const { x, y, time } = last.current;
    const now = performance.now();
    const isSecond = now - time < DOUBLE_TAP_MS && Math.hypot(pageX - x, pageY - y) < REACH;
    if (!isSecond) last.current = { x: pageX, y: pageY, time: now };
    return isSecond;
  };
};
