/*
 * Shows example sentences for a word in a folding card, with the word marked in each sentence and
 * the translation below. The sentences scroll inside the card once they outgrow its height limit.
 * Use of the card is passed on through `onInteraction`, and nothing is remembered here.
 */
import type { WordItem } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { activityStyles } from '../activityStyles';
import { FoldingCard } from '../FoldingCard';
import { HighlightedText } from '../HighlightedText';

type Props = {
  exampleSentences: WordItem['exampleSentences'];
  wordText: string;
  onInteraction: () => void;
};

/**
 * A word without examples gets no card at all, so there is no empty one to unfold.
 * `nestedScrollEnabled` is what lets the list scroll on Android when it sits in another vertical
 * scroll view.
 */
export const ExampleSentencesCard = ({ exampleSentences, wordText, onInteraction }: Props) =>
  exampleSentences.length === 0 ? null : (
    <FoldingCard
      title="See it in a sentence"
      openTitle="In context:"
      backgroundColor={getColorWithAlpha(palette.light_orange, 0.5)}
      onInteraction={onInteraction}
    >
      <ScrollView nestedScrollEnabled style={styles.sentences}>
        {exampleSentences.map(({ sentence, translation }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
          <View key={position} style={[styles.sentence, position > 0 && styles.divided]}>
            <HighlightedText text={sentence} part={wordText} style={activityStyles.text} />
            <Text style={[activityStyles.translation, styles.translation]}>{translation}</Text>
          </View>
        ))}
      </ScrollView>
    </FoldingCard>
  );

/**
 * `divided` is applied from the second sentence on, so three sentences have two lines between them
 * and none at the top.
 */
const styles = StyleSheet.create({
  sentences: { maxHeight: verticalScale(200) },
  sentence: { paddingVertical: 8 },
  divided: { borderTopWidth: 1, borderColor: palette.grey_200 },
  translation: { fontFamily: config.font_medium_italic, textAlign: 'left' },
});
