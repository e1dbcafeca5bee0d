import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfReach } from '#/platform/outOfReach';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { createPageSwipe } from '#/ui-kit/createPageSwipe';
import { FlashcardsControlPagination } from './FlashcardsControlPagination';

type Props = {
  cards: readonly ReactNode[];
  firstCard: number;
  /** Called when another card has come to rest. */
  onCardChanged: (index: number) => void;
};

const WIDTH = config.device_width;
const TURN = { duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver: true };
/** Pictures from the cache are there by then, so that cards appear whole. */
const APPEARS_AFTER_MS = 200;
/** How far the first and the last card give way to a finger that wants to go on. */
const GIVE = 0.2;

/** Cards side by side, one in view. */
export const PreviewCarousel = ({ cards, firstCard, onCardChanged }: Props) => {
  const last = Math.max(0, cards.length - 1);
  const [isShown, setIsShown] = useState(false);
  const [current, setCurrent] = useState(firstCard);
  const [position] = useState(() => new Animated.Value(firstCard));

  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), APPEARS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  const turnTo = (page: number) => {
    const next = Math.max(0, Math.min(last, page));
    setCurrent(next);
    Animated.timing(position, { ...TURN, toValue: next }).start(({ finished }) => {
      if (finished) onCardChanged(next);
    });
  };
  const latest = useRef({ current, turnTo });
  latest.current = { current, turnTo };
  const [{ panHandlers }] = useState(() =>
    createPageSwipe({
      position,
      getPage: () => latest.current.current,
      onEnd: (page) => latest.current.turnTo(page),
    }),
  );

  const translateX = position.interpolate({
    inputRange: [-1, 0, last, last + 1],
    outputRange: [GIVE, 0, -last, -last - GIVE].map((pages) => pages * WIDTH),
    extrapolate: 'clamp',
  });
  return (
    <View style={[styles.layer, !isShown && styles.hidden]}>
      <View {...panHandlers} style={styles.window}>
        <Animated.View style={[styles.track, { transform: [{ translateX }] }]}>
          {cards.map((card, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: cards never change places
            <View key={index} {...outOfReach(index !== current)} style={styles.page}>
              {card}
            </View>
          ))}
        </Animated.View>
      </View>
      <FlashcardsControlPagination count={cards.length} currentIndex={current} />
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { flex: 1, width: '100%', backgroundColor: colorNames.alabaster },
  hidden: { opacity: 0 },
  // On the web a browser would otherwise take the swipe for scrolling.
  window: { flex: 1, width: WIDTH, overflow: 'hidden', touchAction: 'pan-y' } as ViewStyle,
  track: { flex: 1, flexDirection: 'row' },
  page: { width: WIDTH },
});
