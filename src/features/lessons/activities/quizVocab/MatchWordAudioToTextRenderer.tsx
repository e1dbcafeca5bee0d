/*
 * Has the learner match up to three sounds to their written words. Pressing a sound chooses it,
 * locks the other sounds and opens the words. A right word records a match and clears the choice,
 * while a wrong one is marked for a moment and the sound stays chosen for another try. Once there
 * are as many matches as sounds, the Continue bar appears.
 */
import type { QuizVocabItemMatchWordToImage } from '@tavrel/models';
import { shuffle } from '@tavrel/utils/shuffle';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { ActivityInstruction, ActivityPage } from '../ActivityPage';
import { activityStyles } from '../activityStyles';
import { ChoiceButton } from '../ChoiceButton';
import { ContinueLesson } from '../ContinueLesson';
import { LessonAudioButton } from '../LessonAudioButton';

type Props = { item: QuizVocabItemMatchWordToImage; onDone: () => void };

const MOST_WORDS = 3;
/**
 * In milliseconds, the time a wrong word stays marked.
 */
const WRONG_MARK_TIME = 1000;

const MatchedBadge = () => (
  <View style={styles.badge}>
    <Icon name="check" size={12} color={palette.white} />
  </View>
);

/**
 * The order of the checks matters. After the last match of three, matched > 0 holds as well, so
 * the finished case has to come first. A chosen sound goes before the count, so that the second
 * round also tells the learner to pick a word.
 */
const getInstruction = (matched: number, total: number, isSoundChosen: boolean) => {
  if (matched === total) return 'Great job! All words matched correctly.';
  if (isSoundChosen) return 'Now select the matching word for this sound.';
  if (matched > 0) return `Good! Now play the next sound. (${matched}/${total} matched)`;
  return 'Listen to each sound, then select its matching word.';
};

/** Sounds on the left, their words on the right. */
export const MatchWordAudioToTextRenderer = ({ item, onDone }: Props) => {
  const [sounds] = useState(() => shuffle(item.words.slice(0, MOST_WORDS)));
  // Drawn from the sounds already cut to MOST_WORDS, not from item.words, so the two columns hold
  // the same words.
  const [texts] = useState(() => shuffle(sounds));
  // A position in sounds, while wrongText is a position in texts. The columns are shuffled apart,
  // so the two numbers cannot be exchanged.
  const [chosenSound, setChosenSound] = useState<number>();
  const [wrongText, setWrongText] = useState<number>();
  // Pairs of positions, not words, so that of two equal words only the one really matched is
  // marked. With sounds uno, dos and texts dos, uno, matching uno stores sound 0 and text 1.
  const [matches, setMatches] = useState<readonly { sound: number; text: number }[]>([]);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const isSoundChosen = chosenSound !== undefined;

  // Reads the list when the screen is left, so it also clears the timers added after the first
  // render.
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  const handleTextSelect = (text: number) => {
    // Checked against undefined because 0 is a valid position, that of the first sound.
    if (chosenSound === undefined) return;
    // Compares the words themselves, so either of two tiles with the same word is accepted for the
    // sound.
    if (texts[text]!.word === sounds[chosenSound]!.word) {
      setMatches([...matches, { sound: chosenSound, text }]);
      // Frees the remaining sounds and disables the words again until the next sound is chosen.
      setChosenSound(undefined);
    } else {
      setWrongText(text);
      // Kept in the list so that a mark still showing when the learner leaves does not set state
      // afterwards.
      timers.current.push(setTimeout(() => setWrongText(undefined), WRONG_MARK_TIME));
    }
  };

  return (
    <ActivityPage
      bar={matches.length === sounds.length && <ContinueLesson isCorrect onContinue={onDone} />}
    >
      <ActivityInstruction>Match Sound to Word</ActivityInstruction>
      <Text style={[activityStyles.translation, styles.hint]}>
        {getInstruction(matches.length, sounds.length, isSoundChosen)}
      </Text>
      <View style={styles.columns}>
        <View style={styles.column}>
          {sounds.map(({ audioUrl }, sound) => {
            const isMatched = matches.some((match) => match.sound === sound);
            // The chosen sound stays enabled while the others are locked, so it can be heard again
            // before picking a word.
            const isChosen = sound === chosenSound;
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and words may be alike
              <View key={sound}>
                <LessonAudioButton
                  path={audioUrl}
                  disabled={isMatched || (isSoundChosen && !isChosen)}
                  onPress={() => setChosenSound(sound)}
                  style={[
                    styles.tile,
                    styles.sound,
                    isChosen && styles.chosen,
                    isMatched && styles.matched,
                  ]}
                />
                {isMatched ? <MatchedBadge /> : null}
              </View>
            );
          })}
        </View>
        <View style={styles.column}>
          {texts.map(({ word }, text) => {
            // Looks at the text half of each pair, as the sound column looks at the sound half. A
            // matched word is disabled for good and its 'right' mark goes before any wrong mark.
            const isMatched = matches.some((match) => match.text === text);
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and words may be alike
              <View key={text}>
                <ChoiceButton
                  disabled={isMatched || !isSoundChosen}
                  onPress={() => handleTextSelect(text)}
                  verdict={isMatched ? 'right' : text === wrongText ? 'wrong' : undefined}
                  style={[styles.tile, !isMatched && !isSoundChosen && styles.waiting]}
                >
                  {word}
                </ChoiceButton>
                {isMatched ? <MatchedBadge /> : null}
              </View>
            );
          })}
        </View>
      </View>
    </ActivityPage>
  );
};

const styles = StyleSheet.create({
  // The tiles stay where they are when a longer hint follows.
  hint: { minHeight: 2 * StyleSheet.flatten(activityStyles.translation).lineHeight },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, gap: MVS(14) },
  tile: { height: MVS(76) },
  sound: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: palette.grey_200,
    borderRadius: 14,
  },
  chosen: { borderColor: palette.royal_blue, backgroundColor: palette.light_warm_blue },
  matched: { opacity: 1, borderColor: palette.pastel_green, backgroundColor: palette.green_100 },
  waiting: { opacity: 0.5 },
  badge: {
    position: 'absolute',
    top: -7,
    right: -7,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: palette.shark,
  },
});
