/*
 * Presents one word with its sound, pictures, translation and examples, and holds back the
 * continue bar until the learner has done something with it. The sound, the translation and the
 * example card all report to the same `interact`, and any one of them is enough.
 */
import type { WordItem } from '@tavrel/models';
import { useState } from 'react';
import { Text } from 'react-native';
import { ActivityInstruction, ActivityPage } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { ContinueLesson } from '../ContinueLesson';
import { LessonAudioButton } from '../LessonAudioButton';
import { LessonImage } from '../LessonImage';
import { TranslationText } from '../TranslationText';
import { ExampleSentencesCard } from './ExampleSentencesCard';

type Props = { word: WordItem; onComplete: () => void };

/** A word to guess. The way on opens once the learner has listened or looked something up. */
export const WordGuessComponent = ({ word, onComplete }: Props) => {
  // Goes from false to true and never back, so the bar stays once it is there. Repeated
  // interactions set the same value and change nothing.
  const [hasInteracted, setHasInteracted] = useState(false);
  const interact = () => setHasInteracted(true);

  // While `hasInteracted` is false, `bar` receives false and not an element. The picture has no
  // callback, so looking at it doesn't open the way.
  return (
    <ActivityPage bar={hasInteracted && <ContinueLesson onContinue={onComplete} />}>
      <ActivityInstruction>Guess what it means</ActivityInstruction>
      <LessonAudioButton path={word.audioUrl} onPress={interact} style={activityStyles.centred} />
      <Text style={activityStyles.sentence}>{word.word}</Text>
      <LessonImage images={word.images} />
      <TranslationText text={word.translation} onReveal={interact} />
      <ExampleSentencesCard
        exampleSentences={word.exampleSentences}
        wordText={word.word}
        onInteraction={interact}
      />
    </ActivityPage>
  );
};
