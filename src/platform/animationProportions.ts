import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Completes a style that gives only one side of a drawing, or none. */
export const getProportions = (
  drawing: { w: number; h: number },
  style: StyleProp<ViewStyle>,
): ViewStyle | undefined => {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return width === undefined || height === undefined
    ? { aspectRatio: drawing.w / drawing.h }
    : undefined;
};
