import { StyleSheet, View } from 'react-native';
import { useHasSettled } from './useHasSettled';

/**
 * Lies over what has just appeared: the second half of a double tap on what stood there before must
 * not choose anything here. Phones would leave out a view that draws nothing, hence `collapsable`.
 */
export const DoubleTapStop = () =>
  useHasSettled() ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />;
