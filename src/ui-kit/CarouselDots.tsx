import { StyleSheet, View } from 'react-native';
import { palette } from './palette';

type Props = {
  count: number;
  current: number;
  /** Of the dots that aren't the current one. */
  color?: string;
  gap?: number;
};

/** Tells which page of a carousel shows. */
export const CarouselDots = ({ count, current, color = palette.alto, gap = 10 }: Props) => (
  <View style={[styles.row, { gap }]}>
    {Array.from({ length: count }, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={index}
        style={[styles.dot, { backgroundColor: index === current ? palette.pastel_green : color }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
