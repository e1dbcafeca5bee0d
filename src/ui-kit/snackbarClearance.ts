import { useEffect, useSyncExternalStore } from 'react';

const footers = new Set<{ height: number }>();
const listeners = new Set<() => void>();
const announce = () => {
  for (const listener of listeners) listener();
};

/** While the footer stands, messages appear above it instead of over its buttons. */
export const useSnackbarAbove = (height: number) => {
  useEffect(() => {
    const footer = { height };
    footers.add(footer);
    announce();
    return () => {
      footers.delete(footer);
      announce();
    };
  }, [height]);
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The height of the highest footer that stands. */
export const useSnackbarClearance = () =>
  useSyncExternalStore(subscribe, () => Math.max(0, ...[...footers].map(({ height }) => height)));
