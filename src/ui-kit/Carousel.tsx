import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfReach } from '#/platform/outOfReach';
import { config } from './config';
import { createPageSwipe } from './createPageSwipe';

type Props = {
  /** At least two, each as wide as the window. */
  pages: readonly ReactNode[];
  /** Goes by before the automatic turning starts; its first turn comes an interval later. */
  autoplayDelay: number;
  autoplayInterval: number;
  onPageChanged: (page: number) => void;
  style?: StyleProp<ViewStyle>;
};

const WIDTH = config.device_width;
const TURN = { duration: 450, easing: Easing.out(Easing.cubic), useNativeDriver: true };

const placePage = (position: Animated.Value, page: number, count: number) =>
  Animated.multiply(
    Animated.subtract(
      Animated.modulo(Animated.subtract(new Animated.Value(page + 1), position), count),
      1,
    ),
    WIDTH,
  );

/** Pages that turn by themselves or after the finger; the last one is followed by the first. */
export const Carousel = ({
  pages,
  autoplayDelay,
  autoplayInterval,
  onPageChanged,
  style,
}: Props) => {
  const count = pages.length;
  // Counts on beyond the last page, so that there is always a next one.
  const [target, setTarget] = useState(0);
  const [isDragging, setIsDragging] = useState(false);
  const [position] = useState(() => new Animated.Value(0));
  const [places] = useState(() => pages.map((_, page) => placePage(position, page, count)));
  const [startOfTurning] = useState(() => Date.now() + autoplayDelay);
  const current = ((target % count) + count) % count;

  const turnTo = (page: number) => {
    setTarget(page);
    Animated.timing(position, { ...TURN, toValue: page }).start();
  };

  const latest = useRef({ target, turnTo, onPageChanged });
  latest.current = { target, turnTo, onPageChanged };

  useEffect(() => latest.current.onPageChanged(current), [current]);

  // Each turn, also one by hand, starts the wait anew.
  useEffect(() => {
    if (isDragging) return;
    const wait = Math.max(0, startOfTurning - Date.now()) + autoplayInterval;
    const timer = setTimeout(() => latest.current.turnTo(latest.current.target + 1), wait);
    return () => clearTimeout(timer);
  }, [target, isDragging, autoplayInterval, startOfTurning]);

  const [panResponder] = useState(() =>
    createPageSwipe({
      position,
      getPage: () => latest.current.target,
      onStart: () => setIsDragging(true),
      onEnd: (page) => {
        setIsDragging(false);
        latest.current.turnTo(page);
      },
    }),
  );

  return (
    <View {...panResponder.panHandlers} style={[styles.window, style]}>
      {pages.map((page, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: pages never change places
          key={index}
          {...outOfReach(index !== current)}
          style={[styles.page, { transform: [{ translateX: places[index]! }] }]}
        >
          {page}
        </Animated.View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  // On the web a browser would otherwise take the swipe for scrolling.
  window: { width: WIDTH, overflow: 'hidden', touchAction: 'pan-y' } as ViewStyle,
  page: { position: 'absolute', top: 0, bottom: 0, width: WIDTH },
});
