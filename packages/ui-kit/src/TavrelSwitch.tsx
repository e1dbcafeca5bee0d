/*
 * Draws a track with a ball that slides to one side or the other as the value changes. Sizes
 * derive from scale, and the track colour is the same for both values.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from './palette';

type Props = { value: boolean; style?: StyleProp<ViewStyle>; scale?: number };

/** Shows a value; it takes no presses. */
export const TavrelSwitch = ({ value, style, scale = 1 }: Props) => {
  // Starts at the off position, so a switch mounted with true slides over.
  const [translateX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(translateX, {
      toValue: value ? 20 * scale : 0,
      duration: 150,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    }).start();
  }, [scale, translateX, value]);

  // At scale 1 the inner width is 54 - 4 = 50; less the 30 wide ball, that leaves the 20 of
  // travel.
  const track = {
    width: Math.floor(54 * scale),
    height: Math.floor(34 * scale),
    padding: Math.floor(2 * scale),
    borderRadius: 17 * scale,
  };
  const ball = { width: 30 * scale, height: 30 * scale, borderRadius: 15 * scale };

  return (
    <View style={[styles.track, track, style]}>
      <Animated.View style={[styles.ball, ball, { transform: [{ translateX }] }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { backgroundColor: 'rgb(116, 224, 154)' },
  ball: { backgroundColor: palette.white },
});
