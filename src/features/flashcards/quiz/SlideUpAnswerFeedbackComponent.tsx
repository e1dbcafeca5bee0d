/*
 * Draws a coloured bar with an icon and a short verdict that slides up into place. One flag
 * chooses colour, icon and text together, so the three cannot disagree.
 */
import { Animated, StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { useAnimatedValue } from '#/ui-kit/easing';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { getAnswerColor } from './answerColors';

const DISTANCE = 500;
const DURATION_MS = 160;

export const SlideUpAnswerFeedbackComponent = ({
  isCorrectAnswer,
}: {
  isCorrectAnswer: boolean;
}) => {
  // The bar starts 500 units below its resting place and travels there in 160 ms. Only a transform
  // moves it, so the layout around it stays as it is during the slide.
  const translateY = useAnimatedValue({ fromValue: DISTANCE, toValue: 0, duration: DURATION_MS });
  return (
    <Animated.View
      style={[
        styles.bar,
        { backgroundColor: getAnswerColor(isCorrectAnswer), transform: [{ translateY }] },
      ]}
    >
      <Icon name={isCorrectAnswer ? 'check-circle' : 'times-circle'} size={24} />
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {t(
          isCorrectAnswer
            ? 'WORD_FLASHCARD_CREATION_FLOW.correctAnswer'
            : 'WORD_FLASHCARD_CREATION_FLOW.incorrectAnswer',
        )}
      </Text>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    width: '100%',
    paddingVertical: 14,
  },
  text: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
});
