/*
 * Draws grey placeholder rows in the layout of a word list, with three bars for the texts and a
 * circle for the button.
 */
import { StyleSheet, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';

/**
 * The values must differ, because each is also its row's React key. The second bar takes 60
 * percent of the width, so 120 gives 72.
 */
const WORD_WIDTHS = [120, 90, 150, 105, 135];

/** What the list will look like, while its first page is on its way. */
export const FlashcardListSkeleton = () => (
  <View>
    {WORD_WIDTHS.map((width) => (
      <View key={width} style={styles.item}>
        <View style={styles.texts}>
          <View style={[styles.bar, styles.word, { width }]} />
          <View style={[styles.bar, { width: width * 0.6 }]} />
          <View style={[styles.bar, styles.sentence]} />
        </View>
        <View style={styles.button} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    gap: 20,
    paddingHorizontal: 25,
    paddingVertical: 20,
    borderBottomColor: colorNames.alto,
    borderBottomWidth: 0.7,
  },
  texts: { flex: 1, gap: 10 },
  bar: { height: 12, backgroundColor: colorNames.mercury, borderRadius: 6 },
  word: { height: 18, borderRadius: 9 },
  sentence: { width: '100%' },
  button: { width: 47, height: 47, backgroundColor: colorNames.mercury, borderRadius: 24 },
});
