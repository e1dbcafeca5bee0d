import { useEffect, useState } from 'react';
import { type Animated, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { createWheelMovement } from './wheelMovement';

type Props = {
  /** Number of items. */
  max: number;
  /** Written here: how far down the column of items stands. */
  value: Animated.Value;
  itemHeight: number;
  /** An odd number. */
  visibleItems: number;
  /** The item that is in the centre at first. */
  defaultIndex: number;
  disabled?: boolean;
};

/** Lies over a wheel, unseen, and turns it with the finger. */
export const GestureHandlerVerticalSnap = ({
  max,
  value,
  itemHeight,
  visibleItems,
  defaultIndex,
  disabled = false,
}: Props) => {
  const [movement] = useState(() =>
    createWheelMovement({
      value,
      itemHeight,
      max,
      centreOffset: (itemHeight * (visibleItems - 1)) / 2,
    }),
  );
  const [panResponder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: movement.startDrag,
      onPanResponderMove: (_event, { dy, vy }) => movement.drag(dy, vy),
      onPanResponderRelease: movement.endDrag,
      onPanResponderTerminate: movement.endDrag,
    }),
  );

  // A default that changes later doesn't turn the wheel.
  useEffect(() => movement.start(defaultIndex), [movement]);

  return <View {...(disabled ? undefined : panResponder.panHandlers)} style={layer} />;
};

// On the web a browser would otherwise take the drag for scrolling.
const layer = { ...StyleSheet.absoluteFill, touchAction: 'none' } as ViewStyle;
