/*
 * Draws a gradient bar with a thumb and turns touches on it into a value from 0 to 1, which the
 * parent owns. The bar's place in the window is measured after rendering. The pan responder is
 * made just once and reads that place and the current setValue through a ref, as it would
 * otherwise keep those of the first render.
 */
import { useEffect, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { Gradient } from '#/platform/Gradient';
import { palette } from '#/ui-kit/palette';

type Props = {
  size: number;
  gradients: readonly string[];
  /** Of the thumb. */
  color: string;
  /** From 0 to 1. */
  value: number;
  setValue: (value: number) => void;
};

const THUMB = 15;

export const GradientSelector = ({ size, gradients, color, value, setValue }: Props) => {
  const view = useRef<View>(null);
  const [bar, setBar] = useState({ left: 0, width: 0 });
  const latest = useRef({ bar, setValue });
  latest.current = { bar, setValue };

  // It may stand elsewhere after any render, say in a story that has been scrolled.
  useEffect(() => {
    // Returning the known object when nothing has moved lets React skip the update; a new object
    // each time would render and measure without end.
    view.current?.measureInWindow((left, _top, width) =>
      setBar((known) => (known.left === left && known.width === width ? known : { left, width })),
    );
  });

  const [{ panHandlers }] = useState(() => {
    // Both x and left count from the window's edge. With left 20 and width 200, an x of 70 gives
    // 0.25, and a finger beyond either end gives 0 or 1. Before the first measurement the width is
    // 0, and the touch is ignored instead of dividing by zero.
    const choose = (x: number) => {
      const { left, width } = latest.current.bar;
      if (width > 0) latest.current.setValue(Math.max(0, Math.min(x - left, width)) / width);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderGrant: (_event, { x0 }) => choose(x0),
      onPanResponderMove: (_event, { moveX }) => choose(moveX),
    });
  });

  // Half the thumb is taken off so that its centre marks the value: 0.5 on a bar 200 wide puts its
  // left edge at 92.5. collapsable is off because Android may otherwise drop the native view that
  // is to be measured.
  return (
    <View ref={view} collapsable={false} style={[styles.bar, { width: size }]} {...panHandlers}>
      <Gradient colors={gradients} style={styles.track} />
      <View
        style={[styles.thumb, { left: value * bar.width - THUMB / 2, backgroundColor: color }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', height: 10, marginVertical: 5 },
  track: { ...StyleSheet.absoluteFill, borderRadius: 10 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderColor: palette.white,
    borderRadius: THUMB / 2,
    borderWidth: 2,
  },
});
