/*
 * Stacks the two words of a minimal pair for the question side. It takes them from getPairWords
 * and leaves the look of each to MinimalPairWord.
 */
import { StyleSheet, View } from 'react-native';
import { getPairWords, type MinimalPairCard, MinimalPairWord } from './MinimalPairWord';
import { minimalPairColumn } from './minimalPairColumn';

/** Always in the same order, so that a word's place gives nothing away. */
export const FrontWordOptions = ({ card }: { card: MinimalPairCard }) => {
  const [first, second] = getPairWords(card);
  return (
    <View style={styles.column}>
      <MinimalPairWord word={first} style={styles.word} />
      <View style={styles.spacer} />
      <MinimalPairWord word={second} style={styles.word} />
    </View>
  );
};

/**
 * With space-evenly the three children leave four equal gaps, and two of them fall between the
 * words because of the unpainted spacer.
 */
const styles = StyleSheet.create({
  column: { ...minimalPairColumn, justifyContent: 'space-evenly' },
  word: { width: '90%' },
  spacer: { width: '90%', height: 1 },
});
