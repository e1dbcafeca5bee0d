import { useSyncExternalStore } from 'react';
import { createListeners } from './listeners';

const listeners = createListeners<[boolean]>();

// A phone shows its keyboard while a text field has the focus, and so does this one.
export const isKeyboardVisible = () =>
  document.activeElement?.matches('textarea, input:not([type=file], [type=checkbox])') ?? false;

let wasVisible = false;
const reportChange = () => {
  const isVisible = isKeyboardVisible();
  if (isVisible === wasVisible) return;
  wasVisible = isVisible;
  listeners.call(isVisible);
};
document.addEventListener('focusin', reportChange);
// While the focus moves on, nothing has it.
document.addEventListener('focusout', () => setTimeout(reportChange));

export const dismissKeyboard = () => {
  if (isKeyboardVisible()) (document.activeElement as HTMLElement).blur();
};

export const useKeyboardVisible = () => useSyncExternalStore(listeners.add, isKeyboardVisible);
