import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** Points that one notch of a mouse wheel stands for. */
const NOTCH = 100;

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -6, PageDown: 6 };

/** Turns something by the mouse wheel and, while it has the focus, by the arrow keys. */
export const useTurning = (
  layer: RefObject<View | null>,
  turnBy: ((steps: number) => void) | undefined,
): void => {
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!element || !turnBy) return;
    let rolled = 0;
    const roll = (event: WheelEvent) => {
      // The page around it stays where it is.
      event.preventDefault();
      rolled +=
        event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? event.deltaY : event.deltaY * NOTCH;
      const steps = Math.trunc(rolled / NOTCH);
      rolled -= steps * NOTCH;
      if (steps) turnBy(steps);
    };
    const press = (event: KeyboardEvent) => {
      const steps = STEPS[event.key];
      if (!steps) return;
      event.preventDefault();
      turnBy(steps);
    };
    element.addEventListener('wheel', roll, { passive: false });
    element.addEventListener('keydown', press);
    return () => {
      element.removeEventListener('wheel', roll);
      element.removeEventListener('keydown', press);
    };
  }, [layer, turnBy]);
};
