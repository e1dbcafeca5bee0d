import type { QuizVocabItemSortWordParts } from '@tavrel/models';
import { ActivityInstruction } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { cutIntoParts } from '../cutIntoParts';
import { LessonAudioButton } from '../LessonAudioButton';
import { LessonImage } from '../LessonImage';
import { PartsInOrder } from '../PartsInOrder';
import { PassOver } from '../PassOver';
import { QuestionPage } from '../QuestionPage';

type Props = { item: QuizVocabItemSortWordParts; onDone: () => void };

/** Into its words; a single word, into two parts or three. */
export const cutWord = (word: string) =>
  cutIntoParts(word, Math.ceil(word.length / (word.length <= 4 ? 2 : 3)));

export const SortWordPartsRenderer = ({ item: { word }, onDone }: Props) => {
  const target = word.word.trim();
  if (target.length < 2) return <PassOver onDone={onDone} />;
  return (
    <QuestionPage answer={target} onDone={onDone}>
      {(onAnswer) => (
        <>
          <ActivityInstruction>Arrange word parts to form the word you hear</ActivityInstruction>
          <LessonImage images={word.images} size="medium" resizeMode="contain" />
          <LessonAudioButton path={word.audioUrl} style={activityStyles.centred} />
          <PartsInOrder target={target} parts={cutWord(target)} onInteraction={onAnswer} />
        </>
      )}
    </QuestionPage>
  );
};
