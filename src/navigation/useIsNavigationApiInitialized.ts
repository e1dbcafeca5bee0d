/*
 * Tells a component when navigation is ready by asking again about every 10 ms, since filling a
 * ref renders nothing by itself. Once true, it stays true until unmounting.
 */
import { useEffect, useState } from 'react';
import { navigationApi } from './navigationApi';

const POLL_MS = 10;

/** True once screens can be reached through the navigation API. */
export const useIsNavigationApiInitialized = (): boolean => {
  const [isInitialized, setIsInitialized] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const check = () => {
      if (navigationApi.getIsInitialized()) setIsInitialized(true);
      else timer = setTimeout(check, POLL_MS);
    };
    check();
    // Ends the polling if the component goes before navigation is ready.
    return () => clearTimeout(timer);
  }, []);

  return isInitialized;
};
