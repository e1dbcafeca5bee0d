/*
 * Shows a bold, centred heading whose header role lets screen readers announce it as one;
 * questions and closing words both use it.
 */
import { StyleSheet, Text } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

export const QuestionHeadingText = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 29,
    textAlign: 'center',
  },
});
