import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

/** Grows into its place when it is first shown. */
export const Unfolding = ({ children }: { children: ReactNode }) => {
  const [opening] = useState(() => new Animated.Value(0));
  // The limit only serves the opening: a longer text is not cut off for good.
  const [hasOpened, setHasOpened] = useState(false);

  useEffect(() => {
    Animated.timing(opening, { toValue: 1, duration: 300, useNativeDriver: false }).start(
      ({ finished }) => {
        if (finished) setHasOpened(true);
      },
    );
  }, [opening]);

  const maxHeight = opening.interpolate({ inputRange: [0, 1], outputRange: [0, 500] });
  return (
    <Animated.View style={[styles.content, { opacity: opening }, !hasOpened && { maxHeight }]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ content: { overflow: 'hidden' } });
