import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useEffect, useRef, useState } from 'react';
import { beginErrand } from '#/state/errand';
import { useIsShown } from '#/ui-kit/useIsShown';

/**
 * What a screen shows while it is open, loaded as it opens, and anew whenever `reloadOn` changes.
 * `name` is that of the screen: only the answer to its newest load counts.
 */
export const useLoad = <Data>(name: string, load: () => Promise<Data>, reloadOn?: unknown) => {
  const [data, setData] = useState<Data>();
  const [hasFailed, setHasFailed] = useState(false);
  const isShown = useIsShown();

  const fetchData = async () => {
    const isWanted = beginErrand({ ofPair: true, newestOf: name });
    setHasFailed(false);
    try {
      const loaded = await load();
      if (isShown.current && isWanted()) setData(loaded);
    } catch (error) {
      console.error({ error: getErrorMessage(error), message: `${name}::fetchData:: Error` });
      if (isShown.current && isWanted()) setHasFailed(true);
    }
  };
  const latest = useRef(fetchData);
  latest.current = fetchData;

  useEffect(() => {
    void latest.current();
  }, [reloadOn]);

  return { data, hasFailed, fetchData };
};
