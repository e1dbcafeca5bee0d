import { useEffect, useState } from 'react';
import { DOUBLE_TAP_MS } from '#/platform/doubleTap';

/**
 * False at first: the second tap of a double tap must not hit what has just come into the place of
 * the button that was meant.
 */
export const useHasSettled = (): boolean => {
  const [hasSettled, setHasSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasSettled(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasSettled;
};
