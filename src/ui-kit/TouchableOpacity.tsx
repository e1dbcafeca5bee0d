/*
 * Turns the states of a tap gesture into press callbacks and a pressed look. A touch begins the
 * press, and only a recognised end fires onPress; a cancelled or failed gesture just restores the
 * look.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { State, type TapGestureHandlerStateChangeEvent } from 'react-native-gesture-handler';
import { noop } from './noop';
import { TapGestureHandler } from './TapGestureHandler';
import type { TestIdProps } from './testIds';
import { useOwnKeys } from './useOwnKeys';

/**
 * In milliseconds: the gesture fails when held longer, so a finger may rest for up to 15 seconds
 * and still press.
 */
const MAX_PRESS_DURATION = 15000;

// Browsers follow a touch with a click at the same place, which would hit whatever the press opened.
const cancelClick = (event: GestureResponderEvent) => event.preventDefault();

export type TouchableOpacityProps = TestIdProps & {
  onPress?: () => void;
  onPressIn?: () => void;
  /**
   * Runs after onPress, and only for a completed tap.
   */
  onPressOut?: () => void;
  disabled?: boolean;
  /**
   * Leaves the gesture recogniser running but ignores what it reports, whereas disabled switches
   * the recogniser off.
   */
  softDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A pressable inside gestures: it fires only when the tap ends as a tap, not as a swipe. */
export const TouchableOpacity = ({
  onPress = noop,
  onPressIn = noop,
  onPressOut = noop,
  disabled = false,
  softDisabled = false,
  style,
  pressedStyle,
  children,
  ...testIds
}: TouchableOpacityProps) => {
  const [isPressed, setIsPressed] = useState(false);
  const control = useRef<View>(null);
  useOwnKeys(control);

  // A press may be under way when the control is disabled, and its end would then go unheard.
  // Clearing the flag here keeps the control from staying faded.
  useEffect(() => {
    if (disabled || softDisabled) setIsPressed(false);
  }, [disabled, softDisabled]);

  const onHandlerStateChange = ({ nativeEvent: { state } }: TapGestureHandlerStateChangeEvent) => {
    if (softDisabled) return;
    if (state === State.BEGAN) {
      onPressIn();
      setIsPressed(true);
    }
    // Each way a gesture can finish has to clear the pressed look.
    if (state === State.END || state === State.CANCELLED || state === State.FAILED) {
      setIsPressed(false);
    }
    if (state === State.END) {
      onPress();
      onPressOut();
    }
  };

  // pressedStyle comes last, so it can replace the 0.2 opacity of a press.
  return (
    <TapGestureHandler
      enabled={!disabled}
      maxDurationMs={MAX_PRESS_DURATION}
      onHandlerStateChange={onHandlerStateChange}
    >
      <Animated.View
        ref={control}
        accessibilityRole="button"
        {...testIds}
        onTouchEnd={cancelClick}
        style={[style, { opacity: isPressed ? 0.2 : 1 }, isPressed && pressedStyle]}
      >
        {children}
      </Animated.View>
    </TapGestureHandler>
  );
};
