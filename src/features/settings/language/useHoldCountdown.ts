import { useEffect, useState } from 'react';

const SECONDS = 3;

/** Counts the seconds for which a button is held, and acts when they are over. */
export const useHoldCountdown = (onHeld: () => void) => {
  const [secondsLeft, setSecondsLeft] = useState<number>();

  useEffect(() => {
    if (secondsLeft === undefined) return;
    const timer = setTimeout(() => {
      if (secondsLeft > 1) {
        setSecondsLeft(secondsLeft - 1);
      } else {
        setSecondsLeft(undefined);
        onHeld();
      }
    }, 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  return {
    /** Nothing while the button is free. */
    secondsLeft,
    hold: () => setSecondsLeft(SECONDS),
    release: () => setSecondsLeft(undefined),
  };
};
