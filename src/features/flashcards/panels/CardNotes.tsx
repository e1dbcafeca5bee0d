/*
 * Shows a card's notes as centred text in a row of their own, with the caller's text style laid
 * over the default one.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { legible, verticalScale } from '#/ui-kit/scaling';

type Props = { text?: string; style?: StyleProp<TextStyle> };

/**
 * Missing or empty notes give nothing at all, so no empty row or margin is left behind.
 */
export const CardNotes = ({ text, style }: Props) =>
  text ? (
    <View style={styles.row}>
      <Text style={[styles.text, style]}>{text}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginBottom: verticalScale(3),
  },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: legible(verticalScale(14)),
    lineHeight: verticalScale(18),
    textAlign: 'center',
  },
});
