import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const LONGEST_DOUBLE_TAP_MS = 400;

/**
 * Lies over what has just appeared: the second half of a double tap on what stood there before must
 * not choose anything here.
 */
export const DoubleTapStop = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), LONGEST_DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  // Phones would leave out a view that draws nothing.
  return isOver ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />;
};
