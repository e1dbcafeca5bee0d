import { type RefObject, useEffect, useRef } from 'react';

/** False once the component has gone: for answers that come later, which must not navigate then. */
export const useIsShown = (): RefObject<boolean> => {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return isShown;
};
