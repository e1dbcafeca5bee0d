/*
 * Draws a small pill with white text and a white border; it has no background of its own, so the
 * caller's style, applied last, has to bring the colour.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';

export const CardBadge = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderWidth: 2,
    borderColor: palette.white,
    borderRadius: 14,
  },
  text: { ...getMediumFontForSize(12), color: palette.white },
});
