export type Unsubscribe = () => void;

/** A list of callbacks; a callback added or removed while one runs takes effect at the next call. */
export const createListeners = <Args extends unknown[]>() => {
  let listeners: { listener: (...args: Args) => void }[] = [];
  return {
    add(listener: (...args: Args) => void): Unsubscribe {
      const entry = { listener };
      listeners = [...listeners, entry];
      return () => {
        listeners = listeners.filter((other) => other !== entry);
      };
    },
    call(...args: Args) {
      for (const { listener } of listeners) listener(...args);
    },
  };
};
