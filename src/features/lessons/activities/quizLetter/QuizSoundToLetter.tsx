/*
 * Offers one sound to play and a column of letters to choose from. The mixed options, the lock
 * after the first choice and the verdict come from `useLetterAnswer`; this component only lays
 * them out.
 */
import type { QuizSoundToLetter as Item } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { MVS } from '#/ui-kit/scaling';
import { ActivityInstruction } from '../ActivityPage';
import { ChoiceButton } from '../ChoiceButton';
import { LessonAudioButton } from '../LessonAudioButton';
import { useLetterAnswer } from './useLetterAnswer';

type Props = { item: Item; onAnswer: (isCorrect: boolean) => void };

/** Which letter makes this sound? */
export const QuizSoundToLetter = ({ item, onAnswer }: Props) => {
  // One of these is the item's own symbol, the others are its similar ones, all as plain texts
  // without a sound.
  const options = useLetterAnswer(item, onAnswer);
  // The sound has a single button above the choices, and choosing a letter doesn't depend on
  // having played it.
  return (
    <>
      <ActivityInstruction>Listen and choose the correct one</ActivityInstruction>
      <LessonAudioButton path={item.symbol.audioUrl} style={styles.audio} />
      <View style={styles.options}>
        {options.map(({ text, button }, position) => (
          <ChoiceButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and texts may be alike
            key={position}
            {...button}
            textStyle={styles.letter}
          >
            {text}
          </ChoiceButton>
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  audio: { alignSelf: 'center', marginVertical: MVS(14) },
  options: { width: '70%', alignSelf: 'center', gap: MVS(12) },
  letter: { fontSize: 22, lineHeight: 30 },
});
