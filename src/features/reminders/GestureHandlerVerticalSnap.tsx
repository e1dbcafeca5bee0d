import { useEffect, useRef, useState } from 'react';
import { type Animated, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTurning } from '#/platform/turning';
import { createWheelMovement } from './wheelMovement';

type Props = {
  /** What the items say, and what the wheel is for, to whoever can't see them. */
  texts: readonly string[];
  label: string;
  /** Written here: how far down the column of items stands. */
  value: Animated.Value;
  itemHeight: number;
  /** An odd number. */
  visibleItems: number;
  /** The item that is in the centre at first. */
  defaultIndex: number;
  disabled?: boolean;
};

/** A longer way is a drag. */
const MAX_TAP_DISTANCE = 3;

/** Lies over a wheel, unseen, and turns it with the finger, the mouse or the keyboard. */
export const GestureHandlerVerticalSnap = ({
  texts,
  label,
  value,
  itemHeight,
  visibleItems,
  defaultIndex,
  disabled = false,
}: Props) => {
  const layer = useRef<View>(null);
  const [centred, setCentred] = useState(defaultIndex);
  const centreOffset = (itemHeight * (visibleItems - 1)) / 2;
  const [movement] = useState(() =>
    createWheelMovement({ value, itemHeight, max: texts.length, centreOffset }),
  );
  const [panResponder] = useState(() => {
    let wasAtRest = false;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        wasAtRest = movement.isAtRest();
        movement.startDrag();
      },
      onPanResponderMove: (_event, { dy, vy }) => movement.drag(dy, vy),
      onPanResponderRelease: ({ nativeEvent }, { dy }) => {
        if (wasAtRest && Math.abs(dy) <= MAX_TAP_DISTANCE) {
          movement.turnBy(Math.floor((nativeEvent.locationY - centreOffset) / itemHeight));
        } else movement.endDrag();
      },
      onPanResponderTerminate: movement.endDrag,
    });
  });

  // A default that changes later doesn't turn the wheel.
  useEffect(() => movement.start(defaultIndex), [movement]);
  useEffect(() => {
    const listener = value.addListener((event) => {
      const item = Math.round((centreOffset - event.value) / itemHeight);
      setCentred(Math.min(texts.length - 1, Math.max(0, item)));
    });
    return () => value.removeListener(listener);
  }, [value, centreOffset, itemHeight, texts.length]);
  useTurning(layer, disabled ? undefined : movement.turnBy);

  return (
    <View
      ref={layer}
      accessible
      accessibilityRole="adjustable"
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        disabled || movement.turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      aria-disabled={disabled}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={texts.length - 1}
      aria-valuenow={centred}
      aria-valuetext={texts[centred]}
      tabIndex={disabled ? -1 : 0}
      {...(disabled ? undefined : panResponder.panHandlers)}
      style={styles.layer}
    />
  );
};

const styles = StyleSheet.create({
  // On the web a browser would otherwise take the drag for scrolling.
  layer: { ...StyleSheet.absoluteFill, touchAction: 'none' } as ViewStyle,
});
