/*
 * Draws three bars of growing height and fills them up to the given level.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

/**
 * Each number is the bar's place and also the level from which it is filled. The heights before
 * scaling are 10, 15 and 20; level 2 fills the first two.
 */
const BARS = [1, 2, 3];

/** Strength of a signal, from 1 to 3. */
export const SignalBars = ({ level }: { level: number }) => (
  <View style={styles.row}>
    {BARS.map((bar) => (
      <View
        key={bar}
        style={[
          styles.bar,
          { height: scale(10 + 5 * (bar - 1)) },
          bar <= level && styles.filledBar,
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: scale(3) },
  bar: { width: scale(6), borderRadius: 2, backgroundColor: palette.grey_200 },
  filledBar: { backgroundColor: '#8CC6E6' },
});
