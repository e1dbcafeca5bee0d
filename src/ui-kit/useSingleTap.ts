import { useRef } from 'react';

const DOUBLE_TAP_MS = 350;

/** For what a double tap would undo again or do twice, though the learner meant it once. */
export const useSingleTap = (onTap: () => void): (() => void) => {
  const lastTap = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    // Unlike the time of day, this never goes back.
    const now = performance.now();
    if (now - lastTap.current < DOUBLE_TAP_MS) return;
    lastTap.current = now;
    onTap();
  };
};
