/*
 * Stacks two Markdown notes on a minimal pair, first the difference in sound and then the
 * pronunciation tips. Each has its own background colour to tell them apart. MinimalPair shows
 * them once both words were played.
 */
import type { MinimalPairItem } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { NotePanel } from '../NotePanel';

/** How the two sounds differ, and how to make each. */
export const ShowMinimalPairExplanations = ({ currentItem }: { currentItem: MinimalPairItem }) => (
  <View style={styles.panels}>
    <NotePanel
      content={currentItem.explanationOfDifferentiationInSoundsInMarkdownFormat}
      backgroundColor={getColorWithAlpha(palette.light_orange, 0.4)}
    />
    <NotePanel
      content={currentItem.tipsOnPronunciationOfEachInMarkdownFormat}
      backgroundColor={palette.green_100}
    />
  </View>
);

const styles = StyleSheet.create({ panels: { gap: 16 } });
