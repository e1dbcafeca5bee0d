/*
 * Draws the singular and the plural form of a word as two lines, the learn text joined to the
 * known text by a dash. Each line depends on its own fields, so a record with no plural still
 * shows its singular line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { legible, verticalScale } from '#/ui-kit/scaling';
import type { WordRecord } from './wordRecord';

/**
 * Without learn text nothing is drawn, even if known text exists; without known text the learn
 * text stands alone, with no dash.
 */
const Line = ({ learnText, knownText }: { learnText?: string; knownText?: string }) =>
  learnText ? (
    <Text style={styles.text}>{knownText ? `${learnText} - ${knownText}` : learnText}</Text>
  ) : null;

/** The word with its articles, one line for one and one for many. */
export const WordSingularPluralTextNotes = ({ word }: { word: Partial<WordRecord> }) => (
  <View style={styles.column}>
    <Line
      learnText={word.singular_article_word_learn_txt}
      knownText={word.singular_article_word_known_txt}
    />
    <Line
      learnText={word.plural_article_word_learn_txt}
      knownText={word.plural_article_word_known_txt}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  text: {
    color: palette.boulder,
    fontFamily: config.font,
    fontSize: legible(verticalScale(14)),
    textAlign: 'center',
  },
});
