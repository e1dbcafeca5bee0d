/*
 * Lays out a sentence of the learned language as a wrapping row, with some of its words in a
 * highlight box. The words of a bootcamp sentence are first cut into smaller ones, so that a line
 * can end inside them; other sentences go in as they are. SentenceWords adds what stands between
 * the words in the same text style, while each word gets its reading and its box here.
 */
import type { AnySentence, SentenceWord } from '@tavrel/models';
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { cutBetweenSigns } from './cutBetweenSigns';
import { getWrittenWord } from './getWrittenWord';
import { LearnWordText } from './LearnWordText';
import { SentenceWords } from './SentenceWords';
import { highlightColor, sentenceTextStyles } from './sentenceTextStyles';

/** Each sign behind which a line may end, as a word of its own. */
const cutWord = (word: SentenceWord): SentenceWord[] => {
  const texts = cutBetweenSigns(word.learn_txt);
  // The cut words are new objects, so a highlighted word must not come through here:
  // highlightedWords.includes would no longer find it and its box would be lost. A word with
  // nothing to cut is returned as the same object.
  return texts.length > 1 ? texts.map((learn_txt) => ({ ...word, learn_txt })) : [word];
};

type Props = {
  sentence: AnySentence;
  isRTLLanguage?: boolean;
  /**
   * Compared by reference: these must be the very objects in sentence.sentence_words, as an equal
   * copy would not be highlighted.
   */
  highlightedWords?: readonly SentenceWord[];
  hideReading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  highlightedContainerStyle?: StyleProp<ViewStyle>;
};

export const LearnSentenceText = ({
  sentence,
  isRTLLanguage = false,
  highlightedWords = [],
  hideReading = false,
  textStyle,
  highlightedContainerStyle,
}: Props) => {
  const style = [sentenceTextStyles.text, textStyle];
  const words: readonly SentenceWord[] = sentence.sentence_words;
  return (
    <View style={[sentenceTextStyles.row, isRTLLanguage && styles.reversed]}>
      <SentenceWords
        isRTL={isRTLLanguage}
        style={style}
        words={
          isBootcampSentence(sentence)
            ? words.flatMap((word) => (highlightedWords.includes(word) ? word : cutWord(word)))
            : words
        }
        renderWord={(word) => (
          <LearnWordText
            text={word.learn_txt}
            reading={hideReading ? undefined : word.reading}
            style={style}
            containerStyle={
              highlightedWords.includes(word) && [
                styles.highlight,
                // A gap would cut what is written together.
                getWrittenWord(word) !== word.learn_txt && styles.withinWord,
                highlightedContainerStyle,
              ]
            }
          />
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  reversed: { flexDirection: 'row-reverse' },
  highlight: {
    flexWrap: 'nowrap',
    paddingHorizontal: 4,
    paddingVertical: 2,
    backgroundColor: highlightColor,
    borderRadius: 5,
  },
  withinWord: { paddingHorizontal: 0 },
});
