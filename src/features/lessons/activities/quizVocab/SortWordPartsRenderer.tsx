/*
 * Asks the learner to build a heard word from its parts. The trimmed word serves as the expected
 * answer, as the target of PartsInOrder and as the text that cutWord divides, so all three agree;
 * QuestionPage supplies the callback that takes the learner's answer.
 */
import type { QuizVocabItemSortWordParts } from '@tavrel/models';
import { ActivityInstruction } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { LessonAudioButton } from '../LessonAudioButton';
import { WholeLessonImage } from '../LessonImage';
import { PartsInOrder } from '../PartsInOrder';
import { PassOver } from '../PassOver';
import { QuestionPage } from '../QuestionPage';
import { cutWord } from './cutWord';

type Props = { item: QuizVocabItemSortWordParts; onDone: () => void };

export const SortWordPartsRenderer = ({ item: { word }, onDone }: Props) => {
  const target = word.word.trim();
  // A word of one character, or a blank one, leaves nothing to arrange, so the question is passed
  // over.
  if (target.length < 2) return <PassOver onDone={onDone} />;
  return (
    <QuestionPage answer={target} onDone={onDone}>
      {(onAnswer) => (
        <>
          <ActivityInstruction>Arrange word parts to form the word you hear</ActivityInstruction>
          <WholeLessonImage images={word.images} />
          <LessonAudioButton path={word.audioUrl} style={activityStyles.centred} />
          <PartsInOrder target={target} parts={cutWord(target)} onInteraction={onAnswer} />
        </>
      )}
    </QuestionPage>
  );
};
