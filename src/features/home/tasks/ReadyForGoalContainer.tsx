/*
 * Draws a pill-shaped button with a single text; what a tap does is left to the caller.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  text: string;
  onPress: () => void;
  /**
   * Applied after the pill's own style, so it can override any part of it.
   */
  style?: StyleProp<ViewStyle>;
};

export const ReadyForGoalContainer = ({ text, onPress, style }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.pill, style]}>
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

/**
 * The radius of 24 is half the minimum height of 48, which makes the ends fully round at that
 * height; longer text may make the pill taller.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 28,
    borderRadius: 24,
    backgroundColor: palette.light_warm_blue,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 2,
  },
  text: {
    color: palette.royal_blue_dark,
    fontFamily: config.font_medium,
    fontSize: 16,
    textAlign: 'center',
  },
});
