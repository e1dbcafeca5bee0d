/*
 * Draws two lines of a conversation, plays one of them and asks which it was. The draw is made
 * once and kept, so the sound and both choices stay the same through the fade-in and the answer.
 * The first tap sets `selected`, from which the lock, the verdict colours and the bar that leads
 * on all follow.
 */
import { shuffle } from '@tavrel/utils/shuffle';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { ActivityInstruction, ActivityPage } from '../ActivityPage';
import type { QuickChatLine } from '../ChatBubble';
import { ChoiceButton, type Verdict } from '../ChoiceButton';
import { ContinueLesson } from '../ContinueLesson';
import { LessonAudioButton } from '../LessonAudioButton';

type Props = { conversation: readonly QuickChatLine[]; onDone: () => void };

/**
 * Needs at least two lines, since `answer` may be 1 whatever the length. Mixing before the cut
 * lets the two come from anywhere in the conversation, in either order.
 */
const selectMessagesForListenQuiz = (conversation: Props['conversation']) => ({
  choices: shuffle(conversation).slice(0, 2),
  answer: Math.random() < 0.5 ? 0 : 1,
});

/** Plays one of two lines of the conversation and asks which it was. */
export const ListenQuestion = ({ conversation, onDone }: Props) => {
  const [{ choices, answer }] = useState(() => selectMessagesForListenQuiz(conversation));
  // The position among the two choices, not in the conversation. 0 is a valid choice, hence the
  // comparison with undefined.
  const [selected, setSelected] = useState<number>();
  const [opacity] = useState(() => new Animated.Value(0));
  const isAnswered = selected !== undefined;

  // The value is stable, so the fade runs once on mount and isn't restarted by an answer.
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start();
  }, [opacity]);

  const getVerdict = (position: number): Verdict | undefined => {
    if (!isAnswered) return undefined;
    if (position === answer) return 'right';
    return position === selected ? 'wrong' : undefined;
  };

  return (
    <Animated.View style={[styles.overlay, { opacity }]}>
      <ActivityPage
        bar={isAnswered && <ContinueLesson isCorrect={selected === answer} onContinue={onDone} />}
      >
        <ActivityInstruction>Listen to the audio and select what you hear</ActivityInstruction>
        <LessonAudioButton path={choices[answer]!.audioUrl} style={styles.audio} />
        {choices.map(({ sentenceText }, position) => {
          // Serves twice, as the button's verdict and as the key of a text style.
          const verdict = getVerdict(position);
          return (
            <ChoiceButton
              // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and texts may be alike
              key={position}
              disabled={isAnswered}
              onPress={() => setSelected(position)}
              verdict={verdict}
              textStyle={verdict && styles[verdict]}
            >
              {sentenceText}
            </ChoiceButton>
          );
        })}
      </ActivityPage>
    </Animated.View>
  );
};

/**
 * `right` and `wrong` must keep the names of the verdicts, by which they are looked up.
 */
const styles = StyleSheet.create({
  overlay: { flex: 1 },
  audio: { alignSelf: 'center', marginVertical: MVS(14) },
  right: { color: palette.camarone },
  wrong: { color: palette.milano_red, textDecorationLine: 'line-through' },
});
