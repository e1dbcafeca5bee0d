/*
 * Shows how many days, hours and minutes are left until the leaderboard resets, each in a column
 * of its own. The time left is read anew on each render, and when there is none the component
 * draws nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { getTimeUntilReset } from './getTimeUntilReset';

export const CountdownTimer = () => {
  const left = getTimeUntilReset();
  if (!left) return null;
  // The counts may have fractions and are rounded down when drawn, so 59.9 minutes read as 59. `as
  // const` keeps each pair a tuple, so that count is typed as a number and not as a string or
  // number.
  const columns = [
    ['DAYS', left.days],
    ['HOURS', left.hours],
    ['MINUTES', left.minutes],
  ] as const;
  return (
    <View style={styles.timer}>
      <Text style={styles.heading}>Time’s Ticking: The Leaderboard Resets In</Text>
      <View style={styles.row}>
        {columns.map(([label, count]) => (
          <View key={label} style={styles.column}>
            <Text style={styles.count}>{Math.floor(count)}</Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * The fixed column width keeps the three boxes equal, whatever the number of digits.
 */
const styles = StyleSheet.create({
  timer: { gap: 12, paddingTop: 24 },
  heading: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  column: {
    alignItems: 'center',
    width: 84,
    paddingVertical: 10,
    backgroundColor: palette.light_orange,
    borderRadius: 12,
  },
  count: { color: palette.shark, fontFamily: config.font_bold, fontSize: 26, lineHeight: 34 },
  label: { color: palette.grey_600, fontFamily: config.font, fontSize: 12, lineHeight: 17 },
});
