/*
 * Renders one entry as a row: the learn text with its audio button, then pronunciation,
 * translations, gender and example sentence as far as the entry has them. For right-to-left
 * languages extra styles are laid over the base ones to mirror the row.
 */
import type { MyFlashcardEntry } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import { WordGenderTagComponent } from '#/features/flashcards/face/WordGenderTagComponent';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  entry: MyFlashcardEntry;
  isRTLLanguage: boolean;
  /**
   * Receives the word's learn text even when the sound played is that of the sentence.
   */
  onAudioPress: (learnText: string) => void;
};

/** A word that the learner has flashcards of. */
export const FlashcardWordListItem = ({ entry, isRTLLanguage, onAudioPress }: Props) => {
  const { gender, ipa, knownText, learnText, reading, sentenceLearnText } = entry;
  // The sentence's sound is preferred to the word's; an empty URL is skipped too, and with neither
  // there is no button.
  const audioUrl = entry.sentenceAudioUrl || entry.wordAudioUrl;
  // Optional texts use a ternary with null, because '' && element would leave a bare string in a
  // View, which React Native allows only inside Text.
  return (
    <View style={[styles.item, isRTLLanguage && styles.rtlItem]}>
      <View style={[styles.line, isRTLLanguage && styles.reversed]}>
        <View style={styles.learnText}>
          <LearnWordText text={learnText} reading={reading} style={styles.learn} />
        </View>
        {audioUrl ? <AudioButton url={audioUrl} onPress={() => onAudioPress(learnText)} /> : null}
      </View>
      {ipa ? <Text style={styles.text}>{ipa}</Text> : null}
      {knownText.length > 0 ? <Text style={styles.text}>{knownText.join(', ')}</Text> : null}
      <WordGenderTagComponent gender={gender} style={styles.gender} />
      {sentenceLearnText ? (
        <Text style={[styles.text, styles.sentence, isRTLLanguage && styles.atRight]}>
          {sentenceLearnText}
        </Text>
      ) : null}
    </View>
  );
};

/**
 * The right-to-left entries work by coming later in the style arrays, where 'flex-end' overrides
 * 'flex-start'.
 */
const styles = StyleSheet.create({
  item: {
    alignItems: 'flex-start',
    gap: 4,
    paddingHorizontal: 25,
    paddingVertical: 15,
    borderBottomColor: colorNames.alto,
    borderBottomWidth: 0.7,
  },
  rtlItem: { alignItems: 'flex-end' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    width: '100%',
  },
  reversed: { flexDirection: 'row-reverse' },
  learnText: { flexShrink: 1 },
  learn: {
    color: palette.royal_blue,
    fontFamily: config.font_medium,
    fontSize: 20,
    fontWeight: '500',
  },
  text: { color: palette.shark, fontFamily: config.font, fontSize: 16 },
  gender: { marginLeft: 0, fontSize: 18, fontStyle: 'italic' },
  sentence: { marginTop: 4, textAlign: 'left' },
  atRight: { textAlign: 'right' },
});
