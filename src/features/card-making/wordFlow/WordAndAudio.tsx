/*
 * Puts a word beside its audio button, in an order that follows the language being learned. The
 * direction comes from the language pair passed in, not from the app's own layout. A word without
 * an `audio_url` stands alone in the centre.
 */
import type { LanguagePairCode, SpecialWord } from '@tavrel/models';
import { isLearnLanguageRTL } from '@tavrel/utils/languages';
import { StyleSheet, View } from 'react-native';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  word: SpecialWord;
  langPairCode: LanguagePairCode;
  /**
   * Falls back to 24 when left out; it sizes the word and leaves the button as it is.
   */
  fontSize?: number;
};

/** The word and, after it in reading direction, its sound, which plays by itself once. */
export const WordAndAudio = ({ word, langPairCode, fontSize = 24 }: Props) => (
  <View style={[styles.row, isLearnLanguageRTL(langPairCode) && styles.reversed]}>
    <LearnWordText
      text={word.learn_txt}
      reading={word.reading}
      style={[styles.word, { fontSize }]}
      containerStyle={styles.wordContainer}
    />
    {word.audio_url ? <AudioButton autoPlay url={word.audio_url} /> : null}
  </View>
);

/**
 * `reversed` comes after `row` in the style array and so overrides its direction. `flexShrink`
 * lets a long word give way, leaving room for the button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  reversed: { flexDirection: 'row-reverse' },
  word: { color: palette.shark, fontFamily: config.font_bold, textAlign: 'center' },
  wordContainer: { flexShrink: 1 },
});
