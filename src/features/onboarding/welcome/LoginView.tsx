/*
 * Draws the welcome screen: a carousel that turns by itself, dots that follow it, and the sign-in
 * buttons. The slides are turned into elements once, when the module loads, and the page number
 * reported by the carousel drives the dots. Sign-in state is kept by the parent, which passes
 * isLoading and the handlers. While loading, a spinner takes the place of the buttons, so no
 * second sign-in can be started from here.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getShouldAllowSignup } from '#/services/remoteConfigFlags';
import { t } from '#/texts/i18n';
import { Carousel } from '#/ui-kit/Carousel';
import { CarouselDots } from '#/ui-kit/CarouselDots';
import { config } from '#/ui-kit/config';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { SlideFourSVG } from '#/ui-kit/drawings/SlideFourSVG';
import { SlideOneSVG } from '#/ui-kit/drawings/SlideOneSVG';
import { SlideThreeSVG } from '#/ui-kit/drawings/SlideThreeSVG';
import { SlideTwoSVG } from '#/ui-kit/drawings/SlideTwoSVG';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { MVS } from '#/ui-kit/scaling';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';

/**
 * The handlers give back nothing to wait for; progress is told through isLoading alone.
 */
type Props = {
  isLoading: boolean;
  onLogin: () => void;
  /** Signs up. */
  onTryFree: () => void;
  /** The same two with the second provider, for test builds. */
  onSecondaryLogin: () => void;
  onSecondaryTryFree: () => void;
};

/**
 * Drawing is the component itself and not an element, so that SlidePage can set its size.
 */
type Slide = {
  title: string;
  Drawing: ComponentType<PictureDrawingProps>;
  subtitle: string;
};

/**
 * The texts are looked up while the module loads, so the translations must be ready before it is
 * imported. Titles also serve as React keys, so no two may be the same.
 */
const slides: Slide[] = [
  {
    title: t('login.slide.01'),
    Drawing: SlideOneSVG,
    subtitle: t('login.slideSubTitle.01'),
  },
  {
    title: t('login.slide.02'),
    Drawing: SlideTwoSVG,
    subtitle: t('login.slideSubTitle.02'),
  },
  {
    title: t('login.slide.03'),
    Drawing: SlideThreeSVG,
    subtitle: t('login.slideSubTitle.03'),
  },
  {
    title: t('login.slide.04'),
    Drawing: SlideFourSVG,
    subtitle: t('login.slideSubTitle.04'),
  },
];

/**
 * Used for both width and height, so each drawing gets a square.
 */
const DRAWING_SIZE = MVS(210);

const SlidePage = ({ title, Drawing, subtitle }: Slide) => (
  <View style={styles.slide}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Drawing width={DRAWING_SIZE} height={DRAWING_SIZE} />
    <Text style={styles.subtitle}>{subtitle}</Text>
  </View>
);

/**
 * Creating these elements doesn't run SlidePage yet, so styles, declared further down, is first
 * read at render. Calling SlidePage as a function here would throw, as styles isn't initialised at
 * this point. The carousel also gets the same array at every render.
 */
const pages = slides.map((slide) => <SlidePage key={slide.title} {...slide} />);

export const LoginView = ({
  isLoading,
  onLogin,
  onTryFree,
  onSecondaryLogin,
  onSecondaryTryFree,
}: Props) => {
  // Starts at the first slide and then follows onPageChanged; the dots read it, and the carousel
  // isn't given it back.
  const [page, setPage] = useState(0);
  // The function is passed and not called, so React runs it once, on mount. The sign-up button
  // therefore can't appear or vanish while the screen is open.
  const [isSignupAllowed] = useState(getShouldAllowSignup);
  // Outside dev mode this gives undefined, so the buttons have no long press at all.
  const inTestBuilds = (onLongPress: () => void) => (config.isDevMode ? onLongPress : undefined);

  return (
    <NotchAwareFullView>
      <View style={styles.screen}>
        <Carousel
          pages={pages}
          autoplayDelay={2000}
          autoplayInterval={4200}
          onPageChanged={setPage}
          style={styles.carousel}
        />
        <CarouselDots count={pages.length} current={page} />
        <View style={styles.controls}>
          {isLoading ? (
            <View style={styles.spinner}>
              <Spinner />
            </View>
          ) : (
            <>
              <TavrelButton
                size="big"
                palette={Palette.TERTIARY}
                text={t('login.button.login')}
                testId="WelcomeScreen.Login"
                containerStyle={styles.button}
                onPress={onLogin}
                onLongPress={inTestBuilds(onSecondaryLogin)}
              />
              {isSignupAllowed ? (
                <TavrelButton
                  size="big"
                  text={t('login.button.trial')}
                  testId="WelcomeScreen.TryItFree"
                  containerStyle={styles.button}
                  onPress={onTryFree}
                  onLongPress={inTestBuilds(onSecondaryTryFree)}
                />
              ) : null}
            </>
          )}
        </View>
      </View>
    </NotchAwareFullView>
  );
};

/**
 * The carousel takes 60% of the height and the controls 20%, which leaves 20% for the dots and
 * free space. Two buttons of 160 with a gap of 14 and a padding of 16 on each side need 366, so on
 * a width of 360 flexShrink takes 3 from each.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  carousel: { height: '60%' },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: 28 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(25),
    lineHeight: MVS(32),
    textAlign: 'center',
  },
  subtitle: {
    maxWidth: 300,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: MVS(17),
    lineHeight: MVS(25),
    textAlign: 'center',
  },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    width: '100%',
    height: '20%',
    paddingHorizontal: 16,
  },
  spinner: { transform: [{ scale: 1.5 }] },
  button: {
    flexShrink: 1,
    width: 160,
    height: 48,
    borderColor: palette.shark,
    borderWidth: 2,
  },
});
