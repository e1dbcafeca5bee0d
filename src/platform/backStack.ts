/*
 * Keeps handlers newest first and offers a press to them in turn until one answers true.
 */
import type { Unsubscribe } from './listeners';

/** Answers true when it has dealt with the press. */
export type BackHandler = () => boolean;

export const createBackStack = () => {
  let handlers: { handler: BackHandler }[] = [];
  return {
    add(handler: BackHandler): Unsubscribe {
      // The wrapper gives each registration its own identity, so a handler added twice is removed
      // once per call.
      const entry = { handler };
      handlers = [entry, ...handlers];
      return () => {
        handlers = handlers.filter((other) => other !== entry);
      };
    },
    press: (): boolean => handlers.some(({ handler }) => handler()),
  };
};
