/*
 * Draws a centred row of dots and darkens the one at the current index. It keeps no state, so the
 * caller has to pass a new index when the card changes.
 */
import { StyleSheet, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';

/**
 * currentIndex counts from zero; a value outside 0 to count - 1 leaves every dot light.
 */
type Props = { count: number; currentIndex: number };

/** One dot a card. */
export const FlashcardsControlPagination = ({ count, currentIndex }: Props) => (
  <View style={styles.strip}>
    {Array.from({ length: count }, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={index}
        style={[styles.dot, index === currentIndex && styles.currentDot]}
      />
    ))}
  </View>
);

/**
 * Used for width and height and halved for the radius, so the dots stay round: 14 gives a radius
 * of 7, and 10 on small phones gives 5.
 */
const SIZE = responsiveValue({ all: 14, smallPhone: 10 });

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    width: '100%',
    paddingVertical: responsiveValue({ all: 16, smallPhone: 10 }),
    backgroundColor: colorNames.alabaster,
  },
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: palette.silver },
  currentDot: { backgroundColor: palette.shark },
});
