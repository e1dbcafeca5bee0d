/*
 * Offers the two tappable lines under the form, one to open the phrase field and one to fetch an
 * example. Neither keeps state; the caller decides when they are shown and what a press does.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * The whole sentence is the touch target. The inner text takes its size from the outer one and
 * changes only colour and font.
 */
export const TextInputPrompt = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onPress}>
    <Text style={styles.text}>
      {'For improved feedback results, '}
      <Text style={styles.link}>{'enter the phrase  '}</Text>
      being said here.
    </Text>
  </TouchableOpacity>
);

type NeedAnExampleProps = { language: string; onPress: () => void };

/**
 * These texts are siblings and inherit nothing from each other, so the second needs both styles.
 */
export const NeedAnExample = ({ language, onPress }: NeedAnExampleProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onPress}>
    <Text style={styles.text}>{`Need an example of an everyday phrase in ${language}?`}</Text>
    <Text style={[styles.text, styles.link]}>See an example</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
  },
  link: { color: palette.royal_blue, fontFamily: config.font_medium },
});
