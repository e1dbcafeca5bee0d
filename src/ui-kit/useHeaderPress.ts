import { useId } from 'react';
import { DOUBLE_TAP_MS } from '#/platform/doubleTap';

let lastPress = { header: '', time: Number.NEGATIVE_INFINITY };

/**
 * The second tap of a hasty double tap falls on the header of the screen below, which the first has
 * uncovered: it must not leave that one too.
 */
export const useHeaderPress = (onPress: () => unknown): (() => void) => {
  const header = useId();
  return () => {
    const time = performance.now();
    const isHasty = lastPress.header !== header && time - lastPress.time < DOUBLE_TAP_MS;
    if (isHasty) return;
    lastPress = { header, time };
    onPress();
  };
};
