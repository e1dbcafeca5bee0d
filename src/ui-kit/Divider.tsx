/*
 * Draws a line across the full width. Where scaling would give a height of 0.8, `Math.max` keeps
 * it at 1.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { config } from './config';
import { verticalScale } from './scaling';

export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  line: {
    width: '100%',
    height: Math.max(verticalScale(1), 1),
    backgroundColor: config.color_grey0,
  },
});
