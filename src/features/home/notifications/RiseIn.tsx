/*
 * Wraps content in an entrance animation in which one value, running from 0 to 1, drives both
 * opacity and position.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { easeOut } from '#/ui-kit/easing';
import { MVS } from '#/ui-kit/scaling';

type Props = { delay: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Lets its content rise to its place while it fades in. */
export const RiseIn = ({ delay, style, children }: Props) => {
  const [shown] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Depends on `shown` alone, which never changes, so the entrance plays once per mount and a
    // later `delay` does not replay it.
    const rising = Animated.timing(shown, {
      toValue: 1,
      delay,
      duration: 300,
      easing: easeOut,
      useNativeDriver: true,
    });
    rising.start();
    return () => rising.stop();
  }, [shown]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [MVS(40), 0] });
  return (
    <Animated.View style={[style, { opacity: shown, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
};
