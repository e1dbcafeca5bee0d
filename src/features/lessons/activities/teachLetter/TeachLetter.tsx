/*
 * Presents one letter: an instruction, a panel with its sound and symbol, the pronunciation notes
 * and the example words. The audio button and the example card both report to the same interact
 * callback, which sets the flag that puts the continue button in the page's bar. Pressing that
 * button calls onComplete.
 */
import type { LetterSymbolAlphabetItem } from '@tavrel/models';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { ActivityInstruction, ActivityPage } from '../ActivityPage';
import { ContinueLesson } from '../ContinueLesson';
import { LessonAudioButton } from '../LessonAudioButton';
import { ExampleWordsCard } from './ExampleWordsCard';
import { PronunciationHelpNotes } from './PronunciationHelpNotes';

type Props = { item: LetterSymbolAlphabetItem; onComplete: () => void };

/** A letter and its sound. The way on opens once the learner has listened or looked at the words. */
export const TeachLetter = ({ item, onComplete }: Props) => {
  const { audioUrl, exampleWords, pronunciationHelpNotes, symbol } = item;
  // Nothing here sets it back to false, so once shown, the continue button stays while this
  // component is mounted.
  const [hasInteracted, setHasInteracted] = useState(false);
  // Pressing the audio button is enough; the sound need not play to its end. For a letter without
  // example words the card renders nothing, which leaves the audio button as the sole way on.
  const interact = () => setHasInteracted(true);

  return (
    <ActivityPage bar={hasInteracted && <ContinueLesson onContinue={onComplete} />}>
      <ActivityInstruction>
        Listen to the <Text style={styles.name}>{symbol}</Text> sound
      </ActivityInstruction>
      <View style={styles.panel}>
        <LessonAudioButton path={audioUrl} scale={0.86} onPress={interact} />
        <Text style={styles.symbol}>{symbol}</Text>
      </View>
      <PronunciationHelpNotes pronunciationHelpNotes={pronunciationHelpNotes} />
      <ExampleWordsCard exampleWords={exampleWords} symbol={symbol} onInteraction={interact} />
    </ActivityPage>
  );
};

/**
 * Shared by the letter inside the instruction and the large one in the panel, so that both look
 * alike; the panel adds just its size.
 */
const bold = { color: palette.royal_blue_dark, fontFamily: config.font_bold };

const styles = StyleSheet.create({
  name: bold,
  panel: {
    alignItems: 'center',
    gap: MVS(10),
    paddingVertical: MVS(20),
    borderRadius: 20,
    backgroundColor: palette.light_warm_blue,
  },
  symbol: { ...bold, fontSize: 36, lineHeight: 50 },
});
