import { type RefObject, useEffect } from 'react';

const stopPress = (event: KeyboardEvent) => {
  if (event.key === 'Enter' || event.key === ' ') event.stopPropagation();
};

/**
 * Gestures around a control hear its keys, too, and would take the press for theirs. React is told
 * too late to stop that.
 */
export const useOwnKeys = (control: RefObject<unknown>): void => {
  useEffect(() => {
    const element = control.current as HTMLElement | null;
    element?.addEventListener('keydown', stopPress);
    return () => element?.removeEventListener('keydown', stopPress);
  }, [control]);
};
