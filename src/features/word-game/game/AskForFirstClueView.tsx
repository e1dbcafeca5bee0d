/*
 * Draws the wide green button with which the learner opens the guessing game; it keeps no state
 * and leaves the request for a clue to the onPress it is given.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

export const AskForFirstClueView = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text style={styles.text}>Ask for the first clue</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { paddingVertical: 14, backgroundColor: palette.pastel_green, borderRadius: 25 },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
    textAlign: 'center',
  },
});
