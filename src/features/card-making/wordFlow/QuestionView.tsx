/*
 * Provides the frame shared by the questions of the word flow. A question supplies its subject,
 * prompt and answers; the answers report back through a callback, which records the result and
 * brings up the feedback with the continue button.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { BottomOneButton } from '#/features/flashcards/quiz/bottomButtons';
import { QuestionText } from '#/features/flashcards/quiz/QuestionText';
import { SlideUpAnswerFeedbackComponent } from '#/features/flashcards/quiz/SlideUpAnswerFeedbackComponent';
import { t } from '#/texts/i18n';
import { SlideInView } from './SlideInView';
import { wordFlowStyles } from './wordFlowStyles';

export type QuestionProps = {
  /**
   * Called on the press of the continue button, not at the moment of answering, so the learner
   * sees the feedback first.
   */
  onContinue: (isCorrectAnswer: boolean) => void;
  triggerErrorHapticFeedback: () => void;
};

type Props = QuestionProps & {
  /** What the question is about: a picture or a sound. */
  subject: ReactNode;
  prompt: string;
  /**
   * Gets the function to call with the outcome of a choice. The frame knows nothing else about how
   * answers look or are judged.
   */
  renderAnswers: (answer: (isCorrect: boolean) => void) => ReactNode;
};

/** What all questions of the flow do: the first answer counts, then the learner goes on. */
export const QuestionView = ({
  subject,
  prompt,
  renderAnswers,
  onContinue,
  triggerErrorHapticFeedback,
}: Props) => {
  // Stays `undefined` until there is an answer. A plain boolean could not tell a wrong answer from
  // none, and the feedback depends on that difference.
  const [answer, setAnswer] = useState<'correct' | 'incorrect'>();
  const isCorrectAnswer = answer === 'correct';
  return (
    <SlideInView>
      <ScrollView contentContainerStyle={wordFlowStyles.content}>
        {subject}
        <QuestionText text={prompt} />
        {renderAnswers((isCorrect) => {
          setAnswer(isCorrect ? 'correct' : 'incorrect');
          if (!isCorrect) triggerErrorHapticFeedback();
        })}
      </ScrollView>
      {answer ? (
        <>
          <SlideUpAnswerFeedbackComponent isCorrectAnswer={isCorrectAnswer} />
          <BottomOneButton
            buttonText={t('CONTINUE')}
            onPressButton={() => onContinue(isCorrectAnswer)}
          />
        </>
      ) : null}
    </SlideInView>
  );
};
