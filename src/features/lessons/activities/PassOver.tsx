import { useEffect } from 'react';

/** Stands in for an item that asks nothing: it goes on by itself. */
export const PassOver = ({ onDone }: { onDone: () => void }) => {
  useEffect(onDone, []);
  return null;
};
