/*
 * Draws one kind as a checkbox: a circle with the number of cards, a check mark when it is on, the
 * title, and a bar at the bottom when the card in view is of this kind. The colours come from one
 * of three looks, picked from available and enabled. It holds no state; a press only calls
 * onPress, and the new look arrives with the next props.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { SmallCircleCheckSVG } from '#/ui-kit/drawings/SmallCircleCheckSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';

type Props = {
  title: string;
  /**
   * Serves as both the number in the circle and the number of segments in the bar.
   */
  count: number;
  available: boolean;
  /**
   * The check mark and the checked state for screen readers follow this alone, so an unavailable
   * kind should come with false, as FlashcardPreview starts it.
   */
  enabled: boolean;
  /** The place of the card in view among this kind's cards. */
  selected?: number;
  onPress: () => void;
};

/**
 * The unavailable border is transparent instead of missing: its width still counts, so the circle
 * keeps the same measures in all three looks.
 */
const looks = {
  on: {
    background: palette.gunpowder,
    border: palette.pastel_green,
    count: palette.white,
    title: palette.shark,
  },
  off: {
    background: palette.white,
    border: palette.boulder,
    count: palette.boulder,
    title: palette.boulder,
  },
  unavailable: {
    background: getColorWithAlpha(palette.black, 0.07),
    border: 'transparent',
    count: getColorWithAlpha(palette.black, 0.22),
    title: palette.silver,
  },
};

/** Switches one kind of cards on and off. */
export const FlashcardsControlSingle = ({
  title,
  count,
  available,
  enabled,
  selected,
  onPress,
}: Props) => {
  // Availability is asked first, so enabled has no say in the colours of a kind that cannot be
  // chosen.
  const look = looks[available ? (enabled ? 'on' : 'off') : 'unavailable'];
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={enabled}
      aria-label={title}
      disabled={!available}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.circle, { backgroundColor: look.background, borderColor: look.border }]}>
        <Text style={[styles.count, { color: look.count }]}>{count}</Text>
        {enabled ? (
          <SmallCircleCheckSVG
            width={18}
            height={18}
            fill={palette.pastel_green}
            style={styles.check}
          />
        ) : null}
      </View>
      <Text numberOfLines={1} style={[styles.title, { color: look.title }]}>
        {title}
      </Text>
      {selected === undefined ? null : (
        <View style={styles.indicator}>
          {Array.from({ length: count }, (_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
              key={index}
              style={[styles.segment, index === selected && styles.selectedSegment]}
            />
          ))}
        </View>
      )}
    </TouchableOpacity>
  );
};

/**
 * The border is counted within this size: a circle of 34 has 28 left inside its border of 3.
 */
const CIRCLE_SIZE = responsiveValue({ all: 34, smallPhone: 30 });
const INDICATOR_INSET = responsiveValue({ all: 10, smallPhone: 8 });
// The check mark lies 8 beyond the circle's edges, and is placed from within its border.
const BORDER = 3;
/**
 * Comes to -11: 3 to cross the border and 8 to go past it. Of the mark's 18 points, 10 then still
 * overlap the circle's box on each axis.
 */
const CHECK_OFFSET = -8 - BORDER;

/**
 * The check mark and the bar are positioned absolutely, so their coming and going does not shift
 * the number or the title. The bar's background appends 50 as hex alpha, about 31% opacity, which
 * needs a six-digit hex colour; the selected segment covers it with the full colour.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: responsiveValue({ all: 90, smallPhone: 80 }),
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    borderWidth: BORDER,
  },
  count: { fontFamily: config.font_bold, fontSize: responsiveValue({ all: 16, smallPhone: 14 }) },
  check: { position: 'absolute', top: CHECK_OFFSET, right: CHECK_OFFSET },
  title: {
    marginTop: 5,
    fontFamily: config.font_medium,
    fontSize: responsiveValue({ all: 14, smallPhone: 12 }),
  },
  indicator: {
    position: 'absolute',
    right: INDICATOR_INSET,
    bottom: 0,
    left: INDICATOR_INSET,
    flexDirection: 'row',
    height: responsiveValue({ all: 4, smallPhone: 3 }),
    backgroundColor: `${palette.cream_can}50`,
  },
  segment: { flex: 1 },
  selectedSegment: { backgroundColor: palette.cream_can },
});
