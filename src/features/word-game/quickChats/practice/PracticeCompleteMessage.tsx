/*
 * Shows the closing words of a practice, a heading with a message below it, and on request a
 * picture with an animation above them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { CelebrationWithBalloons } from '#/ui-kit/drawings/CelebrationWithBalloons';
import { globalStyles } from '#/ui-kit/globalStyles';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { palette } from '#/ui-kit/palette';
import { QuestionHeadingText } from './QuestionHeadingText';

/**
 * The animation lies over the picture and lets touches through. It is laid out at 200 and scaled
 * by 2, so it is drawn 400 wide, well beyond the picture's 220, without taking more room in the
 * column.
 */
const Celebration = () => (
  <View>
    <CelebrationWithBalloons width={220} height={220} />
    <View pointerEvents="none" style={styles.animation}>
      <LottieAnimation
        animation="progress_bar_celebration"
        autoplay
        width={200}
        height={200}
        containerStyle={styles.enlarged}
      />
    </View>
  </View>
);

/**
 * Without isCelebration only the two texts are shown, as after a practice that went less well.
 */
type Props = { heading: string; message: string; isCelebration?: boolean };

export const PracticeCompleteMessage = ({ heading, message, isCelebration = false }: Props) => (
  <View style={styles.column}>
    {isCelebration ? <Celebration /> : null}
    <QuestionHeadingText text={heading} />
    <Text style={styles.message}>{message}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12 },
  animation: { ...globalStyles.absoluteFill, width: '100%', height: '100%' },
  enlarged: { transform: [{ scale: 2 }] },
  message: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 25,
    textAlign: 'center',
  },
});
