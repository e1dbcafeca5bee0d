/*
 * Draws a small pill with the word NEW, which OptionsSection puts between a row's text and its
 * arrow. The caller's style comes last, so it can add margins or override the pill's own look.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';

export const NewFeatureIndicator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.pill, style]}>
    <Text style={styles.text}>NEW</Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 12,
    backgroundColor: getColorWithAlpha(palette.persimmon_red, 0.8),
  },
  text: {
    color: palette.black,
    fontFamily: config.font_bold,
    fontSize: 10,
    letterSpacing: 0.7,
  },
});
