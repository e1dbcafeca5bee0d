/*
 * Goes through a group of sentence questions and draws each by its type, either building the
 * sentence from parts or filling in a blank. QuestionPage receives the verdict through onAnswer,
 * shows the right answer and leads on to the next item.
 */
import { ActivityItems } from '../ActivityItems';
import type { ActivityProps } from '../activityProps';
import { extractOptions } from '../extractOptions';
import { PassOver } from '../PassOver';
import { QuestionPage } from '../QuestionPage';
import { FillInTheBlankSentence } from './FillInTheBlankSentence';
import { ListenAndBuildSentence } from './ListenAndBuildSentence';

type Props = ActivityProps<'quizSentence'>;
type Item = Props['dataGroup']['items'][number];

/**
 * A fill-in question answers with its marked option. If none can be read, or the type is the
 * building one, the full sentence is used.
 */
const getAnswer = (item: Item) =>
  (item.type === 'fillInTheBlankSentence'
    ? extractOptions(item.sentenceWithRedactedWordForQuiz).answer
    : undefined) ?? item.sentence.sentence;

export const QuizSentenceComponent = ({ dataGroup, onComplete }: Props) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => {
      // A sentence of nothing but spaces has no parts to put in order, so the item is passed over
      // instead of leaving the learner stuck.
      if (item.type === 'listenSoundAndBuildSentence' && !item.sentence.sentence.trim()) {
        return <PassOver onDone={onDone} />;
      }
      return (
        <QuestionPage answer={getAnswer(item)} onDone={onDone}>
          {(onAnswer) =>
            item.type === 'listenSoundAndBuildSentence' ? (
              <ListenAndBuildSentence item={item} onInteraction={onAnswer} />
            ) : (
              <FillInTheBlankSentence item={item} onInteraction={onAnswer} />
            )
          }
        </QuestionPage>
      );
    }}
  </ActivityItems>
);
