import { useState } from 'react';
import { ActivityItems } from '../ActivityItems';
import { ActivityPage } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { ContinueLesson } from '../ContinueLesson';
import { QuizLetterToSound } from './QuizLetterToSound';
import { QuizSoundToLetter } from './QuizSoundToLetter';

type Props = ActivityProps<'quizLetter'>;
type ItemProps = { item: Props['dataGroup']['items'][number]; onDone: () => void };

const LetterQuestion = ({ item, onDone }: ItemProps) => {
  const [isCorrect, setIsCorrect] = useState<boolean>();
  return (
    <ActivityPage
      bar={
        isCorrect !== undefined && (
          <ContinueLesson
            isCorrect={isCorrect}
            text={`Answer: ${item.symbol.symbol}`}
            onContinue={onDone}
          />
        )
      }
    >
      {item.type === 'guessLetterFromSound' ? (
        <QuizSoundToLetter item={item} onAnswer={setIsCorrect} />
      ) : (
        <QuizLetterToSound item={item} onAnswer={setIsCorrect} />
      )}
    </ActivityPage>
  );
};

export const QuizLetterComponent = ({ dataGroup, onComplete }: Props) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => <LetterQuestion item={item} onDone={onDone} />}
  </ActivityItems>
);
