/*
 * Shows where a word occurs in a sentence and in its translation. One search yields both results:
 * the words to highlight in the learned text, and the translation cut into highlighted and plain
 * pieces. The two text components only draw what was found, the upper one without readings.
 */
import type { AnySentence } from '@tavrel/models';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { config, scaleAmount } from '#/ui-kit/config';
import { responsiveValue } from '#/ui-kit/responsive';
import { legible, scale, verticalScale } from '#/ui-kit/scaling';
import { getWordOccurrenceInSentence, type WordToFind } from './getWordOccurrenceInSentence';
import { KnownSentenceText } from './KnownSentenceText';
import { LearnSentenceText } from './LearnSentenceText';

type Props = {
  sentence: AnySentence;
  word: WordToFind;
  shouldMatchExactText?: boolean;
  isRTLLanguage?: boolean;
};

/** A sentence over its translation, the word highlighted in both. */
export const SentenceInfo = ({ sentence, word, shouldMatchExactText, isRTLLanguage }: Props) => {
  // The search runs again when an input changes by reference, so a caller that builds a new word
  // object for each render gains nothing from the memo.
  const { splitHighlightedWords, wordsToHighlightInLearnTxt } = useMemo(
    () => getWordOccurrenceInSentence({ sentence, shouldMatchExactText, word }),
    [sentence, shouldMatchExactText, word],
  );
  return (
    <View style={styles.column}>
      <View style={isRTLLanguage ? styles.rightToLeft : styles.leftToRight}>
        <LearnSentenceText
          sentence={sentence}
          highlightedWords={wordsToHighlightInLearnTxt}
          isRTLLanguage={isRTLLanguage}
          hideReading
        />
      </View>
      <View style={styles.gap} />
      <KnownSentenceText splitWords={splitHighlightedWords} textStyle={styles.translation} />
    </View>
  );
};

/**
 * Font size and line height share this value, worked out once when the module loads: a size of 14
 * would give lines of 19.6.
 */
const TRANSLATION_SIZE = legible(
  responsiveValue({ all: verticalScale(14), smallPhone: verticalScale(12) }),
);

/**
 * The wide margin lies on the side where the lines of the sentence end: at the right for
 * left-to-right text, at the left for right-to-left.
 */
const styles = StyleSheet.create({
  column: { width: '100%' },
  leftToRight: { marginRight: scale(48) },
  rightToLeft: { marginLeft: scale(48) },
  gap: { height: 5 * scaleAmount },
  translation: {
    color: config.color_grey,
    fontFamily: config.font,
    fontSize: TRANSLATION_SIZE,
    letterSpacing: 0.07,
    lineHeight: TRANSLATION_SIZE * 1.4,
  },
});
