import { useRef } from 'react';
import { DOUBLE_TAP_MS } from '#/platform/doubleTap';

/**
 * For what a double tap would undo again or do twice, though the learner meant it once. Where
 * `target` is given, taps on different ones are never a double tap.
 */
export const useSingleTap = (onTap: () => void, target?: string): (() => void) => {
  const last = useRef({ target, time: Number.NEGATIVE_INFINITY });
  return () => {
    // Unlike the time of day, this never goes back.
    const time = performance.now();
    if (last.current.target === target && time - last.current.time < DOUBLE_TAP_MS) return;
    last.current = { target, time };
    onTap();
  };
};
