import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { ActivityPage } from './ActivityPage';
import { ContinueLesson } from './ContinueLesson';

type Props = {
  /** Told after a wrong answer. */
  answer?: string;
  onDone: () => void;
  /** Draws the question, which calls `onAnswer` with the verdict. */
  children: (onAnswer: (isCorrect: boolean) => void) => ReactNode;
};

const SCROLL_DELAY = 100;

/** A question that is answered once; the verdict brings the way on. */
export const QuestionPage = ({ answer, onDone, children }: Props) => {
  const [isCorrect, setIsCorrect] = useState<boolean>();
  const page = useRef<ScrollView>(null);

  useEffect(() => {
    if (isCorrect === undefined) return;
    // Else the verdict covers the answer on small phones.
    const timer = setTimeout(() => page.current?.scrollToEnd(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [isCorrect]);

  return (
    <ActivityPage
      ref={page}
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
