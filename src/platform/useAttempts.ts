import { useEffect, useRef, useState } from 'react';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * For what is shown but could not be fetched: the connection or the service may be back soon. The
 * attempt's number grows, first after a moment, then more and more seldom.
 */
export const useAttempts = () => {
  const [attempt, setAttempt] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const tryAgainLater = () => {
    clearTimeout(timer.current);
    const pause = Math.min(FIRST_PAUSE_MS * 2 ** attempt, LONGEST_PAUSE_MS);
    timer.current = setTimeout(() => setAttempt(attempt + 1), pause);
  };
  return { attempt, tryAgainLater };
};
