import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has neither a mouse wheel nor arrow keys. */
export const useTurning = (
  _layer: RefObject<View | null>,
  _turnBy: ((steps: number) => void) | undefined,
): void => {};
