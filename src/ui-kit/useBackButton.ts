import { useEffect, useRef } from 'react';
import { addBackHandler } from '#/platform/backPress';

/**
 * Answers the hardware back press while the component shows; true consumes the press. The newest
 * handler is called, but the component keeps its place in the queue: whatever opened later, such as
 * a menu, is still asked first after the screen below it was drawn again.
 */
export const useBackButton = (handler: () => boolean): void => {
  const latest = useRef(handler);

  useEffect(() => {
    latest.current = handler;
  }, [handler]);

  useEffect(() => addBackHandler(() => latest.current()), []);
};
