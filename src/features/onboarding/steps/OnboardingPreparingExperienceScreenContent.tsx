/*
 * Shows an animation and a carousel of promises for a set time, then calls onClose. The timer runs
 * apart from the carousel, whose page changes only move the dots.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Carousel } from '#/ui-kit/Carousel';
import { CarouselDots } from '#/ui-kit/CarouselDots';
import { config } from '#/ui-kit/config';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

type Props = {
  /**
   * In milliseconds, counted from mounting; a new value starts the wait again from zero.
   */
  durationMS: number;
  onClose: () => void;
};

/**
 * The number of dots follows from this list. Each text is its own React key, so no two may be
 * equal.
 */
const promises = [
  'You learn content you care about 2x faster and you remember it 2x longer.',
  'Flashcards improve your retention by 4x.',
];

/** Closes by itself. */
export const OnboardingPreparingExperienceScreenContent = ({ durationMS, onClose }: Props) => {
  const [page, setPage] = useState(0);
  // Holds the callback of the latest render. If the effect depended on onClose itself, a parent
  // that passes a new function on each render would restart the timer every time.
  const close = useRef(onClose);
  close.current = onClose;

  useEffect(() => {
    const timer = setTimeout(() => close.current(), durationMS);
    // Leaving the screen early cancels the timer, so onClose isn't called afterwards.
    return () => clearTimeout(timer);
  }, [durationMS]);

  // The animation takes 65% of the device width in whole units: 375 gives 243.75, rounded to 244.
  return (
    <NotchAwareFullView>
      <View style={styles.page}>
        <Text accessibilityRole="header" style={styles.header}>
          We are crafting your personalized learning experience.
        </Text>
        <LottieAnimation
          animation="building_something"
          autoplay
          width={Math.round(0.65 * config.device_width)}
        />
        <View style={styles.promises}>
          <Carousel
            pages={promises.map((promise) => (
              <Text key={promise} style={styles.promise}>
                {promise}
              </Text>
            ))}
            autoplayDelay={1000}
            autoplayInterval={2500}
            onPageChanged={setPage}
            style={styles.carousel}
          />
          <CarouselDots count={promises.length} current={page} />
        </View>
      </View>
    </NotchAwareFullView>
  );
};

/**
 * The carousel has a fixed height, so a longer promise doesn't shift the layout. Before scaling,
 * 90 holds three lines of 26, which make 78.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  header: {
    paddingHorizontal: 32,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(24),
    lineHeight: MVS(32),
    textAlign: 'center',
  },
  promises: { gap: 8 },
  carousel: { height: MVS(90) },
  promise: {
    paddingHorizontal: 40,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: MVS(18),
    lineHeight: MVS(26),
    textAlign: 'center',
  },
});
