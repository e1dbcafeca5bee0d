/*
 * Draws a short text in a pill without a background of its own; the caller gives the colour
 * through containerStyle, which comes last and wins.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { moderateVerticalScale } from '#/ui-kit/scaling';

type Props = { text: string; containerStyle?: StyleProp<ViewStyle> };

/** A small pill that says what kind of card this is. */
export const Sticker = ({ text, containerStyle }: Props) => (
  <View style={[styles.pill, containerStyle]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The radius is half the height, 12 to 24, which makes the ends round; flex-start keeps the pill
 * from stretching across its parent.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: moderateVerticalScale(24),
    paddingHorizontal: moderateVerticalScale(10),
    borderRadius: moderateVerticalScale(12),
  },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: moderateVerticalScale(12),
    letterSpacing: 0.2,
  },
});
