/*
 * Shows what the learner searches with, in the language of the open tab. A sentence becomes a
 * wrapping row of chips, each of which lights up or goes dark when tapped; a single word is plain
 * text, with its translation below on the learned side. Nothing is stored here: a tap calls a
 * handler from the props, and the new highlights come back as props.
 */
import type { AnySentence, SentenceWord } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config, scaleAmount } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import {
  getKnownTextForWord,
  getLearnTextForWord,
  type LanguageType,
  type WordToIllustrate,
} from './searchTexts';

type TextHandler = (text: string) => void;

type Props = {
  /**
   * There is a set of texts and handlers for each language, and the open tab decides which set the
   * chips use.
   */
  highlightedKnownTexts: readonly string[];
  highlightedLearnTexts: readonly string[];
  highlightKnownText: TextHandler;
  highlightLearnText: TextHandler;
  unhighlightKnownText: TextHandler;
  unhighlightLearnText: TextHandler;
  isRTLLanguage: boolean;
  selectedLanguageType: LanguageType;
  sentence?: AnySentence;
  word?: WordToIllustrate;
};

/** The sentence's words to search with, or the word that is searched for. */
export const SentenceOrWordView = ({ sentence, word, ...props }: Props) => {
  // A sentence goes first even when a word is given as well; with neither, nothing is drawn.
  if (sentence) return <SentenceChips {...props} sentence={sentence} />;
  if (!word) return null;
  const isLearn = props.selectedLanguageType === 'LEARN';
  // The translation takes the same side as the word above it, so the two stay together in a
  // right-to-left language.
  const textAlign = isLearn && props.isRTLLanguage ? 'right' : 'left';
  return (
    <View style={styles.wordBlock}>
      <Text style={[styles.word, { textAlign }]}>
        {isLearn ? getLearnTextForWord(word) : getKnownTextForWord(word)}
      </Text>
      {isLearn ? (
        <Text style={[styles.translation, { textAlign }]}>{getKnownTextForWord(word)}</Text>
      ) : null}
    </View>
  );
};

const SentenceChips = (props: Omit<Props, 'sentence' | 'word'> & { sentence: AnySentence }) => {
  const { sentence, selectedLanguageType, isRTLLanguage } = props;
  const isLearn = selectedLanguageType === 'LEARN';
  // On the learned side a chip shows more than it searches for: a word 'Qué' with '¿' before it
  // reads '¿Qué' but passes on 'Qué'. The known text has no such parts and is cut at spaces, so
  // 'The dog' gives 'The' and 'dog', and any punctuation stays with its word.
  const chips = isLearn
    ? (sentence.sentence_words as readonly SentenceWord[]).map((word) => ({
        text: word.learn_txt,
        label: word.pre_learn_txt + word.learn_txt + word.post_learn_txt,
      }))
    : sentence.known_txt.split(' ').map((text) => ({ text, label: text }));
  // This list and the two handlers after it must be of the same language, or a tap would change a
  // list that the chip does not look at.
  const highlighted = isLearn ? props.highlightedLearnTexts : props.highlightedKnownTexts;
  const highlight = isLearn ? props.highlightLearnText : props.highlightKnownText;
  const unhighlight = isLearn ? props.unhighlightLearnText : props.unhighlightKnownText;

  return (
    <View style={[styles.chips, isLearn && isRTLLanguage && styles.reversed]}>
      {chips.map(({ text, label }, index) => {
        // Compared by text, not by place: a word that stands twice in the sentence lights up in
        // both places, and one more tap puts out both.
        const isHighlighted = highlighted.includes(text);
        return (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: one word may stand in a sentence twice
            key={index}
            accessibilityRole="button"
            aria-selected={isHighlighted}
            onPress={() => (isHighlighted ? unhighlight : highlight)(text)}
            style={[styles.chip, isHighlighted && styles.highlightedChip]}
          >
            <Text style={[styles.chipText, isHighlighted && styles.highlightedChipText]}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

/**
 * `reversed` makes a right-to-left sentence begin at the right edge; wrapping and spacing stay as
 * in `chips`.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20, paddingVertical: 16 },
  reversed: { flexDirection: 'row-reverse' },
  chip: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 15 },
  highlightedChip: { backgroundColor: palette.pastel_green },
  chipText: { color: config.color_black, fontFamily: config.font, fontSize: 24 * scaleAmount },
  highlightedChipText: { color: palette.white },
  wordBlock: { minHeight: 140, paddingHorizontal: 26, paddingVertical: 20 },
  word: { color: config.color_black, fontFamily: config.font_bold, fontSize: 32 },
  translation: {
    marginTop: 6,
    color: config.color_black,
    fontFamily: config.font,
    fontSize: 14,
  },
});
