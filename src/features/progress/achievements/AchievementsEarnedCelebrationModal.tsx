/*
 * Celebrates the badges named in the modal's params with a title, a carousel, a button and
 * confetti over the card. Slides keeps the current position: the carousel reports a page, and the
 * dots are drawn from it. The confetti is mounted only while this is the current modal. Both the
 * round button and the lower one close by the wrapper's closeModal.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type ModalProps, useModalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { Carousel } from '#/ui-kit/Carousel';
import { CarouselDots } from '#/ui-kit/CarouselDots';
import { config } from '#/ui-kit/config';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { achievementBadgesById } from './achievementBadgesById';
import type { AchievementId } from './supportedAchievements';

type Props = {
  /**
   * Each id needs an entry in achievementBadgesById, or drawing its slide throws. Ids also serve
   * as keys, so the list should not repeat one.
   */
  achievements: readonly { id: AchievementId }[];
};

/**
 * Needs at least one achievement, since a remainder by 0 is NaN; the modal checks the length
 * before it draws this.
 */
const Slides = ({ achievements }: Props) => {
  // A position among the achievements, which is not the carousel's page when a single badge is
  // shown twice.
  const [current, setCurrent] = useState(0);
  const pages = achievements.map(({ id }) => {
    const { Earned } = achievementBadgesById[id];
    return (
      <View key={id} style={styles.slide}>
        <Earned width={119} height={119} />
        <Text style={styles.name}>{t(`ACHIEVEMENTS.achievementInfo.${id}.name`)}</Text>
      </View>
    );
  });
  // The remainder brings the doubled pages back to one dot: with one badge, pages 0 and 1 both
  // give 0. With three badges, pages 0 to 2 stay as they are. The dots count achievements, not
  // pages.
  return (
    <>
      <Carousel
        // A single badge is followed by itself.
        pages={pages.length === 1 ? [...pages, ...pages] : pages}
        autoplayDelay={500}
        autoplayInterval={3000}
        onPageChanged={(page) => setCurrent(page % achievements.length)}
        style={styles.slides}
      />
      <CarouselDots
        count={achievements.length}
        current={current}
        color={config.color_grey0}
        gap={6}
      />
    </>
  );
};

/** Shows the badges that have just been earned, one after the other. */
export const AchievementsEarnedCelebrationModal = ({ modal }: ModalProps<Props>) => {
  // Without the param the list is empty: the carousel is left out, while the title and the button
  // still show.
  const achievements = modal.getParam('achievements', []);
  // The text has to equal the name this modal is opened under, or the confetti never shows. When
  // another modal becomes current the animation is unmounted, and it plays afresh once this one is
  // current again.
  const isOnTop = useModalApi().currentModal === 'AchievementsEarnedCelebrationModal';
  return (
    <TavrelModalWrapper>
      {({ closeModal }) => (
        <View style={styles.card}>
          <RoundCloseButton onPress={closeModal} />
          <Text accessibilityRole="header" style={styles.title}>
            {t('ACHIEVEMENTS.notificationTitle')}
          </Text>
          {achievements.length > 0 ? <Slides achievements={achievements} /> : null}
          <TavrelButton text={t('GREAT')} containerStyle={styles.button} onPress={closeModal} />
          {isOnTop ? (
            <View style={styles.confetti}>
              <LottieAnimation
                animation="progress_bar_celebration"
                autoplay
                width={verticalScale(200)}
                height={verticalScale(200)}
              />
            </View>
          ) : null}
        </View>
      )}
    </TavrelModalWrapper>
  );
};

/**
 * The slides take the card's width, so a device width of 390 makes all three 370; change them
 * together. The confetti covers the whole card at double scale and would catch the touches meant
 * for the buttons if its pointer events were not off.
 */
const styles = StyleSheet.create({
  card: {
    width: config.device_width - 20,
    alignItems: 'center',
    paddingTop: 52,
    paddingBottom: 28,
    borderRadius: 20,
    backgroundColor: palette.white,
  },
  title: {
    marginBottom: 20,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 24,
    lineHeight: 34,
    textAlign: 'center',
  },
  // As wide as the card: the pages themselves are as wide as the window.
  slides: { width: config.device_width - 20, height: 190 },
  slide: { width: config.device_width - 20, alignItems: 'center', gap: 12 },
  name: {
    paddingHorizontal: 24,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  button: { width: 200, marginTop: 24 },
  confetti: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ scale: 2 }],
    pointerEvents: 'none',
  },
});
