import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader goes to a new dialog by itself. */
export const useDialogFocus = (_dialog: RefObject<View | null>, _isOnTop: boolean): void => {};
