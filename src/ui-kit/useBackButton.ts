import { useEffect } from 'react';
import { addBackHandler } from '#/platform/backPress';

/** Answers the hardware back press while the component shows; true consumes the press. */
export const useBackButton = (handler: () => boolean): void => {
  useEffect(() => addBackHandler(handler), [handler]);
};
