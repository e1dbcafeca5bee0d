/*
 * Holds the two parts that the fill-in and the listening question share: a pair of answer buttons,
 * and the feedback with its Continue button. Both are driven by the state of useChoiceQuestion,
 * which the question view owns and passes down.
 */
import { StyleSheet, View } from 'react-native';
import { getAnswerColor } from '#/features/flashcards/quiz/answerColors';
import { BottomOneButton } from '#/features/flashcards/quiz/bottomButtons';
import { SlideUpAnswerFeedbackComponent } from '#/features/flashcards/quiz/SlideUpAnswerFeedbackComponent';
import { TwoWordButtons } from '#/features/flashcards/quiz/TwoWordButtons';
import { t } from '#/texts/i18n';
import type { useChoiceQuestion } from './useChoiceQuestion';

type Question = ReturnType<typeof useChoiceQuestion>;

/**
 * Nothing is drawn unless there are two answers. The buttons stay after a tap and call answer
 * again, so it is up to useChoiceQuestion to let the first one stand.
 */
export const ChoiceAnswers = ({ answers: [upper, lower], answer }: Question) =>
  upper && lower ? (
    <TwoWordButtons
      word1Text={upper.text}
      word2Text={lower.text}
      onWord1={() => answer(upper.isRight)}
      onWord2={() => answer(lower.isRight)}
      word1BackgroundColorOnTap={getAnswerColor(upper.isRight)}
      word2BackgroundColorOnTap={getAnswerColor(lower.isRight)}
    />
  ) : null;

type FeedbackProps = { isRight?: boolean; onContinue: (isRight: boolean) => void };

/**
 * Compared with undefined because false is an answer too: a wrong one also needs its feedback and
 * the way on.
 */
export const ChoiceFeedback = ({ isRight, onContinue }: FeedbackProps) =>
  isRight === undefined ? null : (
    <View style={styles.feedback}>
      <SlideUpAnswerFeedbackComponent isCorrectAnswer={isRight} />
      <BottomOneButton buttonText={t('CONTINUE')} onPressButton={() => onContinue(isRight)} />
    </View>
  );

const styles = StyleSheet.create({ feedback: { overflow: 'hidden' } });
