/*
 * Lists example words for a letter in a folding card, each with its audio, its translation and the
 * letter highlighted inside the word. Opening or closing the card is reported through
 * onInteraction, which TeachLetter uses to open the way on. Without example words nothing is
 * rendered.
 */
import type { LetterSymbolAlphabetItem } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { FoldingCard } from '../FoldingCard';
import { HighlightedText } from '../HighlightedText';
import { LessonAudioButton } from '../LessonAudioButton';

type Props = {
  /**
   * May be left out: undefined becomes an empty list, and the card is then dropped altogether.
   */
  exampleWords?: LetterSymbolAlphabetItem['exampleWords'];
  symbol?: string;
  /** Called whenever the card opens or closes. */
  onInteraction?: () => void;
};

export const ExampleWordsCard = ({ exampleWords = [], symbol, onInteraction }: Props) => {
  // Without this check the learner could unfold a card with nothing in it.
  if (exampleWords.length === 0) return null;

  return (
    <FoldingCard
      title="See/Listen it in a word"
      backgroundColor={getColorWithAlpha(palette.light_orange, 0.5)}
      onInteraction={onInteraction}
    >
      <ScrollView nestedScrollEnabled style={styles.words}>
        {exampleWords.map(({ audioUrl, translation, word }, position) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
            key={position}
            style={[styles.word, position > 0 && styles.divided]}
          >
            <LessonAudioButton path={audioUrl} scale={0.64} />
            <View style={styles.texts}>
              <HighlightedText text={word} part={symbol} style={styles.text} />
              <Text style={styles.translation}>{translation}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </FoldingCard>
  );
};

/**
 * The list is capped at 200 and scrolls within itself; nestedScrollEnabled lets it do so on
 * Android inside another scrolling view. The divided style is a top border skipped at position 0,
 * so three words get two lines between them.
 */
const styles = StyleSheet.create({
  words: { maxHeight: 200 },
  word: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderColor: palette.grey_200 },
  texts: { flex: 1 },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(17),
    lineHeight: MVS(24),
  },
  translation: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: MVS(15),
    lineHeight: MVS(21),
  },
});
