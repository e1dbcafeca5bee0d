import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';
import { isKeyboardVisible } from './keyboard';

/** Takes the focus into a dialog while it is on top, and back to where it was. */
export const useDialogFocus = (dialog: RefObject<View | null>, isOnTop: boolean): void => {
  useLayoutEffect(() => {
    const element = dialog.current as unknown as HTMLElement | null;
    if (!isOnTop || !element) return;
    // Going back into a text field would bring a phone's keyboard up again.
    const before = isKeyboardVisible() ? undefined : (document.activeElement as HTMLElement | null);
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    // Its first text names the dialog to a screen reader, and may be fetched only now.
    const giveName = () => {
      const name = document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode()?.textContent;
      if (!name) return;
      element.setAttribute('aria-label', name);
      naming.disconnect();
    };
    const naming = new MutationObserver(giveName);
    naming.observe(element, { childList: true, subtree: true });
    giveName();
    return () => {
      naming.disconnect();
      // What lay beneath can take the focus only once it is in reach again.
      setTimeout(() => {
        if (document.activeElement?.matches('body, [role=dialog]')) {
          before?.focus({ preventScroll: true });
        }
      });
    };
  }, [dialog, isOnTop]);
};
