/*
 * Shows a letter in a round badge and, below it, one row per sound with a play button and a choice
 * button. `useLetterAnswer` supplies the rows along with the state of their choice buttons, so
 * this component keeps none itself.
 */
import type { QuizLetterToSound as Item } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { ActivityInstruction } from '../ActivityPage';
import { ChoiceButton } from '../ChoiceButton';
import { LessonAudioButton } from '../LessonAudioButton';
import { useLetterAnswer } from './useLetterAnswer';

type Props = { item: Item; onAnswer: (isCorrect: boolean) => void };

/** Which sound does this letter make? */
export const QuizLetterToSound = ({ item, onAnswer }: Props) => {
  // Each entry carries the option's text and sound, plus `button`, the props that are spread onto
  // its ChoiceButton.
  const options = useLetterAnswer(item, onAnswer);
  // Only the choice button gets those props. Playing a sound therefore doesn't count as an answer,
  // and the lock after an answer isn't passed to the play buttons.
  return (
    <>
      <ActivityInstruction>Guess the sound for this</ActivityInstruction>
      <View style={styles.badge}>
        <Text style={styles.symbol}>{item.symbol.symbol}</Text>
      </View>
      {options.map(({ text, audioUrl = '', button }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and texts may be alike
        <View key={position} style={styles.option}>
          <LessonAudioButton path={audioUrl} scale={0.76} />
          <ChoiceButton {...button} style={styles.button}>
            {text}
          </ChoiceButton>
        </View>
      ))}
    </>
  );
};

/**
 * The radius is half of the fixed width, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: 150,
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    borderRadius: 75,
    backgroundColor: palette.light_orange,
  },
  symbol: { color: palette.shark, fontFamily: config.font_bold, fontSize: 46, lineHeight: 64 },
  option: { flexDirection: 'row', alignItems: 'center', gap: MVS(12) },
  button: { flex: 1 },
});
