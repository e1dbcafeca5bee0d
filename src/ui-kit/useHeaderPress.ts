import { useId } from 'react';

const HASTY_MS = 400;
let lastPress = { header: '', time: Number.NEGATIVE_INFINITY };

/**
 * The second tap of a hasty double tap falls on the header of the screen below, which the first has
 * uncovered: it must not leave that one too.
 */
export const useHeaderPress = (onPress: () => unknown): (() => void) => {
  const header = useId();
  return () => {
    const time = performance.now();
    const isHasty = lastPress.header !== header && time - lastPress.time < HASTY_MS;
    if (isHasty) return;
    lastPress = { header, time };
    onPress();
  };
};
