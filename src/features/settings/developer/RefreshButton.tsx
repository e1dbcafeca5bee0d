/*
 * Runs an async job on a press and turns its arrow until the job settles.
 */
import { useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { logFailure } from '#/services/logFailure';
import { CircleArrowSVG } from '#/ui-kit/drawings/CircleArrowSVG';

type Props = {
  /**
   * Has to return a promise, since its end stops the turning. A rejection is logged here and does
   * not reach the owner.
   */
  onPress: () => Promise<unknown>;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  svgStyle?: { width?: number; height?: number };
  stroke?: string;
  strokeWidth?: number;
};

const TURN_MS = 750;

/** Turns for as long as its work lasts, and takes no second press meanwhile. */
export const RefreshButton = ({
  onPress,
  accessibilityLabel = 'Refresh',
  style,
  svgStyle,
  stroke,
  strokeWidth,
}: Props) => {
  const [turn] = useState(() => new Animated.Value(0));
  // A ref changes at once, without a render, so a second press in quick succession already sees
  // it.
  const isBusy = useRef(false);

  const refresh = async () => {
    if (isBusy.current) return;
    const step = (toValue: number, duration: number) =>
      Animated.timing(turn, {
        toValue,
        duration,
        easing: Easing.bezier(0.42, 0, 0.58, 1),
        useNativeDriver: true,
      });
    // One turn from 0 to 1, then a jump back in no time. The jump is invisible, because 360
    // degrees look the same as 0.
    const spin = Animated.loop(Animated.sequence([step(1, TURN_MS), step(0, 0)]));
    spin.start();
    isBusy.current = true;
    // The catch lets a rejected job, too, go on to the lines that stop the turn and free the
    // button.
    await onPress().catch((error) => logFailure('The refresh failed', error));
    spin.stop();
    // Stopping leaves the arrow at whatever angle it had reached; this sets it upright.
    turn.setValue(0);
    isBusy.current = false;
  };

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      onPress={() => void refresh()}
      style={[styles.button, style]}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <CircleArrowSVG {...svgStyle} stroke={stroke} strokeWidth={strokeWidth} />
      </Animated.View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
