import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import { RevealContext } from './revealContext';

/** Grows into its place when it is first shown. */
export const Unfolding = ({ children }: { children: ReactNode }) => {
  const [opening] = useState(() => new Animated.Value(0));
  // The limit only serves the opening: a longer text is not cut off for good.
  const [hasOpened, setHasOpened] = useState(false);
  const content = useRef<View>(null);
  const reveal = useContext(RevealContext);

  useEffect(() => {
    Animated.timing(opening, { toValue: 1, duration: 300, useNativeDriver: false }).start(
      ({ finished }) => {
        if (finished) setHasOpened(true);
      },
    );
  }, [opening]);

  useEffect(() => {
    if (hasOpened) reveal(content.current);
  }, [hasOpened]);

  const maxHeight = opening.interpolate({ inputRange: [0, 1], outputRange: [0, 500] });
  return (
    <Animated.View
      ref={content}
      style={[styles.content, { opacity: opening }, !hasOpened && { maxHeight }]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ content: { overflow: 'hidden' } });
