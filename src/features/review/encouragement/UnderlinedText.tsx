/*
 * Underlines a text with the bottom border of a surrounding view, so the line has its own colour
 * and thickness whatever the text style.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { palette } from '#/ui-kit/palette';

type Props = { style?: StyleProp<TextStyle>; text: string };

export const UnderlinedText = ({ style, text }: Props) => (
  <View style={styles.line}>
    <Text style={style}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { borderBottomColor: palette.pastel_green, borderBottomWidth: 2 },
});
