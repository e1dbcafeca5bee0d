/*
 * Puts each letter item on a QuestionPage and picks the question by its type: a sound to find the
 * letter for, or a letter to find the sound for. Both report through the page's `onAnswer`.
 */
import { ActivityItems } from '../ActivityItems';
import type { ActivityProps } from '../activityProps';
import { QuestionPage } from '../QuestionPage';
import { QuizLetterToSound } from './QuizLetterToSound';
import { QuizSoundToLetter } from './QuizSoundToLetter';

/** Whoever chose among sounds also reads which of them it was. */
const getAnswer = ({ type, symbol }: ActivityProps<'quizLetter'>['dataGroup']['items'][number]) =>
  type === 'guessSoundFromLetterText' && symbol.phoneticSpelling
    ? `${symbol.symbol} (${symbol.phoneticSpelling})`
    : symbol.symbol;

/**
 * The second branch takes what isn't `guessLetterFromSound`, so a further type in the model would
 * need a branch of its own here.
 */
export const QuizLetterComponent = ({ dataGroup, onComplete }: ActivityProps<'quizLetter'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => (
      <QuestionPage answer={getAnswer(item)} onDone={onDone}>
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
