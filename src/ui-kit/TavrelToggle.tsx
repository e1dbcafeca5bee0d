/*
 * Draws a switch as a sliding ball over two coloured layers. A single animated position, 0 for off
 * and 1 for on, moves the ball and fades the enabled colour in over the disabled one. A press only
 * reports the opposite value; the ball moves when the parent changes value.
 */
import { useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet } from 'react-native';
import { palette } from './palette';
import { useDidUpdateEffect } from './useDidUpdateEffect';

type Props = {
  value: boolean;
  /** Without it, this only shows a state that something around it tells and changes. */
  onValueChange?: (value: boolean) => void;
  accessibilityLabel?: string;
  ballHeight?: number;
  trackWidth?: number;
  ballPadding?: number;
  enabledColor?: string;
  disabledColor?: string;
};

export const TavrelToggle = ({
  value,
  onValueChange,
  accessibilityLabel,
  ballHeight = 14,
  trackWidth = 34,
  ballPadding = 4,
  enabledColor = palette.pastel_green,
  disabledColor = palette.alto,
}: Props) => {
  // Begins at the resting place of the first value, so only later changes need a motion.
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));

  // The elastic easing runs a little past its target, and the ball with it, before settling. Only
  // opacity and a transform depend on position, which lets the native driver run it.
  useDidUpdateEffect(() => {
    Animated.timing(position, {
      toValue: value ? 1 : 0,
      duration: 250,
      easing: Easing.elastic(1),
      useNativeDriver: true,
    }).start();
  }, [value]);

  // With the defaults the height is 14 + 2 * 4 = 22 and the width 34 + 2 * 4 = 42. The ball
  // travels 34 - 14 = 20, from 4 to 24, and so ends with the same padding of 4 on the right.
  const height = ballHeight + 2 * ballPadding;
  const shape = { width: trackWidth + 2 * ballPadding, height, borderRadius: height / 2 };
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, trackWidth - ballHeight],
  });

  // Without onValueChange there is no role, no checked state and no press, so assistive technology
  // does not meet a switch that cannot be switched.
  return (
    <Pressable
      accessible={onValueChange !== undefined}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={onValueChange && 'switch'}
      aria-checked={onValueChange && value}
      disabled={!onValueChange}
      onPress={() => onValueChange?.(!value)}
      style={[shape, { backgroundColor: disabledColor }]}
    >
      <Animated.View
        style={[styles.layer, shape, { backgroundColor: enabledColor, opacity: position }]}
      />
      <Animated.View
        style={[
          styles.ball,
          {
            top: ballPadding,
            left: ballPadding,
            width: ballHeight,
            height: ballHeight,
            borderRadius: ballHeight / 2,
            transform: [{ translateX }],
          },
        ]}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0 },
  ball: { position: 'absolute', backgroundColor: 'white' },
});
