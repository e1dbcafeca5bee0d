import { StyleSheet, View } from 'react-native';
import { palette } from './palette';

/** Tells which page of a carousel shows. */
export const CarouselDots = ({ count, current }: { count: number; current: number }) => (
  <View style={styles.row}>
    {Array.from({ length: count }, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={index}
        style={[styles.dot, index === current && styles.currentDot]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.alto },
  currentDot: { backgroundColor: palette.pastel_green },
});
