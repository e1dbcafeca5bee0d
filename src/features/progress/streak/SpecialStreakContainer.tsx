/*
 * Shows the festive version of a streak day: a title, a drawing with confetti over it, and a
 * sentence of praise. It is plain output of the streak number; the choice between this and the
 * regular version is made by StreakAndTrialBonusModal.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { CelebrationWithBalloons } from '#/ui-kit/drawings/CelebrationWithBalloons';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

const DRAWING = scale(180);
const CONFETTI = scale(200);

/**
 * The texts use fixed wording without a singular form. That suits the caller, whose smallest
 * special streak is 7.
 */
export const SpecialStreakContainer = ({ streak }: { streak: number }) => (
  <View style={styles.container}>
    <Text accessibilityRole="header" style={styles.title}>
      {`${streak} Day Streak`}
    </Text>
    <View style={styles.drawing}>
      <CelebrationWithBalloons width={DRAWING} height={DRAWING} />
      <LottieAnimation
        animation="progress_bar_celebration"
        autoplay
        containerStyle={styles.confetti}
        height={CONFETTI}
        width={CONFETTI}
      />
    </View>
    <Text style={styles.text}>
      {`Awesome! You've reached a streak of \n ${streak} days in a row! Keep up the great work.`}
    </Text>
  </View>
);

/**
 * The confetti is positioned absolutely and enlarged four times by a transform, so it spreads far
 * beyond the drawing without moving the texts. As it then covers its surroundings, pointerEvents
 * lets touches through.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 28 },
  title: {
    color: colorNames.flush_orange,
    fontFamily: config.font_bold,
    fontSize: 38,
    lineHeight: 50,
    textAlign: 'center',
  },
  drawing: { width: DRAWING, height: DRAWING, alignItems: 'center', justifyContent: 'center' },
  confetti: { position: 'absolute', pointerEvents: 'none', transform: [{ scale: 4 }] },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: scale(18),
    lineHeight: scale(28),
    textAlign: 'center',
  },
});
