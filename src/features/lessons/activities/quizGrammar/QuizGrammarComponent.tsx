/*
 * Wraps each grammar item in a QuestionPage, whose `onAnswer` takes the verdict from the item. The
 * sentence is parsed here too, because the page needs the completed sentence, "She goes home" for
 * "She {{go|*goes}} home".
 */
import { ActivityItems } from '../ActivityItems';
import type { ActivityProps } from '../activityProps';
import { extractOptions } from '../extractOptions';
import { QuestionPage } from '../QuestionPage';
import { GrammarQuizItem } from './GrammarQuizItem';

export const QuizGrammarComponent = ({ dataGroup, onComplete }: ActivityProps<'quizGrammar'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => (
      <QuestionPage
        answer={extractOptions(item.grammarQuestion.sentenceWithRedactedWordForQuiz).answer}
        onDone={onDone}
      >
        {(onAnswer) => <GrammarQuizItem item={item} onInteraction={onAnswer} />}
      </QuestionPage>
    )}
  </ActivityItems>
);
