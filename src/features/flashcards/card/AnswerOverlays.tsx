/*
 * Builds the two coloured layers that cover a card while it is dragged, one for each direction.
 * Their opacity is interpolated from the card's horizontal position, so a drag needs no new
 * render.
 */
import type { ComponentType } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { config } from '#/ui-kit/config';
import { SwipeCheckSvg } from '#/ui-kit/drawings/SwipeCheckSvg';
import { SwipeCrossSvg } from '#/ui-kit/drawings/SwipeCrossSvg';
import { cardStyles } from './cardStyles';

type OverlayProps = { positionX: Animated.Value };

/**
 * Called at module level, so each overlay stays the same component between renders. For the right
 * side, position 12.5 gives opacity 0.15 and 27.5 gives 0.45; from 30 on it stays at 0.6.
 */
const createOverlay = (
  backgroundColor: string,
  Mark: ComponentType<SvgProps>,
  opacityByPosition: { inputRange: number[]; outputRange: number[] },
) => {
  const Overlay = ({ positionX }: OverlayProps) => (
    <Animated.View
      style={[
        cardStyles.overlay,
        styles.overlay,
        { backgroundColor, opacity: positionX.interpolate(opacityByPosition) },
      ]}
    >
      <Mark width="50%" height="100%" />
    </Animated.View>
  );
  return Overlay;
};

/**
 * Touches pass through the layer to the card below.
 */
const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});

/** Grows while the card is dragged to the left. */
export const IncorrectOverlay = createOverlay(config.color_red, SwipeCrossSvg, {
  inputRange: [-200, -30, -25, 0],
  outputRange: [0.6, 0.6, 0.3, 0],
});

/** Grows while the card is dragged to the right. */
export const CorrectOverlay = createOverlay(config.color_green, SwipeCheckSvg, {
  inputRange: [0, 25, 30, 200],
  outputRange: [0, 0.3, 0.6, 0.6],
});
