/*
 * Teaches pairs of similar sounding words. Both cards report their presses to MinimalPair, which
 * keeps one flag per word; when both are set, the explanations appear at once and the continue
 * button after a short wait. Until then a timer brings up a prompt to tap both words.
 */
import type { MinimalPairItem } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { ActivityItems } from '../ActivityItems';
import { ActivityInstruction, ActivityPage } from '../ActivityPage';
import type { ActivityProps } from '../activityProps';
import { ContinueLesson } from '../ContinueLesson';
import { minimalPairStyles } from '../minimalPairStyles';
import { ShowMinimalPairExplanations } from './ShowMinimalPairExplanations';
import { SpokenWordCard } from './SpokenWordCard';

type ItemProps = { item: MinimalPairItem; onDone: () => void };

/**
 * Milliseconds before the prompt; the count starts again when the first of the two words is
 * played.
 */
const PROMPT_DELAY = 5000;
/**
 * Milliseconds between the second word's press and the continue button.
 */
const CONTINUE_DELAY = 1000;

const MinimalPair = ({ item, onDone }: ItemProps) => {
  const [isFirstPlayed, setIsFirstPlayed] = useState(false);
  const [isSecondPlayed, setIsSecondPlayed] = useState(false);
  const [isPromptShown, setIsPromptShown] = useState(false);
  // Separate from areBothPlayed, because the button comes later than the explanations do.
  const [canContinue, setCanContinue] = useState(false);
  const areBothPlayed = isFirstPlayed && isSecondPlayed;

  // One timer runs at a time: a change of either flag clears the old one and starts the next. If
  // one word is tapped at 3 s, the prompt moves from 5 s to 8 s; if the other follows at 6 s, the
  // prompt is cancelled and the button comes at 7 s. The cleanup also stops the timer on
  // unmounting.
  useEffect(() => {
    const timer = areBothPlayed
      ? setTimeout(() => setCanContinue(true), CONTINUE_DELAY)
      : setTimeout(() => setIsPromptShown(true), PROMPT_DELAY);
    return () => clearTimeout(timer);
  }, [isFirstPlayed, isSecondPlayed]);

  // Hides the prompt as soon as the learner reacts. Replaying a word leaves its flag as it is, so
  // the effect does not run again.
  const handleFirstAudioPlayed = () => {
    setIsFirstPlayed(true);
    setIsPromptShown(false);
  };
  const handleSecondAudioPlayed = () => {
    setIsSecondPlayed(true);
    setIsPromptShown(false);
  };

  const [first, second] = item.pair;
  return (
    <ActivityPage bar={canContinue && <ContinueLesson onContinue={onDone} />}>
      <ActivityInstruction>Listen to these similar sounding words</ActivityInstruction>
      {isPromptShown ? (
        <View style={styles.prompt}>
          <Text style={styles.promptText}>Tap and hear both words</Text>
        </View>
      ) : null}
      <View style={minimalPairStyles.cards}>
        <SpokenWordCard {...first} onAudioPlayed={handleFirstAudioPlayed} />
        <SpokenWordCard {...second} onAudioPlayed={handleSecondAudioPlayed} />
      </View>
      {areBothPlayed ? <ShowMinimalPairExplanations currentItem={item} /> : null}
    </ActivityPage>
  );
};

/**
 * Every item gets its own onDone from ActivityItems, called by the continue button.
 */
export const TeachMinimalPairComponent = ({
  dataGroup,
  onComplete,
}: ActivityProps<'teachMinimalPair'>) => (
  <ActivityItems items={dataGroup.items} onComplete={onComplete}>
    {(item, onDone) => <MinimalPair item={item} onDone={onDone} />}
  </ActivityItems>
);

const styles = StyleSheet.create({
  prompt: { padding: 12, borderRadius: 12, backgroundColor: palette.light_orange },
  promptText: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(16),
    lineHeight: MVS(23),
    textAlign: 'center',
  },
});
