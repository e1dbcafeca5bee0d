import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** Takes up the focus of a control that went away when `cause` changed: it would start at the top. */
export const useLostFocus = (place: RefObject<View | null>, cause: unknown): void => {
  useEffect(() => {
    if (document.activeElement !== document.body) return;
    const element = place.current as unknown as HTMLElement | null;
    element?.querySelector<HTMLElement>('button, [tabindex="0"]')?.focus({ preventScroll: true });
  }, [place, cause]);
};
