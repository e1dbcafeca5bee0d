/*
 * Draws a horizontal bar filled to a percentage, and gives the rounded value to screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

/** `progress` goes from 0 to 100. */
export const LessonProgressBar = ({ progress }: { progress: number }) => {
  // Clamps, so 120 becomes 100 and -5 becomes 0. NaN would pass through, so the caller must rule
  // out a division by zero.
  const percent = Math.min(100, Math.max(0, progress));
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel="Lesson progress"
      aria-valuenow={Math.round(percent)}
      style={styles.track}
    >
      <View style={[styles.fill, { width: `${percent}%` }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    height: MVS(8),
    overflow: 'hidden',
    borderRadius: MVS(4),
    backgroundColor: palette.grey_200,
  },
  fill: { height: '100%', borderRadius: MVS(4), backgroundColor: palette.pastel_green },
});
