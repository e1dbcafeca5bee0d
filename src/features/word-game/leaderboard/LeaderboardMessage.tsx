/*
 * Shows one centred text, which the leaderboard puts up in place of the ranking when that is empty
 * or lacks the learner.
 */
import { StyleSheet, Text } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

export const LeaderboardMessage = ({ text }: { text: string }) => (
  <Text style={styles.text}>{text}</Text>
);

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: 10,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 27,
    textAlign: 'center',
  },
});
