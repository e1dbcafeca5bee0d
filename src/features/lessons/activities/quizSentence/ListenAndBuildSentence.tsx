/*
 * Has the learner listen to a sentence and put its parts in order. PartsInOrder reports the result
 * once, through handleInteraction, which reveals the translation and passes the verdict up.
 */
import type { QuizSentenceOrPhraseListenAndBuild } from '@tavrel/models';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ActivityInstruction } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { LessonAudioButton } from '../LessonAudioButton';
import { PartsInOrder } from '../PartsInOrder';
import { cutSentence } from './cutSentence';

type Props = {
  item: QuizSentenceOrPhraseListenAndBuild;
  onInteraction: (isCorrect: boolean) => void;
};

export const ListenAndBuildSentence = ({ item, onInteraction }: Props) => {
  const { audioUrl, sentence, translation } = item.sentence;
  const [isComplete, setIsComplete] = useState(false);
  // The target and the parts come from the same trimmed text, so ' no no ' is asked as 'no no' and
  // the outer spaces play no role in the answer.
  const target = sentence.trim();

  const handleInteraction = (isCorrect: boolean) => {
    setIsComplete(true);
    onInteraction(isCorrect);
  };

  return (
    <>
      <ActivityInstruction>Listen and build the sentence</ActivityInstruction>
      <LessonAudioButton path={audioUrl} style={activityStyles.centred} />
      <PartsInOrder target={target} parts={cutSentence(target)} onInteraction={handleInteraction} />
      {isComplete ? (
        <View style={activityStyles.box}>
          <Text style={activityStyles.translation}>{translation}</Text>
        </View>
      ) : null}
    </>
  );
};
