/*
 * Offers a row of square buttons, one for each stroke width, with a dot as thick as the stroke;
 * the parent owns the choice.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';

type Props = {
  /** Widths in points. */
  strokeOptions: readonly number[];
  value: number;
  setValue: (width: number) => void;
};

/**
 * The chosen width's button is disabled, so it can't report the same width again. Widths are also
 * the React keys and must not repeat.
 */
export const StrokeSelector = ({ strokeOptions, value, setValue }: Props) => (
  <View style={styles.row}>
    {strokeOptions.map((width, index) => (
      <TouchableOpacity
        key={width}
        accessibilityLabel={`${width} points`}
        accessibilityRole="button"
        disabled={width === value}
        onPress={() => setValue(width)}
        style={[
          styles.button,
          index > 0 && styles.next,
          { borderColor: width === value ? colorNames.cream_can : colorNames.silver_chalice },
        ]}
      >
        <View style={[styles.dot, { width, height: width, borderRadius: width / 2 }]} />
      </TouchableOpacity>
    ))}
  </View>
);

/**
 * The borders leave 25 - 10/3, about 21.7 points, inside a button, which is the room for the dot.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    borderRadius: 5,
    borderWidth: 5 / 3,
    backgroundColor: 'white',
  },
  next: { marginLeft: 5 },
  dot: { backgroundColor: palette.shark },
});
