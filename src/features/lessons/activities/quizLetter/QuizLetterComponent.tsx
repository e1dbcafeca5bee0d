import { ActivityItems } from '../ActivityItems';
import type { ActivityProps } from '../activityProps';
import { QuestionPage } from '../QuestionPage';
import { QuizLetterToSound } from './QuizLetterToSound';
import { QuizSoundToLetter } from './QuizSoundToLetter';

export const QuizLetterComponent = ({ dataGroup, onComplete }: ActivityProps<'quizLetter'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => (
      <QuestionPage answer={item.symbol.symbol} onDone={onDone}>
        {(onAnswer) =>
          item.type === 'guessLetterFromSound' ? (
            <QuizSoundToLetter item={item} onAnswer={onAnswer} />
          ) : (
            <QuizLetterToSound item={item} onAnswer={onAnswer} />
          )
        }
      </QuestionPage>
    )}
  </ActivityItems>
);
