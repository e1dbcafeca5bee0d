/*
 * Draws a green triangle with an infinity sign in the top left corner of a card. All its sizes
 * derive from one factor, so the sign keeps its place within the triangle on every screen.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { InfinitySVG } from '#/ui-kit/drawings/InfinitySVG';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { cardStyles } from '../card/cardStyles';

/**
 * At 1.4 the corner measures 70 and the sign 39.2, set in by 2.8; at 1.2 they are 60, 33.6 and
 * 2.4.
 */
const enlargement = responsiveValue({ all: 1.4, smallPhone: 1.2 });

/** Marks the cards whose answer differs each time. */
export const MinimalPairCornerIndicator = () => (
  <View style={styles.corner}>
    <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
      <Path d="M0 0h100L0 100Z" fill={palette.pastel_green} />
    </Svg>
    <InfinitySVG
      width={28 * enlargement}
      height={28 * enlargement}
      fill="transparent"
      style={styles.sign}
    />
  </View>
);

/**
 * The radius is read from the card's own style, flattened first to get a plain object, and
 * overflow clips the triangle to that curve. Without pointerEvents none the corner would catch
 * touches meant for what lies beneath.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 50 * enlargement,
    height: 50 * enlargement,
    overflow: 'hidden',
    borderTopStartRadius: StyleSheet.flatten(cardStyles.card).borderRadius,
    pointerEvents: 'none',
  },
  sign: { position: 'absolute', top: 2 * enlargement, left: 2 * enlargement },
});
