import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { config } from './config';
import { palette } from './palette';
import { verticalScale } from './scaling';

type Props = { text: readonly string[]; basicText?: StyleProp<TextStyle> | null };

/** One paragraph whose every second piece is set in the black face. */
export const MediumAndBoldText = ({ text, basicText }: Props) => (
  <Text style={basicText ?? styles.basicText}>
    {text.map((piece, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no identity but their place
      <Text key={index} style={index % 2 === 1 ? styles.black : styles.medium}>
        {piece}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  basicText: {
    color: palette.gunpowder,
    fontSize: verticalScale(20),
    lineHeight: verticalScale(34),
    letterSpacing: 0.2,
    textAlign: 'center',
  },
  black: { fontFamily: config.font_black },
  medium: { fontFamily: config.font_medium },
});
