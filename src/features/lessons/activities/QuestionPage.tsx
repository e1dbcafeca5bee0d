import { type ReactNode, useState } from 'react';
import { ActivityPage } from './ActivityPage';
import { ContinueLesson } from './ContinueLesson';

type Props = {
  /** Told after a wrong answer. */
  answer?: string;
  onDone: () => void;
  /** Draws the question, which calls `onAnswer` with the verdict. */
  children: (onAnswer: (isCorrect: boolean) => void) => ReactNode;
};

/** A question that is answered once; the verdict brings the way on. */
export const QuestionPage = ({ answer, onDone, children }: Props) => {
  const [isCorrect, setIsCorrect] = useState<boolean>();
  return (
    <ActivityPage
      bar={
        isCorrect !== undefined && (
          <ContinueLesson
            isCorrect={isCorrect}
            text={answer === undefined ? undefined : `Answer: ${answer}`}
            onContinue={onDone}
          />
        )
      }
    >
      {children(setIsCorrect)}
    </ActivityPage>
  );
};
