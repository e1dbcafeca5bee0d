/*
 * Plays one word of a pair and asks which of the two was heard. The group component fixes the
 * order of the items and the target position; MinimalPairQuestion then goes from unheard to heard
 * to answered. An answer locks both words and brings the verdict bar and the explanations, whether
 * it was right or wrong.
 */
import type { QuizMinimalPair } from '@tavrel/models';
import { shuffle } from '@tavrel/utils/shuffle';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MVS } from '#/ui-kit/scaling';
import { ActivityItems } from '../ActivityItems';
import { ActivityInstruction, ActivityPage } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { ContinueLesson } from '../ContinueLesson';
import { LessonAudioButton } from '../LessonAudioButton';
import { minimalPairStyles } from '../minimalPairStyles';
import { ShowMinimalPairExplanations } from '../teachMinimalPair/ShowMinimalPairExplanations';
import { WordChoice } from './WordChoice';

/**
 * Index into the pair, used alike for the word that is played and the word that is selected.
 */
type Position = 0 | 1;
type ItemProps = { item: QuizMinimalPair; target: Position; onDone: () => void };

const MinimalPairQuestion = ({ item, target, onDone }: ItemProps) => {
  const [isSoundPlayed, setIsSoundPlayed] = useState(false);
  const [selected, setSelected] = useState<Position>();
  const isAnswered = selected !== undefined;
  // Also false while nothing is selected, so it only means something together with `isAnswered`.
  const isCorrect = selected === target;
  const { pair } = item.pair;

  // The words look enabled from the start, but a tap is dropped until the sound button has been
  // pressed. The press is enough; the sound needn't have ended.
  const handleWordSelect = (position: Position) => {
    if (isSoundPlayed) setSelected(position);
  };

  return (
    <ActivityPage bar={isAnswered && <ContinueLesson isCorrect={isCorrect} onContinue={onDone} />}>
      <ActivityInstruction>Listen to the sound and select the word you hear</ActivityInstruction>
      <LessonAudioButton
        path={pair[target].audioUrl}
        onPress={() => setIsSoundPlayed(true)}
        style={styles.audio}
      />
      <View style={minimalPairStyles.cards}>
        {([0, 1] as const).map((position) => (
          <WordChoice
            key={position}
            word={pair[position].word}
            translation={pair[position].translation}
            isSelected={selected === position}
            isCorrect={selected === position ? isCorrect : undefined}
            onSelect={() => handleWordSelect(position)}
            disabled={isAnswered}
          />
        ))}
      </View>
      {isAnswered ? <ShowMinimalPairExplanations currentItem={item.pair} /> : null}
    </ActivityPage>
  );
};

export const QuizMinimalPairComponent = ({
  dataGroup,
  onComplete,
}: ActivityProps<'quizMinimalPair'>) => {
  // Mixed once on mount. Doing it on each render could swap the item under a learner who is busy
  // with it.
  const [items] = useState(() => shuffle(dataGroup.items));
  const [target] = useState<Position>(() => (Math.random() < 0.5 ? 0 : 1));
  return (
    <ActivityItems items={items} onComplete={onComplete}>
      {(item, onDone) => <MinimalPairQuestion item={item} target={target} onDone={onDone} />}
    </ActivityItems>
  );
};

const styles = StyleSheet.create({
  audio: { alignSelf: 'center', marginVertical: MVS(10) },
});
