import { type DependencyList, useEffect, useRef } from 'react';

/** Runs the work on later changes only, never when the component first shows. */
export const useDidUpdateEffect = (work: () => unknown, dependencies?: DependencyList): void => {
  const hasShown = useRef(false);

  useEffect(() => {
    if (hasShown.current) work();
    hasShown.current = true;
  }, dependencies);
};
