import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader finds its own way on. */
export const useLostFocus = (_place: RefObject<View | null>, _cause: unknown): void => {};
