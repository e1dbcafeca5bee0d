/*
 * Turns a card by squeezing it to zero width and widening it again, swapping the faces while it is
 * too narrow to see. A change of flipped starts an animation of one shared value, from which the
 * width and both opacities are interpolated.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import {
  flipFlashcardAnimation,
  getFlipValue,
} from '#/features/flashcards/card/flashcardAnimations';
import { outOfReach } from '#/platform/outOfReach';

type Props = {
  flipped: boolean;
  renderFront: () => ReactNode;
  renderBack: () => ReactNode;
  onTap?: () => void;
};

/** Two faces of which one is up; turning narrows the first to nothing and widens the other. */
export const Flippable = ({ flipped, renderFront, renderBack, onTap }: Props) => {
  const side = flipped ? 'BACK' : 'FRONT';
  // Created once and already at the side that is up, so a card mounted as flipped shows its back
  // from the start.
  const [turn] = useState(() => new Animated.Value(getFlipValue(side)));

  useEffect(() => {
    flipFlashcardAnimation({ flip: turn, side }).start();
  }, [turn, side]);

  // The value runs from 0 (front) through 1 (edge on) to 2 (back). At 0.5 the card has half its
  // width and the front is fully opaque; at 1.1 it has a tenth, with the back half faded in.
  const byTurn = (inputRange: number[], outputRange: number[]) =>
    turn.interpolate({ inputRange, outputRange });
  // Both faces stay mounted during and after a turn. Only the one that is up takes touches, since
  // the hidden layer may lie on top of it.
  const renderLayer = (
    isUp: boolean,
    opacity: Animated.AnimatedInterpolation<number>,
    face: ReactNode,
  ) => (
    <Animated.View
      {...outOfReach(!isUp)}
      style={[StyleSheet.absoluteFill, { opacity, pointerEvents: isUp ? 'auto' : 'none' }]}
    >
      {face}
    </Animated.View>
  );

  return (
    <Animated.View style={[styles.fill, { transform: [{ scaleX: byTurn([0, 1, 2], [1, 0, 1]) }] }]}>
      <Pressable disabled={!onTap} onPress={onTap} style={styles.fill}>
        <View style={styles.fill}>
          {renderLayer(!flipped, byTurn([0, 0.8, 1, 2], [1, 1, 0, 0]), renderFront())}
          {renderLayer(flipped, byTurn([0, 1, 1.2, 2], [0, 0, 1, 1]), renderBack())}
        </View>
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
